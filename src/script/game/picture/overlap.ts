import { Rect, type Node } from '#engine';

/** Whether two active nodes meet: boxes of their scaled sizes around their anchors, whatever their rotation. */
export function nodesOverlap(a: Node | null, b: Node | null): boolean {
  return !!a && !!b && a.active && b.active && boxOf(a).intersects(boxOf(b));
}

function boxOf(node: Node): Rect {
  const scale = node.worldScale;
  return Rect.centred(node.toWorld(), Math.abs(node.width * scale.x), Math.abs(node.height * scale.y));
}
