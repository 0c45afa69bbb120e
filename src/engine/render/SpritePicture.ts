import type { Sprite } from '../widgets/Sprite';
import type { Picture } from './Picture';
import { Quad } from './placed';
import { textureOf } from './textures';

/** A sprite's picture, stretched to its node's size. */
export class SpritePicture implements Picture {
  readonly object: Quad;

  constructor(readonly component: Sprite) {
    this.object = new Quad(component.node);
  }

  update(): void {
    const { object, component } = this;
    const { frame, node } = component;
    object.visible = frame !== null;
    if (!frame) return;
    object.texture = textureOf(frame);
    object.anchor.set(node.anchorX, 1 - node.anchorY);
    object.tint = node.color;
    object.stretchX = node.width / frame.width;
    object.stretchY = node.height / frame.height;
  }
}
