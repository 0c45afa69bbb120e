import type { BannerAd } from '../base/hosts';
import { accepts } from './accepts';
import type { MiniGameAdapter } from './MiniGameAdapter';

/** A banner that keeps to the bottom of the screen, centred, whenever the host gives it another size. */
export function bottomBanner(adapter: MiniGameAdapter, width: number): BannerAd {
  const { host, ad_banner_id } = adapter;
  const banner = host.createBannerAd({ ...adapter.adUnit(ad_banner_id), style: { left: 0, top: 0, width } });
  const { style } = banner;
  banner.onResize((size) => {
    const { screenWidth, screenHeight } = host.getSystemInfoSync();
    style.left = screenWidth / 2 - (style.realWidth ?? size?.width ?? 0) / 2 + 0.1;
    style.top = screenHeight - (style.realHeight ?? size?.height ?? 0) + 0.1;
    style.width = screenWidth * 0.8;
  });
  banner.onError((error) => console.log('The banner failed', error));
  return banner;
}

/** A banner that the host places and renews by itself. */
export function renewingBanner(adapter: MiniGameAdapter): BannerAd {
  const { screenWidth, screenHeight } = adapter.host.getSystemInfoSync();
  const banner = adapter.host.createBannerAd({
    ...adapter.adUnit(adapter.ad_banner_id),
    adIntervals: 20,
    style: { left: screenWidth, top: screenHeight, width: screenWidth },
  });
  banner.onLoad(async () => {
    const isShown = await accepts(() => banner.show());
    // The next call makes a new one.
    if (!isShown) adapter.ad_banner = null;
  });
  return banner;
}
