/*
 * Holds the cast as plain data and makes variants of it. Six base people are spread into most of
 * the named looks, which then override single fields. Every look also names its kin, a set of
 * lists of hair, heads, builds and clothes, and another() walks those lists to turn one look into
 * a crowd of similar people. Nothing is random: the same look and number give the same person
 * again. The result is a plain Looks, ready to have its gaps filled with defaults.
 */
import type { IconName } from '../icons';
import type { Picture } from '../picture';
import type { VoiceName } from '../../../src/engine/audio/recipes';
import type { BuildName, ShoeName } from './body';
import type { BeardName, GlassesName, MarkName, MoodName } from './face';
import type { HairColour, HairName } from './hair';
import type { HatName } from './hats';
import type { SkullName } from './skulls';
import type { WearName } from './wear';

/**
 * The type checks the leading # alone; the digits are up to whoever writes them.
 */
type Colour = `#${string}`;
/**
 * Differs from leaving a field out: a look spread from another one keeps the inherited beard when
 * the field is missing and loses it when the field is null.
 */
type None = null;

/**
 * The keys are the skin names a look may use, and `as const` keeps them and their colours as
 * literal types. The fair one is also what skinOf falls back on.
 */
export const skins = {
  pale: '#ffe6d8',
  fair: '#ffd7c2',
  light: '#fcc9a6',
  tan: '#e9a880',
  brown: '#b9785a',
  dark: '#7d4f42',
} as const;

/**
 * The table of ages in head.ts is a Record over these names, so a new age does not compile until
 * it has its sizes there.
 */
export type AgeName = 'baby' | 'child' | 'teen' | 'adult' | 'old';

/** What somebody looks like. Every field has a default, and `null` takes away what a look brings. */
export interface Looks {
  age?: AgeName;
  build?: BuildName;
  /** A person's head, or an animal's on a person's body. */
  head?: SkullName;
  /**
   * Left out, it lets the colour of the skull decide, which matters for animal heads; a value here
   * overrides that colour.
   */
  skin?: keyof typeof skins | Colour;
  hair?: HairName;
  /**
   * Beards are drawn in it too. Black when left out, both in drawing and in another().
   */
  hairColour?: HairColour | Colour;
  /** How he looks while nothing happens. */
  mood?: MoodName;
  /**
   * Drawn over the face in the order of the list. There is no null here: an empty list takes
   * inherited marks away, as the ghost does.
   */
  marks?: readonly MarkName[];
  beard?: BeardName | None;
  glasses?: GlassesName | None;
  /**
   * A hat that is not open also changes the hair that is drawn, so the hair named above may not be
   * the hair seen.
   */
  hat?: HatName | None;
  /**
   * Left out, the hat's own colour is used, and after that the main colour of the clothes.
   */
  hatColour?: Colour;
  wear?: WearName;
  /** Of the clothes: the main colour and that of ties, hems, trousers … */
  colour?: Colour;
  /**
   * Also handed to the drawings of the hair, so changing it can recolour ribbons.
   */
  second?: Colour;
  shoes?: ShoeName;
  /** In the right hand, or in both: an icon of the emoji set or any picture. */
  holds?: Held | { left?: Held; right?: Held } | None;
  voice?: VoiceName;
}

export type Held =
  IconName | Picture | { picture: IconName | Picture; width?: number; turn?: number; x?: number; y?: number };

/** How people of one kind differ from each other. */
interface Kin {
  /**
   * A look varies in a field if its own value stands in the list; otherwise it keeps that value.
   * The order counts, because another() steps through it: an entry put in the middle changes who
   * comes out for a given number.
   */
  hair: readonly HairName[];
  /**
   * A name may stand here several times to come up more often.
   */
  hairColour: readonly HairColour[];
  head: readonly SkullName[];
  build: readonly BuildName[];
  /**
   * Doubles as the test for ordinary clothes. Whatever is not listed, such as a uniform, stays on
   * together with its colour.
   */
  wear: readonly WearName[];
}

/**
 * Starts with the hair of the plain man, so his first variant gets the second entry, short.
 */
const hairOfMen = ['neat', 'short', 'parted', 'crew', 'slick', 'curly', 'spiky'] as const;
const hairOfWomen = ['long', 'bob', 'ponytail', 'wavy', 'bun', 'fringe', 'perm'] as const;
/**
 * Seven entries walked in steps of 3. As 3 and 7 share no factor, seven numbers in a row reach all
 * the entries: black three times, brown twice, chestnut and ink once.
 */
