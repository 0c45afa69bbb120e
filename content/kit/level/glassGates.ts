import { Layout } from '#engine';
import { icon, type IconName } from '../../art/icons';
import { button } from '../../art/panels';
import { glassGate } from '../../art/props';
import type { Picture } from '../assets';
import { component, node, type NodeProps, type NodeSource, type Part } from '../node';
import { label, sprite } from '../widgets';
import { finish, hide, moveTo, show, sound } from './acts';
import { fitted } from './slots';
import { area, prop, thing, type Thing } from './things';
import { freely, onPress, onTap } from './touches';

/** What a window that comes up offers on one side. */
export type Option = readonly [words: string, picture: IconName | Picture];

/** The pane between the two is 620 wide. */
export const gateFrame = (colour: string): Part => node('门框', { y: -90 }, sprite(glassGate({ width: 620, height: 520, colour })));

/** What comes by itself begins with the player's first tap, wherever that is. */
export const readyGo = (word = 'PlayGame') => ({
  things: {
    开始: area(
      { width: 750, height: 1250, hidden: true, zIndex: 30 },
      node('按钮', { y: -500, color: 0xffffff }, sprite(button({ width: 330, height: 118, colour: '#43c94b' })), node('字', { y: 7 }, label('开始！', { size: 56, outline: { color: 0x1f7a30, width: 8 } }))),
    ),
  },
  touches: { 开始: onTap(sound('bell'), hide('开始'), finish(word)) },
  /** Before all lines: who knows the game need not hear them. */
  waits: show('开始'),
});

/** One mistake spoils the end, though the game goes on until the next one: the only heart is broken first, then gone. */
export const onlyHeart = (y: number) => {
  const place = { x: -310, y, width: 84 };
  return { 血条1: prop(icon('broken-heart'), place), 血条2: prop(icon('red-heart'), place) };
};

/** One side of a window: its name may tell what it stands for. */
export function offer(name: string, [words, picture]: Option, { x = 0, ...place }: NodeProps = {}, ...parts: Part[]): NodeSource {
  const drawn = typeof picture === 'string' ? icon(picture) : picture;
  return node(
    name,
    { x, width: 280, height: 420, ...place },
    node('picture', { y: 12, ...fitted(drawn, 160) }, sprite(drawn)),
    node('words', { y: 126, color: 0x2c3a66 }, label(words, { size: 46, outline: { color: 0xffffff, width: 8 } })),
    parts,
  );
}

/** Both sides, in a frame of their own where windows do not share one. */
export const choice = (name: string, [left, right]: readonly [Option, Option], frame?: Part): NodeSource =>
  node(name, { active: false }, frame, offer(`${name}左`, left, { x: -152 }), offer(`${name}右`, right, { x: 152 }));

/** A tap on either half of the picture sends somebody there. */
export const halves = <const N extends string>(who: N, y: number) => {
  const to = (x: number) => freely(onPress(sound('steps', 0.5), moveTo(who, { x, y }, 0.2)));
  return {
    things: { 左路: area({ x: -187, width: 376, height: 1250 }), 右路: area({ x: 187, width: 374, height: 1250 }) },
    touches: { 左路: to(-170), 右路: to(170) },
  };
};

/** Three lanes, and somebody who runs in the one that is tapped. */
export const threeLanes = <const N extends string>(who: N, y: number) => {
  const lane = (x: number) => freely(onPress(sound('steps', 0.4), moveTo(who, { x, y }, 0.15)));
  const strip = (x: number) => area({ x, width: 250, height: 1250 });
  return {
    names: ['左道', '中道', '右道'] as const,
    things: { 左道: strip(-250), 中道: strip(0), 右道: strip(250) },
    touches: { 左道: lane(-220), 中道: lane(0), 右道: lane(220) },
  };
};

/** A frame on the window itself, for pairs that change sides. */
export const pane = (colour: string) => sprite(glassGate({ width: 620, height: 520, colour }));

/** A tap lets two people change places. */
export const swaps = freely(onPress(sound('whoosh', 0.4), finish('滑动')));

/** The window that comes up to them, each time with another pair of things; some lie the other way round. */
export const pairWindow = (
  colour: string,
  [left, right]: readonly [string, string],
  pairs: readonly (readonly [Option, Option])[],
  turned: readonly number[] = [],
): Thing =>
  thing(
    { scale: 0.5, hidden: true },
    pane(colour),
    pairs.map(([one, other], i) => {
      const isTurned = turned.includes(i + 1);
      return isTurned ? forBoth(i + 1, [right, left], [other, one]) : forBoth(i + 1, [left, right], [one, other]);
    }),
  );

/** One thing for each of two people: their names tell whose they are. */
export const forBoth = (window: number, whose: readonly [string, string], [one, other]: readonly [Option, Option]): NodeSource =>
  node(
    `${window}`,
    { y: 60, width: 580, height: 420, active: false },
    component(Layout, { spacing: 24 }),
    offer(`${whose[0]}${window}`, one),
    offer(`${whose[1]}${window}`, other),
  );
