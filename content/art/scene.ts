import type { Dice } from './dice';
import { darker, lighter, mix } from './palette';
import { stand, type Picture } from './picture';
import { box, disc, down, faint, glow, inside, line, move, oval, path, type Shape } from './shapes';

type Time = 'day' | 'evening' | 'night';

export interface RoomLook {
  width?: number;
  height?: number;
  /** The wall; outdoors the houses or hills behind. */
  wall?: string;
  /** The floor or ground. */
  floor?: string;
  /** Curtains, carpets, awnings. */
  accent?: string;
  time?: Time;
  /** False leaves the walls, the floor and what is built in. */
  furnished?: boolean;
  /** False where the level has a sun of its own. */
  sun?: boolean;
  /** Another number, another arrangement. */
  seed?: number;
}

/** What a room is drawn with. */
export interface Scene extends Required<RoomLook> {
  chance: Dice;
  middle: number;
  /** Where the wall meets the floor, from the top. */
  seam: number;
  /** The hour whose light falls on things; day for a room that is drawn in the light of its own hour. */
  light: Time;
}

/** What differs between rooms. */
export interface Plan {
  wall: string;
  floor: string;
  accent?: string;
  time?: Time;
  draw(scene: Scene): Shape;
  /** What shines at night. */
  lights?(scene: Scene): Shape;
}

/** Left or right: what an arrangement is mirrored by. */
export type Side = 1 | -1;

/**
 * Repeats what stands in one room's width, for wider pictures; shapes lie around the middle of each. Neighbours mirror
 * each other, and so does another seed.
 */
export function bays({ width, seed }: Scene, shapes: (side: Side, bay: number) => Shape): Shape {
  const count = Math.max(1, Math.floor(width / 700));
  return Array.from({ length: count }, (_, bay) =>
    move((width * (bay + 0.5)) / count, 0, shapes((seed + bay) % 2 ? 1 : -1, bay)),
  );
}

/** Things that stand on a line: the middle of each and how far its foot lies below the wall. */
export function put(
  seam: number,
  ...things: (readonly [picture: Picture, x: number, below?: number] | false)[]
): Shape {
  return things.map((thing) => thing && stand(thing[0], thing[1], seam + (thing[2] ?? 24)));
}

/** Each channel's share of red, green and blue, and what is added. */
const dusks: Record<Time, string | null> = {
  day: null,
  evening: '0.98 0.06 0 0 0.01  0.04 0.82 0 0 0.01  0.06 0 0.8 0 0.07  0 0 0 1 0',
  night: '0.56 0.04 0.04 0 0  0.04 0.53 0.05 0 0.01  0.08 0.12 0.6 0 0.1  0 0 0 1 0',
};

/** Things in the light of the hour; the sky brings its own. */
export function lit({ light: time }: Scene, ...shapes: Shape[]): Shape {
  const matrix = dusks[time];
  if (!matrix) return shapes;
  const filter = `<filter id="${time}" color-interpolation-filters="sRGB" filterUnits="userSpaceOnUse" x="0" y="0" width="100%" height="100%"><feColorMatrix values="${matrix}"/></filter>`;
  return [filter, `<g filter="url(#${time})">`, shapes, '</g>'];
}

// Walls

type Wall = 'plain' | 'stripes' | 'dots' | 'panels' | 'tiles' | 'bricks' | 'planks' | 'stone';

