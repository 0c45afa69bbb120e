import { darker } from '../palette';
import { icon } from '../icons';
import type { Picture } from '../picture';
import { move } from '../shapes';
import { ARM, builds, dressed, FOREARM, hands, HIPS, LEG, limb, NECK, shoes, trunk, wideSleeve, type HandName } from './body';
import type { Doll } from './Doll';
import { beards, brows, eyes, glasses, marks, moods, mouths, type MoodName } from './face';
import { hairColours, hairOf } from './hair';
import { hatOf } from './hats';
import { skins, type AgeName, type Held, type Looks } from './looks';
import { personLimbs } from './limbs';
import type { Limbs } from './Motion';
import { part, type Part } from './part';
import { signs } from './signs';
import { beak, skullOf } from './skulls';
import { wearOf, type Cloth } from './wear';

/** Bones of a person, in a stretch from the floor to the fingers. Left and right are the viewer's. */
export const personBones = [
  'root', 'body', 'hips', 'skirt', 'hipLeft', 'thighLeft', 'shinLeft', 'footLeft', 'hipRight', 'thighRight', 'shinRight', 'footRight',
  'torso', 'cape', 'shoulderLeft', 'armLeft', 'forearmLeft', 'handLeft', 'shoulderRight', 'armRight', 'forearmRight', 'handRight',
  'head', 'hair', 'hat', 'face', 'eyes', 'brows', 'mouth', 'sign1', 'sign2', 'sign3',
] as const;
export type PersonBone = (typeof personBones)[number];

/** How big body and head are. Faces of the young sit lower and have bigger eyes. */
const ages: Record<AgeName, { body: number; head: number; face: number; eyes: number }> = {
  baby: { body: 0.42, head: 0.76, face: -10, eyes: 1.14 },
  child: { body: 0.66, head: 0.94, face: -6, eyes: 1.1 },
  teen: { body: 0.86, head: 0.98, face: -3, eyes: 1.05 },
  adult: { body: 1, head: 1, face: 0, eyes: 1 },
  old: { body: 0.9, head: 1, face: -2, eyes: 0.92 },
};

export type Dressed = Required<Pick<Looks, 'age' | 'build' | 'head' | 'hair' | 'wear' | 'mood'>> & Looks;

const colourOf = <T extends Record<string, string>>(table: T, name: string) => table[name] ?? name;

