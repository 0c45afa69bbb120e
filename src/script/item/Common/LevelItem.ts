import { Component, register, type Label, type Node, type Sprite } from '#engine';
import { AdManager } from '../../ads/AdManager';
import { BUNDLE_TYPE_ENUM, EVENT_NAME_ENUM } from '../../base/EnumIndex';
import type { LvInfo } from '../../base/LvInfo';
import { renewal } from '../../common/renewal';
import { isSwitchOn } from '../../common/switches';
import { AudioManager } from '../../manager/AudioManager';
import { EventManager } from '../../manager/EventManager';
import { LevelManager } from '../../manager/LevelManager';
import { UIManager } from '../../manager/UIManager';
import { loadThumbnail } from './thumbnails';

const COMING_SOON = '敬请期待';

/** A tile of the level selection: one level after another, or the one that is still to come. */
export class LevelItem extends Component {
  lvSpr!: Sprite;
  title!: Label;
  newSpr!: Node;
  hotSpr!: Node;
  lockSpr!: Node;
  /** Offers to add the level to the streamer's list. */
  addLiveLv1!: Node;
  /** Tells that it is there already; another tap adds it once more. */
  addLiveLv2!: Node;

  unlocked = false;
  /** Missing for the tile after the last level. */
  data: LvInfo | null = null;

  initLevelItem(level: LvInfo | null): void {
    this.data = level;
    void this.updateLvSpr();
    this.title.text = level?.name ?? COMING_SOON;
    this.newSpr.active = level?.isNew === true;
    this.hotSpr.active = level?.isHot === true;
    this.updateLockState();
    this.updateAddLiveState();
  }

  private async updateLvSpr(): Promise<void> {
    const level = this.data;
    this.lvSpr.frame = null;
    if (!level) return;
    try {
      const picture = await loadThumbnail(level);
      // The tile may show another level by now.
      if (this.isValid && level === this.data) this.lvSpr.frame = picture;
    } catch (error) {
      console.error(error);
      if (this.isValid) await renewal.after(error, false);
    }
  }

  updateLockState(): void {
    const level = this.data;
    this.unlocked = level !== null && LevelManager.ins.isLevelUnlock(level.type, level.lv);
    this.lockSpr.active = !this.unlocked;
  }

  private updateAddLiveState(): void {
    const isLive = isSwitchOn('setLiveLvActive');
    const isListed = LevelManager.ins.getLiveLvInfos().some((level) => level.name === this.data?.name);
    this.addLiveLv1.active = isLive && !isListed;
    this.addLiveLv2.active = isLive && isListed;
  }

  click(): void {
    AudioManager.playClick();
    if (!this.data) return void UIManager.ins.showToast(COMING_SOON);
    LevelManager.ins.curLvInfo = this.data;
    LevelManager.ins.isLiveing = false;
    AdManager.hideMoreGame();
    if (this.unlocked || AdManager.isUnlockAllLevel()) void LevelManager.ins.loadLevelPre(this.data);
    else UIManager.ins.showPop('LockLvUI', BUNDLE_TYPE_ENUM.HOME, false);
  }

  clickAddLive(): void {
    if (!this.data) return;
    LevelManager.ins.addLiveLv(this.data);
    this.updateAddLiveState();
    EventManager.ins.emit(EVENT_NAME_ENUM.UPDATE_LIVE_LEVEL_LIST);
  }
}

register({ LevelItem });
