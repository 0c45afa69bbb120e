/*
 * Draws what animals and people wear in their disguises, and the loose things around them. Shapes
 * used by several pictures, such as the mane, the beard or the drops, are built once and handed to
 * each of them, so a change to one shows in all its uses. What is worn is drawn around a joint at
 * 0, 0 and therefore has negative coordinates; loose things go on sheets that begin at their top
 * left corner. All constants are worked out in order on loading, so a shared shape must stand
 * above its users.
 */
import { both } from '../figure/face';
import { aroundJoint } from '../figure/worn';
import { draw, type Picture } from '../picture';
import { box, disc, down, faint, inside, line, move, oval, path, turn, type Shape } from '../shapes';
import { onFace, onHead } from '../wardrobe';

/** A zoo that is short of animals, and what helps. Parts are drawn around their joints. */

const drops = (...spots: readonly (readonly [number, number])[]) =>
  spots.map(([x, y]) => path(`M${x} ${y - 14}q12 18 0 22q-12 -4 0 -22z`, '#7fd0ff'));
/**
 * These drops serve both the head and, in plainBelly, the body, so moving one moves it in both
 * places. Each begins 14 above its point and ends 8 below it: the first runs from y -124 to -102.
 */
const wet = drops([-70, -110], [66, -126], [-92, -40], [90, -52], [-40, 10], [44, 14]);

// A dog with a mane is a lion

const hairs = (fill: string, reach: number, count = 18) =>
  Array.from({ length: count }, (_, i) =>
    turn((i * 360) / count, 0, -76, path(`M-26 ${-76 - reach + 44}L0 ${-76 - reach}L26 ${-76 - reach + 44}z`, fill)),
  );
/**
 * Both rings have 18 tufts, 20 degrees apart, around 0, -76. The dark ones reach 142 and the light
 * ones 126, which leaves a dark edge of 16 at the tips. The disc of 106 hides the feet of the
 * tufts, which lie 98 and 82 from the middle.
 */
const maneShape = [hairs('#a8541f', 142), hairs('#c96a28', 126), disc(0, -76, 106, '#c96a28')];
export const mane = onHead(maneShape);
export const noMane = onHead(line('M-8 -150q-8 -16 4 -24M6 -150q14 -12 8 -26', '#8a5f3c', 5));
/**
 * Each outer strand starts 20 lower and ends 14 higher than the one before: the first runs from y
 * -120 to 20, the last from -80 to -8.
 */
export const wetMane = onHead(
  both((side) =>
    [70, 96, 118].map((x, i) =>
      line(`M${side * x * 0.8} ${-120 + i * 20}Q${side * x} -40 ${side * (x - 14)} ${20 - i * 14}`, '#a8541f', 15),
    ),
  ),
  wet,
);
export const splashed = onHead(wet);

const mouth = (...shapes: Shape[]) => onFace(shapes);
export const tongue = mouth(path('M-16 44H16V70Q16 90 0 90Q-16 90 -16 70z', '#ff7f96'), line('M0 52V74', '#e0566f', 4));
export const barking = mouth(
  path('M-36 36Q0 50 36 36Q34 78 0 80Q-34 78 -36 36z', '#7a2636'),
  path('M-14 62H14V92Q14 108 0 108Q-14 108 -14 92z', '#ff7f96'),
  line('M62 20l16 -8M66 36h18M62 52l16 8', '#f8394b', 6),
);
export const fangs = mouth(
  path('M-38 36Q0 50 38 36Q36 74 0 76Q-36 74 -38 36z', '#7a2636'),
  both((side) => path(`M${side * 30} 39L${side * 10} 43L${side * 20} 70z`, '#ffffff')),
  path('M-8 43H8L4 56H-4z', '#ffffff'),
);
export const shut = mouth(
  line('M-24 50H24', '#5a3a2f', 7),
  both((side) => oval(side * 44, 46, 16, 12, '#ff9aa8aa')),
);

// A man in a sheepskin is a goat

