/*
 * Shows a posed skeleton with a pool of Pixi sprites, one to each picture of the pose. Every
 * update lengthens the pool where needed, then copies texture, color, alpha, blend and a finished
 * matrix from each picture to the sprite at the same index.
 */
import { Container, Sprite, type BLEND_MODES } from 'pixi.js';
import type { Figure } from '../animation/Figure';
import type { PosedPicture } from '../animation/Slot';
import type { Picture } from './Picture';
import { textureOf } from './textures';

const BLENDS: Record<PosedPicture['blend'], BLEND_MODES> = {
  normal: 'normal',
  additive: 'add',
  multiply: 'multiply',
  screen: 'screen',
};

/** A skeleton's pictures, each on its bone. */
export class FigurePicture implements Picture {
  readonly object = new Container<Limb>();

  constructor(readonly component: Figure) {}

  update(): void {
    const { pictures, node } = this.component;
    const limbs = this.object.children;
    while (limbs.length < pictures.length) this.object.addChild(new Limb({ anchor: 0.5 }));
    // The pool never shrinks: a limb past the last picture gets undefined and is only hidden.
    limbs.forEach((limb, i) => show(limb, pictures[i], node.color));
  }
}

function show(limb: Limb, posed: PosedPicture | undefined, tint: number): void {
  limb.visible = posed !== undefined;
  if (!posed) return;
  limb.texture = textureOf(posed.frame);
  limb.tint = tint === 0xffffff ? posed.color : multiply(posed.color, tint);
  limb.alpha = posed.alpha;
  limb.blendMode = BLENDS[posed.blend];
  // Pixi's y points down.
  limb.localTransform.set(posed.a, -posed.c, -posed.b, posed.d, posed.x, -posed.y);
  limb._onUpdate();
}

/** Its bone sets its matrix. */
class Limb extends Sprite {
  /**
   * Pixi's own version would rebuild the matrix from position, scale and rotation and wipe out
   * what was set.
   */
  override updateLocalTransform(): void {}
}

function multiply(one: number, other: number): number {
  // Each channel counts as a part of 255: 128 times 128 gives 64.
  const part = (shift: number) => Math.round((((one >> shift) & 255) * ((other >> shift) & 255)) / 255) << shift;
  return part(16) | part(8) | part(0);
}
