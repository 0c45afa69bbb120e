/*
 * Runs the content build on real sheets and on a sheet written into a temporary folder, then
 * checks bundles, reuse and faults. The first test follows data from a sheet through files on disk
 * into a live ShopUI; the second lets two builds overlap on one output folder. The rest write no
 * bundles: they hand small contents straight to Contents, or small levels to level15 and duel23,
 * and compare the faults that are listed or thrown.
 */
import { existsSync, mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { afterAll, expect, it } from 'vitest';
import { ContentBuild } from '../content/build';
import { Contents } from '../content/build/Contents';
import { spreadPictures } from '../content/build/spreadPictures';
import { bundle, button, component, node, ref, sprite, type Fields, type Part, type Picture } from '../content/kit';
import { dropped, level15, onTap, quiz, tap, thing } from '../content/kit/level';
import { duel23 } from '../content/kit/level/duel';
import { Level_23_6 } from '#script/game/Game_23/Level_23_6';
import { Button, bundles, Component, files, instantiate, JsonAsset, Label, loop, Prefab, Sprite } from '#engine';
import { diskFiles } from './harness/diskFiles';
import { ShopUI } from './sheets/shop';

const folder = mkdtempSync(join(tmpdir(), 'content-'));
afterAll(() => rmSync(folder, { recursive: true }));

/**
 * Output and cache keep their places between calls, so a second build finds what the first has
 * left. The folder for levels is one that nothing here creates.
 */
const build = () =>
  new ContentBuild({
    shared: fileURLToPath(new URL('sheets', import.meta.url)),
    levels: join(folder, 'none'),
    out: join(folder, 'assets'),
    cache: join(folder, 'cache'),
  }).finish();
const square: Picture = { svg: '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 1 1"/>', width: 1, height: 1 };

/**
 * The work has already begun when it is passed in. Two steps of the loop are made by hand first,
 * so that loading which waits for a frame can go on before the promise is awaited.
 */
async function loaded<T>(work: Promise<T>): Promise<T> {
  await loop.step();
  await loop.step();
  return work;
}

it('builds sheets into bundles that the engine loads, and only what has changed', async () => {
  const first = await build();
  expect(first.bundles.map(({ name, isNew }) => [name, isNew])).toEqual([
    ['faulty', true],
    ['resources', true],
    ['小卖部 #1', true],
  ]);
  expect(first.faults).toEqual([
    expect.stringMatching(/faulty\.ts: sign: sign, Sprite: .*"小卖部 #1:img\/梨"/),
    expect.stringMatching(/faulty\.ts: the typeface has no "円"/),
  ]);
  // Nothing has changed since the first run, so not one bundle may count as new.
  expect((await build()).bundles.some(({ isNew }) => isNew)).toBe(false);

  files.source = diskFiles(folder);
  await bundles.boot();
  const shop = await loaded(bundles.load('小卖部 #1'));
  expect((await loaded(shop.load('prices', JsonAsset))).json).toEqual({ 苹果: 3 });

  const root = instantiate(await loaded(shop.load('ShopUI', Prefab)));
  const screen = root.getComponent(ShopUI)!;
  expect(screen.title!.text).toBe('欢迎光临');
  expect(screen.shelf).toBe(root.child('shelf'));
  expect(screen.goods.map(({ name, width }) => [name, width])).toEqual([['苹果', 40], [expect.any(String), 40]]);
  expect(instantiate(screen.ware!).scale).toBe(0.5);

  const ware = screen.shelf!.child('ware')!;
  expect([ware.width, ware.getComponent(Sprite)!.frame]).toEqual([40, screen.goods[0]]);
  expect(ware.getComponent(Button)!.clicks).toEqual([{ component: screen, method: 'clickBtnBuy', text: '苹果' }]);
});

it('keeps what a newer build has made of a new sheet, until that is gone', async () => {
  const place = join(folder, 'busy');
  const begin = () => {
    const [shared, levels, out, cache] = ['shared', 'levels', 'out', 'cache'].map((name) => join(place, name));
    return new ContentBuild({ shared, levels, out, cache });
  };
  mkdirSync(join(place, 'shared'), { recursive: true });
  // Set up before the sheet exists, but finished after a newer build has made a bundle of it. The
  // older build must not take out/late for a leftover and delete it.
  const older = begin();
  const sheet = join(place, 'shared/late.ts');
  writeFileSync(sheet, 'export default { name: "late" };');
  await begin().finish();
  const isThere = () => existsSync(join(place, 'out/late/index.json'));
  await older.finish();
  expect(isThere()).toBe(true);
  rmSync(sheet);
  // The sheet is already gone when this build is set up, so now its bundle has to go too.
  await begin().finish();
  expect(isThere()).toBe(false);
});

it('spreads the pictures of screens so that each loads its own and the common ones', () => {
  const [a, b, common] = ['a', 'b', 'common'].map((svg) => ({ svg, width: 1, height: 1 }));
  const screen = (...pictures: Picture[]) => node('', {}, ...pictures.map((picture) => node('', {}, sprite(picture))));
  const contents = new Contents(bundle('test', { prefabs: { A: screen(a!, common!), B: screen(common!, b!) } }));
  // A shows a and common, B shows common and b. Both need common, so it gets a group of its own
  // between the two.
  const groups = spreadPictures(contents, 'by prefab');
  expect(groups.map((paths) => paths.map((path) => contents.pictures[path]!.svg))).toEqual([['a'], ['common'], ['b']]);
});

class Unknown extends Component {}
/**
 * The cast lets names through that the types of ShopUI would refuse, which leaves it to Contents
 * to find them.
 */
const wrong = (fields: object) => component(ShopUI, fields as Fields<ShopUI>);

it.each<[fault: string, ...parts: Part[]]>([
  ['root, ShopUI: it has no field "titel"', wrong({ titel: 1 })],
  ['root, ShopUI: there is no node "titel"', wrong({ shelf: ref('titel') }), node('title', {})],
  ['root, ShopUI: "title" carries no Label', wrong({ title: ref('title', Label) }), node('title', {})],
  ['root, ShopUI: 2 nodes match', wrong({ shelf: ref('shelf') }), node('shelf', {}), node('shelf', {})],
  ['root/next, Button: no component on this node or above', wrong({}), node('next', {}, button('clickBtnNxt'))],
  ['root, Unknown: this class is not registered', component(Unknown)],
  ['root, Level_23_6: this script only comes with 23_6', component(Level_23_6)],
])('tells where a name is wrong: %s', (fault, ...parts) => {
  const { faults } = new Contents(bundle('test', { prefabs: { 'prefab/ui/X': node('root', {}, ...parts) } }));
  expect(faults).toEqual([expect.stringContaining(`prefab/ui/X: ${fault}`)]);
});

/**
 * What is wrong is spread last and so replaces defaults such as roads. The result is a function
 * because the level throws while it is being made, and expect has to make that call itself.
 */
const story = (wrong: object) => () =>
  level15(1, {
    ...{ name: '', title: '', hint: '', room: square, things: { 球: thing({}), 门: thing({}) } },
    ...{ won: [], lost: [], roads: { win: [] }, ...wrong },
  });
const duel = (wrong: object) => () =>
  duel23(6, {
    ...{ name: '', title: '', hint: '', room: square, things: {}, script: Level_23_6 },
    ...{ won: [], lost: [], rounds: [], ...wrong },
  });

// The story has 球 and 门, both without a width. So 球球 and 门门 are unknown names, while 球 itself
// fails as a thing to touch. The message counts rounds from 1: the second one here has a question
// and two replies, the first has three.
it.each([
  ['"球球" is to be touched', story({ touches: { 球球: onTap() } })],
  ['"球" is to be touched, but has no width', story({ touches: { 球: onTap() } })],
  ['"球球" is to be', story({ items: { 球球: dropped('门', {}) } })],
  ['"门门" is to be', story({ items: { 球: dropped('门门', {}) } })],
  ['the roads name "球球"', story({ roads: { win: [tap('球')], lose: [tap('球球')] } })],
  ['there is no list "浴巾"', story(quiz(null, [{ pictures: { 浴巾: square } }]))],
  ['Round 2 needs', duel({ rounds: [['？', '对', '错', '错'], ['？', '对', '错']] })],
  ['the rules of Level_23_6 have no "revive"', duel({ revived: [] })],
])('refuses a level where %s', (fault, write) => {
  expect(write).toThrow(fault);
});
