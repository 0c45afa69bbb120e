import { expect, it } from 'vitest';
import tonyTheBarber from '../../content/levels/15_146';
import { drag } from '../../content/kit/level';
import { Game } from '../harness/Game';

const refusal = [drag('不办', '托尼'), drag('真不办', '托尼')];

it.each([
  { when: 'before the haircut', road: refusal, ends: '顾客' },
  { when: 'in the middle of the haircut', road: [drag('剪刀', '托尼'), ...refusal], ends: '剪一半' },
])('lets a refusal $when end in its own way', async ({ road, ends }) => {
  const game = await Game.start();
  await game.open(tonyTheBarber.row);
  await game.play(road);
  await game.until('the loss', () => game.screen === 'ReviveUI');
  expect(['顾客', '剪一半'].filter((name) => game.find(name)!.shown)).toEqual([ends]);
});
