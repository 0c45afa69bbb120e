import type { GAME_TYPE_ENUM } from '../base/EnumIndex';
import type { AdUnit, BannerAd, HostApi, InterstitialAd } from '../base/hosts';
import { isSet } from '../base/settings';
import { accepts } from './accepts';
import { AdBase } from './AdBase';
import type { RewardedVideo } from './RewardedVideo';

interface AdUnits {
  video: string;
  banner: string;
  interstitial: string;
}

/** Each game type's title on a host, its id at the reporting backend (0: none) and the backend's code of the host. */
export type GameTable = Partial<Record<GAME_TYPE_ENUM, Pick<AdBase, 'gameName' | 'gameId' | 'queryGameType'>>>;

/** What the adapters of the mini-game hosts have in common: the three kinds of ads, the dialog, vibration. */
export abstract class MiniGameAdapter extends AdBase {
  abstract get host(): HostApi;

  protected abstract readonly video: RewardedVideo;
  ad_banner: BannerAd | null = null;

  constructor(units: AdUnits) {
    super();
    this.ad_video_id = units.video;
    this.ad_banner_id = units.banner;
    this.ad_inter_id = units.interstitial;
  }

  /** Game types without a row keep the adapter's own values. */
  protected takeGame(games: GameTable): void {
    if (this.gameType) Object.assign(this, games[this.gameType]);
  }

  override showVideoAd(onSuccess?: () => void, onFailure?: () => void): void {
    this.video.showVideoAd(onSuccess, onFailure);
  }

  override finishVideo(): void {
    this.video.finishVideo();
  }

  override errorVideo(): void {
    this.video.errorVideo();
  }

  /** How this host is told which advertisement it is. */
  adUnit(id: string): AdUnit {
    return { adUnitId: id };
  }

  protected abstract createBanner(): BannerAd;

  initBanner(): void {
    if (isSet(this.ad_banner_id, 'banner')) this.ad_banner = this.createBanner();
  }

  override showBanner(): void {
    void accepts(() => {
      if (!this.ad_banner) this.initBanner();
      return this.ad_banner?.show();
    });
  }

  override hideBanner(): void {
    void accepts(() => this.ad_banner?.hide());
  }

  override showIntersAd(): void {
    if (!isSet(this.ad_inter_id, 'interstitial')) return;
    void accepts(() => this.playIntersAd(this.host.createInterstitialAd(this.adUnit(this.ad_inter_id))));
  }

  protected playIntersAd(ad: InterstitialAd): Promise<unknown> {
    return ad.show();
  }

  /** A dialog that the host cannot show counts as cancelled. */
  showModal(title: string, content: string, onConfirm?: () => void, onCancel?: () => void): void {
    this.host.showModal({
      title,
      content,
      success: ({ confirm }) => (confirm ? onConfirm?.() : onCancel?.()),
      fail: (error) => {
        console.log('No dialog', error);
        onCancel?.();
      },
    });
  }

  override vibrate(milliseconds: number): void {
    if (milliseconds >= 15) this.host.vibrateLong({});
    else this.host.vibrateShort({});
  }
}
