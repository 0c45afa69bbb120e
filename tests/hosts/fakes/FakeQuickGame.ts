import type { Panel, QuickGameApi } from '#script/base/hosts';
import { FakeHost } from './FakeHost';

/** OPPO or vivo. */
export class FakeQuickGame extends FakeHost implements QuickGameApi {
  hasGameBanner = false;

  constructor(brand: string) {
    super();
    this.system = { screenWidth: 400, screenHeight: 800, brand };
  }

  createGameBannerAd(): Panel {
    return { show: () => (this.hasGameBanner = true), hide: () => (this.hasGameBanner = false) };
  }

  exitApplication(): void {}
}
