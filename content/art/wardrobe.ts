import { figure, type FigureRecord } from './figure';
import { HIPS, NECK } from './figure/body';
import { brows, eyes, glasses, moods, mouths, nose, type GlassesName, type MoodName } from './figure/face';
import { hairOf, type HairColour, type HairName, hairColours } from './figure/hair';
import { hatOf, type HatName } from './figure/hats';
import { showing } from './figure/Doll';
import { part, type Part } from './figure/part';
import { Poser } from './figure/Poser';
import { darker } from './palette';
import { draw, place, type Picture } from './picture';
import { box, disc, inside, move, oval, path, type Shape } from './shapes';

/** Hair, hats and clothes as pictures, for figures whose looks change while the level is played. */

const HEAD = { width: 320, height: 440 };

/** For a slot on "head": drawn around the chin. */
export const onHead = (...shapes: Shape[]): Picture =>
  draw(HEAD.width, HEAD.height, move(HEAD.width / 2, HEAD.height / 2, shapes));

const FACE = 68;
/** For a slot on "head": drawn around the point between the eyes. */
export const onFace = (...shapes: Shape[]): Picture => onHead(move(0, -FACE, shapes));

const colourOf = (colour: HairColour | `#${string}`) =>
  colour.startsWith('#') ? colour : hairColours[colour as HairColour];

export const hairdo = (name: HairName, colour: HairColour | `#${string}` = 'black'): Picture =>
  onHead(hairOf(name).front?.(colourOf(colour), '#f8394b'));

/** What hangs behind the head and towers over it, for a slot below the others. */
export const hairBehind = (name: HairName, colour: HairColour | `#${string}` = 'black'): Picture =>
  draw(HEAD.width, 480, move(HEAD.width / 2, 240, hairOf(name).back?.(colourOf(colour), '#f8394b')));

/** The same in one picture with the front, for hair that is all put up. */
export const updo = (name: HairName, colour: HairColour | `#${string}` = 'black'): Picture => {
  const { front, back } = hairOf(name);
  return onHead(inside(box(-160, -220, 320, 90, 0, '#fff'), back?.(colourOf(colour), '#f8394b')), front?.(colourOf(colour), '#f8394b'));
};

const BESIDE = path('M-200 -220H-79V-58Q-68 -18 -34 3V220H-200zM200 -220H79V-58Q68 -18 34 3V220H200z', '#fff');
/** The same with what hangs on both sides of the face, where nothing can lie behind the head. */
export const locks = (name: HairName, colour: HairColour | `#${string}` = 'black'): Picture => {
  const { front, back } = hairOf(name);
  return onHead(inside(BESIDE, back?.(colourOf(colour), '#f8394b')), front?.(colourOf(colour), '#f8394b'));
};

/** Hair that nobody wears: one sees into it. */
export function wig(name: HairName, colour: HairColour | `#${string}` = 'black'): Picture {
  const { front, back } = hairOf(name);
  return onHead(back?.(darker(colourOf(colour), 0.25), '#f8394b'), front?.(colourOf(colour), '#f8394b'));
}

export function hat(name: HatName, colour?: string): Picture {
  const { front, colour: own = '#f8394b' } = hatOf(name);
  return onHead(front(colour ?? own));
}

/** A bride's flowers, off her head. */
export const garland: Picture = draw(200, 70, place(hat('veil'), -60, -28));

export const spectacles = (name: GlassesName): Picture => onFace(glasses[name]());

const ABOVE_NECK = /^(head|face|beard|mouth|eyes|brows|hair|hairBack|glasses|hat|hatBack|sign\d)$/;
const ARM = /^(held|hand|forearm|arm)/;

/** Somebody as he stands, or as an animation begins, in only some of his parts. */
const partly = (who: FigureRecord, isSeen: (slot: string) => boolean, animation?: string): string =>
  new Poser(showing(figure(who), isSeen)).at(animation);

