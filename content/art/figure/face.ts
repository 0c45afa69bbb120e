/*
 * Draws the parts of a face as small functions that return shapes, kept in tables by name, and
 * says for each mood which eyes, brows and mouth go together. Eyes, brows and mouths are drawn
 * around a point of their own, while marks, nose, beards and glasses count from the point between
 * the eyes. One description, run with side -1 and 1, gives the left and the right half. Y grows
 * downwards, and a later shape in a list lies over an earlier one. The tables are checked against
 * a type but keep their own keys, and the moods can name nothing else.
 */
import { darker } from '../palette';
import { box, disc, inside, line, oval, path, type Shape } from '../shapes';

/** The dark of eyes and lines, as on the faces of the emoji set. */
export const INK = '#402a32';
const MOUTH = '#97174c';
const TONGUE = '#ff7d92';
const WHITE = '#ffffff';

/**
 * A part is mirrored just as far as the callback multiplies its x by side. An offset without side
 * goes the same way in both halves, which is how the light in both eyes comes from one direction.
 */
export const both = (shape: (side: 1 | -1) => Shape): Shape => [shape(-1), shape(1)];

/** How far the eyes are from the middle of the face. */
const APART = 33;

// Eyes, around the point between them.

const bead = (x: number, y = 0, tall = 15) => [
  oval(x, y, 11, tall, INK),
  disc(x - 3.5, y - tall * 0.42, 4.4, WHITE),
  disc(x + 3.8, y + tall * 0.45, 2.2, '#a77f88'),
];

/**
 * The shift dx is not multiplied by side, so both eyes look the same way: with dx 7 the pupils
 * stand at -26 and 40. The light is placed and sized by the pupil and moves with it.
 */
const ball = (x: number, pupil: number, dx = 0, dy = 0, radius = 18) => [
  oval(x, 0, radius, radius + 2, WHITE),
  disc(x + dx, dy, pupil, INK),
  disc(x + dx - pupil * 0.35, dy - pupil * 0.4, pupil * 0.34, WHITE),
];

/**
 * A quadratic curve goes half as far as its control point, so the middle lies at rise / 2 - 0.8 *
 * rise. With 15 the ends are at 7.5 and the middle at -4.5, a laughing eye; with -10 the ends are
 * at -5 and the middle at 3, a lowered lid.
 */
const arc = (x: number, rise: number) => line(`M${x - 13} ${rise / 2}q13 ${-rise * 1.6} 26 0`, INK, 6.5);

/**
 * Goes from the lower tip up the left half to the notch and down the right half, so the second
 * curve must undo the -1.45 of the first. With size 17 at y 0 the tip is at 17 and the notch at
 * -7.65.
 */
export const heart = (x: number, y: number, size: number, fill: string) =>
  path(
    `M${x} ${y + size}c${-size * 1.9} ${-size * 1.1} ${-size} ${-size * 2.3} 0 ${-size * 1.45}c${size} ${-size * 0.85} ${size * 1.9} ${size * 0.35} 0 ${size * 1.45}z`,
    fill,
  );

/**
 * The slope tilts the lid and the drop moves both of its ends. With 5 and 4 the lid is at 9 - 12 =
 * -3 by the nose and at -1 - 12 = -13 outside; with -4 and 3 it is at -13 and -5.
 */
const lidded = (side: number, slope: number, drop: number) => {
  const x = side * APART;
  // A lid of eyelashes that cuts the eye: it falls to the nose with anger and from it with grief.
  const [inner, outer] = [drop + slope, drop - slope].map((y) => y - 12) as [number, number];
  const field = path(`M${x - side * 16} ${inner}L${x + side * 16} ${outer}V24H${x - side * 16}z`, WHITE);
  // The lid is drawn outside the cut and one lower than its edge, so that its whole thickness
  // covers the seam.
  return [inside(field, bead(x)), line(`M${x - side * 13} ${inner + 1}L${x + side * 13} ${outer + 1}`, INK, 5)];
};

/** Tears in floods; the light runs down in them. */
const streams = (shift: number) =>
  both((side) => [
    path(`M${side * 37 - 11} 2h22V60q-3 9 -11 9t-11 -9z`, '#6cc4ff'),
    line(`M${side * 37 - 4} ${14 + shift}v14M${side * 37 + 4} ${34 + shift}v16`, '#d2efff', 4.5),
    arc(side * APART, 12),
  ]);

