import { register } from '#engine';
import { Listener } from '../common/Listener';
import { AudioManager } from '../manager/AudioManager';
import { UIManager } from '../manager/UIManager';

/** What all screens share. It sits on the root of a screen's prefab; one that only shows something needs no more. */
export class Screen extends Listener {
  /** Called once, after `onLoad`, with the arguments of this screen's own opening. */
  openUI?(...args: never[]): void;

  /** Closes this screen, whatever lies on top. Returns the seconds that it takes. */
  close(): number | undefined {
    return UIManager.ins.closeScreen(this.node);
  }

  /** The close button. */
  clickBtnClose(): void {
    AudioManager.playClick();
    this.close();
  }
}

register({ Screen });
