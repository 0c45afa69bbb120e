import { expect, it } from 'vitest';
import { Node, scene, type Skeleton } from '#engine';
import { tap } from '../../content/kit/level';
import sixOnTheDot from '../../content/levels/18_77';
import { SpeechBubble } from '../../src/script/game/widgets/SpeechBubble';
import { Game } from '../harness/Game';

const put = (parent: Node, name: string, x: number, y: number, width: number, height: number) => {
  const node = new Node(name);
  node.setPosition(x, y);
  node.width = width;
  node.height = height;
  node.parent = parent;
  return node;
};

it('rises over what it would hide, and no higher than needed', () => {
  const picture = put(scene, 'picture', 0, 0, 1080, 1600);
  put(picture, 'backdrop', 0, 0, 1080, 1600);
  const speaker = put(picture, 'speaker', -300, -200, 200, 400);
  const paper = put(picture, 'bubble', 0, 0, 370, 160);
  const spokenAt = () => {
    paper.active = false;
    paper.active = true;
    return paper.y - paper.height / 2;
  };
  const bubble = paper.addComponent(SpeechBubble);
  bubble.speaker = speaker;

  expect(spokenAt()).toBeCloseTo(4);
  const clock = put(picture, 'clock', -200, 60, 100, 100);
  expect(spokenAt()).toBeGreaterThanOrEqual(clock.y + 40);
  clock.active = false;
  expect(spokenAt()).toBeCloseTo(4);

  speaker.setPosition(-300, 620);
  expect(spokenAt() + paper.height, 'under the chin, where the picture ends above the head').toBeLessThanOrEqual(420);
});

it('lets whoever is cut short go on with what he did', async () => {
  const game = await Game.start();
  await game.open(sixOnTheDot.row);
  await game.play([tap('火锅')]);
  await game.tick(0.5);
  expect(game.find('老板')!.findComponent<Skeleton>('Skeleton')!.current).toBe('说话-angry');
  expect(game.find('node22')!.findComponent<Skeleton>('Skeleton')!.current).toBe('跑');
});
