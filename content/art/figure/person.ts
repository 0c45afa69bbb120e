/*
 * Turns a person's looks into bones and layered pictures on a doll, and returns the limbs and
 * measures. Looks and wear are first settled into one cloth of colours, skin and build, which the
 * drawing helpers share. Then joints sets up the skeleton that the slots hang on by name. Slots
 * are added from back to front, so moving a call in buildPerson changes what covers what.
 */
import { darker } from '../palette';
import { box, inside, oval, type Shape } from '../shapes';
import { ARM, builds, dressed, FOREARM, hands, hang, hem, HIPS, LEG, limb, NECK, shoes, wideSleeve } from './body';
import type { Doll } from './Doll';
import { ages, drawBehindHead, drawHead, each, headJoints, skinOf, type Body, type Dressed } from './head';
import { ELBOW, personLimbs } from './limbs';
import type { Held, Looks } from './looks';
import { hung, part, pictureOf, type Part } from './part';
import { wearOf, type Cloth, type Wear } from './wear';

const SIDES = [
  ['Left', -1],
  ['Right', 1],
] as const;

/** Hangs a person's bones and pictures on a doll. */
export function buildPerson(doll: Doll, looks: Dressed): Body {
  const build = builds[looks.build];
  const wear = wearOf(looks.wear);
  const [main, second] = wear.colours;
  const cloth: Cloth = { main: looks.colour ?? main, second: looks.second ?? second, skin: skinOf(looks), build };

  joints(doll, looks);

  // From back to front
  doll.draw('cape', 'cape', wear.cape?.(cloth));
  drawBehindHead(doll, looks, cloth);
  legs(doll, cloth, wear, looks.shoes ?? wear.shoes ?? 'shoes');
  doll.draw('skirt', 'skirt', wear.skirt && skirt(cloth, wear.skirt));
  doll.draw('torso', 'torso', dressed(build, cloth.main, wear.top?.(cloth)));
  arms(doll, cloth, wear, looks.holds);
  doll.draw('collar', 'torso', wear.over?.(cloth));

  drawHead(doll, looks, cloth);

  const { body, head } = ages[looks.age];
  // Body and head have scales of their own for each age, so they are measured apart: the head adds
  // 174 at scale 1, but 87 at 0.5.
  const height = Math.round((HIPS + NECK) * body + 174 * head);
  return {
    limbs: personLimbs(build, doll, {
      stride: isLong(wear.skirt) ? 0.45 : 1,
      lying: { length: height, height: 62 * head },
    }),
    voice: looks.voice ?? 'man',
    size: 1,
    width: Math.max(170 * head, 2 * (build.waist + 30) * body),
    height,
  };
}

/**
 * Of the limb bones, only hips and shoulders carry the mirroring scale. What hangs on them
 * inherits it, so drawings and angles further down are the same for both sides.
 */
function joints(doll: Doll, looks: Dressed): void {
  const age = ages[looks.age];
  const build = builds[looks.build];
  doll.bone('body', 'root', 0, 0, { scaleX: age.body, scaleY: age.body }).bone('hips', 'body', 0, HIPS);
  for (const [side, scaleX] of SIDES) {
    doll
      .bone(`hip${side}`, 'hips', build.waist * 0.47 * scaleX, 0, { scaleX })
      .bone(`thigh${side}`, `hip${side}`)
      .bone(`shin${side}`, `thigh${side}`, 0, -LEG)
      .bone(`foot${side}`, `shin${side}`, 0, -LEG);
  }
  doll.bone('skirt', 'hips').bone('torso', 'hips', 0, 4).bone('cape', 'torso');
  for (const [side, scaleX] of SIDES) {
    doll
      .bone(`shoulder${side}`, 'torso', (build.shoulder - 8) * scaleX, 92, { scaleX })
      .bone(`arm${side}`, `shoulder${side}`, 0, 0, { rotation: hang(build) })
      .bone(`forearm${side}`, `arm${side}`, 0, -ARM, { rotation: ELBOW })
      .bone(`hand${side}`, `forearm${side}`, 0, -FOREARM);
  }
  // The head hangs inside the body's scale, and the division takes that out again: with body 0.8
  // and head 1.2 it gets 1.5, and 0.8 * 1.5 is 1.2.
  headJoints(doll, 'torso', 0, NECK - 4, age.head / age.body, looks);
}

