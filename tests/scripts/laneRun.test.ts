import { expect, it } from 'vitest';
import type { Label } from '#engine';
import type { Level_15_286 } from '#script/game/Game_15/Level_15_286';
import starInTraining from '../../content/levels/15_286';
import { Game } from '../harness/Game';

const TOP = 750;

/** Lets the runner stand in every lane at once, so that he catches whatever is to be caught. */
async function run(kinds: readonly string[]) {
  const game = await Game.start();
  await game.open(starInTraining.row);
  const script = game.engine.scene.findComponent<Level_15_286>('Level_15_286')!;
  const container = script.DiaoNodeArr!;
  kinds.forEach((kind, i) => (container.children[i]!.name = kind));
  game.find('PengZhuang')!.width = 2000;
  await game.until('the first thing to fall', () => container.children.some(({ y }) => y < TOP));
  return { game, script };
}

it.each([
  { caught: ['哑铃', '哑铃', '哑铃', '哑铃', '哑铃'], level: 1, width: 1, fans: '0' },
  { caught: ['烤串', '汉堡', '烤串', '哑铃', '哑铃'], level: -1, width: 1.1, fans: '-2' },
])('looks like level $level and has $fans fans after $caught', async ({ caught, level, width, fans }) => {
  const { game, script } = await run(caught);
  await game.tick(6.5);
  const shown = game.find('RenQi')!.findComponent<Label>(game.engine.Label)!.text;
  expect([script.DaoJuZhuangTai, game.find('nan')!.scaleX, shown]).toEqual([level, width, fans]);
});

it('stands still while the player thinks about leaving', async () => {
  const { game, script } = await run([]);
  await game.tick(1);
  await game.tap('returnBtn');
  const places = () => script.DiaoNodeArr!.children.map(({ y }) => y);
  await game.tick(0.2);
  const before = places();
  await game.tick(3);
  expect(places()).toEqual(before);
  await game.tap('closeBtn');
  await game.tick(2);
  expect(places()).not.toEqual(before);
});
