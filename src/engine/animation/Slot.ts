import type { SpriteFrame } from '../assets/SpriteFrame';
import { Rect } from '../math';
import type { Bone } from './Bone';
import type { Blend } from './SkeletonFile';
import type { Attachment, SkeletonData, SlotData } from './SkeletonData';

/** One picture of a figure as it stands now. */
export class PosedPicture {
  frame!: SpriteFrame;
  // From the picture's own units, measured from its middle, to the node's: a b x / c d y, with y up.
  a = 1;
  b = 0;
  c = 0;
  d = 1;
  x = 0;
  y = 0;
  /** 0xRRGGBB */
  color = 0xffffff;
  /** 0 to 1 */
  alpha = 1;

  constructor(readonly blend: Blend) {}
}

/** A place on a bone that shows one picture at a time. */
export class Slot {
  isOn = true;
  /** What a script has put there; undefined leaves it to the animation. */
  chosen: string | null | undefined;
  /** What the animation shows now. */
  keyed: string | null;
  readonly color: number[];
  private readonly picture: PosedPicture;
  // The last look-up: most slots show the same picture for long.
  private foundName: string | null = null;
  private found: Attachment | null = null;

  constructor(
    readonly data: SlotData,
    readonly bone: Bone,
  ) {
    this.keyed = data.attachment;
    this.color = [...data.color];
    this.picture = new PosedPicture(data.blend);
  }

  rest(): void {
    this.keyed = this.data.attachment;
    for (let i = 0; i < 4; i++) this.color[i] = this.data.color[i]!;
  }

  /** Drops what a script has set. */
  reset(): void {
    this.isOn = true;
    this.chosen = undefined;
  }

  forget(): void {
    this.foundName = null;
    this.found = null;
  }

  attachment(data: SkeletonData, skin: string, number: number): Attachment | null {
    const name = this.chosen === undefined ? this.keyed : this.chosen;
    if (name !== this.foundName) {
      this.foundName = name;
      this.found = name === null ? null : data.attachment(skin, number, name);
    }
    return this.found;
  }

  /** Around the picture as it was drawn last, relative to the figure. */
  get box(): Rect {
    const { a, b, c, d, x, y, frame } = this.picture;
    const { trim } = frame;
    const left = trim.x - frame.width / 2;
    const top = frame.height / 2 - trim.y;
    const corners = [left, left + trim.width].flatMap((px) => [top, top - trim.height].map((py) => [px, py] as const));
    return Rect.around(corners.map(([px, py]) => ({ x: a * px + b * py + x, y: c * px + d * py + y })));
  }

  isIn(pictures: readonly PosedPicture[]): boolean {
    return pictures.includes(this.picture);
  }

  draw(attachment: Attachment): PosedPicture {
    const { picture, bone, color } = this;
    picture.frame = attachment.frame;
    picture.a = bone.a * attachment.a + bone.b * attachment.c;
    picture.b = bone.a * attachment.b + bone.b * attachment.d;
    picture.c = bone.c * attachment.a + bone.d * attachment.c;
    picture.d = bone.c * attachment.b + bone.d * attachment.d;
    picture.x = bone.a * attachment.x + bone.b * attachment.y + bone.worldX;
    picture.y = bone.c * attachment.x + bone.d * attachment.y + bone.worldY;
    const channel = (i: number) => Math.round(255 * Math.min(1, Math.max(0, color[i]! * attachment.color[i]!)));
    picture.color = (channel(0) << 16) | (channel(1) << 8) | channel(2);
    picture.alpha = channel(3) / 255;
    return picture;
  }
}
