/*
 * Plays two levels that ask one question after another with two choices each, and loses them by
 * chosen wrong picks. Afterwards finishStateArr, the row of those who were picked and the tools on
 * show must agree on which questions are still open.
 */
import { expect, it } from 'vitest';
import type { LevelPre_15 } from '#script/game/Game_15/LevelPre_15';
import wolfGrannies from '../../content/levels/15_293';
import zombieCouriers from '../../content/levels/15_282';
import { tap, type RoadStep } from '../../content/kit/level';
import { Game } from '../harness/Game';

/** The winning road with some picks turned round; each question takes two steps. */
const roadWith = (...wrong: number[]) =>
  zombieCouriers.roads.win.map((step, i): RoadStep => {
    // Question n has its pick at index 2n - 1: question 2 at 3, question 7 at 13. An even index
    // gives a fraction, which no list of questions holds.
    const isWrong = wrong.includes((i + 1) / 2) && step.do === 'tap';
    return isWrong ? tap(step.on === '选左边' ? '选右边' : '选左边') : step;
  });

it('asks only the missed questions again after a revive, and puts those who are picked into their places', async () => {
  const game = await Game.start();
  await game.open(zombieCouriers.row);
  await game.play(roadWith(2, 7));
  await game.until('the revive screen', () => game.screen === 'ReviveUI');
  await game.tap('reviveBtn');
  await game.tick(1);

  const level = game.engine.scene.findComponent<LevelPre_15>('LevelPre_15')!;
  const row = () => game.find('JuJueArr')!.children.map(({ opacity }) => opacity > 0);
  const tools = ['体温枪', '算术', '加班钟', '辣椒', '羽毛', '音响', '狗骨头', '脑花'];
  expect(level.finishStateArr).toEqual(['1', '3', '4', '5', '6', '8']);
  expect(row()).toEqual([true, false, true, true, true, true, false, true]);
  // The tools stand in the order of the questions, so the second and the seventh are the ones
  // still needed.
  expect(tools.filter((name) => game.find(name)!.shown)).toEqual(['算术', '狗骨头']);

  const road = zombieCouriers.roads.win;
  // Steps 12 and 13 belong to question 7, steps 2 and 3 to question 2: the later one comes first.
  await game.play([...road.slice(12, 14), ...road.slice(2, 4)]);
  await game.until('the win', () => game.screen === 'WinUI');
  expect(row()).not.toContain(false);
});

it('ends with the second slip where only one is allowed, and goes on behind it after a revive', async () => {
  const game = await Game.start();
  await game.open(wolfGrannies.row);
  const { win: right, lose: wrong = [] } = wolfGrannies.roads;
  await game.play([...right.slice(0, 2), ...wrong.slice(2, 6)]);
  await game.until('the revive screen', () => game.screen === 'ReviveUI');
  const level = game.engine.scene.findComponent<LevelPre_15>('LevelPre_15')!;
  // Here a slip is kept with a minus, unlike in the level above, where a missed question is simply
  // absent.
  expect(level.finishStateArr).toEqual(['1', '-2', '-3']);

  await game.tap('reviveBtn');
  // Takes up the winning road right behind the two steps that were played correctly before the
  // loss.
  await game.play(right.slice(2));
  await game.until('the win', () => game.screen === 'WinUI');
  expect(game.find('JuJueArr')!.children.map(({ opacity }) => opacity > 0)).not.toContain(false);
});