export function wall(
  { width, seam, wall: colour, middle }: Scene,
  kind: Wall = 'plain',
  skirting = lighter(colour, 0.6),
): Shape {
  const [light, dark] = [lighter(colour, 0.35), darker(colour, 0.07)];
  const repeat = (step: number, shape: (x: number, i: number) => Shape) =>
    Array.from({ length: Math.ceil(width / step) + 1 }, (_, i) => shape(i * step, i));
  const patterns: Record<Wall, () => Shape> = {
    plain: () => null,
    stripes: () =>
      faint(
        0.45,
        repeat(94, (x) => box(x, 0, 47, seam, 0, light)),
      ),
    dots: () =>
      faint(
        0.55,
        repeat(75, (x, i) =>
          Array.from({ length: Math.ceil(seam / 75) }, (_, row) =>
            disc(x + (row % 2) * 37, row * 75 + 30, i % 2 ? 6 : 8, light),
          ),
        ),
      ),
    panels: () => [
      box(0, seam - 230, width, 230, 0, lighter(colour, 0.55)),
      box(0, seam - 240, width, 16, 0, lighter(colour, 0.8)),
      repeat(150, (x) => [
        box(x + 12, seam - 206, 126, 160, 10, lighter(colour, 0.38)),
        box(x + 12, seam - 203, 126, 157, 10, lighter(colour, 0.62)),
      ]),
    ],
    tiles: () =>
      faint(
        0.7,
        repeat(75, (x) => line(`M${x} 0 V${seam}`, light, 4)),
        Array.from({ length: Math.ceil(seam / 75) }, (_, row) => line(`M0 ${seam - row * 75} H${width}`, light, 4)),
      ),
    bricks: () =>
      Array.from({ length: Math.ceil(seam / 52) }, (_, row) =>
        repeat(
          110,
          (x, i) =>
            (i * 7 + row * 5) % 4 < 2 &&
            box(x - (row % 2) * 55 + 3, seam - row * 52 - 49, 104, 46, 8, (i + row) % 3 ? dark : light),
        ),
      ),
    planks: () =>
      repeat(94, (x, i) => [
        box(x, 0, 94, seam, 0, i % 2 ? colour : lighter(colour, 0.1)),
        line(`M${x} 0 V${seam}`, dark, 4),
      ]),
    stone: () =>
      Array.from({ length: Math.ceil(seam / 84) }, (_, row) =>
        repeat(142, (x, i) =>
          box(x - (row % 2) * 71 + 4, seam - row * 84 - 80, 134, 76, 14, mix(light, dark, ((i * 5 + row * 3) % 4) / 3)),
        ),
      ),
  };
  return [
    box(0, 0, width, seam, 0, down(darker(colour, 0.06), colour, lighter(colour, 0.12))),
    patterns[kind](),
    oval(middle, seam * 0.62, width * 0.62, seam * 0.6, glow('#ffffff55', '#ffffff00')),
    kind !== 'bricks' &&
      kind !== 'stone' && [
        box(0, seam - 26, width, 26, 0, skirting),
        box(0, seam - 28, width, 5, 0, lighter(skirting, 0.6)),
      ],
  ];
}

// Floors, in perspective towards a point above the picture's middle

type Floor = 'plain' | 'planks' | 'tiles' | 'slabs';

export function floor({ width, height, seam, middle, floor: colour }: Scene, kind: Floor = 'plain'): Shape {
  const [light, dark] = [lighter(colour, 0.22), darker(colour, 0.09)];
  const depth = height - seam;
  /** The point of the floor that lies so far to the right and so deep into the picture: 0 at the wall, 1 in front. */
  const spread = 1.9;
  const at = (x: number, near: number) =>
    `${(middle + x * (1 + (spread - 1) * near)).toFixed(1)} ${(seam + depth * near).toFixed(1)}`;
  const reach = Math.ceil(width / 2 / 94) + 1;
  const columns = Array.from({ length: reach * 2 }, (_, i) => (i - reach) * 94);
  const rows = [0, 0.1, 0.23, 0.4, 0.62, 0.9, 1.25];
  const field = (x: number, row: number, fill: string) =>
    path(
      `M${at(x, rows[row]!)} L${at(x + 94, rows[row]!)} L${at(x + 94, rows[row + 1]!)} L${at(x, rows[row + 1]!)} Z`,
      fill,
    );
  const patterns: Record<Floor, () => Shape> = {
    plain: () =>
      faint(
        0.3,
        oval(middle, seam + depth * 0.3, width * 0.42, 26, light),
        oval(middle, seam + depth * 0.66, width * 0.52, 40, light),
      ),
    planks: () =>
      columns.map((x, i) => [
        i % 2 === 0 && path(`M${at(x, 0)} L${at(x + 94, 0)} L${at(x + 94, 1)} L${at(x, 1)} Z`, `${light}66`),
        line(`M${at(x, 0)} L${at(x, 1)}`, dark, 3),
        line(`M${at(x, [0.3, 0.72, 0.12, 0.5][i % 4]!)} L${at(x + 94, [0.3, 0.72, 0.12, 0.5][i % 4]!)}`, dark, 3),
      ]),
    tiles: () => columns.map((x, i) => rows.slice(1).map((_, row) => (i + row) % 2 === 0 && field(x, row, light))),
    slabs: () => [
      columns.map((x) => line(`M${at(x, 0)} L${at(x, 1)}`, dark, 3)),
      rows.slice(1, -1).map((row) => line(`M0 ${seam + depth * row} H${width}`, dark, 3)),
    ],
  };
  return inside(
    box(0, seam, width, depth, 0, '#fff'),
    box(0, seam, width, depth, 0, down(darker(colour, 0.05), colour)),
    patterns[kind](),
    box(0, seam, width, 26, 0, down(`${darker(colour, 0.3)}66`, `${darker(colour, 0.3)}00`)),
  );
}

