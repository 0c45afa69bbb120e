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
  readonly object = new Container();
  private readonly limbs: Limb[] = [];

  constructor(readonly component: Figure) {}

  update(): void {
    const { object, limbs, component } = this;
    const { pictures, node } = component;
    while (limbs.length < pictures.length) limbs.push(object.addChild(new Limb()));
    limbs.forEach((limb, i) => limb.show(pictures[i], node.color));
  }
}

class Limb extends Sprite {
  private posed: PosedPicture | undefined;

  constructor() {
    super({ anchor: 0.5 });
  }

  show(posed: PosedPicture | undefined, tint: number): void {
    this.posed = posed;
    this.visible = posed !== undefined;
    if (!posed) return;
    this.texture = textureOf(posed.frame);
    this.tint = tint === 0xffffff ? posed.color : multiply(posed.color, tint);
    this.alpha = posed.alpha;
    this.blendMode = BLENDS[posed.blend];
    this._onUpdate();
  }

  override updateLocalTransform(): void {
    const { posed } = this;
    // Pixi's y points down.
    if (posed) this.localTransform.set(posed.a, -posed.c, -posed.b, posed.d, posed.x, -posed.y);
  }
}

function multiply(one: number, other: number): number {
  const part = (shift: number) => Math.round((((one >> shift) & 255) * ((other >> shift) & 255)) / 255) << shift;
  return part(16) | part(8) | part(0);
}
