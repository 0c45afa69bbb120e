import { register } from '#engine';
import { EVENT_NAME_ENUM } from '../base/EnumIndex';
import { AudioManager } from '../manager/AudioManager';
import { EventManager } from '../manager/EventManager';
import { UIManager } from '../manager/UIManager';
import { Screen } from './Screen';

/** Warns before a level that may frighten; it begins only after a yes. */
export class TipUI_KB extends Screen {
  clickBtnYes(): void {
    this.clickBtnClose();
    EventManager.ins.emit(EVENT_NAME_ENUM.KB_GAME_START);
  }

  clickBtnNo(): void {
    AudioManager.playClick();
    UIManager.ins.goHome();
  }
}

register({ TipUI_KB });