/** Hangs a person's bones and pictures on a doll. */
export function buildPerson(doll: Doll, looks: Dressed): Limbs {
  const age = ages[looks.age];
  const skull = skullOf(looks.head);
  const skin = looks.skin ? colourOf(skins, looks.skin) : (skull.colour ?? skins.fair);
  const hair = colourOf(hairColours, looks.hairColour ?? 'black');
  const build = builds[looks.build];
  const wear = wearOf(looks.wear);
  const cloth: Cloth = { main: looks.colour ?? wear.colours[0], second: looks.second ?? wear.colours[1], skin, build };

  // Bones
  const hipX = build.waist * 0.47;
  const shoulderX = build.shoulder - 8;
  doll.bone('body', 'root').bone('hips', 'body', 0, HIPS * age.body, { scaleX: age.body, scaleY: age.body }).bone('skirt', 'hips');
  for (const [side, scaleX] of [['Left', -1], ['Right', 1]] as const) {
    doll
      .bone(`hip${side}`, 'hips', hipX * scaleX, 0, { scaleX })
      .bone(`thigh${side}`, `hip${side}`)
      .bone(`shin${side}`, `thigh${side}`, 0, -LEG)
      .bone(`foot${side}`, `shin${side}`, 0, -LEG);
  }
  doll.bone('torso', 'hips', 0, 4).bone('cape', 'torso');
  for (const [side, scaleX] of [['Left', -1], ['Right', 1]] as const) {
    doll
      .bone(`shoulder${side}`, 'torso', shoulderX * scaleX, 92, { scaleX })
      .bone(`arm${side}`, `shoulder${side}`, 0, 0, { rotation: 13 })
      .bone(`forearm${side}`, `arm${side}`, 0, -ARM, { rotation: -4 })
      .bone(`hand${side}`, `forearm${side}`, 0, -FOREARM);
  }
  const grown = age.head / age.body;
  doll
    .bone('head', 'torso', 0, NECK - 4, { scaleX: grown, scaleY: grown })
    .bone('hair', 'head', 0, 110)
    .bone('hat', 'head', 0, 140)
    .bone('face', 'head', 0, 68 + age.face)
    .bone('eyes', 'face', 0, 0, { scaleX: age.eyes, scaleY: age.eyes })
    .bone('brows', 'face', 0, 28)
    .bone('mouth', 'face', 0, -(skull.mouth ?? 42));
  for (const sign of ['sign1', 'sign2', 'sign3']) doll.bone(sign, 'head', 0, 80);

  // Slots, from back to front
  const hat = looks.hat ? hatOf(looks.hat) : null;
  const hatColour = looks.hatColour ?? hat?.colour ?? cloth.main;
  const crop = hairOf(hat && !hat.open ? underHat(looks.hair) : looks.hair);
  const optional = (name: string, bone: string, shape: Parameters<typeof part>[0]) => {
    doll.slot(name, bone, shape ? { [name]: part(shape) } : {});
  };

  if (wear.cape) optional('cape', 'cape', wear.cape(cloth));
  if (hat?.back) optional('hatBack', 'hair', move(0, 110, hat.back(hatColour)));
  if (crop.back) optional('hairBack', 'hair', move(0, 110, crop.back(hair, cloth.second)));

  const { legs = 'trousers', skirt } = wear;
  const trousers = wear.trousers?.(cloth) ?? cloth.main;
  const legColour = legs === 'bare' ? skin : trousers;
  const shoe = shoes[looks.shoes ?? wear.shoes ?? 'shoes'](wear.shoe?.(cloth) ?? '#5a4a5a', skin);
  const thick = build.limb * 1.18;
  for (const side of ['Left', 'Right'] as const) {
    optional(`foot${side}`, `foot${side}`, shoe);
    optional(`shin${side}`, `shin${side}`, limb(LEG, thick, legs === 'trousers' ? trousers : skin, thick * 0.94));
    optional(`thigh${side}`, `thigh${side}`, limb(LEG, thick * 1.06, legColour, thick));
  }
  if (legs !== 'bare') optional('seat', 'hips', `<rect x="${-build.waist + 3}" y="-12" width="${build.waist * 2 - 6}" height="${legs === 'shorts' ? 36 : 28}" rx="15" fill="${trousers}"/>`);
  if (skirt) optional('skirt', 'skirt', skirtOf(cloth, skirt));
  optional('torso', 'torso', dressed(build, cloth.main, wear.top?.(cloth)));

  const sleeve = wear.sleeve?.(cloth) ?? darker(cloth.main, 0.09);
  const cuff = wear.cuff?.(cloth) ?? darker(cloth.main, 0.2);
  const held = heldBy(looks.holds);
  for (const side of ['Left', 'Right'] as const) {
    const own = held[side];
    doll.slot(`held${side}`, `hand${side}`, own ? { held: own } : {});
    const gestures = Object.keys(hands) as HandName[];
    doll.choice(`hand${side}`, `hand${side}`, Object.fromEntries(gestures.map((name) => [name, part(hands[name](skin))])), own ? 'fist' : 'open');
    for (const [bone, shape] of Object.entries(arm(wear.sleeves ?? 'long', build.limb, skin, sleeve, cuff))) {
      optional(`${bone}${side}`, `${bone}${side}`, shape);
    }
  }
  if (wear.over) optional('collar', 'torso', wear.over(cloth));

  const face = (shape: Parameters<typeof part>[0], y: number) => move(0, y, shape);
  optional('head', 'head', skull.skull(skin));
  optional('face', 'face', [skull.face(skin), (looks.marks ?? []).map((mark) => marks[mark]())]);
  if (looks.beard) optional('beard', 'face', beards[looks.beard](hair));
  const [eye, brow, mouth] = moods[looks.mood];
  const mouthParts = Object.entries(mouths).map(([name, draw]) => [name, part(skull.beak ? beak(skull.beak, OPEN[name] ?? 0) : draw())]);
  doll.choice('mouth', 'mouth', Object.fromEntries(mouthParts), mouth);
  doll.choice('eyes', 'eyes', Object.fromEntries(Object.entries(eyes).map(([name, draw]) => [name, part(draw())])), eye);
  const thickBrow = looks.head === 'broad' || looks.beard ? 8 : 5.5;
  const browColour = skull.colour ? darker(skin, 0.5) : darker(hair, 0.1);
  doll.choice('brows', 'brows', Object.fromEntries(Object.entries(brows).map(([name, draw]) => [name, part(draw(browColour, thickBrow))])), brow);
  if (crop.front) optional('hair', 'head', crop.front(hair, cloth.second));
  if (looks.glasses) optional('glasses', 'face', face(glasses[looks.glasses](), 0));
  if (hat) optional('hat', 'hat', move(0, 140, hat.front(hatColour)));
  for (const sign of ['sign1', 'sign2', 'sign3']) {
    doll.choice(sign, sign, Object.fromEntries(Object.entries(signs).map(([name, draw]) => [name, part(draw())])), null);
  }
  return personLimbs(build, skirt && skirt.length > 90 ? 0.5 : 1, doll.boneNames, doll.slotNames);
}