export const eyes = {
  open: () => both((side) => bead(side * APART)),
  happy: () => both((side) => arc(side * APART, 15)),
  closed: () => both((side) => arc(side * APART, -10)),
  angry: () => both((side) => lidded(side, 5, 4)),
  sad: () => both((side) => lidded(side, -4, 3)),
  wet: () =>
    both((side) => [
      bead(side * APART, 0, 17),
      disc(side * APART + 3, 7, 5, WHITE),
      line(`M${side * APART - 11} 17q11 7 22 0`, '#8fd3ff', 5),
    ]),
  streams: () => streams(0),
  // The same floods with the lights 7 lower: changing between the two lets the tears run. The
  // lowest light then ends at 41 + 16 = 57, still within the flood.
  streams2: () => streams(7),
  wide: () => both((side) => ball(side * APART, 6.5, 0, 0)),
  // The field begins at -4 and so takes the top off the ball, while its 20 to each side leave the
  // white's 16 whole. The lid then hides the cut.
  sly: () =>
    both((side) => [
      inside(path(`M${side * APART - 20} -4h40v30h-40z`, WHITE), ball(side * APART, 9, 7, 3, 16)),
      line(`M${side * APART - 17} -4h34`, INK, 6),
    ]),
  up: () => both((side) => ball(side * APART, 9, 5, -8, 16)),
  hearts: () => both((side) => heart(side * APART, 0, 17, '#f8394b')),
  squeezed: () =>
    both((side) => line(`M${side * (APART + 11)} -10L${side * (APART - 10)} 0L${side * (APART + 11)} 10`, INK, 6.5)),
  dizzy: () => both((side) => line(`M${side * APART - 10} -10l20 20m0 -20l-20 20`, INK, 6.5)),
} satisfies Record<string, () => Shape>;

export type EyesName = keyof typeof eyes;

// Mouths, around their middle.

/** An open mouth with teeth above and a tongue below. */
const open = (shape: string, teeth: string, tongue: readonly [y: number, radius: number]) => {
  const hole = path(shape, MOUTH);
  // Teeth and tongue may be larger than the hole, since they are cut to it: in the laugh the
  // tongue reaches from 10 to 44, but the hole ends at 25. The hole itself comes first as their
  // dark ground.
  return [hole, inside(hole, teeth && path(teeth, WHITE), disc(0, tongue[0], tongue[1], TONGUE))];
};

export const mouths = {
  smile: () => line('M-13 -4q13 13 26 0', INK, 5.5),
  grin: () => open('M-19 -9q19 6 38 0q-2 25 -19 25t-19 -25z', '', [19, 13]),
  laugh: () => open('M-29 -13q29 6 58 0q1 38 -29 38t-29 -38z', 'M-30 -16h60v11q-30 6 -60 0z', [27, 17]),
  flat: () => line('M-11 0h22', INK, 5.5),
  frown: () => line('M-13 6q13 -14 26 0', INK, 5.5),
  pout: () => line('M-12 4q6 -9 12 0q6 -9 12 0', INK, 5),
  // Two half arcs, since an SVG arc that ends where it starts draws nothing.
  round: () => open('M0 -9a9 10 0 0 1 0 20a9 10 0 0 1 0 -20z', '', [16, 8]),
  gasp: () => open('M0 -14a15 20 0 0 1 0 40a15 20 0 0 1 0 -40z', 'M-12 -16h24v8h-24z', [28, 12]),
  talk: () => open('M-14 -6q14 -7 28 0q1 18 -14 18t-14 -18z', '', [16, 10]),
  wide: () => open('M-20 -10q20 -8 40 0q2 30 -20 30t-20 -30z', 'M-22 -16h44v9q-22 -5 -44 0z', [22, 13]),
  shout: () => open('M-18 -12q18 -8 36 0l8 26q-26 10 -52 0z', 'M-24 -18h48v10q-24 -5 -48 0z', [24, 15]),
  // The mouth is handed over twice, as the limit and as the white that is seen. Its outline is
  // written again for the line around it, so the two strings must change together.
  teeth: () => {
    const mouth = path('M-24 -9q24 -7 48 0q5 10 0 19q-24 6 -48 0q-5 -9 0 -19z', WHITE);
    return [
      inside(mouth, mouth, line('M-30 0.5h60M-12 -16v34M0 -16v34M12 -16v34', '#c9b6bd', 3)),
      line('M-24 -9q24 -7 48 0q5 10 0 19q-24 6 -48 0q-5 -9 0 -19z', INK, 4),
    ];
  },
  wail: () => open('M-23 14q-3 -30 23 -30t23 30q-23 9 -46 0z', 'M-18 -20h36v11h-36z', [20, 15]),
  whimper: () => line('M-17 4q5 -8 9 0t8 0t8 0t8 0', INK, 5),
  smirk: () => line('M-13 4q16 5 26 -9', INK, 5.5),
  kiss: () => [disc(0, 0, 7, '#e8486a'), disc(-2, -2, 2.4, '#ffb3bf')],
  chew: () => [oval(3, 0, 13, 7, MOUTH), oval(3, 4, 8, 3, TONGUE)],
} satisfies Record<string, () => Shape>;

export type MouthName = keyof typeof mouths;

