/*
 * Reports a lost level and offers four ways on: again, past it, home, or a hint. onLoad plays the
 * result and sets the hint button's icon by the answer state. The button handlers run inside
 * unlessReplaying, which plays the click and blocks them while levels replay by themselves.
 */
import { clock, register, type Node } from '#engine';
import { AdManager } from '../ads/AdManager';
import { ANSWER_STATE_ENUM, BUNDLE_TYPE_ENUM } from '../base/EnumIndex';
import { currentLevel, offerVideo } from '../common/offer';
import { GameManager } from '../manager/GameManager';
import { LevelManager } from '../manager/LevelManager';
import { UIManager } from '../manager/UIManager';
import { ResultScreen } from './ResultScreen';

/** The level is lost. */
export class OverUI extends ResultScreen {
  tipBtn: Node | null = null;

  /**
   * Set by the first tap on "again" and not reset here, so tapping on while the popups close
   * cannot load the level twice.
   */
  private isLeaving = false;

  override onLoad(): void {
    console.log('游戏结束');
    this.playResult('shibai');
    AdManager.stopVideoScreen();
    AdManager.showIntersAd();
    this.updateTipVideoIcon();
  }

  updateTipVideoIcon(): void {
    const isLocked = LevelManager.ins.getAnswerState() === ANSWER_STATE_ENUM.LOCKED;
    // Without a tip button both are undefined, and nothing is switched.
    const [plain, video] = ['spr', 'sprVideo'].map((name) => this.tipBtn?.find(name));
    if (plain) plain.active = !isLocked;
    if (video) video.active = isLocked;
  }

  /** The same level again, once the popups are gone. */
  clickBtnAginGame(): void {
    this.unlessReplaying(() => {
      if (this.isLeaving) return;
      this.isLeaving = true;
      // Read before the reload is arranged, as the report needs the name of the level being left.
      const { name } = currentLevel();
      // closeAll returns seconds and the clock is given milliseconds: 0.3 becomes 300.
      clock.after(UIManager.ins.closeAll() * 1000, () => void LevelManager.ins.loadLevelPre());
      AdManager.exitLv(name);
    });
  }

  clickBtnPass(): void {
    this.unlessReplaying(() => {
      const { name } = currentLevel();
      GameManager.ins.passLevel();
      AdManager.exitLv(name);
    });
  }

  clickBtnReturn(): void {
    this.unlessReplaying(() => {
      UIManager.ins.goHome();
      AdManager.exitLv(currentLevel().name);
    });
  }

  clickBtnTip(): void {
    this.unlessReplaying(() => {
      // The last two arguments tell TipUI not to open the answer and that the game is over.
      const showHint = () =>
        UIManager.ins.showPop('TipUI', BUNDLE_TYPE_ENUM.GAME, LevelManager.ins.curKeyInfo, false, true);
      if (LevelManager.ins.getAnswerState() !== ANSWER_STATE_ENUM.LOCKED) {
        showHint();
        return;
      }
      offerVideo({
        label: '提示',
        reward: () => {
          LevelManager.ins.unlockLevelTip1();
          showHint();
          // Must follow the unlocking, since the icon is chosen from the answer state.
          this.updateTipVideoIcon();
        },
      });
    });
  }
}

register({ OverUI });
