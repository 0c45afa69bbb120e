/*
 * Checks rules that belong to single levels, by tapping and dragging like a player and reading
 * back what is shown or what the level's script holds. Each test goes through one helper, which
 * starts a game of its own, so nothing is carried from one level to the next. Where the
 * interesting moment lies late in a level, the test writes guests, fillings or states into the
 * script by hand and plays only the last move.
 */
import { expect, it, vi } from 'vitest';
import type { LevelPre_15 } from '#script/game/Game_15/LevelPre_15';
import type { Level_15_123 } from '#script/game/Game_15/Level_15_123';
import type { Level_15_205 } from '#script/game/Game_15/Level_15_205';
import type { Level_15_49 } from '#script/game/Game_15/Level_15_49';
import type { LevelScript } from '#script/game/script/LevelScript';
import hungryMonkey from '../../content/levels/15_115';
import wrongDoor from '../../content/levels/15_119';
import riceBalls from '../../content/levels/15_123';
import gamingAtNight from '../../content/levels/15_128';
import literalCook from '../../content/levels/15_136';
import danceFever from '../../content/levels/15_205';
import emptyKitchen from '../../content/levels/15_209';
import gifts from '../../content/levels/15_49';
import underwear from '../../content/levels/15_58';
import names from '../../content/levels/15_65';
import type { Level } from '../../content/kit/level';
import { Game } from '../harness/Game';

/**
 * Finds the script by its component name, Level_ followed by the level's name. S is only the
 * caller's word for it and is not checked, so a wrong type argument shows up first as a missing
 * field. isShown gives false for a node that does not exist as well as for a hidden one, so a
 * misspelt name passes wherever false is expected.
 */
async function open<S extends LevelScript>(level: Level) {
  const game = await Game.start();
  await game.open(level.row);
  const script = game.engine.scene.findComponent<S>(`Level_${level.name}`)!;
  return { game, script, isShown: (name: string) => game.find(name)?.shown ?? false };
}

it('draws each gift once, in the middle of its field, and then none any more', async () => {
  const { game, script } = await open<Level_15_49>(gifts);
  const fields = new Set<number>();
  for (let i = 0; i < 8; i++) {
    await game.tap('开始');
    // The angle counts only once the wheel rests; read earlier, it would be somewhere between two
    // fields.
    await game.until('the wheel to stop', () => !script.inAnim);
    // Fields are 45 degrees wide with their middles at 22.5, 67.5 and so on. An angle of 22.5
    // gives 0 and 337.5 gives 7, while a stop one degree off the middle, at 23.5, gives about
    // 0.022 and fails the comparison below. Rounding to a thousandth of a degree only removes
    // floating-point noise.
    fields.add(Math.round(((script.circle!.angle % 360) - 22.5) * 1000) / 45000);
  }
  // Eight draws fill eight places of the set only if no field came twice. The default sort
  // compares as text, which is right for single digits.
  expect([...fields].sort()).toEqual([0, 1, 2, 3, 4, 5, 6, 7]);
  await game.tap('开始');
  // The ninth tap must not even start the wheel, and the state NoCnt has to be set.
  expect([script.inAnim, script.level.isHaveStates(['NoCnt'])]).toEqual([false, true]);
});

// A bowl of null means that no bowl at all may be shown, and the level is lost all the same.
it.each([
  { guest: 5, fillings: ['热油', '蒜', '蒜末'], bowl: '油泼蒜末汤圆', end: 'WinUI' },
  { guest: 1, fillings: ['比心'], bowl: '棒棒糖汤圆', end: 'ReviveUI' },
  { guest: 0, fillings: ['辣椒', '辣条'], bowl: null, end: 'ReviveUI' },
])('ends after a bowl of $fillings for guest $guest, served as $bowl', async ({ guest, fillings, bowl, end }) => {
  const { game, script, isShown } = await open<Level_15_123>(riceBalls);
  await game.reach('包');
  // Guest, fillings and the state 有馅 are set directly, in place of the moves that would lead
  // there. The tap on 包 then judges exactly this mixture.
  script.renwuIndex = guest;
  script.tangyuanxian.push(...fillings);
  script.level.addHaveStates(['有馅']);
  await game.tap('包');
  await game.tick(0.1);
  const bowls = game.find('汤圆碗')!.children.filter(({ name }) => isShown(name));
  // The whole list is compared, so a second bowl shown beside the right one fails too.
  expect(bowls.map(({ name }) => name)).toEqual(bowl ? [bowl] : []);
  await game.until(end, () => game.screen === end);
});

it('takes a heart for characters in a wrong order, which then go back', async () => {
  const { game, script, isShown } = await open(names);
  // A lost heart stays in place and turns grey, so this lists the names of the lost ones.
  const hearts = () =>
    script
      .gN('爱心')!
      .children.filter((heart) => heart.getComponent(game.engine.Sprite)!.grey)
      .map(({ name }) => name);
  // Laid down in this order the tiles read 多钱多, while the customer is 钱多多.
  for (const tile of ['多', '钱', '多1']) await game.drag(tile, 'paperRight');
  await game.tap('右手');
  await game.until('the tiles at home', () => script.gN('上行')!.children.length === 0);
  // One heart is gone and the same customer is still there, so the mistake does not bring on the
  // next one.
  expect([hearts(), isShown('钱多多')]).toEqual([['2'], true]);
  for (const tile of ['多', '多1']) await game.drag(tile, 'paperRight');
  // On the left margin it becomes the first.
  await game.drag('钱', game.find('paperTop')!.toWorld({ x: -330, y: 0 }));
  await game.tap('右手');
  await game.until('the next customer', () => isShown('马上到'));
  // Still the one heart from before: the right order costs nothing and gives nothing back.
  expect(hearts()).toEqual(['2']);
});

