/**
 * Plain 2D geometry with y growing upwards: boxes held as a corner and a size, turning about the
 * origin, and limiting a number. The functions and factories hand back new objects and leave their
 * arguments as they were.
 */
export interface Vec2 {
  x: number;
  y: number;
}

export interface Size {
  width: number;
  height: number;
}

/** An upright box; (x, y) is its lower-left corner. */
export class Rect {
  constructor(
    public x = 0,
    public y = 0,
    public width = 0,
    public height = 0,
  ) {}

  static centred(centre: Vec2, width: number, height: number): Rect {
    return new Rect(centre.x - width / 2, centre.y - height / 2, width, height);
  }

  /** The smallest box around some points. */
  static around(points: readonly Vec2[]): Rect {
    const xs = points.map((p) => p.x);
    const ys = points.map((p) => p.y);
    // Needs at least one point: Math.min of nothing is Infinity, which would leave a box with a
    // size of -Infinity.
    const left = Math.min(...xs);
    const bottom = Math.min(...ys);
    return new Rect(left, bottom, Math.max(...xs) - left, Math.max(...ys) - bottom);
  }

  /** Boxes that only touch count as intersecting. */
  intersects(other: Rect): boolean {
    return (
      this.x <= other.x + other.width &&
      other.x <= this.x + this.width &&
      this.y <= other.y + other.height &&
      other.y <= this.y + this.height
    );
  }

  /**
   * Points on all four edges count as inside.
   */
  contains(point: Vec2): boolean {
    return (
      point.x >= this.x && point.x <= this.x + this.width && point.y >= this.y && point.y <= this.y + this.height
    );
  }
}

/** In radians. */
export const DEGREE = Math.PI / 180;

/**
 * Turns counter-clockwise about (0, 0): (1, 0) by 90 degrees gives (0, 1), up to rounding.
 */
export function rotate(point: Vec2, degrees: number): Vec2 {
  // Even unturned, the result is a copy that can be changed without moving the point.
  if (degrees === 0) return { x: point.x, y: point.y };
  const cos = Math.cos(degrees * DEGREE);
  const sin = Math.sin(degrees * DEGREE);
  return { x: point.x * cos - point.y * sin, y: point.x * sin + point.y * cos };
}

export function clamp(value: number, low: number, high: number): number {
  return value < low ? low : value > high ? high : value;
}
