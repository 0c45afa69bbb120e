/*
 * Picks a picture by the component's class and supplies the one for drawn graphics, which on
 * update passes the component's current drawing and its node's colour to one lasting display
 * object.
 */
import { Figure } from '../animation/Figure';
import type { Component } from '../scene/Component';
import { Graphics } from '../widgets/Graphics';
import { Label } from '../widgets/Label';
import { Mask } from '../widgets/Mask';
import { Sprite } from '../widgets/Sprite';
import { DrawnShapes } from './DrawnShapes';
import { FigurePicture } from './FigurePicture';
import { LabelPicture } from './LabelPicture';
import { MaskPicture } from './MaskPicture';
import type { Picture } from './Picture';
import { SpritePicture } from './SpritePicture';

/** What the component draws; null for one that draws nothing. */
export function pictureOf(component: Component): Picture | null {
  // The first match wins, and `instanceof` accepts subclasses too: a class derived from `Sprite`
  // gets this picture unless it is tested for earlier.
  if (component instanceof Sprite) return new SpritePicture(component);
  if (component instanceof Label) return new LabelPicture(component);
  if (component instanceof Figure) return new FigurePicture(component);
  if (component instanceof Mask) return new MaskPicture(component);
  if (component instanceof Graphics) return new GraphicsPicture(component);
  return null;
}

class GraphicsPicture implements Picture {
  readonly object = new DrawnShapes();

  constructor(readonly component: Graphics) {}

  update(): void {
    this.object.follow(this.component.drawing);
    // White, a new node's colour, leaves the shapes' own colours unchanged.
    this.object.tint = this.component.node.color;
  }
}
