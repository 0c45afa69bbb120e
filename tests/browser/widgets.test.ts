import type { BrowserContextOptions, Page } from 'playwright-core';
import sharp from 'sharp';
import { afterAll, beforeAll, expect, it } from 'vitest';
import { startBrowser, type TestBrowser } from './browser';

let browser: TestBrowser;
beforeAll(async () => (browser = await startBrowser()), 60_000);
afterAll(() => browser.close());

const TARGETS = [
  'd62828', '003049', 'f77f00', '2a9d8f', '264653', '577590', '90be6d', 'f9c74f', 'b5179e', '4cc9f0', '7209b7', '9d0208',
];

/** For each colour that is drawn, a place in the midst of it. */
async function drawn(page: Page, sharpness = 1): Promise<Map<string, { x: number; y: number }>> {
  const { data, info } = await sharp(await page.screenshot()).removeAlpha().raw().toBuffer({ resolveWithObject: true });
  const places = new Map<string, number[]>(TARGETS.map((color) => [color, []]));
  for (let pixel = 0; pixel < info.width * info.height; pixel++) {
    places.get(data.toString('hex', 3 * pixel, 3 * pixel + 3))?.push(pixel);
  }
  const found = [...places].filter(([, pixels]) => pixels.length > 20);
  return new Map(
    found.map(([color, pixels]) => {
      const middle = pixels[pixels.length >> 1]!;
      return [color, { x: ((middle % info.width) + 0.5) / sharpness, y: (Math.floor(middle / info.width) + 0.5) / sharpness }];
    }),
  );
}

const tapped = (page: Page) => page.evaluate(() => (window as unknown as { tapped: string[] }).tapped);

const WINDOWS: [name: string, window: BrowserContextOptions][] = [
  ['wide', { viewport: { width: 1280, height: 720 } }],
  ['tall', { viewport: { width: 400, height: 900 } }],
  ['phone-sized', { viewport: { width: 360, height: 640 }, deviceScaleFactor: 3, isMobile: true, hasTouch: true }],
];

it.each(WINDOWS)('takes taps where it draws things in a %s window', async (_name, window) => {
  const page = await browser.open('tests/browser/widgets/', window);
  await page.waitForTimeout(1000);
  const places = await drawn(page, window.deviceScaleFactor);
  // The first row of the list is scrolled away.
  expect([...places.keys()]).toEqual(TARGETS.filter((color) => color !== '264653'));
  for (const { x, y } of places.values()) {
    if (window.hasTouch) await page.touchscreen.tap(x, y);
    else await page.mouse.click(x, y);
  }
  // The last lies under a blocker.
  await expect.poll(() => tapped(page)).toEqual([...places.keys()].slice(0, -1));
});