const OPEN: Record<string, number> = { talk: 7, round: 6, grin: 8, wide: 12, laugh: 14, shout: 13, gasp: 14, wail: 13, chew: 4 };

const TALL: Partial<Record<NonNullable<Looks['hair']>, NonNullable<Looks['hair']>>> = {
  spiky: 'short', mohawk: 'crew', bun: 'parted', buns: 'pigtails', topknot: 'slick', scholar: 'long', maiden: 'long', court: 'parted', afro: 'curly',
};
/** Hair that towers would stick out of a hat. */
const underHat = (hair: NonNullable<Looks['hair']>) => TALL[hair] ?? hair;

function skirtOf(cloth: Cloth, { length, flare, fill, trim }: NonNullable<ReturnType<typeof wearOf>['skirt']>) {
  const w = cloth.build.waist;
  const wide = Math.max(flare, w + 6);
  const outline = `M${-w + 2} -14H${w - 2}C${w + 2} ${length * 0.3} ${wide} ${length * 0.7} ${wide} ${length - 4}Q0 ${length + 14} ${-wide} ${length - 4}C${-wide} ${length * 0.7} ${-w - 2} ${length * 0.3} ${-w + 2} -14z`;
  const colour = fill?.(cloth) ?? cloth.main;
  const id = `<path d="${outline}" fill="${colour}"/>`;
  return trim ? insideOf(id, trim(cloth, length, wide)) : id;
}

import { inside } from '../shapes';
const insideOf = (shape: string, details: Parameters<typeof part>[0]) => inside(shape, shape, details);

function arm(sleeves: NonNullable<ReturnType<typeof wearOf>['sleeves']>, thick: number, skin: string, sleeve: string, cuff: string) {
  const fore = thick * 0.94;
  const bare = limb(FOREARM, fore, skin, fore * 0.86);
  switch (sleeves) {
    case 'none':
      return { forearm: bare, arm: limb(ARM, thick, skin, fore) };
    case 'short':
      return { forearm: bare, arm: [limb(ARM, fore, skin), limb(ARM * 0.5, thick * 1.06, sleeve, thick * 1.2)] };
    case 'half':
      return { forearm: [bare, limb(FOREARM * 0.3, thick * 1.02, sleeve, thick * 1.2)], arm: limb(ARM, thick * 1.06, sleeve, thick * 1.02) };
    case 'puffy':
      return { forearm: bare, arm: [limb(ARM, fore, skin), `<ellipse cx="1" cy="9" rx="${thick * 1.75}" ry="${thick * 1.6}" fill="${sleeve}"/>`, `<rect x="${-thick * 1.2}" y="${thick * 1.9}" width="${thick * 2.4}" height="8" rx="4" fill="${cuff}"/>`] };
    case 'wide':
      return { forearm: wideSleeve(FOREARM, thick * 1.08, sleeve, cuff, thick * 2), arm: limb(ARM, thick * 1.08, sleeve) };
    default:
      return {
        forearm: [limb(FOREARM, thick, sleeve, thick * 0.96), `<rect x="${-thick * 1.06}" y="${FOREARM - 5}" width="${thick * 2.12}" height="11" rx="5" fill="${cuff}"/>`],
        arm: limb(ARM, thick * 1.04, sleeve, thick),
      };
  }
}

export const pictureOf = (source: Picture | string): Picture => (typeof source === 'string' ? icon(source as never) : source);

function heldBy(holds: Looks['holds']): { Left?: Part; Right?: Part } {
  if (!holds) return {};
  if (typeof holds === 'object' && ('left' in holds || 'right' in holds)) {
    return { ...(holds.left && { Left: heldPart(holds.left) }), ...(holds.right && { Right: heldPart(holds.right) }) };
  }
  return { Right: heldPart(holds as Held) };
}

/** In the middle of the hand. */
function heldPart(held: Held): Part {
  const { picture, width, turn = 0, x = 0, y = 0 } = typeof held === 'object' && 'picture' in held ? held : { picture: held };
  return hung(pictureOf(picture), { width: width ?? 78, turn, x, y: y - 8 });
}

/** Any picture as a part, its middle at that point. */
export function hung(picture: Picture, { width = picture.width, turn = 0, x = 0, y = 0 }): Part & { rotation?: number } {
  const height = (width * picture.height) / picture.width;
  return { svg: picture.svg, width, height, x, y, ...(turn && { rotation: turn }) };
}

export { trunk };
export type { MoodName };
