/*
 * Builds separate pictures of garden things out of flat shapes laid down back to front, so later
 * shapes cover the ends of earlier ones. `ear` and `bed` return nested lists of shapes, not
 * pictures; the two field strips pass these to `draw` after a width and height.
 */
import { icon } from './icons';
import { draw, place } from './picture';
import { box, disc, line, oval, path } from './shapes';

export const wateringCan = draw(
  150,
  120,
  line('M100 44C150 20 152 96 104 92', '#2f8f7c', 11),
  line('M44 74L10 34', '#3fae96', 15),
  path('M2 40L24 20L30 28L10 48Z', '#2f8f7c'),
  box(38, 34, 72, 78, 12, '#4fc4aa'),
  oval(74, 36, 36, 9, '#2f8f7c'),
);

/** Keeps birds away, more or less. */
export const scarecrow = draw(
  200,
  300,
  box(94, 110, 14, 188, 6, '#8a5a34'),
  box(14, 126, 172, 13, 6, '#a36c40'),
  path('M52 112H148L160 214Q100 230 40 214Z', '#5f9fdc'),
  box(14, 116, 46, 34, 10, '#5f9fdc'),
  box(140, 116, 46, 34, 10, '#5f9fdc'),
  line('M8 124L0 144M12 134L4 154M192 124L200 144M188 134L196 154', '#f2c45a', 6),
  disc(100, 74, 40, '#f3d79a'),
  disc(86, 72, 5, '#433b6b'),
  disc(114, 72, 5, '#433b6b'),
  line('M84 92l8 6l8 -6l8 6l8 -6', '#433b6b', 4),
  oval(100, 44, 66, 13, '#d9a032'),
  path('M64 42Q68 4 100 4Q132 4 136 42Z', '#f2c45a'),
);

/**
 * Each stalk is rooted at y 130, within the soil of `bed`, and its grains go down from the tip in
 * pairs, 13 apart.
 */
const ear = (x: number, height: number) => [
  line(`M${x} 130V${130 - height}`, '#c99a2e', 6),
  [0, 1, 2, 3].map((i) => [
    oval(x - 7, 130 - height + i * 13, 6, 9, '#ffcf4a'),
    oval(x + 7, 130 - height + i * 13, 6, 9, '#f2b62e'),
  ]),
];
/**
 * The soil ends at y 166, the height of both strips.
 */
const bed = (width: number) => [
  box(0, 78, width, 88, 26, '#8a5a3c'),
  [92, 116, 140].map((y) => box(14, y, width - 28, 10, 5, '#a87350')),
];

/** A strip of field: freshly sown, and ripe. */
export const seedlings = draw(
  460,
  166,
  bed(460),
  Array.from({ length: 11 }, (_, i) =>
    line(`M${30 + i * 40} 134v-30m0 10q-15 -2 -17 -18m17 18q15 -2 17 -18`, '#9be05a', 8),
  ),
);
/**
 * Stalk heights repeat 92, 119, 110, 101; the tallest brings its grains up to y 2, just inside the
 * picture.
 */
export const wheat = draw(
  460,
  166,
  bed(460),
  Array.from({ length: 22 }, (_, i) => ear(20 + i * 20, 92 + ((i * 7) % 4) * 9)),
);

/** On a bar that sticks out of the wall. */
export const parrotOnPerch = draw(
  130,
  150,
  path('M40 126H90L66 148z', '#7a4f3a'),
  line('M14 124H116', '#b8834f', 9),
  place(icon('parrot'), 0, 0, { width: 130 }),
);
