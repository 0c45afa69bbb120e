import type { Node, Vec2 } from '#engine';
import { Tools } from '#script/common/Tools';

/** How far each side of a picture is turned from pointing to the right. */
const SIDES = { down: 90, up: -90, left: 180 };

/** An arm or a rope reaches from its anchor to a finger, with that side of its picture. */
export function stretchTo(node: Node, finger: Vec2, side: keyof typeof SIDES): void {
  if (!node.parent) return;
  const goal = node.parent.toLocal(finger);
  const length = Tools.getDistance(node.position, goal);
  node.angle = Tools.getAngleForPos(node.position, goal) + SIDES[side];
  if (side === 'left') node.width = length / node.scaleX;
  else node.height = length / node.scaleY;
}
