/*
 * Tests how single levels answer to fingers that drag, rub, pan and tap. A test opens a level by
 * type and number, acts on it through the harness or through hold, and then reads the result from
 * the nodes and components of the scene. With hold the finger stays down between steps, so a test
 * can look at the state in mid-drag, let time pass or bring in a second finger before it lets go.
 */
import { expect, it } from 'vitest';
import type { Vec2 } from '#engine';
import type { FindItem } from '#script/game/find/FindItem';
import type { FindLevel } from '#script/game/find/FindLevel';
import type { LvItem_14 } from '#script/game/Game_14/LvItem_14';
import type { LevelPre_15 } from '#script/game/Game_15/LevelPre_15';
import type { LevelPre_18 } from '#script/game/Game_18/LevelPre_18';
import type { MaskItem } from '#script/game/widgets/MaskItem';
import type { MoneyItem } from '#script/game/widgets/MoneyItem';
import { Game } from './harness/Game';

async function open(type: number, lv: number): Promise<Game> {
  const game = await Game.start();
  await game.open({ type, lv });
  await game.tick(0.2);
  return game;
}

/** A finger that does not let go by itself. */
async function hold(game: Game, from: Vec2, ...way: Vec2[]): Promise<(at?: Vec2) => Promise<void>> {
  const { fingers } = game.engine;
  // The number tells this finger from others that are down at the same time, such as 78 in the
  // test with the bills.
  fingers.down(77, from);
  await game.tick();
  let last = from;
  for (const point of way) {
    // Remembers the point as the place to lift the finger. The tick after it lets the game handle
    // each move in a frame of its own.
    fingers.move(77, (last = point));
    await game.tick();
  }
  return async (at = last) => {
    fingers.up(77, at);
    await game.tick();
  };
}

it('brings a dragged picture home when the time runs out, and shuffles the bar with its items', async () => {
  const game = await open(14, 2);
  const slots = () => game.find('downContent')!.findComponents<LvItem_14>('LvItem_14');
  const order = () => slots().map(({ config }) => config!.info);
  const pictures = () => slots().map(({ itemSpr }) => itemSpr!.getComponent(game.engine.Sprite)!.frame!.name);

  const first = order();
  expect(pictures()).toEqual(first);
  const picture = slots().find(({ node }) => node.shown)!.itemSpr!;
  const release = await hold(game, picture.toWorld(), { x: 0, y: 0 }, { x: 40, y: 90 });
  // While dragged, the picture hangs on the Canvas, outside its slot and level, which is why it
  // could be left behind when the level ends.
  expect(picture.parent).toBe(game.find('Canvas'));
  await game.tick(110);
  await game.until('the end of the time', () => game.screen === 'OverUI');
  await game.tap('againBtn');
  // Waits until the old picture is destroyed as well, so that the late release meets a level that
  // no longer has it and must leave no stray node on the Canvas.
  await game.until('the level', () => game.screen === 'LevelPre_14' && slots().length > 0 && !picture.isValid);
  await release();
  await game.tick(0.5);
  expect(game.find('Canvas')!.child('itemSpr')).toBe(null);
  expect(order()).not.toEqual(first);
  // Pictures must still match the items of their slots, and sorting shows that the shuffle has
  // neither lost nor doubled one.
  expect([pictures(), [...order()].sort()]).toEqual([order(), [...first].sort()]);
});

it('puts a thing back in its place when nobody wants it', async () => {
  const game = await open(14, 1);
  const cup = game.find('茶杯')!;
  const home = cup.position;
  // First a receiver that does not want the cup, then a bare spot. Positions are compared loosely
  // because the way back may end with rounding errors.
  for (const goal of ['女友', { x: 0, y: 400 }]) {
    await game.drag('茶杯', goal);
    await game.tick(0.5);
    expect(cup.position).toEqual({ x: expect.closeTo(home.x), y: expect.closeTo(home.y) });
  }
});

it('lets a found thing fly into its own slot, whatever was found before', async () => {
  const game = await open(1, 1);
  const bar = () => game.find('downContent')!.children.map((slot) => slot.children.at(-1)!.name);
  for (const name of ['手机', '眼镜']) await game.tap(name);
  await game.tick(0.5);
  // The phone was tapped first but lands in the second slot, so the slot goes by the thing and not
  // by the order of finding. The third still shows its frame on top.
  expect(bar().slice(0, 3)).toEqual(['飞走的眼镜', '飞走的手机', '选中框']);
});

it('finds what lies under a cover only when that is gone, and by a tap', async () => {
  const game = await open(18, 1);
  const found = () => game.engine.scene.findComponent<LevelPre_18>('LevelPre_18')!.finishItemArr.length;
  await game.tap('刮刮乐');
  await game.play([{ do: 'swipe', on: '刮刮乐', x: 30, y: 0 }]);
  await game.tap('刮刮乐');
  expect(found()).toBe(0);
  await game.play([{ do: 'rub', on: '刮刮乐', seconds: 3 }]);
  // A short swipe was not enough to open the cover. Three seconds of rubbing remove it but find
  // nothing yet; that takes the tap that follows.
  expect([found(), game.find('cover')!.active]).toEqual([0, false]);
  await game.tap('刮刮乐');
  expect(found()).toBe(1);
});

