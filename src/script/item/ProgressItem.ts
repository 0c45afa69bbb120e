/*
 * Moves a progress bar by the names that arrive with FINISH_INTER_TWEEN. The parts are looked up
 * by child name on load, and payloads that are not strings are ignored.
 */
import { Label, ProgressBar, register } from '#engine';
import { EVENT_NAME_ENUM } from '#script/base/EnumIndex';
import { Listener } from '#script/common/Listener';

/** Shows how much of the picture's story is done, by the states that come and go. */
export class ProgressItem extends Listener {
  bar: ProgressBar | null = null;
  total = 10;
  titleLbl: Label | null = null;

  override onLoad(): void {
    this.bar = this.node.child('progressBar')?.getComponent(ProgressBar) ?? null;
    this.titleLbl = this.node.child('title')?.getComponent(Label) ?? null;
    this.listenTo(EVENT_NAME_ENUM.FINISH_INTER_TWEEN, this.finish);
  }

  finish(payload: unknown): void {
    if (typeof payload !== 'string' || !this.bar) return;
    // The first match decides. With a total of 10, three additions and one removal leave 0.2.
    if (payload.includes('addState_')) this.bar.progress += 1 / this.total;
    else if (payload.includes('removeState_')) this.bar.progress -= 1 / this.total;
    else if (payload.includes('clear')) this.bar.progress = 0;
  }

  setTotal(total: number): void {
    // Changes the size of later steps only; progress already shown is not rescaled.
    this.total = total;
  }

  setTitle(text: string): void {
    if (this.titleLbl) this.titleLbl.text = `${text}：`;
  }
}

register({ ProgressItem });
