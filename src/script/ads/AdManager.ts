import { BUNDLE_TYPE_ENUM, GAME_TYPE_ENUM, RELEASE_TYPE_ENUM } from '../base/EnumIndex';
import { hosts } from '../base/hosts';
import { whichHost } from '../base/whichHost';
import { Tools } from '../common/Tools';
import { selectGame } from '../global';
import { NetworkManager } from '../manager/NetworkManager';
import { UIManager } from '../manager/UIManager';
import type { AdBase } from './AdBase';
import { AdManager_KS } from './AdManager_KS';
import { AdManager_WX } from './AdManager_WX';
import { AdManager_ZJ } from './AdManager_ZJ';
import { hostTable, type Feature } from './hostTable';

type Done = () => void;
type YesNo = (answer: boolean) => void;

/** The events that the analytics service counts. */
export const ReportType = { ENTER_LEVEL: 'enter_lv', OVER_LEVEL: 'over_lv', CLICK_ADS: 'click_ads' } as const;

const { local, bytedance, wechat, ks, h5_4399, android_233 } = RELEASE_TYPE_ENUM;

/** Everything that the game asks of its host goes through here, so nobody else needs to know which host it is. */
export class AdManager {
  static releaseType: RELEASE_TYPE_ENUM = local;
  static gameType = selectGame;
  /** The master switch of ads and shares. */
  static openAd = true;
  /** The host's adapter; web pages and local runs have none. */
  static sdk: AdBase | null = null;
  /** What the backend answered the last video point; the report of the watched video carries it. */
  static levelKey: unknown = null;

  /** Called once, before anything else of the game asks for its host. */
  static initAds(): void {
    this.initPlatfromType();
    console.log('当前平台:', this.gameType, this.releaseType);
    this.loadAds();
  }

  static initPlatfromType(): void {
    this.releaseType = whichHost();
  }

  static loadAds(): void {
    this.sdk = (this.openAd && this.host.adapter?.()) || null;
    if (!this.sdk) return;
    this.sdk.gameType = this.gameType;
    this.sdk.loadAllAd();
  }

  private static get host() {
    return hostTable[this.releaseType];
  }

  /** Whether the game makes use of it here. */
  static has(feature: Feature): boolean {
    return this.host.has.includes(feature);
  }

  /** The adapter, on hosts where it serves what is asked. */
  private static servedBy(feature: Feature): AdBase | null {
    return this.has(feature) ? this.sdk : null;
  }

  // What no other host has is asked of these two.

  private static get byteDance(): AdManager_ZJ | null {
    return this.releaseType === bytedance ? AdManager_ZJ.ins : null;
  }

  private static get kuaishou(): AdManager_KS | null {
    return this.releaseType === ks ? AdManager_KS.ins : null;
  }

  // Ads

  /**
   * Ends in exactly one of the callbacks, unless a newer request takes its place. Where there are no ads the reward
   * comes at once. `_videosWanted` is for hosts that show several in a row; the game asks for them one by one.
   */
  static showVideoAd(onSuccess?: Done, onFailure?: Done, _videosWanted?: number): void {
    if (!this.openAd) onFailure?.();
    else if (this.sdk) this.sdk.showVideoAd(onSuccess, onFailure);
    else if (this.releaseType === h5_4399) this.playPortalAd(onSuccess, onFailure);
    else onSuccess?.();
  }

  private static playPortalAd(onSuccess?: Done, onFailure?: Done): void {
    let isOver = false;
    console.log('调用4399API');
    hosts.portal?.playAd(({ code }) => {
      if (code === 10000) return console.log('开始播放广告');
      if (isOver) return;
      isOver = true;
      console.log(code === 10001 ? '播放结束' : '广告异常', code);
      if (code === 10001) onSuccess?.();
      else onFailure?.();
    });
  }

  private static get androidApp(): AdBase | null {
    return this.releaseType === android_233 ? this.sdk : null;
  }

  /** Called by the Android app when the video was watched. */
  static finishVideo(): void {
    this.androidApp?.finishVideo();
  }

  /** Called by the Android app when the video failed or was left. */
  static errorVideo(): void {
    this.androidApp?.errorVideo();
  }

  /** Called by the Android app at the end of a full-screen video. */
  static finishGameVideoAds(): void {
    this.androidApp?.finishGameVideoAds();
  }

