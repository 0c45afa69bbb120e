/*
 * Describes heads as two drawings made from one skin colour: the head itself, with the chin at 0
 * and negative values going up, and the nose or muzzle, measured from between the eyes. `person`
 * and `blob` produce the outlines, and the entries of `skulls` combine them with ears, horns, wool
 * or stripes. Order in a list is depth: ears listed before the outline vanish partly behind it,
 * those listed after hang over it. `skullOf` and `isAnimal` look entries up by name, while `beak`
 * draws from the name of a mouth. Nothing here keeps state.
 */
import { darker, lighter, mix } from '../palette';
import { disc, inside, line, oval, path, type Shape } from '../shapes';
import { both, INK } from './face';

/** A head without hair. `skull` is drawn around the chin, `face` around the point between the eyes, 68 higher. */
interface Skull {
  skull: (skin: string) => Shape;
  /** Nose or muzzle. */
  face: (skin: string) => Shape;
  /** Of animals. */
  colour?: string;
  /** Where the mouth is, from between the eyes; 42 below them as a rule. */
  mouth?: number;
  /** Opens a beak in place of a mouth. */
  beak?: string;
}

/**
 * Centred on x 80 and reaching 95, so only the outer part shows once the head outline is painted
 * over it.
 */
const ear = (side: number, skin: string, y: number) => [
  disc(side * 80, y, 15, darker(skin, 0.1)),
  disc(side * 81, y, 7, darker(skin, 0.2)),
];

/**
 * `ears` is their height above the chin. The chubby outline is 92 wide to a side at y -50 and 80
 * at -96, so it passes -70 to place them where the cheeks cover less.
 */
const person = (outline: string, ears = -64): Skull => ({
  skull: (skin) => [both((side) => ear(side, skin, ears)), path(outline, skin)],
  face: (skin) => oval(0, 18, 6.5, 4.8, darker(skin, 0.2)),
});

/**
 * Widest at a fixed y of -70, so `top` has to stay above that. The control points scale with the
 * size: width 84 and top -150 put them at x 52.08 and y -123.
 */
const blob = (colour: string, width = 84, top = -150) =>
  path(
    `M0 0C${width * 0.62} 0 ${width} -22 ${width} -70C${width} ${top * 0.82} ${width * 0.62} ${top} 0 ${top}C${-width * 0.62} ${top} ${-width} ${top * 0.82} ${-width} -70C${-width} -22 ${-width * 0.62} 0 0 0z`,
    colour,
  );

const whiskers = (colour: string) =>
  both((side) => [
    line(`M${side * 56} 30l${side * 34} -7`, colour, 4),
    line(`M${side * 56} 41l${side * 34} 6`, colour, 4),
  ]);

const pointed = (side: number, colour: string, inner: string) => [
  path(`M${side * 18} -140L${side * 62} -190Q${side * 76} -198 ${side * 79} -180L${side * 82} -84z`, colour),
  path(`M${side * 42} -142L${side * 64} -170L${side * 70} -116z`, inner),
];

/**
 * `y` is near the middle: with 20 the nose runs from 12 down to 27.
 */
const nub = (colour: string, y = 20) =>
  path(`M-10 ${y - 6}Q0 ${y - 10} 10 ${y - 6}Q11 ${y} 0 ${y + 7}Q-11 ${y} -10 ${y - 6}z`, colour);

const round = 'M0 0C48 0 80 -26 80 -76C80 -126 48 -154 0 -154C-48 -154 -80 -126 -80 -76C-80 -26 -48 0 0 0z';
const broad =
  'M0 2C40 2 68 -6 76 -42C80 -62 80 -80 79 -92C76 -134 44 -154 0 -154C-44 -154 -76 -134 -79 -92C-80 -80 -80 -62 -76 -42C-68 -6 -40 2 0 2z';

/**
 * `satisfies` checks the entries yet keeps their own types, so the keys become `SkullName`. Leave
 * `colour` out of a new animal and `isAnimal` takes it for a person.
 */
