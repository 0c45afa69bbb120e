/*
 * Drives the menus around the levels: paging through the list, loading and failing to load,
 * popups, and the streamer's list. The helper starts a game on a set of made-up files and returns
 * the managers with a few questions about the screen. Tests first wait for home, because taps are
 * only useful once the selection is up and the blocking layer is off. Failures are made by marking
 * a bundle as broken in those files and ended by clearing the marks.
 */
import { afterEach, expect, test, vi } from 'vitest';
import type { Node } from '#engine';
import type { LevelItem } from '#script/item/Common/LevelItem';
import { Game } from '../harness/Game';
import { levels, menus } from './menus';

const MISSING = '加载失败，点击屏幕重试';
/** A place of the list where no tile lies. */
const BETWEEN_ROWS = { x: 0, y: 188 };

/** All games keep their values on it. */
const device = new Map<string, string>();
// One test sets VITE_GAME; left in place, it would decide the game for the tests after it.
afterEach(() => vi.unstubAllEnvs());

async function start(files = menus(), options = {}) {
  const game = await Game.start({ files, ...options });
  const { UIManager } = await import('#script/manager/UIManager');
  const { LevelManager } = await import('#script/manager/LevelManager');
  const { BUNDLE_TYPE_ENUM } = await import('#script/base/EnumIndex');
  // Gives undefined when the node or its label is missing, so it can be polled before the screen
  // exists.
  const words = (name: string) => game.find(name)?.findComponent(game.engine.Label)?.text;
  const isFree = () => !game.find('BlockLayer')!.active;
  const open = () => UIManager.ins.uiStack.map(({ node }) => node.name);
  const home = async () => {
    await game.until('the selection', () => game.screen === 'LevelUI' && isFree());
    await game.tick(0.5);
  };
  return { game, ui: UIManager.ins, catalogue: LevelManager.ins, HOME: BUNDLE_TYPE_ENUM.HOME, words, isFree, open, home };
}

test('pages are filled before they show, by two page nodes, and a drag that starts on a tile opens nothing', async () => {
  const { game, words, open, home } = await start(menus(levels(83)));
  await home();
  const { content } = game.find('ListView')!.getComponent(game.engine.ScrollView)!;
  /** The names on the tiles in view; no place in it may be empty. */
  const names = () => {
    const distance = (page: Node) => Math.abs(page.toWorld().x);
    // Pages are 750 wide, so one whose middle is 750 away lies just outside. The limit of 749
    // leaves room for rounding.
    const pages = content!.children.filter((page) => distance(page) < 749);
    // Each page covers 750 less its distance from the middle: pages at -300 and 450 cover 450 +
    // 300 = 750. A gap between them, or a missing neighbour, brings the sum below the limit.
    const covered = pages.reduce((sum, page) => sum + 750 - distance(page), 0);
    expect(covered).toBeGreaterThan(747);
    const tiles = pages.flatMap((page) => page.children.filter(({ active }) => active));
    return tiles.map((tile) => tile.getComponent<LevelItem>('LevelItem')!.title.text);
  };

  // With six tiles to a page, 83 levels need 14 pages.
  expect([words('pageIdx'), words('totalPage'), names()[0]]).toEqual(['1', '14', '第1关']);
  for (const page of [2, 3]) {
    const finger = page;
    const from = { x: 200, y: 0 };
    game.engine.fingers.down(finger, from);
    // The drag begins on a tile and moves 6 at a time; the check after each tick catches a page
    // that is filled only after it has come into view.
    for (let x = from.x; x > -250; x -= 6) {
      game.engine.fingers.move(finger, { x, y: 0 });
      await game.tick();
      names();
    }
    game.engine.fingers.up(finger, { x: -250, y: 0 });
    await game.tick(0.1);
    // A touch on its way to rest does not leave the list between two pages.
    game.engine.fingers.down(finger, BETWEEN_ROWS);
    game.engine.fingers.up(finger, BETWEEN_ROWS);
    await game.tick(0.7);
    expect(words('pageIdx')).toBe(String(page));
  }
  // Page 3 holds levels 13 to 18.
  expect(names()).toEqual(levels(18).slice(12).map(({ name }) => name));
  // Two nodes serve all 14 pages, so they have to be refilled as the list moves.
  expect(content!.children).toHaveLength(2);
  expect(open()).toEqual(['LevelUI']);
  // A positive notch goes back a page, from 3 to 2, and a negative one goes forward again.
  for (const [notch, page] of [[120, '2'], [-120, '3']] as const) {
    game.engine.fingers.wheel(BETWEEN_ROWS, notch);
    await game.tick(1);
    expect(words('pageIdx')).toBe(page);
  }

  const box = game.find('search')!.getComponent(game.engine.EditBox)!;
  box.text = '83';
  await game.tap('New Button');
  expect(names()).toEqual(['第83关', '敬请期待']);
  expect([words('pageIdx'), words('totalPage')]).toEqual(['1', '1']);
});

