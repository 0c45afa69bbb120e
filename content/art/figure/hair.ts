/*
 * Draws heads of hair as shapes in up to two layers, one in front and one behind, from two
 * colours: that of the hair and that of its ties. Several styles share one outline over the skull
 * and add just a fringe to it, while others bring a whole outline of their own. Hair that hangs
 * behind is mostly given a darker shade, so that it seems to lie deeper. Styles are looked up by
 * name, and a second table trades tall ones for flatter ones when a hat goes on, which leaves the
 * colours as they are.
 */
import { darker, lighter } from '../palette';
import { disc, line, oval, path, type Shape } from '../shapes';
import { both } from './face';

/** Around the chin, like everything on a head: the skull reaches from 0 to -154 and 80 to both sides. */
interface Hair {
  /**
   * Both layers may be missing: a bald head has neither, and a short cut has nothing behind.
   * Whoever draws them has to ask first.
   */
  front?: (hair: string, tie: string) => Shape;
  /** Behind head and body; swings a little. */
  back?: (hair: string, tie: string) => Shape;
}

// The outline from the right temple over the top to the left one, as most heads of hair have it.
const CAP = 'M86 -72C99 -136 66 -174 0 -174C-66 -174 -99 -136 -86 -72';
/**
 * The outline ends at the left temple, at -86 -72, so a fringe has to go on from there in absolute
 * coordinates and lead back to the right temple. What is left of the way, as from 78 to 86 in the
 * side fringe, is closed by the z with a straight line.
 */
const cap = (fringe: string, hair: string) => path(`${CAP}${fringe}z`, hair);
/**
 * Stays at one place whatever the style, so it suits hair that covers the upper left of the skull,
 * and it has to come after that hair in the list.
 */
const shine = (hair: string) => line('M-56 -134q14 -22 38 -27', lighter(hair, 0.22), 7);

const FRINGE_SIDE = 'C-80 -72 -75 -84 -72 -100C-44 -102 -30 -112 -20 -128C4 -104 44 -100 66 -112C72 -104 75 -86 78 -72';
/**
 * The edge over the forehead goes three quarters of the way to its control points, from -100 to
 * -95.5 in the middle, which makes it nearly straight.
 */
const FRINGE_FULL = 'C-78 -74 -74 -84 -72 -100C-50 -94 50 -94 72 -100C74 -84 78 -74 86 -72';
const FRINGE_OPEN = 'C-80 -74 -75 -90 -70 -104C-44 -112 -14 -126 0 -144C14 -126 44 -112 70 -104C75 -90 80 -74 86 -72';
/**
 * The same kind of curve bent upwards: from -116 at the sides to -128 in the middle, so that the
 * forehead is free.
 */
const FRINGE_HIGH = 'C-80 -78 -76 -98 -66 -116C-44 -132 44 -132 66 -116C76 -98 80 -78 86 -72';

/**
 * The root lies at 78 and 74, within the 80 of the skull, so that the head covers it when the tail
 * is drawn behind. Every x is multiplied by side, which mirrors the whole tail.
 */
const tail = (side: number, hair: string) =>
  path(
    `M${side * 78} -104C${side * 124} -122 ${side * 138} -70 ${side * 120} -22C${side * 114} -8 ${side * 104} -12 ${side * 100} -24C${side * 98} -48 ${side * 92} -70 ${side * 74} -84z`,
    hair,
  );

/**
 * The light is measured by the radius and so fits a bun of any size, though its thickness stays at
 * 5. For a radius of 34 around 0 -178 it runs from -15.3 -174.6 to 11.9 -188.2.
 */
const bun = (x: number, y: number, radius: number, hair: string) => [
  disc(x, y, radius, hair),
  line(
    `M${x - radius * 0.45} ${y + radius * 0.1}a${radius * 0.5} ${radius * 0.5} 0 0 1 ${radius * 0.8} ${-radius * 0.4}`,
    lighter(hair, 0.18),
    5,
  ),
];

