/*
 * Drives the menus by taps and checks which screen comes up, what is kept in storage and what the
 * player can read. The helper start brings a game to the level selection, and go taps a button and
 * waits for the next screen to settle. A fake host is put in place as a global by the prepare
 * option, before the game runs its course. Restarts are played by starting again with the same
 * host or storage, so what the first game has saved decides what the next one shows.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { Rect, type Node } from '#engine';
import { catalogue } from '../content/catalogue';
import { Game, type GameOptions } from './harness/Game';
import { FakeByteDance } from './hosts/fakes/FakeByteDance';
import { FakeQq } from './hosts/fakes/FakeQq';
import { FakeQuickGame } from './hosts/fakes/FakeQuickGame';
import { FakeWeChat } from './hosts/fakes/FakeWeChat';

const HOUR = 3_600_000;
/**
 * Local time, since the stamp card test counts twelve hours from here to reach midnight. Months
 * count from zero.
 */
const NOON = new Date(2026, 2, 3, 12).getTime();

// Stubs outlive the test that sets them unless they are taken back, and a leftover host global
// would still be found by the next game.
afterEach(() => {
  vi.unstubAllGlobals();
  vi.unstubAllEnvs();
});

const fail = () => {
  throw new Error('refused');
};

/** Starts the game and waits for the level selection. */
async function start(options: GameOptions = {}): Promise<Game> {
  const game = await Game.start({ now: NOON, ...options });
  await game.choose();
  await game.tick(0.5);
  return game;
}

/** Waits for a screen, and until it has come to rest. */
async function seen(game: Game, screen: string): Promise<void> {
  await game.until(screen, () => game.screen === screen);
  await game.tick(0.5);
}

const words = (game: Game, name: string) => game.find(name)!.findComponent(game.engine.Label)!.text;
/**
 * A node that is not found counts as hidden, so this also serves for screens that are not there;
 * words would throw instead.
 */
const isShown = (game: Game, name: string) => game.find(name)?.shown ?? false;

/** Taps, and waits for the screen that this brings up. */
async function go(game: Game, button: string | Node, screen: string): Promise<void> {
  await game.tap(button);
  await seen(game, screen);
}

/** From the selection to the title, past the offer that comes with it. */
async function toTitle(game: Game): Promise<void> {
  await go(game, 'closeBtn', 'LockLvUI');
  await go(game, 'closeBtn', 'startUI');
}

test('looking at the settings changes none; each switch acts at once, in the menus and in the next level', async () => {
  const game = await start();
  const { AudioManager } = await import('#script/manager/AudioManager');
  await toTitle(game);
  // A copy, because comparing the map with itself would pass whatever the visits to the settings
  // had written.
  const kept = new Map(game.storage);
  for (let i = 0; i < 3; i++) {
    await go(game, 'settingBtn', 'settingUI');
    await go(game, 'closeBtn', 'startUI');
  }
  expect(game.storage).toEqual(kept);

  await go(game, 'settingBtn', 'settingUI');
  await game.tap('musicBtn');
  expect(AudioManager.bgmUrl).toBe(null);
  await game.tap('musicBtn');
  expect(AudioManager.bgmUrl).toBe('startBgm');
  const sparks = () => game.find('TouchEffectLayer')!.children.length;
  expect(sparks()).toBeGreaterThan(0);
  // The second of waiting lets old sparks go out. The following tap on dialogueBtn would bring up
  // new ones if the switch had not acted, so zero proves it.
  await game.tap('TexiaoBtn');
  await game.tick(1);
  await game.tap('dialogueBtn');
  expect(sparks()).toBe(0);
  for (const name of ['subtitleBtn', 'liveLevelBtn', 'showLvNameBtn', 'WinReGameBtn']) await game.tap(name);
  await go(game, 'closeBtn', 'startUI');
  await go(game, 'startBtn', 'LevelUI');
  expect(isShown(game, 'liveLvList')).toBe(true);

  const [level] = catalogue;
  await go(game, 'lvItem', 'LevelPre_15');
  await game.until('the bar over the level', () => isShown(game, 'lbLvName'));
  expect(words(game, 'lbLvName')).toContain(level!.row.name);
  const sounds = vi.spyOn(game.engine.audio, 'play');
  await game.play(level!.roads.win);
  await game.until('the result', () => isShown(game, 'nextBtn'));
  const voices = sounds.mock.calls.filter(([clip]) => clip.recipe?.kind === 'speech');
  // Muted speech is still played, but at volume 0. The count comes first because every passes on
  // an empty list.
  expect(voices.length).toBeGreaterThan(0);
  expect(voices.every(([, options]) => options?.volume === 0)).toBe(true);
  // It begins again by itself.
  await seen(game, 'LevelPre_15');
  expect(words(game, 'lbLvName')).toContain(level!.row.name);
});