test.each([
  ['Velmora', { home: 'HomeAssets_Velmora', homeExtra: null, game: 'GameAssets_Velmora' }],
  ['Tarnwick', { home: 'HomeAssets_Tarnwick', homeExtra: null, game: 'GameAssets_Tarnwick' }],
  ['Quenbrook', { home: 'HomeAssets_Quenbrook', homeExtra: null, game: 'GameAssets_Quenbrook' }],
  ['Osprel', { home: 'HomeAssets_Osprel', homeExtra: null, game: 'GameAssets_Osprel' }],
  // These play with Osprel's screens.
  ['Drovane', { home: 'HomeAssets_Osprel', homeExtra: 'HomeAssets_Drovane', game: 'GameAssets_Osprel' }],
  ['Hollisk', { home: 'HomeAssets_Osprel', homeExtra: 'HomeAssets_Hollisk', game: 'GameAssets_Osprel' }],
  ['Marroway', { home: 'HomeAssets_Osprel', homeExtra: 'HomeAssets_Marroway', game: 'GameAssets_Osprel' }],
])('%s starts with its own bundles, and knows nothing of what was reached in another game', async (type, names) => {
  const prepare = () => vi.stubEnv('VITE_GAME', type);
  // The storage is the same map for all rows of the table, so what one game unlocks is still there
  // when the next one starts.
  const { catalogue, home } = await start(menus(levels(3), names), { prepare, storage: device });
  await home();
  // Fails if games shared their keys, since the row before has unlocked this very level.
  expect(catalogue.isLevelUnlock(1, 2)).toBe(false);
  catalogue.unlockLevel(1, 2);
  expect(catalogue.isLevelUnlock(1, 2)).toBe(true);
});

test('while the menus cannot be loaded the player is told, and a tap tries again', async () => {
  const files = menus();
  files.broken.add('HomeAssets_Velmora');
  const { game, words, open, home } = await start(files);
  await game.until('the message', () => words('desc') === MISSING);
  // The bundle is still broken, so this attempt fails like the first and must leave the player
  // able to try once more.
  await game.tap('loadUI');
  await game.until('the message', () => words('desc') === MISSING);
  files.broken.clear();
  await game.tap('loadUI');
  await home();
  expect(open()).toEqual(['LevelUI']);
});

test('popups that come and go within 0.2 s leave the screen as it should be, and take a tap once', async () => {
  const { game, ui, HOME, open, isFree, home } = await start();
  await home();
  ui.showPop('LockLvUI', HOME);
  await game.tick(0.1);
  // Skips the selection at the bottom of the stack and takes the lower popup.
  const [, first] = ui.uiStack;
  ui.showPop('LockLvUI', HOME);
  await game.tick(0.1);
  // The lower one closes itself, twice.
  expect([ui.closeScreen(first!.node), ui.closeScreen(first!.node)]).toEqual([0.2, undefined]);
  ui.showPop('LockLvUI', HOME);
  await game.tick(0.1);
  // Three popups were opened and one has been closed, so two are left above the selection.
  expect(open()).toEqual(['LevelUI', 'LockLvUI', 'LockLvUI']);
  expect(ui.close()).toBe(0.2);
  await game.tick(0.1);
  // Comes 0.1 seconds after the last close, while that popup is still fading, and has to reach the
  // one below it.
  expect(ui.close()).toBe(0.2);
  await game.tick(1);
  expect(open()).toEqual(['LevelUI']);
  expect(game.find('PopLayer')!.children).toEqual([]);
  // Each popup may block touches while it moves; overlapping ones must not leave the block behind.
  expect(isFree()).toBe(true);
});

test('of levels asked for at once the newest opens, under one cover', async () => {
  const { game, ui, catalogue, open, isFree, home } = await start();
  await home();
  // None of the three loads is awaited, so they are all under way together, and the two older ones
  // must neither open nor add a cover.
  void catalogue.loadLevelPre({ type: 1, lv: 1, name: '一', display: true });
  await game.tick();
  void catalogue.loadLevelPre({ type: 2, lv: 1, name: '二', display: true });
  void catalogue.loadLevelPre({ type: 1, lv: 2, name: '三', display: true });
  await game.tick(0.2);
  expect(game.find('LoadLayer')!.children).toHaveLength(1);
  // The level is already open beneath the cover, and 1_2 is the type and number of the last
  // request.
  expect([open(), catalogue.getBundleName()]).toEqual([['LevelPre_1'], '1_2']);
  ui.closeLoading();
  await game.tick(0.3);
  expect(game.screen).toBe('LevelPre_1');
  expect(isFree()).toBe(true);
});

test('a level that cannot be loaded leads back to the selection, and opens when it can', async () => {
  const files = menus();
  const { game, open, home } = await start(files);
  await home();
  // Only the pictures of the levels are broken, so the menus themselves still load.
  files.broken.add('GameAssets_Velmora/pictures');
  await game.tap('lvItem');
  await game.until('the failure', () => game.logs.some((line) => line.startsWith('showToast')));
  await home();
  expect(open()).toEqual(['LevelUI']);
  // The same tile has to work now, so the failed attempt must not have been kept.
  files.broken.clear();
  await game.tap('lvItem');
  await game.until('the level', () => open()[0] === 'LevelPre_1');
});

test('the list of a streamer keeps what is added, and is played from its first level on', async () => {
  const { game, ui, catalogue, open, home } = await start();
  await home();
  const { Tools } = await import('#script/common/Tools');
  Tools.setStorage('setLiveLvActive', true);
  // The selection is opened anew, so that it comes up with the setting just stored.
  ui.goHome();
  await home();
  await game.tap('liveLevel1');
  await game.tap('liveLevel2');
  const rows = () => game.find('rows')!.findComponents(game.engine.Label).map(({ text }) => text);
  expect(rows()).toEqual(['1.第1关', '2.第1关']);
  ui.goHome();
  await home();
  // The list has to outlive the screen that showed it, in the same order.
  expect(rows()).toEqual(['1.第1关', '2.第1关']);
  await game.tap('starLive');
  await game.until('the level', () => open()[0] === 'LevelPre_1');
  expect(catalogue.isLiveing).toBe(true);
});
