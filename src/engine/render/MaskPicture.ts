import { Container, Graphics, RenderContainer, STENCIL_MODES, type WebGLRenderer } from 'pixi.js';
import 'pixi.js/filters';
import { Change } from '../scene/changes';
import type { Mask } from '../widgets/Mask';
import { putInOrder } from './order';
import type { Picture } from './Picture';
import { RubbedShapes } from './RubbedShapes';

/** Cuts the box that it lies in to the mask's shape. */
export class MaskPicture implements Picture {
  /** Holds the shape at its place; it is never seen itself. */
  readonly object = new Container();
  private readonly stencil = new Stencil();
  private rubbed: RubbedShapes | null = null;

  constructor(readonly component: Mask) {
    this.object.on('removed', (box: Container) => (box.mask = null));
  }

  update(changes: number): void {
    if (changes === Change.look) return;
    const { shape, inverted, drawing } = this.component;
    const box = this.object.parent!;
    if (shape === 'drawing') {
      this.rubbed ??= new RubbedShapes();
      this.rubbed.follow(drawing);
      putInOrder(this.object, [this.rubbed]);
      box.setMask({ mask: this.rubbed, inverse: inverted, channel: 'alpha' });
    } else {
      this.stencil.follow(this.component);
      putInOrder(this.object, [this.stencil]);
      box.setMask({ mask: this.stencil, inverse: false });
    }
  }
}

/** Far more than any screen shows. */
const FAR = 100_000;

/** Boxes and ellipses cost next to nothing as a stencil; whole levels lie in one. */
class Stencil extends Container {
  private readonly shape = new Graphics();
  private readonly all = new Graphics().rect(-FAR, -FAR, 2 * FAR, 2 * FAR).fill(0);
  private readonly hole = new RenderContainer({ render: (renderer) => takeOut(renderer as WebGLRenderer) });

  follow({ shape, inverted, node }: Mask): void {
    const { width, height, anchorX, anchorY } = node;
    this.shape.clear();
    if (shape === 'box') this.shape.rect(-width * anchorX, height * (anchorY - 1), width, height);
    else this.shape.ellipse(width * (0.5 - anchorX), height * (anchorY - 0.5), width / 2, height / 2);
    this.shape.fill(0);
    putInOrder(this, inverted ? [this.all, this.hole, this.shape] : [this.shape]);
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