export const skulls = {
  round: person(round),
  broad: person(broad),
  long: person(
    'M0 10C34 10 62 -8 70 -46C78 -70 78 -90 77 -98C72 -136 42 -156 0 -156C-42 -156 -72 -136 -77 -98C-78 -90 -78 -70 -70 -46C-62 -8 -34 10 0 10z',
  ),
  chubby: person(
    'M0 6C50 6 92 -10 92 -50C92 -72 82 -84 80 -96C76 -134 46 -154 0 -154C-46 -154 -76 -134 -80 -96C-82 -84 -92 -72 -92 -50C-92 -10 -50 6 0 6z',
    -70,
  ),

  pig: {
    colour: '#ff9a9c',
    skull: (skin) => [
      blob(skin, 86),
      both((side) =>
        path(
          `M${side * 30} -142C${side * 44} -176 ${side * 86} -178 ${side * 92} -160C${side * 96} -130 ${side * 84} -100 ${side * 74} -98C${side * 60} -104 ${side * 52} -130 ${side * 30} -142z`,
          lighter(skin, 0.35),
        ),
      ),
    ],
    face: (skin) => [oval(0, 24, 31, 19, lighter(skin, 0.35)), both((side) => oval(side * 11, 24, 5.5, 7, '#e8486a'))],
    mouth: 53,
  },
  monkey: {
    colour: '#8a5440',
    skull: (skin) => [
      both((side) => [
        disc(side * 84, -78, 25, mix(skin, '#ffc9a8', 0.65)),
        disc(side * 84, -78, 13, mix(skin, '#ffc9a8', 0.35)),
      ]),
      blob(skin),
      path(
        'M0 -6C40 -6 66 -20 66 -48C66 -66 60 -70 62 -90C62 -118 22 -124 0 -106C-22 -124 -62 -118 -62 -90C-60 -70 -66 -66 -66 -48C-66 -20 -40 -6 0 -6z',
        mix(skin, '#ffd3b5', 0.8),
      ),
    ],
    face: () => both((side) => oval(side * 5.5, 17, 3, 3.6, '#9a4a3a')),
    mouth: 38,
  },
  dog: {
    colour: '#f3c07b',
    skull: (skin) => [
      blob(skin),
      both((side) =>
        path(
          `M${side * 26} -146C${side * 54} -166 ${side * 96} -156 ${side * 98} -126C${side * 102} -96 ${side * 100} -66 ${side * 88} -58C${side * 72} -54 ${side * 66} -92 ${side * 60} -110C${side * 54} -126 ${side * 42} -136 ${side * 26} -146z`,
          darker(skin, 0.5),
        ),
      ),
    ],
    face: (skin) => [oval(0, 38, 42, 29, lighter(skin, 0.55)), nub(INK, 20)],
    mouth: 46,
  },
  cat: {
    colour: '#ffb23f',
    // Zero is falsy, so the middle stripe at x 0 is 24 long and its neighbours 16. `pointed` comes
    // first because the blob has to hide the feet of the ears.
    skull: (skin) => [
      both((side) => pointed(side, skin, '#ff8f4a')),
      blob(skin, 86, -146),
      [-22, 0, 22].map((x) => line(`M${x} -142v${x ? 16 : 24}`, darker(skin, 0.2), 8)),
    ],
    face: (skin) => [whiskers(darker(skin, 0.28)), nub('#f7508d', 22)],
  },
  rabbit: {
    colour: '#f6eef8',
    skull: (skin) => [
      both((side) => [
        path(
          `M${side * 16} -140C${side * 6} -200 ${side * 24} -238 ${side * 42} -236C${side * 64} -232 ${side * 66} -190 ${side * 54} -134z`,
          skin,
        ),
        path(
          `M${side * 28} -146C${side * 22} -190 ${side * 32} -216 ${side * 42} -216C${side * 53} -212 ${side * 53} -180 ${side * 46} -142z`,
          '#ff9fb5',
        ),
      ]),
      blob(skin, 84, -146),
    ],
    face: () => [nub('#f7508d', 21), both((side) => oval(side * 56, 27, 14, 8, '#ff9fb566'))],
  },
  bear: {
    colour: '#a8694f',
    skull: (skin) => [
      both((side) => [disc(side * 62, -134, 27, skin), disc(side * 62, -134, 14, '#f3b27b')]),
      blob(skin, 86, -148),
    ],
    face: (skin) => [oval(0, 36, 37, 27, mix(skin, '#ffd9a8', 0.75)), nub(INK, 20)],
    mouth: 44,
  },
  panda: {
    colour: '#fbf8fd',
    skull: (skin) => [both((side) => disc(side * 64, -134, 26, '#433b6b')), blob(skin, 88, -148)],
    // Turns the patches about their own centres, at x 36 and -36, so they tilt in opposite
    // directions without moving.
    face: () => [
      both(
        (side) => `<g transform="rotate(${side * -24} ${side * 36} 2)">${oval(side * 36, 2, 22, 27, '#6a5f9a')}</g>`,
      ),
      nub(INK, 22),
    ],
  },
  fox: {
    colour: '#ff8a34',
    skull: (skin) => [
      both((side) => pointed(side, skin, '#4b3540')),
      blob(skin, 86, -146),
      path('M0 0C50 0 82 -20 86 -58C60 -66 30 -62 0 -30C-30 -62 -60 -66 -86 -58C-82 -20 -50 0 0 0z', '#fff0dc'),
    ],
    face: () => nub(INK, 22),
  },
  wolf: {
    colour: '#8d93b0',
    // The pale muzzle reaches x 96 at the cheeks against 86 for the head, so its tips stick out by
    // 10.
    skull: (skin) => [
      both((side) => pointed(side, skin, '#5a5f80')),
      blob(skin, 86, -146),
      path('M0 0C50 0 86 -16 96 -50C60 -62 30 -56 0 -30C-30 -56 -60 -62 -96 -50C-86 -16 -50 0 0 0z', '#eef0fa'),
    ],
    face: () => nub(INK, 22),
  },
  tiger: {
    colour: '#ffa72f',
    skull: (skin) => [
      both((side) => [disc(side * 62, -132, 24, skin), disc(side * 62, -132, 12, '#fff0dc')]),
      blob(skin, 88, -148),
      line('M-18 -132H18M-12 -118H12M0 -138V-104', '#4b3540', 7),
      both((side) => line(`M${side * 84} -84h${side * -18}M${side * 86} -62h${side * -16}`, '#4b3540', 7)),
    ],
    face: () => [oval(0, 40, 38, 25, '#fff0dc'), nub('#f7508d', 20)],
    mouth: 46,
  },
  cow: {
    colour: '#fbf8fd',
    // The patch reaches x -104 but the head ends at -78, hence `inside`. Both blobs have the same
    // measures; change them together.
    skull: (skin) => [
      both((side) => [
        path(
          `M${side * 38} -140C${side * 60} -150 ${side * 66} -170 ${side * 60} -184C${side * 86} -176 ${side * 84} -140 ${side * 62} -124z`,
          '#ffd98a',
        ),
        path(
          `M${side * 66} -112C${side * 90} -134 ${side * 120} -122 ${side * 116} -104C${side * 108} -86 ${side * 84} -86 ${side * 74} -92z`,
          '#6a5f72',
        ),
      ]),
      inside(blob(skin, 78, -150), blob(skin, 78, -150), oval(-58, -112, 46, 50, '#6a5f72')),
    ],
    face: () => [oval(0, 42, 50, 27, '#ffb0b0'), both((side) => oval(side * 20, 30, 5, 6.5, '#d8607a'))],
    mouth: 52,
  },
  sheep: {
    colour: '#ffe3cf',
    // Wool goes on last. Six discs follow the rim and three near y -122 fill the space between
    // them; the rows are plain number arrays, so `!` asserts that both coordinates exist.
    skull: (skin) => [
      both((side) => oval(side * 88, -84, 22, 12, darker(skin, 0.16))),
      blob(skin, 76, -140),
      [
        [-66, -104],
        [-54, -134],
        [-22, -150],
        [16, -152],
        [50, -138],
        [66, -108],
        [0, -126],
        [-32, -122],
        [32, -122],
      ].map(([x, y]) => disc(x!, y!, 25, '#ffffff')),
    ],
    face: () => nub('#e8728a', 20),
  },
  mouse: {
    colour: '#bcb4cc',
    skull: (skin) => [
      both((side) => [disc(side * 68, -136, 38, skin), disc(side * 68, -136, 25, '#ff9fa8')]),
      blob(skin, 78, -140),
    ],
    face: (skin) => [whiskers(darker(skin, 0.16)), nub('#f7508d', 22)],
  },
  frog: {
    colour: '#7ecb5a',
    // The head stops at y -120, so the bumps behind it, with a radius of 30 around -118, rise to
    // -148.
    skull: (skin) => [
      both((side) => disc(side * 38, -118, 30, skin)),
      blob(skin, 92, -120),
      oval(0, -18, 52, 17, lighter(skin, 0.4)),
    ],
    face: () => [
      both((side) => disc(side * 33, 0, 21, '#ffffff')),
      both((side) => oval(side * 5, 20, 2.4, 3, '#3f7a3a')),
    ],
  },
  chicken: {
    colour: '#ffffff',
    skull: (skin) => [
      [
        [-20, -158, 17],
        [2, -168, 20],
        [24, -156, 16],
      ].map(([x, y, r]) => disc(x!, y!, r!, '#f8394b')),
      blob(skin, 72, -148),
    ],
    face: () => both((side) => oval(side * 7, 52, 8, 13, '#f8394b')),
    beak: '#ffb02e',
    mouth: 28,
  },
  duck: {
    colour: '#ffd84a',
    skull: (skin) => [
      line('M0 -146q-4 -22 12 -28M-6 -146q-14 -10 -12 -22', darker(skin, 0.1), 8),
      blob(skin, 76, -148),
    ],
    face: () => both((side) => oval(side * 50, 26, 12, 7, '#ff8a4a66')),
    beak: '#ff8a2e',
    mouth: 28,
  },
} satisfies Record<string, Skull>;