// Brows, around the point between them.

const brow = (colour: string, thick: number, inner: number, outer: number, bend: number) =>
  both((side) =>
    line(`M${side * 20} ${inner}Q${side * 33} ${(inner + outer) / 2 - bend} ${side * 47} ${outer}`, colour, thick),
  );

/**
 * The numbers are the height at the nose, the height outside, and how far the control point lies
 * above the middle of both. So 9 and -6 fall to the nose, -8 and 5 fall from it, and 0, 2 and 7
 * put the control point at 1 - 7 = -6.
 */
export const brows = {
  calm: (colour, thick) => brow(colour, thick, 0, 2, 7),
  raised: (colour, thick) => brow(colour, thick, -8, -5, 9),
  angry: (colour, thick) => brow(colour, thick, 9, -6, 2),
  sad: (colour, thick) => brow(colour, thick, -8, 5, 3),
  // Written out for each side, since the left brow lies low while the right one is raised.
  sly: (colour, thick) => [line('M-20 5Q-33 2 -47 1', colour, thick), line('M20 -5Q33 -17 47 -8', colour, thick)],
} satisfies Record<string, (colour: string, thick: number) => Shape>;

export type BrowsName = keyof typeof brows;

// What does not move on its own: nose, cheeks, wrinkles and what grows in a face.

export const marks = {
  blush: () => both((side) => oval(side * 51, 25, 12.5, 8, '#ff7f8a66')),
  rosy: () => both((side) => disc(side * 50, 27, 14, '#ff6f7fa8')),
  freckles: () => both((side) => [-8, 0, 8].map((x) => disc(side * 50 + x, x === 0 ? 27 : 21, 2.3, '#c9714f99'))),
  wrinkles: () => [
    both((side) => line(`M${side * 22} 22q${side * 11} 6 ${side * 21} 0`, '#b4694f66', 3.5)),
    both((side) => line(`M${side * 30} 34q${side * 7} 9 ${side * 2} 19`, '#b4694f66', 3.5)),
    line('M-20 -46q20 -6 40 0', '#b4694f55', 3.5),
  ],
  lashes: () =>
    both((side) => line(`M${side * (APART + 8)} -9l${side * 9} -5M${side * (APART + 10)} -3l${side * 9} -1`, INK, 3.5)),
  scar: () => line('M44 14l18 24M46 29l10 -7M52 37l10 -7', '#b4505a', 3.5),
  stubble: () =>
    path('M-74 10Q-56 34 -34 30Q0 20 34 30Q56 34 74 10C72 54 42 69 0 69C-42 69 -72 54 -74 10z', '#5a5a8a22'),
  mole: () => disc(34, 44, 3.6, '#5a3a3a'),
  shine: () => both((side) => oval(side * 56, 24, 14, 8, '#7fae6e88')),
} satisfies Record<string, () => Shape>;

export type MarkName = keyof typeof marks;

/**
 * Grows around its fixed middle, so a larger nose comes nearer to the eyes and the mouth alike.
 */
export const nose = (skin: string, size = 1) => oval(0, 18, 6.5 * size, 4.8 * size, darker(skin, 0.2));

// Beards; `over` lies over the mouth's upper lip, `under` below the mouth.

export const beards = {
  moustache: (hair) => path('M0 24C8 18 30 20 34 34C22 34 8 37 0 32C-8 37 -22 34 -34 34C-30 20 -8 18 0 24z', hair),
  handlebar: (hair) =>
    path(
      'M0 25C10 18 24 24 34 30C42 34 46 28 46 22C54 36 40 46 26 40C14 38 6 37 0 33C-6 37 -14 38 -26 40C-40 46 -54 36 -46 22C-46 28 -42 34 -34 30C-24 24 -10 18 0 25z',
      hair,
    ),
  thin: (hair) =>
    both((side) => line(`M${side * 5} 29q${side * 22} -2 ${side * 30} 22q${side * 2} 16 ${side * -2} 26`, hair, 5)),
  goatee: (hair) => path('M-12 58q12 -5 24 0q2 24 -12 34q-14 -10 -12 -34z', hair),
  // The order matters: the oval in the colour of skin opens a place for the mouth in the beard,
  // and the moustache then covers the oval's upper edge. Its darker tone sets it off from the
  // beard.
  full: (hair, skin) => [
    path('M-79 2C-66 16 -60 24 -36 28C-18 22 18 22 36 28C60 24 66 16 79 2C80 52 52 92 0 94C-52 92 -80 52 -79 2z', hair),
    oval(0, 43, 27, 15, darker(skin, 0.07)),
    path('M0 25C10 19 30 22 36 38C22 34 8 37 0 33C-8 37 -22 34 -36 38C-30 22 -10 19 0 25z', darker(hair, 0.1)),
  ],
  long: (hair, skin) => [
    path('M-60 38C-44 34 -22 26 0 28C22 26 44 34 60 38C62 80 40 128 0 158C-40 128 -62 80 -60 38z', hair),
    line('M-20 74q2 30 14 52M20 74q-2 30 -14 52', darker(hair, 0.14), 4),
    oval(0, 43, 23, 13, darker(skin, 0.07)),
    path('M0 25C10 19 30 22 40 44C24 38 8 37 0 33C-8 37 -24 38 -40 44C-30 22 -10 19 0 25z', darker(hair, 0.08)),
  ],
  three: (hair) => [
    both((side) => line(`M${side * 6} 29q${side * 24} 0 ${side * 28} 30q0 24 ${side * -6} 40`, hair, 6)),
    path('M-9 60q9 -4 18 0q2 46 -9 64q-11 -18 -9 -64z', hair),
  ],
  /** From a cake. */
  cream: () => [
    path('M0 26C10 18 32 20 38 36C44 50 30 52 26 42C18 36 8 38 0 33C-8 38 -18 36 -26 42C-30 52 -44 50 -38 36C-32 20 -10 18 0 26z', '#fffdf6'),
    disc(-34, 56, 7, '#fffdf6'),
  ],
} satisfies Record<string, (hair: string, skin: string) => Shape>;

