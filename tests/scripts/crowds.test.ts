/*
 * Plays two levels through the harness and watches a group node: how many children it still has,
 * and how far they stand from where they began. Both tests take slices of a level's own road, so
 * the numbers in them hold only as long as the order of steps in that road does.
 */
import type { Node } from '#engine';
import { expect, it } from 'vitest';
import oneExtraTooMany from '../../content/levels/15_207';
import sameGown from '../../content/levels/15_257';
import { Game } from '../harness/Game';

it('gives a few seconds for the last of the crowd, again after a revive', async () => {
  const game = await Game.start();
  await game.open(oneExtraTooMany.row);
  const present = () => game.find('伪人群体')!.children.length;
  const { win } = oneExtraTooMany.roads;
  await game.play(win.slice(0, -1));
  await game.until('the net', () => game.find('小电网')!.active);
  // Only the last step of the road is missing, so one member is left when the net comes, and again
  // after the revive.
  expect(present()).toBe(1);

  await game.until('the loss', () => game.screen === 'ReviveUI');
  await game.tap('reviveBtn');
  await game.until('the net', () => game.find('小电网')!.active);
  expect(present()).toBe(1);
  await game.play(win.slice(-1));
  await game.until('the win', () => game.screen === 'WinUI');
});

it('lets those who sit roll down the slope, and brings them back up when the one who stood has left', async () => {
  const game = await Game.start();
  await game.open(sameGown.row);
  const members = () => game.find('伙伴群体')!.children;
  const heights = new Map(members().map((member) => [member, member.y]));
  // Positive means lower than at the start: 200 is down the slope, 0 is back up.
  const fall = (member: Node) => Math.round(heights.get(member)! - member.y);
  await game.play(sameGown.roads.win.slice(3, 4));
  await game.tick(1);
  const lowered = members().filter((member) => fall(member) === 200);
  expect(lowered).toHaveLength(11);
  await game.tick(4);
  expect(lowered.every((member) => fall(member) === 0 && Math.abs(member.x) < 800)).toBe(true);
});
