import { Container, Graphics, RenderContainer, STENCIL_MODES, type WebGLRenderer } from 'pixi.js';
import type { Mask } from '../widgets/Mask';
import { DrawnShapes } from './DrawnShapes';
import { putInOrder } from './order';
import type { Picture } from './Picture';

/** Far more than any screen shows. */
const FAR = 100_000;

/** The shape of a mask. It is drawn into the stencil; the node's box is cut to it. */
export class MaskPicture implements Picture {
  readonly object = new Container();
  private readonly box = new Graphics();
  private readonly drawn = new DrawnShapes();
  private readonly all = new Graphics().rect(-FAR, -FAR, 2 * FAR, 2 * FAR).fill(0);
  private readonly hole = new RenderContainer({ render: (renderer) => cutOut(renderer as WebGLRenderer) });

  constructor(readonly component: Mask) {}

  update(): void {
    const { shape, inverted, drawing, node } = this.component;
    const { width, height, anchorX, anchorY } = node;
    if (shape === 'drawing') {
      this.drawn.follow(drawing);
    } else {
      this.box.clear();
      if (shape === 'box') this.box.rect(-width * anchorX, height * (anchorY - 1), width, height);
      else this.box.ellipse(width * (0.5 - anchorX), height * (anchorY - 0.5), width / 2, height / 2);
      this.box.fill(0);
    }
    const shapes = shape === 'drawing' ? this.drawn : this.box;
    putInOrder(this.object, inverted ? [this.all, this.hole, shapes] : [shapes]);
  }
}

/**
 * An inverted mask is all there is without the shapes. Pixi has just drawn all there is into the stencil: now take the
 * shapes out of it. (Its own inverted masks let through what the masks around them cut off.)
 */
function cutOut({ renderTarget, stencil }: WebGLRenderer): void {
  const { stencilMode, stencilReference } = renderTarget.getGpuRenderTarget(renderTarget.renderTarget);
  // When Pixi takes the mask off again it draws all this once more, and then nothing is left to take out.
  if (stencilMode !== STENCIL_MODES.RENDERING_MASK_ADD) return;
  stencil.setStencilMode(STENCIL_MODES.RENDERING_MASK_REMOVE, stencilReference + 1);
}
