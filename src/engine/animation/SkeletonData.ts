/*
 * Turns an exported skeleton file into the form that Rig plays: names become numbers, keys become
 * curves, and attachments become matrices with their pictures. SkeletonData runs a Reader once in
 * its constructor and keeps the results. A reference to an unknown bone or slot throws, whereas
 * features that cannot be drawn are gathered and told in one warning. Curves hold changes relative
 * to the drawn pose for bones, but full values for colours.
 */
import { Asset } from '../assets/Asset';
import type { SpriteFrame } from '../assets/SpriteFrame';
import { DEGREE } from '../math';
import type { Ease } from '../time/easing';
import { bezier, Curve, hold, linear, Steps } from './curves';
import type {
  AnimationEntry,
  AttachmentEntry,
  Blend,
  BoneEntry,
  Inherits,
  KeyEntry,
  PointKey,
  SkeletonFile,
  SkinAttachments,
  SlotEntry,
} from './SkeletonFile';

type BonePart = 'x' | 'y' | 'rotation' | 'scaleX' | 'scaleY' | 'shearX' | 'shearY';

/**
 * The bone as drawn, before any animation. Rotation and shear are in degrees.
 */
export interface BoneData extends Record<BonePart, number> {
  name: string;
  /** Its number; -1 for a root. Parents come first. */
  parent: number;
  /**
   * How much of the parent's turn and scale the bone takes over; Bone.place() tells the modes
   * apart.
   */
  inherits: Inherits;
}

/**
 * A slot's index in the list is its number, and the list's order is the drawing order unless an
 * animation brings another.
 */
export interface SlotData {
  name: string;
  bone: number;
  color: Color;
  /**
   * What the slot shows as drawn; null leaves it empty.
   */
  attachment: string | null;
  blend: Blend;
}

/** Red, green, blue, alpha from 0 to 1. */
type Color = readonly [number, number, number, number];

/** A picture's place on its bone. */
export interface Attachment {
  frame: SpriteFrame;
  color: Color;
  /** From the picture's own units, measured from its middle, to the bone's: a b x / c d y. */
  a: number;
  b: number;
  c: number;
  d: number;
  /**
   * Where the picture's middle lies on the bone.
   */
  x: number;
  y: number;
}

/** What an animation adds to a part of a bone; scales are multiplied. */
interface BoneMove {
  bone: number;
  part: BonePart;
  curve: Curve;
}

export interface RigAnimation {
  name: string;
  /**
   * Zero for an animation whose keys all stand at the start; Figure then counts a pass as one
   * step.
   */
  seconds: number;
  /** How often it plays by itself. */
  times: number;
  moves: BoneMove[];
  attachments: { slot: number; names: Steps<string | null> }[];
  /**
   * Four curves for red, green, blue and alpha, in that order.
   */
  colors: { slot: number; channels: readonly Curve[] }[];
  /** Slot numbers from back to front. */
  order: Steps<readonly number[]> | null;
}

/** A figure's bones, pictures and animations, as a Spine 3.8 export brings them. */
export class SkeletonData extends Asset {
  readonly bones: readonly BoneData[];
  readonly slots: readonly SlotData[];
  readonly animations: ReadonlyMap<string, RigAnimation>;
  /** By skin, slot number and attachment name. */
  private readonly skins: ReadonlyMap<string, ReadonlyMap<number, ReadonlyMap<string, Attachment>>>;

  /** `frames` holds the pictures by the paths of the attachments. */
  constructor(name: string, json: unknown, frames: ReadonlyMap<string, SpriteFrame>) {
    super(name);
    // The Reader's constructor has numbered bones and slots by the time it returns, which skins()
    // and animations() rely on. tellSkipped() must come last, since both of them add to what it
    // reports.
    const reader = new Reader(name, json as SkeletonFile, frames);
    this.bones = reader.bones;
    this.slots = reader.slots;
    this.skins = reader.skins();
    this.animations = reader.animations();
    reader.tellSkipped();
  }

  hasSkin(name: string): boolean {
    return this.skins.has(name);
  }

  /** A skin has what it brings itself and what the default skin brings. */
  attachment(skin: string, slot: number, name: string): Attachment | null {
    // The fallback also serves a skin name that does not exist. Null means that not even the
    // default skin has the attachment.
    return this.skins.get(skin)?.get(slot)?.get(name) ?? this.skins.get('default')?.get(slot)?.get(name) ?? null;
  }
}

/**
 * Holds the name tables while one file is read. Bones are numbered first, then slots, which refer
 * to bones, and then skins and animations, which refer to both.
 */
class Reader {
  readonly bones: BoneData[] = [];
  readonly slots: SlotData[];
  private readonly boneNumbers = new Map<string, number>();
  private readonly slotNumbers: ReadonlyMap<string, number>;
  /**
   * A set, so that a feature used many times is named once in the warning.
   */
  private readonly skipped = new Set<string>();

