/*
 * Builds the level pages from the catalogue that LevelManager holds, and runs the search and the
 * streamer's list around them. The constructor-like steps are split: onLoad hides the root and
 * subscribes to events, then start obtains the catalogue, sets the buttons and slides the root in.
 * Both the catalogue and a search end in initScrollView, which cuts the levels into pages and
 * hands them to the list view. The current page lives in LevelManager, not here, so a later
 * opening can return to it. Events bring unlocking, page turns and changes of the streamer's list
 * back into the view.
 */
import { copy, Label, Prefab, register, tween, type Button, type EditBox, type Node } from '#engine';
import { AdManager } from '../ads/AdManager';
import { BUNDLE_TYPE_ENUM, EVENT_NAME_ENUM } from '../base/EnumIndex';
import { LEVEL_NUM_IN_PAGE } from '../base/GameIndex';
import type { LvInfo } from '../base/LvInfo';
import { ActionTools } from '../common/ActionTools';
import { isSwitchOn } from '../common/switches';
import type { ListView } from '../component/ListView/ListView';
import type { LvPage } from '../component/ListView/PageNode';
import { AudioManager } from '../manager/AudioManager';
import { GameManager } from '../manager/GameManager';
import { LevelManager } from '../manager/LevelManager';
import { ResManager } from '../manager/ResManager';
import { UIManager } from '../manager/UIManager';
import { MenuScreen } from './MenuScreen';

/**
 * One slide of the root, in or out. Preloading waits for twice this time, 0.6 seconds, so the
 * slide in has ended by then.
 */
const SLIDE_SECONDS = 0.3;
/**
 * A change of x, not a position: the closing tween adds it to wherever the button stands.
 */
const CLOSE_BUTTON_WAY = -200;

/** The level selection: pages of level tiles, the search and the streamer's list. */
export class LevelUI extends MenuScreen {
  /** Everything that slides in and out. */
  root!: Node;
  closeBtn!: Button;
  pageIdxLbl!: Label;
  totalPageLbl!: Label;
  listView!: ListView;
  unlockAllBtn!: Node;
  searchBox!: EditBox;
  btnSearch!: Button;

  /** The streamer's list with its buttons. */
  liveLvList!: Node;
  reset!: Node;
  starLive!: Node;
  liveLvCon!: Node;
  /** A row of it. */
  liveLvName!: Node;

  /** What was searched for last. */
  private tempLvName = '';

  override onLoad(): void {
    super.onLoad();
    // One answer governs the box and its button, so neither can be left without the other.
    AdManager.isWinReGameBtn((isShown) => {
      this.searchBox.node.active = isShown;
      this.btnSearch.node.active = isShown;
    });
    // Transparent until startAnim has moved the root aside. Otherwise it would flash in its
    // resting place before sliding in.
    this.root.opacity = 0;
    void AudioManager.playBG('startBgm', 1);
    this.listenTo(EVENT_NAME_ENUM.UNLOCK_LEVEL, () => this.listView.updateLockState());
    this.listenTo(EVENT_NAME_ENUM.UNLOCK_ALL_LEVEL, this.unlockAllLevel);
    this.listenTo(EVENT_NAME_ENUM.UPDATE_LEVEL_PAGE_LABEL, this.updatePageLab);
    this.listenTo(EVENT_NAME_ENUM.UPDATE_LIVE_LEVEL_LIST, this.updateLiveLvList);
  }

  override async start(): Promise<void> {
    ResManager.ins.releaseLevelBundle();
    AdManager.stopVideoScreen();
    AdManager.reportHomeView();
    try {
      // A catalogue already held is shown at once; otherwise init gets the same step as a
      // callback. If init fails, the error is logged, recovery is started, and the lines after the
      // catch still run as long as the screen is valid.
      if (LevelManager.ins.getLvInfoArr()) this.showLevels();
      else await LevelManager.ins.init(() => this.showLevels());
    } catch (error) {
      console.error(error);
      UIManager.ins.recover();
    }
    // The wait above may outlast the screen, and the steps below touch its nodes.
    if (!this.isValid) return;
    this.unlockAllBtn.active = !LevelManager.ins.isUnlockAll();
    this.updateBtn();
    this.startAnim();
    this.updateAddLiveState();
    // The first level opens without waiting for these.
    this.scheduleOnce(() => {
      // Who loses the server is told so, too.
      for (const path of ['prefab/ui/LoadGameUI', 'prefab/toast']) ResManager.ins.preloadRes(path, Prefab, BUNDLE_TYPE_ENUM.HOME);
      // Gives the paths LevelPre_Common and LevelPre_15.
      for (const frame of ['Common', '15']) {
        ResManager.ins.preloadRes(`prefab/level/LevelPre_${frame}`, Prefab, BUNDLE_TYPE_ENUM.GAME);
      }
    }, SLIDE_SECONDS * 2);
  }

  /** The catalogue is there; the backend's may come after the screen was left. */
  private showLevels(): void {
    if (!this.isValid) return;
    // The page is read in the next line, after resume has run. The recommendation is tried only
    // when resume returns nothing truthy.
    if (!LevelManager.ins.resume()) this.showRecommendUI();
    this.initScrollView(LevelManager.ins.getLvInfoArr()!, LevelManager.ins.curPageId);
  }

