/*
 * Offers a fish to people who don't take it, and taps one who has no answer. Each must shake
 * briefly and come to rest, with the fish back home, no state reached and touches free again.
 * Last, a tap must get past a person to the window behind.
 */
import { expect, it } from 'vitest';
import type { Node } from '#engine';
import type { LevelPre_15 } from '#script/game/Game_15/LevelPre_15';
import { icon } from '../content/art/icons';
import { room } from '../content/art/rooms';
import { area, dropped, level15, onTap, person, prop, reach, say } from '../content/kit/level';
import { openLevel } from './harness/openLevel';

const level = level15(1, {
  name: '试一试',
  title: '试一试',
  hint: '…',
  room: room('bedroom'),
  things: {
    窗: area({ x: 250, width: 60, height: 60 }),
    妈妈: person('mum', { x: 250 }),
    爸爸: person('uncle', { x: -250 }),
    猫: person('cat', {}),
    还没来的: person('boy', { opacity: 0 }),
    鱼: prop(icon('fish'), { y: -400, width: 80 }),
    鱼里的: person('chicken', { inside: '鱼', size: 0.2 }),
  },
  touches: { 窗: onTap(reach('开窗')) },
  items: { 鱼: dropped('猫', { if: ['饿'] }, say('猫', '喵！')) },
  states: { win: ['饿'], other: ['开窗'] },
  won: [],
  lost: [],
  roads: { win: [] },
});

it('shakes off what people do not want, and a tap that they have no answer to', async () => {
  const game = await openLevel(level);
  const [fish, cat, dad] = ['鱼', '猫', '爸爸'].map((name) => game.find(name)!) as [Node, Node, Node];
  const home = fish.position;
  const story = () => game.find('LevelPre_15')!.getComponent<LevelPre_15>('LevelPre_15')!.finishStateArr;
  const shakesOff = async (who: Node) => {
    // After 0.08 s the shake must be under way; 0.6 s later no trace of it may be left.
    await game.tick(0.08);
    expect(who.angle).not.toBe(0);
    await game.tick(0.6);
    expect([who.angle, fish.position, story(), game.find('BlockGameLayer')!.active]).toEqual([0, home, [], false]);
  };
  // The cat takes the fish only with 饿, which is never reached here, and 爸爸 isn't named for it at
  // all: both must refuse alike.
  for (const who of [cat, dad]) {
    await game.drag('鱼', who);
    await shakesOff(who);
  }
  await game.tap('爸爸');
  await shakesOff(dad);
  // The mother stands in front of it.
  await game.tap('窗');
  // The list holds 开窗 alone, so the earlier drags and the tap have added nothing.
  expect(story()).toEqual(['开窗']);
});
