import { colours, darker, lighter, shade, tones } from './palette';
import { draw, place, type Picture } from './picture';
import { box, disc, down, faint, glow, line, move, oval, path, turn, type Shape } from './shapes';
import { rounded, sign, star, type SignName } from './signs';

const { white, amber, yellow, red } = colours;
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
  const half = Math.PI / count / 2;
  const [x, y] = [500 * Math.sin(half), 500 * Math.cos(half)];
  const beam = `M500 500 L${500 + x} ${500 - y} H${500 - x} Z`;
  const beams = Array.from({ length: count }, (_, i) => turn((i * 360) / count, 500, 500, path(beam, white)));
  return sized(
    size,
    [1000, 1000],
    `<mask id="rays-${count}"><rect width="1000" height="1000" fill="#000"/>${beams.join('')}</mask><g mask="url(#rays-${count})">${disc(500, 500, 500, glow(`${colour}e6`, `${colour}99`, `${colour}00`))}</g>`,
  );
}

const confetti = (width: number, height: number) =>
  Array.from({ length: 22 }, (_, i) => {
    const angle = i * 2.4;
    const far = 0.62 + (i % 5) * 0.085;
    const [x, y] = [
      width / 2 + Math.cos(angle) * (width / 2 - 12) * far,
      height / 2 + Math.sin(angle) * (height / 2 - 12) * far,
    ];
    const fill = [red, colours.calm, yellow, colours.main, '#c58af0', '#ff8dbb'][i % 6]!;
    return i % 3 ? turn(i * 47, x, y, box(x - 8, y - 5, 16, 10, 3, fill)) : disc(x, y, 6, fill);
  });

/** A cup that bursts out of its laurels. */
export const trophy = (width = 340): Picture =>
  sized(
    width,
    [360, 320],
    confetti(360, 320),
    disc(180, 150, 140, glow('#fff4b0cc', '#fff4b000')),
    [-1, 1].map((side) =>
      [0, 1, 2, 3, 4].map((i) => {
        const angle = (0.32 + i * 0.3) * side;
        const [x, y] = [180 + Math.sin(angle) * 128, 172 + Math.cos(angle) * 118];
        return turn((-angle * 180) / Math.PI + side * 62, x, y, oval(x, y, 12, 27, i % 2 ? '#6cc26a' : '#4da85a'));
      }),
    ),
    [-1, 1].map((side) =>
      line(`M${180 + side * 62} 92 q${side * 56} -8 ${side * 46} 42 q${side * -10} 38 ${side * -62} 44`, bronze, 17),
    ),
    [-1, 1].map((side) =>
      line(`M${180 + side * 62} 88 q${side * 56} -8 ${side * 46} 42 q${side * -10} 38 ${side * -62} 44`, gold, 13),
    ),
    box(122, 268, 116, 32, 10, '#7a4b3a'),
    box(122, 264, 116, 28, 10, '#a5694a'),
    path('M160 214 h40 l12 54 h-64 Z', bronze),
    path('M104 66 H256 Q258 214 180 220 Q102 214 104 66', bronze),
    path('M104 62 H256 Q258 204 180 210 Q102 204 104 62', gold),
    path('M116 66 H146 Q144 170 172 204 Q114 178 116 66', shine),
    oval(180, 62, 78, 15, bronze),
    oval(180, 60, 74, 12, '#d9780c'),
    rounded(star(180, 130, 34, 17), white, 7),
  );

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

/** A pennant for the corner of a tile. */
const pennant = (width: number, colour: string, ...mark: Shape[]): Picture => {
  const { light, main, dark } = tones(colour);
  return sized(
    width,
    [74, 91],
    path('M6 4 H68 V88 L37 72 L6 88 Z', SHADOW),
    rounded('M10 6 H64 V76 L37 62 L10 76 Z', dark, 8),
    rounded('M10 4 H64 V72 L37 58 L10 72 Z', down(light, main), 6),
    mark,
  );
};

export const newBadge = (width = 74) =>
  pennant(
    width,
    colours.main,
    rounded(star(37, 32, 18, 7.5, 4), white, 4),
    disc(56, 16, 3, white),
    disc(19, 50, 3, white),
  );

export const hotBadge = (width = 74) =>
  pennant(
    width,
    red,
    path('M37 8 q4 12 14 18 q12 12 2 25 q-8 8 -16 8 q-10 0 -17 -8 q-8 -12 2 -24 q2 6 6 7 q-4 -14 9 -26', '#ffd34a'),
    path('M37 32 q2 6 8 10 q4 8 -2 13 q-6 4 -12 0 q-6 -6 0 -13 q5 -4 6 -10', white),
  );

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
  return sized(
    width,
    [120, 120],
    shape(6, bronze, 22),
    shape(0, gold, 20),
    faint(0.9, rounded(star(60, 62, 29, 15), '#ffdb5e', 12)),
    line('M40 48 q6 -4 10 -12', '#fff6cf', 8),
  );
}

export function gift({ width = 200, colour = red, ribbon: band = yellow, open = false } = {}): Picture {
  const { light, main, dark } = tones(colour);
  const tape = tones(band);
  const bow = [-1, 1].map((side) => [
    path(`M100 62 q${side * 10} -52 ${side * 52} -46 q${side * 30} 14 ${side * -52} 46`, tape.dark),
    path(`M100 58 q${side * 14} -40 ${side * 44} -34 q${side * 20} 10 ${side * -44} 34`, tape.main),
  ]);
  const lid = [
    box(6, 62, 188, 46, 12, dark),
    box(6, 58, 188, 44, 12, light),
    box(82, 58, 36, 44, 0, tape.light),
    bow,
    disc(100, 58, 13, tape.main),
  ];
  // The lid of an open one flies above it.
  const rise = open ? 80 : 0;
  const shapes = [
    oval(100, 202, 88, 8, SHADOW),
    box(18, 96, 164, 106, 14, dark),
    box(18, 96, 164, 98, 14, main),
    box(82, 96, 36, 98, 0, tape.main),
    box(18, 96, 164, 12, 0, dark),
    open
      ? [
          path('M24 100 L0 -30 H200 L176 100 Z', down(`${shine}00`, `${shine}e6`)),
          turn(-14, 100, 60, move(6, -66, lid)),
        ]
      : lid,
  ];
  return sized(width, [200, 210 + rise], move(0, rise, shapes));
}

/** A seal of approval, a little askew. */
export function stamp({ width = 170, colour = red, sign: name = 'check' as SignName } = {}): Picture {
  const ring = (radius: number, thick: number) =>
    `<circle cx="90" cy="90" r="${radius}" fill="none" stroke="${colour}" stroke-width="${thick}"/>`;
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
  const rim = (i: number) => `${300 + 262 * Math.sin(i * step)} ${300 - 262 * Math.cos(i * step)}`;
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

// What flies off a tap

export const spark = (size = 44, colour: string = yellow): Picture =>
  sized(size, [64, 64], rounded(star(32, 32, 25, 9, 4), white, 8), rounded(star(32, 32, 22, 8, 4), colour, 4));
export const dot = (size = 26, colour: string = amber): Picture =>
  sized(size, [32, 32], disc(16, 16, 15, white), disc(16, 16, 11, colour));
export const ring = (size = 120, colour: string = white): Picture =>
  sized(size, [120, 120], `<circle cx="60" cy="60" r="50" fill="none" stroke="${colour}" stroke-width="13"/>`);
/** A short dash that flies away from the middle; it points up. */
export const dash = (size = 16, colour: string = white): Picture => sized(size, [16, 44], box(1, 1, 14, 42, 7, colour));
