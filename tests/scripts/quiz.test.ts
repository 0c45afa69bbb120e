import { expect, it } from 'vitest';
import type { QuizScript } from '#script/game/schemes/QuizScript';
import granny from '../../content/levels/15_163';
import { press } from '../../content/kit/level';
import { Game } from '../harness/Game';

const script = (game: Game) => game.engine.scene.findComponent<QuizScript>('Level_15_163')!;
const states = (game: Game) => script(game).level.finishStateArr;

it('shuffles the pictures for each attempt, and each keeps its own consequence', async () => {
  const game = await Game.start();
  const orders = new Set<string>();
  for (const [choice, says, reached] of [
    ['西瓜皮', '解暑，就是招蚊子。', ['q1', '西瓜皮']],
    ['浴帽', '哎，洗发水还没冲呢！', ['q1', '浴帽']],
    ['冲天发', '头皮凉，心里烫！', ['q1', '冲天发', '1']],
  ] as const) {
    await game.open(granny.row);
    await game.reach(choice);
    orders.add(
      script(game)
        .lbq.map(({ node }) => node.name)
        .join(),
    );
    await game.tap(choice);
    const isSaid = () =>
      game.engine.scene.findComponents(game.engine.Label).some(({ node, text }) => node.shown && text === says);
    await game.until(says, isSaid, 2);
    expect(states(game)).toEqual(reached);
    await game.play([press('returnBtn'), press('homeBtn')]);
  }
  expect(orders.size).toBeGreaterThan(1);
});

it('counts one answer when two fingers pick two pictures', async () => {
  const game = await Game.start();
  await game.open(granny.row);
  const spots = [await game.reach('西瓜皮'), await game.reach('浴帽')];
  spots.forEach((spot, i) => game.engine.fingers.down(i + 1, spot));
  await game.tick(0.05);
  spots.forEach((spot, i) => game.engine.fingers.up(i + 1, spot));
  await game.tick(0.1);
  expect([script(game).xuanxiangIndex, states(game)]).toEqual([1, ['q1', '西瓜皮']]);
});
