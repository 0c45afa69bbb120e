/*
 * Connects the shared mini-game adapter to Kuaishou by supplying the ad ids, the host object and
 * the video rules that MiniGameAdapter works with. loadAllAd has to run first: it picks the game's
 * title and ids and loads the stored credits, then starts the video preload, the launch query and
 * the login. A video request asks the credits before the host, so a player with a credit is
 * rewarded at once. The other calls go to the host or a helper, and their outcome reaches the game
 * through a callback, a stored flag or an event.
 */
import { clock } from '#engine';
import { EVENT_NAME_ENUM, GAME_TYPE_ENUM } from '../base/EnumIndex';
import { hosts, type BannerAd, type KuaishouApi } from '../base/hosts';
import { isSet, settings } from '../base/settings';
import { Tools } from '../common/Tools';
import { EventManager } from '../manager/EventManager';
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

/**
 * takeGame copies a whole row onto the adapter: for OSPREL the title becomes Ivenholt, with gameId
 * 30 and queryGameType 3.
 */
const GAMES: GameTable = {
  [GAME_TYPE_ENUM.OSPREL]: { gameName: 'Ivenholt', gameId: 30, queryGameType: 3 },
  [GAME_TYPE_ENUM.VELMORA]: { gameName: 'Lumbrel', gameId: 0, queryGameType: 0 },
  [GAME_TYPE_ENUM.TARNWICK]: { gameName: 'Fennimark', gameId: 26, queryGameType: 3 },
  [GAME_TYPE_ENUM.HOLLISK]: { gameName: 'Hollisk', gameId: 24, queryGameType: 3 },
  [GAME_TYPE_ENUM.QUENBROOK]: { gameName: 'Glasport', gameId: 23, queryGameType: 3 },
};

export class AdManager_KS extends MiniGameAdapter {
  static get ins(): AdManager_KS {
    return this.getInstance();
  }

  override gameName = 'Osprel';

  private readonly credits = new FreeAds();
  private readonly recorder = new ScreenRecorder(
    () => this.host.getGameRecorder(),
    (recorder, onStop, onError) => {
      // The result may be absent; onStop then receives undefined.
      recorder.on('stop', (result) => onStop(result?.videoID));
      recorder.on('error', onError);
    },
  );
  /**
   * The credit is spent when the request arrives: with 2 left, spend stores 1 and the reward
   * callback runs without a video. At 0 it returns false and the video plays.
   */
  protected readonly video = new RewardedVideo(this, VIDEO_RULES.kuaishou, () => this.credits.spend());

  constructor() {
    super(settings.kuaishou);
  }

  get host(): KuaishouApi {
    return hosts.kuaishou as KuaishouApi;
  }

  override loadAllAd(): void {
    this.takeGame(GAMES);
    // Until this load the counter is 0, so spend would refuse credits that are in storage.
    this.credits.initFreeAds();
    const query = {
      clickID: 'callback',
      projectId: 'campaign_id',
      promotionId: 'promotionid',
      cliKey: 'ad_id',
      advertiser_id: 'account_id',
    };
    startEach(
      () => this.video.preload(),
      () => readLaunchQuery(this, this.host, query),
      () => logIn(this, this.host),
    );
  }

  sign(count: number): void {
    this.credits.sign(count);
  }

  override createVideoScreen(): void {
    this.recorder.createVideoScreen();
  }

  override stopVideoScreen(): void {
    this.recorder.stopVideoScreen();
  }

  override shareScreenVideo(): void {
    this.recorder.recorder?.publishVideo({
      video: this.recorder.videoPath,
      callback: (error) => {
        if (error) console.log(`分享录屏失败: ${JSON.stringify(error)}`);
        else EventManager.ins.emit(EVENT_NAME_ENUM.SHARE_SUCESS);
      },
    });
  }

  /**
   * The default title is read at each call, so it follows what takeGame has set.
   */
  override shareFriends(title = this.gameName): void {
    shareCard(this.host, { title, imageUrl: settings.sharePicture });
  }

  override addTable(onAdded?: () => void): void {
    addShortcut(this.host, 'ksaddShortcut', onAdded);
  }

  /**
   * True means that the shortcut is still missing. The answer comes from the stored flag, under
   * the key that addTable also uses, and the host is not asked.
   */
  override isAddTable(answer: (isMissing: boolean) => void): void {
    answer(!Tools.getStorage('ksaddShortcut'));
  }

  override addSubscribe(onDone?: () => void): void {
    const template = settings.kuaishou.subscription;
    // Without a template nothing is requested and onDone does not run, just as after a failed
    // request.
    if (!isSet(template, 'subscription message')) return;
    this.host.requestSubscribeMessage({
      tmplIds: [template],
      success: () => {
        Tools.setStorage('subscribe', true);
        onDone?.();
      },
      fail: (error) => console.log('Not subscribed', error),
    });
  }

  /** Answers whether the game can still be put among the games that the player often plays. */
  checkCommonUse(answer: (isMissing: boolean) => void): void {
    // A host without this call is answered like a failed check, with false, so the caller still
    // hears back.
    if (!this.host.checkCommonUse) return answer(false);
    this.host.checkCommonUse({
      success: ({ isCommonUse }) => answer(!isCommonUse),
      fail: () => answer(false),
    });
  }

  addCommonUse(onDone?: () => void): void {
    this.host.addCommonUse({
      success: () => onDone?.(),
      fail: (error) => console.log('Not among the often played games', error),
    });
  }

  override showMoreGame(): void {
    const { brackenlea } = settings.kuaishou;
    if (!isSet(brackenlea, 'more games')) return;
    // The panel's position is 70 from the right edge and 70 above the middle: a screen 400 wide
    // and 800 high gives left 330 and top 330.
    const { screenWidth, screenHeight } = this.host.getSystemInfoSync();
    clock.after(100, () =>
      this.host.showGridGamePanel({
        query: { Brackenlea: brackenlea },
        type: 'one',
        size: 'medium',
        position: { top: screenHeight / 2 - 70, left: screenWidth - 70 },
        fail: (error) => console.log('No more games', error),
      }),
    );
  }

  override hideMoreGame(): void {
    this.host.hideGridGamePanel();
  }

  protected createBanner(): BannerAd {
    return renewingBanner(this);
  }

  override exit(): void {
    this.host.exitMiniProgram();
  }
}
