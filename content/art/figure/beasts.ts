/*
 * Holds the looks of each beast as data and builds a doll from them, seen from the side.
 * buildBeast settles the colours first, since legs, coat, tail and head all depend on them, then
 * hangs the bones from the root outwards, and last draws the pictures from the far side to the
 * near one. What it returns tells the caller how to move paws or wings and how much room the beast
 * takes. Positions of bones count upwards, while the drawings count downwards from their joint.
 */
import type { VoiceName } from '../../../src/engine/audio/recipes';
import { darker, lighter } from '../palette';
import { box, disc, inside, line, oval, path, type Shape } from '../shapes';
import { limb } from './body';
import type { Doll } from './Doll';
import { drawHead, headJoints, type Body, type Dressed } from './head';
import type { Limbs } from './BodyMotion';
import { skullOf, type SkullName } from './skulls';

/** Around the hips of the hind legs; the neck is 104 to the right and 34 above. */
interface Beast {
  head: SkullName;
  /** 1 is a dog beside a grown-up. */
  size: number;
  voice?: VoiceName;
  /** Of the coat, if it is not the head's usual one. */
  colour?: string;
  /**
   * For tails, coats and some legs; without one it is the fur, made a little darker.
   */
  second?: string;
  /** How far the body hangs and how high the back is, of a dog's. */
  bulk?: number;
  /**
   * Drawn within the outline of the body, so marks may reach beyond it.
   */
  coat?: (fur: string, second: string) => Shape;
  /** Around its root. */
  tail?: (fur: string, second: string) => Shape;
  legs?: (fur: string, second: string) => string;
  /** Two thin legs, and a wing on the body. */
  bird?: boolean;
}

/**
 * Each number is the x where a stripe starts, near the back; it then runs 34 down.
 */
const stripes =
  (...at: number[]) =>
  (_: string, second: string) =>
    at.map((x) => line(`M${x} -66q6 16 2 34`, second, 8));

const curled = (fur: string) => line('M0 0C-26 -8 -40 -34 -24 -52C-12 -62 4 -50 -4 -38', fur, 15);
/**
 * The tip repeats the outer edge of the tail and has to come after it to lie on top.
 */
const bushy = (fur: string, tip: string) => [
  path('M4 8C-30 12 -66 -8 -72 -50C-74 -66 -60 -72 -50 -62C-36 -48 -14 -40 6 -14z', fur),
  path(
    'M-72 -50C-74 -66 -60 -72 -50 -62C-46 -58 -42 -54 -38 -51C-46 -42 -58 -36 -69 -34C-71 -39 -72 -45 -72 -50z',
    tip,
  ),
];