export type BeardName = keyof typeof beards;

// Glasses

const frames = (lens: (x: number) => Shape, colour: string) => [
  both((side) => lens(side * APART)),
  line('M-12 -1q12 -7 24 0', colour, 4.5),
  both((side) => line(`M${side * 55} -4L${side * 78} -8`, colour, 4.5)),
];

/**
 * Plain markup, since the circle needs a fill and an outline at once. Around 33 a radius of 22
 * reaches from 11 to 55, where the bridge and the arms of the frame meet it; another radius would
 * need other ends there.
 */
const ring = (x: number, colour: string, fill: string) =>
  `<circle cx="${x}" cy="1" r="22" fill="${fill}" stroke="${colour}" stroke-width="4.5"/>`;

export const glasses = {
  round: () => frames((x) => ring(x, '#5b4a6b', '#ffffff33'), '#5b4a6b'),
  gold: () => frames((x) => ring(x, '#e8a21c', '#ffffff33'), '#e8a21c'),
  square: () =>
    frames(
      (x) =>
        `<rect x="${x - 22}" y="-15" width="44" height="33" rx="9" fill="#ffffff33" stroke="#3b3350" stroke-width="5"/>`,
      '#3b3350',
    ),
  sun: () =>
    frames(
      (x) => [path(`M${x - 24} -14h48v12q0 20 -24 20t-24 -20z`, '#2d2438'), line(`M${x - 12} -6l8 12`, '#6f6386', 4)],
      '#2d2438',
    ),
  patch: () => [oval(APART, 2, 21, 19, '#2d2438'), line('M-70 -44L82 14', '#2d2438', 5)],
  mask: () => [
    path('M-46 20q46 -16 92 0v24q-10 26 -46 26t-46 -26z', '#f4fbff'),
    line('M-44 24L-78 6M44 24L78 6', '#d9e8f2', 4),
    line('M-34 36q34 8 68 0M-32 48q32 8 64 0', '#cfe0ec', 3.5),
  ],
  // A spell on yellow paper that keeps the dead quiet.
  charm: () => [
    box(-17, -76, 34, 92, 3, '#ffd94a'),
    line('M0 -66v14M-9 -50q9 -8 18 0q-18 8 0 16q-16 6 0 14q-8 4 -9 12M-8 -60h16', '#e0352f', 4),
  ],
  veil: () => path('M-72 12q72 20 144 0q4 60 -72 76q-76 -16 -72 -76z', '#ff9fc2d9'),
} satisfies Record<string, () => Shape>;

export type GlassesName = keyof typeof glasses;

/** What a mood does to a face. */
export const moods = {
  calm: ['open', 'calm', 'smile'],
  happy: ['happy', 'raised', 'grin'],
  laughing: ['squeezed', 'raised', 'laugh'],
  angry: ['angry', 'angry', 'frown'],
  sad: ['sad', 'sad', 'frown'],
  crying: ['streams', 'sad', 'wail'],
  surprised: ['wide', 'raised', 'gasp'],
  scared: ['wide', 'sad', 'whimper'],
  sly: ['sly', 'sly', 'smirk'],
  love: ['hearts', 'raised', 'grin'],
  asleep: ['closed', 'calm', 'round'],
  dizzy: ['dizzy', 'sad', 'whimper'],
  thinking: ['up', 'sly', 'flat'],
  moved: ['wet', 'sad', 'smile'],
} as const satisfies Record<string, readonly [EyesName, BrowsName, MouthName]>;

export type MoodName = keyof typeof moods;
