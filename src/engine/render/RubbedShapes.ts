import { Rectangle, Sprite } from 'pixi.js';
import { boundsOf, type Drawing, type Form, type Shape } from '../widgets/Drawing';
import { Painting } from './Painting';

/** Units by which the canvas grows, so that a finger seldom leaves it. */
const TILE = 128;
const MOST_PIXELS = 1024;

/**
 * The shapes of a mask as one picture. A finger that rubs adds hundreds, one over the other: each is painted once, and
 * drawing costs the same however many there are.
 */
export class RubbedShapes extends Sprite {
  private readonly painting = new Painting();
  private shapes: readonly Shape[] = [];
  private painted = 0;
  /** What the canvas shows, in the node's units with y down. */
  private area: Rectangle | null = null;

  constructor() {
    super();
    this.texture = this.painting.texture;
  }

  follow({ shapes }: Drawing): void {
    if (shapes !== this.shapes) this.area = null;
    this.shapes = shapes;
    if (shapes.length > 0) this.makeRoom(shapes.slice(this.area ? this.painted : 0));
    else this.painting.clear(1, 1);
    if (this.area && this.painted === shapes.length) return;
    const { pen } = this.painting;
    for (; this.painted < shapes.length; this.painted++) paint(pen, shapes[this.painted]!.form);
    this.painting.show(new Rectangle(0, 0, this.area?.width, this.area?.height));
  }

  /** A canvas that has to grow begins anew. */
  private makeRoom(shapes: readonly Shape[]): void {
    const old = this.area;
    let area = old?.clone() ?? null;
    for (const { form } of shapes) {
      const { x, y, width, height } = boundsOf(form);
      const bounds = new Rectangle(x, -y - height, width, height).ceil(1 / TILE);
      area = area?.enlarge(bounds) ?? bounds;
    }
    if (!area || (old && area.width === old.width && area.height === old.height)) return;
    const density = Math.min(1, MOST_PIXELS / Math.max(area.width, area.height));
    this.painting.clear(area.width * density, area.height * density);
    this.painting.pen.setTransform(density, 0, 0, -density, -area.x * density, -area.y * density);
    this.position.copyFrom(area);
    this.area = area;
    this.painted = 0;
  }
}

function paint(pen: CanvasRenderingContext2D, form: Form): void {
  pen.beginPath();
  if (form.kind === 'ellipse') pen.ellipse(form.x, form.y, form.radiusX, form.radiusY, 0, 0, 2 * Math.PI);
  else if (form.kind === 'rect') pen.roundRect(form.x, form.y, form.width, form.height, form.radius);
  else for (const { x, y } of form.points) pen.lineTo(x, y);
  pen.fill();
}
