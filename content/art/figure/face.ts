import { darker, mix } from '../palette';
import { disc, faint, line, oval, path, type Shape } from '../shapes';

/** The dark of eyes and mouths, as on the faces of the emoji set. */
const INK = '#402a32';
const MOUTH = '#a3174f';
const TONGUE = '#ff7d92';
const WHITE = '#ffffff';

const both = (shape: (side: 1 | -1) => Shape): Shape => [shape(-1), shape(1)];

// All faces are drawn around the middle of the face, between the eyes.
const EYE = 33;

const eye = (side: number, height = 14) => [
  oval(side * EYE, 0, 10.5, height, INK),
  disc(side * EYE - 3.4, -height * 0.42, 4, WHITE),
  disc(side * EYE + 3.6, height * 0.45, 2, faintWhite),
];
const faintWhite = '#b98a94';

const ball = (side: number, x: number, y: number, pupil: number, radius = 17) => [
  oval(side * EYE, 0, radius, radius + 2, WHITE),
  disc(side * EYE + x, y, pupil, INK),
  disc(side * EYE + x - pupil * 0.35, y - pupil * 0.35, pupil * 0.32, WHITE),
];

const arc = (side: number, rise: number, width = 13, thick = 6.5) =>
  line(`M${side * EYE - width} ${rise / 2}q${width} ${-rise * 1.6} ${width * 2} 0`, INK, thick);

const heart = (x: number, y: number, size: number, fill: string) =>
  path(
    `M${x} ${y + size}C${x - size * 1.9} ${y - size * 0.1} ${x - size} ${y - size * 1.3} ${x} ${y - size * 0.45}C${x + size} ${y - size * 1.3} ${x + size * 1.9} ${y - size * 0.1} ${x} ${y + size}z`,
    fill,
  );

export const eyes = {
  open: () => both((side) => eye(side)),
  ball: () => both((side) => ball(side, 0, 1, 10)),
  closed: () => both((side) => arc(side, -9)),
  happy: () => both((side) => arc(side, 15)),
  hearts: () => both((side) => heart(side * EYE, 0, 17, '#f8394b')),
} satisfies Record<string, () => Shape>;

export { INK, MOUTH, TONGUE, WHITE, both, darker, mix, faint };
