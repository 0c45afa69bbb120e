/*
 * Draws the interchangeable parts of a man in two builds, with the props and scenery around him.
 * Trunk shapes are written around their own middle and wrapped by one helper, while head parts go
 * through those of the wardrobe. The results meet in a record of slots, which hang on the head,
 * the torso or a bone declared here. Some slots name another slot that they lie over, so body,
 * muscles and oil build on each other.
 */
import { beards, marks } from '../figure/face';
import { dressed, type Build } from '../figure/body';
import { hairOf, type HairName } from '../figure/hair';
import { skullOf, type SkullName } from '../figure/skulls';
import type { Extra } from '../figure/figure';
import { darker, lighter } from '../palette';
import { draw, place, standing, type Picture } from '../picture';
import { room } from '../rooms';
import { box, disc, down, faint, inside, line, move, oval, path, turn, type Shape } from '../shapes';
import { onFace, onHead } from '../wardrobe';

/** A fat man who becomes a star, step by step: what he can look like. */

const skin = { fair: '#ffd7c2' };
const thin: Build = { shoulder: 58, waist: 44, limb: 15 };

/**
 * Moves the origin to the middle of a 260 by 280 canvas, so trunk shapes can use negative
 * coordinates: the navel at (0, 12) lands at (130, 152).
 */
const onTorso = (...shapes: Shape[]): Picture => draw(260, 280, move(130, 140, shapes));

const neckline = path('M-24 -120Q0 -66 24 -120z', skin.fair);

/** A vest that has become too short for what is in it. */
function belly(colour: string, ...details: Shape[]): Picture {
  // This outline serves twice, as the clip and as the first thing painted inside it. The skin band
  // needs the clip, for it runs out to 110 on both sides and down to 30, past the outline's lower
  // edge at 24. The hem sags from -14 at its ends to 3 in the middle, which leaves the navel at 12
  // uncovered.
  const round = path('M-20 -114C-56 -112 -64 -98 -70 -80C-108 -52 -106 16 -46 24H46C106 16 108 -52 70 -80C64 -98 56 -112 20 -114z', colour);
  const skinBelow = path('M-110 -14Q0 20 110 -14V30H-110z', skin.fair);
  const shade = oval(0, -116, 54, 17, '#3a1f4d33');
  return onTorso(inside(round, round, neckline, details, skinBelow, oval(0, 12, 5, 5, darker(skin.fair, 0.25)), shade));
}

const skull = (name: SkullName, colour: string) => onHead(skullOf(name).skull(colour));
/** What a morning at the skewer stall leaves on a face. */
const soot = faint(
  0.55,
  oval(-64, -48, 17, 11, '#8a5a3c'),
  oval(68, -56, 14, 10, '#8a5a3c'),
  line('M14 -146q16 -8 34 0M22 -132q12 -5 24 0', '#8a5a3c', 7),
);
/**
 * A hair without a front gives undefined here instead of failing.
 */
const hair = (name: HairName, colour: string) => onHead(hairOf(name).front?.(colour, colour));

/**
 * Kept as bare shapes, like the braids below, because both are used twice: on the head, and moved
 * onto a smaller canvas of their own for the signs.
 */
const pink = hairOf('spiky').front?.('#ff7fb5', '#ff7fb5');
/**
 * The cap comes after the braids and hides their upper ends.
 */
const dirtyBraids = [
  Array.from({ length: 11 }, (_, i) => {
    const x = (i - 5) * 17;
    // The seven inner braids are cut 52 shorter to keep the face free: the middle one ends at
    // -112, the third from the left at -73. The two on either side hang down to -8 and 5.
    const low = -60 + Math.abs(i - 5) * 13 - (Math.abs(i - 5) < 4 ? 52 : 0);
    return [line(`M${x * 0.8} -156L${x * 1.08} ${low}`, '#5a4232', 15), disc(x * 1.08, low, 8, i % 2 ? '#ffc21f' : '#3f9a8a')];
  }),
  path('M-84 -96C-92 -150 -50 -176 0 -176C50 -176 92 -150 84 -96C60 -128 -60 -128 -84 -96z', '#6b4f3a'),
  line('M60 -166l22 -24M66 -160l28 -8', '#8fce6a', 5),
];

