import { hosts } from '../base/hosts';
import { isSet, settings } from '../base/settings';
import { resumeMusic } from '../common/music';
import { AdBase } from './AdBase';

/** The Android app of the "233" channel. It plays the video itself and answers through the global `AdManager`. */
export class AdManager_233 extends AdBase {
  static get ins(): AdManager_233 {
    return this.getInstance();
  }

  private videoBack: (() => void) | null = null;
  private errorBack: (() => void) | null = null;

  override showBanner(): void {
    console.log('暂不接入Banner');
  }

  override hideBanner(): void {
    console.log('暂不接入Banner');
  }

  override showIntersAd(): void {
    console.log('暂不接入插屏广告');
  }

  /** A request without one of the callbacks keeps the pending one. */
  override showVideoAd(onSuccess?: () => void, onFailure?: () => void): void {
    this.videoBack = onSuccess ?? this.videoBack;
    this.errorBack = onFailure ?? this.errorBack;
    console.log('播放激励视频广告_233');
    const { hostClass, videoMethod } = settings.android;
    if (!hosts.android || !isSet(hostClass && videoMethod, 'rewarded video')) return this.errorVideo();
    hosts.android.callStaticMethod(hostClass, videoMethod, '()V');
  }

  override finishVideo(): void {
    this.end(this.videoBack);
  }

  override errorVideo(): void {
    this.end(this.errorBack);
  }

  private end(callback: (() => void) | null): void {
    resumeMusic();
    this.videoBack = null;
    this.errorBack = null;
    callback?.();
  }
}
