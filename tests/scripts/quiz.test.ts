/*
 * Plays quiz levels and checks that a picture keeps its consequence wherever it lies, that one
 * question takes one answer, and that a question stays until it is answered. The helpers look into
 * the quiz script and the visible labels; each round goes back to the home screen before the next
 * level is opened.
 */
import { expect, it } from 'vitest';
import type { QuizScript } from '#script/game/schemes/QuizScript';
import { press } from '../../content/kit/level';
import granny from '../../content/levels/15_163';
import teachers from '../../content/levels/15_266';
import bosses from '../../content/levels/15_277';
import { Game } from '../harness/Game';

/**
 * The script is found by its registered name; the type in the brackets only informs the compiler.
 */
const script = (game: Game) => game.engine.scene.findComponent<QuizScript>('Level_15_163')!;
const states = (game: Game) => script(game).level.finishStateArr;
/**
 * Gives back a function, so that a wait can ask again and again. The whole text has to match, and
 * a hidden label does not count.
 */
const reads = (game: Game, words: string) => () =>
  game.engine.scene.findComponents(game.engine.Label).some(({ node, text }) => node.shown && text === words);
const picture = (shows: string) => ({ among: ['option1', 'option2', 'option3'], shows });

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
    // Joined into one string, because a set would take two arrays with the same order for
    // different ones.
    orders.add(
      script(game)
        .lbq.map(({ node }) => node.name)
        .join(),
    );
    await game.tap(choice);
    await game.until(says, reads(game, says), 2);
    // Question and choice are always noted in this test; only the right choice adds '1'.
    expect(states(game)).toEqual(reached);
    await game.play([press('returnBtn'), press('homeBtn')]);
  }
  expect(orders.size).toBeGreaterThan(1);
});

it('counts one answer when two fingers pick two pictures', async () => {
  const game = await Game.start();
  await game.open(granny.row);
  const spots = [await game.reach('西瓜皮'), await game.reach('浴帽')];
  // Both fingers are down before either is lifted, so the two picks really overlap.
  spots.forEach((spot, i) => game.engine.fingers.down(i + 1, spot));
  await game.tick(0.05);
  spots.forEach((spot, i) => game.engine.fingers.up(i + 1, spot));
  await game.tick(0.1);
  expect([script(game).xuanxiangIndex, states(game)]).toEqual([1, ['q1', '西瓜皮']]);
});

it('leaves a question to be read until it is answered, and puts it again after a revive', async () => {
  const game = await Game.start();
  for (const [{ row }, wrong, right, question] of [
    [teachers, ['美术2', '美术3'], '美术1', '来，画个圆！画完呢？'],
    [bosses, [picture('雪人')], picture('棉袄'), '不冷！我抖腿健身！'],
  ] as const) {
    await game.open(row);
    // Waits until the right answer can be reached and then five seconds more: a question that
    // vanished by itself would be noticed.
    const canBeRead = async () => {
      await game.reach(right);
      await game.tick(5);
      return reads(game, question)();
    };
    for (const answer of wrong) {
      // Checked before every wrong answer, so a slip that does not yet lose must leave the
      // question standing as well.
      expect(await canBeRead(), question).toBe(true);
      await game.tap(answer);
    }
    await game.until('the revive', () => game.screen === 'ReviveUI');
    await game.tap('reviveBtn');
    expect(await canBeRead(), `${question} again`).toBe(true);
    await game.tap(right);
    await game.until('the answer', () => !reads(game, question)(), 1);
    await game.play([press('returnBtn'), press('homeBtn')]);
  }
});
