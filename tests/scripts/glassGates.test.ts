/*
 * Plays levels in which windows come towards the player one after another and each wants an
 * answer. The verdicts gather in finishStateArr as the number of the window, with a minus when it
 * was missed. The tests miss chosen windows, then check the lives, the moment of the loss and the
 * window at which a revive starts again.
 */
import { expect, it } from 'vitest';
import type { Label } from '#engine';
import type { LevelPre_15 } from '#script/game/Game_15/LevelPre_15';
import weddingDress from '../../content/levels/15_264';
import tooGreen from '../../content/levels/15_272';
import nightNurse from '../../content/levels/15_279';
import homesickSouth from '../../content/levels/15_268';
import twoSelves from '../../content/levels/15_289';
import castaways from '../../content/levels/15_299';
import { drag, meet, type LevelCard } from '../../content/kit/level';
import { Game } from '../harness/Game';

/**
 * The target's name is made of the side and the number of the window: a right answer to window 3
 * goes to '南3', a wrong one to '北3'.
 */
const answer = (game: Game, window: number, isRight: boolean) => game.drag('nv', `${isRight ? '南' : '北'}${window}`, 1);
/** The player lets them come. */
async function begin({ row }: Pick<LevelCard, 'row'>): Promise<Game> {
  const game = await Game.start();
  await game.open(row);
  await game.tap('开始');
  return game;
}
const storyOf = (game: Game) => game.engine.scene.findComponent<LevelPre_15>('LevelPre_15')!;
const lives = (game: Game) => ['血条1', '血条2'].filter((name) => game.find(name)!.shown).length;

it('brings the first missed window back after a revive, with all lives', async () => {
  const game = await begin(homesickSouth);
  // Windows 3 and 6 are answered wrongly, which uses up both lives.
  for (const window of [1, 2, 3, 4, 5, 6]) await answer(game, window, window % 3 !== 0);
  await game.until('the revive screen', () => game.screen === 'ReviveUI');
  const level = storyOf(game);
  expect([level.finishStateArr, lives(game)]).toEqual([['1', '2', '-3', '4', '5', '-6'], 0]);

  await game.tap('reviveBtn');
  await game.until('the third window', () => game.find('南3')!.shown);
  // The list is cut before the first miss, so 4 and 5 have to be answered again although they were
  // right.
  expect([level.finishStateArr, lives(game)]).toEqual([['1', '2'], 2]);
  for (const window of [3, 4, 5, 6, 7, 8, 9]) await answer(game, window, true);
  // A life is left, but there is no window after the last one.
  await answer(game, 10, false);
  await game.until('the revive screen', () => game.screen === 'ReviveUI');
});

it.each(['returnBtn', 'pauseBtn'])('holds a coming window while a screen lies over the level (%s)', async (button) => {
  const game = await begin(homesickSouth);
  await game.until('the first window', () => game.find('南1')!.shown);
  await game.tick(2);
  await game.tap(button);
  await game.tick(0.5);
  // The scale stands for how near the window is. It is read once the screen is up, and must be the
  // same five seconds later.
  const { scale } = game.find('玻璃窗')!;
  await game.tick(5);
  expect(game.find('玻璃窗')!.scale).toBe(scale);
  await game.tap('closeBtn');
  // Nobody has answered, so the window costs a life once time runs again.
  await game.until('the verdict', () => !game.find('血条2')!.shown, 6);
});

it.each([
  { name: 'a nurse', sheet: nightNurse, missed: 3, miss: drag('女主', '3左', 1) },
  { name: 'a giant before his door', sheet: tooGreen, missed: 6, miss: drag('XiaoJiang', '右', 5.4) },
  { name: 'one woman before and after her wedding', sheet: twoSelves, missed: 3, miss: meet('屋子', 'hunqian', '婚后3') },
  { name: 'a couple on a beach', sheet: castaways, missed: 1, miss: meet('沙滩', '女', '丈夫1') },
])('plays all windows before the verdict, and goes back to the first miss of $name', async ({ sheet, missed, miss }) => {
  const game = await begin(sheet);
  // The first step is the start that begin has already tapped. Without it, window n stands at
  // index n - 1.
  const road = sheet.roads.win.slice(1);
  await game.play([...road.slice(0, missed - 1), miss, ...road.slice(missed)]);
  await game.until('the revive screen', () => game.screen === 'ReviveUI');
  // With window 3 missed this gives 1, 2, -3, 4, 5, 6, 7: the windows behind the miss are still
  // played and counted.
  expect(storyOf(game).finishStateArr.slice(0, 7).map(Number)).toEqual([1, 2, 3, 4, 5, 6, 7].map((nth) => (nth === missed ? -nth : nth)));
  await game.tap('reviveBtn');
  await game.until('the missed window', () => game.find('玻璃窗')!.shown);
  expect(storyOf(game).finishStateArr).toEqual(['1', '2', '3', '4', '5', '6', '7', '8'].slice(0, missed - 1));
  // Spreading false adds nothing, so only a drag gets a new waiting time; the other steps stay as
  // the road has them.
  await game.play([{ ...road[missed - 1]!, ...(miss.do === 'drag' && { after: 1 }) }, ...road.slice(missed)]);
  await game.until('the win', () => game.screen === 'WinUI');
});

it.each([
  { missed: 9, why: '没有运动基础，脚还崴了', states: 9 },
  { missed: 5, why: '胖的没法见人了', states: 12 },
])('has one life left and loses all the same, for missing window $missed', async ({ missed, why, states }) => {
  const game = await begin(weddingDress);
  const road = weddingDress.roads.win.slice(1);
  await game.play(road.slice(0, missed - 1));
  // No answer is given to this window: it is missed by waiting.
  await game.until('the miss', () => storyOf(game).finishStateArr.includes(`-${missed}`));
  // For window 5 the remaining windows are played too, up to 12 states. For window 9 the level
  // ends with the miss, and there is nothing left to play.
  if (states > missed) await game.play(road.slice(missed));
  await game.until(why, () => game.find('SayNode')!.shown);
  expect(game.find('SayNode')!.findComponent<Label>(game.engine.Label)!.text).toBe(why);
  await game.until('the revive screen', () => game.screen === 'ReviveUI');
  expect([storyOf(game).finishStateArr.length, lives(game)]).toEqual([states, 1]);
});
