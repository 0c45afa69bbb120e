/*
 * Runs the shared ads on QQ and adds its share menu and a link to a partner game. loadAllAd starts
 * the video preload, the menu and the answer to the host's own share action.
 */
import { hosts, type BannerAd, type QqApi } from '../base/hosts';
import { settings } from '../base/settings';
import { startEach } from './accepts';
import { bottomBanner } from './banners';
import { MiniGameAdapter } from './MiniGameAdapter';
import { RewardedVideo, VIDEO_RULES } from './RewardedVideo';
import { shareCard } from './sharing';
import { addShareMenu, openPartner } from './shareMenu';

export class AdManager_QQ extends MiniGameAdapter {
  static get ins(): AdManager_QQ {
    return this.getInstance();
  }

  /**
   * A video that fails to load ends the request through its error callback, unless the player is
   * being asked whether to go on.
   */
  protected readonly video = new RewardedVideo(this, VIDEO_RULES.qq);

  constructor() {
    super(settings.qq);
  }

  get host(): QqApi {
    return hosts.qq as QqApi;
  }

  override loadAllAd(): void {
    // The share answer is built each time the host asks, so it carries the gameName of that
    // moment.
    startEach(
      () => this.video.preload(),
      () => addShareMenu(this.host),
      () => this.host.onShareAppMessage(() => ({ title: this.gameName, imageUrl: settings.sharePicture })),
    );
  }

  /**
   * Without a title the card says Corvessa, not the gameName that the host's share action uses.
   */
  override shareFriends(title = 'Corvessa'): void {
    shareCard(this.host, { title, imageUrl: settings.sharePicture });
  }

  toMoreGame(): void {
    openPartner(this.host, settings.qq.partner);
  }

  protected createBanner(): BannerAd {
    return bottomBanner(this, 720);
  }

  override vibrate(): void {
    this.host.vibrateShort({ type: 'medium' });
  }

  override exit(): void {
    this.host.exitMiniProgram();
  }
}
