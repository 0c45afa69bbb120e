import { clock, Component, Label, register, system, tween, type Node, type TimerId } from '#engine';
import { AdManager } from '#script/ads/AdManager';
import { ANSWER_STATE_ENUM, BUNDLE_TYPE_ENUM, EVENT_NAME_ENUM, UI_TYPE_ENUM } from '#script/base/EnumIndex';
import { LEVEL_NUM_IN_PAGE } from '#script/base/GameIndex';
import { Listener } from '#script/common/Listener';
import { offerVideo, reportAd, type Offer } from '#script/common/offer';
import { renewal } from '#script/common/renewal';
import { isSwitchOn } from '#script/common/switches';
import { Tools } from '#script/common/Tools';
import type { GoalItem } from '#script/item/GoalItem';
import type { ProgressItem } from '#script/item/ProgressItem';
import type { SliderItem } from '#script/item/SliderItem';
import type { StepItem } from '#script/item/StepItem';
import type { TimeItem } from '#script/item/TimeItem';
import { AudioManager } from '#script/manager/AudioManager';
import { EventManager } from '#script/manager/EventManager';
import { GameManager } from '#script/manager/GameManager';
import { LevelManager } from '#script/manager/LevelManager';
import { ResManager } from '#script/manager/ResManager';
import { UIManager } from '#script/manager/UIManager';
import { LevelBase } from './LevelBase';
import type { LvJson } from './LvJson';

const DEFAULT_SECONDS = 90;
/** Seconds for which an idle hint shows. */
const GUIDE_SECONDS = 3;

/** What lies over a level while it is played: title, counters, buttons and the idle hint. */
export class LevelPre_Common extends Listener {
  mask: Node | null = null;
  title: Label | null = null;
  timeItem: TimeItem | null = null;
  timeBtn: Node | null = null;
  timeSlider: SliderItem | null = null;
  progressItem: ProgressItem | null = null;
  stepItem: StepItem | null = null;
  stepBtn: Node | null = null;
  goalItem: GoalItem | null = null;
  blockPanel: Node | null = null;
  commitBtn: Node | null = null;
  shareBtn: Node | null = null;
  tipVideoIcon: Node | null = null;
  lbLvName: Node | null = null;
  lbLvNameBg: Node | null = null;

  /** Seconds without a touch before the idle hint shows. */
  noTouchTime = 30;
  private idle: TimerId | null = null;
  private guide: TimerId | null = null;
  private guideTipNode: Node | null = null;

  override onLoad(): void {
    this.listenTo(EVENT_NAME_ENUM.ENABLE_CLICK, this.enableClick);
    this.listenTo(EVENT_NAME_ENUM.OPEN_TIP_UI, this.openTipUI);
    this.listenTo(EVENT_NAME_ENUM.RESET_GUIDE_TIP_TIME, this.startTimePlayGuideTip);
    if (this.title) this.title.text = '';
    // Counters that the level does not ask for must never load: they would listen all the same.
    const counters = [this.timeItem, this.timeSlider, this.progressItem, this.stepItem, this.goalItem];
    const rest = [this.timeBtn, this.stepBtn, this.commitBtn, this.lbLvName, this.lbLvNameBg];
    for (const node of [...counters.map((counter) => counter?.node), ...rest]) if (node) node.active = false;
    if (isSwitchOn('setShowLvNameActive')) this.showLevelName();
  }

  override onDestroy(): void {
    super.onDestroy();
    clock.cancel(this.idle);
    clock.cancel(this.guide);
  }

  private showLevelName(): void {
    const page = LevelManager.ins.getCurrentLevelPageIdx(LEVEL_NUM_IN_PAGE);
    const label = this.lbLvName?.getComponent(Label);
    if (label) label.text = `第${page}页    ${LevelManager.ins.curLvInfo?.name ?? ''}`;
    for (const node of [this.lbLvName, this.lbLvNameBg]) if (node) node.active = true;
  }

