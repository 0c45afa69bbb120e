import type { Vec2 } from '../math';
import { onNodeHidden } from '../scene/life';
import type { Node } from '../scene/Node';
import { scene } from '../scene/scene';
import type { TouchType } from './Listeners';
import { TouchEvent, type Finger, type Press } from './TouchEvent';

interface Touch extends Finger {
  start: Vec2;
  press: Press;
  /** The nodes that took the start; it is theirs until it ends, wherever the finger goes. */
  owners: Node[];
}

type Input =
  | { kind: 'down' | 'move' | 'up' | 'cancel'; id: number; location: Vec2 }
  | { kind: 'wheel'; location: Vec2; scroll: number };

/** Nobody holds a finger quite still: so far it may stray in a tap. */
export const TREMBLE = 8;

const waiting: Input[] = [];
const touches = new Map<number, Touch>();
/** Touches that ended on a held node: it hears of that when time goes on. */
let unheard: { touch: Touch; owner: Node }[] = [];

// A node that is hidden or destroyed in mid-touch gets nothing more of it.
onNodeHidden((node) => {
  for (const touch of touches.values()) touch.owners = touch.owners.filter((owner) => owner !== node);
});

/** What the player's fingers and mouse do, in the scene's units. It takes effect in the next step. */
export const fingers = {
  down(id: number, location: Vec2): void {
    waiting.push({ kind: 'down', id, location });
  },
  move(id: number, location: Vec2): void {
    // Browsers report more moves than there are steps; the last place of a finger is enough.
    const last = waiting.at(-1);
    if (last?.kind === 'move' && last.id === id) last.location = location;
    else waiting.push({ kind: 'move', id, location });
  },
  up(id: number, location: Vec2): void {
    waiting.push({ kind: 'up', id, location });
  },
  cancel(id: number, location: Vec2): void {
    waiting.push({ kind: 'cancel', id, location });
  },
  isDown(id: number): boolean {
    return touches.has(id);
  },
  /** The wheel turned; up is positive. */
  wheel(location: Vec2, scroll: number): void {
    waiting.push({ kind: 'wheel', location, scroll });
  },
};

export function handleTouches(): void {
  const ended = unheard;
  unheard = ended.filter(({ owner }) => owner.isStill);
  for (const { touch, owner } of ended) {
    if (!owner.isStill && isAlive(owner)) dispatch(makeEvent('touch-cancel', touch, { x: 0, y: 0 }, owner));
  }
  // One by one: when a listener fails, those after it come with the next step.
  for (let input = waiting.shift(); input; input = waiting.shift()) {
    if (input.kind === 'wheel') turnWheel(input.location, input.scroll);
    else if (input.kind === 'down') begin(input.id, input.location);
    else if (input.kind === 'move') move(input.id, input.location);
    else end(input.id, input.location, input.kind === 'cancel');
  }
}

function begin(id: number, location: Vec2): void {
  if (touches.has(id)) end(id, location, true);
  const touch: Touch = { id, location, start: location, press: { scrolled: false }, owners: [] };
  touches.set(id, touch);
  for (const node of nodesUnder(location)) {
    // A node above one that already has the touch has heard of it on its way up.
    if (node.isStill || touch.owners.some((owner) => owner.isIn(node))) break;
    touch.owners.push(node);
    dispatch(makeEvent('touch-start', touch, { x: 0, y: 0 }, node));
    if (!node.letsThrough) break;
  }
}

function move(id: number, location: Vec2): void {
  const touch = touches.get(id);
  if (!touch) return;
  const delta = { x: location.x - touch.location.x, y: location.y - touch.location.y };
  if (delta.x === 0 && delta.y === 0) return;
  touch.location = location;
  for (const owner of touch.owners) {
    if (isAlive(owner) && !owner.isStill) dispatch(makeEvent('touch-move', touch, delta, owner));
  }
}

function end(id: number, location: Vec2, cancelled: boolean): void {
  const touch = touches.get(id);
  if (!touch) return;
  const delta = { x: location.x - touch.location.x, y: location.y - touch.location.y };
  touch.location = location;
  touches.delete(id);
  for (const owner of touch.owners) {
    if (!isAlive(owner)) continue;
    if (owner.isStill) {
      unheard.push({ touch, owner });
      continue;
    }
    const inside = !cancelled && (isOn(owner, location) || isSteady(touch));
    dispatch(makeEvent(inside ? 'touch-end' : 'touch-cancel', touch, delta, owner));
  }
}

function turnWheel(location: Vec2, scroll: number): void {
  const node = nodeAt(location);
  if (!node || node.isStill) return;
  dispatch(new TouchEvent('wheel', -1, location, { x: 0, y: 0 }, location, [], node, { scrolled: false }, scroll));
}

function makeEvent(type: TouchType, touch: Touch, delta: Vec2, target: Node): TouchEvent {
  const all = [...touches.values()].map(({ id, location }) => ({ id, location }));
  return new TouchEvent(type, touch.id, touch.location, delta, touch.start, all, target, touch.press);
}

/** From the root down to the target, then the target's own listeners, then up again. */
function dispatch(event: TouchEvent): void {
  const path: Node[] = [];
  for (let node: Node | null = event.target; node; node = node.parent) path.push(node);
  for (const node of [...path].reverse()) {
    if (isAlive(node)) node.emit(event, true);
    if (event.stopped) return;
  }
  for (const node of path) {
    if (isAlive(node)) node.emit(event);
    if (event.stopped || node.blocksTouches) return;
  }
}

function isAlive(node: Node): boolean {
  return node.isValid && node.shown;
}

/** Whatever a finger pressed is still under it as long as it has hardly moved, though the picture may have. */
function isSteady({ start, location }: Touch): boolean {
  return Math.hypot(location.x - start.x, location.y - start.y) <= TREMBLE;
}

function isOn(node: Node, location: Vec2): boolean {
  return node.width > 0 && node.height > 0 && node.box.contains(node.toLocal(location));
}

/** The nodes that take touches at that place, the topmost first. */
function* nodesUnder(location: Vec2, node: Node = scene): Generator<Node> {
  if (!node.isValid || !node.active) return;
  if (node.clip && !node.clip(node.toLocal(location))) return;
  for (const child of [...node.childrenInDrawingOrder()].reverse()) yield* nodesUnder(location, child);
  if ((node.touches.any || node.blocksTouches) && isOn(node, location)) yield node;
}

/** What would take a touch at that place. */
export function nodeAt(location: Vec2): Node | null {
  for (const node of nodesUnder(location)) if (!node.letsThrough) return node;
  return null;
}
