/*
 * Draws the signs of success, failure and chance as pictures that can be had at any width. Nearly
 * all go through sized, which draws on a sheet with fixed coordinates and then sets only the outer
 * size; the height follows from the sheet, so a lock of width 132 is 162 high. Coordinates
 * therefore belong to the sheet and never depend on the size asked for.
 */
import { colours, darker, lighter, shade } from './palette';
import { draw, place, type Picture } from './picture';
import { box, disc, down, faint, glow, line, oval, path, turn, type Shape } from './shapes';
import { rounded, sign, star, type SignName } from './signs';

const { white, yellow, red } = colours;
/**
 * The two digits added are the opacity, 46 of 255 or about 18 percent, so shade has to be a colour
 * of six hex digits.
 */
const SHADOW = `${shade}2e`;
const [gold, shine, bronze] = ['#ffc52e', '#ffe88a', '#e58a12'];

/** Draws on a sheet of its own size, to be shown at another. */
const sized = (width: number, [w, h]: readonly [number, number], ...shapes: Shape[]): Picture => ({
  ...draw(w, h, ...shapes),
  width,
  height: (width * h) / w,
});

// Results

/** Rays to turn slowly behind whatever is to shine. */
export function rays({ size = 640, colour = '#fff1a8', count = 14 } = {}): Picture {
  // A ray takes half of its share of the circle, so the gaps are as wide as the rays. With 14 rays
  // the share is 25.7 degrees and this half angle is 6.4.
  const half = Math.PI / count / 2;
  const [x, y] = [500 * Math.sin(half), 500 * Math.cos(half)];
  const beam = `M500 500 L${500 + x} ${500 - y} H${500 - x} Z`;
  const beams = Array.from({ length: count }, (_, i) => turn((i * 360) / count, 500, 500, path(beam, white)));
  // White parts of the mask let the glow through and black ones hide it. The id names the count
  // alone, which is enough while nothing else changes the mask: pictures with equal ids then have
  // equal masks. The colour gets opacity digits added, so it must have six hex digits.
  return sized(
    size,
    [1000, 1000],
    `<mask id="rays-${count}"><rect width="1000" height="1000" fill="#000"/>${beams.join('')}</mask><g mask="url(#rays-${count})">${disc(500, 500, 500, glow(`${colour}e6`, `${colour}99`, `${colour}00`))}</g>`,
  );
}

/** A cloud that rains on a failure. */
export const rainCloud = (width = 300): Picture =>
  sized(
    width,
    [320, 270],
    [
      [84, 212],
      [136, 232],
      [190, 214],
      [240, 232],
      [110, 186],
      [214, 186],
    ].map(([x, y]) => path(`M${x} ${y! - 20} q16 22 0 32 q-18 -8 0 -32`, '#5db4f2')),
    path('M70 178 q-58 -2 -58 -52 q2 -48 54 -50 q14 -58 82 -60 q62 0 80 50 q64 -10 76 46 q4 60 -52 66 Z', '#7f8fb8'),
    path('M70 168 q-54 -2 -54 -46 q2 -44 52 -46 q14 -54 80 -56 q58 0 76 48 q62 -8 74 42 q2 52 -48 58 Z', '#a9b8d9'),
    oval(132, 48, 34, 14, '#ccd7ee'),
    oval(62, 98, 22, 11, '#ccd7ee'),
    [122, 196].map((x) => [disc(x, 112, 10, '#3f3f6b'), disc(x - 3, 108, 3.5, white)]),
    line('M144 146 q15 -15 30 0', '#3f3f6b', 7),
    [100, 218].map((x) => oval(x, 132, 13, 7, '#f5a3b5')),
  );

// Badges

export const lock = (width = 66): Picture =>
  sized(
    width,
    [66, 81],
    line('M18 38 V24 a15 15 0 0 1 30 0 V38', '#8f8aa8', 11),
    line('M18 36 V23 a15 15 0 0 1 30 0 V36', '#e3e0ee', 8),
    box(3, 34, 60, 46, 13, bronze),
    box(3, 32, 60, 43, 13, down(shine, gold)),
    disc(33, 50, 7, '#8a4b12'),
    box(30, 50, 6, 15, 3, '#8a4b12'),
  );

