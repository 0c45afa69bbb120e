import type { AnimationEntry } from '../../../src/engine/animation/SkeletonFile';
import type { VoiceName } from '../../../src/engine/audio/recipes';
import type { IconName } from '../icons';
import type { Picture } from '../picture';
import { Doll, showing, type Actions, whenAsked, withOutfits } from './Doll';
import type { Dressed } from './head';
import { another, type LookName, type Looks } from './looks';
import { animate, usual, type RecipeName } from './motions';
import { hung, pictureOf } from './part';
import { buildPerson } from './person';
import { isAnimal } from './skulls';
import type { BeastBone, PersonBone } from './bones';
import { buildBeast, isBeast, type BeastName } from './beasts';

type Drawing = IconName | Picture;

/** A place for pictures that scripts switch: a knife in a hand, a bump on a head, a note on a back. */
export interface Extra<B extends string> {
  on: B;
  /** One picture, called like the slot, or several by their names. */
  picture?: Drawing;
  pictures?: Readonly<Record<string, Drawing>>;
  /** The picture at the start: the first one, another one, or none with `false`. */
  shown?: string | false;
  /** The picture's middle, from the joint, y up. */
  x?: number;
  y?: number;
  width?: number;
  turn?: number;
  /** However the hand turns that holds it. */
  upright?: boolean;
  /** Seen only in these animations, or in all others. */
  during?: readonly string[];
  except?: readonly string[];
  /** The slot right behind it; else it lies over all others. */
  over?: string;
  under?: string;
}

export interface FigureRecord<B extends string = never> extends Looks {
  look?: LookName | BeastName;
  /** Goes through others of the same kind, so that a village has many faces: 0 is the look itself. */
  nth?: number;
  /** 1 is 420 high for a grown-up. */
  scale?: number;
  /** More animations, or other ones, by the names that the level calls. */
  animations?: Readonly<Record<string, RecipeName>>;
  /** More bones, for what scripts hide or for pictures that keep together. */
  bones?: Readonly<Record<B, { on: PersonBone | BeastBone | NoInfer<B>; x?: number; y?: number }>>;
  slots?: Readonly<Record<string, Extra<PersonBone | BeastBone | NoInfer<B>>>>;
  /** The slot whose pictures are whole outfits, each a skin. */
  outfits?: string;
  /** Slots that stay empty: things on the figure take their place. */
  lacks?: RegExp;
  /** Bones that scripts know by names of their own. */
  names?: Readonly<Partial<Record<PersonBone | BeastBone, string>>>;
}

const plain = { age: 'adult', build: 'normal', head: 'round', hair: 'short', wear: 'tshirt', mood: 'calm' } as const;
const bald = { hair: 'bald', marks: [], beard: null, skin: undefined } as const;

function dressed(look: Looks, own: Looks): Dressed {
  const animal = isAnimal(own.head ?? look.head);
  return { ...plain, marks: ['blush'], ...look, ...(animal && bald), ...own };
}

/** A figure with what a level wants to know of it. */
export interface Actor extends Actions {
  voice: VoiceName;
  /** Of the body, without hats and towers of hair. */
  width: number;
  height: number;
}

/** Somebody to put into a level: `figure({ look: 'granny' })`, and any field to make her another one. */
export function figure<const B extends string = never>(record: FigureRecord<B> = {}): Actor {
  const { look = 'man', nth = 0, scale = 1, animations = {}, bones, slots, outfits, lacks, names = {}, ...own } = record;
  const doll = new Doll();
  const { limbs, ...body } = isBeast(look)
    ? buildBeast(doll, look, { ...plain, hair: 'bald', ...own })
    : buildPerson(doll, dressed(another(look, nth), own));
  for (const [name, { on, x, y }] of Object.entries<{ on: string; x?: number; y?: number }>(bones ?? {}))
    doll.bone(name, on, x, y);
  for (const [name, extra] of Object.entries(slots ?? {})) hang(doll, name, extra);
  const all = Object.entries({ ...usual, ...animations });
  const size = scale * body.size;
  const makers = Object.fromEntries(all.map(([name, recipe]) => [name, () => without(unseen(slots, name), animate(recipe, limbs))]));
  const drawn = doll.finish(size, whenAsked(makers));
  const whole = outfits ? withOutfits(drawn, outfits) : drawn;
  const made = lacks ? showing(whole, (slot) => !lacks.test(slot)) : whole;
  return {
    ...made,
    skeleton: renamed(made.skeleton, names),
    voice: own.voice ?? body.voice,
    width: body.width * size,
    height: body.height * size,
  };
}

const unseen = (slots: Readonly<Record<string, Pick<Extra<never>, 'during' | 'except'>>> = {}, animation: string) =>
  Object.keys(slots).filter((name) => {
    const { during, except } = slots[name]!;
    return during ? !during.includes(animation) : except?.includes(animation);
  });

/** Fully transparent: whatever else happens to the slot then holds for the animations in which it is seen. */
const without = (hidden: readonly string[], entry: AnimationEntry): AnimationEntry => ({
  ...entry,
  ...(hidden.length > 0 && {
    slots: { ...entry.slots, ...Object.fromEntries(hidden.map((slot) => [slot, { color: [{ color: 'ffffff00' }] }])) },
  }),
});

function renamed<T>(skeleton: T, names: Readonly<Record<string, string>>): T {
  const all = Object.entries(names);
  if (all.length === 0) return skeleton;
  return JSON.parse(all.reduce((text, [bone, name]) => text.replaceAll(`"${bone}"`, `"${name}"`), JSON.stringify(skeleton)));
}

function hang(
  doll: Doll,
  name: string,
  { on, picture, pictures = picture ? { [name]: picture } : {}, shown, over, under, upright, ...place }: Extra<string>,
): void {
  const parts = Object.entries(pictures).map(([key, each]) => [key, hung(pictureOf(each), place)] as const);
  doll.slot(name, upright ? doll.upright(on) : on, Object.fromEntries(parts), shown === false ? null : shown);
  if (over) doll.place(name, 'over', over);
  if (under) doll.place(name, 'under', under);
}