export const beasts = {
  dog: {
    head: 'dog',
    size: 1,
    second: '#ffe3b5',
    tail: curled,
    coat: (_, second) => [oval(124, 8, 34, 34, second), oval(14, -44, 30, 22, '#b5713f')],
  },
  cat: {
    voice: 'cat',
    head: 'cat',
    size: 0.82,
    second: '#e8862a',
    tail: (fur, second) => [
      line('M0 0C-40 -4 -34 -44 -46 -66C-50 -78 -62 -78 -66 -70', fur, 14),
      line('M-42 -58q-4 -12 -8 -14', second, 14),
    ],
    coat: stripes(8, 32, 56),
  },
  pig: {
    voice: 'pig',
    head: 'pig',
    size: 0.98,
    bulk: 1.16,
    tail: (fur) => line('M0 0C-14 4 -24 -4 -18 -14C-10 -22 0 -12 -8 -6C-18 0 -34 -8 -32 -22', darker(fur, 0.12), 7),
  },
  cow: {
    voice: 'monster',
    head: 'cow',
    size: 1.42,
    second: '#6a5f72',
    bulk: 1.08,
    tail: (fur, second) => [line('M0 0C-26 4 -28 26 -30 48', darker(fur, 0.08), 8), oval(-31, 56, 9, 15, second)],
    coat: (_, second) => [
      oval(8, -30, 26, 20, second),
      oval(62, -4, 24, 17, second),
      oval(100, -44, 20, 16, second),
      oval(28, 34, 18, 14, '#ffb0b0'),
    ],
  },
  sheep: {
    head: 'sheep',
    size: 1.05,
    bulk: 1.06,
    second: '#ffffff',
    tail: () => disc(-8, -2, 17, '#ffffff'),
    // The box is larger than the body on all sides and recolours all of it, so the fur colour is
    // left for the head and legs.
    coat: (_, second) => [
      box(-80, -90, 260, 160, 0, second),
      [-20, 10, 40, 70, 100].map((x, i) => line(`M${x} ${i % 2 ? -30 : -8}q8 10 18 0`, '#e6deee', 5)),
    ],
    legs: (fur) => darker(fur, 0.1),
  },
  rabbit: { voice: 'cat', head: 'rabbit', size: 0.62, tail: (fur) => disc(-10, -6, 18, lighter(fur, 0.5)), bulk: 1.05 },
  fox: {
    head: 'fox',
    size: 0.92,
    second: '#fff0dc',
    tail: bushy,
    coat: (_, second) => oval(104, 18, 34, 34, second),
    legs: () => '#5a3a3a',
  },
  wolf: {
    head: 'wolf',
    size: 1.08,
    second: '#eef0fa',
    tail: bushy,
    coat: (_, second) => oval(104, 18, 34, 34, second),
  },
  bear: { head: 'bear', voice: 'monster', size: 1.45, bulk: 1.18, tail: (fur) => disc(-4, -8, 14, fur) },
  panda: {
    head: 'panda',
    size: 1.3,
    bulk: 1.16,
    second: '#433b6b',
    tail: (fur) => disc(-4, -8, 14, fur),
    coat: (_, second) => box(70, -90, 40, 160, 18, second),
    legs: (_, second) => second,
  },
  tiger: {
    voice: 'monster',
    head: 'tiger',
    size: 1.36,
    second: '#4b3540',
    tail: (fur, second) => [
      line('M0 0C-40 -2 -34 -44 -56 -62', fur, 16),
      line('M-34 -30l-12 2M-50 -56l-8 -6', second, 14),
    ],
    coat: stripes(-6, 18, 42, 66),
  },
  mouse: {
    voice: 'cat',
    head: 'mouse',
    size: 0.42,
    tail: () => line('M0 4C-30 14 -40 -14 -60 -6C-74 0 -80 -14 -92 -12', '#ff9fa8', 8),
  },
  chicken: {
    head: 'chicken',
    size: 0.68,
    voice: 'duck',
    bird: true,
    second: '#f0e6f2',
    // The larger shape in the second colour comes first, and the smaller one over it leaves its
    // back edge showing.
    tail: (fur, second) => [
      path('M8 16C-30 6 -56 -22 -50 -56C-36 -52 -30 -44 -26 -36C-26 -52 -20 -60 -10 -66C2 -44 14 -20 16 4z', second),
      path('M8 16C-16 0 -30 -24 -26 -36C-26 -52 -20 -60 -10 -66C2 -44 14 -20 16 4z', fur),
    ],
  },
  rooster: {
    head: 'chicken',
    size: 0.82,
    colour: '#f08a45',
    voice: 'duck',
    bird: true,
    second: '#2f9a5a',
    tail: (_, second) => [
      path('M8 16C-50 12 -84 -22 -74 -62C-54 -64 -40 -50 -32 -38C-36 -62 -26 -80 -10 -84C8 -54 18 -20 16 4z', second),
      line('M0 6C-26 -6 -44 -28 -50 -46', '#ffb02e', 8),
    ],
  },
  duck: {
    head: 'duck',
    size: 0.62,
    voice: 'duck',
    bird: true,
    tail: (fur) => path('M10 14C-16 10 -36 -8 -44 -30C-24 -30 -2 -26 14 -10z', darker(fur, 0.08)),
  },
} satisfies Record<string, Beast>;

/**
 * Taken from the data, so a new entry above becomes a valid name by itself.
 */
export type BeastName = keyof typeof beasts;
export const isBeast = (name: string): name is BeastName => name in beasts;

/**
 * Height of the hips above the floor and also the length of the legs: both must agree for the feet
 * to touch the ground.
 */
const HIPS = 56;
const BIRD_HIPS = 44;