/** A star of a result; not yet won it is an empty place. */
export function starBadge(isWon = true, width = 120): Picture {
  const shape = (y: number, fill: string, grow: number) => rounded(star(60, 64 + y, 40, 21), fill, grow);
  if (!isWon) return sized(width, [120, 120], shape(3, '#cdb9a6', 20), shape(5, '#e6d5c2', 13));
  // The bronze star lies 6 lower than the gold one and shows below it as a thick edge.
  return sized(
    width,
    [120, 120],
    shape(6, bronze, 22),
    shape(0, gold, 20),
    faint(0.9, rounded(star(60, 62, 29, 15), '#ffdb5e', 12)),
    line('M40 48 q6 -4 10 -12', '#fff6cf', 8),
  );
}

/** A seal of approval, a little askew. */
export function stamp({ width = 170, colour = red, sign: name = 'check' as SignName } = {}): Picture {
  // Within this function the name hides the exported ring further down, which takes a size
  // instead.
  const ring = (radius: number, thick: number) =>
    `<circle cx="90" cy="90" r="${radius}" fill="none" stroke="${colour}" stroke-width="${thick}"/>`;
  // The sign of 84 starts at 48, which puts its middle at 90, the point around which everything
  // turns. The little stars sit 72 from there, between the two rings.
  return sized(
    width,
    [180, 180],
    turn(
      -14,
      90,
      90,
      ring(80, 10),
      ring(64, 4),
      place(sign(name, { size: 84, colour, on: '#ffffff' }), 48, 48),
      [0, 60, 120, 180, 240, 300].map((angle) => turn(angle + 30, 90, 90, path(star(90, 18, 6, 3), white))),
    ),
  );
}

// A wheel of fortune

const fields = ['#ff7a7a', '#ffd257', '#7fd07a', '#6cc9f2', '#c79bf0', '#ffa75c', '#ff9fc4', '#67d3c0'];

/** It has as many fields as colours; the first lies right of the top. Prizes go about 0.3 of the size from its middle. */
export function wheel({ size = 560, colours: fills = fields as readonly string[] } = {}): Picture {
  const step = (2 * Math.PI) / fills.length;
  // Angle 0 is the top and the fields go clockwise. With eight colours a field is 45 degrees wide
  // and the middle of the first lies 22.5 right of the top. The arcs take the short way round, so
  // there must be at least two colours.
  const rim = (i: number) => `${300 + 262 * Math.sin(i * step)} ${300 - 262 * Math.cos(i * step)}`;
  // Two for each field keep the number even, so the two colours of bulbs alternate all the way
  // round; the yellow ones stand at the borders of the fields.
  const bulbs = fills.length * 2;
  return sized(
    size,
    [600, 600],
    disc(300, 304, 294, SHADOW),
    disc(300, 300, 294, darker(red, 0.2)),
    disc(300, 297, 290, red),
    fills.map((fill, i) => [
      path(`M300 300 L${rim(i)} A262 262 0 0 1 ${rim(i + 1)} Z`, fill),
      line(`M300 300 L${rim(i)}`, '#fff8ea', 6),
    ]),
    `<circle cx="300" cy="300" r="262" fill="none" stroke="#fff8ea" stroke-width="8"/>`,
    Array.from({ length: bulbs }, (_, i) =>
      disc(
        300 + 278 * Math.sin((i * 2 * Math.PI) / bulbs),
        299 - 278 * Math.cos((i * 2 * Math.PI) / bulbs),
        9,
        i % 2 ? '#fff3b0' : yellow,
      ),
    ),
    disc(300, 306, 60, SHADOW),
    disc(300, 300, 58, bronze),
    disc(300, 296, 56, gold),
    rounded(star(300, 298, 26, 13), white, 7),
  );
}

/** Points at the wheel's winner from above. */
export const pointer = (width = 84): Picture =>
  sized(
    width,
    [90, 116],
    rounded('M45 104 L14 42 Q14 12 45 12 T76 42 Z', darker(red, 0.3), 14),
    rounded('M45 98 L14 38 Q14 10 45 10 T76 38 Z', down(lighter(red), red), 10),
    disc(45, 40, 15, white),
  );

// Around what was found

export const ring = (size = 120, colour: string = white): Picture =>
  sized(size, [120, 120], `<circle cx="60" cy="60" r="50" fill="none" stroke="${colour}" stroke-width="13"/>`);
