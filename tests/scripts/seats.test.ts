/*
 * Drags people between seats in three levels and reads from the parent of each node who sits
 * where. The tests cover what a swap costs, somebody who is held while his last task gets done,
 * and two fingers that lift two guests at once. Where timing matters, the engine's fingers are
 * moved by hand instead of by a finished drag.
 */
import type { Label } from '#engine';
import { expect, it } from 'vitest';
import drunkMatchmaker from '../../content/levels/15_244';
import partyGame from '../../content/levels/15_224';
import wrongFlats from '../../content/levels/15_274';
import { Game } from '../harness/Game';

const SEATS = Array.from({ length: 9 }, (_, i) => `${i + 1}`);

it('swaps neighbours: only a swap that brings nobody home costs an error', async () => {
  const game = await Game.start();
  await game.open(wrongFlats.row);
  await game.tick(0.5);
  const errorsLeft = () => Number(game.find('stepItem')!.find('num')!.findComponent<Label>(game.engine.Label)!.text);
  // Maps each resident to the name of the seat he hangs on, so somebody is home when both are the
  // same.
  const seating = () => Object.fromEntries(SEATS.map((k) => [k, game.find(`${k}_yi`)!.parent!.name]));
  const move = async (who: string, to: string) => {
    await game.drag(`${who}_yi`, to);
    await game.tick(1);
  };

  const before = seating();
  expect(before['1']).toBe('9');
  expect(SEATS.filter((k) => before[k] === k)).toEqual([]);

  // Neither a drop on his own seat nor one beside the seats may move anybody or cost an error.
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
  // Seat 2 has its owner by now, so he is not pushed out, and the attempt is free.
  await move('3', '2');
  expect([seating()['2'], errorsLeft()]).toEqual(['2', 5]);
});

it('counts somebody at home whose last task was done while he was in the hand', async () => {
  const game = await Game.start();
  await game.open(drunkMatchmaker.row);
  await game.tick(4);
  await game.drag('1_yi', '1');
  await game.tick(1);

  const { fingers } = game.engine;
  const spot = await game.reach('1_yi');
  // The tap comes directly before the grab, so what it sets going goes on while the guest is held.
  await game.tap('喜鹊');
  fingers.down(90, spot);
  await game.tick();
  fingers.move(90, { x: spot.x, y: spot.y + 40 });
  await game.tick(1);
  fingers.up(90, { x: spot.x, y: spot.y + 40 });
  await game.tick(1);
  expect([game.find('1_yi')!.parent!.name, game.find('1_yi')!.find('比心胳膊')!.active]).toEqual(['1', true]);
});

it('lifts one guest at a time, and leaves alone who sits right', async () => {
  const game = await Game.start();
  await game.open(partyGame.row);
  await game.drag('小丑', '小丑椅子');
  await game.tick(0.5);
  for (let i = 0; i < 5; i++) await game.tap('小丑');

  const { fingers } = game.engine;
  const guests = ['修女', '舞蹈家'];
  const spots = [];
  for (const guest of guests) spots.push(await game.reach(guest));
  const goals = guests.map((guest) => game.find(`${guest}椅子`)!.toWorld());
  spots.forEach((spot, i) => fingers.down(90 + i, spot));
  // Ten ticks, a tenth of the way in each, for both fingers in turn; after the fifth they are
  // halfway.
  for (let step = 1; step <= 10; step++) {
    await game.tick();
    spots.forEach(({ x, y }, i) =>
      fingers.move(90 + i, { x: x + ((goals[i]!.x - x) * step) / 10, y: y + ((goals[i]!.y - y) * step) / 10 }),
    );
  }
  goals.forEach((goal, i) => fingers.up(90 + i, goal));
  await game.tick(3);
  const chairs = ['学生', '健身教练', '小丑', '保安', '女巫', '修女', '舞蹈家', '艺术家', '猎人', '翻译'].map((name) => game.find(`${name}椅子`)!);
  // Nobody may be lost or doubled up: a chair holds exactly one guest.
  expect(chairs.filter(({ children }) => children.length !== 1)).toEqual([]);

  const isHome = (name: string) => game.find(name)!.parent!.name === `${name}椅子`;
  // The first finger wins: its guest gets home, the second one is not carried along.
  expect([isHome('修女'), isHome('舞蹈家')]).toEqual([true, false]);
  for (const name of ['学生', '健身教练', '保安']) await game.drag(name, `${name}椅子`);
  await game.until('the win', () => game.screen === 'WinUI');
});
