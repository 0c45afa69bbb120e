/*
 * Opens a small level in which two people speak in turn, and notes frame by frame whose speech
 * bubble is shown. A touch that only shakes a flower must leave the opening alone, while one that
 * reaches a state must keep the second line from being heard.
 */
import { expect, it } from 'vitest';
import { icon } from '../content/art/icons';
import { room } from '../content/art/rooms';
import { level15, onTap, person, play, prop, reach, say, shake } from '../content/kit/level';
import { openLevel } from './harness/openLevel';

const level = level15(1, {
  name: '试一试',
  title: '试一试',
  hint: '…',
  room: room('bedroom'),
  things: {
    妈妈: person('mum', { x: 250 }),
    爸爸: person('uncle', { x: -250 }),
    花: prop(icon('tulip'), { x: -80, y: -400, width: 80 }),
    鱼: prop(icon('fish'), { x: 80, y: -400, width: 80 }),
  },
  start: [play('妈妈', '惊讶'), say('妈妈', '鱼呢？'), play('妈妈', '待机'), say('爸爸', '没看见！')],
  touches: { 花: onTap(shake('花')), 鱼: onTap(reach('鱼')) },
  states: { win: ['赢'], other: ['鱼'] },
  won: [],
  lost: [],
  roads: { win: [] },
});

it.each([
  ['waits', null, ['鱼呢？', '没看见！']],
  ['touches what only stirs', '花', ['鱼呢？', '没看见！']],
  ['acts', '鱼', ['鱼呢？']],
])('an opening is heard by a player who %s: %s, %j', async (_, touched, lines) => {
  const game = await openLevel(level);
  const { Figure, Label } = game.engine;
  const { SpeechBubble } = await import('../src/script/game/widgets/SpeechBubble');
  // A Set keeps the order of first entry and drops repeats, so a bubble shown for many frames
  // counts once and toEqual checks the order too.
  const heard = new Set<string>();
  const listen = async (seconds: number) => {
    for (let i = 0; i < seconds * 60; i++) {
      await game.tick();
      for (const { node } of game.engine.scene.findComponents(SpeechBubble)) if (node.shown) heard.add(node.findComponent(Label)!.text);
    }
  };
  await listen(0.1);
  if (touched) await game.tap(touched);
  await listen(4);
  expect([...heard]).toEqual(lines);
  // The opening gives 妈妈 the face 惊讶; she must lose it even where the second line is never heard.
  const faces = ['妈妈', '爸爸'].map((who) => game.find(who)!.findComponent(Figure)!.current);
  expect(faces, 'who has spoken is himself again').toEqual(['待机', '待机']);
});
