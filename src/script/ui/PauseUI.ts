import { register } from '#engine';
import { AdManager } from '../ads/AdManager';
import { EVENT_NAME_ENUM } from '../base/EnumIndex';
import { AudioManager } from '../manager/AudioManager';
import { LevelBase } from '../game/LevelBase';
import { pauseLevelScript, resumeLevelScript } from '../game/pausable';
import { EventManager } from '../manager/EventManager';
import { GameManager } from '../manager/GameManager';
import { UIManager } from '../manager/UIManager';
import { Screen } from './Screen';

/** The level stands still until the player goes on. */
export class PauseUI extends Screen {
  override onLoad(): void {
    EventManager.ins.emit(EVENT_NAME_ENUM.PAUSE_TIME);
    pauseLevelScript();
    AudioManager.stopAllAudio();
    AdManager.marrowayReportVideo(1, '跳过本关');
  }

  override onDestroy(): void {
    super.onDestroy();
    resumeLevelScript();
  }

  override clickBtnClose(): void {
    super.clickBtnClose();
    LevelBase.current()?.playOwnMusic();
    EventManager.ins.emit(EVENT_NAME_ENUM.RESUME_TIME);
  }

  clickBtnHome(): void {
    AudioManager.playClick();
    UIManager.ins.goHome();
  }

  clickBtnPass(): void {
    AudioManager.playClick();
    GameManager.ins.passLevel();
  }
}

register({ PauseUI });
