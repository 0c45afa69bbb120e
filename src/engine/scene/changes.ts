import type { Node } from './Node';

/** What a node may have changed since it was last drawn (bits of `Node.dirty`). */
export const Change = {
  place: 1, // position, angle, scale
  look: 2, // opacity, colour
  size: 4, // size, anchor
  shown: 8, // active, parent, children, zIndex
  drawing: 16, // what its components draw
} as const;

let changed: Node[] = [];

export function noteChange(node: Node, bits: number): void {
  if (node.dirty === 0) changed.push(node);
  node.dirty |= bits;
}

/** Hands over the changed nodes; whoever takes them resets each node's `dirty`. */
export function takeChanges(): Node[] {
  const taken = changed;
  changed = [];
  return taken;
}
