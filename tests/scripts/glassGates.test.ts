import { expect, it } from 'vitest';
import type { LevelPre_15 } from '#script/game/Game_15/LevelPre_15';
import homesickSouth from '../../content/levels/15_268';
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

it('holds a coming window while the player is asked whether he wants to leave', async () => {
  const game = await Game.start();
  await game.open(homesickSouth.row);
  await game.until('the first window', () => game.find('南1')!.shown);
  await game.tick(2);
  await game.tap('returnBtn');
  await game.tick(0.5);
  const { scale } = game.find('玻璃窗')!;
  await game.tick(5);
  expect(game.find('玻璃窗')!.scale).toBe(scale);
  await game.tap('closeBtn');
  await game.until('the verdict', () => !game.find('血条2')!.shown, 3);
});
