import type { Graphics, Node, TouchEvent, Vec2 } from '#engine';

/** A cord from a fixed place to a thing, seen as long as the player pulls the thing. */
export class Cord {
  private isPulled = false;

  /** `from` is where the drawing stands, in the space of the thing's parent. */
  constructor(
    private readonly thing: Node,
    private readonly graphics: Graphics,
    private readonly from: Vec2,
  ) {
    thing.on('touch-start', this.onTouchStart, this);
    thing.on('touch-move', this.onTouchMove, this);
    thing.on('touch-end', this.letGo, this);
    thing.on('touch-cancel', this.letGo, this);
  }

  /** In every step of the game. */
  draw(): void {
    const { drawing } = this.graphics;
    if (drawing.shapes.length > 0) drawing.clear();
    if (!this.isPulled) return;
    const { x, y } = this.thing;
    drawing.line([
      { x: 0, y: 0 },
      { x: x - this.from.x, y: y - this.from.y },
    ]);
  }

  private onTouchStart(): void {
    this.isPulled = true;
  }

  private onTouchMove({ delta, press }: TouchEvent): void {
    // The picture below stays where it is.
    press.scrolled = true;
    this.thing.setPosition(this.thing.x + delta.x, this.thing.y + delta.y);
  }

  /** Out of sight until the thing is taken again. */
  letGo(): void {
    this.isPulled = false;
  }
}
