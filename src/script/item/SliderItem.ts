/*
 * Sets a bar from the ratio sent with UPDATE_SLIDER and moves an optional head along with it.
 */
import { register, type ProgressBar, type Sprite } from '#engine';
import { EVENT_NAME_ENUM } from '#script/base/EnumIndex';
import { Listener } from '#script/common/Listener';
import { showLevelPicture } from '#script/game/pictures';

/** A bar with a head that rides on the end of its filled part. */
export class SliderItem extends Listener {
  progressBar: ProgressBar | null = null;
  head: Sprite | null = null;

  override onLoad(): void {
    this.listenTo(EVENT_NAME_ENUM.UPDATE_SLIDER, this.setProgress);
  }

  setProgress(ratio: number): void {
    const bar = this.progressBar;
    if (!bar) return;
    bar.progress = ratio;
    // A bar node 400 wide at a ratio of 0.25 puts the head at x 100, measured from the head's
    // parent origin.
    if (this.head) this.head.node.x = (bar.bar?.node.width ?? 0) * bar.progress;
  }

  updateHead(path?: string): void {
    // Without a path the head is hidden.
    if (path) void showLevelPicture(this.head, path);
    else if (this.head) this.head.node.active = false;
  }
}

register({ SliderItem });
