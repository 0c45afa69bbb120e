import { register, Sprite, type Node, type SpriteFrame } from '#engine';
import { AdManager } from '../ads/AdManager';
import { EVENT_NAME_ENUM } from '../base/EnumIndex';
import { offerVideo } from '../common/offer';
import { AudioManager } from '../manager/AudioManager';
import { EventManager } from '../manager/EventManager';
import { LevelManager, VIDEOS_FOR_ALL } from '../manager/LevelManager';
import { Screen } from './Screen';

const LABEL = '解锁关卡';

/** Opens the chosen level for a day for one video, or all levels for some more. */
export class LockLvUI extends Screen {
  /** How far the player is on the way to all levels, by the number of videos watched. */
  lockSprArr: SpriteFrame[] = [];
  lockNumSpr!: Node;
  lockBtn!: Node;
  allLockBtn!: Node;

  override onLoad(): void {
    this.updateVideoNum();
    AdManager.marrowayReportVideo(1, LABEL);
  }

  override openUI(hideSingle = false): void {
    if (!hideSingle) return;
    this.lockBtn.active = false;
    this.allLockBtn.x = 0;
  }

  private updateVideoNum(): void {
    this.lockNumSpr.getComponent(Sprite)!.frame = this.lockSprArr[LevelManager.ins.unlockAllVideoNum] ?? null;
  }

  /** The player then opens the level by its tile. */
  clickBtnUnlock(): void {
    AudioManager.playClick();
    offerVideo({
      kind: 'unlock',
      label: LABEL,
      blocksInput: true,
      reward: () => {
        LevelManager.ins.unlockCurrentLevelTemp();
        EventManager.ins.emit(EVENT_NAME_ENUM.UNLOCK_LEVEL);
        this.close();
      },
    });
  }

  clickBtnUnlockAll(): void {
    AudioManager.playClick();
    offerVideo({
      kind: 'unlock',
      level: { index: 0, name: '外部关卡' },
      label: LABEL,
      blocksInput: true,
      videosWanted: VIDEOS_FOR_ALL - LevelManager.ins.unlockAllVideoNum,
      reward: () => this.unlockAll(),
    });
  }

  private unlockAll(): void {
    LevelManager.ins.watchAllVideo();
    this.updateVideoNum();
    if (!LevelManager.ins.isUnlockAll()) return;
    EventManager.ins.emit(EVENT_NAME_ENUM.UNLOCK_ALL_LEVEL);
    this.close();
  }
}

register({ LockLvUI });