/** Light that falls through a window onto the floor. */
export function sunbeam({ seam, height, time }: Scene, x: number, width = 200): Shape {
  if (time === 'night') return null;
  const depth = (height - seam) * 0.62;
  const colour = time === 'day' ? '#fffbe0' : '#ffd9a0';
  return path(`M${x} ${seam + 30} h${width} l${width * 0.5} ${depth} h${-width * 1.25} Z`, `${colour}4d`);
}

// Outdoors

const skies: Record<Time, readonly string[]> = {
  day: ['#66bdfb', '#a9dcff', '#e6f6ff'],
  evening: ['#7d6bc9', '#ff9d8a', '#ffe0a3'],
  night: ['#191c54', '#343a8c', '#6a6cc0'],
};

export function sky({ width, seam, time, sun, chance, middle }: Scene, bottom = seam + 40): Shape {
  const puffs = Array.from({ length: Math.ceil(width / 300) + 1 }, (_, i) => {
    const [x, y, size] = [
      i * 300 + chance.between(-80, 120),
      chance.between(90, bottom * 0.4),
      chance.between(0.6, 1.2),
    ];
    return faint(
      time === 'night' ? 0.14 : 0.75,
      oval(x, y, 90 * size, 20 * size, '#fff'),
      oval(x - 20 * size, y - 18 * size, 46 * size, 28 * size, '#fff'),
      oval(x + 36 * size, y - 12 * size, 36 * size, 20 * size, '#fff'),
    );
  });
  const stars = Array.from({ length: Math.ceil(width / 22) }, () =>
    disc(chance.between(0, width), chance.between(10, bottom * 0.62), chance.between(1.4, 4), '#fff6cf'),
  );
  const light = {
    day: () => [disc(width - 120, 150, 110, glow('#fff6c4cc', '#fff6c400')), disc(width - 120, 150, 50, '#ffe27a')],
    evening: () => [
      disc(middle + 130, bottom * 0.6, 190, glow('#fff0b8cc', '#fff0b800')),
      disc(middle + 130, bottom * 0.6, 66, '#fff0b0'),
    ],
    night: () => [
      stars,
      disc(width - 140, 170, 130, glow('#fff8d466', '#fff8d400')),
      disc(width - 140, 170, 54, '#fff3c0'),
      disc(width - 120, 156, 10, '#ecd99a'),
      disc(width - 156, 184, 7, '#ecd99a'),
    ],
  }[time]();
  return [box(0, 0, width, bottom, 0, down(...skies[time])), sun && light, puffs];
}

/** Soft hills from one side to the other, their tops around that height. */
export function hills({ width, chance }: Scene, top: number, bottom: number, colour: string, rise = 60): Shape {
  const count = Math.max(2, Math.round(width / 260));
  const step = width / count;
  let way = `M0 ${top + chance.between(0, rise)}`;
  for (let i = 0; i < count; i++)
    way += ` q${step / 2} ${chance.between(-rise * 1.6, -rise * 0.7)} ${step} ${chance.between(-rise * 0.2, rise * 0.2)}`;
  return path(`${way} V${bottom} H0 Z`, colour);
}

/** Open ground from the seam down, with light strips that lead the eye. */
export function ground({ width, height, seam, floor: colour, middle }: Scene, strips = true): Shape {
  return [
    box(0, seam, width, height - seam, 0, down(lighter(colour, 0.12), colour, darker(colour, 0.06))),
    strips &&
      faint(
        0.35,
        oval(middle - width * 0.2, seam + 120, width * 0.5, 16, lighter(colour, 0.4)),
        oval(middle + width * 0.25, seam + 260, width * 0.52, 24, lighter(colour, 0.3)),
        oval(middle - width * 0.16, seam + 410, width * 0.56, 30, lighter(colour, 0.3)),
      ),
  ];
}

/** A way that runs from the distance to the front. */
export function road({ seam, height, middle }: Scene, colour: string, far = 60, near = 520): Shape {
  return path(
    `M${middle - far / 2} ${seam} Q${middle - far} ${seam + 120} ${middle - near / 2} ${height} H${middle + near / 2} Q${middle + far * 1.4} ${seam + 120} ${middle + far / 2} ${seam} Z`,
    colour,
  );
}

/** A pool of light. */
export const shining = (x: number, y: number, size: number, colour = '#ffeaa0') =>
  disc(x, y, size, glow(`${colour}b3`, `${colour}00`));
