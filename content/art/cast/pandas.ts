/*
 * Draws two panda cubs, one clinging and one sitting, from the same head on different bodies. Both
 * are finished pictures, made while the module loads, so the head routine and the colours have to
 * stand above them.
 */
import { draw } from '../picture';
import { box, disc, faint, line, oval, turn } from '../shapes';

const black = '#433b6b';
const white = '#fffdfb';

/**
 * x and y are the middle of the face. The ears go first so that the face covers their lower
 * halves. The eye patches tilt around their own middles, 28 degrees each way, and the eyes must
 * follow them, since a glad cub's are white arcs that show only on black.
 */
const head = (x: number, y: number, isGlad: boolean) => [
  disc(x - 34, y - 32, 17, black),
  disc(x + 34, y - 32, 17, black),
  oval(x, y, 48, 42, '#e9e2ee'),
  oval(x, y - 2, 48, 41, white),
  turn(28, x - 19, y, oval(x - 19, y, 12, 16, black)),
  turn(-28, x + 19, y, oval(x + 19, y, 12, 16, black)),
  isGlad
    ? line(`M${x - 25} ${y + 1}q6 -9 12 0M${x + 13} ${y + 1}q6 -9 12 0`, white, 4)
    : [-1, 1].map((side) => [disc(x + side * 18, y - 1, 5.5, white), disc(x + side * 17, y, 3, '#221c3d')]),
  oval(x, y + 13, 6, 4, black),
  line(`M${x - 8} ${y + 21}q4 5 8 0q4 5 8 0`, black, 3),
  faint(0.55, disc(x - 34, y + 16, 8, '#ff9fae'), disc(x + 34, y + 16, 8, '#ff9fae')),
];

/** Holds on with all fours. */
export const huggingCub = draw(
  120,
  150,
  oval(60, 112, 37, 34, white),
  turn(-24, 30, 132, box(14, 120, 44, 24, 12, black)),
  turn(24, 90, 132, box(62, 120, 44, 24, 12, black)),
  box(24, 84, 72, 24, 12, black),
  head(60, 50, false),
);

/** Sits and is happy with what it has. */
export const sittingCub = draw(
  130,
  160,
  faint(0.18, oval(65, 152, 56, 8, '#3b2f4a')),
  oval(65, 116, 42, 38, white),
  box(20, 88, 90, 22, 11, black),
  disc(32, 142, 16, black),
  disc(98, 142, 16, black),
  disc(32, 143, 8, '#8d84b5'),
  disc(98, 143, 8, '#8d84b5'),
  head(65, 50, true),
);