const young = ['black', 'black', 'brown', 'black', 'chestnut', 'ink', 'brown'] as const;
const old = ['grey', 'white', 'grey'] as const;

/**
 * `satisfies` checks the names in the lists yet keeps the keys as literals, which the type of
 * `kin` below is made from.
 */
const kins = {
  boys: {
    hair: ['short', 'bowl', 'spiky', 'crew', 'curly', 'neat'],
    hairColour: young,
    head: ['round', 'chubby', 'round', 'broad'],
    build: ['normal', 'plump', 'slim'],
    wear: ['star', 'tshirt', 'hoodie', 'sailor', 'sweater'],
  },
  girls: {
    hair: ['pigtails', 'buns', 'fringe', 'bob', 'braids', 'ponytail'],
    hairColour: young,
    head: ['round', 'round', 'chubby'],
    build: ['normal', 'slim', 'plump'],
    wear: ['sundress', 'dress', 'hoodie', 'sweater'],
  },
  men: {
    hair: hairOfMen,
    hairColour: young,
    head: ['broad', 'long', 'chubby', 'round'],
    build: ['normal', 'slim', 'plump', 'strong', 'normal'],
    wear: ['shirt', 'tshirt', 'checked', 'sweater', 'hoodie'],
  },
  women: {
    hair: hairOfWomen,
    hairColour: young,
    head: ['round', 'long', 'chubby'],
    build: ['slim', 'slim', 'plump', 'normal'],
    wear: ['dress', 'sundress', 'cardigan', 'sweater', 'shirt'],
  },
  grannies: {
    hair: ['bun', 'perm', 'bob', 'curly'],
    hairColour: old,
    head: ['round', 'chubby', 'long'],
    build: ['plump', 'slim', 'normal'],
    wear: ['cardigan', 'padded', 'apron'],
  },
  grandpas: {
    hair: ['balding', 'bald', 'combed', 'crew', 'neat'],
    hairColour: old,
    head: ['broad', 'long', 'chubby'],
    build: ['normal', 'slim', 'plump'],
    wear: ['tang', 'vest', 'checked', 'sweater'],
  },
} satisfies Record<string, Kin>;

/**
 * An undefined entry leaves the skin unset, so the usual fallback decides. Variants 1 to 5 get
 * light, pale, unset, tan, unset.
 */
const faceColours = [undefined, 'light', 'pale', undefined, 'tan'] as const;
/**
 * Taken in steps of 3 from a list of eight, so neighbours in a crowd differ and eight variants in
 * a row wear eight colours. Keep the length free of the factor 3, or some colours drop out.
 */
const cloths = ['#ff8a5c', '#5aa9e6', '#f7c548', '#7bc47f', '#b287d8', '#f28ab2', '#4fb8a8', '#e0565b'] as const;

/** Somebody else of the same kind. Uniforms and what belongs to them stay. */
export function another(look: LookName, nth: number): Looks {
  // The kin is of use here alone and must not end up in the looks handed out.
  const { kin, ...looks } = lookOf(look);
  // Number 0 is the person himself, so a crowd can be counted from 0 and still contain the
  // original.
  if (nth === 0) return looks;
  // The annotation widens the literal lists to those of Kin, so that the lists of all kins can be
  // read alike.
  const { hair, hairColour, head, build, wear }: Kin = kins[kin];
  // Moves on from the look's own value by nth steps, round and round the list. Expects a whole nth
  // from 0 up: a negative one can point before the start and give undefined.
  const pick = <T>(list: readonly T[], usual: T | undefined, step = 1): T | undefined => {
    // The cast is for the compiler; an undefined value is simply not found. A value listed twice
    // counts from its first place.
    const at = list.indexOf(usual as T);
    // Not in the list means it belongs to this person: a monk stays bald and a monkey keeps its
    // head. Otherwise 'neat' at 0 with nth 8 gives 8 % 7 = 1, 'short'.
    return at < 0 ? usual : list[(at + nth * step) % list.length];
  };
  const clothes = pick(wear, looks.wear);
  // The look is spread first so that the varied fields win, while hat, beard, glasses, marks and
  // voice carry over. For man and 1: hair goes from neat to short, head from broad to long, build
  // from normal to slim, skin becomes light, and the shirt becomes a tshirt in cloths[3]. His hair
  // colour moves from index 0 to 3, which is black again.
  return {
    ...looks,
    hair: pick(hair, looks.hair),
    hairColour: pick(hairColour, looks.hairColour ?? 'black', 3),
    head: pick(head, looks.head ?? 'round'),
    build: pick(build, looks.build ?? 'normal'),
    skin: looks.skin ?? faceColours[nth % faceColours.length],
    ...(wear.includes(looks.wear!) && { wear: clothes, colour: cloths[(nth * 3) % cloths.length] }),
  };
}

