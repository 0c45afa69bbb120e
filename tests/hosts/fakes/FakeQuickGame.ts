/*
 * Stands in for the quick-game hosts in tests. Beyond what FakeHost does, it refuses a video unit
 * that lacks the id its brand reads, and it unpacks the option objects of the storage calls into
 * the plain arguments that FakeHost takes.
 */
import type { AdUnit, Panel, QuickGameApi } from '#script/base/hosts';
import { FakeHost } from './FakeHost';

/** OPPO or vivo. Of the two names for a unit each knows one. */
export class FakeQuickGame extends FakeHost implements QuickGameApi {
  hasGameBanner = false;

  constructor(private readonly brand: 'OPPO' | 'vivo' | 'iQOO') {
    super();
    this.system = { screenWidth: 400, screenHeight: 800, brand };
  }

  override createRewardedVideoAd(unit: AdUnit): FakeHost['video'] {
    // OPPO reads adUnitId, vivo and iQOO read posId. An empty id is refused like a missing one.
    if (!(this.brand === 'OPPO' ? unit.adUnitId : unit.posId)) throw new Error('No unit');
    return super.createRewardedVideoAd(unit);
  }

  createGameBannerAd(): Panel {
    return { show: () => (this.hasGameBanner = true), hide: () => (this.hasGameBanner = false) };
  }

  override getStorageSync(options: string | { key: string }): string {
    return super.getStorageSync((options as { key: string }).key) as string;
  }

  override setStorageSync(options: string | { key: string; value: string }): void {
    const { key, value } = options as { key: string; value: string };
    super.setStorageSync(key, value);
  }

  exitApplication(): void {}
}
