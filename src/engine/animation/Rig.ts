import type { SpriteFrame } from '../assets/SpriteFrame';
import type { Blend } from './SkeletonFile';
import type { Attachment, BoneData, RigAnimation, SkeletonData, SlotData } from './SkeletonData';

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

/** A figure's bones and pictures at one moment of an animation, with what scripts have changed on it. */
export class Rig {
  private readonly bones: readonly Bone[];
  private readonly slots: readonly Slot[];
  private readonly setupOrder: readonly number[];
  private readonly posed: PosedPicture[] = [];
  private animation: RigAnimation | null = null;
  private time = 0;
  private skinName = 'default';
  private isStale = true;

  /** `changed` is called when the figure looks different from now on. */
  constructor(
    private readonly data: SkeletonData,
    private readonly changed: () => void,
  ) {
    const bones: Bone[] = [];
    for (const bone of data.bones) bones.push(new Bone(bone, bones[bone.parent] ?? null));
    this.bones = bones;
    this.slots = data.slots.map((slot) => new Slot(slot, bones[slot.bone]!));
    this.setupOrder = data.slots.map((_, number) => number);
  }

  /** From back to front. The list and its entries are used again for the next pose. */
  get pictures(): readonly PosedPicture[] {
    if (this.isStale) this.pose();
    return this.posed;
  }

  set skin(name: string) {
    this.skinName = name || 'default';
    if (!this.data.hasSkin(this.skinName)) this.miss('skin', name);
    for (const slot of this.slots) slot.forget();
    this.touch();
  }

  /** Slots that the old or the new animation changes begin afresh; on the others a script's changes stand. */
  begin(animation: RigAnimation): void {
    for (const each of [this.animation, animation]) {
      for (const { slot } of each?.attachments ?? []) this.slots[slot]!.reset();
    }
    this.animation = animation;
    this.time = 0;
    this.touch();
  }

  showAt(time: number): void {
    if (time === this.time) return;
    this.time = time;
    this.touch();
  }

  hasBone(name: string): boolean {
    return this.bones.some((bone) => bone.data.name === name);
  }

  hasSlot(name: string): boolean {
    return this.slots.some((slot) => slot.data.name === name);
  }

  /** Switches a bone with all that hangs on it. */
  setBoneActive(name: string, on: boolean): boolean {
    const bone = this.bones.find((each) => each.data.name === name);
    if (!bone) return this.miss('bone', name);
    bone.isOn = on;
    this.touch();
    return true;
  }

  setSlotActive(name: string, on: boolean): boolean {
    const slot = this.slots.find((each) => each.data.name === name);
    if (!slot) return this.miss('slot', name);
    slot.isOn = on;
    this.touch();
    return true;
  }

  /** Null empties the slot. */
  setAttachment(slotName: string, name: string | null): boolean {
    const number = this.slots.findIndex((each) => each.data.name === slotName);
    if (number < 0) return this.miss('slot', slotName);
    if (name !== null && !this.data.attachment(this.skinName, number, name)) {
      this.miss(`attachment in the slot "${slotName}"`, name);
    } else {
      this.slots[number]!.chosen = name;
      this.touch();
    }
    return true;
  }

  private miss(kind: string, name: string): false {
    console.warn(`Skeleton "${this.data.name}" has no ${kind} called "${name}"`);
    return false;
  }

  private touch(): void {
    this.isStale = true;
    this.changed();
  }

  private pose(): void {
    this.isStale = false;
    const { animation, time } = this;
    for (const bone of this.bones) bone.rest();
    for (const slot of this.slots) slot.rest();
    if (animation) {
      for (const { bone, part, curve } of animation.moves) {
        const value = curve.at(time);
        if (part === 'scaleX' || part === 'scaleY') this.bones[bone]![part] *= value;
        else this.bones[bone]![part] += value;
      }
      for (const { slot, names } of animation.attachments) {
        const name = names.at(time);
        if (name !== undefined) this.slots[slot]!.keyed = name;
      }
      for (const { slot, channels } of animation.colors) {
        for (let i = 0; i < 4; i++) this.slots[slot]!.color[i] = channels[i]!.at(time);
      }
    }
    for (const bone of this.bones) bone.place();

    let count = 0;
    for (const number of animation?.order?.at(time) ?? this.setupOrder) {
      const slot = this.slots[number]!;
      const attachment = slot.bone.isShown && slot.isOn ? slot.attachment(this.data, this.skinName, number) : null;
      if (attachment) this.posed[count++] = slot.draw(attachment);
    }
    this.posed.length = count;
  }
}

const DEGREES = Math.PI / 180;

class Bone {
  isOn = true;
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
    const { parent, rotation, scaleX, scaleY } = this;
    const alongX = (rotation + this.shearX) * DEGREES;
    const alongY = (rotation + 90 + this.shearY) * DEGREES;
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
    if (along < 1e-5) return this.set(0, 0, 0, 0);
    const cos = parent.a / along;
    const sin = parent.c / along;
    const across = Math.abs(parent.a * parent.d - parent.b * parent.c) / along;
    const xx = along * cos * cos + across * sin * sin;
    const xy = (along - across) * cos * sin;
    const yy = along * sin * sin + across * cos * cos;
    this.set(xx * a + xy * c, xx * b + xy * d, xy * a + yy * c, xy * b + yy * d);
  }

  /** Takes over the direction in which the parent points it, and keeps its own size. */
  private turn(parent: Bone, mirrors: boolean): void {
    const cos = Math.cos(this.rotation * DEGREES);
    const sin = Math.sin(this.rotation * DEGREES);
    let x = parent.a * cos + parent.b * sin;
    let y = parent.c * cos + parent.d * sin;
    const length = Math.hypot(x, y) || 1;
    x /= length;
    y /= length;
    const side = mirrors && parent.a * parent.d < parent.b * parent.c ? -1 : 1;
    const alongX = this.shearX * DEGREES;
    const alongY = (90 + this.shearY) * DEGREES;
    const a = Math.cos(alongX) * this.scaleX;
    const b = Math.cos(alongY) * this.scaleY;
    const c = Math.sin(alongX) * this.scaleX * side;
    const d = Math.sin(alongY) * this.scaleY * side;
    this.set(x * a - y * c, x * b - y * d, y * a + x * c, y * b + x * d);
  }
}

class Slot {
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