it('leaves the tenth set of underwear for the dog', async () => {
  const { game, isShown } = await open(underwear);
  const sets = ['床底的', '床上的', '窗帘', '垃圾桶里的', '滤网', '柜顶的', '小熊的', '新的1', '新的2'];
  for (const set of sets) await game.drag(set, 's1');
  await game.drag('新的3', 's2');
  // On s2 the tenth set is not taken: it stays visible and the level goes on. Only the drop on s3
  // below ends it.
  expect([isShown('新的3'), game.screen]).toEqual([true, 'LevelPre_15']);
  await game.drag('新的3', 's3');
  await game.until('the win', () => game.screen === 'WinUI');
});

it('is given away at night by the one thing that was forgotten', async () => {
  const { game, isShown } = await open(gamingAtNight);
  const allButTheParrot = ['叠好的厚被', '铃声', '窗帘', '毛巾', '镜子', '闹钟', '摄像头', '充电器', '录音机'];
  for (const trace of allButTheParrot) await game.tap(trace);
  for (let i = 0; i < 2; i++) await game.tap('点击关灯');
  await game.until('the parrot to tell', () => isShown('鹦鹉的话中'));
});

it('leafs through the recipe book in a circle, and opens it where it was closed', async () => {
  const { game, isShown } = await open(emptyKitchen);
  // Collects every page that is shown, so a result with one number also proves that no other page
  // lies open with it.
  const page = () => [1, 2, 3, 4, 5, 6].filter((nth) => isShown(`菜谱${nth}`));
  await game.tap('翻菜谱');
  await game.tap('上一页');
  // One step back from where the book first opens leads to the last page, and one step forward
  // from there, further down, to page 1.
  expect(page()).toEqual([6]);
  await game.tap('合上');
  await game.tap('翻菜谱');
  // Closing must not reset the page, or this would show where the book opened the first time.
  expect(page()).toEqual([6]);
  await game.tap('下一页');
  expect(page()).toEqual([1]);
});

it('loses by a window that stands open, but not by one that was shut in time or that a revive has shut', async () => {
  const { game, script } = await open<Level_15_205>(danceFever);
  // Here the lever is never moved back up, so the open window costs the level. The later pull is
  // undone after 1.5 seconds.
  await game.tap('拉杆下滑');
  await game.tap('拉杆下滑');
  await game.until('the revive screen', () => game.screen === 'ReviveUI');
  await game.tap('reviveBtn');
  await game.play(danceFever.roads.win.slice(0, 9));
  await game.until('the last visitor', () => script.louceng === 3);
  await game.tap('拉杆下滑');
  await game.tick(1.5);
  await game.tap('拉杆上滑');
  await game.tick(6);
  // Six seconds after the lever went up again the level still runs and state '7' is reached, so
  // neither the short opening nor the one before the revive is held against the player.
  expect([game.screen, script.level.isHaveStates(['7'])]).toEqual(['LevelPre_15', true]);
});

it('takes the chicken feet out once, however often the basin is dropped', async () => {
  const { game, script } = await open(literalCook);
  await game.tick(6);
  // The spy records the calls and still lets the real run through. It is set after the first six
  // seconds, so lists that run during the opening are not counted.
  const lists = vi.spyOn(script, 'run');
  game.find('泡脚人')!.active = true;
  game.engine.scene.findComponent<LevelPre_15>('LevelPre_15')!.addHaveStates(['鸡爪入锅', '锅里有东西']);
  for (let i = 0; i < 2; i++) await game.drag('泡脚人', '锅');
  await game.tick(2);
  // Both drops happen, but the second may start no list; otherwise there would be a second entry
  // here.
  expect(lists.mock.calls.map(([list]) => list)).toEqual(['鸡爪出锅']);
});

it.each([
  [hungryMonkey, 11, '不够，再来！', '嗝~'],
  [wrongDoor, 10, '打发谁呢', '嗝够了够了'],
] as const)('has enough in $0.name after more than $1 things', async (level, most, more, enough) => {
  const { game, script } = await open(level);
  // Waiting steps are dropped, so that each shift hands over a real move.
  const gifts = level.roads.win.filter((step) => step.do !== 'wait');
  // Returns a function because until asks it again and again, whereas the check further down calls
  // it once on the spot.
  const says = (line: string) => () => game.engine.scene.findComponents(game.engine.Label).some(({ node, text }) => node.shown && text === line);
  const reached = () => (script.level as LevelPre_15).finishStateArr.length;
  // Counts what the level has recorded, not the moves made, so a step that records nothing simply
  // leads to another turn.
  while (reached() < most) {
    await game.play([gifts.shift()!]);
    await game.tick(0.1);
  }
  await game.until(more, says(more), 2);
  await game.tick(2);
  // At exactly the limit the closing line must not have come yet. The one move after it has to
  // bring it.
  expect(says(enough)()).toBe(false);
  await game.play([gifts.shift()!]);
  await game.until(enough, says(enough), 2);
});
