/*
 * Follows one level through its wind: she drifts, the game is paused and resumed, and then she is
 * rescued in mid-air. The rescue is told to the script directly, so it comes at a known moment of
 * the fall.
 */
import { expect, it } from 'vitest';
import type { Level_15_197 } from '#script/game/Game_15/Level_15_197';
import milkTea from '../../content/levels/15_197';
import { Game } from '../harness/Game';

it('lets her drift for fifteen seconds of play, and land upright when she is saved in the air', async () => {
  const game = await Game.start();
  await game.open(milkTea.row);
  const script = game.engine.scene.findComponent<Level_15_197>('Level_15_197')!;
  const her = () => game.find('女主位置')!;
  await game.until('the wind', () => her().x < -500);
  await game.tick(10);
  await game.tap('pauseBtn');
  const { x } = her();
  await game.tick(30);
  expect(her().x).toBe(x);
  await game.tap('closeBtn');
  await game.tick(4);
  // 14 seconds of play have passed since the wind was seen, and the 30 paused ones must not count,
  // or she would be tilted by now.
  expect(her().angle).toBe(0);
  await game.until('her to be blown away', () => her().angle > 10);
  for (const word of ['clearTween', 'baoshu']) script['tell'](word);
  expect([her().x, her().angle]).toEqual([-420, 0]);
  await game.tick(2);
  // Two more seconds show that no leftover movement tilts her again or loses the level.
  expect([her().angle, game.screen]).toEqual([0, 'LevelPre_15']);
});
