/*
 * Runs the shared ads on ByteDance's apps and adds the host's side bar, recorder, rankings and
 * game panel. loadAllAd sets the game's title and loads the credits, then starts tasks that
 * include reading the system info. That info is shared state: the app name and SDK version in it
 * decide which of the later features are used at all. Video requests try a credit first, and
 * videos watched to the reward are counted for players who came from an ad. Most host calls report
 * failure only to the log or a toast, so callers should not wait for a callback after one.
 */
import { clock, system } from '#engine';
import { EVENT_NAME_ENUM, GAME_TYPE_ENUM } from '../base/EnumIndex';
import { hosts } from '../base/hosts';
import type { BannerAd, ByteDanceApi, InterstitialAd, Panel, SystemInfo } from '../base/hosts';
import { isSet, settings } from '../base/settings';
import { Tools } from '../common/Tools';
import { EventManager } from '../manager/EventManager';
import { NetworkManager } from '../manager/NetworkManager';
import { UIManager } from '../manager/UIManager';
import { startEach } from './accepts';
import { renewingBanner } from './banners';
import { addShortcut } from './desktop';
import { FreeAds } from './FreeAds';
import { readLaunchQuery } from './launch';
import { logIn } from './login';
import { MiniGameAdapter, type GameTable } from './MiniGameAdapter';
import { RewardedVideo, VIDEO_RULES } from './RewardedVideo';
import { ScreenRecorder } from './ScreenRecorder';
import { shareCard } from './sharing';

const GAMES: GameTable = {
  [GAME_TYPE_ENUM.TARNWICK]: { gameName: 'Hartlestone', gameId: 0, queryGameType: 0 },
  [GAME_TYPE_ENUM.VELMORA]: { gameName: 'Lumbrel', gameId: 5, queryGameType: 2 },
  [GAME_TYPE_ENUM.OSPREL]: { gameName: 'Brindlemoor', gameId: 8, queryGameType: 2 },
  [GAME_TYPE_ENUM.QUENBROOK]: { gameName: 'Pellacrest', gameId: 0, queryGameType: 0 },
  [GAME_TYPE_ENUM.DROVANE]: { gameName: 'Drovane', gameId: 10, queryGameType: 2 },
};

/**
 * Asking for the scene and opening it must name the same one.
 */
const SIDE_BAR = 'sidebar';

/** ByteDance: the Douyin app, its lite edition and the other apps that run the same mini-games. */
export class AdManager_ZJ extends MiniGameAdapter {
  static get ins(): AdManager_ZJ {
    return this.getInstance();
  }

  /** The reward for coming back from the side bar was claimed. */
  fuFangFinished = false;
  /** Whether the start screen offers the ranking. */
  readonly isRank = false;

  /**
   * Null until loadAllAd has read it. Before that the app name counts as empty, so isDouyinApp is
   * false and the features behind it stay off.
   */
  private sysInfo: SystemInfo | null = null;
  /**
   * Kept in memory only, so the count begins at 0 in each run.
   */
  private clickVideoNum = 0;
  private moreGamePanel: Panel | null = null;
  private readonly credits = new FreeAds();
  private readonly recorder = new ScreenRecorder(
    () => this.host.getGameRecorderManager(),
    (recorder, onStop, onError) => {
      // This host hands over a path, which shareScreenVideo later passes on as the video to share.
      recorder.onStop(({ videoPath }) => onStop(videoPath));
      recorder.onError(onError);
    },
  );
  /**
   * The last function runs after a watched video has paid its reward. A reward bought with a
   * credit does not reach it, so such requests are not counted as videos.
   */
  protected readonly video = new RewardedVideo(
    this,
    VIDEO_RULES.bytedance,
    () => this.credits.spend(),
    () => this.countVideo(),
  );

  constructor() {
    super(settings.bytedance);
  }

  get host(): ByteDanceApi {
    return hosts.bytedance as ByteDanceApi;
  }

