/*
 * Turns movement steps into tweens on the item's node. Most entries describe only the change and
 * leave it to `move` to decide whether the list gets a tween to wait for or the change happens
 * now. `placeOf` turns names into coordinates, for `moveTo` here and for the setters.
 */
import { tween, type Tween, type Vec2 } from '#engine';
import { Tools } from '#script/common/Tools';
import type { LvItem } from '../LvItem';
import type { StepValues } from '../LvJson';
import type { Performers } from '.';

type Moves = 'delay' | Extract<keyof StepValues, `${string}${'By' | 'To'}`>;

type EasedPoint = StepValues['moveBy'];

const easeOf = (value: { easing?: string } | undefined) => value?.easing ?? 'smooth';
/**
 * A missing coordinate counts as 0: no shift in `moveBy`, but the parent's origin in `moveTo`.
 */
const pointOf = (value: EasedPoint | undefined): Vec2 => ({ x: value?.x ?? 0, y: value?.y ?? 0 });

/** A movement without time is done at once. */
function move(item: LvItem, time: number | undefined, build: (tween: Tween, time: number) => Tween): Tween {
  // A time of 0 is treated like none. The built tween is completed here and an empty one returned,
  // so the list has nothing left to run for this step.
  const movement = build(tween(item.node), time ?? 0);
  if (time) return movement;
  movement.complete();
  return tween(item.node);
}

/** The place of another node, seen from the item's parent. */
export function placeOf(item: LvItem, name: string): Vec2 | null {
  // Tested before the node names, so a node called "initPos" cannot be reached by its name.
  if (name === 'initPos') return item.initPos;
  const target = item.level?.getNodeForName(name);
  return target && item.node.parent ? Tools.getToNodePosForNode(target, item.node.parent) : null;
}

/**
 * A string names a place, and anything else is read as a point with its own easing. Places of
 * other nodes are approached linearly, the initial place smoothly.
 */
function moveTo(item: LvItem, value: StepValues['moveTo'] | undefined, time?: number): Tween | void {
  if (typeof value !== 'string') return move(item, time, (t, s) => t.to(s, pointOf(value), easeOf(value)));
  // Looked up once, when the step is performed: a target that moves later is not followed. Without
  // a place the item stays where it is and the step takes no time.
  const place = placeOf(item, value);
  const ease = value === 'initPos' ? 'smooth' : 'linear';
  return place ? move(item, time, (t, s) => t.to(s, place, ease)) : undefined;
}

/** Steps that take their `time`. */
export const getNodeTween: Performers<Moves> = {
  // Text such as "0.5" counts as a number; what cannot be read as one gives no delay.
  delay: (item, { value }) => tween(item.node).delay(Number(value) || 0),
  moveBy: (item, { value, time }) => move(item, time, (t, s) => t.by(s, pointOf(value), easeOf(value))),
  moveTo: (item, { value, time }) => moveTo(item, value, time),
  rotateTo: (item, { value, time }) => move(item, time, (t, s) => t.to(s, { angle: value }, 'smooth')),
  rotateBy: (item, { value, time }) => move(item, time, (t, s) => t.by(s, { angle: value }, 'smooth')),
  jumpBy: (item, { value, time }) =>
    move(item, time, (t, s) => t.jumpBy(s, { ...pointOf(value), height: value?.height ?? 0, jumps: value?.jumps })),
  jumpTo: (item, { value, time }) =>
    move(item, time, (t, s) => t.jumpTo(s, { ...pointOf(value), height: value?.height ?? 0, jumps: value?.jumps })),
  fadeTo: (item, { value, time }) => move(item, time, (t, s) => t.to(s, { opacity: value })),
  scaleTo: (item, { value, time }) =>
    move(item, time, (t, s) => t.to(s, { scaleX: value?.x, scaleY: value?.y }, easeOf(value))),
  scaleBy: (item, { value, time }) =>
    move(item, time, (t, s) => t.by(s, { scaleX: value?.x, scaleY: value?.y }, easeOf(value))),
  // A curve has no default points, so without a value there is no movement.
  bezierBy: (item, { value, time }) => (value ? move(item, time, (t, s) => t.bezierBy(s, value)) : undefined),
  bezierTo: (item, { value, time }) => (value ? move(item, time, (t, s) => t.bezierTo(s, value)) : undefined),
  sizeBy: (item, { value, time }) =>
    move(item, time, (t, s) => t.by(s, { width: value?.width, height: value?.height }, easeOf(value))),
  sizeTo: (item, { value, time }) =>
    move(item, time, (t, s) => t.to(s, { width: value?.width, height: value?.height }, easeOf(value))),
};