/**
 * Neighbours should be less than two radii apart, or gaps open between them. In the curly hair the
 * discs at -34 and 0 are about 35 apart with a radius of 23, so they overlap and just the outer
 * edge looks curled.
 */
const curls = (radius: number, hair: string, ...at: readonly (readonly [number, number])[]) =>
  at.map(([x, y]) => disc(x, y, radius, hair));

const hairs = {
  bald: {},
  short: {
    front: (hair) => [
      path(
        'M-86 -70C-98 -138 -62 -176 -8 -174C0 -192 34 -188 27 -171C70 -167 98 -130 86 -70C79 -72 76 -82 74 -96C72 -106 67 -112 58 -118C30 -100 -10 -102 -34 -122C-40 -108 -58 -100 -72 -98C-75 -88 -79 -72 -86 -70z',
        hair,
      ),
      shine(hair),
    ],
  },
  neat: {
    front: (hair) => [
      cap('C-79 -74 -76 -90 -70 -108C-60 -112 -50 -120 -44 -132C-10 -112 40 -112 68 -118C76 -98 79 -82 86 -72', hair),
      shine(hair),
    ],
  },
  slick: {
    // Draws three strands of its own in place of the usual light, to show hair combed back.
    front: (hair) => [
      cap(FRINGE_HIGH, hair),
      line('M-40 -134q14 -18 30 -22M-8 -138q8 -16 22 -22M26 -138q4 -12 14 -18', lighter(hair, 0.2), 5),
    ],
  },
  crew: {
    front: (hair) =>
      path(
        'M-82 -84C-92 -140 -58 -166 0 -166C58 -166 92 -140 82 -84C78 -96 76 -108 70 -118C40 -132 -40 -132 -70 -118C-76 -108 -78 -96 -82 -84z',
        hair,
      ),
  },
  spiky: {
    front: (hair) => [
      path(
        'M-84 -74C-104 -96 -100 -112 -94 -122L-106 -134L-86 -144L-88 -166L-62 -162L-52 -186L-28 -170L-6 -194L12 -172L40 -188L46 -164L74 -168L74 -146L98 -140L90 -122C98 -108 98 -94 84 -74C78 -84 76 -94 74 -106L54 -96L44 -116L20 -98L6 -118L-16 -98L-32 -116L-52 -96L-72 -106C-75 -94 -78 -84 -84 -74z',
        hair,
      ),
      shine(hair),
    ],
  },
  bowl: {
    front: (hair) => [
      path(
        'M-90 -66C-102 -140 -62 -176 0 -176C62 -176 102 -140 90 -66C84 -70 78 -78 76 -92C50 -84 -50 -84 -76 -92C-78 -78 -84 -70 -90 -66z',
        hair,
      ),
      shine(hair),
    ],
  },
  tuft: {
    front: (hair) =>
      path(
        'M-26 -148C-34 -178 0 -190 18 -176C34 -164 22 -142 6 -148C14 -156 10 -166 0 -164C-10 -162 -8 -152 -2 -146z',
        hair,
      ),
  },
  balding: {
    front: (hair) =>
      both((side) =>
        path(
          `M${side * 70} -120C${side * 96} -124 ${side * 102} -92 ${side * 88} -66C${side * 80} -62 ${side * 76} -74 ${side * 76} -88C${side * 76} -100 ${side * 74} -110 ${side * 70} -120z`,
          hair,
        ),
      ),
  },
  combed: {
    front: (hair) => [
      both((side) =>
        path(
          `M${side * 72} -118C${side * 94} -120 ${side * 100} -92 ${side * 87} -68C${side * 80} -66 ${side * 77} -78 ${side * 76} -90z`,
          hair,
        ),
      ),
      line('M-72 -122C-50 -166 30 -166 62 -136M-68 -128C-44 -158 20 -158 46 -142', hair, 5),
    ],
  },
  parted: { front: (hair) => [cap(FRINGE_OPEN, hair), shine(hair)] },
  curly: {
    // Built in layers: large curls make the outer edge, a filled shape closes the space between
    // them, and smaller curls then cover its straight edge over the forehead. The light strands
    // have to come last.
    front: (hair) => [
      curls(
        23,
        hair,
        [-76, -92],
        [-82, -122],
        [-62, -150],
        [-34, -168],
        [0, -174],
        [34, -168],
        [62, -150],
        [82, -122],
        [76, -92],
      ),
      path('M-80 -96C-94 -200 94 -200 80 -96C60 -120 -60 -120 -80 -96z', hair),
      curls(17, hair, [-54, -112], [-28, -118], [0, -116], [28, -118], [54, -112]),
      line('M-64 -132q6 -12 16 -14M-20 -154q8 -10 20 -8M34 -148q12 0 16 10', lighter(hair, 0.2), 5),
    ],
  },
  afro: {
    // The same colour as in front, with no shade, so that both layers melt into one ball. The
    // discs carry it out to 96 + 46 = 142 at the sides and up to -236.
    back: (hair) => curls(46, hair, [-84, -70], [-96, -120], [-66, -168], [0, -190], [66, -168], [96, -120], [84, -70]),
    front: (hair) => path('M-84 -78C-110 -190 110 -190 84 -78C76 -120 -76 -120 -84 -78z', hair),
  },
  perm: {
    back: (hair) => curls(34, hair, [-80, -48], [-92, -92], [92, -92], [80, -48]),
    front: (hair) => [
      curls(27, hair, [-84, -104], [-72, -142], [-38, -166], [4, -174], [44, -164], [76, -140], [86, -104]),
      path('M-82 -90C-96 -200 96 -200 82 -90C70 -116 30 -124 -10 -122C-40 -120 -70 -112 -82 -90z', hair),
      curls(16, hair, [-58, -110], [-32, -118], [-4, -120], [26, -118], [54, -110]),
      line(
        'M-70 -122q4 -16 18 -20M-26 -152q10 -12 24 -8M30 -150q14 -4 22 8M70 -122q6 6 4 16',
        lighter(hair, 0.25),
        5.5,
      ),
    ],
  },
  bob: {
    // Goes from side to side behind the neck and ends just below the chin, filling the gap that
    // the front leaves between its two ends.
    back: (hair) => path('M-92 -90C-104 -40 -98 -8 -84 2H84C98 -8 104 -40 92 -90z', darker(hair, 0.18)),
    front: (hair) => [
      path(
        'M-74 -8C-90 -2 -102 -14 -98 -44C-102 -134 -72 -176 0 -176C72 -176 102 -134 98 -44C102 -14 90 -2 74 -8C80 -30 78 -66 74 -100C50 -92 -50 -92 -74 -100C-78 -66 -80 -30 -74 -8z',
        hair,
      ),
      shine(hair),
    ],
  },
  long: {
    back: (hair) =>
      path('M-90 -110C-112 -40 -108 40 -96 74C-60 90 60 90 96 74C108 40 112 -40 90 -110z', darker(hair, 0.18)),
    front: (hair) => [
      path(
        'M-88 12C-104 0 -98 -40 -94 -80C-98 -146 -62 -176 0 -176C62 -176 98 -146 94 -80C98 -40 104 0 88 12C74 -20 80 -70 70 -104C44 -112 14 -126 0 -144C-14 -126 -44 -112 -70 -104C-80 -70 -74 -20 -88 12z',
        hair,
      ),
      shine(hair),
    ],
  },
  fringe: {
    back: (hair) =>
      path('M-90 -110C-110 -40 -104 30 -92 66C-60 78 60 78 92 66C104 30 110 -40 90 -110z', darker(hair, 0.18)),
    front: (hair) => [
      path(
        'M-90 2C-102 -10 -98 -50 -94 -80C-98 -146 -62 -176 0 -176C62 -176 98 -146 94 -80C98 -50 102 -10 90 2C76 -30 80 -72 73 -100C50 -92 -50 -92 -73 -100C-80 -72 -76 -30 -90 2z',
        hair,
      ),
      shine(hair),
    ],
  },
  wavy: {
    back: (hair) =>
      path(
        'M-86 -120C-128 -90 -96 -60 -116 -30C-130 0 -98 14 -106 44C-84 78 84 78 106 44C98 14 130 0 116 -30C96 -60 128 -90 86 -120z',
        darker(hair, 0.16),
      ),
    front: (hair) => [
      path(
        'M-92 8C-112 -8 -88 -36 -98 -60C-108 -84 -92 -96 -92 -112C-84 -160 -44 -178 0 -176C44 -178 84 -160 92 -112C92 -96 108 -84 98 -60C88 -36 112 -8 92 8C78 -30 82 -70 68 -108C30 -104 -10 -116 -26 -136C-36 -118 -52 -106 -72 -102C-80 -70 -78 -30 -92 8z',
        hair,
      ),
      shine(hair),
    ],
  },
  ponytail: {
    back: (hair, tie) => [
      path(
        'M50 -140C120 -170 150 -110 134 -50C126 -14 132 10 112 30C116 0 92 -10 88 -50C84 -90 70 -110 50 -120z',
        darker(hair, 0.1),
      ),
      disc(66, -132, 13, tie),
    ],
    front: (hair) => [cap(FRINGE_SIDE, hair), shine(hair)],
  },
  pigtails: {
    back: (hair) => both((side) => tail(side, darker(hair, 0.08))),
    // The ties belong to the front although the tails hang behind: at 87 they cover the places
    // where the tails come out from under the cap.
    front: (hair, tie) => [cap(FRINGE_FULL, hair), shine(hair), both((side) => disc(side * 87, -94, 11, tie))],
  },
  buns: {
    back: (hair) => both((side) => bun(side * 64, -164, 32, darker(hair, 0.06))),
    front: (hair, tie) => [
      cap(FRINGE_FULL, hair),
      shine(hair),
      both((side) => [
        disc(side * 40, -160, 8, tie),
        disc(side * 54, -150, 8, tie),
        disc(side * 47, -155, 5, '#fff4e0'),
      ]),
    ],
  },
  braids: {
    // Four ovals to a side, 24 apart and 16 high to both sides of their middle, so each overlaps
    // the one before. They go from 84 to 78 in x and from 18 to 15 in width, and every second one
    // is darker, which looks like plaiting. The last ends at 38 + 16 = 54, where the tie sits.
    back: (hair, tie) =>
      both((side) => [
        [0, 1, 2, 3].map((i) => oval(side * (84 - i * 2), -34 + i * 24, 18 - i, 16, i % 2 ? darker(hair, 0.12) : hair)),
        disc(side * 77, 56, 9, tie),
        path(`M${side * 77} 60l${side * 12} 24q${side * -12} 8 ${side * -24} 0z`, hair),
      ]),
    front: (hair) => [cap(FRINGE_OPEN, hair), shine(hair)],
  },
  bun: {
    back: (hair) => bun(0, -178, 34, darker(hair, 0.1)),
    front: (hair) => [cap(FRINGE_OPEN, hair), shine(hair)],
  },
  topknot: {
    // The knot reaches to about -194, above the cap's -174, so it is seen although it lies behind.
    // The tie comes after it to lie across.
    back: (hair, tie) => [path('M-20 -160C-30 -206 30 -206 20 -160z', hair), path('M-17 -176h34v10h-34z', tie)],
    front: (hair) => [cap(FRINGE_HIGH, hair), shine(hair)],
  },
  // Long hair of old times, bound up at the top.
  scholar: {
    back: (hair, tie) => [
      path('M-88 -110C-104 -40 -98 20 -86 50C-50 62 50 62 86 50C98 20 104 -40 88 -110z', darker(hair, 0.18)),
      path('M-22 -160C-32 -210 32 -210 22 -160z', hair),
      path('M-20 -178h40v13h-40z', tie),
    ],
    front: (hair) => [cap(FRINGE_OPEN, hair), shine(hair)],
  },
  maiden: {
    // The loops are ellipses without a fill, with the hair as a thick outline, so that what is
    // behind them shows through.
    back: (hair) => [
      path('M-88 -110C-106 -40 -100 40 -86 84C-50 96 50 96 86 84C100 40 106 -40 88 -110z', darker(hair, 0.18)),
      both(
        (side) =>
          `<ellipse cx="${side * 34}" cy="-182" rx="27" ry="29" fill="none" stroke="${hair}" stroke-width="17"/>`,
      ),
    ],
    front: (hair, tie) => [
      path(
        'M-86 -34C-98 -40 -96 -70 -90 -92C-92 -150 -58 -176 0 -176C58 -176 92 -150 90 -92C96 -70 98 -40 86 -34C78 -56 80 -84 70 -104C44 -112 14 -126 0 -144C-14 -126 -44 -112 -70 -104C-80 -84 -78 -56 -86 -34z',
        hair,
      ),
      shine(hair),
      disc(0, -168, 9, tie),
    ],
  },
  // A court lady's tall hair with golden pins.
  court: {
    back: (hair, tie) => [
      path('M-70 -130C-120 -190 -60 -236 0 -232C60 -236 120 -190 70 -130z', darker(hair, 0.06)),
      both((side) => [
        line(`M${side * 70} -176L${side * 116} -198`, '#ffc83d', 6),
        disc(side * 117, -198, 9, tie),
        line(`M${side * 112} -190v34`, '#ffc83d', 3),
        disc(side * 112, -152, 5, tie),
      ]),
    ],
    // The flower has five petals a fifth of a turn apart, 12 from the middle at 0 -184. The minus
    // before the cosine puts the first one at the top, at 0 -196, and the yellow disc comes last
    // to cover where they meet.
    front: (hair, tie) => [
      cap(FRINGE_OPEN, hair),
      shine(hair),
      [0, 1, 2, 3, 4].map((i) =>
        disc(Math.sin((i * 2 * Math.PI) / 5) * 12, -184 - Math.cos((i * 2 * Math.PI) / 5) * 12, 9, tie),
      ),
      disc(0, -184, 6, '#ffe27a'),
    ],
  },
  mohawk: {
    front: (hair) =>
      path('M-22 -142C-44 -172 -40 -214 0 -218C40 -214 44 -172 22 -142C10 -134 -10 -134 -22 -142z', hair),
  },
  queue: {
    // A shaved brow and a plait behind.
    back: (hair, tie) => [
      path('M60 -90C104 -70 108 0 96 60C92 76 82 76 80 60C84 10 74 -30 50 -60z', hair),
      disc(88, 62, 8, tie),
    ],
    front: (hair) =>
      path(
        'M-84 -78C-96 -140 -60 -168 0 -168C60 -168 96 -140 84 -78C80 -106 66 -146 0 -148C-66 -146 -80 -106 -84 -78z',
        hair,
      ),
  },
} satisfies Record<string, Hair>;

