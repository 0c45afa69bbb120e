/*
 * Draws the features that give ghosts away, the disguises that cover them, and the furniture and
 * household things around them. Most parts are drawn about the face, the head or a body joint,
 * while things that lie about have a canvas of their own. Where something is both worn and found
 * loose, the shirt and the curler share one list of shapes, but the wig is drawn twice. Rows of
 * curls, links and flowers are made from lists or counters, and paired lists are matched by index.
 */
import { both } from '../figure/face';
import { aroundJoint } from '../figure/worn';
import { draw } from '../picture';
import { box, disc, down, faint, line, move, oval, path, turn } from '../shapes';
import { onFace, onHead } from '../wardrobe';

/** Ghosts who want to pass for the living, and what hides their secrets. Parts are drawn around their joints. */

// An office ghost with his pass of the underworld, eyes on stalks and a tongue to the belt

export const pass = aroundJoint(
  line('M-34 -106L0 -40L34 -106', '#8f3a5f', 8),
  box(-30, -44, 60, 50, 8, '#fff3dc'),
  disc(0, -26, 10, '#b9c9e6'),
  line('M-16 -6h32', '#8f3a5f', 5),
);
export const redScarf = aroundJoint(
  path('M-52 -112Q0 -84 52 -112L58 -82Q0 -54 -58 -82z', '#f8394b'),
  path('M14 -78H46L54 6H20z', '#d92f45'),
  line('M22 -4v14M34 -4v14M46 -4v14', '#ffd12f', 5),
);
/**
 * The stalk is drawn first, so the eyeball hides its upper end. Its foot at 28, 4 is about 40 from
 * the centre of the ball, which has a radius of 34, and so stays in sight.
 */
export const popEyes = onFace(
  both((side) => [
    line(`M${side * 28} 4L${side * 48} -18`, '#f08f9a', 13),
    disc(side * 54, -26, 34, '#ffffff'),
    disc(side * 56, -22, 13, '#3a2f45'),
    line(`M${side * 34} -38q10 6 18 2`, '#f8a0a8', 3),
  ]),
);
/**
 * A light disc of 26 on a dark one of 32 leaves a rim 6 wide. The rims end 2 short of the middle
 * on each side, and the bridge from -6 to 6 closes that gap.
 */
export const neatEyes = onFace(
  both((side) => [
    disc(side * 34, 0, 32, '#3a2f45'),
    disc(side * 34, 0, 26, '#eaf7ff'),
    disc(side * 34, 2, 11, '#3a2f45'),
  ]),
  line('M-6 -2h12', '#3a2f45', 7),
);
export const hangingTongue = onFace(
  path('M-17 40H17V150Q17 172 0 172Q-17 172 -17 150z', '#ff7f96'),
  line('M0 50V150', '#e0566f', 5),
);
/**
 * The order matters in two ways: the tongue comes last so that it wraps around the roller, and the
 * curler takes the first two entries only. The three stripes count as one entry, since map gives a
 * single nested list.
 */
const roller = [
  box(-34, -17, 68, 34, 16, '#7fd0f5'),
  [-20, -4, 12].map((x) => line(`M${x} -13v26`, '#ffffff', 4)),
  box(-22, -12, 44, 24, 10, '#ff7f96'),
];
export const rolledTongue = onFace(move(0, 50, roller));
/**
 * Leaves off the tongue, the third entry. Anything inserted before it in the list would change
 * what is cut off here.
 */
export const curler = draw(100, 60, move(50, 30, roller.slice(0, 2)));

// One who has had nothing to eat

