import { register } from '#engine';
import { EVENT_NAME_ENUM } from '../base/EnumIndex';
import type { LevelBase } from '../game/LevelBase';
import { AudioManager } from '../manager/AudioManager';
import { EventManager } from '../manager/EventManager';
import { UIManager } from '../manager/UIManager';
import { Screen } from './Screen';

/** Warns before a level that may frighten; it begins only after a yes. */
export class TipUI_KB extends Screen {
  levelBase: LevelBase | null = null;

  override openUI(levelBase: LevelBase): void {
    this.levelBase = levelBase;
  }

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