/**
 * Adds the one field that another() needs and that drawing does not.
 */
interface Look extends Looks {
  kin: keyof typeof kins;
}

/**
 * `as const` is needed on these base people: without it 'boys' would widen to string and the check
 * of the whole table below would fail. Head and build are left out, and another() then counts them
 * as round and normal.
 */
const boy = { kin: 'boys', voice: 'boy', age: 'child', hair: 'short', marks: ['blush'], wear: 'star' } as const;
/**
 * The teenagers spread from her, schoolgirl and maid, override the age but keep her voice and
 * marks.
 */
const girl = {
  kin: 'girls',
  voice: 'girl',
  age: 'child',
  hair: 'pigtails',
  marks: ['blush', 'lashes'],
  wear: 'sundress',
} as const;
/**
 * His broad head brings thick brows along in drawHead; a look that replaces the head, like the
 * clerk's, loses them unless it has a beard.
 */
const man = { kin: 'men', voice: 'man', head: 'broad', hair: 'neat', wear: 'shirt' } as const;
/**
 * A spread replaces a list as a whole and does not join it. A look with marks of its own must
 * therefore name the lashes again, as richLady and matchmaker do.
 */
const woman = {
  kin: 'women',
  voice: 'woman',
  build: 'slim',
  hair: 'long',
  marks: ['blush', 'lashes'],
  wear: 'dress',
} as const;
/**
 * The witch is spread from her and so keeps the gold glasses, grey hair, wrinkles and voice.
 * Changes here reach her too.
 */
const granny = {
  kin: 'grannies',
  voice: 'granny',
  age: 'old',
  build: 'plump',
  hair: 'bun',
  hairColour: 'grey',
  marks: ['blush', 'wrinkles'],
  glasses: 'gold',
  wear: 'cardigan',
} as const;
/**
 * The white is also the colour of his moustache, and of the long beard of the hermit, who is
 * spread from him.
 */
const grandpa = {
  kin: 'grandpas',
  voice: 'grandpa',
  age: 'old',
  head: 'broad',
  hair: 'balding',
  hairColour: 'white',
  marks: ['blush', 'wrinkles'],
  beard: 'moustache',
  wear: 'tang',
} as const;