function legs(
  doll: Doll,
  cloth: Cloth,
  { legs = 'trousers', trousers, shoe, skirt }: Wear,
  shoes_: keyof typeof shoes,
): void {
  const { build, skin, main } = cloth;
  const colour = trousers?.(cloth) ?? main;
  const thick = build.limb * 1.18;
  const parts = {
    foot: shoes[shoes_](shoe?.(cloth) ?? '#5a4a5a', skin),
    shin:
      legs === 'trousers' && shoes_ !== 'boots'
        ? hem(LEG, thick, colour)
        : limb(LEG, thick, legs === 'trousers' ? colour : skin, thick * 0.94),
    thigh: limb(LEG, thick * 1.06, legs === 'bare' ? skin : colour, thick),
  };
  // A boot goes over the shin, while a trouser hem falls over the shoe, so these two swap layers.
  // The thigh lies on top either way.
  const order = shoes_ === 'boots' ? (['shin', 'foot', 'thigh'] as const) : (['foot', 'shin', 'thigh'] as const);
  // Under a long gown only the shoes are seen.
  const seen = isLong(skirt) ? (['foot'] as const) : order;
  for (const [side] of SIDES)
    for (const name of seen) doll.slot(`${name}${side}`, `${name}${side}`, { [name]: part(parts[name]) });
  const { waist } = build;
  const seat =
    legs !== 'bare' && !isLong(skirt) && box(3 - waist, -12, waist * 2 - 6, legs === 'shorts' ? 36 : 28, 15, colour);
  // No seat, no slot: part throws when nothing is drawn.
  if (seat) doll.slot('seat', 'hips', { seat: part(seat) });
}

/**
 * Exactly 90 still counts as short. A long skirt shortens the stride, leaves only the shoes of the
 * legs and drops the seat, so this limit governs all three.
 */
const isLong = (skirt: Wear['skirt']) => skirt !== undefined && skirt.length > 90;

/**
 * The hem reaches at least 6 beyond the waist: with waist 40 and flare 30 it goes out to 46. The
 * outline runs down the right side, bends along the hem and climbs the left. At length 100 the
 * hem's corners are at 96 and its middle at 105.
 */
function skirt(cloth: Cloth, { length, flare, fill, trim }: NonNullable<Wear['skirt']>): Shape {
  const waist = cloth.build.waist;
  const wide = Math.max(flare, waist + 6);
  const side = (x: number, w: number) =>
    `C${x * (w + 2)} ${length * 0.3} ${x * wide} ${length * 0.7} ${x * wide} ${length - 4}`;
  const back = `C${-wide} ${length * 0.7} ${-waist - 2} ${length * 0.3} ${2 - waist} -14z`;
  const cut = `<path d="M${2 - waist} -14H${waist - 2}${side(1, waist)}Q0 ${length + 14} ${-wide} ${length - 4}${back}" fill="${fill?.(cloth) ?? cloth.main}"/>`;
  return trim ? inside(cut, cut, trim(cloth, length, wide)) : cut;
}

