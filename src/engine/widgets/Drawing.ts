import { Rect, type Vec2 } from '../math';

export type Form =
  | { kind: 'ellipse'; x: number; y: number; radiusX: number; radiusY: number }
  /** (x, y) is the lower-left corner. */
  | { kind: 'rect'; x: number; y: number; width: number; height: number; radius: number }
  | { kind: 'polygon' | 'line'; points: readonly Vec2[] };

/** A form with the colours that held when it was added. */
export interface Shape {
  form: Form;
  fill: number;
  stroke: number;
  /** 0: no outline. */
  lineWidth: number;
}

/** Vector shapes around a node's anchor. Each call adds one, filled and, with a line width, outlined. */
export class Drawing {
  fill = 0xffffff;
  stroke = 0x000000;
  lineWidth = 0;

  /** A new list after each `clear`; until then it only grows. */
  shapes: readonly Shape[] = [];

  constructor(private readonly changed: () => void) {}

  clear(): void {
    this.shapes = [];
    this.changed();
  }

  circle(x: number, y: number, radius: number): void {
    this.ellipse(x, y, radius, radius);
  }

  ellipse(x: number, y: number, radiusX: number, radiusY: number): void {
    this.add({ kind: 'ellipse', x, y, radiusX, radiusY });
  }

  rect(x: number, y: number, width: number, height: number): void {
    this.roundRect(x, y, width, height, 0);
  }

  roundRect(x: number, y: number, width: number, height: number, radius: number): void {
    this.add({ kind: 'rect', x, y, width, height, radius });
  }

  polygon(points: readonly Vec2[]): void {
    this.add({ kind: 'polygon', points });
  }

  /** A line through these points, as wide as `lineWidth` and never filled. */
  line(points: readonly Vec2[]): void {
    this.add({ kind: 'line', points });
  }

  private add(form: Form): void {
    const { fill, stroke, lineWidth } = this;
    (this.shapes as Shape[]).push({ form, fill, stroke, lineWidth });
    this.changed();
  }
}

export function boundsOf(form: Form): Rect {
  switch (form.kind) {
    case 'ellipse':
      return Rect.centred(form, 2 * form.radiusX, 2 * form.radiusY);
    case 'rect':
      return new Rect(form.x, form.y, form.width, form.height);
    default:
      return Rect.around(form.points);
  }
}