test('three videos open every level, with a restart in between, for a day', async () => {
  let game = await start();
  const tiles = () =>
    game
      .find('ListView')!
      .findComponents('LevelItem')
      .map(({ node }) => node);
  // True means that the lock on the tile is showing, so [false, true] is a first level open and a
  // second one closed.
  const locks = () => tiles().map((tile) => tile.find('suo')!.active);
  expect(locks().slice(0, 2)).toEqual([false, true]);
  await go(game, 'unlockAllBtn', 'LockLvUI');
  expect(isShown(game, 'lockBtn')).toBe(false);
  await game.tap('allLockBtn');

  // One video has been watched so far. The storage goes into the new game, where two more are
  // enough, so the count must survive the restart.
  const { storage } = game;
  game = await start({ storage });
  await go(game, 'unlockAllBtn', 'LockLvUI');
  await game.tap('allLockBtn');
  await game.tap('allLockBtn');
  await seen(game, 'LevelUI');
  expect([isShown(game, 'unlockAllBtn'), locks().slice(0, 6)]).toEqual([false, Array(6).fill(false)]);

  // 25 hours take the clock past a full day and onto another date, so the levels must be locked
  // again.
  game = await start({ storage, now: NOON + 25 * HOUR });
  expect(locks().slice(0, 2)).toEqual([false, true]);
  const second = tiles()[1]!;
  await go(game, second, 'LockLvUI');
  await go(game, 'lockBtn', 'LevelUI');
  expect(locks().slice(0, 3)).toEqual([false, false, true]);
  // The same tile is tapped as before: locked, it led to LockLvUI, and now it opens the level.
  await game.tap(second);
  await game.until('the level', () => isShown(game, 'LevelPre_Common'));
});

test('a card of seven stamps brings two free videos, and a clean card after midnight', async () => {
  const host = new FakeWeChat();
  const prepare = () => vi.stubGlobal('wx', host);
  // A card already full: the first signing must begin a new one, as a single stamp is expected on
  // day 0.
  host.storage.set('Velmora_v1.0.0signData', { stamps: 7 }); // no list of times
  const credits: string[] = [];
  let game!: Game;
  const stamps = () => [1, 2, 3, 4, 5, 6, 7].filter((day) => game.find(`day${day}`)!.find('yilingqu')!.active);
  for (let day = 0; day < 7; day++) {
    // The last time it is a minute before midnight.
    game = await start({ prepare, now: NOON + day * 24 * HOUR + (day === 6 ? 12 * HOUR - 60_000 : 0) });
    await go(game, 'giftBtn', 'signUI');
    await game.tap('btnSign');
    // The second tap on the same day must add nothing, or the number of stamps would run ahead of
    // day + 1.
    await game.tap('btnSign');
    expect(stamps()).toHaveLength(day + 1);
    credits.push(words(game, 'lbFreeCnt').replace('免广告卡剩余X', ''));
  }
  // The label is read after each day's signing: the credit goes up with the third stamp and again
  // with the seventh.
  expect(credits.join()).toBe('0,0,1,1,1,1,2');
  // The last game started 60 seconds before midnight, so 61 more carry it into the next day while
  // it is still running. The full card must give way to one stamp without a restart.
  await game.tick(61);
  await game.tap('btnSign');
  expect(stamps()).toEqual([1]);
});