export const ribs = aroundJoint(
  path('M-42 -98Q0 -108 42 -98Q24 -50 36 14H-36Q-24 -50 -42 -98z', '#dfe9ef'),
  [-78, -60, -42].map((y) => line(`M-24 ${y}Q0 ${y + 9} 24 ${y}`, '#9fb3c4', 5)),
);
export const fedBody = aroundJoint(
  path('M-50 -100Q0 -112 50 -100Q64 -40 52 18H-52Q-64 -40 -50 -100z', '#ffb84d'),
  path('M0 -34q-32 -28 -14 -40q10 -4 14 8q4 -12 14 -8q18 12 -14 40z', '#ffffff'),
);
export const bigBelly = aroundJoint(
  oval(0, -20, 92, 62, '#ffb84d'),
  oval(0, -2, 62, 32, '#ffd8c2'),
  disc(0, 2, 5, '#c98a70'),
);
export const hollowCheeks = onFace(both((side) => path(`M${side * 72} 8Q${side * 40} 24 ${side * 62} 58z`, '#b9c9d6')));
export const rosyCheeks = onFace(both((side) => oval(side * 56, 28, 20, 14, '#ff9aa8')));
/**
 * Each x goes with the height at the same index, so the fourth cap is at 2, -166 with its
 * highlight starting 4 lower. The heights are written out twice, for cap and highlight, and have
 * to be changed together. Caps are 58 across and at most 34 apart sideways, so they overlap into
 * one mass.
 */
export const fungusHair = onHead(
  [-78, -56, -28, 2, 32, 60, 80].map((x, i) => [
    disc(x, [-104, -140, -160, -166, -158, -138, -104][i]!, 29, '#4a3540'),
    line(`M${x - 14} ${[-104, -140, -160, -166, -158, -138, -104][i]! + 4}q14 -20 28 0`, '#7d6070', 5),
  ]),
);
export const fungus = draw(
  130,
  100,
  oval(65, 82, 60, 16, '#ffffff'),
  [
    [38, 56],
    [66, 44],
    [92, 58],
    [64, 68],
  ].map(([x, y]) => [disc(x!, y!, 23, '#4a3540'), line(`M${x! - 12} ${y! + 3}q12 -16 24 0`, '#7d6070', 4)]),
);
export const milkPowder = draw(
  110,
  140,
  box(6, 14, 98, 122, 14, down('#ffe07a', '#f2b93a')),
  box(2, 4, 106, 24, 10, '#ffffff'),
  box(20, 48, 70, 62, 12, '#ffffff'),
  oval(55, 78, 22, 18, '#3a2f45'),
  oval(55, 84, 14, 9, '#ffb9b0'),
);

// One who still smokes

export const smoke = (x: number, lean: number) =>
  onHead(
    faint(0.85, [disc(x, -176, 17, '#8a849c'), disc(x + lean, -200, 14, '#a59fb5')]),
    line(`M${x} -150q${-lean} -10 0 -20`, '#8a849c', 8),
  );
/**
 * Colour, x and y are matched by index, which gives the third curl, a yellow one, the centre -22,
 * -166. All three lists need six entries.
 */
export const clownWig = onHead(
  ['#ff5f7a', '#ff9f3c', '#ffd83c', '#62c96a', '#4fa8f0', '#a070e0'].map((colour, i) =>
    disc([-80, -56, -22, 20, 56, 80][i]!, [-96, -142, -166, -166, -142, -96][i]!, 34, colour),
  ),
);
/**
 * A petal is drawn 10 above the centre of its flower and turned about that centre in steps of 72
 * degrees, which spaces five evenly. For the flower at -32, -74 the first petal is at -32, -84.
 * The heart comes last and covers the place where the petals meet.
 */
const shirt = [
  path('M-54 -102Q0 -114 54 -102L64 20H-64z', '#35b5c4'),
  [
    [-32, -74],
    [28, -62],
    [-14, -28],
    [36, -10],
    [-40, 0],
  ].map(([x, y]) => [
    [0, 72, 144, 216, 288].map((angle) => turn(angle, x!, y!, disc(x!, y! - 10, 7, '#ffe27a'))),
    disc(x!, y!, 6, '#ff7f5f'),
  ]),
];
export const holidayShirt = aroundJoint(shirt);
/**
 * The shift puts the hem at y 134 and its corners at x 6 and 134, so the shirt fits the 140 by 140
 * canvas.
 */