export type SkullName = keyof typeof skulls;
/**
 * No name counts as `round`, which gives false. The test is whether the key exists, so `pig` gives
 * true by having a `colour`.
 */
export const isAnimal = (name: SkullName = 'round'): boolean => 'colour' in skulls[name];
/**
 * Widens the entry to `Skull`, so optional fields such as `beak` can be read for a name that lacks
 * them.
 */
export const skullOf = (name: SkullName): Skull => skulls[name];

/** How far a beak opens in place of those mouths. */
const OPEN: Readonly<Record<string, number>> = {
  talk: 7,
  round: 6,
  grin: 8,
  wide: 12,
  laugh: 14,
  shout: 13,
  gasp: 14,
  wail: 13,
  chew: 4,
};

/**
 * A mouth missing from `OPEN` keeps the beak shut: the dark inside is skipped and the lower half,
 * ending at y 5, hides behind the upper one, which reaches 7.5. For `laugh`, 14, the lower half
 * starts at y 8.4 and sags to 22.5. The upper half is painted last to cover the joint.
 */
export function beak(colour: string, mouth: string): Shape {
  const open = OPEN[mouth] ?? 0;
  return [
    open > 0 && path(`M-20 0Q0 ${open * 2.1} 20 0z`, '#97174c'),
    path(
      `M-22 ${open * 0.6}Q0 ${10 + open * 1.9} 22 ${open * 0.6}Q0 ${4 + open * 1.1} -22 ${open * 0.6}z`,
      darker(colour, 0.16),
    ),
    path('M-28 2Q-20 -16 0 -18Q20 -16 28 2Q0 13 -28 2z', colour),
  ];
}
