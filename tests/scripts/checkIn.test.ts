import { expect, it } from 'vitest';
import type { CheckInScript } from '#script/game/schemes/CheckInScript';
import childrenOnly from '../../content/levels/15_131';
import { Game } from '../harness/Game';

it('takes one verdict for each visitor, and none while nobody waits', async () => {
  const game = await Game.start();
  await game.open(childrenOnly.row);
  const desk = game.engine.scene.findComponent<CheckInScript>('Level_15_131')!;
  desk.reject();
  await game.reach('小美证');
  desk.agree();
  desk.reject();
  await game.reach('老宝宝证');
  expect([desk.gameCount, desk.level.finishStateArr]).toEqual([1, ['0_1']]);
});
