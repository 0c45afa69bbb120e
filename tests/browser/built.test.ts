import { mkdtempSync, readdirSync, readFileSync, renameSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { Browser } from 'playwright-core';
import { afterAll, beforeAll, expect, it } from 'vitest';
import { build, preview, type PreviewServer, type Rolldown } from 'vite';
import { firstFiles } from '../../tools/firstFiles';
import { handOut } from '../../tools/handOut.mjs';
import { openBrowser, root } from '../../tools/machine.mjs';

const page = { outDir: mkdtempSync(join(tmpdir(), 'page-')), emptyOutDir: true, copyPublicDir: false };
let output: Rolldown.RolldownOutput['output'];
let server: PreviewServer;
let browser: Browser;

beforeAll(async () => {
  ({ output } = (await build({ root, logLevel: 'warn', build: page, plugins: [firstFiles()] })) as Rolldown.RolldownOutput);
  const plugins = [handOut(() => null)];
  server = await preview({ root, build: page, preview: { host: '127.0.0.1', port: 0 }, plugins });
  browser = await openBrowser();
});

afterAll(async () => {
  await browser.close();
  await server.close();
  rmSync(page.outDir, { recursive: true });
});

const address = () => server.resolvedUrls!.local[0]!;

it('starts as a finished page, where a level brings its script in two files at most', async () => {
  const chunks = new Map(output.flatMap((file) => (file.type === 'chunk' ? [[file.fileName, file] as const] : [])));
  /** With all that comes before it. */
  const filesOf = (name: string, files = new Set<string>()) => {
    if (files.has(name)) return files;
    files.add(name);
    for (const each of chunks.get(name)!.imports) filesOf(each, files);
    return files;
  };
  const first = filesOf([...chunks.values()].find((chunk) => chunk.isEntry)!.fileName);
  const scripts = [...chunks.values()].filter((chunk) => chunk.isDynamicEntry).map((chunk) => chunk.fileName);
  const own = scripts.map((name) => [...filesOf(name)].filter((file) => !first.has(file)));
  expect(own.filter((files) => files.length > 2)).toEqual([]);

  const tab = await browser.newPage();
  const asked: string[] = [];
  tab.on('request', (request) => asked.push(request.url()));
  await tab.goto(address());
  // The game takes all that the page has asked for, and asks for none of it again.
  await tab.waitForFunction('document.documentElement.dataset.screen && Object.keys(firstFiles).length === 0');
  expect(asked.filter((url, i) => asked.indexOf(url) < i)).toEqual([]);
  const load = `(name) => import(new URL(name, location.href).href)`;
  await tab.evaluate(`Promise.all(${JSON.stringify(scripts)}.map(${load})).then(() => null)`);
  await tab.close();
});

/** An update gives the script of a level another name; half an update forgets to tell the page. */
function rename(level: string, isTold: boolean): void {
  const folder = join(page.outDir, 'assets');
  const files = readdirSync(folder);
  const name = files.find((file) => file.includes(`${level}-`))!;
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
  await tab.route('**/Level_23_6*', (route) => route.abort());
  await tapTile(...haggling);
  await see('LevelUI');
  expect(visits, 'offline').toBe(1);
  await tab.unroute('**/Level_23_6*');
  rename('Level_23_6', true);
  await tapTile(...haggling);
  await see('LevelPre_23');
  expect(visits, 'updated').toBe(2);

  await tab.reload();
  rename('Level_15_81', false);
  await tapTile(...mum);
  await expect.poll(() => visits, { timeout: 30_000 }).toBe(4);
  await see('LoadGameUI');
  await see('LevelUI');
  await tab.waitForTimeout(1000);
  expect(visits, 'gone for good').toBe(4);
}, 120_000);
