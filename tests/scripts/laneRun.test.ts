/*
 * Runs two levels in which things come down lanes towards a runner, and checks what the catches
 * make of him. One level gets its falling things renamed, so that the test decides what is caught;
 * the other is played along its road up to the last wave. Both read the result from the script's
 * fields and the scene.
 */
import { expect, it } from 'vitest';
import type { Label } from '#engine';
import type { Level_15_286 } from '#script/game/Game_15/Level_15_286';
import type { Level_15_288 } from '#script/game/Game_15/Level_15_288';
import starInTraining from '../../content/levels/15_286';
import motherLetsOff from '../../content/levels/15_288';
import { tap } from '../../content/kit/level';
import { Game } from '../harness/Game';

const TOP = 750;

/** Lets the runner stand in every lane at once, so that he catches whatever is to be caught. */
async function run(kinds: readonly string[]) {
  const game = await Game.start();
  await game.open(starInTraining.row);
  const script = game.engine.scene.findComponent<Level_15_286>('Level_15_286')!;
  const container = script.DiaoNodeArr!;
  // Only as many things are renamed as there are kinds; an empty list leaves the level as it is.
  kinds.forEach((kind, i) => (container.children[i]!.name = kind));
  game.find('PengZhuang')!.width = 2000;
  await game.tap('开始');
  await game.until('the first thing to fall', () => container.children.some(({ y }) => y < TOP));
  return { game, script };
}

it.each([
  { caught: ['哑铃', '哑铃', '哑铃', '哑铃', '哑铃'], level: 1, width: 1, isClean: true },
  { caught: ['烤串', '汉堡', '烤串', '哑铃', '哑铃'], level: -1, width: 1.1, isClean: false },
])('looks like level $level after $caught', async ({ caught, level, width, isClean }) => {
  const { game, script } = await run(caught);
  await game.tick(6.5);
  // Five of the good kind end at level 1, not 5, so the level is no plain count of catches. IsWin
  // goes with it.
  expect([script.DaoJuZhuangTai, game.find('nan')!.scaleX, script.IsWin]).toEqual([level, width, isClean]);
});

it.each([
  { last: 'a suitcase', isMissed: false, anger: '0', end: 'WinUI' },
  { last: 'nothing', isMissed: true, anger: '20', end: 'OverUI' },
])('leaves a mother with an anger of $anger who has caught $last in the end', async ({ isMissed, anger, end }) => {
  const game = await Game.start();
  await game.open(motherLetsOff.row);
  const road = motherLetsOff.roads.win;
  await game.play(road.slice(0, -2));
  await game.until('the last wave', () => !game.find('WuPinKuang')!.shown);
  // Far away from the lanes the catcher touches nothing, so the last suitcase goes by.
  if (isMissed) game.find('PengZhuang')!.y = 5000;
  await game.play([...(isMissed ? [] : road.slice(-2, -1)), tap('左道')]);
  const script = game.engine.scene.findComponent<Level_15_288>('Level_15_288')!;
  // The number is read only after the last sign, because the sign may still change it.
  await game.until('the last sign to pass', () => script.PaiZiNum === 8);
  expect(game.find('RenQi')!.findComponent<Label>(game.engine.Label)!.text).toBe(anger);
  await game.until(end, () => game.screen === end);
});

it('stands still while the player thinks about leaving', async () => {
  const { game, script } = await run([]);
  await game.tick(1);
  await game.tap('returnBtn');
  const places = () => script.DiaoNodeArr!.children.map(({ y }) => y);
  await game.tick(0.2);
  // Read a moment after the tap, when the screen is already up.
  const before = places();
  await game.tick(3);
  expect(places()).toEqual(before);
  await game.tap('closeBtn');
  await game.tick(2);
  // A run that had stopped for good would pass the check above, so it has to move again once the
  // screen is closed.
  expect(places()).not.toEqual(before);
});
