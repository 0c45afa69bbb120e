/*
 * Works out where one bone stands, from its own values and its parent's finished matrix. A pose
 * runs in three steps: rest() restores the drawn values, the caller changes them for the
 * animation, and place() turns them into the matrix and the world position. Parents must be placed
 * before their children, which read the results.
 */
import { DEGREE } from '../math';
import type { BoneData } from './SkeletonData';

/** One bone of a figure as it stands now. */
export class Bone {
  /**
   * A script's switch. rest() leaves it alone, so it outlasts poses and animations.
   */
  isOn = true;
  /**
   * Worked out in place() from `isOn` and the parent, so one bone switched off hides its whole
   * branch.
   */
  isShown = true;
  x = 0;
  y = 0;
  rotation = 0;
  scaleX = 1;
  scaleY = 1;
  shearX = 0;
  shearY = 0;
  // Its own units to the node's: a b worldX / c d worldY.
  a = 1;
  b = 0;
  c = 0;
  d = 1;
  worldX = 0;
  worldY = 0;

  constructor(
    readonly data: BoneData,
    private readonly parent: Bone | null,
  ) {}

  /** Back to how the figure was drawn. */
  rest(): void {
    const { data } = this;
    this.x = data.x;
    this.y = data.y;
    this.rotation = data.rotation;
    this.scaleX = data.scaleX;
    this.scaleY = data.scaleY;
    this.shearX = data.shearX;
    this.shearY = data.shearY;
  }

  place(): void {
    // The columns (a, c) and (b, d) are the bone's x and y axes. A rotation of 90 at scale 1 gives
    // a 0, b -1, c 1, d 0.
    const { parent, rotation, scaleX, scaleY } = this;
    const alongX = (rotation + this.shearX) * DEGREE;
    const alongY = (rotation + 90 + this.shearY) * DEGREE;
    const a = Math.cos(alongX) * scaleX;
    const b = Math.cos(alongY) * scaleY;
    const c = Math.sin(alongX) * scaleX;
    const d = Math.sin(alongY) * scaleY;
    this.isShown = this.isOn && (parent?.isShown ?? true);
    if (!parent) {
      this.set(a, b, c, d);
      this.worldX = this.x;
      this.worldY = this.y;
      return;
    }
    // The position goes through the parent's whole matrix in every mode; `inherits` only decides
    // about the axes.
    this.worldX = parent.a * this.x + parent.b * this.y + parent.worldX;
    this.worldY = parent.c * this.x + parent.d * this.y + parent.worldY;
    const { inherits } = this.data;
    if (inherits === 'normal') {
      const { a: pa, b: pb, c: pc, d: pd } = parent;
      this.set(pa * a + pb * c, pa * b + pb * d, pc * a + pd * c, pc * b + pd * d);
    } else if (inherits === 'onlyTranslation') {
      this.set(a, b, c, d);
    } else if (inherits === 'noRotationOrReflection') {
      this.stretch(parent, a, b, c, d);
    } else {
      this.turn(parent, inherits === 'noScale');
    }
  }

  private set(a: number, b: number, c: number, d: number): void {
    this.a = a;
    this.b = b;
    this.c = c;
    this.d = d;
  }

  /** Takes over how the parent is stretched along its own axes, and keeps its own direction. */
  private stretch(parent: Bone, a: number, b: number, c: number, d: number): void {
    const along = Math.hypot(parent.a, parent.c);
    // A parent without width has no direction to divide by, so the bone collapses to nothing.
    if (along < 1e-5) return this.set(0, 0, 0, 0);
    const cos = parent.a / along;
    const sin = parent.c / along;
    // Taken without its sign, so a mirrored parent does not mirror the bone. A parent turned by 90
    // with scaleX 2 gives along 2 and across 1, hence xx 1, xy 0, yy 2: stretched upwards, not
    // turned.
    const across = Math.abs(parent.a * parent.d - parent.b * parent.c) / along;
    const xx = along * cos * cos + across * sin * sin;
    const xy = (along - across) * cos * sin;
    const yy = along * sin * sin + across * cos * cos;
    this.set(xx * a + xy * c, xx * b + xy * d, xy * a + yy * c, xy * b + yy * d);
  }

  /** Takes over the direction in which the parent points it, and keeps its own size. */
  private turn(parent: Bone, mirrors: boolean): void {
    const cos = Math.cos(this.rotation * DEGREE);
    const sin = Math.sin(this.rotation * DEGREE);
    let x = parent.a * cos + parent.b * sin;
    let y = parent.c * cos + parent.d * sin;
    // The 1 avoids a division by zero when the parent has flattened this direction.
    const length = Math.hypot(x, y) || 1;
    x /= length;
    y /= length;
    const side = mirrors && parent.a * parent.d < parent.b * parent.c ? -1 : 1;
    // The rotation is already in x and y, so only the shear is left to add.
    const alongX = this.shearX * DEGREE;
    const alongY = (90 + this.shearY) * DEGREE;
    const a = Math.cos(alongX) * this.scaleX;
    const b = Math.cos(alongY) * this.scaleY;
    const c = Math.sin(alongX) * this.scaleX * side;
    const d = Math.sin(alongY) * this.scaleY * side;
    this.set(x * a - y * c, x * b - y * d, y * a + x * c, y * b + x * d);
  }
}