it('stops the sound of rubbing with the finger, wherever that is lifted', async () => {
  const game = await open(15, 4);
  const { AudioManager } = await import('#script/manager/AudioManager');
  const from = await game.reach('奖券');
  const release = await hold(game, from, { x: from.x - 30, y: from.y });
  await game.tick(0.2);
  const id = AudioManager.audioDic.get('cazuozi')!;
  expect(game.engine.audio.isPlaying(id)).toBe(true);
  // Lifts the finger far from the ticket, so the sound must stop even though the release does not
  // happen over the thing being rubbed.
  await release({ x: -300, y: 300 });
  expect(game.engine.audio.isPlaying(id)).toBe(false);
});

it('rubs thousands of marks without slowing the game down', async () => {
  const game = await open(15, 4);
  const mask = game.find('卸妆水')!.findComponent<MaskItem>('MaskItem')!;
  const face = game.find('滤镜')!;
  mask.winNum = 2;
  const times: number[] = [];
  for (let mark = 0; mark < 3000;) {
    const start = performance.now();
    // The end is fixed when the inner loop begins, which makes ten marks a frame and 300 frames in
    // all.
    for (const end = mark + 10; mark < end; mark++) {
      mask.updateRubOut(face.toWorld({ x: 150 * Math.sin(mark), y: 230 * Math.cos(mark * 0.6) }));
    }
    await game.tick();
    times.push(performance.now() - start);
  }
  // The median in milliseconds, entry 150 of the 300 sorted times, so a few slow frames do not
  // fail the test. Without the comparator the numbers would be sorted as text.
  expect(times.sort((a, b) => a - b)[times.length / 2]).toBeLessThan(4);
});

it('uses up one bill for each drop, and leaves a second finger out of it', async () => {
  const game = await open(15, 4);
  const money = game.engine.scene.findComponent<MoneyItem>('MoneyItem')!;
  game.engine.scene.findComponent<LevelPre_15>('LevelPre_15')!.addHaveStates(['CaZhuoZi']);
  const pile = game.find('钞票')!;
  const release = await hold(game, await game.reach('钞票'), { x: 0, y: 0 });
  game.engine.fingers.down(78, pile.toWorld());
  await game.tick();
  // Both fingers are down on the pile, yet one bill is in the hand, so the second finger has taken
  // none.
  expect([pile.children.length, game.find('手里的钱')!.children.length]).toEqual([2, 1]);
  game.engine.fingers.up(78, pile.toWorld());
  game.engine.fingers.move(77, game.find('红包')!.toWorld());
  await game.tick();
  await release();
  await game.tick(0.5);
  expect([pile.children.length, money.initNum]).toEqual([2, 100]);
});

it('pans a picture from wherever the finger begins, and marks only misses', async () => {
  const game = await open(1, 1);
  const level = game.engine.scene.findComponent<FindLevel>('LevelPre_1')!;
  const marks = () => game.find('viewBg')!.children.filter(({ name }) => name === 'error').length;
  const glasses = game.find('眼镜')!.findComponent<FindItem>('LvItem_1')!;

  await game.play([{ do: 'pinch', on: 'huaPre', by: 600 }]);
  expect(marks()).toBe(0);
  const from = glasses.node.toWorld();
  await (
    await hold(game, from, { x: from.x + 40, y: from.y }, { x: from.x + 80, y: from.y })
  )();
  // The glasses moved 80 along with the picture and were not found, though the finger began on
  // them: a pan must not count as a tap.
  expect([glasses.node.toWorld().x - from.x, glasses.isKey]).toEqual([expect.closeTo(80), false]);

  await game.tap('眼镜');
  await game.tick(0.1);
  await game.tap('眼镜');
  await game.tick(0.1);
  // The second tap hits a thing already found, which must not be marked as a miss.
  expect([glasses.isKey, marks()]).toEqual([true, 0]);
  await game.drag('huaPre', { x: 0, y: 0 });
  // Worked out after the drag, since panning moves the picture and with it the world position of
  // this spot.
  const wall = game.find('maskNode')!.toWorld({ x: -300, y: 480 });
  await (
    await hold(game, wall)
  )();
  await game.tick(0.05);
  expect(marks()).toBe(1);

  for (let i = 0; i < 3; i++) await game.tap('changeBtn');
  expect([level.alterNum, glasses.hongYuan!.shown]).toEqual([1, true]);
});

it('lets only those be found who are in the light', async () => {
  const game = await open(2, 1);
  const level = game.engine.scene.findComponent<FindLevel>('LevelPre_2')!;
  await game.tap('奶奶');
  expect(level.finishItemArr).toHaveLength(0);
  await game.drag('手电筒', '奶奶');
  // The torch now lies over her and takes the tap, yet it is she who must be found.
  await game.tap('手电筒');
  expect(level.finishItemArr.map(({ config }) => config!.info)).toEqual(['奶奶']);
});