/**
 * Each spot is x, y and size, and all else scales with the size. A spot of 17 is 17 by 11.9, with
 * its gleam 5.1 to the left and 4.25 up.
 */
const spots = (...at: readonly (readonly [number, number, number])[]) =>
  onTorso(at.map(([x, y, size]) => [oval(x, y, size, size * 0.7, '#e8b53fcc'), oval(x - size * 0.3, y - size * 0.25, size * 0.25, size * 0.14, '#fff3b8')]));

/**
 * The radius grows about x, so a thicker arm also needs an x further out. From 54 with 15 to 64
 * with 27, the inner edge barely moves, from 39 to 37, and the muscle swells outwards.
 */
const arm = (x: number, size: number) => [disc(x, -74, size, skin.fair), line(`M${x - 8} -84q8 -8 16 0`, lighter(skin.fair, 0.6), 5), line(`M${x - 10} -62q10 8 20 0`, darker(skin.fair, 0.16), 4)];

/**
 * These keys widen what a slot below may name in its on, so a bone renamed here has to be renamed
 * there too.
 */
export const starBones = {
  油: { on: 'torso' },
  瘦子待机胳膊: { on: 'torso' },
  瘦子腹肌: { on: 'torso' },
} as const;

/**
 * The over of a slot can name another slot by its key: the abdomen lies over the body, and the oil
 * over the abdomen. Renaming one of those keys breaks that chain.
 */
export const starSlots: Readonly<Record<string, Extra<'head' | 'torso' | keyof typeof starBones>>> = {
  胖子待机身体: {
    on: 'torso',
    pictures: {
      胖子待机身体: belly('#cdbb98', [[-40, -60], [30, -34], [-10, -20]].map(([x, y]) => oval(x!, y!, 13, 9, '#a88f66'))),
      胖子待机身体白: belly('#ffffff'),
      瘦子待机身体: onTorso(dressed(thin, '#f8394b', neckline, path('M0 -66l8 17 18 2 -13 13 4 18 -17 -9 -17 9 4 -18 -13 -13 18 -2z', '#ffd54a'))),
    },
    over: 'torso',
  },
  腹肌: {
    on: '瘦子腹肌',
    picture: onTorso(
      box(-30, -52, 60, 58, 16, skin.fair),
      [-38, -19, 0].map((y) => [-13, 13].map((x) => box(x - 11, y - 8, 22, 15, 7, darker(skin.fair, 0.1)))),
    ),
    over: '胖子待机身体',
  },
  胖子身上油: {
    on: '油',
    pictures: { 胖子身上油: spots([-52, -30, 17], [46, -48, 14], [14, -10, 20]), 瘦子身上油: spots([-26, -30, 12], [24, -58, 11]) },
    over: '腹肌',
  },
  瘦子肌肉胳膊: {
    on: '瘦子待机胳膊',
    pictures: {
      瘦子待机胳膊: onTorso(arm(-54, 15), arm(54, 15)),
      瘦子肌肉胳膊: onTorso(arm(-64, 27), arm(64, 27)),
    },
    under: 'head',
  },
  胖子黑光头: {
    on: 'head',
    pictures: {
      胖子黑光头: onHead(skullOf('chubby').skull(skin.fair), soot),
      胖子白光头: skull('chubby', skin.fair),
      胖子帅白光头: onHead(skullOf('chubby').skull(skin.fair), line('M-58 -130q10 -12 24 -15', '#ffffff', 7)),
      瘦子白光头: skull('round', skin.fair),
    },
    over: 'head',
  },
  胖子帅头胡子: {
    on: 'head',
    pictures: {
      胖子头胡子: onFace(marks.stubble()),
      胖子帅头胡子: onFace(beards.thin('#3a2a35')),
      瘦子胡子: onFace(beards.goatee('#3a2a35')),
    },
    over: 'face',
  },
  胖子脏辫: {
    on: 'head',
    pictures: {
      胖子头发: hair('tuft', '#3a2a35'),
      胖子帅丑头发: hair('parted', '#3a2a35'),
      瘦子丑头发: hair('neat', '#3a2a35'),
      ...Object.fromEntries(['胖子粉头发', '胖子帅粉头发', '瘦子粉头发'].map((name) => [name, onHead(pink)])),
      ...Object.fromEntries(['胖子脏辫', '胖子帅脏辫', '瘦子脏辫'].map((name) => [name, onHead(dirtyBraids)])),
    },
  },
};