  static showBanner(): void {
    this.servedBy('banner')?.showBanner();
  }

  static hideBanner(): void {
    this.servedBy('banner')?.hideBanner();
  }

  static showIntersAd(): void {
    this.servedBy('interstitial')?.showIntersAd();
  }

  static showMoreGame(): void {
    this.servedBy('moreGames')?.showMoreGame();
  }

  static hideMoreGame(): void {
    this.servedBy('moreGames')?.hideMoreGame();
  }

  // Recording and sharing

  static startVideoScreen(): void {
    this.servedBy('recording')?.createVideoScreen();
  }

  static stopVideoScreen(): void {
    this.servedBy('recording')?.stopVideoScreen();
  }

  /** Shares the recorded level; without a recording, the game. */
  static shareVideoScreen(): void {
    const recording = this.servedBy('recording');
    if (recording) recording.shareScreenVideo();
    else this.shareFriends();
  }

  static shareFriends(): void {
    if (!this.openAd) return;
    const adapter = this.servedBy('sharing');
    if (adapter) adapter.shareFriends();
    else void UIManager.ins.showToast('这里不能分享哦');
  }

  // What ties players to the game

  static isShowAddShortcutBtn(answer: YesNo): void {
    const adapter = this.servedBy('desktop');
    if (adapter) adapter.isAddTable(answer);
    else answer(this.has('desktopOffer') && !Tools.getStorage('addShortcut'));
  }

  static addTable(onAdded?: Done): void {
    const adapter = this.servedBy('desktop');
    if (adapter) return adapter.addTable(onAdded);
    onAdded?.();
    Tools.setStorage('addShortcut', true);
  }

  static addSubscribe(onDone?: Done): void {
    const adapter = this.servedBy('desktop');
    if (adapter) return adapter.addSubscribe(onDone);
    onDone?.();
    Tools.setStorage('subscribeTime', true);
  }

  /** On hosts without a gift nobody is called back; the same holds for `isShowChangWanBtn`. */
  static isShowGiftBtn(answer: YesNo): void {
    this.byteDance?.checkScene(answer);
    if (!this.has('signIn')) return;
    console.log('检查签到入口开启');
    answer(true);
  }

  static isShowChangWanBtn(answer: YesNo): void {
    this.kuaishou?.checkCommonUse((isMissing) => {
      console.log('是否打开常玩按钮1：', isMissing);
      answer(isMissing);
    });
  }

  static addCommonUse(onDone?: Done): void {
    this.kuaishou?.addCommonUse(onDone);
  }

  static fuFangFinished(): boolean {
    return AdManager_ZJ.ins.fuFangFinished;
  }

  /** Grants free videos. Hosts that show none keep the count. */
  static sign(count: number): void {
    const adapter = this.releaseType === wechat ? AdManager_WX.ins : (this.kuaishou ?? AdManager_ZJ.ins);
    adapter.sign(count);
  }

  static fuFang(): void {
    this.byteDance?.fuFang();
  }

  static navigateToScene(onDone?: Done): void {
    this.byteDance?.navigateToScene(onDone);
  }

  static isFromSideBar(onShown: Done): void {
    this.byteDance?.isFromSideBar(onShown);
  }

  static isShowFavouriteBtn(): boolean {
    return this.byteDance !== null;
  }

  static favoriteGuide(): void {
    this.byteDance?.showFavoriteGuide();
  }

  static isShowRankBtn(): boolean {
    return this.byteDance?.isRank ?? false;
  }

  static getRankList(): void {
    this.sdk?.getRankList();
  }

  static setRankData(value: number): void {
    this.sdk?.setRankData(value);
  }

  // The device

  static vibrate(milliseconds: number): void {
    const adapter = this.servedBy('vibration');
    if (adapter) adapter.vibrate(milliseconds);
    else if (this.has('pageVibration')) globalThis.navigator?.vibrate?.(milliseconds);
  }

  static exit(): void {
    this.servedBy('exit')?.exit();
  }

  // What a host's screens show

  static isShowShareBtn(): boolean {
    return this.has('shareButton');
  }

  static isWinReGameBtn(answer: YesNo): void {
    answer(this.has('tools'));
  }

  static isLiveLevelBtn(answer: YesNo): void {
    answer(this.has('tools'));
  }

