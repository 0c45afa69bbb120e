import { Container, Sprite, type Matrix } from 'pixi.js';
import type { Node } from '../scene/Node';

// Pixi asks each object that has changed for its matrix when it draws. These two read it off their node then, which
// costs a scene full of moving pictures half of what copying every number into Pixi's own fields would.

const RADIANS = Math.PI / 180;

function place(matrix: Matrix, node: Node, stretchX: number, stretchY: number): void {
  const angle = node.angle * RADIANS;
  const cos = Math.cos(angle);
  const sin = Math.sin(angle);
  const scaleX = node.scaleX * node.squeeze * stretchX;
  const scaleY = node.scaleY * node.squeeze * stretchY;
  // Pixi's y points down.
  matrix.set(cos * scaleX, -sin * scaleX, sin * scaleY, cos * scaleY, node.x, -node.y);
}

/** Holds a node's pictures and what lies in it. */
export class Box extends Container {
  constructor(private readonly node: Node) {
    super();
  }

  override updateLocalTransform(): void {
    place(this.localTransform, this.node, 1, 1);
  }

  moved(): void {
    this._onUpdate();
  }
}

/** A picture or text on a node. */
export class Quad extends Sprite {
  /** It is all that its node shows, so it stands for the node itself; else it lies in the node's box. */
  standsForNode = false;
  /** From the texture's size to the one on the node. */
  stretchX = 1;
  stretchY = 1;

  constructor(private readonly node: Node) {
    super();
  }

  override updateLocalTransform(): void {
    if (this.standsForNode) place(this.localTransform, this.node, this.stretchX, this.stretchY);
    else this.localTransform.set(this.stretchX, 0, 0, this.stretchY, 0, 0);
  }

  moved(): void {
    this._onUpdate();
  }
}
