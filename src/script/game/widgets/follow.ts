import type { Node, TouchEvent, Vec2 } from '#engine';

/** Where a node goes that moves with the finger, at any zoom. */
export function follow(node: Node, { delta }: TouchEvent): Vec2 {
  const scale = node.parent?.worldScale ?? { x: 1, y: 1 };
  return { x: node.x + delta.x / scale.x, y: node.y + delta.y / scale.y };
}
