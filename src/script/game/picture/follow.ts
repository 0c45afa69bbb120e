import type { Node, TouchEvent, Vec2 } from '#engine';

/** Where a node goes that moves with the finger, at any zoom. The picture below it then stays where it is. */
export function follow(node: Node, { delta, press }: TouchEvent): Vec2 {
  press.scrolled = true;
  const scale = node.parent?.worldScale ?? { x: 1, y: 1 };
  return { x: node.x + delta.x / scale.x, y: node.y + delta.y / scale.y };
}
