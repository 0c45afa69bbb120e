import type { AnimationEntry, BoneEntry, SkeletonFile, SlotEntry, SkinAttachments } from '../../../src/engine/animation/SkeletonFile';
import type { Figure, Picture } from '../../kit/assets';
import type { Shape } from '../shapes';
import { part, type Part } from './part';

/** A skeleton in the making, with the pictures on it. Bones need their parents first; slots go from back to front. */
export class Doll {
  private readonly bones: BoneEntry[] = [{ name: 'root' }];
  private readonly boneNames = new Set(['root']);
  private readonly slots: SlotEntry[] = [];
  private readonly attachments: SkinAttachments = {};
  private readonly parts = new Map<string, Part>();
  /** Slots whose pictures go unless something shows them. */
  private readonly choices = new Set<string>();
  private readonly paths = new Map<string, string>();

  bone(name: string, parent: string, x = 0, y = 0, rest: Partial<BoneEntry> = {}): this {
    if (this.hasBone(name)) throw new Error(`There are two bones called "${name}"`);
    if (!this.hasBone(parent)) throw new Error(`"${name}" hangs on "${parent}", which is no bone`);
    this.bones.push({ name, parent, x, y, ...rest });
    this.boneNames.add(name);
    return this;
  }

  /** `shown` is the first picture unless told otherwise. */
  slot(name: string, bone: string, pictures: Readonly<Record<string, Part>>, shown?: string | null): this {
    if (this.hasSlot(name)) throw new Error(`There are two slots called "${name}"`);
    if (!this.hasBone(bone)) throw new Error(`"${name}" is to hang on "${bone}", which is no bone`);
    const [first = null] = Object.keys(pictures);
    this.slots.push({ name, bone, attachment: shown === undefined ? first : shown });
    this.attachments[name] = {};
    for (const [attachment, picture] of Object.entries(pictures)) this.add(name, attachment, picture);
    return this;
  }

  /** A slot with one picture, called like the slot; none where nothing is drawn. */
  draw(name: string, bone: string, shape: Shape): this {
    return shape ? this.slot(name, bone, { [name]: part(shape) }) : this;
  }

  /** Moves a slot right before (`over`) or behind another one. */
  place(name: string, side: 'over' | 'under', other: string): void {
    const at = this.slots.findIndex((slot) => slot.name === name);
    const [slot] = this.slots.splice(at, 1);
    const to = this.slots.findIndex((each) => each.name === other);
    if (to < 0) throw new Error(`"${name}" is to lie ${side} "${other}", which is no slot`);
    this.slots.splice(to + (side === 'over' ? 1 : 0), 0, slot!);
  }

  /** A slot of which only those pictures stay that an animation shows. */
  choice(name: string, bone: string, pictures: Readonly<Record<string, Part>>, shown: string | null): this {
    this.choices.add(name);
    return this.slot(name, bone, pictures, shown);
  }

  private drop(animations: Record<string, AnimationEntry>): void {
    for (const { name, attachment } of this.slots) {
      if (!this.choices.has(name)) continue;
      const keyed = Object.values(animations).flatMap(({ slots }) => slots?.[name]?.attachment ?? []);
      const seen = new Set([attachment, ...keyed.map((key) => key.name)]);
      for (const each of Object.keys(this.attachments[name]!)) if (!seen.has(each)) delete this.attachments[name]![each];
    }
    const used = new Set(Object.values(this.attachments).flatMap((slot) => Object.values(slot).map(({ path }) => path!)));
    for (const path of [...this.parts.keys()]) if (!used.has(path)) this.parts.delete(path);
  }

  /** One more picture for a slot. */
  add(slot: string, attachment: string, part: Part): void {
    let path = this.paths.get(part.svg);
    if (!path) {
      path = `${slot}/${attachment}`;
      this.paths.set(part.svg, path);
      this.parts.set(path, part);
    }
    const { x, y, width, height, rotation } = part;
    this.attachments[slot]![attachment] = { path, x, y, width, height, ...(rotation && { rotation }) };
  }

  get slotNames(): string[] {
    return this.slots.map((slot) => slot.name);
  }

  hasBone(name: string): boolean {
    return this.boneNames.has(name);
  }

  hasSlot(name: string): boolean {
    return name in this.attachments;
  }

  /** The pictures are made for the size at which they are seen. */
  finish(scale: number, animations: Record<string, AnimationEntry>): Figure {
    this.drop(animations);
    const [root, ...bones] = this.bones;
    const skeleton: SkeletonFile = {
      skeleton: { spine: '3.8.99' },
      bones: [scale === 1 ? root! : { ...root!, scaleX: scale, scaleY: scale }, ...bones],
      slots: this.slots,
      skins: [{ name: 'default', attachments: this.attachments }],
      animations,
    };
    const sized = ({ svg, width, height }: Part): Picture => ({ svg, width: width * scale, height: height * scale });
    return { skeleton, parts: Object.fromEntries([...this.parts].map(([path, part]) => [path, sized(part)])) };
  }
}