/** The usual cast of comic stories. */
export const looks = {
  boy,
  girl,
  man,
  woman,
  granny,
  grandpa,
  baby: { kin: 'boys', age: 'baby', build: 'plump', hair: 'tuft', marks: ['rosy'], wear: 'romper', voice: 'baby' },
  toddler: { kin: 'boys', age: 'baby', build: 'plump', hair: 'bowl', marks: ['rosy'], wear: 'nappy', voice: 'baby' },

  // At home and in the street
  dad: { ...man, hair: 'short', wear: 'sweater', glasses: 'square' },
  mum: { ...woman, hair: 'ponytail', wear: 'apron' },
  uncle: { ...man, build: 'plump', head: 'chubby', hair: 'crew', marks: ['stubble'], wear: 'vest' },
  auntie: { ...woman, build: 'plump', hair: 'perm', hairColour: 'brown', wear: 'padded' },
  fatBoy: { ...boy, build: 'plump', head: 'chubby', hair: 'bowl', marks: ['rosy'], wear: 'tshirt' },
  pupil: { ...boy, hair: 'bowl', wear: 'tracksuit' },
  schoolgirl: { ...girl, age: 'teen', build: 'slim', hair: 'ponytail', wear: 'uniform' },
  student: { ...boy, age: 'teen', build: 'slim', hair: 'parted', glasses: 'round', wear: 'tracksuit' },
  graduate: {
    ...man,
    build: 'slim',
    hair: 'short',
    hat: 'graduate',
    wear: 'scholar',
    colour: '#4b4570',
    second: '#ffc83d',
  },
  richLady: {
    ...woman,
    build: 'plump',
    head: 'chubby',
    hair: 'wavy',
    hairColour: 'chestnut',
    marks: ['rosy', 'lashes', 'mole'],
    wear: 'fur',
  },
  richMan: {
    ...man,
    build: 'plump',
    hair: 'slick',
    glasses: 'sun',
    beard: 'thin',
    wear: 'suit',
    colour: '#b08a3a',
    second: '#7a1f3a',
  },
  beauty: { ...woman, hair: 'wavy', wear: 'evening' },
  beggar: { ...man, build: 'slim', hair: 'spiky', marks: ['stubble'], wear: 'rags' },

  // At work
  boss: { ...man, build: 'plump', head: 'chubby', hair: 'combed', beard: 'moustache', wear: 'suit', colour: '#5a4470' },
  clerk: { ...man, build: 'slim', head: 'long', hair: 'parted', glasses: 'square', wear: 'suit', second: '#2f9bf4' },
  secretary: { ...woman, hair: 'bun', glasses: 'square', wear: 'shirt', colour: '#fbf4fa', second: '#46406f' },
  teacher: { ...woman, hair: 'bob', glasses: 'square', wear: 'cardigan', colour: '#3f9a8a' },
  headmaster: { ...man, hair: 'combed', hairColour: 'grey', glasses: 'gold', wear: 'suit', colour: '#6b5a4a' },
  chef: { ...man, build: 'plump', hair: 'short', beard: 'handlebar', hat: 'chef', wear: 'chef' },
  waiter: { ...man, build: 'slim', hair: 'slick', wear: 'tuxedo', colour: '#3a3350', second: '#f8394b' },
  doctor: { ...man, hair: 'neat', glasses: 'round', wear: 'doctor' },
  nurse: { ...woman, hair: 'bob', hat: 'nurse', wear: 'nurse' },
  policeman: { ...man, build: 'strong', hair: 'crew', hat: 'police', wear: 'police' },
  policewoman: { ...woman, hair: 'bob', hat: 'police', wear: 'police' },
  worker: { ...man, build: 'strong', skin: 'light', hair: 'crew', marks: ['stubble'], hat: 'helmet', wear: 'builder' },
  mechanic: { ...man, hair: 'short', hat: 'cap', hatColour: '#4d7fd0', wear: 'overalls', colour: '#ffb84d' },
  farmer: { ...man, skin: 'light', hair: 'crew', hat: 'straw', wear: 'overalls' },
  shopkeeper: { ...woman, build: 'plump', head: 'chubby', hair: 'bun', wear: 'apron', colour: '#f8554b' },
  courier: {
    ...man,
    build: 'slim',
    hair: 'short',
    hat: 'helmet',
    hatColour: '#ffd12f',
    wear: 'hoodie',
    colour: '#ffc21f',
  },
  singer: {
    ...man,
    build: 'slim',
    hair: 'spiky',
    hairColour: 'pink',
    glasses: 'sun',
    wear: 'tuxedo',
    colour: '#8b62bf',
    second: '#ffd54a',
  },
  sportsman: {
    ...man,
    build: 'strong',
    hair: 'crew',
    hat: 'headband',
    wear: 'vest',
    colour: '#f8394b',
    shoes: 'sneakers',
  },
  swimmer: { ...man, build: 'strong', hair: 'short', wear: 'swimmer' },

  // Great days
  bride: { ...woman, hair: 'bun', hat: 'veil', wear: 'wedding' },
  groom: { ...man, hair: 'neat', wear: 'tuxedo' },
  princess: { ...woman, hair: 'wavy', hairColour: 'blond', hat: 'tiara', wear: 'gown' },
  king: {
    ...man,
    build: 'plump',
    age: 'old',
    hair: 'curly',
    hairColour: 'white',
    beard: 'full',
    hat: 'crown',
    wear: 'hero',
    colour: '#c5283d',
    second: '#ffc83d',
  },

  // Old times
  emperor: { ...man, hair: 'slick', beard: 'three', hat: 'emperor', wear: 'emperor' },
  empress: { ...woman, hair: 'parted', hat: 'phoenix', wear: 'consort', colour: '#f0a818', second: '#e0352f' },
  consort: { ...woman, hair: 'court', hairColour: 'ink', wear: 'consort' },
  official: { ...man, build: 'plump', head: 'chubby', hair: 'slick', beard: 'thin', hat: 'official', wear: 'official' },
  eunuch: {
    ...man,
    build: 'slim',
    head: 'long',
    skin: 'pale',
    hair: 'slick',
    marks: ['rosy'],
    hat: 'official',
    wear: 'official',
    colour: '#4f6fb0',
  },
  general: { ...man, build: 'strong', skin: 'light', hair: 'slick', beard: 'full', hat: 'general', wear: 'armour' },
  soldier: {
    ...man,
    hair: 'slick',
    hat: 'general',
    hatColour: '#b08a5a',
    wear: 'armour',
    colour: '#b08a5a',
    second: '#4f7fb0',
  },
  scholar: { ...man, build: 'slim', hair: 'scholar', wear: 'scholar' },
  maiden: { ...woman, hair: 'maiden', hairColour: 'ink', wear: 'maiden' },
  maid: { ...girl, age: 'teen', build: 'slim', hair: 'buns', wear: 'maiden', colour: '#9fe0c0', second: '#ffc0a8' },
  peasant: { ...man, skin: 'light', hair: 'topknot', wear: 'peasant' },
  monk: { ...man, hair: 'bald', wear: 'monk' },
  hermit: { ...grandpa, hair: 'topknot', beard: 'long', wear: 'scholar', colour: '#f6f1f7', second: '#8fb7d8' },
  matchmaker: {
    ...woman,
    build: 'plump',
    hair: 'bun',
    marks: ['rosy', 'mole', 'lashes'],
    hat: 'flower',
    hatColour: '#f8394b',
    wear: 'padded',
    colour: '#c0405f',
  },

  // Rascals and spooks
  thief: {
    ...man,
    build: 'slim',
    head: 'long',
    hair: 'crew',
    marks: ['stubble'],
    hat: 'beanie',
    hatColour: '#46415f',
    wear: 'thief',
    mood: 'sly',
  },
  prisoner: { ...man, hair: 'bald', marks: ['stubble', 'scar'], wear: 'prisoner' },
  thug: {
    ...man,
    build: 'strong',
    hair: 'mohawk',
    hairColour: 'ginger',
    marks: ['scar'],
    wear: 'vest',
    colour: '#3a3350',
    mood: 'angry',
    shoes: 'boots',
  },
  ghost: {
    ...woman,
    skin: '#eaf1fb',
    hair: 'long',
    hairColour: 'ink',
    marks: [],
    wear: 'scholar',
    colour: '#f7fbff',
    second: '#cfe0f2',
    voice: 'ghost',
  },
  zombie: {
    ...man,
    skin: '#a8cf8e',
    hair: 'spiky',
    hairColour: '#4f5a3f',
    marks: ['shine', 'scar'],
    wear: 'rags',
    voice: 'monster',
  },
  // Hops through old stories with a spell on its brow.
  jiangshi: {
    ...man,
    skin: '#b9d6c8',
    hair: 'slick',
    marks: [],
    glasses: 'charm',
    hat: 'official',
    wear: 'official',
    colour: '#3f5a8f',
    voice: 'monster',
  },
  devil: {
    ...man,
    skin: '#ff8a6b',
    hair: 'slick',
    hat: 'horns',
    beard: 'goatee',
    wear: 'suit',
    colour: '#7a1f3a',
    second: '#3a2a35',
    mood: 'sly',
    voice: 'monster',
  },
  angel: { ...girl, hair: 'curly', hairColour: 'blond', hat: 'halo', wear: 'wedding' },
  witch: { ...granny, build: 'slim', hair: 'long', hat: 'wizard', wear: 'witch', mood: 'sly' },
  monkey: { kin: 'boys', voice: 'boy', age: 'child', head: 'monkey', wear: 'pelt' },
  frog: { kin: 'boys', voice: 'duck', age: 'child', build: 'plump', head: 'frog', wear: 'pelt' },
  monkeyKing: {
    ...man,
    age: 'teen',
    head: 'monkey',
    hat: 'phoenix',
    wear: 'armour',
    colour: '#ffc21f',
    second: '#e0352f',
  },
  pigMonk: { ...man, build: 'plump', head: 'pig', voice: 'pig', wear: 'monk', colour: '#5a6a9a', second: '#3a3350' },
  hero: { ...man, build: 'strong', hair: 'neat', wear: 'hero' },
  knight: { ...man, hair: 'parted', hat: 'knight', wear: 'knight' },
} satisfies Record<string, Look>;

/**
 * Made from the keys of the table, so a new entry is a valid name at once and a removed one fails
 * to compile wherever it is still used.
 */
export type LookName = keyof typeof looks;
/**
 * Widens the exact type of one entry to Look, so fields that some entries lack, such as skin or
 * head, can be read from any of them.
 */
const lookOf = (name: LookName): Look => looks[name];