/** Of a head, in a picture for slots on "head". */
const ofHead = (who: FigureRecord, isSeen: (slot: string) => boolean): Picture =>
  onHead(
    move(
      0,
      HIPS + NECK,
      partly({ ...who, age: 'adult' }, (slot) => ABOVE_NECK.test(slot) && isSeen(slot)),
    ),
  );
const EXPRESSION = /^(mouth|eyes|brows)$/;

/** A whole head: a mask for a slot on "head", a face on a photograph. */
export const headOf = (who: FigureRecord): Picture => ofHead(who, () => true);
/** The same in two pictures, for faces that change. */
export const blankHead = (who: FigureRecord): Picture => ofHead(who, (slot) => !EXPRESSION.test(slot));
export const expression = (who: FigureRecord): Picture => ofHead(who, (slot) => EXPRESSION.test(slot));

const BODY = { width: 400, height: 420 };

/** All that somebody wears below the chin, for a slot on "hips". The arms are part of it, without those left out. */
export function clothes(who: FigureRecord, { without }: { without?: 'Left' | 'Right' } = {}): Picture {
  const { width, height } = BODY;
  const isWorn = (slot: string) => !ABOVE_NECK.test(slot) && !(without && slot.endsWith(without) && ARM.test(slot));
  return draw(width, height, move(width / 2, height / 2 + HIPS, partly(who, isWorn)));
}

/** Only those parts of what somebody wears: a skirt, or a pair of trousers. For a slot on "hips", like `clothes`. */
export function garment(who: FigureRecord, parts: RegExp): Picture {
  const { width, height } = BODY;
  return draw(width, height, move(width / 2, height / 2 + HIPS, partly(who, (slot) => parts.test(slot))));
}

/** Limbs in a pose, around the feet: for people whose arms and legs are things of their own. */
export const limbs = (who: FigureRecord, parts: RegExp, animation: string): Part => part(partly(who, (slot) => parts.test(slot), animation));

/** Limbs that keep a pose whatever the others do, as a slot. */
function still(who: FigureRecord, parts: RegExp, pose: string) {
  const { x, y, ...picture } = limbs(who, parts, pose);
  return { on: 'torso', picture, x, y: y - HIPS } as const;
}

/** An arm of whoever holds something all the time: a slot, and what he lacks for it. */
export function busyArm(who: FigureRecord, side: 'Left' | 'Right', pose: string) {
  const lacks = new RegExp(`^(arm|forearm|hand)${side}$`);
  return { lacks, slot: still(who, lacks, pose) } as const;
}

/** Both arms around what he holds before him: slots behind and over it, and what he lacks for them. */
export const embrace = (who: FigureRecord) =>
  ({
    lacks: /^(arm|forearm|hand)(Left|Right)$/,
    behind: still(who, /^arm(Left|Right)$/, '跪'),
    over: still(who, /^(forearm|hand)(Left|Right)$/, '跪'),
  }) as const;

/** A face for a slot on "head" under the hair: it covers the one that moves. */
export function madeFace(mood: MoodName, skin: string): Picture {
  const [eye, brow, mouth] = moods[mood];
  return onFace(oval(0, 14, 74, 62, skin), nose(skin), eyes[eye](), move(0, -28, brows[brow]('#5a4440', 6)), move(0, 42, mouths[mouth]()));
}

/** For a slot that wears nothing at times. */
export const nothing: Picture = draw(4, 4, disc(2, 2, 1, '#ffffff02'));

/** Somebody from top to toe as a picture, by the feet: for a slot whose joint is that far above the floor. */
export const whole = (who: FigureRecord, joint = HIPS): Picture => draw(400, 900, move(200, 450 + joint, partly(who, () => true)));

/** The same picture around its middle, wider or narrower. */
export const wider = (picture: Picture, share: number): Picture => {
  const { width, height } = picture;
  return draw(width, height, `<g transform="translate(${(width * (1 - share)) / 2}) scale(${share} 1)">${place(picture, 0, 0)}</g>`);
};