function arms(doll: Doll, cloth: Cloth, wear: Wear, holds: Looks['holds']): void {
  const sleeve = wear.sleeve?.(cloth) ?? darker(cloth.main, 0.09);
  const cuff = wear.cuff?.(cloth) ?? darker(cloth.main, 0.2);
  const { arm, forearm } = sleeves[wear.sleeves ?? 'long'](cloth.build.limb, cloth.skin, sleeve, cuff);
  const held = inHands(holds);
  for (const [side] of SIDES) {
    const own = held[side];
    const hand = `hand${side}`;
    // A thing without a turn hangs on the bone that upright gives for this hand, a turned one on
    // the hand itself. An empty hand still gets the slot, with no picture in it.
    doll.slot(`held${side}`, own && !isTurned(own) ? doll.upright(hand) : hand, own ? { held: inHand(own) } : {});
    doll.choice(
      `hand${side}`,
      `hand${side}`,
      each(hands, (draw) => draw(wear.hands?.(cloth) ?? cloth.skin)),
      own ? 'fist' : 'open',
    );
    doll.slot(`forearm${side}`, `forearm${side}`, { forearm: part(forearm) });
    doll.slot(`arm${side}`, `arm${side}`, { arm: part(arm) });
  }
}

type Sleeves = (thick: number, skin: string, sleeve: string, cuff: string) => { arm: Shape; forearm: Shape };

const bare = (thick: number, skin: string) => limb(FOREARM, thick * 0.94, skin, thick * 0.82);

/**
 * Shapes in a list are painted in order, so skin comes before the cloth that covers it: a short
 * sleeve lies over the upper half of a whole bare arm.
 */
const sleeves: Record<NonNullable<Wear['sleeves']>, Sleeves> = {
  none: (thick, skin) => ({ forearm: bare(thick, skin), arm: limb(ARM, thick, skin, thick * 0.94) }),
  short: (thick, skin, sleeve) => ({
    forearm: bare(thick, skin),
    arm: [limb(ARM, thick * 0.94, skin), limb(ARM * 0.5, thick * 1.06, sleeve, thick * 1.2)],
  }),
  half: (thick, skin, sleeve) => ({
    forearm: [bare(thick, skin), limb(FOREARM * 0.3, thick * 1.02, sleeve, thick * 1.2)],
    arm: limb(ARM, thick * 1.06, sleeve, thick * 1.02),
  }),
  puffy: (thick, skin, sleeve, cuff) => ({
    forearm: bare(thick, skin),
    arm: [
      limb(ARM, thick * 0.94, skin),
      oval(1, 9, thick * 1.75, thick * 1.6, sleeve),
      box(-thick * 1.2, thick * 1.9, thick * 2.4, 8, 4, cuff),
    ],
  }),
  wide: (thick, _, sleeve, cuff) => ({
    forearm: wideSleeve(FOREARM, thick * 1.08, sleeve, cuff, thick * 2),
    arm: limb(ARM, thick * 1.08, sleeve),
  }),
  // The cuff starts 7 before the end of the forearm and is 11 long, so it reaches 4 over the hand.
  long: (thick, _, sleeve, cuff) => ({
    forearm: [limb(FOREARM, thick, sleeve, thick * 0.96), box(-thick * 1.06, FOREARM - 7, thick * 2.12, 11, 5, cuff)],
    arm: limb(ARM, thick * 1.04, sleeve, thick),
  }),
};

/**
 * The string test has to come first, because the in operator throws on a string. A single thing
 * goes to the right hand. A pair may lack a side, which then counts as an empty hand.
 */
function inHands(holds: Looks['holds']): { Left?: Held; Right?: Held } {
  if (!holds) return {};
  if (typeof holds === 'string' || 'svg' in holds || 'picture' in holds) return { Right: holds };
  return { Left: holds.left, Right: holds.right };
}

/** A tool that was turned to fit the hand goes on turning with it. */
const isTurned = (held: Held) => typeof held === 'object' && 'turn' in held;

/** Its middle in the middle of the hand, unless told otherwise. */
function inHand(held: Held): Part {
  const {
    picture,
    width = 78,
    turn,
    x = 0,
    y = 0,
  } = typeof held === 'object' && 'picture' in held ? held : { picture: held };
  // Here y points up, so the picture's middle sits 8 below the joint, and a given y counts from
  // there: 10 ends up at 2.
  return hung(pictureOf(picture), { width, turn, x, y: y - 8 });
}
