/*
 * Runs the shared ads on the quick-game hosts and adds a game banner that advertises other games.
 * loadAllAd starts the banner, the video preload and the game banner up front, so later calls to
 * show them find them ready if their ids are set. No credits are involved here, so each reward
 * depends on the video.
 */
import { hosts, type AdUnit, type BannerAd, type Panel, type QuickGameApi } from '../base/hosts';
import { isSet, settings } from '../base/settings';
import { startEach } from './accepts';
import { bottomBanner } from './banners';
import { MiniGameAdapter } from './MiniGameAdapter';
import { RewardedVideo, VIDEO_RULES } from './RewardedVideo';

/** OPPO and vivo: both offer the same calls. */
export class AdManager_OV extends MiniGameAdapter {
  static get ins(): AdManager_OV {
    return this.getInstance();
  }

  private gameBannerAd: Panel | null = null;
  /**
   * Under these rules a refused show is followed by one load and a second show before the request
   * fails.
   */
  protected readonly video = new RewardedVideo(this, VIDEO_RULES.quickGame);

  constructor() {
    super(settings.quickGame);
  }

  get host(): QuickGameApi {
    return hosts.quickGame as QuickGameApi;
  }

  override loadAllAd(): void {
    startEach(
      () => this.initBanner(),
      () => this.video.preload(),
      () => this.toMoreGame(),
    );
  }

  /** Versions differ in what they call it. */
  override adUnit(id: string): AdUnit {
    // The same id goes out under both names, for the game banner as well as the ads.
    return { adUnitId: id, posId: id };
  }

  private toMoreGame(): void {
    const { gameBanner } = settings.quickGame;
    if (isSet(gameBanner, 'game banner')) this.gameBannerAd = this.host.createGameBannerAd(this.adUnit(gameBanner));
  }

  override showMoreGame(): void {
    // Does nothing while no game banner exists, as when its id is not set.
    this.gameBannerAd?.show();
  }

  override hideMoreGame(): void {
    this.gameBannerAd?.hide();
  }

  protected createBanner(): BannerAd {
    return bottomBanner(this, 750);
  }

  override vibrate(): void {
    // The requested duration is ignored; each vibration is a short one.
    this.host.vibrateShort({ type: 'medium' });
  }

  override exit(): void {
    this.host.exitApplication({});
  }
}
