/*
 * Copies a sprite's frame, fill, grey flag and node measures onto one lasting quad, whose own
 * matrix code then applies the stretch set here.
 */
import type { Sprite } from '../widgets/Sprite';
import { PartTexture } from './PartTexture';
import type { Picture } from './Picture';
import { Quad } from './placed';
import { greyTextureOf, textureOf } from './textures';

/** A sprite's picture, stretched to its node's size. */
export class SpritePicture implements Picture {
  readonly object = new Quad();
  private part: PartTexture | null = null;

  constructor(readonly component: Sprite) {}

  update(): void {
    const { object, component } = this;
    const { frame, fill, grey, node } = component;
    object.visible = frame !== null;
    if (!frame) return;
    const whole = grey ? greyTextureOf(frame) : textureOf(frame);
    object.texture = fill ? (this.part ??= new PartTexture()).cut(whole, fill) : whole;
    // The node's anchor counts y from the bottom, Pixi's from the top: 0.25 becomes 0.75.
    object.anchor.set(node.anchorX, 1 - node.anchorY);
    object.tint = node.color;
    // A frame 100 wide on a node 150 wide gives 1.5.
    object.stretchX = node.width / frame.width;
    object.stretchY = node.height / frame.height;
  }
}