/** Hair without a head, for signs. */
export const [pinkHair, uglyBraids] = [pink, dirtyBraids].map((hair) => draw(210, 200, move(105, 200, hair))) as [Picture, Picture];

/**
 * Drawn level and symmetrical about (55, 55), then turned around that same point, so it stays
 * centred.
 */
export const dumbbell = draw(
  110,
  110,
  turn(-28, 55, 55, [
    box(18, 48, 74, 14, 6, '#9aa5bd'),
    [8, 78].map((x) => [box(x, 22, 24, 66, 9, '#3f73c4'), box(x + 4, 27, 6, 56, 3, '#7fb0f0')]),
    [0, 102].map((x) => box(x, 36, 8, 38, 4, '#2c4a86')),
  ]),
);

/** A mountain of glass noodles: the word for them is also that for fans. */
export const noodles = standing(
  560,
  250,
  path('M10 240C40 130 150 20 280 16C410 20 520 130 550 240z', '#f3ecd9'),
  Array.from({ length: 15 }, (_, i) => {
    const x = 60 + i * 31;
    // Adding 1 and dividing by 16 keeps the sine above zero for all 15 strands. The outer ones
    // reach up to 196, the middle one to 31, which follows the mound behind them.
    const top = 236 - Math.sin(((i + 1) / 16) * Math.PI) * 205;
    return line(`M${x} 234C${x - 46} ${top + 90} ${x + 52} ${top + 60} ${x} ${top + 6}`, i % 2 ? '#ffffff' : '#d9ceb2', 8);
  }),
);

/** Three lanes that come up to the viewer. */
export function runningTrack(): Picture {
  const horizon = 780;
  // Gives the x of a line across the track at height y, where at runs from -1 to 1 between the
  // outer edges. Half the track is 110 wide at the horizon and 470 at the bottom, so edge(1, 780)
  // is 485 and edge(1, 1250) is 845, beyond the picture. The divisor 470 is 1250 less the horizon
  // and has to change with it.
  const edge = (at: number, y: number) => 375 + at * (110 + ((y - horizon) / 470) * 360);
  const strip = (from: number, to: number, fill: string) =>
    path(`M${edge(from, horizon)} ${horizon}L${edge(from, 1250)} 1250H${edge(to, 1250)}L${edge(to, horizon)} ${horizon}z`, fill);
  return draw(
    750,
    1250,
    place(room('park', { furnished: false, seed: 5 }), 0, 0),
    strip(-1.04, 1.04, '#ffffff'),
    [-1, -1 / 3, 1 / 3].map((at, i) => strip(at, at + 2 / 3, i === 1 ? '#ee8a6a' : '#e87a5c')),
    [-1 / 3, 1 / 3].map((at) => line(`M${edge(at, horizon)} ${horizon}L${edge(at, 1250)} 1250`, '#ffffff', 6)),
    faint(0.12, [900, 1060].map((y) => path(`M0 ${y}H750V${y + 26}H0z`, '#ffffff'))),
  );
}

/**
 * Joined into one string because the bank is handed over as a single clip shape. The radii run 52,
 * 76, 68, 60 and repeat; neighbours 96 apart still overlap, so the lower edge has no gaps. The
 * paler bank hangs 12 lower and shows beneath the other.
 */
const bank = (lower: number) => [box(0, 0, 770, 84, 0, '#fff'), Array.from({ length: 9 }, (_, at) => disc(at * 96, 76 + lower, 52 + ((at * 7) % 4) * 8, '#fff'))].flat().join('');
/** Things wait behind them until they fall. Above, they are as blue as what the title stands on. */
export const clouds = draw(
  770,
  190,
  inside(bank(12), box(0, 0, 770, 190, 0, '#c4e2f9')),
  inside(bank(0), box(0, 0, 770, 190, 0, down('#a0d7f6', '#a0d7f6', '#ffffff', '#ffffff'))),
);
