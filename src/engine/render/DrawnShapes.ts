import { Container, Graphics } from 'pixi.js';
import type { Drawing, Shape } from '../widgets/Drawing';

/** Pixi builds a Graphics anew whenever a shape is added, so thousands of shapes are spread over many. */
const SHAPES_EACH = 64;

/** The shapes of a drawing. What was drawn before is not touched when more is added. */
export class DrawnShapes extends Container<Graphics> {
  private shapes: readonly Shape[] = [];
  private drawn = 0;

  follow({ shapes }: Drawing): void {
    if (shapes !== this.shapes) this.wipe();
    this.shapes = shapes;
    for (; this.drawn < shapes.length; this.drawn++) {
      const sheet = this.children[Math.floor(this.drawn / SHAPES_EACH)] ?? this.addChild(new Graphics());
      draw(sheet, shapes[this.drawn]!);
    }
  }

  private wipe(): void {
    this.drawn = 0;
    // One is kept for the next shape: a lens clears and draws all the time.
    for (const sheet of this.children.slice(1)) sheet.destroy();
    this.children[0]?.clear();
  }
}

function draw(sheet: Graphics, { form, fill, stroke, lineWidth }: Shape): void {
  // Pixi's y points down.
  switch (form.kind) {
    case 'ellipse':
      sheet.ellipse(form.x, -form.y, form.radiusX, form.radiusY);
      break;
    case 'rect':
      sheet.roundRect(form.x, -form.y - form.height, form.width, form.height, form.radius);
      break;
    default:
      sheet.poly(form.points.map(({ x, y }) => ({ x, y: -y })), form.kind === 'polygon');
  }
  if (form.kind !== 'line') sheet.fill(fill);
  if (lineWidth > 0) sheet.stroke({ color: stroke, width: lineWidth, cap: 'round', join: 'round' });
}
