/*
 * Plays one level with thirteen members, of whom only N_11 may stay. Tools are dragged onto the
 * group, and the tests look at who has left; a second test pulls the spider with a raw finger and
 * looks at the drawn cord.
 */
import { expect, it } from 'vitest';
import thirteenMonkeys from '../../content/levels/15_228';
import { drag, tap } from '../../content/kit/level';
import { Game } from '../harness/Game';

it('sends off exactly those who fail a test, in any order, also after a revive', async () => {
  const game = await Game.start();
  await game.open(thirteenMonkeys.row);
  const members = Array.from({ length: 13 }, (_, i) => `N_${i + 1}`);
  // Gone means exactly 800 to either side. Somebody still walking does not count yet, hence the
  // eight seconds after a step.
  const gone = () => members.filter((name) => Math.abs(game.find(name)!.x) === 800);
  const after = async (...steps: typeof thirteenMonkeys.roads.win) => {
    await game.play([...steps]);
    await game.tick(8);
    return gone();
  };

  expect(await after(drag('扇子', '猴群'))).toEqual(['N_4', 'N_9', 'N_12']);
  // The list adds up: the sun sends off 2 and 13, and the three of the fan stay gone.
  expect(await after(tap('太阳'))).toEqual(['N_2', 'N_4', 'N_9', 'N_12', 'N_13']);
  // The first tap on the sleeping donkey only earns a warning.
  await game.play([tap('Bg_2'), tap('Bg_2')]);
  await game.until('the revive screen', () => game.screen === 'ReviveUI');
  await game.tap('reviveBtn');
  await game.tick(1);
  expect([game.find('Bg_2')!.active, game.find('OverBG')!.active]).toEqual([true, false]);

  // Fan and sun are not used again, so what they did must outlast the revive.
  const rest = ['桃子', '羽毛', '剪刀', '水桶', '金箍棒'].map((thing) => drag(thing, '猴群'));
  await game.play([...rest, drag('TuoDong_Ge', 'N_11')]);
  await game.until('the win', () => game.screen === 'WinUI');
  expect(members.filter((name) => !gone().includes(name))).toEqual(['N_11']);
});

it('draws the cord only as long as the spider is pulled, also when the touch is cancelled', async () => {
  const game = await Game.start();
  await game.open(thirteenMonkeys.row);
  await game.tick(4);
  const { Graphics, fingers } = game.engine;
  const cord = () => game.find('Xian')!.getComponent(Graphics)!.drawing.shapes.length;
  const from = await game.reach('TuoDong_Ge');
  fingers.down(90, from);
  await game.tick();
  fingers.move(90, { x: from.x + 80, y: from.y - 120 });
  await game.tick(0.1);
  expect(cord()).toBe(1);
  fingers.cancel(90, from);
  await game.tick(0.1);
  expect(cord()).toBe(0);
});