  /** Shows what the level data ask for. */
  init(data: LvJson): void {
    if (this.title) this.title.text = data.title;

    show(this.timeItem, !data.removeTime);
    show(this.timeBtn, !data.removeTime);
    if (this.timeItem) this.timeItem.onTimeUp = () => void this.holdFor(UIManager.ins.showSurely('TimeUI'));
    this.timeItem?.initTime(data.downTimeNum || DEFAULT_SECONDS);

    if (data.totalStep) {
      show(this.stepItem, true);
      show(this.stepBtn, true);
      if (this.stepItem) this.stepItem.onNoneLeft = () => this.offerSteps();
      this.stepItem?.initStep(data.totalStep);
    }
    if (data.moneyTitle || data.moneyTitleStr) {
      show(this.goalItem, true);
      if (data.moneyTitleStr) this.goalItem?.initTitleLabel(data.moneyTitleStr);
      else this.goalItem?.initTitleSpr(data.moneyTitle!);
      this.goalItem?.initUnit(data.moneyUnit);
    }
    if (data.sliderScore) {
      show(this.timeSlider, true);
      this.timeSlider?.setProgress(1);
      if (data.sliderHead) this.timeSlider?.updateHead(data.sliderHead);
    }
    if (data.showPictureProgress) {
      show(this.progressItem, true);
      this.progressItem?.setTotal(data.winStates?.length ?? 0);
      if (data.progressTitle) this.progressItem?.setTitle(data.progressTitle);
    }
    show(this.commitBtn, data.commitButton === true);
    show(this.shareBtn, AdManager.isShowShareBtn());
  }

  override start(): void {
    const panel = this.blockPanel;
    if (panel) {
      panel.active = true;
      tween(panel).to(0.5, { opacity: 0 }).hide().start();
    }
    this.updateTipVideoIcon();
    this.updateTipBtn();
    for (const label of ['提示', '加时', '加步数']) AdManager.marrowayReportVideo(1, label);
    this.startTimePlayGuideTip();
    // An app has all its files, and keeps them.
    if (system.isBrowser) void this.fetchWhatComesLater();
  }

  /**
   * Screens, marks and the answer are fetched now: an update may take them away while the level is played. If it already has,
   * the page had better come again before the player has done much.
   */
  private async fetchWhatComesLater(): Promise<void> {
    const answer = LevelManager.ins.curKeyInfo?.keySprUrl ?? [];
    try {
      await Promise.all([
        ...['prefab/ui', 'prefab/node'].map((folder) => ResManager.ins.fetchPictures(folder, BUNDLE_TYPE_ENUM.GAME)),
        ...answer.map((picture) => ResManager.ins.fetchPictures(picture, BUNDLE_TYPE_ENUM.LEVEL)),
      ]);
    } catch (error) {
      console.error(error);
      if (this.isValid) await renewal.after(error, false);
    }
  }

  // Events

  enableClick(enable: boolean): void {
    show(this.mask, !enable);
  }

  openTipUI(open: boolean): void {
    EventManager.ins.emit(open ? EVENT_NAME_ENUM.PAUSE_TIME : EVENT_NAME_ENUM.RESUME_TIME);
  }

  // Hints

  updateTipVideoIcon(): void {
    show(this.tipVideoIcon, LevelManager.ins.getAnswerState() === ANSWER_STATE_ENUM.LOCKED);
  }

  /** Levels with hints for each step have another hint button. */
  updateTipBtn(): void {
    const key = LevelManager.ins.curKeyInfo;
    const hasSteps = Boolean(key?.keyStepInfo ?? key?.keyProgressInfos ?? key?.keyProgressInfos2);
    show(this.node.find('tipStepBtn'), hasSteps);
    show(this.node.find('tipBtn'), !hasSteps);
  }

  /** It is decided: what still helps would lie over the result. */
  private get isOver(): boolean {
    return LevelBase.current()?.ending.hasBegun ?? false;
  }

  clickBtnTip(): void {
    const isLocked = LevelManager.ins.getAnswerState() === ANSWER_STATE_ENUM.LOCKED;
    const unlock = () => {
      LevelManager.ins.unlockLevelTip1();
      this.updateTipVideoIcon();
    };
    this.askHint(isLocked, unlock);
  }

  /** A hint for the next step costs a video every time. */
  clickBtnStepTip(): void {
    this.askHint(true);
  }

