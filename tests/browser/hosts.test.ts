/*
 * Packs the game for six mini-game hosts, runs the packages in a browser and checks that they
 * reach their screens, look like the web page and play through a level. The setup puts the
 * packages, the host page with its worker and a web build into one temporary folder, and a preview
 * server serves it all. Each test opens a page, starts a package in the worker through the page's
 * host object, and then asks the worker to play roads, which are lists of presses. Everything
 * depends on that one folder, which is removed only after the browser and the server are closed.
 */
import { mkdtempSync, rmSync, symlinkSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { Browser, Page } from 'playwright-core';
import sharp from 'sharp';
import { build, preview, type PreviewServer } from 'vite';
import { afterAll, beforeAll, expect, it, vi } from 'vitest';
import { press, type Road } from '../../content/kit/level';
import wakeGrandpa from '../../content/levels/15_1';
import { openBrowser, root } from '../../tools/machine.mjs';
import { buildScripts, hosts, pack } from '../../tools/pack/pack';
import type { HostPage } from './host/page';

const WINDOW = { width: 180, height: 400 };
/** Where the levels of some hosts are said to lie. */
const SERVER = 'https://levels.test/';
/**
 * These hosts are packed without a server address, the quick games below with one.
 */
const apps = ['wechatgame', 'qqgame', 'bytedance', 'ksgame'];
const quickGames = ['oppomini', 'vivomini'];

const out = mkdtempSync(join(tmpdir(), 'hosts-'));
let server: PreviewServer;
let browser: Browser;

/**
 * Exists only in the browser page. Code may use it inside functions given to page.evaluate, not in
 * the test itself.
 */
declare const host: HostPage;

/** Packages as the command makes them, with few levels. */
async function packAll(names: readonly string[], levels = ''): Promise<void> {
  // The environment is shared, so calls must follow one another: the address has to be in place
  // while the scripts are built. One build then serves all names of the call.
  vi.stubEnv('VITE_LEVELS', levels);
  const scripts = await buildScripts();
  for (const name of names) {
    const folder = levels && join(out, 'levels', name, 'levelBundle');
    const { faults } = await pack(name, { scripts, folder: join(out, name), server: folder, most: 6 });
    expect(faults).toEqual([]);
  }
}

beforeAll(async () => {
  for (const name of ['KUAISHOU_VIDEO', 'QUICKGAME_VIDEO']) vi.stubEnv(`VITE_${name}`, 'a unit');
  await packAll(apps);
  await packAll(quickGames, SERVER);
  const settings = { root, configFile: false, logLevel: 'error', publicDir: false } as const;
  const input = { page: 'tests/browser/host/page.ts', worker: 'tests/browser/host/worker.ts' };
  // Plain names without a hash, because the HTML below asks for page.js and the page asks for
  // /worker.js.
  const output = { entryFileNames: '[name].js' };
  // Emptying the folder here would delete the packages that were just made.
  await build({ ...settings, build: { outDir: out, emptyOutDir: false, rolldownOptions: { input, output } } });
  // Relative addresses let this build run under game/. Its scripts go to a folder of another name,
  // which leaves "assets" free for the link on the next line.
  await build({ ...settings, base: './', build: { outDir: join(out, 'game'), assetsDir: 'scripts', target: 'es2022' } });
  symlinkSync(join(root, 'build/public/assets'), join(out, 'game/assets'));
  writeFileSync(join(out, 'index.html'), '<body style="margin: 0"><canvas></canvas><script src="page.js" type="module"></script>');
  // Hosts refuse code that is made from text.
  const headers = { 'Content-Security-Policy': "script-src 'self'" };
  // Port 0 lets the system choose a free one, so the address has to be read from resolvedUrls.
  server = await preview({ ...settings, build: { outDir: out }, preview: { host: '127.0.0.1', port: 0, headers } });
  browser = await openBrowser();
});

afterAll(async () => {
  // The browser or the server may be undefined if the setup failed halfway; the folder is removed
  // even then.
  await browser?.close();
  await server?.close();
  rmSync(out, { recursive: true, force: true });
});

async function openPage(path = ''): Promise<Page> {
  // Only the host page, opened without a path, stays under the policy against code made from text.
  // Pages opened by path are exempt.
  const page = await browser.newPage({ viewport: WINDOW, bypassCSP: path !== '' });
  await page.goto(server.resolvedUrls!.local[0] + path);
  return page;
}

/** Starts a package as its host would. */
async function startOn(name: string): Promise<Page> {
  const page = await openPage();
  const { entry } = hosts[name]!;
  const manifest = quickGames.includes(name) ? 'manifest.json' : 'game.json';
  // Requests to SERVER are turned to /levels/, where packAll had the levels of the quick games
  // laid.
  const phone = { ...WINDOW, folder: `/${name}`, manifest, entry, server: [SERVER, '/levels/'] as const };
  await page.evaluate(([name, phone]) => host.start(name, phone), [name, phone] as const);
  return page;
}

/** Goes on until that screen has come to rest. */
const play = (page: Page, road: Road, screen: string) =>
  page.evaluate(([road, screen]) => host.ask('play', road as Road, screen), [road, screen] as const);

/** Quick games begin with a start screen, and with a word on privacy. */
const toSelection = (name: string) => (quickGames.includes(name) ? [press('closeBtn'), press('startBtn')] : []);

/** Rows of tiles; what stands around them differs between hosts. */
async function tiles(page: Page): Promise<Buffer> {
  const { width, height } = WINDOW;
  // In a window 400 high this cuts out 260 rows, from 56 up to 316.
  const clip = { x: 0, y: Math.round(height * 0.14), width, height: Math.round(height * 0.65) };
  return sharp(await page.screenshot({ clip })).removeAlpha().raw().toBuffer();
}

/** They slide in. */
async function restingTiles(page: Page): Promise<Buffer> {
  const before = await tiles(page);
  await page.waitForTimeout(500);
  const now = await tiles(page);
  // Two equal shots half a second apart count as rest. There is no limit of its own: if the tiles
  // never settle, the test's timeout ends it.
  return now.equals(before) ? now : restingTiles(page);
}

it.each(['bytedance', 'wechatgame', 'vivomini'])('reaches the selection on %s', async (name) => {
  const page = await startOn(name);
  await play(page, toSelection(name), 'LevelUI');
  await page.close();
});

it('shows the selection as the page does', async () => {
  const page = await openPage('game/');
  // Only the day's first visit recommends a level.
  await page.waitForFunction(() => document.documentElement.dataset.screen === 'recommendUI');
  await page.reload();
  await page.waitForFunction(() => document.documentElement.dataset.screen === 'LevelUI');
  const own = await restingTiles(page);
  await page.close();
  const app = await startOn('qqgame');
  await play(app, [], 'LevelUI');
  const other = await tiles(app);
  await app.close();
  // Compares single colour values, three to a pixel, and lets each differ by up to 24 of 255. Of
  // the 180 × 260 × 3 = 140,400 values, fewer than 1,404 may be further apart.
  const different = own.filter((value, i) => Math.abs(value - other[i]!) > 24);
  expect(different.length / own.length).toBeLessThan(0.01);
});

it.concurrent.each(['ksgame', 'oppomini'])('plays on %s', async (name) => {
  const page = await startOn(name);
  const percent = expect.stringMatching(/^\d+%$/);
  // The worker collects different texts in the order of their first appearance, so this asks for
  // exactly two steps between 0% and 100%.
  expect(await page.evaluate(() => host.ask('count'))).toEqual(['0%', percent, percent, '100%']);
  await play(page, toSelection(name), 'LevelUI');
  await play(page, [press('lvItem')], 'LevelPre_15');
  expect(await page.evaluate(() => host.ask('music'))).toBeGreaterThan(10);

  const { steps, isHeard } = await page.evaluate(() => host.ask('leave'));
  // Those that were due already
  expect(steps).toBeLessThan(5);
  expect(isHeard).toBe(false);

  // Not awaited yet: the hint screen comes only after the video, which the next call has to close
  // while this one is waiting.
  const hint = play(page, [press('tipBtn')], 'TipUI');
  await page.evaluate(() => host.ask('watchVideo'));
  await hint;
  await play(page, [press('closeBtn')], 'LevelPre_15');
  expect(await page.evaluate(() => host.ask('music'))).toBeGreaterThan(10);
  await play(page, wakeGrandpa.roads.win, 'WinUI');
  await page.close();
});
