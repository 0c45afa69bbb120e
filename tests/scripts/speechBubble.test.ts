/*
 * Builds a small picture out of bare nodes and checks where a speech bubble settles among them.
 * The bubble looks for its place when it is switched on or gets a new line, and otherwise just
 * moves along with its speaker. The steps of the first test build on each other, since nodes are
 * moved and hidden but never removed. The last test plays a real level and checks which animations
 * run after a speaker is interrupted.
 */
import { expect, it } from 'vitest';
import { Label, loop, Node, scene, Sprite, type Skeleton } from '#engine';
import { tap } from '../../content/kit/level';
import sixOnTheDot from '../../content/levels/18_77';
import { SpeechBubble } from '../../src/script/game/widgets/SpeechBubble';
import { Topic } from '../../src/script/game/widgets/Topic';
import { Game } from '../harness/Game';

const put = (parent: Node, name: string, x: number, y: number, width: number, height: number) => {
  const node = new Node(name);
  node.setPosition(x, y);
  node.width = width;
  node.height = height;
  node.parent = parent;
  return node;
};

it('stands beside the head, hides nothing that counts, and keeps its place', async () => {
  const picture = put(scene, 'picture', 0, 0, 1080, 1600);
  put(picture, 'backdrop', 0, 0, 1080, 1600);
  const speaker = put(picture, 'speaker', -300, -200, 200, 200);
  const paper = put(picture, 'bubble', 0, 0, 370, 136);
  const bubble = paper.addComponent(SpeechBubble);
  bubble.speaker = speaker;
  const speak = async () => {
    // Switching off and on makes the bubble choose its place anew; left on, it would keep its old
    // distance to the speaker.
    paper.active = false;
    paper.active = true;
    await loop.step();
  };
  const hides = ({ worldBox }: Node) => paper.worldBox.intersects(worldBox);

  await speak();
  // The speaker's top is at -200 + 100 = -100, so the lower edge of the bubble is 20 above it.
  expect(paper.worldBox.y, 'right above the head').toBeCloseTo(-80);
  // Covers y from -50 to 50 above the head, right where the bubble has just stood.
  const switches = put(picture, 'switch', -250, 0, 100, 100);
  switches.addComponent(Sprite);
  switches.on('touch-start', () => undefined);
  await speak();
  expect([hides(switches), hides(speaker)]).toEqual([false, false]);
  const cake = put(picture, 'cake', -290, -12, 240, 120);
  cake.addComponent(Topic);
  await speak();
  expect([hides(cake), hides(speaker)], 'keeps off what is talked about').toEqual([false, false]);
  cake.active = false;
  await speak();
  // Laid exactly under the bubble, so the two overlap unless the new line makes it move within a
  // single step.
  cake.position = paper.position;
  cake.active = true;
  put(paper, 'words', 0, 0, 300, 80).addComponent(Label).text = '…';
  await loop.step();
  expect(hides(cake), 'a new line is at its place at once').toBe(false);
  cake.active = false;
  await speak();

  const { x, y } = paper;
  // Something in the way no longer matters once the bubble stands: only the speaker's 30 to the
  // right may show in its position.
  switches.setPosition(x, y);
  speaker.x += 30;
  await loop.step();
  expect(paper.position, 'follows the speaker alone').toEqual({ x: x + 30, y });

  // The speaker's top is now at 800, the upper edge of the picture, so there is no room left above
  // the head.
  speaker.setPosition(-440, 700);
  await speak();
  expect(hides(speaker), 'where the picture ends above the head').toBe(false);
  expect(picture.worldBox.contains({ x: paper.worldBox.x, y: paper.worldBox.y + paper.height })).toBe(true);
});

it('lets whoever is cut short go on with what he did', async () => {
  const game = await Game.start();
  await game.open(sixOnTheDot.row);
  await game.play([tap('火锅')]);
  await game.tick(0.5);
  expect(game.find('老板')!.findComponent<Skeleton>('Skeleton')!.current).toBe('说话-angry');
  expect(game.find('node22')!.findComponent<Skeleton>('Skeleton')!.current).toBe('跑');
});