export type HairName = keyof typeof hairs;
/**
 * The return type matters: in the table each style has just the fields it was written with, while
 * as Hair both layers can be asked for on any of them.
 */
export const hairOf = (name: HairName): Hair => hairs[name];

export const hairColours = {
  black: '#3a2a35',
  ink: '#2b2740',
  brown: '#7a4b38',
  chestnut: '#a5563b',
  ginger: '#e8743c',
  blond: '#f3be5a',
  grey: '#a9a3b3',
  white: '#e9e5ec',
  pink: '#ff86b4',
  blue: '#5a7fd8',
  green: '#6fae5a',
  violet: '#8b62bf',
} as const;
export type HairColour = keyof typeof hairColours;

/**
 * Styles that are not named here stay as they are under a hat. The table is asked once and not
 * again for its answer, so a replacement must be flat enough itself: a mohawk becomes crew, and
 * crew has no entry.
 */
const flat: Partial<Record<HairName, HairName>> = {
  spiky: 'short',
  mohawk: 'crew',
  bun: 'parted',
  buns: 'pigtails',
  topknot: 'slick',
  scholar: 'long',
  maiden: 'long',
  court: 'parted',
  afro: 'curly',
};

/** Hair that towers would stick out of a hat. */
export const underHat = (hair: HairName): HairName => flat[hair] ?? hair;
