/*
 * Checks what levels put back after a mistake. Three are lost in another way than their own losing
 * road shows and must then be winnable from the first step; one has to put back a wrong pair
 * without any loss. Between them, a driving test tells two losses apart by where one figure ends
 * up.
 */
import { expect, it } from 'vitest';
import { drag, tap } from '../../content/kit/level';
import wordMachine from '../../content/levels/15_233';
import eggAtHome from '../../content/levels/15_242';
import drivingTest from '../../content/levels/15_243';
import humanShelf from '../../content/levels/15_245';
import sundayDrill from '../../content/levels/15_260';
import { Game } from '../harness/Game';

const potion = [drag('魔法瓶', 'danzai'), drag('魔法瓶', 'danzai')];
const gamepad = [drag('游戏手柄2', 'xiaohaige'), drag('游戏手柄2', 'xiaohaige')];
const fire = [drag('打火机道具', '电线'), drag('打火机道具', '电线')];

it.each([
  { level: eggAtHome, lose: potion },
  { level: humanShelf, lose: gamepad },
  { level: sundayDrill, lose: fire },
])('lets $level.name be won after another loss than its losing road tells', async ({ level, lose }) => {
  const game = await Game.start();
  await game.open(level.row);
  await game.play(lose);
  await game.until('the revive screen', () => game.screen === 'ReviveUI');
  await game.tap('reviveBtn');
  // The full road is played, so whatever the wrong drags used up or changed must be restored by
  // now.
  await game.play(level.roads.win, 'WinUI');
  await game.until('the win', () => game.screen === 'WinUI');
});

it.each([
  { answers: ['错1', '错1', '错2', '错3', '错4', '错5', '错6'], isFilmed: true },
  { answers: ['错1', '错1', '错2', '错3', '错4', '错5', '对6'], isFilmed: false },
])('makes a stuntman only of who gets everything wrong: $answers', async ({ answers, isFilmed }) => {
  const game = await Game.start();
  await game.open(drivingTest.row);
  const outside = game.find('导演')!.x;
  await game.play(answers.map((answer) => tap(answer)));
  await game.until('the loss', () => game.screen === 'OverUI');
  // Both rows lose, and they differ in the last answer only: a single right one keeps him at the
  // place noted before the first tap.
  expect(game.find('导演')!.x !== outside).toBe(isFilmed);
});

it('puts back two things that make no word, and still takes the right pairs', async () => {
  const game = await Game.start();
  await game.open(wordMachine.row);
  await game.play([tap('WuPin_1'), tap('WuPin_6')]);
  // The winning road is started only when both are back, since it may need to tap them.
  await game.until('the things to be back', () => game.find('WuPin_1')!.shown && game.find('WuPin_6')!.shown);
  await game.play(wordMachine.roads.win, 'WinUI');
  await game.until('the win', () => game.screen === 'WinUI');
});
