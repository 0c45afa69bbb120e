import { Component, register } from '#engine';
import type { EVENT_NAME_ENUM } from '../base/EnumIndex';
import { AudioManager } from '../manager/AudioManager';
import { EventManager } from '../manager/EventManager';
import { UIManager } from '../manager/UIManager';

/** What all screens share. It sits on the root of a screen's prefab; one that only shows something needs no more. */
export class Screen extends Component {
  /** Called once, after `onLoad`, with the arguments of this screen's own opening. */
  openUI?(...args: never[]): void;

  /** Hears an event for as long as the screen lives. */
  protected listen(event: EVENT_NAME_ENUM, listener: (...args: never[]) => void): void {
    EventManager.ins.on(event, listener, this);
  }

  override onDestroy(): void {
    EventManager.ins.offAll(this);
  }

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