export const shirtItem = draw(140, 140, move(70, 114, shirt));
/**
 * Has its own positions and a copy of the colours of the worn wig, so a new colour has to be
 * entered in both.
 */
export const wigItem = draw(
  180,
  130,
  ['#ff5f7a', '#ff9f3c', '#ffd83c', '#62c96a', '#4fa8f0', '#a070e0'].map((colour, i) =>
    disc([30, 46, 76, 108, 136, 150][i]!, [92, 54, 36, 36, 54, 92][i]!, 30, colour),
  ),
);
export const stungMouth = onFace(
  line('M-26 46Q0 34 26 46M-24 54Q0 66 24 54', '#ff6f8a', 15),
  [-50, 52].map((x) => disc(x, 30, 9, '#ff8f8a')),
);
/**
 * The lenses start 6 from the middle and the bridge runs from -8 to 8, a little under each. The
 * glints are offset by -16 on both sides, so they sit on the left of each lens and are not
 * mirrored.
 */
export const shades = onFace(
  both((side) => box(side * 36 - 30, -18, 60, 38, 14, '#2c2440')),
  line('M-8 -8h16', '#2c2440', 8),
  both((side) => line(`M${side * 36 - 16} -8l12 0`, '#ffffff', 5)),
);

// One who has just had a bath, for three hundred years

export const weedyHair = onHead(
  path('M-92 40C-108 -130 -70 -176 0 -176C70 -176 108 -130 92 40L70 -60Q60 -112 0 -118Q-60 -112 -70 -60z', '#2f5a55'),
  [-80, -64, 66, 82].map((x, i) => line(`M${x} -110q${i % 2 ? 14 : -14} 50 0 96t0 50`, '#4f9f6a', 9)),
  turn(
    14,
    40,
    -150,
    [0, 72, 144, 216, 288].map((angle) => turn(angle, 40, -150, path('M30 -148L40 -182L50 -148z', '#ff8a5c'))),
  ),
);
/**
 * The nine curls run up one side and down the other, with the crown at 0, -168. Each takes its
 * height from the second list by index.
 */
export const fluffyHair = onHead(
  [-84, -88, -66, -34, 0, 34, 66, 88, 84].map((x, i) =>
    disc(x, [-30, -82, -130, -158, -168, -158, -130, -82, -30][i]!, 32, '#7a4a3a'),
  ),
  line('M-50 -140q18 -22 44 -22', '#a8705a', 8),
);
/**
 * A drop starts 16 above its point and ends 9 below it. The puddle comes last and is partly
 * transparent, so whatever it covers still shows through.
 */
export const wetSpots = aroundJoint(
  [
    [-70, -60],
    [66, -84],
    [-52, 0],
    [74, -8],
    [-84, 60],
    [60, 66],
  ].map(([x, y]) => path(`M${x} ${y! - 16}q14 20 0 25q-14 -5 0 -25z`, '#5fb8f5')),
  oval(0, 134, 110, 13, '#7fd0ffaa'),
);

/** The bailiff's chains. */
export const chains = aroundJoint(
  [-74, -40, -6].map((y) =>
    Array.from({ length: 9 }, (_, i) => {
      // Nine links from x -76 to 76 keep each row centred. They are 24 wide but only 19 apart, so
      // neighbours overlap by 5.
      const x = -76 + i * 19;
      const colour = i % 2 ? '#8a93ab' : '#b9c2d6';
      // Odd links hang 4 lower and are darker, which tells them apart. A link takes two half arcs,
      // there and back, because an arc that ends where it starts is not drawn at all.
      return line(`M${x - 12} ${y + (i % 2) * 4}a12 7 0 1 0 24 0a12 7 0 1 0 -24 0`, colour, 5);
    }),
  ),
);

