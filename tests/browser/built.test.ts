/*
 * Builds the game once, serves it and plays it in a real browser while the server misbehaves or is
 * updated under the open page. The tests share the build folder, the server, the browser and the
 * answer in instead, so their order counts: the first imports scripts by the names the build gave
 * them, and the second renames some of those files for good. Most tests count page loads, to tell
 * a page that came again from one that stayed. PagePlayer, called into the page by meet, does the
 * playing in the later tests.
 */
import { mkdtempSync, readdirSync, readFileSync, renameSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { Browser, Page, Route } from 'playwright-core';
import { afterAll, beforeAll, expect, it } from 'vitest';
import { build, preview, type Plugin, type PreviewServer, type Rolldown } from 'vite';
import { press, type Road } from '../../content/kit/level';
import { firstFiles } from '../../tools/firstFiles';
import { handOut } from '../../tools/handOut.mjs';
import { openBrowser, root } from '../../tools/machine.mjs';
import type { ListView } from '#script/component/ListView/ListView';
import type { LevelItem } from '#script/item/Common/LevelItem';
import type { LevelBase } from '#script/game/LevelBase';
import type { PagePlayer } from '../harness/PagePlayer';

declare const player: PagePlayer;

/** The page brings a player, who comes when he is called. */
const withPlayer: Plugin = {
  name: 'with-player',
  // Imported only when meet is called, so the player is no part of the page's first files. The
  // void keeps meet from returning him, as he could not be sent out of the page.
  transform: (code, id) =>
    id.endsWith('/src/main.ts')
      ? `${code}\nglobalThis.meet = async () => void (globalThis.player = new (await import('/tests/harness/PagePlayer.ts')).PagePlayer());`
      : null,
};

const page = { outDir: mkdtempSync(join(tmpdir(), 'page-')), emptyOutDir: true, copyPublicDir: false };
/** What the server sends in place of a file while it is being updated. Browsers may keep it. */
let instead = (_file: string): { status: number; body: string } | null => null;
const updates: Plugin = {
  name: 'updates',
  // The void matters: use returns the app, which is itself a function, and Vite would call a
  // returned function later on.
  configurePreviewServer: ({ middlewares }) =>
    void middlewares.use((request, response, next) => {
      // Asked once per request, because an answer may depend on how often a file was asked for.
      const other = instead(request.url!);
      if (!other) return next();
      response.writeHead(other.status, { 'Content-Type': 'text/html', 'Cache-Control': 'max-age=600' });
      response.end(other.body);
    }),
};

let output: Rolldown.RolldownOutput['output'];
let server: PreviewServer;
let browser: Browser;

beforeAll(async () => {
  ({ output } = (await build({ root, logLevel: 'warn', build: page, plugins: [firstFiles(), withPlayer] })) as Rolldown.RolldownOutput);
  const plugins = [updates, handOut(() => null)];
  server = await preview({ root, build: page, preview: { host: '127.0.0.1', port: 0 }, plugins });
  browser = await openBrowser();
});

afterAll(async () => {
  await browser.close();
  await server.close();
  rmSync(page.outDir, { recursive: true });
});

/**
 * A function, because the port is chosen by the system and known only once the server runs.
 */
const address = () => server.resolvedUrls!.local[0]!;

it('starts as a finished page, where a level brings its script in two files at most', async () => {
  const chunks = new Map(output.flatMap((file) => (file.type === 'chunk' ? [[file.fileName, file] as const] : [])));
  /** With all that comes before it. */
  const filesOf = (name: string, files = new Set<string>()) => {
    // Ends the walk at files already seen, such as those that several others import.
    if (files.has(name)) return files;
    files.add(name);
    // Static imports only; following the dynamic ones would lead from the entry to the scripts of
    // the levels.
    for (const each of chunks.get(name)!.imports) filesOf(each, files);
    return files;
  };
  const first = filesOf([...chunks.values()].find((chunk) => chunk.isEntry)!.fileName);
  const scripts = [...chunks.values()].filter((chunk) => chunk.isDynamicEntry).map((chunk) => chunk.fileName);
  // What a script needs beyond the files the page already has: itself and at most one more.
  const own = scripts.map((name) => [...filesOf(name)].filter((file) => !first.has(file)));
  expect(own.filter((files) => files.length > 2)).toEqual([]);

  const tab = await browser.newPage();
  const asked: string[] = [];
  tab.on('request', (request) => asked.push(request.url()));
  await tab.goto(address());
  // The game takes all that the page has asked for, and asks for none of it again.
  await tab.waitForFunction('document.documentElement.dataset.screen && Object.keys(firstFiles).length === 0');
  // Keeps each address that was already asked for earlier in the list.
  expect(asked.filter((url, i) => asked.indexOf(url) < i)).toEqual([]);
  // Written as text so that the test runner does not rewrite the import, which has to run in the
  // page.
  const load = `(name) => import(new URL(name, location.href).href)`;
  await tab.evaluate(`Promise.all(${JSON.stringify(scripts)}.map(${load})).then(() => null)`);
  await tab.close();
});

/** An update gives the script of a level another name; half an update forgets to tell the page. */
function rename(level: string, isTold: boolean): void {
  const folder = join(page.outDir, 'assets');
  const files = readdirSync(folder);
  const name = files.find((file) => file.includes(`${level}-`))!;
  // Only the first dash changes: Level_23_6-abc.js becomes Level_23_6-new-abc.js, which the search
  // above would still find.
  const fresh = name.replace('-', '-new-');
  renameSync(join(folder, name), join(folder, fresh));
  for (const file of isTold ? files.filter((each) => each !== name) : []) {
    writeFileSync(join(folder, file), readFileSync(join(folder, file), 'utf8').replaceAll(name, fresh));
  }
}

it('comes again when an update has taken the script of a level away, and goes on in that level', async () => {
  const tab = await browser.newPage({ viewport: { width: 390, height: 844 } });
  let visits = 0;
  tab.on('load', () => (visits += 1));
  // Runs before the page's own scripts at every load, so the levels are still unlocked when the
  // page comes again.
  await tab.addInitScript(() => {
    const kept = { recommendTime: Date.now(), unlock23_6: true, unlock15_81: true };
    for (const [key, value] of Object.entries(kept)) localStorage.setItem(`Velmora_v1.0.0${key}`, String(value));
  });
  const see = (screen: string) => tab.waitForFunction((name) => document.documentElement.dataset.screen === name, screen);
  const isLeft = () => document.documentElement.dataset.screen !== 'LevelUI';
  const tapTile = async (x: number, y: number) => {
    await see('LevelUI');
    // It takes no touches while it comes up.
    do await tab.mouse.click(x, y);
    while (!(await tab.waitForFunction(isLeft, null, { timeout: 500 }).catch(() => null)));
  };
  const [haggling, mum] = [[305, 390], [128, 585]] as const;
  await tab.goto(address());
  // The script cannot be fetched at all, as when offline: the page must return to the selection
  // without loading again.
  await tab.route('**/Level_23_6*', (route) => route.abort());
  await tapTile(...haggling);
  await see('LevelUI');
  expect(visits, 'offline').toBe(1);
  await tab.unroute('**/Level_23_6*');
  // This time the files know the new name, so one more load is enough to reach the level.
  rename('Level_23_6', true);
  await tapTile(...haggling);
  await see('LevelPre_23');
  expect(visits, 'updated').toBe(2);

  await tab.reload();
  // The reload above was the third visit. The files still ask for the old name, so the fourth
  // finds no script either and must give up instead of coming again for ever.
  rename('Level_15_81', false);
  await tapTile(...mum);
  await expect.poll(() => visits, { timeout: 30_000 }).toBe(4);
  await see('LoadGameUI');
  await see('LevelUI');
  // Leaves time for a fifth visit, which must not happen.
  await tab.waitForTimeout(1000);
  expect(visits, 'gone for good').toBe(4);
}, 120_000);

/** Goes on until that screen is on top and takes touches. */
const play = (tab: Page, road: Road, screen: string) =>
  tab.evaluate(
    async ([steps, end]) => {
      // This function runs in the page and sees nothing of the test, so road and screen are handed
      // over as arguments. An empty road only waits for the screen.
      await player.play(steps as Road, end as string);
      await player.until(end as string, () => player.screen === end);
      await player.tick(0.6);
    },
    [road, screen] as const,
  );

/** A page that has just come has no player yet. */
const meetPlayer = async (tab: Page) => {
  // After an update the old page may still be there with its player; waiting for none makes sure
  // that the new one is met.
  await tab.waitForFunction('globalThis.meet && !globalThis.player');
  await tab.evaluate('meet()');
};

const win = async (tab: Page) => {
  // Wins through the level's ending, without walking its road.
  await tab.evaluate(() => player.engine.scene.findComponent<LevelBase>('LevelPre_15')!.ending.win());
  await play(tab, [], 'WinUI');
};

it.each([
  ['nothing', { status: 404, body: 'Not Found' }],
  ['a notice for everything', { status: 200, body: '<!doctype html>维护中' }],
])('while the server has %s it says so and stays, and then reads anew what came in place of a file', async (_, answer) => {
  const tab = await browser.newPage(WINDOW);
  let visits = 0;
  tab.on('load', () => (visits += 1));
  await tab.addInitScript(() => localStorage.setItem('Velmora_v1.0.0unlock23_6', 'true'));
  await tab.goto(address());
  await meetPlayer(tab);
  await tab.evaluate(() => player.choose());
  await tab.evaluate(() => player.tick(2));
  const choose = async (sign: string) => {
    await tab.evaluate(() => {
      const tiles = player.engine.scene.findComponents<LevelItem>('LevelItem');
      tiles.find(({ data }) => data?.type === 23 && data.lv === 6)!.click();
    });
    await tab.evaluate((name) => player.until(name, () => player.find(name) !== null), sign);
  };
  let isBack = false;
  const asked = new Set<string>();
  // The left size is read before the file is added, so 3 < 4 holds for a new file and 3 < 3 for a
  // known one. Everything gets the wrong answer until isBack; after that, only a file's first
  // request does, and the level must ask again.
  instead = (file) => (asked.size < asked.add(file).size || !isBack ? answer : null);
  await choose('toast');
  await tab.evaluate(() => player.choose());
  isBack = true;
  await choose('LevelPre_23');
  await play(tab, [], 'LevelPre_23');
  expect(visits).toBe(1);
  expect([...asked].filter((file) => file.includes('23_6')).length).toBeGreaterThan(2);
  // The server is shared, so the next tests need the real files back.
  instead = () => null;
  await tab.close();
});

/** The open page asks for these files in vain; one that comes again knows their new names. */
async function update(tab: Page, files: string, answer: Parameters<Route['fulfill']>[0]): Promise<void> {
  let isOld = true;
  // A request for the page itself means that it comes again, and from then on the files are there.
  // A later call of update starts afresh, as Playwright asks the newest route first.
  await tab.route(address(), (route) => {
    isOld = false;
    return route.continue();
  });
  await tab.route(files, (route) => (isOld ? route.fulfill(answer) : route.continue()));
}

/** There is no graphics chip, so it is small. */
const WINDOW = { viewport: { width: 195, height: 422 } };

it.each([
  ['an error', { status: 404 }],
  ['its page', { contentType: 'text/html', body: '<!doctype html>' }],
])('a level whose screens an update takes away begins again at once, or goes on to its win; the server sends %s', async (_, answer) => {
  const tab = await browser.newPage(WINDOW);
  let visits = 0;
  tab.on('load', () => (visits += 1));
  const underWay = new Set<unknown>();
  tab.on('request', (request) => underWay.add(request));
  tab.on('requestfinished', (request) => underWay.delete(request));
  tab.on('requestfailed', (request) => underWay.delete(request));
  const screens = '**/assets/GameAssets*/*.webp';
  await tab.goto(address());
  await meetPlayer(tab);
  await tab.evaluate(() => player.choose());

  await update(tab, screens, answer);
  // Not awaited, because the page goes away while the level is opening.
  await tab.evaluate(() => void player.open({ type: 15, lv: 1 }));
  await meetPlayer(tab);
  await play(tab, [], 'LevelPre_15');
  // Everything must have arrived before the files vanish again; the screens below then open from
  // what the page already holds.
  await expect.poll(() => underWay.size, { timeout: 60_000 }).toBe(0);

  await update(tab, screens, answer);
  await play(tab, [press('pauseBtn')], 'PauseUI');
  await play(tab, [press('closeBtn')], 'LevelPre_15');
  await play(tab, [press('tipBtn')], 'TipUI');
  await play(tab, [press('closeBtn')], 'LevelPre_15');
  await win(tab);
  // The first visit and the one after the first update; the second update costs none.
  expect(visits).toBe(2);
  await tab.close();
});

it('where nothing can be stored, what was won and the page of the selection outlive an update', async () => {
  const tab = await browser.newPage(WINDOW);
  await tab.addInitScript(() => {
    const get = () => {
      throw new DOMException('The page may store nothing', 'SecurityError');
    };
    // Even reading localStorage throws, at every load, so progress has to reach the new page some
    // other way.
    Object.defineProperty(globalThis, 'localStorage', { get });
  });
  await tab.goto(address());
  await meetPlayer(tab);
  await tab.evaluate(() => player.open({ type: 15, lv: 1 }));
  await win(tab);
  await play(tab, [press('nextBtn')], 'LevelPre_15');
  await win(tab);
  await play(tab, [press('returnBtn')], 'LevelUI');

  // The pictures of the fourth page lie in another file than those of the first.
  await update(tab, '**/assets/bundleLevelSpr/*.webp', { status: 404 });
  // The wheel acts where the mouse is, so it goes to the middle of the window.
  await tab.mouse.move(97, 211);
  for (const page of ['2', '3']) {
    await tab.mouse.wheel(0, 120);
    await tab.waitForFunction((text) => player.find('pageIdx')!.findComponent(player.engine.Label)!.text === text, page);
    await play(tab, [], 'LevelUI');
  }
  // Turns towards the fourth page, whose pictures are gone, which makes the page come again.
  await tab.mouse.wheel(0, 120);
  await meetPlayer(tab);
  await play(tab, [], 'LevelUI');
  const seen = await tab.evaluate(() => {
    const list = player.engine.scene.findComponent<ListView>('ListView')!;
    const tiles = () => list.itemNodeList.flatMap(({ itemNodeList }) => itemNodeList);
    const pictures = tiles().map(({ lvSpr }) => lvSpr.frame !== null);
    const pages = list.itemNodeList.map(({ idx }) => idx + 1);
    // Lays the list out anew to count the open levels, so pages and pictures have to be read
    // before it.
    list.initList(1, list.itemDataList);
    return { pages, pictures, open: tiles().filter(({ unlocked }) => unlocked).length };
  });
  // Two pages of six tiles are in place, each with its picture. Open are the two levels won and
  // the one that the second win unlocked.
  expect(seen).toEqual({ pages: [3, 4], pictures: Array(12).fill(true), open: 3 });
  await tab.close();
});
