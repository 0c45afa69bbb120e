/*
 * Tests levels in which somebody looks up from time to time and a touch at that moment loses. The
 * tests read the script's own flag to wait for the right phase instead of counting seconds, then
 * touch or drag and look at the screen. The last one builds a tiny level around the same script,
 * because there the length of the wait itself is checked.
 */
import { expect, it } from 'vitest';
import { Level_15_208 } from '#script/game/Game_15/Level_15_208';
import type { Level_15_276 } from '#script/game/Game_15/Level_15_276';
import hauntedHouseExit from '../../content/levels/15_208';
import eatUp from '../../content/levels/15_276';
import { component } from '../../content/kit';
import { Game } from '../harness/Game';
import { openLevel, smallLevel, thing } from '../harness/openLevel';

it('lets the food vanish while granny naps, and loses when she looks up', async () => {
  const game = await Game.start();
  await game.open(eatUp.row);
  const granny = () => game.engine.scene.findComponent<Level_15_276>('Level_15_276')!;
  // Waits for the next phase wanted; if granny is already in it, the wait ends at once.
  const nap = (isNapping: boolean) => game.until('granny', () => granny().IsTrigger === isNapping);
  await game.drag('鸡腿', '狗');
  await game.tick(0.1);
  expect([game.find('鸡腿')!.active, game.screen]).toEqual([false, 'LevelPre_15']);
  // Waits until she is awake, so the same kind of drag that has just worked must now lose.
  await nap(false);
  await game.drag('饺子', '狗');
  await game.until('the revive screen', () => game.screen === 'ReviveUI');
  await game.tap('reviveBtn');
  await nap(true);
  await game.drag('饺子', '狗');
  await game.tick(0.1);
  expect(game.find('饺子')!.active).toBe(false);
  await game.drag('青菜', '书包');
  await game.drag('火锅', '窗户');
  await game.until('the win', () => game.screen === 'WinUI');
});

it('catches whoever touches anything while the watcher looks, and nobody before or after', async () => {
  const game = await Game.start();
  await game.open(hauntedHouseExit.row);
  const script = () => game.engine.scene.findComponent<Level_15_208>('Level_15_208')!;
  const looks = (isWatch: boolean) => game.until('the watcher', () => script().isWatch === isWatch);
  // A slide without any further points is a mere press on the spot.
  const touch = () => game.slide(game.find('nvzhu')!.toWorld(), []);
  await game.tap('nvzhu');
  // One whole look goes by before the touch, so this also shows that the danger ends when the look
  // does.
  await looks(true);
  await looks(false);
  await touch();
  await game.tick(1);
  expect(game.screen).toBe('LevelPre_15');
  await looks(true);
  await touch();
  await game.until('the revive screen', () => game.screen === 'ReviveUI');
});

it('gives the whole time again after a revive, whoever lost the level', async () => {
  // The clock is started at once, and five seconds later the revive is announced by its word
  // alone, without a loss on screen.
  const turns = [{ type: 'finish', value: 'jishikaishi' }, { type: 'delay', value: 5 }, { type: 'finish', value: 'reviveGame' }] as const;
  const small = smallLevel({ InitArr: [{ node: 'sanjiaotou', interTween: [...turns] }] }, component(Level_15_208), thing('sanjiaotou'));
  const game = await openLevel({ ...small, name: '15_208' });
  const looks = () => game.engine.scene.findComponent<Level_15_208>('Level_15_208')!.isWatch;
  await game.tick(10.5);
  // A wait counted from the start would have run out by now. With the revive at 5 seconds, no look
  // at 10.5 and one at 15.5, it must have begun again.
  expect(looks()).toBe(false);
  await game.tick(5);
  expect(looks()).toBe(true);
});