  constructor(
    private readonly name: string,
    private readonly file: SkeletonFile,
    private readonly frames: ReadonlyMap<string, SpriteFrame>,
  ) {
    for (const bone of file.bones) {
      // The bone is read before its own number is entered, so a parent has to stand earlier in the
      // file; otherwise boneNumber() throws.
      this.bones.push(this.bone(bone));
      this.boneNumbers.set(bone.name, this.bones.length - 1);
    }
    this.slots = (file.slots ?? []).map((slot) => this.slot(slot));
    this.slotNumbers = new Map(this.slots.map((slot, number) => [slot.name, number]));
    for (const part of ['ik', 'transform', 'path']) {
      if ((file[part] as unknown[] | undefined)?.length) this.skipped.add(`${part} constraints`);
    }
  }

  tellSkipped(): void {
    if (this.skipped.size > 0) console.warn(`Skeleton "${this.name}" is drawn without ${[...this.skipped].join(', ')}`);
  }

  private bone(entry: BoneEntry): BoneData {
    const { x = 0, y = 0, rotation = 0, scaleX = 1, scaleY = 1, shearX = 0, shearY = 0 } = entry;
    const parent = entry.parent === undefined ? -1 : this.boneNumber(entry.parent);
    const inherits = entry.transform ?? 'normal';
    return { name: entry.name, parent, inherits, x, y, rotation, scaleX, scaleY, shearX, shearY };
  }

  private slot({ name, bone, color, attachment = null, blend = 'normal' }: SlotEntry): SlotData {
    return { name, bone: this.boneNumber(bone), color: readColor(color), attachment, blend };
  }

  private boneNumber(name: string): number {
    const number = this.boneNumbers.get(name);
    if (number === undefined) throw new Error(`Skeleton "${this.name}" has no bone "${name}"`);
    return number;
  }

  private slotNumber(name: string): number {
    const number = this.slotNumbers.get(name);
    if (number === undefined) throw new Error(`Skeleton "${this.name}" has no slot "${name}"`);
    return number;
  }

  skins(): Map<string, Map<number, Map<string, Attachment>>> {
    const { skins = [] } = this.file;
    // Skins come either as a list of named entries or as an object keyed by skin name; both become
    // pairs of name and attachments.
    const all: [string, SkinAttachments][] = Array.isArray(skins)
      ? skins.map((skin) => [skin.name, skin.attachments ?? {}])
      : Object.entries(skins);
    return new Map(all.map(([name, attachments]) => [name, this.skin(attachments)]));
  }

  private skin(bySlot: SkinAttachments): Map<number, Map<string, Attachment>> {
    const skin = new Map<number, Map<string, Attachment>>();
    for (const [slotName, entries] of Object.entries(bySlot)) {
      const attachments = new Map<string, Attachment>();
      for (const [name, entry] of Object.entries(entries)) {
        const attachment = this.attachment(name, entry);
        // What cannot be drawn is left out, so a lookup goes on to the default skin instead of
        // finding an empty entry.
        if (attachment) attachments.set(name, attachment);
      }
      skin.set(this.slotNumber(slotName), attachments);
    }
    return skin;
  }

  private attachment(name: string, entry: AttachmentEntry): Attachment | null {
    const { type = 'region', x = 0, y = 0, rotation = 0, scaleX = 1, scaleY = 1 } = entry;
    if (type !== 'region') {
      this.skipped.add(`${type} attachments`);
      return null;
    }
    // The picture is looked up by the explicit path, then by the entry's own name, then by the key
    // it is filed under.
    const path = entry.path ?? entry.name ?? name;
    const frame = this.frames.get(path);
    if (!frame) {
      this.skipped.add(`the missing picture "${path}"`);
      return null;
    }
    const cos = Math.cos(rotation * DEGREE);
    const sin = Math.sin(rotation * DEGREE);
    // Makes up for a picture whose size differs from the one in the file: width 200 in the file
    // and a frame 100 wide give a factor of 2 at scaleX 1. Without a size in the file only the
    // scale counts.
    const across = (scaleX * (entry.width ?? frame.width)) / frame.width;
    const up = (scaleY * (entry.height ?? frame.height)) / frame.height;
    return { frame, color: readColor(entry.color), a: cos * across, b: -sin * up, c: sin * across, d: cos * up, x, y };
  }

  animations(): Map<string, RigAnimation> {
    const entries = Object.entries(this.file.animations ?? {});
    return new Map(entries.map(([name, entry]) => [name, this.animation(name, entry)]));
  }