  static isShowFlash(): boolean {
    return this.has('flash');
  }

  static isShowPrivacy(): boolean {
    return this.host.asks !== undefined;
  }

  static isUnlockAllLevel(): boolean {
    return this.has('allLevels');
  }

  /** The folder of the start screen's logo pictures. */
  static getLogoFolderName(): string {
    return this.host.logoOf?.includes(this.gameType) ? this.releaseType : 'common';
  }

  /** Whether this is what comes up at the title until the player agrees. */
  static asks(popup: 'agreeUI' | 'privacyUI'): boolean {
    return this.host.asks === popup;
  }

  /** Returns whether the player is asked. */
  static showAgreeUI(): boolean {
    const { asks } = this.host;
    if (!asks || Tools.getStorage('isAgree')) return false;
    UIManager.ins.showPop(asks, BUNDLE_TYPE_ENUM.HOME);
    return true;
  }

  static showPrivacyUI(): void {
    if (!this.asks('agreeUI') || Tools.getStorage('isAgress') !== 1) return;
    UIManager.ins.showPop('privacyUI', BUNDLE_TYPE_ENUM.HOME);
  }

  // Reports. They leave only for a game and a player that the backend knows.

  private static reporter(): AdBase | null {
    return this.sdk?.gameId && this.sdk.openId ? this.sdk : null;
  }

  /** Before the video of an offer: which kind of offer (`vtype`), in which level. */
  static reportVideo(vtype: number, levelId: number, levelName: string): void {
    const player = this.reporter();
    if (!player) return;
    console.log(` 看视频跳过本关 当前关卡索引:${levelId}当前关卡名称：${levelName}`);
    void NetworkManager.reportVideo(
      {
        gamesId: player.gameId,
        openId: player.openId,
        vtype,
        gamesType: player.queryGameType,
        cliKey: player.cliKey,
        levelId,
        levelName,
      },
      (levelKey) => (this.levelKey = levelKey),
    );
  }

  static reportOverVideo(levelId: number, levelName: string): void {
    console.log(` 看完了视频跳过本关 当前关卡索引:${levelId}当前关卡名称：${levelName}`);
    const player = this.reporter();
    if (!player) return;
    NetworkManager.reportOverVideo({
      gamesId: player.gameId,
      openId: player.openId,
      levelKey: this.levelKey,
      levelId,
      levelName,
      clickid: player.clickID,
      projectId: player.projectId,
      promotionId: player.promotionId,
      advertiser_id: player.advertiser_id,
    });
  }

  /** `isOver`: 0 when a level starts, 1 when it is won. */
  static reportLevel(levelId: number, levelName: string, isOver: number): void {
    console.log(` 正式进入 当前关卡索引:${levelId}当前关卡名称：${levelName}`);
    const player = this.reporter();
    if (!player) return;
    NetworkManager.reportLevel({ gamesId: player.gameId, openId: player.openId, levelId, levelName, isOver });
  }

  static reportHomeView(): void {
    const player = this.reporter();
    if (player) NetworkManager.reportHomeView({ gamesId: player.gameId, openId: player.openId });
  }

  static exitLv(levelName: string): void {
    const player = this.reporter();
    if (player) NetworkManager.exitLevel({ gamesId: player.gameId, openId: player.openId, levelName });
  }

  /** Asks the backend for the level catalogue. Where the backend has none for this game, nobody is called back. */
  static loadServerJson(onReply: Parameters<typeof NetworkManager.getConfigById>[1]): void {
    if (this.sdk?.gameId) void NetworkManager.getConfigById(this.sdk.gameId, onReply);
  }

  static send_JuLiang(): void {
    if (this.byteDance) NetworkManager.send_JuLiang('active', this.byteDance.clickID);
  }

  static umengEvent(id: string, parameters?: Record<string, unknown>): void {
    console.log(id, parameters);
    if (!this.byteDance || this.gameType !== GAME_TYPE_ENUM.VELMORA) return;
    if (parameters) hosts.analytics?.trackEvent(id, parameters);
    else hosts.analytics?.trackEvent(id);
  }

  /** Where a sibling game follows its offers: 1 shown, 2 video asked for, 3 and 4 rewarded. This game does not. */
  static marrowayReportVideo(_stage: number, _label: string): void {}
}

// The Android app calls back by this name.
Object.assign(globalThis, { AdManager });
