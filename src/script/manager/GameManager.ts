import { AdManager } from '../ads/AdManager';
import { BUNDLE_TYPE_ENUM, EVENT_NAME_ENUM } from '../base/EnumIndex';
import { Singleton } from '../base/Singleton';
import { offerVideo } from '../common/offer';
import { TimeTools } from '../common/TimeTools';
import { Tools } from '../common/Tools';
import { EventManager } from './EventManager';
import { LevelManager } from './LevelManager';
import { UIManager } from './UIManager';

/** What several screens share of the game's course: the skip, and the prompts that come once a day or in turn. */
export class GameManager extends Singleton {
  static get ins(): GameManager {
    return this.getInstance();
  }

  /** How often the start screen has asked for its prompt in this run. */
  startUITimes = 0;

  /** Offers to unlock all levels, then to put the game on the desktop, and so on in turn. */
  startUIPop(): void {
    this.startUITimes += 1;
    if (this.startUITimes % 2 === 0) {
      AdManager.isShowAddShortcutBtn((isOffered) => {
        if (isOffered) UIManager.ins.showPop('addShortcutUI', BUNDLE_TYPE_ENUM.HOME);
      });
    } else if (!LevelManager.ins.isUnlockAll()) {
      UIManager.ins.showPop('LockLvUI', BUNDLE_TYPE_ENUM.HOME, true);
    }
  }

  /** Skips the current level for a video. The next one is open for a day. */
  passLevel(refused?: () => void): void {
    offerVideo({
      kind: 'skip',
      label: '跳过本关',
      blocksInput: true,
      refused,
      reward: () => {
        const levels = LevelManager.ins;
        AdManager.exitLv(levels.curLvInfo!.name);
        const next = levels.getFollowingLevel();
        if (!next) return UIManager.ins.goHome();
        levels.curLvInfo = next;
        levels.unlockCurrentLevelTemp();
        UIManager.ins.closeAll();
        void levels.loadLevelPre();
      },
    });
  }

  /** Puts the game on the device's desktop; the screens then take their buttons for it away. */
  addShortcut(): void {
    AdManager.addTable(() => EventManager.ins.emit(EVENT_NAME_ENUM.HIDE_ADD_SHORTCUT_BTN));
  }

  /** The daily sign-in. Hosts with a side bar give their own gift before. */
  openGift(): void {
    const hasSignIn = AdManager.has('signIn') || AdManager.fuFangFinished();
    UIManager.ins.showPop(hasSignIn ? 'signUI' : 'douyinPropUI', BUNDLE_TYPE_ENUM.HOME);
  }

  // Prompts that come once a day

  canShowRecommendUI(): boolean {
    return isAnotherDay('recommendTime');
  }

  saveRecommedTime(): void {
    saveNow('recommendTime');
  }

  canShowAddShortcutUI(): boolean {
    return isAnotherDay('shortcut');
  }

  saveAddShortcutTime(): void {
    saveNow('shortcut');
  }

  /** Never again once the player has subscribed. */
  canShowSubscribe(): boolean {
    return !Tools.getStorage('subscribe') && isAnotherDay('subscribeTime');
  }

  saveShowSubscribe(): void {
    saveNow('subscribeTime');
  }

  /** The streamer's list is switched off at every start. */
  resetLiveLevelBtn(): void {
    Tools.setStorage('setLiveLvActive', false);
  }
}

function saveNow(key: string): void {
  Tools.setStorage(key, TimeTools._ins.getNowTime());
}

/** Compares month and weekday, so a prompt also stays away a week later. */
function isAnotherDay(key: string): boolean {
  const saved = Tools.getStorage(key);
  if (!saved) return true;
  const now = new Date(TimeTools._ins.getNowTime());
  const then = new Date(Number(saved));
  console.log(now.getMonth(), then.getMonth(), now.getDay(), then.getDay());
  return now.getMonth() !== then.getMonth() || now.getDay() !== then.getDay();
}
