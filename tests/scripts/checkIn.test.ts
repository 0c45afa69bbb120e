/*
 * Plays two levels run by a CheckInScript: one by calling its verdicts directly, to see which of
 * them count, the other by tapping the cards, to see which ending follows from who was let in.
 */
import { expect, it, vi } from 'vitest';
import type { CheckInScript } from '#script/game/schemes/CheckInScript';
import childrenOnly from '../../content/levels/15_131';
import saucer from '../../content/levels/15_134';
import type { Level } from '../../content/kit/level';
import { Game } from '../harness/Game';

async function open(level: Level) {
  const game = await Game.start();
  await game.open(level.row);
  return { game, desk: game.engine.scene.findComponent<CheckInScript>(`Level_${level.name}`)! };
}

it('takes one verdict for each visitor, and none while nobody waits', async () => {
  const { game, desk } = await open(childrenOnly);
  desk.reject();
  await game.reach('小美证');
  desk.agree();
  desk.reject();
  await game.reach('老宝宝证');
  // Of three verdicts only agree counts: the first reject came too early, the second after the
  // visitor had been dealt with.
  expect([desk.gameCount, desk.level.finishStateArr]).toEqual([1, ['0_1']]);
});

it.each([
  { admitted: [], end: 'overGameAni2' },
  { admitted: [3], end: 'overGameAni2' },
  { admitted: [1, 3], end: 'winGameAni' },
  { admitted: [2, 3], end: 'overGameAni' },
])('lets the saucer leave with $admitted on board: $end', async ({ admitted, end }) => {
  const { game, desk } = await open(saucer);
  const ends = vi.spyOn(desk.level, 'runEnding');
  // With [1, 3] the second and fourth visitors get 绿牌, the other four 红牌.
  for (let i = 0; i < 6; i++) await game.tap(admitted.includes(i as never) ? '绿牌' : '红牌');
  await game.until('the end', () => ends.mock.calls.length > 0);
  expect(ends.mock.calls[0]![0]).toBe(end);
});
