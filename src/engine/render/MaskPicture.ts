import { Container, Graphics, RenderContainer, STENCIL_MODES, type WebGLRenderer } from 'pixi.js';
import { Change } from '../scene/changes';
import type { Mask } from '../widgets/Mask';
import { putInOrder } from './order';
import type { Picture } from './Picture';
import { RubbedShapes } from './RubbedShapes';

/** Far more than any screen shows. */
const FAR = 100_000;

/** The shape of a mask. It is drawn into the stencil, and the node's box is cut to it. */
export class MaskPicture implements Picture {
  readonly object = new Container();
  private readonly shape = new Graphics();
  private rubbed: RubbedShapes | null = null;
  private readonly all = new Graphics().rect(-FAR, -FAR, 2 * FAR, 2 * FAR).fill(0);
  private readonly hole = new RenderContainer({ render: (renderer) => takeOut(renderer as WebGLRenderer) });

  constructor(readonly component: Mask) {}

  update(changes: number): void {
    if (!(changes & (Change.size | Change.drawing))) return;
    const shape = this.follow(this.component);
    putInOrder(this.object, this.component.inverted ? [this.all, this.hole, shape] : [shape]);
  }

  private follow({ shape, drawing, node }: Mask): Container {
    if (shape === 'drawing') {
      this.rubbed ??= new RubbedShapes();
      this.rubbed.follow(drawing);
      return this.rubbed;
    }
    const { width, height, anchorX, anchorY } = node;
    this.shape.clear();
    if (shape === 'box') this.shape.rect(-width * anchorX, height * (anchorY - 1), width, height);
    else this.shape.ellipse(width * (0.5 - anchorX), height * (anchorY - 0.5), width / 2, height / 2);
    return this.shape.fill(0);
  }
}

/**
 * An inverted mask is all there is without the shape. Pixi has just drawn all there is into the stencil: what follows
 * is taken out of it. (Its own inverted masks let through what the masks around them cut off.)
 */
function takeOut({ renderTarget, stencil }: WebGLRenderer): void {
  const { stencilMode, stencilReference } = renderTarget.getGpuRenderTarget(renderTarget.renderTarget);
  // When Pixi takes the mask off again it draws all this once more, and then nothing is left to take out.
  if (stencilMode !== STENCIL_MODES.RENDERING_MASK_ADD) return;
  stencil.setStencilMode(STENCIL_MODES.RENDERING_MASK_REMOVE, stencilReference + 1);
}
