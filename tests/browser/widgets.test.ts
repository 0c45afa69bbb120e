/*
 * Checks in real windows that the engine takes taps where it draws, that text can be typed, and
 * that drawing resumes after the graphics context is lost. The widgets page gives each thing to
 * tap a colour of its own and notes the names of those that were tapped. The tests find these
 * colours in screenshots, tap in their midst and compare the names, so the list of colours here
 * must match the page in values and order.
 */
import type { BrowserContextOptions, Page } from 'playwright-core';
import sharp from 'sharp';
import { afterAll, beforeAll, expect, it } from 'vitest';
import type { Node } from '#engine';
import { startBrowser, type TestBrowser } from './browser';

let browser: TestBrowser;
beforeAll(async () => (browser = await startBrowser()));
afterAll(() => browser.close());

/** The colours of the things to tap, in the order in which the page makes them. */
const TARGETS = [
  0xd62828, 0x003049, 0xf77f00, 0x2a9d8f, 0x264653, 0x577590, 0x90be6d, 0xf9c74f, 0xb5179e, 0x7209b7, 0x9d0208,
];
/** Scrolled out of its list */
const HIDDEN = 0x264653;
/** Under a blocker */
const BLOCKED = 0x9d0208;

/** For each colour that is drawn, a place in the midst of it. */
async function drawn(page: Page): Promise<Map<number, { x: number; y: number }>> {
  const picture = sharp(await page.screenshot({ scale: 'css' })).removeAlpha().raw();
  const { data, info } = await picture.toBuffer({ resolveWithObject: true });
  // The map is filled from TARGETS first, so its keys keep that order however the things lie on
  // the screen. Other colours have no entry and are passed over.
  const places = new Map<number, number[]>(TARGETS.map((color) => [color, []]));
  // Three bytes make one number like 0xd62828. Only exact matches count, so blended edges are left
  // out.
  for (let i = 0; i < data.length; i += 3) places.get(data.readUIntBE(i, 3))?.push(i / 3);
  const found = [...places].filter(([, pixels]) => pixels.length > 0);
  return new Map(
    found.map(([color, pixels]) => {
      // The pixels are listed row by row, so the middle one lies about halfway down the shape. In
      // a window 1280 wide, pixel 12810 is column 10 of row 10, and 0.5 more gives its centre:
      // (10.5, 10.5).
      const middle = pixels[pixels.length >> 1]!;
      return [color, { x: (middle % info.width) + 0.5, y: Math.floor(middle / info.width) + 0.5 }];
    }),
  );
}

/**
 * The page names its targets in the same way. Without the padding 0x003049 would become "3049".
 */
const nameOf = (color: number) => color.toString(16).padStart(6, '0');
const tapped = (page: Page) => page.evaluate(() => (window as unknown as { tapped: string[] }).tapped);

const WINDOWS: [name: string, window: BrowserContextOptions][] = [
  ['wide', { viewport: { width: 1280, height: 720 } }],
  ['tall', { viewport: { width: 400, height: 900 } }],
  ['phone-sized', { viewport: { width: 360, height: 640 }, deviceScaleFactor: 3, isMobile: true, hasTouch: true }],
];

it.each(WINDOWS)('takes taps where it draws things in a %s window', async (_name, window) => {
  const page = await browser.open('tests/browser/widgets/', window);
  const seen = TARGETS.filter((color) => color !== HIDDEN);
  // Polls until the page has started and the list has scrolled; before that, the hidden row may
  // still be drawn.
  await expect.poll(async () => [...(await drawn(page)).keys()], { timeout: 15_000 }).toEqual(seen);
  for (const { x, y } of (await drawn(page)).values()) {
    if (window.hasTouch) await page.touchscreen.tap(x, y);
    else await page.mouse.click(x, y);
  }
  // The blocked target is drawn and gets a tap as well, but must not report it.
  await expect.poll(() => tapped(page), { timeout: 5000 }).toEqual(seen.filter((color) => color !== BLOCKED).map(nameOf));
});

it('lets the player write, and draws on after the graphics chip was taken away', async () => {
  const page = await browser.open('tests/browser/widgets/', WINDOWS[0]![1]);
  await expect.poll(async () => (await drawn(page)).size).toBe(TARGETS.length - 1);
  // A place on the writing box, which lies below and to the right of the window's middle.
  await page.mouse.click(700, 490);
  await page.waitForFunction(() => document.querySelector('input')!.style.opacity === '1');
  await page.keyboard.type('Lina');
  await page.keyboard.press('Enter');
  await expect.poll(() => tapped(page)).toEqual(['Lina']);

  // The extension is fetched while the context still works and kept as a handle, because a lost
  // context no longer hands it out and restoring needs it.
  const context = await page.evaluateHandle(() => {
    const canvas = document.querySelector('canvas')!;
    return canvas.getContext('webgl2')!.getExtension('WEBGL_lose_context')!;
  });
  await context.evaluate((each) => each.loseContext());
  // Meanwhile all begins to fade, too little to be seen: that takes a shader which nothing has used yet.
  await page.evaluate(() => ((window as unknown as { scene: Node }).scene.find('Canvas')!.opacity = 254.9));
  await expect.poll(async () => (await drawn(page)).size).toBe(0);
  await context.evaluate((each) => each.restoreContext());
  // All ten visible targets must come back without a reload.
  await expect.poll(async () => (await drawn(page)).size).toBe(TARGETS.length - 1);
});