test('the gift for coming back from the side bar is given once', async () => {
  const host = new FakeByteDance();
  const game = await start({ prepare: () => vi.stubGlobal('tt', host) });
  // Finds the entry by the end of its key, whatever prefix stands before it; undefined as long as
  // nothing has been stored.
  const credits = () => [...host.storage].find(([key]) => key.endsWith('freeAdNum'))?.[1];
  const comeBack = () => host.show({ launch_from: 'homepage', location: 'sidebar_card' });
  await go(game, 'giftBtn', 'douyinPropUI');
  expect(isShown(game, 'getBtn')).toBe(false);
  comeBack();
  await go(game, 'getBtn', 'LevelUI');
  expect(credits()).toBe(1);
  // After the gift is taken, a second return must leave the credit at 1, and giftBtn now leads to
  // signUI instead of douyinPropUI.
  comeBack();
  await go(game, 'giftBtn', 'signUI');
  expect(credits()).toBe(1);
});

test('the agreement stands alone until the player agrees, also after a refusal', async () => {
  const host = new FakeQq();
  const prepare = () => vi.stubGlobal('qq', host);
  // Three starts on one host: a refusal makes the agreement come up again, consent ends that, and
  // the third start shows the usual offer on the way to the title.
  for (const [shown, answer] of [
    ['agreeUI', 'notAgree'],
    ['agreeUI', 'agree'],
    ['LockLvUI', 'closeBtn'],
  ] as const) {
    const game = await start({ prepare });
    await go(game, 'closeBtn', shown);
    await go(game, answer, 'startUI');
    // Gives a late pop-up the time to appear, so that the title is seen to stay on top.
    await game.tick(1);
    expect(game.screen).toBe('startUI');
  }
});

test('a level is left and the next one opens, whatever the host lacks and whatever fails in the result screen', async () => {
  const [first, second] = catalogue;
  // Ends the first level by the given road, leaves the result screen by returnBtn and opens the
  // second level, so a failure on the way that blocks the menus shows up here.
  const end = async (game: Game, road: 'win' | 'lose', screen: string) => {
    await game.open(first!.row);
    await game.play(first!.roads[road]!, screen);
    await seen(game, screen);
    await go(game, 'returnBtn', 'LevelUI');
    await game.open(second!.row);
  };
  vi.stubEnv('VITE_QQ_INTERSTITIAL', 'unit');
  // The own property with the value undefined hides a method of that name in the class, so the
  // host looks as if it had no such call.
  const qq = Object.assign(new FakeQq(), { createInterstitialAd: undefined });
  const game = await start({ prepare: () => vi.stubGlobal('qq', qq) });
  await end(game, 'lose', 'OverUI');

  vi.unstubAllGlobals();
  const tt = new FakeByteDance();
  tt.recorder.stop = fail;
  tt.storage.set('Velmora_v1.0.0zjaddShortcut', true);
  await end(await start({ prepare: () => vi.stubGlobal('tt', tt) }), 'win', 'WinUI');

  vi.unstubAllGlobals();
  const faulty = await start();
  const { WinUI } = await import('#script/ui/WinUI');
  // Changing the prototype makes both methods throw for the result screen that the coming win
  // brings up.
  WinUI.prototype.onLoad = WinUI.prototype.openUI = fail;
  const reports: (() => void)[] = [];
  // Collects the callbacks instead of running them, since an error thrown from a real timer would
  // escape the test. Two are expected, one for each broken method, and each must throw the
  // original error when called.
  vi.stubGlobal('setTimeout', (report: () => void) => reports.push(report));
  await end(faulty, 'win', 'WinUI');
  expect(reports).toHaveLength(2);
  for (const report of reports) expect(report).toThrow('refused');
});