// Furniture that opens

const front = (y: number) => [box(14, y, 292, 76, 8, '#dba45c'), box(118, y + 32, 84, 12, 6, '#ffd12f')];
/** With drawers that nobody takes for doors. */
export const chest = draw(
  320,
  210,
  [18, 278].map((x) => box(x, 184, 24, 18, [0, 0, 6, 6], '#b27a40')),
  box(6, 14, 308, 174, 10, '#c98a55'),
  front(30),
  front(112),
  box(0, 4, 320, 24, 10, '#b27a40'),
  box(0, 0, 320, 21, 10, '#eebd78'),
);
/**
 * Front and handle are drawn last, over the dark inside, so the drawer looks pulled open.
 */
export const drawer = draw(
  290,
  110,
  box(0, 0, 290, 110, 12, '#8a5838'),
  box(12, 10, 266, 62, 6, '#5f3a26'),
  box(0, 70, 290, 40, 10, '#c98a55'),
  box(110, 84, 70, 12, 6, '#ffd12f'),
);
/**
 * The doors leave a gap of 8 around the middle at x 130, and the knobs are 18 to either side of
 * it.
 */
export const sinkDoor = draw(
  260,
  130,
  box(0, 0, 260, 130, 10, '#6fb89f'),
  [8, 134].map((x) => box(x, 8, 118, 114, 8, '#8fd0b8')),
  [112, 148].map((x) => disc(x, 60, 7, '#ffffff')),
);
export const stream = draw(
  40,
  110,
  box(10, 0, 20, 100, 10, '#8fd8ff'),
  box(15, 0, 5, 90, 3, '#ffffff'),
  oval(20, 102, 20, 8, '#bfe9ff'),
);
export const airConditioner = draw(
  260,
  110,
  box(0, 0, 260, 104, 22, '#cfd9ea'),
  box(0, 0, 260, 96, 22, '#ffffff'),
  box(20, 66, 220, 14, 7, '#b9c6dc'),
);
export const glassPane = draw(
  190,
  190,
  box(0, 0, 190, 190, 10, '#bfe6ffaa'),
  line('M95 0V190M0 95H190', '#ffffff', 9),
  line('M20 60L60 20M30 76L76 30', '#ffffffcc', 6),
);
export const openWindow = draw(
  220,
  220,
  box(0, 0, 220, 220, 16, '#fff6e8'),
  box(15, 15, 190, 190, 8, down('#2b2f6b', '#5a5fa8')),
  disc(160, 60, 20, '#fff3c4'),
);
export const glassesCase = draw(130, 70, box(0, 10, 130, 60, 26, '#5a3f8f'), box(10, 18, 110, 42, 18, '#3a2868'));
/**
 * As large a canvas as the case, so the lid can be laid over it at the same position and lifted
 * off separately. It then covers the case down to y 68 of 70.
 */
export const caseLid = draw(130, 70, box(0, 0, 130, 68, 26, '#7d5cc0'), line('M30 22h70', '#a98ae0', 7));

/**
 * The handle comes first, so the body of the dryer hides where it is joined on.
 */
export const dryer = draw(
  130,
  130,
  box(58, 56, 26, 68, 10, '#d9436f'),
  path('M14 22H40V78H14z', '#8a3a5a'),
  path('M34 18H86Q122 18 122 50Q122 82 86 82H34z', down('#ff8fb0', '#e85a86')),
  disc(90, 50, 15, '#ffd0de'),
);
/**
 * The folds are drawn from the bottom up, and each covers the upper edge of the one below by more
 * than 20 units.
 */
export const towel = draw(
  120,
  130,
  box(8, 60, 104, 60, 14, '#ffb84d'),
  box(8, 34, 104, 50, 14, '#ffc978'),
  box(8, 10, 104, 46, 14, '#ffdba0'),
  line('M20 70H100M20 44H100M20 24H100', '#ffffff', 5),
);