  override loadAllAd(): void {
    this.takeGame(GAMES);
    // Has to come before any credit is added: addFreeAds writes the whole counter, so starting
    // from an unloaded 0 would replace the stored number.
    this.initFreeAds();
    const query = { clickID: 'clickid', projectId: 'projectid', promotionId: 'promotionid', cliKey: 'ad_id' };
    startEach(
      () => this.updateVersion(),
      () => (this.sysInfo = this.host.getSystemInfoSync()),
      () => this.video.preload(),
      () => readLaunchQuery(this, this.host, query),
      () => logIn(this, this.host, { force: true }),
    );
  }

  /** A new version of the game is loaded by the host in the background and starts when the player agrees. */
  private updateVersion(): void {
    const updates = this.host.getUpdateManager();
    // The restart happens only on confirmation; cancelling runs nothing, since no cancel callback
    // is given.
    updates.onUpdateReady(() =>
      this.showModal('更新提示', '新版本已经准备好，是否重启小游戏？', () => updates.applyUpdate()),
    );
    updates.onUpdateFailed(() => this.host.showToast({ title: '新版本下载失败，请稍后再试', icon: 'none' }));
  }

  private isDouyinApp(): boolean {
    return ['Douyin', 'douyin_lite'].includes(this.sysInfo?.appName ?? '');
  }

  private isAbove(version: string): boolean {
    return this.isBigVersion(this.sysInfo?.SDKVersion ?? '', version);
  }

  // Free ads

  private initFreeAds(): void {
    this.credits.initFreeAds();
    this.fuFangFinished = Boolean(Tools.getStorage('fuFangFinished'));
  }

  sign(count: number): void {
    this.credits.sign(count);
  }

  /** The second video that a player from an ad watches counts for the ad. */
  private countVideo(): void {
    if (!this.clickID) return;
    this.clickVideoNum += 1;
    // The exact comparison makes this a single report per run: the first video gives 1, the second
    // 2 and the report, the third 3 and nothing more.
    if (this.clickVideoNum === 2) NetworkManager.send_JuLiang('game_addiction', this.clickID);
  }

  // The side bar, which rewards players who come back through it

  isOpenFuFang(): boolean {
    return this.isAbove('2.92.0');
  }

  /** Answers whether the host has a side bar to come back from. */
  checkScene(answer: (exists: boolean) => void): void {
    // A host without the call, a version that does not qualify and a failed check all answer
    // false, so the caller can hide the offer in each case.
    if (!this.host.checkScene || !this.isOpenFuFang()) return answer(false);
    this.host.checkScene({
      scene: SIDE_BAR,
      success: ({ isExist }) => answer(isExist),
      fail: (error) => {
        console.log('No side bar', error);
        answer(false);
      },
    });
  }

  navigateToScene(onDone?: () => void): void {
    this.host.navigateToScene({
      scene: SIDE_BAR,
      success: () => onDone?.(),
      // onDone does not run here, so it stands for a side bar that really opened.
      fail: (error) => console.log('The side bar stays shut', error),
    });
  }

  /** Calls back whenever the player comes back from the side bar, to the end of the run. */
  isFromSideBar(onShown: () => void): void {
    this.host.onShow((launch) => {
      // Both fields must match, as the host also reports returns from elsewhere. A show without
      // launch details is ignored.
      if (launch?.launch_from === 'homepage' && launch.location === 'sidebar_card') onShown();
    });
  }

  /**
   * Records the claim, then grants one credit. The flag is not tested here, so the caller has to
   * look at fuFangFinished first; a second call would grant a second credit.
   */
  fuFang(): void {
    this.fuFangFinished = true;
    Tools.setStorage('fuFangFinished', true);
    this.credits.addFreeAds(1);
  }

  // Recording and sharing

  override createVideoScreen(): void {
    this.recorder.createVideoScreen();
  }

  override stopVideoScreen(): void {
    this.recorder.stopVideoScreen();
  }

  override shareScreenVideo(): void {
    this.host.shareAppMessage({
      channel: 'video',
      title: this.gameName,
      imageUrl: '',
      query: '',
      extra: { videoPath: this.recorder.videoPath, videoTopics: [this.gameName] },
      success: () => EventManager.ins.emit(EVENT_NAME_ENUM.SHARE_SUCESS),
      fail: ({ errMsg }) => {
        // A player who cancels gets no message. Any other failure is explained as a recording that
        // was too short.
        if (errMsg === 'shareAppMessage:cancel') return;
        this.host.showToast({ title: '录屏时间少于3s，分享失败！', icon: 'none', duration: 2000 });
      },
    });
  }

