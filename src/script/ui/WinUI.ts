/*
 * Records a win and offers the ways on from it. onLoad looks up the following level once and keeps
 * it in nextLvInfo, which decides both whether the next button shows and what clickBtnNext loads.
 * onLoad also reports the level, while openUI marks it finished and unlocks the next. All three
 * button handlers hand their action to unlessReplaying, which decides whether it runs.
 */
import { register, type Label, type Node } from '#engine';
import { AdManager } from '../ads/AdManager';
import { BUNDLE_TYPE_ENUM, GAME_TYPE_ENUM } from '../base/EnumIndex';
import type { LvInfo } from '../base/LvInfo';
import { currentLevel } from '../common/offer';
import { GameManager } from '../manager/GameManager';
import { LevelManager } from '../manager/LevelManager';
import { UIManager } from '../manager/UIManager';
import { ResultScreen } from './ResultScreen';

/** The level is won. */
export class WinUI extends ResultScreen {
  winLab: Label | null = null;
  nextBtn: Node | null = null;
  shareBtn: Node | null = null;
  nextLvInfo: LvInfo | null = null;

  override onLoad(): void {
    this.playResult('chenggong');
    this.nextLvInfo = LevelManager.ins.getFollowingLevel();
    if (this.shareBtn) this.shareBtn.active = AdManager.isShowShareBtn();
    if (this.nextBtn) this.nextBtn.active = this.nextLvInfo !== null;
    if (AdManager.gameType !== GAME_TYPE_ENUM.TARNWICK) this.showAddShortcutUI();
    const { index, name } = currentLevel();
    AdManager.reportLevel(index, name, 1);
    AdManager.exitLv(name);
  }

  override openUI(text?: string): void {
    if (text && this.winLab) this.winLab.text = text;
    AdManager.stopVideoScreen();
    LevelManager.ins.finishCurrentLevel();
    LevelManager.ins.unlockNextLevel();
  }

  /** Once a day; a host that declines has used the day up too. */
  private showAddShortcutUI(): void {
    if (!GameManager.ins.canShowAddShortcutUI()) return;
    AdManager.isShowAddShortcutBtn((isOffered) => {
      if (isOffered) UIManager.ins.showPop('addShortcutUI', BUNDLE_TYPE_ENUM.HOME);
      // Stored inside the callback, so the day is used up only once the host has answered, not
      // when it is asked.
      GameManager.ins.saveAddShortcutTime();
    });
  }

  clickBtnReturn(): void {
    this.unlessReplaying(() => UIManager.ins.goHome());
  }

  clickBtnNext(): void {
    this.unlessReplaying(() => {
      if (!this.nextLvInfo) return;
      UIManager.ins.closeAll();
      // Not awaited: the offer to subscribe below does not wait for the level to load.
      void LevelManager.ins.loadLevelPre(this.nextLvInfo);
      if (AdManager.gameType === GAME_TYPE_ENUM.TARNWICK && GameManager.ins.canShowSubscribe()) {
        AdManager.addSubscribe(() => undefined);
        // A player who has declined is left alone for the day too.
        GameManager.ins.saveShowSubscribe();
      }
    });
  }

  clickBtnShare(): void {
    this.unlessReplaying(() => AdManager.shareVideoScreen());
  }
}

register({ WinUI });
