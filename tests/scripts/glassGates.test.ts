import { expect, it } from 'vitest';
import type { LevelPre_15 } from '#script/game/Game_15/LevelPre_15';
import tooGreen from '../../content/levels/15_272';
import nightNurse from '../../content/levels/15_279';
import homesickSouth from '../../content/levels/15_268';
import twoSelves from '../../content/levels/15_289';
import { meet } from '../../content/kit/level';
import { Game } from '../harness/Game';

const answer = (game: Game, window: number, isRight: boolean) => game.drag('nv', `${isRight ? '南' : '北'}${window}`, 1);
const lives = (game: Game) => ['血条1', '血条2'].filter((name) => game.find(name)!.shown).length;

it('brings the first missed window back after a revive, with all lives', async () => {
  const game = await Game.start();
  await game.open(homesickSouth.row);
  for (const window of [1, 2, 3, 4, 5, 6]) await answer(game, window, window % 3 !== 0);
  await game.until('the revive screen', () => game.screen === 'ReviveUI');
  const level = game.engine.scene.findComponent<LevelPre_15>('LevelPre_15')!;
  expect([level.finishStateArr, lives(game)]).toEqual([['1', '2', '-3', '4', '5', '-6'], 0]);

  await game.tap('reviveBtn');
  await game.until('the third window', () => game.find('南3')!.shown);
  expect([level.finishStateArr, lives(game)]).toEqual([['1', '2'], 2]);
  for (const window of [3, 4, 5, 6, 7, 8, 9]) await answer(game, window, true);
  // A life is left, but there is no window after the last one.
  await answer(game, 10, false);
  await game.until('the revive screen', () => game.screen === 'ReviveUI');
});

it.each(['returnBtn', 'pauseBtn'])('holds a coming window while a screen lies over the level (%s)', async (button) => {
  const game = await Game.start();
  await game.open(homesickSouth.row);
  await game.until('the first window', () => game.find('南1')!.shown);
  await game.tick(2);
  await game.tap(button);
  await game.tick(0.5);
  const { scale } = game.find('玻璃窗')!;
  await game.tick(5);
  expect(game.find('玻璃窗')!.scale).toBe(scale);
  await game.tap('closeBtn');
  await game.until('the verdict', () => !game.find('血条2')!.shown, 6);
});

it.each([
  { name: 'a nurse', sheet: nightNurse, who: '女主', missed: 3, wrongSide: '左' },
  { name: 'a giant before his door', sheet: tooGreen, who: 'XiaoJiang', missed: 6, wrongSide: '右' },
])('plays all windows before the verdict, and goes back to the first miss of $name', async ({ sheet, who, missed, wrongSide }) => {
  const game = await Game.start();
  await game.open(sheet.row);
  const road = sheet.roads.win;
  await game.play(road.slice(0, missed - 1));
  await game.drag(who, `${missed}${wrongSide}`, 1);
  await game.play(road.slice(missed));
  await game.until('the revive screen', () => game.screen === 'ReviveUI');
  await game.tap('reviveBtn');
  await game.until('the missed window', () => game.find(`${missed}左`)!.shown);
  const level = game.engine.scene.findComponent<LevelPre_15>('LevelPre_15')!;
  expect(level.finishStateArr).toEqual(['1', '2', '3', '4', '5', '6', '7', '8'].slice(0, missed - 1));
  await game.play(road.slice(missed - 1));
  await game.until('the win', () => game.screen === 'WinUI');
});

it('brings a window back to a pair that stood the wrong way round, but only once', async () => {
  const game = await Game.start();
  await game.open(twoSelves.row);
  const road = twoSelves.roads.win;
  const level = game.engine.scene.findComponent<LevelPre_15>('LevelPre_15')!;
  const isMissed = () => level.finishStateArr.includes('-3');
  const miss = async () => {
    await game.play([meet('屋子', 'hunqian', '婚后3')]);
    await game.until('the miss', isMissed);
  };
  await game.play(road.slice(0, 2));
  await miss();
  await game.until('the window again', () => !isMissed());
  await miss();
  await game.until('the revive screen', () => game.screen === 'ReviveUI');
  await game.tap('reviveBtn');
  await game.until('the window again', () => !isMissed());
  await miss();
  await game.until('the window again', () => !isMissed());
  await game.play(road.slice(2));
  await game.until('the win', () => game.screen === 'WinUI');
});
