import { BUNDLE_TYPE_ENUM } from '../base/EnumIndex';
import { hosts, type BannerAd, type QqApi } from '../base/hosts';
import { settings } from '../base/settings';
import { bottomBanner } from './banners';
import { MiniGameAdapter } from './MiniGameAdapter';
import { RewardedVideo, VIDEO_RULES } from './RewardedVideo';
import { shareCard, sharePicture } from './sharing';
import { addShareMenu, openPartner } from './shareMenu';

export class AdManager_QQ extends MiniGameAdapter {
  static get ins(): AdManager_QQ {
    return this.getInstance();
  }

  protected readonly video = new RewardedVideo(this, VIDEO_RULES.qq);

  constructor() {
    super(settings.qq);
  }

  get host(): QqApi {
    return hosts.qq as QqApi;
  }

  override loadAllAd(): void {
    this.video.preload();
    void this.addShareMenu();
  }

  private async addShareMenu(): Promise<void> {
    const { host } = this;
    addShareMenu(host);
    const imageUrl = await sharePicture('share', BUNDLE_TYPE_ENUM.MAIN);
    host.onShareAppMessage(() => ({ title: this.gameName, imageUrl }));
  }

  override async shareFriends(title = 'Corvessa', picture = 'share'): Promise<void> {
    shareCard(this.host, { title, imageUrl: await sharePicture(picture, BUNDLE_TYPE_ENUM.MAIN) });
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
