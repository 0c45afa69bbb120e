/*
 * Shows one recommended level and, after a video, starts it. openUI stores the level that both the
 * picture and the reward use, so it has to run before clickBtnGoto.
 */
import { register, type Label, type Sprite } from '#engine';
import { AdManager } from '../ads/AdManager';
import type { LvInfo } from '../base/LvInfo';
import { offerVideo } from '../common/offer';
import { loadThumbnail } from '../item/Common/thumbnails';
import { AudioManager } from '../manager/AudioManager';
import { LevelManager } from '../manager/LevelManager';
import { Screen } from './Screen';

const LABEL = '立即体验推荐关卡';

/** The level of the day, open at once for a video. */
export class RecommendUI extends Screen {
  levelName!: Label;
  levelSpr!: Sprite;

  lvInfo!: LvInfo;

  override onLoad(): void {
    AdManager.marrowayReportVideo(1, LABEL);
  }

  override openUI(level: LvInfo): void {
    this.lvInfo = level;
    this.levelName.text = level.name;
    void this.showPicture();
  }

  /** Without a picture the level can be played all the same. */
  private async showPicture(): Promise<void> {
    // A failed load is logged and gives undefined, which leaves the present picture. The screen
    // may also have closed in the meantime, hence the check of isValid.
    const picture = await loadThumbnail(this.lvInfo).catch(console.error);
    if (picture && this.isValid) this.levelSpr.frame = picture;
  }

  clickBtnGoto(): void {
    AudioManager.playClick();
    offerVideo({
      kind: 'unlock',
      level: { index: -1, name: '推荐关卡' },
      label: LABEL,
      reward: () => {
        // Comes first because the two calls below are given no level: what is unlocked and loaded
        // depends on the current one.
        LevelManager.ins.curLvInfo = this.lvInfo;
        LevelManager.ins.unlockCurrentLevelTemp();
        void LevelManager.ins.loadLevelPre();
      },
    });
  }
}

register({ RecommendUI });
