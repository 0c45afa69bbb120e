import { expect, it } from 'vitest';
import { catalogue } from '../../content/catalogue';
import { Game } from '../harness/Game';

it.each(['15_2', '15_83', '15_86', '15_152', '15_276', '14_1', '15_70', '15_95', '15_130', '15_140', '15_143', '15_151', '15_241'])('%s is won after a warning', async (name) => {
  const { row, roads } = catalogue.find((level) => level.name === name)!;
  const game = await Game.start();
  await game.open(row);
  await game.play(roads.lose!.slice(0, 1));
  await game.tick(1);
  expect(game.screen).toMatch(/^LevelPre/);
  await game.play(roads.win, 'WinUI');
  await game.until('the win', () => game.screen === 'WinUI');
});
