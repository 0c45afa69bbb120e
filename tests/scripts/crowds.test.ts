import { expect, it } from 'vitest';
import oneExtraTooMany from '../../content/levels/15_207';
import { Game } from '../harness/Game';

it('gives a few seconds for the last of the crowd, again after a revive', async () => {
  const game = await Game.start();
  await game.open(oneExtraTooMany.row);
  const present = () => game.find('伪人群体')!.children.filter(({ x }) => Math.abs(x) < 800).length;
  const { win } = oneExtraTooMany.roads;
  await game.play(win.slice(0, -1));
  await game.until('the net', () => game.find('小电网')!.active);
  expect(present()).toBe(1);

  await game.until('the loss', () => game.screen === 'ReviveUI');
  await game.tap('reviveBtn');
  await game.until('the net', () => game.find('小电网')!.active);
  expect(present()).toBe(1);
  await game.play(win.slice(-1));
  await game.until('the win', () => game.screen === 'WinUI');
});
