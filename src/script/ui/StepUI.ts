/*
 * Offers more steps for a video or reloads the level. The steps themselves are not added here: the
 * reward closes the screen, lets go of the level and emits ADD_STEP for whoever counts them.
 */
import { register } from '#engine';
import { AdManager } from '../ads/AdManager';
import { EVENT_NAME_ENUM } from '../base/EnumIndex';
import { offerVideo, reportAd } from '../common/offer';
import { AudioManager } from '../manager/AudioManager';
import { EventManager } from '../manager/EventManager';
import { LevelManager } from '../manager/LevelManager';
import { UIManager } from '../manager/UIManager';
import { HoldingScreen } from './HoldingScreen';

/** No wrong move is left: more for a video, or the level again. */
export class StepUI extends HoldingScreen {
  override start(): void {
    AdManager.marrowayReportVideo(1, '增加步数');
  }

  clickBtnAddStep(): void {
    AudioManager.playClick();
    offerVideo({
      kind: 'steps',
      label: '增加步数',
      // Reported at the start of the advertisement, its counterpart in the reward at the end, so
      // abandoned videos can be told apart.
      asked: () => reportAd('广告开始', '增加步数'),
      reward: () => {
        this.close();
        // The hold ends before ADD_STEP goes out, so listeners find the level released.
        this.letGo();
        reportAd('广告完成', '增加步数');
        EventManager.ins.emit(EVENT_NAME_ENUM.ADD_STEP);
      },
    });
  }

  clickBtnReturn(): void {
    AudioManager.playClick();
    UIManager.ins.closeAll();
    void LevelManager.ins.loadLevelPre();
  }
}

register({ StepUI });
