import { darker, lighter } from '../palette';
import { box, disc, inside, line, oval, path, type Shape } from '../shapes';

/** Half widths of a body. */
export interface Build {
  shoulder: number;
  waist: number;
  /** How thick arms and legs are. */
  limb: number;
}

export const builds = {
  slim: { shoulder: 43, waist: 37, limb: 13 },
  normal: { shoulder: 49, waist: 46, limb: 14.5 },
  plump: { shoulder: 55, waist: 72, limb: 16.5 },
  strong: { shoulder: 62, waist: 48, limb: 17.5 },
} satisfies Record<string, Build>;

export type BuildName = keyof typeof builds;

/** Lengths between the joints of a grown-up. */
export const HIPS = 130;
export const LEG = 52;
export const NECK = 112;
export const ARM = 45;
export const FOREARM = 42;

/** How far arms hang from the body, in degrees: a belly pushes them out. */
export const hang = ({ shoulder, waist, limb }: Build) =>
  (Math.atan2(waist + limb * 0.45 - shoulder + 8, 66) * 180) / Math.PI;

/** The trunk around the waist, from the neck at -112 to a little below the belt. */
export function trunk({ shoulder: s, waist: w }: Build, fill: string): string {
  return path(
    `M-17 -114C${-s + 4} -112 ${-s} -100 ${-s} -78C${-s} -44 ${-w} -40 ${-w} -8C${-w} 8 ${-w + 8} 15 ${-w + 22} 15H${w - 22}` +
      `C${w - 8} 15 ${w} 8 ${w} -8C${w} -40 ${s} -44 ${s} -78C${s} -100 ${s - 4} -112 17 -114z`,
    fill,
  );
}

/** The trunk in that colour with details on it, and the shade of the big head. */
export function dressed(build: Build, fill: string, ...details: Shape[]): Shape {
  const body = trunk(build, fill);
  return inside(body, body, details, oval(0, -116, build.shoulder * 0.86, 17, '#3a1f4d33'));
}

/** A limb from joint to joint: both ends are round, so it joins the next one at any angle. */
export const limb = (length: number, thick: number, fill: string, end = thick) =>
  path(`M${-thick} 0A${thick} ${thick} 0 0 1 ${thick} 0L${end} ${length}A${end} ${end} 0 0 1 ${-end} ${length}z`, fill);

/** The end of a trouser leg. */
export const hem = (length: number, thick: number, fill: string) =>
  path(
    `M${-thick} 0A${thick} ${thick} 0 0 1 ${thick} 0L${thick * 0.98} ${length + 8}Q0 ${length + 14} ${-thick * 0.98} ${length + 8}z`,
    fill,
  );

/** Opens from the joint to the hand like the sleeve of an old gown. */
export const wideSleeve = (length: number, thick: number, fill: string, hem: string, flare: number) => {
  const sleeve = path(
    `M${-thick} 0A${thick} ${thick} 0 0 1 ${thick} 0C${thick} ${length * 0.4} ${flare} ${length * 0.7} ${flare} ${length + 4}Q0 ${length + 20} ${-flare} ${length + 4}C${-flare} ${length * 0.7} ${-thick} ${length * 0.4} ${-thick} 0z`,
    fill,
  );
  return inside(
    sleeve,
    sleeve,
    path(`M${-flare - 4} ${length - 7}Q0 ${length + 9} ${flare + 4} ${length - 7}V${length + 30}H${-flare - 4}z`, hem),
  );
};

export const hands = {
  open: (skin) => [oval(7, 4, 5.5, 9, darker(skin, 0.08)), oval(-1, 9, 13, 14, skin)],
  fist: (skin) => [disc(0, 8, 14, skin), line('M-7 12h13', darker(skin, 0.14), 3)],
  point: (skin) => [box(-6, 8, 11, 32, 5.5, skin), disc(0, 8, 13.5, skin), line('M0 11h9', darker(skin, 0.14), 3)],
  thumb: (skin) => [
    box(6, -14, 11, 26, 5.5, skin),
    disc(0, 8, 14, skin),
    line('M-9 6h11M-9 12h11', darker(skin, 0.14), 2.6),
  ],
} satisfies Record<string, (skin: string) => Shape>;

export type HandName = keyof typeof hands;

/** Around the ankle; the floor is 26 below, the toes point to the right. */
export const shoes = {
  shoes: (colour) => [path('M-17 -6H15C18 4 40 4 42 18V24H-17z', colour), box(-18, 20, 61, 6, 3, darker(colour, 0.35))],
  sneakers: (colour) => [
    path('M-17 -6H15C18 4 42 4 44 18V22H-17z', colour),
    box(-19, 17, 64, 9, 4.5, '#ffffff'),
    line('M14 4l9 -4M21 8l8 -4', '#ffffff', 3.5),
  ],
  boots: (colour) => [
    path('M-19 -24H19V0C30 4 42 8 43 20V24H-19z', colour),
    box(-20, 19, 64, 7, 3.5, darker(colour, 0.35)),
    box(-21, -27, 42, 9, 4.5, lighter(colour, 0.2)),
  ],
  flats: (colour, skin) => [
    path('M-13 -8H13C15 6 34 8 36 22H-14z', skin),
    path('M-15 8Q-4 14 6 14Q24 8 34 14Q40 18 39 25H-15z', colour),
  ],
  heels: (colour, skin) => [
    path('M-12 -8H12C14 4 30 10 34 22H-12z', skin),
    path('M-15 4Q-6 12 6 13Q22 10 33 16Q40 20 39 26H8Q0 20 -8 19V26H-15z', colour),
  ],
  cloth: (colour) => [path('M-16 -6H14C18 8 38 2 42 16L40 24H-16z', colour), path('M-17 19H41L38 26H-17z', '#fff4e0')],
  slippers: (colour, skin) => [
    path('M-13 -8H13L16 12H34Q40 14 40 22H-14z', skin),
    path('M4 8Q40 2 43 22H2z', colour),
    box(-17, 19, 61, 7, 3.5, darker(colour, 0.25)),
  ],
  bare: (_, skin) => [
    path('M-13 -8H13C16 10 38 6 40 19Q40 26 33 26H-13Q-17 26 -16 18z', skin),
    line('M30 18v5M22 18v5', darker(skin, 0.15), 2.6),
  ],
  // A dress or an armour may end in something that is no shoe.
  curled: (colour) => [
    path('M-17 -6H15C18 8 34 10 40 4C46 -4 54 2 50 10C46 22 38 26 30 26H-17z', colour),
    disc(49, 2, 5, '#ffc83d'),
  ],
} satisfies Record<string, (colour: string, skin: string) => Shape>;

export type ShoeName = keyof typeof shoes;