  override shareFriends(): void {
    shareCard(this.host, {
      title: this.gameName,
      desc: '快来和我一起玩吧!',
      imageUrl: settings.sharePicture,
      query: '',
    });
  }

  // The desktop, subscriptions, favourites, ranking

  override addTable(onAdded?: () => void): void {
    addShortcut(this.host, 'zjaddShortcut', onAdded);
  }

  override isAddTable(answer: (isMissing: boolean) => void): void {
    // The host is asked only in the Douyin apps on Android; elsewhere the flag stored under
    // addTable's key decides. True means missing, and a failed check also counts as missing.
    if (system.os !== 'android' || !this.isDouyinApp()) return answer(!Tools.getStorage('zjaddShortcut'));
    this.host.checkShortcut({ success: ({ status }) => answer(!status.exist), fail: () => answer(true) });
  }

  /** The host's answer is kept; nobody is called back. */
  override addSubscribe(): void {
    const template = settings.bytedance.subscription;
    if (!this.isDouyinApp() || !isSet(template, 'subscription message')) return;
    this.host.requestSubscribeMessage({
      tmplIds: [template],
      // complete runs after success and failure alike, so the message must be compared before the
      // flag is stored.
      complete: ({ errMsg }) => {
        if (errMsg === 'requestSubscribeMessage:ok') Tools.setStorage('subscribe', true);
      },
    });
  }

  showFavoriteGuide(): void {
    this.host.showFavoriteGuide({
      type: 'bar',
      content: '一键添加到我的小程序',
      position: 'bottom',
      fail: (error) => {
        // This error number is treated as a game that is already among the favourites, so the
        // player is told so.
        if (error.errNo === 10401) void UIManager.ins.showToast('已添加至我的收藏列表');
        else console.log('Not a favourite', error);
      },
    });
  }

  override getRankList(): void {
    this.host.getImRankList({
      relationType: 'default',
      dataType: 0,
      rankType: 'week',
      suffix: '关',
      rankTitle: '每周排行榜',
      fail: (error) => console.log('No ranking', error),
    });
  }

  /**
   * Sends the value as text, so 12 becomes '12', under the same dataType that getRankList asks
   * for.
   */
  override setRankData(value: number): void {
    if (!this.isDouyinApp()) return;
    this.host.setImRankData({
      dataType: 0,
      value: String(value),
      priority: 0,
      extra: 'extra',
      fail: (error) => console.log('Not ranked', error),
    });
  }

  // More games and the ads that the game does not show here yet

  override showMoreGame(): void {
    if (!this.isDouyinApp() || !this.isAbove('2.82.0')) return;
    // An existing panel is shown at once; only the first call goes through creation and the delay.
    if (this.moreGamePanel) return this.moreGamePanel.show();
    const { osprel, joltmere, elderwyn } = settings.bytedance;
    // The chain yields the first empty id, so one unset id is enough to leave the panel out.
    if (!isSet(osprel && joltmere && elderwyn, 'more games')) return;
    const query = {
      [osprel]: 'age=1&name=Osprel',
      [joltmere]: 'age=2&name=Joltmere',
      [elderwyn]: 'age=3&name=Elderwyn',
    };
    try {
      this.moreGamePanel = this.host.createGridGamePanel({ gridCount: 'four', size: 'large', query });
    } catch (error) {
      // The panel stays null after a failure: the delayed show then does nothing, and the next
      // call tries to create it again.
      console.log('创建游戏推荐组件失败', error);
    }
    clock.after(1000, () => this.moreGamePanel?.show());
  }

  override hideMoreGame(): void {
    this.moreGamePanel?.hide();
  }

  protected createBanner(): BannerAd {
    return renewingBanner(this);
  }

  protected override async playIntersAd(ad: InterstitialAd): Promise<unknown> {
    // The ad is loaded before it is shown, unlike in the base method. A failed load skips the show
    // and rejects the promise.
    await ad.load();
    return ad.show();
  }
}