/** Hangs a beast's bones and pictures on a doll; it looks to the right. */
export function buildBeast(doll: Doll, name: BeastName, looks: Dressed & { colour?: string }): Body {
  // The wider type allows asking for optional fields that this beast's own entry lacks.
  const beast: Beast = beasts[name];
  // The wearer's choice wins, then the beast's own colour, then that of its skull. A rooster
  // shares the chicken's head but stays orange through its own colour.
  const fur = looks.colour ?? beast.colour ?? skullOf(beast.head).colour ?? '#ffffff';
  const second = looks.second ?? beast.second ?? darker(fur, 0.15);
  const { bulk = 1, bird = false } = beast;
  const hips = bird ? BIRD_HIPS : HIPS;
  const legColour = bird ? '#ff9a3d' : (beast.legs?.(fur, second) ?? fur);
  // The far legs are darker, which sets them apart from the near ones of the same shape.
  const legs = { near: leg(hips, legColour, bird), far: leg(hips, darker(legColour, 0.16), bird) };

  doll.bone('body', 'root').bone('hips', 'body', bird ? -8 : -52, hips);
  doll.bone('thighLeft', 'hips', bird ? -6 : -8).bone('thighRight', 'hips', bird ? 18 : 16);
  doll.bone('torso', 'hips').bone('tail', 'torso', bird ? -40 : -36, bird ? 40 : 34);
  // x of the front legs, or of the wings of a bird; the left one is near.
  for (const [side, x] of [
    ['Left', bird ? 2 : 84],
    ['Right', bird ? 40 : 106],
  ] as const) {
    doll.bone(`shoulder${side}`, 'torso', x, bird ? 42 : 0).bone(`arm${side}`, `shoulder${side}`);
  }
  doll.bone('neck', 'torso', bird ? 34 : 92, bird ? 52 : 40);
  // The beast's own head and fur come after the looks and so override any head or skin given
  // there.
  const head = { ...looks, head: beast.head, skin: fur as `#${string}` };
  headJoints(doll, 'neck', 0, 0, 0.74, head);

  // Bulk stretches only the heights: at 1.16 the belly hangs 30.2 instead of 26 below the hips,
  // while the length and the joints stay the same. Birds have one fixed outline.
  const body = bird
    ? path('M-50 -34C-46 -72 70 -88 70 -40C72 2 48 24 12 24C-24 24 -52 4 -50 -34z', fur)
    : path(
        `M-44 ${-20 * bulk}C-44 ${-58 * bulk} -20 ${-62 * bulk} 30 ${-60 * bulk}C90 ${-62 * bulk} 126 ${-60 * bulk} 126 -18C126 ${16 * bulk} 110 ${26 * bulk} 40 ${26 * bulk}C-30 ${26 * bulk} -44 ${14 * bulk} -44 ${-20 * bulk}z`,
        fur,
      );
  doll.draw('tail', 'tail', beast.tail?.(fur, second));
  doll.draw('thighRight', 'thighRight', legs.far);
  // A bird's far wing would be hidden behind its body, so it has a bone but no picture.
  if (!bird) doll.draw('armRight', 'armRight', legs.far);
  doll.draw(
    'torso',
    'torso',
    inside(body, body, beast.coat?.(fur, second), oval(bird ? 34 : 92, bird ? -58 : -44, 50, 16, '#3a1f4d26')),
  );
  doll.draw('thighLeft', 'thighLeft', legs.near);
  doll.draw('armLeft', 'armLeft', bird ? wing(name === 'rooster' ? second : darker(fur, 0.07)) : legs.near);
  drawHead(doll, head, { main: fur, second });

  const limbs: Limbs = {
    doll,
    waist: 40,
    lying: { length: 0, height: 0 },
    stride: 1,
    kind: bird ? 'wings' : 'paws',
    // A paw goes up as far as a hand would.
    arm: (_, y) => ({ arm: Math.min(80, Math.max(0, y - 8) * (bird ? -0.9 : 0.55)) }),
    // The angle that brings the foot x to the side of the hip: 56 on a leg of 56 gives 45 degrees.
    leg: (x) => ({ thigh: (Math.atan2(x, hips) * 180) / Math.PI }),
  };
  const { size, voice = 'dog' } = beast;
  // Hips, neck above the hips and 112 for the head: 56 + 40 + 112 and, for a bird, 44 + 52 + 112,
  // both 208. Size is handed on and not yet multiplied in.
  return { limbs, voice, size, width: bird ? 130 : 190, height: hips + (bird ? 52 : 40) + 112 };
}

const wing = (colour: string) =>
  path(
    'M-8 -16C24 -26 38 -4 22 14C10 30 -16 34 -40 22C-36 16 -32 14 -34 8C-40 8 -44 4 -46 -2C-34 -4 -24 -10 -8 -16z',
    colour,
  );

/**
 * Drawn from the hip joint down, with the sole exactly at the given length. The shaft stops short
 * of it and the foot overlaps its end, so no gap shows; toes point to the right.
 */
function leg(length: number, colour: string, bird: boolean): Shape {
  if (bird)
    return [
      line(`M0 0V${length - 8}`, colour, 8),
      path(`M-10 ${length}Q-10 ${length - 10} 4 ${length - 12}Q24 ${length - 10} 26 ${length}z`, colour),
    ];
  return [
    limb(length - 12, 15, colour, 13),
    path(`M-14 ${length}Q-15 ${length - 18} 2 ${length - 18}Q20 ${length - 16} 20 ${length}z`, colour),
  ];
}
