import type {
  AnimationEntry,
  BoneEntry,
  SkeletonFile,
  SlotEntry,
  SkinAttachments,
} from '../../../src/engine/animation/SkeletonFile';
import type { Picture } from '../picture';
import type { Shape } from '../shapes';
import { part, type Part } from './part';

/** Bones and animations, and the pictures that hang on them by the paths of their attachments. */
export interface Figure {
  skeleton: SkeletonFile;
  parts: Readonly<Record<string, Picture>>;
}

/** A figure with slots whose pictures are there for its animations alone. */
export interface Actions extends Figure {
  choices: readonly string[];
}

interface Skin {
  name: string;
  attachments: SkinAttachments;
}

/** Each picture of a slot becomes a skin of its own: somebody changes his whole outfit with one word. */
export function withOutfits<F extends Actions>(figure: F, slot: string): F {
  const { skeleton } = figure;
  const [skin] = skeleton.skins as Skin[] as [Skin];
  const { [slot]: outfits = {}, ...attachments } = skin.attachments;
  const slots = skeleton.slots!.map((each) => (each.name === slot ? { ...each, attachment: slot } : each));
  const skins = Object.entries(outfits).map(([name, picture]) => ({ name, attachments: { [slot]: { [slot]: picture } } }));
  return { ...figure, skeleton: { ...skeleton, slots, skins: [{ ...skin, attachments }, ...skins] } };
}

/** The figure with those animations only, and without the pictures that the others needed. */
export function only<F extends Actions>(figure: F, names: readonly string[]): F {
  const { skeleton, parts, choices } = figure;
  const all = skeleton.animations ?? {};
  const animations = Object.fromEntries(
    Object.keys(all).flatMap((name) => (names.includes(name) ? [[name, all[name]!]] : [])),
  );
  const [skin, ...outfits] = skeleton.skins as Skin[] as [Skin, ...Skin[]];
  const attachments: SkinAttachments = {};
  for (const { name, attachment } of skeleton.slots ?? []) {
    const keys = Object.values(animations).flatMap(({ slots }) => slots?.[name]?.attachment ?? []);
    const seen = new Set([attachment, ...keys.map((key) => key.name)]);
    const pictures = Object.entries(skin.attachments[name] ?? {});
    attachments[name] = Object.fromEntries(
      choices.includes(name) ? pictures.filter(([each]) => seen.has(each)) : pictures,
    );
  }
  const worn = [attachments, ...outfits.map((outfit) => outfit.attachments)].flatMap((slots) => Object.values(slots));
  const used = new Set(worn.flatMap((slot) => Object.values(slot).map(({ path }) => path)));
  return {
    ...figure,
    skeleton: { ...skeleton, skins: [{ ...skin, attachments }, ...outfits], animations },
    parts: Object.fromEntries(Object.entries(parts).filter(([path]) => used.has(path))),
  };
}

/** The figure with the pictures of those slots alone. */
export function showing<F extends Figure>(figure: F, isSeen: (slot: string) => boolean): F {
  const skins = (figure.skeleton.skins as Skin[]).map(({ name, attachments }) => ({
    name,
    attachments: Object.fromEntries(Object.entries(attachments).filter(([slot]) => isSeen(slot))),
  }));
  return { ...figure, skeleton: { ...figure.skeleton, skins } };
}

/** A figure knows many animations and a level plays a few: each is worked out when somebody asks for it. */
export function whenAsked<V>(makers: Readonly<Record<string, () => V>>): Record<string, V> {
  const values: Record<string, V> = {};
  for (const [name, make] of Object.entries(makers)) {
    let value: V | undefined;
    Object.defineProperty(values, name, { enumerable: true, get: () => (value ??= make()) });
  }
  return values;
}

/** A skeleton in the making, with the pictures on it. Bones need their parents first; slots go from back to front. */
export class Doll {
  private readonly bones: BoneEntry[] = [{ name: 'root' }];
  /** How big each bone shows its pictures. */
  private readonly sizes = new Map([['root', 1]]);
  private readonly slots: SlotEntry[] = [];
  private readonly attachments: SkinAttachments = {};
  private readonly parts = new Map<string, Picture>();
  /** Slots whose pictures go unless something shows them. */
  private readonly choices = new Set<string>();
  private readonly paths = new Map<string, string>();

  bone(name: string, parent: string, x = 0, y = 0, rest: Partial<BoneEntry> = {}): this {
    if (this.hasBone(name)) throw new Error(`There are two bones called "${name}"`);
    const size = this.sizes.get(parent);
    if (!size) throw new Error(`"${name}" hangs on "${parent}", which is no bone`);
    this.bones.push({ name, parent, x, y, ...rest });
    this.sizes.set(name, size * Math.abs(rest.scaleX ?? 1));
    return this;
  }

  /** Another bone at the same joint, which does not turn with it: nobody holds a cup upside down. */
  upright(joint: string): string {
    const name = `${joint}Upright`;
    if (!this.hasBone(name)) this.bone(name, joint, 0, 0, { transform: 'noRotationOrReflection' });
    return name;
  }

  /** `shown` is the first picture unless told otherwise. */
  slot(name: string, bone: string, pictures: Readonly<Record<string, Part>>, shown?: string | null): this {
    if (this.hasSlot(name)) throw new Error(`There are two slots called "${name}"`);
    const size = this.sizes.get(bone);
    if (!size) throw new Error(`"${name}" is to hang on "${bone}", which is no bone`);
    const [first = null] = Object.keys(pictures);
    this.slots.push({ name, bone, attachment: shown === undefined ? first : shown });
    this.attachments[name] = {};
    for (const [attachment, picture] of Object.entries(pictures)) this.add(name, attachment, picture, size);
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

  /** A slot of which only those pictures stay that its animations show. */
  choice(name: string, bone: string, pictures: Readonly<Record<string, Part>>, shown: string | null): this {
    this.choices.add(name);
    return this.slot(name, bone, pictures, shown);
  }

  private add(slot: string, attachment: string, part: Part, size: number): void {
    let path = this.paths.get(part.svg);
    if (!path) {
      path = `${slot}/${attachment}`;
      this.paths.set(part.svg, path);
      this.parts.set(path, { svg: part.svg, width: part.width * size, height: part.height * size });
    }
    const { x, y, width, height, rotation } = part;
    this.attachments[slot]![attachment] = { path, x, y, width, height, ...(rotation && { rotation }) };
  }

  get slotNames(): string[] {
    return this.slots.map((slot) => slot.name);
  }

  hasBone(name: string): boolean {
    return this.sizes.has(name);
  }

  hasSlot(name: string): boolean {
    return name in this.attachments;
  }

  /** The pictures are made for the size at which they are seen. */
  finish(scale: number, animations: Record<string, AnimationEntry>): Actions {
    const [root, ...bones] = this.bones;
    const skeleton: SkeletonFile = {
      skeleton: { spine: '3.8.99' },
      bones: [scale === 1 ? root! : { ...root!, scaleX: scale, scaleY: scale }, ...bones],
      slots: this.slots,
      skins: [{ name: 'default', attachments: this.attachments }],
      animations,
    };
    const sized = ({ svg, width, height }: Picture): Picture => ({ svg, width: width * scale, height: height * scale });
    const parts = Object.fromEntries([...this.parts].map(([path, part]) => [path, sized(part)]));
    return { skeleton, parts, choices: [...this.choices] };
  }
}
