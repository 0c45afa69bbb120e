import { tween, type Node, type Vec2 } from '#engine';

/** Where something stands when it has come up to the viewer. */
export interface Near extends Vec2 {
  scale: number;
}

export const NEAR: Near = { x: -8, y: -90, scale: 1.17 };

/** Something far away appears and comes nearer; when it is there it is gone, and waits for its next time where it was. */
export function approach(node: Node, seconds: number, near: Near, arrived: () => void): void {
  const { x, y, scaleX, scaleY } = node;
  node.active = true;
  tween(node)
    .to(seconds, { x: near.x, y: near.y, scaleX: near.scale, scaleY: near.scale })
    .call(() => {
      node.active = false;
      Object.assign(node, { x, y, scaleX, scaleY });
      arrived();
    })
    .start();
}
