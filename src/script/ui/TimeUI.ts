/*
 * Offers more time for a video or reloads the level. How much time is added is not decided here;
 * the reward only emits ADD_TIME.
 */
import { register } from '#engine';
import { AdManager } from '../ads/AdManager';
import { EVENT_NAME_ENUM } from '../base/EnumIndex';
import { offerVideo } from '../common/offer';
import { AudioManager } from '../manager/AudioManager';
import { EventManager } from '../manager/EventManager';
import { LevelManager } from '../manager/LevelManager';
import { UIManager } from '../manager/UIManager';
import { HoldingScreen } from './HoldingScreen';

/** The time is up: more for a video, or the level again. */
export class TimeUI extends HoldingScreen {
  override start(): void {
    AdManager.marrowayReportVideo(1, '加时');
  }

  clickBtnAddTime(): void {
    AudioManager.playClick();
    offerVideo({
      kind: 'time',
      label: '加时',
      reward: () => {
        this.close();
        // Released before the event, so the added time reaches a level that is no longer held by
        // this screen.
        this.letGo();
        EventManager.ins.emit(EVENT_NAME_ENUM.ADD_TIME);
      },
    });
  }

  clickBtnReturn(): void {
    AudioManager.playClick();
    UIManager.ins.closeAll();
    void LevelManager.ins.loadLevelPre();
  }
}

register({ TimeUI });
