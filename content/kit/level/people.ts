import { Label, Mask, Rect, Skeleton, Sprite, type ComponentClass, type Size, type Vec2 } from '#engine';
import type { ItemInteraction, TweenStep } from '../../../src/script/game/LvJson';
import type { Part } from '../node';
import { sound, step, wait } from './acts';
import type { Thing, Things } from './things';

// What people do when the story has no answer to what the player tries: they shake it off, and nothing else changes.

export const SHRUG = '摇一摇';
const shake = step({ type: 'shakeAni', value: { repeat: 1, angle: 6 }, time: 0.2 });
export const shrug = [sound('shrug', 0.5), shake, wait(0.2), shake];
export const shrugs = (who: string): TweenStep => ({ type: 'otherTween', node: who, value: SHRUG });

const componentsIn = (part: Part): ComponentClass[] => {
  if (!part) return [];
  if (!('kind' in part)) return part.flatMap(componentsIn);
  return part.kind === 'component' ? [part.type] : [...part.components, ...part.children].flatMap(componentsIn);
};

/** What a thing lies in, from the innermost. */
function holdersOf(things: Things, name: string): string[] {
  const holder = things[name]?.place.inside;
  return holder ? [holder, ...holdersOf(things, holder)] : [];
}

// Offered something

/** Who speaks for others, from a place over them, is not to be seen. */
const isSomebody = ({ figure, place, parts }: Thing) => figure || (place.voice && componentsIn(parts).includes(Sprite));

/**
 * Who can be offered things. The game only asks whether he himself is there: nobody in a room that may be closed, and
 * nobody who has yet to appear.
 */
export function receivers(things: Things, steps: readonly TweenStep[], { width, height }: Size): string[] {
  const changing = new Set(steps.flatMap(({ type, node }) => (type === 'active' && node ? [node] : [])));
  const mayClose = (room: string) => {
    const { place } = things[room]!;
    return place.hidden || changing.has(room) || (place.width === width && place.height === height);
  };
  const isUnseen = (name: string) => things[name]!.place.opacity === 0;
  return Object.keys(things).filter((name) => {
    const holders = holdersOf(things, name);
    return isSomebody(things[name]!) && !holders.some(mayClose) && ![name, ...holders].some(isUnseen);
  });
}

/** The last rules of an item that can be dropped somewhere: whoever gets it in vain shakes it off, and it goes home. */
export function refusals(things: Things, people: readonly string[], item: string, rules: readonly ItemInteraction[], ...home: TweenStep[]): ItemInteraction[] {
  if (!rules.some(({ interNode }) => interNode)) return [];
  const takesAll = (who: string) => {
    const places = [who, ...holdersOf(things, who)];
    return rules.some(({ interNode = '', moveNode, haveState = [], haveNoState = [] }) =>
      moveNode === who || (places.includes(interNode) && haveState.length + haveNoState.length === 0));
  };
  // Whoever stands in front is meant; nobody offers himself anything, whatever he wears.
  const asked = [...people].reverse().filter((who) => ![who, ...holdersOf(things, who)].includes(item) && !takesAll(who));
  return asked.map((who) => ({ interNode: who, haveState: [], interTween: [...home, shrugs(who)] }));
}

// Tapped

const MOVES = /^(move|jump|bezier)(By|To)$|^set(Pos|Parent)$/;
const LOOKS: readonly ComponentClass[] = [Sprite, Skeleton, Label, Mask];

/** Where things are at the start, in drawing order. Who lies may reach as far as he is long. */
function boxesIn(things: Things, holder?: string, from: Vec2 & { scale: number } = { x: 0, y: 0, scale: 1 }): [string, Rect][] {
  const inside = Object.entries(things).filter(([, { place }]) => place.inside === holder);
  const layers = inside.sort(([, a], [, b]) => (a.place.zIndex ?? 0) - (b.place.zIndex ?? 0));
  return layers.flatMap(([name, { place }]): [string, Rect][] => {
    const { x = 0, y = 0, angle, anchorX = 0.5, anchorY = 0.5 } = place;
    const at = { x: from.x + x * from.scale, y: from.y + y * from.scale, scale: from.scale * (place.scale ?? 1) };
    const [width, height] = [place.width ?? 0, place.height ?? 0].map((size, _, all) => (angle ? Math.max(...all) : size) * at.scale) as [number, number];
    return [[name, new Rect(at.x - width * anchorX, at.y - height * anchorY, width, height)], ...boxesIn(things, name, at)];
  });
}

/**
 * Who can be tapped beside what the story lets the player touch. The topmost one alone hears a touch: nothing of that lies
 * in him or behind him, nor comes there.
 */
export function bystanders(things: Things, touched: ReadonlySet<string>, steps: readonly TweenStep[]): string[] {
  const moving = new Set(steps.flatMap(({ type, node, value }) => (node && MOVES.test(type) && value !== 'initPos' ? [node] : [])));
  const moves = (name: string) => [name, ...holdersOf(things, name)].some((each) => moving.has(each));
  const isTouched = (name: string) => touched.has(name) || componentsIn(things[name]!.parts).some((type) => !LOOKS.includes(type));
  const boxes = boxesIn(things);
  return boxes.flatMap(([who, box], i) => {
    if (!things[who]!.figure || isTouched(who) || moves(who)) return [];
    const isInWay = ([other, its]: [string, Rect], n: number) => {
      if (!isTouched(other)) return false;
      const isTogether = holdersOf(things, other).includes(who) || holdersOf(things, who).includes(other);
      return isTogether || (n < i && (moves(other) || its.intersects(box)));
    };
    return boxes.some(isInWay) ? [] : [who];
  });
}