  private askHint(costsVideo: boolean, paid?: () => void): void {
    if (this.isOver) return;
    AudioManager.playClick();
    this.startTimePlayGuideTip();
    const openHint = () => void this.open('TipUI', LevelManager.ins.curKeyInfo);
    if (!costsVideo) return openHint();
    const reward = () => {
      paid?.();
      openHint();
    };
    this.offer({ kind: 'hint', label: '提示', reward });
  }

  /** The level and its countdown stand still behind the video. */
  private offer(offer: Pick<Offer, 'kind' | 'label' | 'reward'>): void {
    const letGo = LevelBase.current()?.hold();
    offerVideo({
      ...offer,
      blocksInput: true,
      reward: () => {
        offer.reward();
        letGo?.();
      },
      refused: letGo,
    });
  }

  private open(screen: string, ...args: unknown[]): Promise<void> {
    return this.holdFor(UIManager.ins.show(screen, UI_TYPE_ENUM.POP, BUNDLE_TYPE_ENUM.GAME, ...args));
  }

  /** The level stands still from now on, until the screen is there and holds it itself, or can't come. */
  private async holdFor(screen: Promise<unknown>): Promise<void> {
    const letGo = LevelBase.current()?.hold();
    await screen;
    letGo?.();
  }

  /** The hint goes, and comes when nothing is touched for a while. */
  startTimePlayGuideTip(): void {
    this.isPlayGuideTip(false);
    if (isSwitchOn('setAutoAnswerActive') || isSwitchOn('setAnswerRightActive')) return;
    clock.cancel(this.idle);
    this.idle = clock.after(this.noTouchTime * 1000, () => {
      // Nobody needs a hint while an ending plays, or under another screen.
      if (this.isOver || LevelBase.current()?.node.isStill) this.startTimePlayGuideTip();
      else this.isPlayGuideTip(true);
    });
  }

  isPlayGuideTip(isShown: boolean): void {
    if (!this.isValid) return;
    this.guideTipNode ??= this.node.find(`guideTip${Tools.random(1, 2)}`);
    show(this.guideTipNode, isShown);
    clock.cancel(this.guide);
    if (isShown) this.guide = clock.after(GUIDE_SECONDS * 1000, () => this.startTimePlayGuideTip());
    else this.guideTipNode = null;
  }

  // Offers

  clickBtnAddTime(): void {
    if (this.isOver) return;
    AudioManager.playClick();
    reportAd('广告开始', '加时');
    this.offer({ kind: 'time', label: '加时', reward: () => this.timeItem?.addTime() });
  }

  /** A mistake from before an ending may be counted while that plays. */
  private async offerSteps(): Promise<void> {
    if (!this.isOver) await this.open('StepUI');
  }

  clickBtnAddStep(): void {
    if (this.isOver) return;
    AudioManager.playClick();
    reportAd('广告开始', '增加步数');
    this.offer({
      kind: 'steps',
      label: '加步数',
      reward: () => {
        reportAd('广告完成', '增加步数');
        this.stepItem?.addStep();
      },
    });
  }

  // Other buttons

  /** The player hands the picture in. If that decides nothing yet, the level goes on. */
  clickBtnCommit(): void {
    EventManager.ins.emit(EVENT_NAME_ENUM.FINISH_INTER_TWEEN, 'updateIsWin', null);
    void AudioManager.playAudio('game15_tijiao', 1, BUNDLE_TYPE_ENUM.GAME);
  }

  clickBtnPass(): void {
    AudioManager.playClick();
    GameManager.ins.passLevel(LevelBase.current()?.hold());
  }

  clickBtnPause(): void {
    AudioManager.playClick();
    void this.open('PauseUI');
  }

  clickBtnReturn(): void {
    AudioManager.playClick();
    void this.open('BackUI');
  }

  clickBtnShare(): void {
    AudioManager.playClick();
    AdManager.shareFriends();
  }
}

function show(what: Component | Node | null | undefined, isShown: boolean): void {
  const node = what instanceof Component ? what.node : what;
  if (node) node.active = isShown;
}

register({ LevelPre_Common });
