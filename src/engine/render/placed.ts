import { Container, Sprite } from 'pixi.js';
import type { Node } from '../scene/Node';

// Pixi would work out an object's matrix from a dozen numbers of its own. A node's is written at once instead, which
// keeps a scene full of moving pictures as fast as one that is written for Pixi.

/** Holds a node's pictures and what lies in it. */
export class Box extends Container {
  override updateLocalTransform(): void {}
}

/** A picture or text: in the box of its node, or in place of one. */
export class Quad extends Sprite {
  /** From the texture's size to the one on the node. */
  stretchX = 1;
  stretchY = 1;

  override updateLocalTransform(): void {}
}

const RADIANS = Math.PI / 180;

export function placeLike(object: Box | Quad, node: Node, stretchX = 1, stretchY = 1): void {
  const angle = node.angle * RADIANS;
  const cos = Math.cos(angle);
  const sin = Math.sin(angle);
  const scaleX = node.scaleX * node.squeeze * stretchX;
  const scaleY = node.scaleY * node.squeeze * stretchY;
  // Pixi's y points down.
  place(object, cos * scaleX, -sin * scaleX, sin * scaleY, cos * scaleY, node.x, -node.y);
}

/** Sets the object's matrix: a c x / b d y. */
export function place(object: Box | Quad, a: number, b: number, c: number, d: number, x: number, y: number): void {
  object.localTransform.set(a, b, c, d, x, y);
  object._onUpdate();
}
