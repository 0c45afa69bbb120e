import type { Label } from '#engine';
import { expect, it } from 'vitest';
import wrongFlats from '../../content/levels/15_274';
import { Game } from '../harness/Game';

const SEATS = Array.from({ length: 9 }, (_, i) => `${i + 1}`);

it('swaps neighbours: only a swap that brings nobody home costs an error', async () => {
  const game = await Game.start();
  await game.open(wrongFlats.row);
  await game.tick(0.5);
  const errorsLeft = () => Number(game.find('stepItem')!.find('num')!.findComponent<Label>(game.engine.Label)!.text);
  const seating = () => Object.fromEntries(SEATS.map((k) => [k, game.find(`${k}_yi`)!.parent!.name]));
  const move = async (who: string, to: string) => {
    await game.drag(`${who}_yi`, to);
    await game.tick(1);
  };

  const before = seating();
  expect(before['1']).toBe('9');
  expect(SEATS.filter((k) => before[k] === k)).toEqual([]);

  await move('1', before['1']!);
  await game.drag('1_yi', { x: 0, y: 600 });
  await game.tick(1);
  expect([seating(), errorsLeft()]).toEqual([before, 6]);

  // Somebody who sits neither on the first seat nor on his way to the last one.
  const other = SEATS.find((k) => k !== '1' && k !== '9' && before[k] !== '1')!;
  await move('1', before[other]!);
  expect([seating()['1'], seating()[other], errorsLeft()]).toEqual([before[other], '9', 5]);

  await move('2', '2');
  expect([seating()['2'], errorsLeft()]).toEqual(['2', 5]);
  await move('3', '2');
  expect([seating()['2'], errorsLeft()]).toEqual(['2', 5]);
});