export const seam = aroundJoint(
  line('M0 -64V16', '#8d7b8f', 5),
  [-54, -38, -22, -6, 10].map((y) => line(`M-9 ${y}L9 ${y + 5}`, '#8d7b8f', 5)),
);
const collar = [
  path('M-34 -106Q0 -94 34 -106L4 -34H-4z', '#ffd2b3'),
  path('M-20 -78L20 -78L4 -38H-4z', '#ffffff'),
  line('M-36 -106L-3 -34M36 -106L3 -34', '#cbbccb', 7),
];
export const openCollar = aroundJoint(collar);
export const wetCollar = aroundJoint(collar, drops([-26, -40], [24, -30]));
export const closedCollar = aroundJoint(
  line('M0 -100V-36', '#cbbccb', 6),
  [-86, -66, -46].map((y) => disc(0, y, 7, '#f0a24a')),
);
/**
 * The band sags to y -89 in the middle, while the bell's top is at -91, so the bell seems to hang
 * on it without a gap.
 */
export const bellCollar = aroundJoint(
  line('M-40 -100Q0 -78 40 -100', '#f8394b', 15),
  disc(0, -70, 21, '#ffc83d'),
  line('M-20 -70h40', '#c98a1f', 5),
  disc(0, -58, 5, '#7a4f24'),
);
const beard = [
  path('M-26 -12Q0 2 26 -12Q24 50 0 76Q-24 50 -26 -12z', '#a89a8f'),
  line('M-10 4Q-8 34 -1 56M10 4Q8 34 1 56', '#877a70', 4),
];
export const goatee = onHead(beard);
export const wetGoatee = onHead(beard, drops([-20, 60], [22, 70], [2, 92]));
/**
 * The beard spans x -26 to 26 and y -12 to 76 around its joint; the move brings it to 4 to 56 and
 * 3 to 91, inside the sheet.
 */
export const looseBeard = draw(60, 94, move(30, 15, beard));

// A white bear with black patches is a panda, in which two people have room

const rings = both((side) => [
  turn(side * 24, side * 34, 4, oval(side * 34, 4, 28, 35, '#3a3340')),
  disc(side * 33, 0, 17, '#ffffff'),
]);
/**
 * noPatches has to keep the same middle and tilt as these ovals: it is only 2 larger each way, and
 * a shift would let a dark rim show.
 */
export const patches = onFace(rings);
/** White fur over the patches. */
export const noPatches = onFace(both((side) => turn(side * 24, side * 34, 4, oval(side * 34, 4, 30, 37, '#fffdf8'))));
export const wetPatches = onFace(
  rings,
  both((side) => line(`M${side * 36} 20V62M${side * 48} 16V44`, '#3a3340', 8)),
  drops([-80, -50], [78, -60]),
);
const cups = [
  line('M-80 -112Q0 -212 80 -112', '#3a3340', 12),
  both((side) => [disc(side * 72, -136, 33, '#3a3340'), disc(side * 72, -136, 17, '#5a5266')]),
];
export const headphones = onHead(cups);
export const wetHeadphones = onHead(cups, drops([-84, -120], [88, -116]));
/**
 * The side turns the sign of each x and of each finger's angle, which makes the left hand a mirror
 * image of the right. The fingers are one line turned about the palm's middle at 88, -86, and only
 * their tips stick out of it.
 */
const hand = (side: 1 | -1) =>
  aroundJoint(
    line(`M${side * 40} -46Q${side * 70} -58 ${side * 84} -78`, '#f7c548', 17),
    disc(side * 88, -86, 13, '#ffd2b3'),
    [-14, 2, 18].map((angle) => turn(angle * side, side * 88, -86, line(`M${side * 88} -92v-12`, '#ffd2b3', 6))),
  );
export const leftHand = hand(-1);
export const rightHand = hand(1);
const knotted = [
  path('M-56 -104Q0 -84 56 -104Q96 -60 92 -20Q0 14 -92 -20Q-96 -60 -56 -104z', '#f8312f'),
  [-54, -18, 18, 54].map((x) => disc(x, -48 + Math.abs(x) * 0.12, 8, '#ff8d8b')),
  path('M-14 -96L14 -96L24 -70L0 -80L-24 -70z', '#ca0b4a'),
];
export const scarf = aroundJoint(knotted);
export const wetScarf = aroundJoint(knotted, drops([-50, -10], [0, 4], [54, -12]));

// A pig with stripes is a zebra