test('the notice on privacy comes up until the player has read it', async () => {
  const host = new FakeQuickGame('vivo');
  const prepare = () => {
    vi.stubGlobal('qg', host);
    vi.stubGlobal('localStorage', undefined);
  };
  // One host serves both starts, so the second finds that the notice was read. Game.start is used
  // directly because start would go on to the level selection.
  for (const shown of ['privacyUI', 'startUI']) {
    const game = await Game.start({ now: NOON, prepare });
    await game.until('the title', () => isShown(game, 'startBtn'));
    await game.tick(1);
    expect(game.screen).toBe(shown);
    if (shown === 'privacyUI') await go(game, 'closeBtn', 'startUI');
  }
});

test('a new player opens the recommended level for a video, whatever else lies over the offer, and finds it open later', async () => {
  const game = await Game.start({ now: NOON });
  await seen(game, 'recommendUI');
  const { LevelManager } = await import('#script/manager/LevelManager');
  const { UIManager } = await import('#script/manager/UIManager');
  const { BUNDLE_TYPE_ENUM } = await import('#script/base/EnumIndex');
  const level = LevelManager.ins.getRecommendLevel()!;
  const isOpen = () => LevelManager.ins.isLevelUnlock(level.type, level.lv);
  expect(isOpen()).toBe(false);
  // Lays another pop-up over the recommendation; closing it must bring recommendUI back with its
  // offer still working.
  UIManager.ins.showPop('LockLvUI', BUNDLE_TYPE_ENUM.HOME, true);
  await seen(game, 'LockLvUI');
  await go(game, 'closeBtn', 'recommendUI');
  await game.tap('gotoBtn');
  await game.until('the level', () => isShown(game, 'LevelPre_Common'));
  expect(LevelManager.ins.curLvInfo).toBe(level);
  UIManager.ins.goHome();
  await seen(game, 'LevelUI');
  expect(isOpen()).toBe(true);
});

test('a banner tells of a gift for three seconds', async () => {
  const game = await start();
  const { CreateGift } = await import('#script/ui/CreateGift');
  const { ResManager } = await import('#script/manager/ResManager');
  const { BUNDLE_TYPE_ENUM } = await import('#script/base/EnumIndex');
  const { instantiate, Prefab } = game.engine;
  const stream = instantiate(
    await loaded(game, ResManager.ins.loadRes('prefab/node/gifts', Prefab, BUNDLE_TYPE_ENUM.HOME)),
  );
  stream.parent = game.find('UILayer')!;
  stream.getComponent(CreateGift)!.bulletGift(3);
  await game.tick(1);
  expect([words(game, 'lbGift'), isShown(game, 'gift3'), isShown(game, 'gift1'), game.find('gift')!.x]).toEqual([
    '棒棒糖',
    true,
    false,
    -360,
  ]);
  // With the second before, 3.1 seconds have passed, just over the three of the banner, and its
  // node must be gone from the stream.
  await game.tick(2.1);
  expect(stream.children).toEqual([]);
});

async function loaded<T>(game: Game, loading: Promise<T>): Promise<T> {
  // The loading is already under way when it is passed in. The tick comes before the wait, because
  // a load that finishes on a frame would otherwise never settle.
  await game.tick();
  return loading;
}

