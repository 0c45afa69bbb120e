/*
 * Sends fingers at boxes in the scene and compares which node hears what, and in which order.
 * `box` makes a square centred on its position, so a size of 100 reaches 50 to either side;
 * `hears` makes a node log its touches. `touch` passes one finger action on and turns the loop
 * once, so it has been dealt with before the next. Scene and log are emptied before each test.
 */
import { beforeEach, expect, it } from 'vitest';
import { fingers, loop, Node, scene, type TouchType } from '#engine';

const TYPES: TouchType[] = ['touch-start', 'touch-move', 'touch-end', 'touch-cancel'];
let log: string[];

function box(name: string, parent: Node, x = 0, size = 100): Node {
  const node = new Node(name);
  node.setSize(size, size);
  node.x = x;
  node.parent = parent;
  return node;
}

function hears(node: Node): Node {
  // Cuts off 'touch-', so 'touch-start' is logged as 'start' behind the name.
  for (const type of TYPES) node.on(type, () => log.push(`${node.name} ${type.slice(6)}`));
  return node;
}

async function touch(action: 'down' | 'move' | 'up', x: number, y = 0, id = 1): Promise<void> {
  fingers[action](id, { x, y });
  await loop.step();
}

beforeEach(() => {
  for (const child of [...scene.children]) child.parent = null;
  log = [];
});

it('keeps a touch with the node that took it, through a new parent and under a blocker', async () => {
  const item = hears(box('item', scene));
  const elsewhere = box('elsewhere', scene, 0, 10);
  await touch('down', 0);
  item.moveTo(elsewhere);
  // Put on top after the touch began: it cannot take over the running touch, but it catches the
  // next one, which the item no longer hears.
  const cover = box('cover', scene, 0, 1000);
  cover.blocksTouches = true;
  await touch('move', 30);
  await touch('up', 40);
  await touch('down', 0);
  expect(log).toEqual(['item start', 'item move', 'item end']);
});

it('ends a touch outside the box as cancelled, and forgets it when the node is hidden', async () => {
  const item = hears(box('item', scene));
  await touch('down', 0);
  // One unit beyond the edge at 50, which makes it a cancel.
  await touch('up', 51);
  await touch('down', 0);
  item.active = false;
  // Shown again at once, yet the touch is gone for good: the release brings neither an end nor a
  // cancel.
  item.active = true;
  await touch('up', 0);
  expect(log).toEqual(['item start', 'item cancel', 'item start']);
});

it('ends on what it has pressed, though the picture moved away under a finger that keeps still', async () => {
  const item = hears(box('item', scene));
  await touch('down', 0);
  item.x = 300;
  // The item is far away by now, but the finger has moved only 3 units, so it still ends on what
  // it pressed.
  await touch('up', 3);
  expect(log).toEqual(['item start', 'item end']);
});

it('goes down to the target, then up, unless stopped; a pass-through layer sees it first', async () => {
  const root = hears(box('root', scene, 0, 500));
  // With `true` the listener hears the touch on its way down, before the item; the one added by
  // `hears` comes on the way up.
  root.on('touch-start', () => log.push('root first'), null, true);
  const item = hears(box('item', root));
  const layer = box('layer', scene, 0, 500);
  layer.letsThrough = true;
  layer.on('touch-start', () => log.push('layer'));
  await touch('down', 0);
  expect(log).toEqual(['layer', 'root first', 'item start', 'root start']);
  log = [];
  item.on('touch-end', (event) => event.stopPropagation());
  await touch('up', 0);
  expect(log).toEqual(['item end']);
});

it('finds the topmost node by size, order and clip, whatever its opacity', async () => {
  const lower = hears(box('lower', scene));
  const upper = hears(box('upper', scene));
  upper.opacity = 0;
  lower.zIndex = 1;
  await touch('down', 0);
  lower.zIndex = 0;
  // Each press has a finger id of its own, since none of them is lifted in between.
  await touch('down', 0, 0, 2);
  // A clip that refuses the point takes the upper box out of the search, and the touch falls to
  // the one below.
  upper.clip = () => false;
  await touch('down', 0, 0, 3);
  lower.scaleX = -1;
  lower.angle = 90;
  // The point lies within the box even when it is mirrored and turned by 90 degrees, so the search
  // has to undo both.
  await touch('down', 0, 40, 4);
  // On top but without any area, so it can never be hit.
  hears(box('flat', scene)).setSize(0, 0);
  await touch('down', 0, 0, 5);
  expect(log).toEqual(['lower start', 'upper start', 'lower start', 'lower start', 'lower start']);
});