const trunk = 'M-60 -104Q0 -118 60 -104Q84 -50 74 20H-74Q-84 -50 -60 -104z';
export const stripes = aroundJoint(
  inside(
    path(trunk, '#fff'),
    path(trunk, '#ffffff'),
    [-96, -68, -40, -12, 16].map((y) => line(`M-90 ${y}Q-30 ${y + 16} 0 ${y + 2}Q30 ${y + 16} 90 ${y}`, '#3a3340', 12)),
  ),
);
export const washedStripes = aroundJoint(
  [-44, -16, 14, 42].map((x, i) => line(`M${x} -84V${-20 + (i % 2) * 24}`, '#6a6274', 9)),
);
export const plainBelly = aroundJoint(wet);
export const faceStripes = onHead(
  [-24, 0, 24].map((x) => line(`M${x} -150Q${x * 1.2} -126 ${x * 0.7} -112`, '#3a3340', 10)),
);
/**
 * Each wedge spans 60 degrees of a circle of 21 around 14, 46: from straight above, at 14, 25, to
 * 32.2, 35.5. Six of them close the circle, so another number of colours needs another wedge.
 */
export const lolly = onFace(
  line('M24 50L64 70', '#f3c07b', 7),
  ['#5092ff', '#00d26a', '#fcd53f', '#ff9f2e', '#f837a2', '#c790f1'].map((colour, i) =>
    turn(i * 60, 14, 46, path('M14 46V25A21 21 0 0 1 32.2 35.5z', colour)),
  ),
);

// Things in the zoo

const dentures = (y: number, flip: 1 | -1) => [
  path(`M30 ${y}Q100 ${y - flip * 62} 170 ${y}L150 ${y + flip * 10}H50z`, '#f0708a'),
  [56, 82, 108, 134].map((x, i) =>
    path(`M${x - 11} ${y}H${x + 13}L${x + 1} ${y + flip * (i === 0 || i === 3 ? 50 : 22)}z`, '#ffffff'),
  ),
];
/**
 * The flip of 1 points the teeth down and -1 points them up. The long outer ones cross: the upper
 * reach from 60 to 110, the lower from 132 to 82 and, being drawn later, lie on top.
 */
export const falseTeeth = draw(200, 170, dentures(60, 1), dentures(132, -1));
export const maneItem = draw(
  320,
  320,
  move(160, 236, maneShape, disc(0, -76, 72, '#7a3d17'), disc(0, -70, 66, '#8f4a1f')),
);
export const paintPot = draw(
  150,
  150,
  line('M26 56Q75 -24 124 56', '#8a93ab', 6),
  path('M18 50H132L122 142H28z', down('#dfe6f2', '#a9b4c9')),
  oval(75, 50, 57, 15, '#3a3340'),
  path('M40 54Q38 96 48 98Q58 98 56 60zM70 60Q70 82 77 82Q84 82 84 60z', '#3a3340'),
);
export const inkPads = draw(
  150,
  90,
  [40, 110].map((x) => [
    oval(x, 50, 36, 34, '#cfd6e6'),
    oval(x, 44, 30, 26, '#3a3340'),
    oval(x - 9, 36, 8, 5, '#8a8299'),
  ]),
);

/** A cage without its front, as wide as the picture. */
export const bars = draw(
  750,
  90,
  box(0, 0, 750, 22, 0, '#8a6a4a'),
  Array.from({ length: 13 }, (_, i) => box(18 + i * 59, 14, 12, 76, 6, '#a98560')),
);
export const mist: Picture = draw(
  560,
  600,
  [
    [130, 190, 110],
    [280, 130, 125],
    [430, 200, 112],
    [190, 350, 130],
    [380, 350, 130],
    [280, 470, 118],
  ].map(([x, y, r]) => disc(x!, y!, r!, '#d7f1ff')),
  faint(0.8, drops([150, 240], [260, 180], [380, 260], [300, 380], [200, 430], [420, 420])),
);
export const cabin = draw(
  190,
  330,
  box(0, 0, 190, 330, 14, '#5f8f6a'),
  box(10, 10, 170, 314, 8, '#86bd8c'),
  [34, 52, 70].map((y) => line(`M40 ${y}H150`, '#5f8f6a', 7)),
  disc(160, 178, 9, '#ffd12f'),
);