/** On the top screen every button can be tapped and every word read: in the window, large enough, nothing on it. */
async function checkLayout(game: Game): Promise<void> {
  const { Button, Label, Mask, view } = game.engine;
  const screen = game.find(game.screen)!;
  // Looks for a Mask on any ancestor. What lies in a scrolling area may rightly be cut off or out
  // of the window, so it is left out of the checks.
  const scrolls = ({ parent }: Node): boolean =>
    parent !== null && (parent.getComponent(Mask) !== null || scrolls(parent));
  const isSeen = (node: Node) => node.shown && !scrolls(node) && node.name !== 'lvName';
  const buttons = screen.findComponents(Button).filter(({ node }) => isSeen(node) && node.name !== 'mask');
  const labels = screen.findComponents(Label).filter(({ node, text }) => isSeen(node) && text);
  for (const { node } of buttons) await game.reach(node);
  for (const { node, text, shownFontSize } of labels) {
    const { x, y, width, height } = node.worldBox;
    // The origin is the middle of the window, so this is the distance to the farther side. For x =
    // -100 and width 150 the centre is at -25, and 25 + 75 = 100 must fit into half the window's
    // width.
    expect(Math.abs(x + width / 2) + width / 2, text).toBeLessThanOrEqual(view.visible.width / 2);
    expect(Math.abs(y + height / 2) + height / 2, text).toBeLessThanOrEqual(view.visible.height / 2);
    expect(shownFontSize, text).toBeGreaterThanOrEqual(24);
  }
  // Buttons are compared with buttons and labels with labels, as a label may well lie on its
  // button. The slice takes each pair once and keeps a node from meeting itself.
  for (const things of [buttons, labels]) {
    const overlaps = things.flatMap(({ node: a }, i) =>
      things.slice(i + 1).filter(({ node: b }) => coreOf(a).intersects(coreOf(b))),
    );
    expect(overlaps.map(({ node }) => `${game.screen}/${node.name}`)).toEqual([]);
  }
}

/** Round things have free corners. */
function coreOf(node: Node): Rect {
  // Cuts a tenth off the left and right and 15% off the top and bottom: a box of 100 x 40 at (0,
  // 0) becomes 80 x 28 at (10, 6).
  const { x, y, width, height } = node.worldBox;
  return new Rect(x + width * 0.1, y + height * 0.15, width * 0.8, height * 0.7);
}

test.each([
  [450, 800],
  [450, 980],
  [1280, 800],
])('everything can be read and tapped in a window of %i x %i', async (width, height) => {
  // Walks a road of buttons and checks the layout after each tap. A step may name the screen it is
  // already on, as with getToBtn, so that the changed screen is checked again.
  const play = async (prepare: () => void, road: readonly (readonly [button: string, screen: string])[]) => {
    const game = await start({ prepare });
    game.engine.view.resizeTo(width, height);
    for (const [button, screen] of road) {
      await go(game, button, screen);
      await checkLayout(game);
    }
  };
  await play(
    () => vi.stubGlobal('tt', new FakeByteDance()),
    [
      ['closeBtn', 'LockLvUI'],
      ['closeBtn', 'startUI'],
      ['settingBtn', 'settingUI'],
      ['closeBtn', 'startUI'],
      ['giftBtn', 'douyinPropUI'],
      ['getToBtn', 'douyinPropUI'],
      ['getBtn', 'startUI'],
      ['giftBtn', 'signUI'],
      ['closeBtn', 'startUI'],
      ['startBtn', 'LevelUI'],
      ['closeBtn', 'addShortcutUI'],
    ],
  );
  // The next road needs a different host, so the old global has to go before another game starts.
  vi.unstubAllGlobals();
  await play(
    () => vi.stubGlobal('qq', new FakeQq()),
    [
      ['closeBtn', 'agreeUI'],
      ['agree', 'startUI'],
      ['privacyAgreement', 'privacyUI'],
    ],
  );
  vi.unstubAllGlobals();
  await play(
    () => undefined,
    [
      ['closeBtn', 'LockLvUI'],
      ['closeBtn', 'startUI'],
      ['settingBtn', 'settingUI'],
      ['liveLevelBtn', 'settingUI'],
      ['closeBtn', 'startUI'],
      ['startBtn', 'LevelUI'],
    ],
  );
});