  private animation(name: string, entry: AnimationEntry): RigAnimation {
    // A `times` that is absent or 0 means that the animation repeats without end.
    const animation: RigAnimation = {
      name,
      seconds: lastTime(entry),
      times: entry.times || Infinity,
      moves: [],
      attachments: [],
      colors: [],
      order: this.order(entry.drawOrder),
    };
    for (const [boneName, { rotate, translate, scale, shear }] of Object.entries(entry.bones ?? {})) {
      const bone = this.boneNumber(boneName);
      const move = (part: BonePart, curve: Curve) => animation.moves.push({ bone, part, curve });
      // Angles are unrolled first, since the curve only sees plain numbers and would otherwise run
      // the long way round.
      if (rotate?.length) move('rotation', curveOf(rotate, shortestWay(rotate.map((key) => key.angle ?? 0)), 0));
      // Splits keys with x and y into one curve for each part. A missing coordinate gets the
      // neutral value: 0 where Rig adds, 1 for scales, which it multiplies.
      const points = (keys: PointKey[] | undefined, parts: [BonePart, BonePart], neutral: number) => {
        if (!keys?.length) return;
        move(parts[0], curveOf(keys, keys.map((key) => key.x ?? neutral), neutral));
        move(parts[1], curveOf(keys, keys.map((key) => key.y ?? neutral), neutral));
      };
      points(translate, ['x', 'y'], 0);
      points(scale, ['scaleX', 'scaleY'], 1);
      points(shear, ['shearX', 'shearY'], 0);
    }
    for (const [slotName, { attachment, color, ...others }] of Object.entries(entry.slots ?? {})) {
      const slot = this.slotNumber(slotName);
      if (attachment?.length) {
        animation.attachments.push({ slot, names: new Steps(timesOf(attachment), attachment.map((key) => key.name)) });
      }
      if (color?.length) {
        const colors = color.map((key) => readColor(key.color));
        // Rig overwrites a slot's colour with these curves, so the value before the keys has to be
        // the slot's own colour, not a neutral one.
        const setup = this.slots[slot]!.color;
        const channels = setup.map((before, i) => curveOf(color, colors.map((each) => each[i]!), before));
        animation.colors.push({ slot, channels });
      }
      // Whatever else the slot's entry holds is not played, only reported.
      for (const unread of Object.keys(others)) this.skipped.add(`${unread} keys`);
    }
    for (const part of ['ik', 'transform', 'path', 'paths', 'deform', 'events']) {
      if (entry[part]) this.skipped.add(`${part} keys`);
    }
    return animation;
  }

  private order(keys: AnimationEntry['drawOrder']): Steps<readonly number[]> | null {
    // Null lets Rig keep the setup order. A key without offsets leads back to that order too.
    if (!keys?.length) return null;
    return new Steps(timesOf(keys), keys.map(({ offsets = [] }) => this.reorder(offsets)));
  }

  /** Slots with an offset move that far from their own place; the others keep their order around them. */
  private reorder(offsets: { slot: string; offset: number }[]): readonly number[] {
    // Maps each new place to the slot that goes there. With four slots and an offset of -2 on slot
    // 3, place 1 gets slot 3; the others, 0, 1 and 2, fill the free places in turn, which gives 0,
    // 3, 1, 2.
    const moved = new Map(offsets.map(({ slot, offset }) => [this.slotNumber(slot) + offset, this.slotNumber(slot)]));
    const inPlace = new Set(moved.values());
    const others = this.slots.map((_, number) => number).filter((number) => !inPlace.has(number));
    // Needs `??`, as slot number 0 is a valid entry.
    return this.slots.map((_, place) => moved.get(place) ?? others.shift()!);
  }
}

function readColor(text = 'ffffffff'): Color {
  // A pair of digits that is absent counts as 1, so six digits give an opaque colour. 'ff800080'
  // becomes 1, about 0.5, 0 and about 0.5.
  const part = (i: number) => (text.length < i + 2 ? 1 : parseInt(text.slice(i, i + 2), 16) / 255);
  return [part(0), part(2), part(4), part(6)];
}

function timesOf(keys: readonly { time?: number }[]): number[] {
  // A key without a time stands at 0.
  return keys.map((key) => key.time ?? 0);
}

function curveOf(keys: readonly KeyEntry[], values: number[], before: number): Curve {
  // Each easing stays with the key it leads away from.
  return new Curve(timesOf(keys), values, keys.map(easeOf), before);
}

/**
 * A numeric `curve` is the first of the four bezier values; the defaults stand in for those the
 * file leaves out.
 */
function easeOf({ curve, c2 = 0, c3 = 1, c4 = 1 }: KeyEntry): Ease {
  if (curve === undefined) return linear;
  return curve === 'stepped' ? hold : bezier(curve, c2, c3, c4);
}

/** Turns go the shorter way from key to key, whatever the angles' numbers say. */
function shortestWay(angles: number[]): number[] {
  // Shifts each angle by whole turns until it lies within 180 degrees of the one before. For 170
  // and -170 the second becomes 190, a turn of 20 forwards instead of 340 back. The first key is
  // measured from 0, so 270 becomes -90.
  let last = 0;
  return angles.map((angle) => (last = angle - 360 * Math.floor((angle - last + 180) / 360)));
}

/** An animation lasts until its last key, also one of a part that is not drawn. */
function lastTime(entry: unknown): number {
  if (typeof entry !== 'object' || entry === null) return 0;
  const { time } = entry as { time?: unknown };
  // Walks through all nested objects and lists and takes the largest `time` found. An entry
  // without any gives 0.
  return Math.max(typeof time === 'number' ? time : 0, ...Object.values(entry).map(lastTime));
}