  private showRecommendUI(): void {
    // Ends up falsy when either the check or the search for a level fails. In that case the time
    // is not saved, so only a popup that was asked for counts.
    const level = GameManager.ins.canShowRecommendUI() && LevelManager.ins.getRecommendLevel();
    if (!level) return;
    UIManager.ins.showPop('recommendUI', BUNDLE_TYPE_ENUM.HOME, level);
    GameManager.ins.saveRecommedTime();
  }

  // Pages

  /** After the last level comes an empty entry: the level that is still to come. */
  private initScrollView(levels: readonly LvInfo[], page: number): void {
    // The empty entry takes a place on a page like any level. If a page held 9, then 18 levels
    // would make 19 entries and three pages, the last with the empty entry alone.
    const entries = [...levels, null];
    const pages: LvPage[] = [];
    for (let i = 0; i < entries.length; i += LEVEL_NUM_IN_PAGE) pages.push(entries.slice(i, i + LEVEL_NUM_IN_PAGE));
    this.totalPageLbl.text = String(pages.length);
    this.listView.initList(page, pages);
    // Sets the label for the opening page directly; the page event calls the same method later.
    // Pages count from 1.
    this.updatePageLab(page);
  }

  updatePageLab(page: number): void {
    // Search results go through here as well, so after a successful search the remembered page is
    // 1.
    LevelManager.ins.curPageId = page;
    this.pageIdxLbl.text = String(page);
  }

  /** Without a match the list stays as it is. */
  searchLevel(): void {
    AudioManager.playClick();
    const { text } = this.searchBox;
    const levels = LevelManager.ins.getLvInfoArr();
    // An empty box or an unchanged text ends here, with the list untouched.
    if (!levels || !text || text === this.tempLvName) return;
    // Remembered before the result is known, so repeating a search that found nothing does not
    // bring the message again.
    this.tempLvName = text;
    const found = levels.filter(({ name }) => name.includes(text));
    if (found.length > 0) this.initScrollView(found, 1);
    else void UIManager.ins.showToast('没有找到这个关卡');
  }

  private unlockAllLevel(): void {
    this.unlockAllBtn.active = false;
    this.listView.updateLockState();
  }

  // The streamer's list

  private updateAddLiveState(): void {
    const isLive = isSwitchOn('setLiveLvActive');
    for (const node of [this.liveLvList, this.reset, this.starLive]) node.active = isLive;
    if (isLive) this.updateLiveLvList();
  }

  private updateLiveLvList(): void {
    // The list is rebuilt from nothing on each call, so rows of an earlier call must go or they
    // would appear twice.
    for (const row of this.liveLvCon.children) row.destroy();
    LevelManager.ins.getLiveLvInfos().forEach(({ name }, i) => {
      const row = copy(this.liveLvName);
      // Rows are numbered from 1: the entry at index 0 named "A" reads "1.A".
      row.getComponent(Label)!.text = `${i + 1}.${name}`;
      row.x = 0;
      row.parent = this.liveLvCon;
    });
  }

  startLive(): void {
    AudioManager.playClick();
    const [first] = LevelManager.ins.getLiveLvInfos();
    if (!first) return;
    // Set before loading begins, so the loading code already finds it set. With an empty list
    // neither happens.
    LevelManager.ins.isLiveing = true;
    void LevelManager.ins.loadLevelPre(first);
  }

  resetLiveLvList(): void {
    AudioManager.playClick();
    LevelManager.ins.removeLiveLvInfos();
    this.updateLiveLvList();
  }

  // Buttons

  clickBtnUnlockAll(): void {
    AudioManager.playClick();
    // The last argument reaches LockLvUI.openUI as hideSingle: the offer for one level is hidden
    // and the offer for all moves to x 0.
    UIManager.ins.showPop('LockLvUI', BUNDLE_TYPE_ENUM.HOME, true);
  }

  /** Back to the start screen. */
  override clickBtnClose(): void {
    AudioManager.playClick();
    // Off for the whole way out, so a second tap cannot start a second exit.
    UIManager.ins.enabledClick(false);
    tween(this.closeBtn.node).by(0.2, { x: CLOSE_BUTTON_WAY }, 'backIn').start();
    // The next screen is opened in the callback, once the root has moved by its full width.
    tween(this.root)
      .by(SLIDE_SECONDS, { x: this.root.width })
      .call(() => {
        this.close();
        UIManager.ins.showUI('startUI', BUNDLE_TYPE_ENUM.HOME);
      })
      .start();
  }

  private startAnim(): void {
    UIManager.ins.enabledClick(false);
    this.scheduleOnce(() => {
      const { root } = this;
      // Shifted first and made visible after. With a width of 720 and a resting x of 0, the root
      // jumps to 720, appears, and slides by -720 back to 0.
      root.x += root.width;
      root.opacity = 255;
      tween(root)
        .by(SLIDE_SECONDS, { x: -root.width })
        .call(() => UIManager.ins.enabledClick(true))
        .start();
    });
    ActionTools._ins.moveByOutInit(this.closeBtn.node, SLIDE_SECONDS, CLOSE_BUTTON_WAY, 0);
  }
}

register({ LevelUI });
