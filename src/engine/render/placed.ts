import 'pixi.js/filters';
import { AlphaFilter, Container, Sprite, type Matrix } from 'pixi.js';
import { DEGREE } from '../math';
import type { Node } from '../scene/Node';

// Pixi would work out an object's matrix from a dozen numbers of its own. These read it off their node when Pixi asks,
// which keeps a scene full of moving pictures as fast as one that is written for Pixi.

/** Holds a node's pictures and what lies in it. */
export class Box extends Container {
  private veil: AlphaFilter | null = null;

  constructor(private readonly node: Node) {
    super();
  }

  override updateLocalTransform(): void {
    readPlace(this.localTransform, this.node, 1, 1);
  }

  /** All of it pales as one picture. If each part did, people who fade away would show what is under their clothes. */
  fade(alpha: number): void {
    if (this.veil && alpha < 1) {
      this.veil.alpha = alpha;
    } else if (this.veil || alpha < 1) {
      this.veil = alpha < 1 ? new AlphaFilter({ alpha, resolution: 'inherit', antialias: 'inherit' }) : null;
      this.filters = this.veil ? [this.veil] : [];
    }
  }
}

/** A picture or text. */
export class Quad extends Sprite {
  /** The node whose place it takes; null in a node's box. */
  standsFor: Node | null = null;
  /** From the texture's size to the one on the node. */
  stretchX = 1;
  stretchY = 1;

  override updateLocalTransform(): void {
    const { localTransform, standsFor, stretchX, stretchY } = this;
    if (standsFor) readPlace(localTransform, standsFor, stretchX, stretchY);
    else localTransform.set(stretchX, 0, 0, stretchY, 0, 0);
  }
}

function readPlace(matrix: Matrix, node: Node, stretchX: number, stretchY: number): void {
  const angle = node.angle * DEGREE;
  const cos = Math.cos(angle);
  const sin = Math.sin(angle);
  const scaleX = node.scaleX * node.squeeze * stretchX;
  const scaleY = node.scaleY * node.squeeze * stretchY;
  // Pixi's y points down.
  matrix.set(cos * scaleX, -sin * scaleX, sin * scaleY, cos * scaleY, node.x, -node.y);
}
