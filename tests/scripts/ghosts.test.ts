/*
 * Emits the event of a ghost that walks off, without playing the level, and records after each
 * round who is visible, how far the queue has moved and how many are left at the bed.
 */
import { expect, it } from 'vitest';
import ghostsInLine from '../../content/levels/15_178';
import { Game } from '../harness/Game';

it('shows three ghosts of the queue; each that goes lets the next one in, and from the fifth on one less waits at her bed', async () => {
  const game = await Game.start();
  await game.open(ghostsInLine.row);
  const { EventManager } = await import('#script/manager/EventManager');
  const { EVENT_NAME_ENUM } = await import('#script/base/EnumIndex');
  const queue = game.find('鬼排队')!;
  const seen = () => queue.children.flatMap(({ scaleX, opacity }, i) => (scaleX > 0 && opacity > 0 ? [i] : []));
  const [start, top] = [queue.y, seen()];
  const rows: unknown[] = [];
  // The first two are sent off together: the second one waits.
  for (const walks of [2, 1, 1, 1, 1]) {
    for (let i = 0; i < walks; i++) EventManager.ins.emit(EVENT_NAME_ENUM.FINISH_INTER_TWEEN, '鬼走');
    // Two walks sent at once run one after the other, so that round gets 2.6 seconds and the
    // others 1.6.
    await game.tick(walks + 0.6);
    rows.push([seen(), Math.round(start - queue.y), game.find('鬼压床')!.children.length]);
  }
  expect(top).toEqual([9, 10, 11]);
  // Six walks of about 185 each make 1112. The bed loses its first ghost with the fifth walk, in
  // the fourth row.
  expect(rows).toEqual([
    [[7, 8, 9], 371, 6],
    [[6, 7, 8], 556, 6],
    [[5, 6, 7], 741, 6],
    [[4, 5, 6], 927, 5],
    [[3, 4, 5], 1112, 4],
  ]);
});
