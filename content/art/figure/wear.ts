/*
 * Lists outfits as records of plain data and drawing functions. A function receives a `Cloth` with
 * the colours in use and returns shapes, so an outfit keeps no state and can be drawn again in
 * other colours. Small helpers above the list draw buttons, collars, belts, bands and hems, and
 * the outfits stack them: what comes later in a list covers what came before. Skirt trims work
 * from the hips down and are handed the skirt's length and flare. `wearOf` turns a name into its
 * record; layering `cape`, `top`, `skirt` and `over` is up to whoever draws the figure.
 */
import { darker, lighter } from '../palette';
import { box, disc, line, oval, path, type Shape } from '../shapes';
import { icon } from '../icons';
import { place } from '../picture';
import type { Build, ShoeName } from './body';
import { both, heart } from './face';

/** What somebody wears, with its colours. */
export interface Cloth {
  /**
   * Outfits draw with this and `second`, not with their own `colours`, so recolouring means
   * passing another cloth. Colours written as literals, such as the shirt's white buttons, stay
   * the same.
   */
  main: string;
  second: string;
  /**
   * Shown where cloth leaves the body bare: necklines and armholes are patches of this colour
   * painted over the trunk.
   */
  skin: string;
  build: Build;
}

/**
 * Apart from `colours`, everything may be left out: `pandaPelt` names no sleeves, and `suit` names
 * no shoes, only their colour.
 */
export interface Wear {
  colours: readonly [main: string, second: string];
  /** On the trunk, around the waist; only what lies on the body is seen. */
  top?: (cloth: Cloth) => Shape;
  /** Over the trunk, free to leave it: collars, epaulettes, chains. */
  over?: (cloth: Cloth) => Shape;
  /** Behind the whole figure, around the waist. */
  cape?: (cloth: Cloth) => Shape;
  sleeves?: 'long' | 'short' | 'none' | 'wide' | 'puffy' | 'half';
  /** Of sleeves; else a shade of the main colour. */
  sleeve?: (cloth: Cloth) => string;
  cuff?: (cloth: Cloth) => string;
  /** Gloves and dark paws; else the skin's colour. */
  hands?: (cloth: Cloth) => string;
  /** Over the legs, around the hips: how far down it reaches, how wide it opens, and what is on it. */
  skirt?: {
    length: number;
    /**
     * Half the width at the bottom: `hem` runs from -flare - 9 to flare + 9, so 58 gives a band
     * 134 wide.
     */
    flare: number;
    fill?: (cloth: Cloth) => string;
    /**
     * Takes the skirt's own numbers, so bands and folds follow when an outfit's length or flare
     * changes.
     */
    trim?: (cloth: Cloth, length: number, flare: number) => Shape;
  };
  legs?: 'trousers' | 'shorts' | 'bare';
  trousers?: (cloth: Cloth) => string;
  shoes?: ShoeName;
  shoe?: (cloth: Cloth) => string;
}

const WHITE = '#ffffff';
const PAPER = '#f6f1f7';
const GOLD = '#ffc83d';
const DENIM = '#4d7fd0';
const main = ({ main }: Cloth) => main;
const second = ({ second }: Cloth) => second;
/**
 * Gives `PAPER`, the tinted shade, and not `WHITE`.
 */
const white = () => PAPER;
/**
 * For fields that want a function of the cloth: the colour stays fixed whatever the main and
 * second colours are.
 */
const always = (colour: string) => () => colour;

// Details, on the trunk: the neck is at -112, the belt at 0.

const buttons = (x: number, colour: string, ...ys: number[]) => ys.map((y) => disc(x, y, 4, colour));

/**
 * The tip lies `depth` below the neck: 34 puts it at y -78. The upper edge starts at -118, 6 above
 * the neck, to leave no strip of cloth there.
 */
const vNeck = (fill: string, depth = 34, width = 22) => path(`M${-width} -118L0 ${-112 + depth}L${width} -118z`, fill);

/**
 * Its points reach y -120, above the neck, so the outfits put it in `over`, which may leave the
 * trunk.
 */
const collar = (colour: string) =>
  both((side) => path(`M${side * 2} -96L${side * 22} -120L${side * 34} -106L${side * 18} -84z`, colour));

/**
 * The knot ends at y -89 and the blade starts at -92, so the knot has to come second to cover the
 * joint.
 */
const tie = (colour: string) => [
  path('M-4 -92h8l7 36l-11 16l-11 -16z', colour),
  path('M-8 -102h16l-4 13h-8z', darker(colour, 0.15)),
];

/**
 * `y` is the middle of the knot. Everything grows with `size`: 0.5 gives loops with corners at x
 * 12 and a knot of radius 3.25.
 */
const bow = (y: number, colour: string, size = 1) => [
  both((side) =>
    path(
      `M0 ${y}L${side * 24 * size} ${y - 12 * size}Q${side * 29 * size} ${y} ${side * 24 * size} ${y + 12 * size}z`,
      colour,
    ),
  ),
  disc(0, y, 6.5 * size, darker(colour, 0.2)),
];

/**
 * Needs the same depth as the `shirtFront` beneath: at 76 the inner edges close between y -40 and
 * -32, around the shirt's tip at -36. The tuxedo passes 78 to both.
 */
const lapels = (colour: string, depth = 76) =>
  both((side) =>
    path(
      `M${side * 20} -122L${side * 34} -112L${side * 33} -92L${side * 24} -86L${side * 31} -80L${side * 2} ${-108 + depth}L0 ${-116 + depth}z`,
      colour,
    ),
  );

const shirtFront = (depth = 76) => path(`M-22 -122H22L0 ${-112 + depth}z`, PAPER);

/**
 * The strap runs from x -90 to 90 and counts on `top` being cut to the body. A smaller box in the
 * strap's colour makes the hole of the buckle.
 */
const belt = (colour: string, buckle = GOLD) => [
  box(-90, -1, 180, 20, 0, colour),
  box(-11, -2, 22, 16, 4, buckle),
  box(-5, 3, 10, 6, 2, colour),
];

/** The neckline of old gowns: the left side closes over the right one. */
const crossed = (colour: string, under = PAPER) => [
  path('M-24 -122L4 -74L24 -122z', under),
  line('M27 -124L-2 -76', colour, 12),
  line('M-29 -126Q-12 -84 44 -22', colour, 14),
];

/**
 * The disc is drawn only for a knot colour that is truthy. It comes last, to lie on the fold line
 * at the same height.
 */
const sash = (colour: string, knot: string) => [
  box(-80, -16, 160, 24, 0, colour),
  line('M-80 -4H80', darker(colour, 0.14), 3),
  knot && disc(0, -4, 7, knot),
];

/**
 * `bib` is how far the front rises above the belt. At 74 the cloth spans y -74 to 30, running on
 * past the belt, and the buttons sit at -66.
 */
const straps = (colour: string, bib: number) => [
  both((side) => line(`M${side * 30} -120L${side * 27} ${-bib}`, colour, 12)),
  box(-32, -bib, 64, bib + 30, 8, colour),
  both((side) => disc(side * 26, -bib + 8, 5, GOLD)),
];

/**
 * `gap` has to be above zero. The count is rounded up so that the stripes get to the waist: 24
 * gives six and 20 gives seven, in both cases ending at y 20.
 */
const stripes = (colour: string, gap: number, thick: number) =>
  Array.from({ length: Math.ceil(130 / gap) }, (_, i) => line(`M-80 ${-100 + i * gap}H80`, colour, thick));

/**
 * Odd rows move by 12, half the distance between dots, which staggers the pattern.
 */
const dots = (colour: string, radius = 4) =>
  [-100, -78, -56, -34, -12, 10].flatMap((y, row) =>
    [-60, -36, -12, 12, 36, 60].map((x) => disc(x + (row % 2 ? 12 : 0), y, radius, colour)),
  );

/**
 * The bars are separate shapes, so with a translucent colour, as `checked` passes, the crossings
 * come out darker.
 */
const checks = (colour: string) => [
  [-60, -30, 0, 30, 60].map((x) => line(`M${x} -120V20`, colour, 6)),
  [-92, -62, -32, -2].map((y) => line(`M-80 ${y}H80`, colour, 6)),
];

/**
 * `x` is the middle and `y` the upper edge: at 24 and -72 the pocket covers x 12 to 36 and y -72
 * to -52.
 */
const pocket = (x: number, y: number, colour: string) => path(`M${x - 12} ${y}h24v14q0 6 -6 6h-12q-6 0 -6 -6z`, colour);

const badge = (x: number, y: number) => path(`M${x - 9} ${y - 9}q9 -5 18 0v10q0 8 -9 12q-9 -4 -9 -12z`, GOLD);

/**
 * `size` is the distance to the petals' centres, not the outer radius. The petals add 0.8 of it,
 * so size 5 reaches 9 from the middle.
 */
const flower = (x: number, y: number, size: number, petal: string, middle: string) => [
  [0, 1, 2, 3, 4].map((i) => disc(x + Math.sin(i * 1.2566) * size, y - Math.cos(i * 1.2566) * size, size * 0.8, petal)),
  disc(x, y, size * 0.62, middle),
];

/**
 * Keys are colours in the icon, values their replacements. Three of them derive from one colour,
 * so the dragon keeps its shading in whatever tint an outfit asks for.
 */
const dragon = (colour: string) =>
  icon('dragon', {
    recolour: {
      '#00d26a': colour,
      '#f70a8d': darker(colour, 0.3),
      '#008463': darker(colour, 0.4),
      '#fcd53f': '#ffb02e',
    },
  });

/** A curled cloud, as it is stitched on court gowns. */
const cloud = (x: number, y: number, colour: string, size = 1) =>
  line(
    `M${x - 18 * size} ${y + 6 * size}h${36 * size}M${x - 12 * size} ${y + 6 * size}a${8 * size} ${8 * size} 0 1 1 ${12 * size} ${-8 * size}a${9 * size} ${9 * size} 0 0 1 ${14 * size} ${8 * size}`,
    colour,
    4 * size,
  );

/**
 * Paints the fills in order, each 10 lower and covering the body of the one before. Twelve humps
 * of 18 make 216 units; a flare above 101 would let the crests end before the right edge.
 */
const waves = (length: number, flare: number, ...fills: string[]) =>
  fills.map((fill, i) => {
    // A length of 118 puts three crests at y 88, 98 and 108. Odd rows also shift by 9, half a
    // hump, so their crests fall between those above.
    const top = length - 30 + i * 10;
    const humps = Array.from({ length: 12 }, () => 'q9 -13 18 0').join('');
    return path(`M${-flare - 14 + (i % 2) * 9} ${top}${humps}V${length + 20}H${-flare - 20}z`, fill);
  });

/**
 * Called twice: first with a colour picker, then as a `trim`. The upper edge bends down by 6 in
 * the middle, so with length 74 and thickness 10 it lies at y 64 on the sides and 70 in the
 * centre.
 */
const hem =
  (pick: (cloth: Cloth) => string, thick = 12) =>
  (cloth: Cloth, length: number, flare: number) =>
    path(
      `M${-flare - 9} ${length - thick}Q0 ${length - thick + 12} ${flare + 9} ${length - thick}V${length + 24}H${-flare - 9}z`,
      pick(cloth),
    );

/** The front edge of a gown and its hem. */
const opening = (pick: (cloth: Cloth) => string) => (cloth: Cloth, length: number, flare: number) => [
  line(`M6 0L14 ${length}`, pick(cloth), 9),
  hem(pick, 11)(cloth, length, flare),
];

const beads = (colour: string) =>
  Array.from({ length: 9 }, (_, i) => {
    // Spreads nine beads from 8 to 92 percent of a half turn, right to left. The fifth lands on
    // exactly a quarter turn, at x 0 and y -82, the lowest point.
    const angle = Math.PI * (0.08 + (i / 8) * 0.84);
    return disc(Math.cos(angle) * 32, -106 + Math.sin(angle) * 24, 5.5, colour);
  });

/**
 * Long skirts share this length and some shorten it: 110 for the monk, 106 for the witch.
 */
const LONG = 116;

/**
 * `satisfies` checks the records against `Wear` and still keeps their keys, which become
 * `WearName`. Renaming a key thus changes the names others may ask for.
 */
const wears = {
  tshirt: {
    colours: ['#ff9a3d', '#fff4e0'],
    // The neck opening is a patch of skin; the band is drawn along its edge afterwards and hides
    // the seam.
    top: (c) => [
      path('M-22 -120Q0 -92 22 -120z', c.skin),
      line('M-23 -118Q0 -90 23 -118', darker(c.main, 0.2), 6),
      box(-80, -66, 160, 18, 0, c.second),
    ],
    sleeves: 'short',
    trousers: always(DENIM),
    shoes: 'sneakers',
    shoe: always('#f8394b'),
  },
  star: {
    colours: ['#fcd53f', '#f8394b'],
    top: (c) => [
      path('M-22 -120Q0 -92 22 -120z', c.skin),
      path('M0 -82l8 17l18 2l-13 13l3 18l-16 -9l-16 9l3 -18l-13 -13l18 -2z', c.second),
    ],
    sleeves: 'short',
    legs: 'shorts',
    trousers: always('#3f8fe0'),
    shoes: 'sneakers',
    shoe: always('#3cb54a'),
  },
  shirt: {
    colours: ['#8cc7ff', '#5b4f78'],
    // The middle seam comes first because the buttons sit on it and the belt crosses its lower
    // end.
    top: (c) => [
      line('M0 -100V20', darker(c.main, 0.14), 4),
      buttons(0, WHITE, -70, -46, -22),
      pocket(24, -72, darker(c.main, 0.1)),
      belt('#6d4534'),
    ],
    over: (c) => collar(lighter(c.main, 0.6)),
    sleeves: 'long',
    trousers: second,
    shoe: always('#6d4534'),
  },
  checked: {
    colours: ['#e8503f', '#46598f'],
    top: (c) => [
      checks('#7a1f3a55'),
      line('M0 -100V20', darker(c.main, 0.3), 4),
      buttons(0, '#ffe6b0', -70, -46, -22),
      belt('#6d4534'),
    ],
    over: (c) => collar(darker(c.main, 0.12)),
    sleeves: 'long',
    trousers: second,
    shoes: 'boots',
    shoe: always('#8a5440'),
  },
  suit: {
    colours: ['#46406f', '#f8394b'],
    // The lapels follow the shirt because they cover its slanting edges. The seam starts at y -36,
    // just where the shirt's triangle ends.
    top: (c) => [
      shirtFront(),
      tie(c.second),
      lapels(darker(c.main, 0.22)),
      line('M0 -36V20', darker(c.main, 0.22), 4),
      buttons(8, darker(c.main, 0.5), -22, -4),
      box(18, -66, 16, 6, 2, WHITE),
    ],
    sleeves: 'long',
    cuff: white,
    // `second` is taken by the tie, so the trousers are a shade of the jacket.
    trousers: (c) => darker(c.main, 0.12),
    shoe: always('#3a2a35'),
  },
  tuxedo: {
    colours: ['#fbfbff', '#3a2f4f'],
    top: (c) => [
      shirtFront(78),
      lapels(c.second, 78),
      buttons(0, c.second, -74, -58),
      line('M0 -34V20', darker(c.main, 0.14), 4),
      flower(27, -62, 5, '#ff5c7a', '#ffd54a'),
    ],
    over: (c) => bow(-100, c.second, 0.9),
    sleeves: 'long',
    trousers: second,
    shoe: always('#3a2a35'),
  },
  vest: {
    colours: ['#fbfbff', '#4d7fd0'],
    // Armholes are made by painting skin over the shoulders, since these shapes add to the trunk
    // and cannot remove cloth from it.
    top: (c) => [
      both((side) => path(`M${side * 34} -124Q${side * 36} -74 ${side * 70} -58V-124z`, c.skin)),
      path('M-24 -124Q0 -70 24 -124z', c.skin),
      line('M-60 -26H60M-60 -12H60', darker(c.main, 0.07), 3),
    ],
    sleeves: 'none',
    legs: 'shorts',
    trousers: second,
    shoes: 'slippers',
    shoe: always('#3cb54a'),
  },
  sweater: {
    colours: ['#3bb273', '#fff4e0'],
    // Ten steps of 14 lead from x -70 to 70, then the path drops by 14 and zigzags back, which
    // gives a band of even height.
    top: (c) => [
      path(
        'M-70 -70l14 -12l14 12l14 -12l14 12l14 -12l14 12l14 -12l14 12l14 -12l14 12v14l-14 -12l-14 12l-14 -12l-14 12l-14 -12l-14 12l-14 -12l-14 12l-14 -12l-14 12z',
        c.second,
      ),
      box(-80, 0, 160, 20, 0, darker(c.main, 0.14)),
    ],
    over: (c) => line('M-20 -106q20 14 40 0', darker(c.main, 0.16), 13),
    sleeves: 'long',
    cuff: (c) => darker(c.main, 0.25),
    trousers: always('#7a5a48'),
    shoe: always('#6d4534'),
  },
  hoodie: {
    colours: ['#ff7b4a', '#ffe3c7'],
    top: (c) => [
      path('M-30 -36H30L42 4V20H-42V4z', darker(c.main, 0.12)),
      both((side) => line(`M${side * 11} -98v28`, c.second, 4.5)),
    ],
    over: (c) => path('M-40 -112Q0 -76 40 -112Q44 -96 26 -88Q0 -78 -26 -88Q-44 -96 -40 -112z', darker(c.main, 0.14)),
    sleeves: 'long',
    trousers: always('#55608c'),
    shoes: 'sneakers',
    shoe: always('#fcd53f'),
  },
  // Leather, open over a red top.
  biker: {
    colours: ['#332e4b', '#dfe5f2'],
    // The red panel is 34 wide, so the zips at x 17 and -17 lie right on its edges.
    top: (c) => [
      box(-17, -124, 34, 132, 0, '#f0405c'),
      both((side) => [
        line(`M${side * 17} -112V6`, c.second, 4.5),
        line(`M${side * 30} -34l${side * 20} -13`, c.second, 4.5),
        line(`M${side * 52} -92q${side * 6} 22 ${side * 2} 40`, lighter(c.main, 0.25), 5),
      ]),
    ],
    over: (c) => both((side) => path(`M${side * 12} -118L${side * 38} -114L${side * 44} -84L${side * 30} -80L${side * 17} -54z`, lighter(c.main, 0.16))),
    sleeves: 'long',
    trousers: always('#3a3350'),
  },
  // What pupils wear every day.
  tracksuit: {
    colours: ['#f7f9ff', '#2f7fe0'],
    // The yoke ends at y -74, and the red stripe, 5 thick around -72, covers that edge.
    top: (c) => [
      box(-80, -124, 160, 50, 0, c.second),
      line('M-80 -72H80', '#ff5a5f', 5),
      line('M0 -112V20', '#c3cbe0', 4),
      disc(26, -54, 7, '#ff5a5f'),
    ],
    // Lighter than `second`, since the collar lies on a yoke of that colour and would vanish in
    // it.
    over: (c) =>
      both((side) =>
        path(`M${side * 2} -98L${side * 20} -120L${side * 30} -108L${side * 16} -88z`, lighter(c.second, 0.35)),
      ),
    sleeves: 'long',
    sleeve: second,
    cuff: white,
    trousers: second,
    shoes: 'sneakers',
    shoe: always('#ffffff'),
  },
  uniform: {
    colours: ['#fbfbff', '#3a4d8f'],
    // The white V, with its tip at y -86, is painted inside the coloured one that ends at -70,
    // which leaves a collar around it.
    top: (c) => [
      line('M0 -100V20', '#dcdff0', 3),
      path('M-36 -122L0 -70L36 -122z', c.second),
      vNeck('#fbfbff', 26, 20),
    ],
    over: () => bow(-76, '#f8394b', 0.85),
    sleeves: 'short',
    skirt: {
      length: 50,
      flare: 58,
      fill: second,
      // Pleats fan out: the outermost goes from x 28 at the waist to 48 at the bottom, inside the
      // flare of 58. They run 10 past the length so that they do not stop short of the edge.
      trim: (c, length) =>
        [-40, -20, 0, 20, 40].map((x) => line(`M${x * 0.7} 0L${x * 1.2} ${length + 10}`, darker(c.second, 0.2), 4)),
    },
    legs: 'bare',
    shoes: 'flats',
    shoe: always('#5a3a3a'),
  },
  pyjamas: {
    colours: ['#9fd6ff', '#ffffff'],
    top: (c) => [
      dots(c.second, 4.5),
      line('M0 -100V20', darker(c.main, 0.16), 4),
      buttons(0, '#ffb03a', -66, -38, -10),
    ],
    over: (c) => collar(lighter(c.main, 0.5)),
    sleeves: 'long',
    cuff: white,
    trousers: main,
    shoes: 'slippers',
    shoe: always('#ff8dbb'),
  },
  bathrobe: {
    colours: ['#ffc9d9', '#ffffff'],
    // Order decides which side closes: the band from the left shoulder is drawn second and so
    // crosses over the other. The sash then covers its end.
    top: (c) => [
      vNeck(c.skin, 44, 26),
      line('M28 -122L-4 -58', c.second, 15),
      line('M-28 -122L30 -10', c.second, 15),
      sash(darker(c.main, 0.16), ''),
    ],
    over: (c) => [bow(-4, darker(c.main, 0.2), 0.7)],
    sleeves: 'wide',
    cuff: white,
    skirt: { length: 76, flare: 58, trim: opening(second) },
    legs: 'bare',
    shoes: 'slippers',
    shoe: always('#ffffff'),
  },
  dress: {
    colours: ['#ff6f91', '#ffffff'],
    top: (c) => [path('M-26 -124Q0 -82 26 -124z', c.skin), box(-80, -8, 160, 12, 0, c.second)],
    over: (c) =>
      both((side) =>
        path(`M0 -92Q${side * 22} -88 ${side * 32} -110L${side * 22} -116Q${side * 16} -102 0 -98z`, c.second),
      ),
    sleeves: 'short',
    skirt: { length: 74, flare: 66, trim: hem((c) => darker(c.main, 0.12), 10) },
    legs: 'bare',
    shoes: 'flats',
    shoe: always('#d8345f'),
  },
  sundress: {
    colours: ['#ffd84d', '#ff7b4a'],
    // Skin covers the shoulders down to the neckline and would hide straps beneath it, so these
    // are drawn afterwards.
    top: (c) => [
      path('M-80 -124H-30L-28 -94Q0 -70 28 -94L30 -124H80V-82Q0 -58 -80 -82z', c.skin),
      both((side) => line(`M${side * 29} -124V-84`, darker(c.main, 0.08), 9)),
      box(-80, -8, 160, 12, 0, c.second),
    ],
    sleeves: 'none',
    skirt: {
      length: 72,
      flare: 68,
      // Odd flowers sit 20 higher: with length 72 they alternate between y 50 and 30.
      trim: (c, length) =>
        [-44, -14, 16, 46].flatMap((x, i) => flower(x, length - 22 - (i % 2) * 20, 5, WHITE, c.second)),
    },
    legs: 'bare',
    shoes: 'slippers',
    shoe: always('#ff7b4a'),
  },
  gown: {
    colours: ['#a06be0', '#ffd54a'],
    top: (c) => [
      path('M-80 -124H80V-78Q40 -100 0 -74Q-40 -100 -80 -78z', c.skin),
      path('M-80 -12Q0 14 80 -12V20H-80z', darker(c.main, 0.12)),
      buttons(0, c.second, -52, -34),
    ],
    // The pendant at y -80 comes after the beads and lies over the lowest one, at -82.
    over: (c) => [beads(WHITE), disc(0, -80, 7, c.second)],
    sleeves: 'puffy',
    skirt: {
      length: LONG,
      flare: 84,
      trim: (c, length, flare) => [
        path(`M0 -8L-32 ${length + 20}H32z`, lighter(c.main, 0.35)),
        waves(length + 16, flare, c.second),
        both((side) => bow(36, c.second, 0.5) && disc(side * 44, 56, 6, c.second)),
      ],
    },
    legs: 'bare',
    shoes: 'heels',
    shoe: second,
  },
  evening: {
    colours: ['#e0355f', '#ffd54a'],
    top: (c) => [path('M-80 -124H80V-84Q40 -92 0 -70Q-40 -92 -80 -84z', c.skin), box(-80, -6, 160, 10, 0, c.second)],
    over: (c) => beads(c.second),
    sleeves: 'none',
    skirt: {
      length: LONG,
      flare: 56,
      trim: (c, length, flare) => [
        line(`M-34 4Q-20 60 -40 ${length + 10}M30 4Q16 60 24 ${length + 10}`, darker(c.main, 0.1), 5),
        hem(second, 6)(c, length, flare),
      ],
    },
    legs: 'bare',
    shoes: 'heels',
    shoe: second,
  },
  wedding: {
    colours: ['#fffafc', '#ffd9e4'],
    // `t` mirrors the previous control point, so the trimming swings down and up in turn from x
    // -40 to 40.
    top: (c) => [
      path('M-80 -124H80V-80Q40 -100 0 -76Q-40 -100 -80 -80z', c.skin),
      line('M-40 -60q10 10 20 0t20 0t20 0t20 0', c.second, 4),
      box(-80, -8, 160, 12, 0, c.second),
    ],
    over: () => beads('#fff'),
    sleeves: 'puffy',
    skirt: {
      length: LONG,
      flare: 90,
      // Three tiers with crests at y 68, 88 and 104. Their bodies reach 50 below the crests, so
      // they have to be listed from top to bottom for a lower tier to cover the one above. The
      // flowers go on last.
      trim: (c, length, flare) => [
        waves(length - 18, flare, c.second),
        waves(length + 2, flare, '#fffafc'),
        waves(length + 18, flare, c.second),
        [-44, -8, 34].map((x, i) => flower(x, 46 + (i % 2) * 14, 5, c.second, '#ffc83d')),
      ],
    },
    legs: 'bare',
    shoes: 'flats',
    shoe: always('#ffe9f0'),
  },
  // A close-fitting dress with a high collar.
  qipao: {
    colours: ['#d62f45', '#ffc83d'],
    top: (c) => [
      line('M4 -112Q30 -100 44 -66', c.second, 4.5),
      flower(-20, -46, 8, '#ffd1dc', c.second),
      flower(10, -18, 6, '#ffd1dc', c.second),
    ],
    // The high collar reaches y -120 and so belongs in `over`. The line marks its lower edge,
    // which would be lost against a dress of the same colour.
    over: (c) => [
      path('M-19 -120Q0 -108 19 -120V-102Q0 -90 -19 -102z', c.main),
      line('M-19 -102Q0 -90 19 -102', c.second, 4),
    ],
    sleeves: 'short',
    cuff: second,
    skirt: {
      length: 96,
      flare: 45,
      // The dark line at x 38 runs from y 44 to 120, past the end of the skirt at 96, and is drawn
      // over the hem.
      trim: (c, length, flare) => [
        hem(second, 6)(c, length, flare),
        flower(-14, 58, 9, '#ffd1dc', c.second),
        line('M38 44V120', darker(c.main, 0.25), 4),
      ],
    },
    legs: 'bare',
    shoes: 'heels',
    shoe: second,
  },
  fur: {
    colours: ['#8f5fd0', '#fff0e0'],
    top: (c) => [line('M0 -100V20', darker(c.main, 0.2), 4), buttons(8, GOLD, -56, -28)],
    // Seven discs hang in an arc: i / 6 runs from 0 to 1, so the middle one is 16 lower than the
    // ends. The slice picks the three lowest of the nine beads and depends on `beads` keeping its
    // order and count.
    over: (c) => [
      [-44, -30, -14, 4, 22, 36, 46].map((x, i) => disc(x, -102 + Math.sin((i / 6) * Math.PI) * 16, 15, c.second)),
      beads(GOLD).slice(3, 6),
    ],
    sleeves: 'long',
    cuff: second,
    skirt: { length: 64, flare: 62, trim: hem(second, 12) },
    legs: 'bare',
    shoes: 'heels',
    shoe: always('#d8345f'),
  },
  /** For winters in the north. */
  greatcoat: {
    colours: ['#6b7d4a', '#8a6244'],
    top: (c) => [
      line('M0 -100V20', darker(c.main, 0.2), 4),
      buttons(-14, GOLD, -60, -34, -8),
      buttons(14, GOLD, -60, -34, -8),
    ],
    // The divisor is one less than the number of discs, so the arc ends level on both sides.
    // Adding 3 centres the row, as -46 to 40 becomes -43 to 43.
    over: (c) =>
      [-46, -30, -12, 6, 24, 40].map((x, i) => disc(x + 3, -104 + Math.sin((i / 5) * Math.PI) * 15, 16, c.second)),
    sleeves: 'long',
    cuff: second,
    skirt: { length: 72, flare: 56, trim: (c, length) => line(`M0 0V${length + 10}`, darker(c.main, 0.2), 4) },
    trousers: always('#4b4f6a'),
    shoes: 'boots',
  },
  cardigan: {
    colours: ['#c2557a', '#fff0dc'],
    top: (c) => [
      path('M-20 -122L0 -58L20 -122z', c.second),
      line('M-21 -120L0 -56L21 -120M0 -56V20', darker(c.main, 0.18), 7),
      buttons(0, '#ffe08a', -38, -14),
      both((side) => pocket(side * 28, -20, darker(c.main, 0.1))),
    ],
    sleeves: 'long',
    cuff: (c) => darker(c.main, 0.22),
    skirt: { length: 80, flare: 54, fill: always('#6b5b8a') },
    legs: 'bare',
    shoes: 'cloth',
    shoe: always('#4b3f66'),
  },
  apron: {
    colours: ['#ffb84d', '#fffaf0'],
    // The front is 120 high and runs on to y 36, below the belt; the skirt's `trim` starts at -8,
    // so the two overlap and read as one apron.
    top: (c) => [
      both((side) => line(`M${side * 24} -122V-80`, c.second, 8)),
      box(-31, -84, 62, 120, 10, c.second),
      pocket(0, -34, darker(c.second, 0.08)),
      heart(0, -62, 7, '#f8394b'),
    ],
    sleeves: 'long',
    skirt: {
      length: 62,
      flare: 52,
      fill: (c) => darker(c.main, 0.14),
      trim: (c, length) => path(`M-34 -8H34L40 ${length - 14}Q0 ${length} -40 ${length - 14}z`, c.second),
    },
    legs: 'trousers',
    trousers: always('#6f6aa0'),
    shoe: always('#6d4534'),
  },
  chef: {
    colours: ['#ffffff', '#f8394b'],
    // The buttons at x -10 and 26 lie 18 to either side of the seam at 8.
    top: (c) => [
      line('M8 -100V20', '#d8d3e2', 4),
      buttons(-10, '#a9a3b8', -72, -48, -24),
      buttons(26, '#a9a3b8', -72, -48, -24),
      box(-80, 0, 160, 24, 0, '#e3dcec'),
    ],
    over: (c) => [
      path('M-32 -110Q0 -84 32 -110L22 -92Q0 -78 -22 -92z', c.second),
      path('M-2 -90L14 -64L0 -68L-12 -62z', darker(c.second, 0.12)),
    ],
    sleeves: 'long',
    skirt: { length: 50, flare: 48, fill: always('#ede7f3') },
    trousers: always('#4b4660'),
    shoe: always('#3a2a35'),
  },
  doctor: {
    colours: ['#ffffff', '#35b6c9'],
    // From the bottom up: the coloured shirt, the skin at the neck, then the coat's lapels over
    // the edges. The small red line comes after the pocket so that it shows in front.
    top: (c) => [
      path('M-26 -122L0 -40L26 -122z', c.second),
      vNeck(c.skin, 22, 16),
      lapels('#e2ddec', 74),
      line('M0 -40V20', '#d8d3e2', 4),
      pocket(27, -62, '#e3dcec'),
      line('M22 -70v14', '#f8394b', 4),
    ],
    // The disc is drawn after the tube to cover its lowest point.
    over: () => [line('M-26 -108Q-26 -60 2 -56Q28 -56 26 -108', '#5b6690', 5), disc(2, -54, 8, '#b9c2d8')],
    sleeves: 'long',
    skirt: { length: 58, flare: 50, trim: (_, length) => line(`M0 0V${length + 10}`, '#d8d3e2', 4) },
    trousers: second,
    shoe: always('#ffffff'),
  },
  nurse: {
    colours: ['#ffd3e0', '#ffffff'],
    top: (c) => [
      line('M0 -96V20', darker(c.main, 0.14), 3.5),
      buttons(0, WHITE, -66, -40),
      pocket(26, -66, darker(c.main, 0.08)),
      box(-80, -8, 160, 12, 0, c.second),
    ],
    over: (c) => collar(c.second),
    sleeves: 'short',
    cuff: second,
    skirt: { length: 66, flare: 52 },
    legs: 'bare',
    shoes: 'flats',
    shoe: always('#ffffff'),
  },
  police: {
    colours: ['#2f6fd0', '#1f3f86'],
    top: (c) => [
      tie(c.second),
      line('M0 -58V20', darker(c.main, 0.2), 4),
      pocket(-27, -70, darker(c.main, 0.14)),
      badge(27, -62),
      belt('#27305c'),
    ],
    // The 11 is half the width and is not multiplied by `side`, because `box` starts from the left
    // edge on both shoulders.
    over: (c) => [collar(lighter(c.main, 0.5)), both((side) => box(side * 42 - 11, -102, 22, 9, 4, c.second))],
    sleeves: 'short',
    trousers: second,
    shoe: always('#27243f'),
  },
  overalls: {
    colours: ['#f8554b', '#4d7fd0'],
    top: (c) => [straps(c.second, 74), pocket(0, -52, darker(c.second, 0.14))],
    sleeves: 'long',
    trousers: second,
    shoes: 'boots',
    shoe: always('#8a5440'),
  },
  builder: {
    colours: ['#ff9a2e', '#fff04d'],
    // The dark seam comes last, so it divides the bright band across the chest.
    top: (c) => [
      both((side) => box(side * 26 - 7, -124, 14, 150, 0, c.second)),
      box(-80, -44, 160, 13, 0, c.second),
      line('M0 -112V20', darker(c.main, 0.25), 4),
    ],
    sleeves: 'long',
    sleeve: always('#5a74b8'),
    trousers: always('#5a74b8'),
    shoes: 'boots',
    shoe: always('#b0683a'),
  },
  // An old uncle's buttoned jacket.
  tang: {
    colours: ['#b8323f', '#ffc83d'],
    // Each fastening is a bar with a round knot at its centre. A small disc in the main colour
    // turns the darker medallions into rings.
    top: (c) => [
      line('M0 -104V20', darker(c.main, 0.2), 4),
      [-78, -52, -26].map((y) => [line(`M-15 ${y}H15`, c.second, 4.5), disc(0, y, 4.5, c.second)]),
      both((side) => [disc(side * 30, -44, 10, darker(c.main, 0.12)), disc(side * 30, -44, 4, c.main)]),
    ],
    over: (c) => line('M-17 -108Q0 -96 17 -108', darker(c.main, 0.2), 11),
    sleeves: 'long',
    cuff: white,
    trousers: always('#4a4566'),
    shoes: 'cloth',
    shoe: always('#3a3350'),
  },
  padded: {
    colours: ['#e8467c', '#fff0a8'],
    // The pairs are inferred as plain number arrays, hence `!` on both coordinates.
    top: (c) => [
      [
        [-30, -84],
        [24, -66],
        [-12, -42],
        [32, -22],
        [-34, -10],
      ].map(([x, y]) => flower(x!, y!, 7, c.second, '#3cb54a')),
      line('M0 -104V20', darker(c.main, 0.2), 4),
    ],
    over: (c) => line('M-18 -107Q0 -94 18 -107', darker(c.main, 0.2), 11),
    sleeves: 'long',
    cuff: (c) => darker(c.main, 0.2),
    trousers: always('#3f6a56'),
    shoes: 'cloth',
    shoe: always('#5a2f48'),
  },
  // Gowns of old times.
  scholar: {
    colours: ['#7fb7e6', '#39549a'],
    top: (c) => [crossed(c.second), sash(c.second, '#9be0c0')],
    // Hangs from y 4 to 48, below the belt, so it needs `over`; in `top` it would be cut to the
    // trunk.
    over: () => [line('M12 4v34', '#9be0c0', 4), disc(12, 42, 6, '#9be0c0')],
    sleeves: 'wide',
    cuff: second,
    skirt: { length: LONG, flare: 58, trim: opening(second) },
    trousers: always('#e8e2f2'),
    shoes: 'cloth',
    shoe: always('#3a3350'),
  },
  maiden: {
    colours: ['#ffb3c7', '#8fd6c4'],
    top: (c) => [
      crossed(WHITE, '#fff'),
      box(-80, -34, 160, 60, 0, c.second),
      line('M-80 -30H80', darker(c.second, 0.16), 8),
    ],
    // The bow comes last to cover the point at y -24 where both ribbons start.
    over: (c) => [
      line('M0 -24q-8 30 -4 74M0 -24q12 28 12 62', darker(c.main, 0.12), 7),
      bow(-26, darker(c.main, 0.12), 0.6),
    ],
    sleeves: 'wide',
    cuff: white,
    skirt: {
      length: LONG,
      flare: 72,
      fill: second,
      // Folds widen from half of x to 1.25 of it, the outer ones from 24 to 60. The hem follows
      // and covers their ends.
      trim: (c, length, flare) => [
        [-48, -24, 0, 24, 48].map((x) => line(`M${x * 0.5} 0L${x * 1.25} ${length + 14}`, darker(c.second, 0.1), 4)),
        hem(white, 8)(c, length, flare),
      ],
    },
    legs: 'bare',
    shoes: 'cloth',
    shoe: main,
  },
  peasant: {
    colours: ['#c99a5b', '#7a5a3c'],
    // The stitches come after the patch because they cross its border, one of them from x 18 to 24
    // over the edge at 20.
    top: (c) => [
      crossed(darker(c.main, 0.2), '#f5e2c0'),
      sash(c.second, ''),
      path('M20 -66h18v16h-18z', lighter(c.main, 0.3)),
      line('M18 -62l6 2M36 -56l6 2M24 -68v5', c.second, 2.5),
    ],
    sleeves: 'half',
    skirt: { length: 46, flare: 54, trim: hem((c) => darker(c.main, 0.16), 8) },
    trousers: second,
    shoes: 'cloth',
    shoe: always('#5a4030'),
  },
  emperor: {
    colours: ['#ffc21f', '#e0352f'],
    // The offset is half the width: 42 placed at x -21 centres the dragon on the disc, and y -71
    // is 21 above the disc's centre at -50.
    top: (c) => [
      crossed(c.second),
      disc(0, -50, 27, lighter(c.main, 0.5)),
      place(dragon(c.second), -21, -71, { width: 42 }),
      sash(c.second, '#8fe0b8'),
    ],
    sleeves: 'wide',
    cuff: second,
    skirt: {
      length: LONG,
      flare: 66,
      // One call with three fills stacks the crests at y 88, 98 and 108, white in front. The
      // clouds around 44 and 56 stay above them.
      trim: (c, length, flare) => [
        cloud(-30, 44, c.second, 0.8),
        cloud(30, 56, c.second, 0.8),
        waves(length + 2, flare, '#2f9bd8', '#7fd0f4', '#ffffff'),
      ],
    },
    trousers: second,
    shoes: 'cloth',
    shoe: always('#3a3350'),
  },
  consort: {
    colours: ['#e8407a', '#ffd54a'],
    top: (c) => [
      path('M-30 -124L0 -62L30 -124z', '#fff0f4'),
      both((side) => line(`M${side * 30} -124L${side * 2} -56`, c.second, 12)),
      box(-80, -34, 160, 60, 0, lighter(c.main, 0.55)),
      line('M-80 -30H80', c.second, 8),
      flower(0, -8, 8, c.main, c.second),
    ],
    over: () => beads('#ffffff'),
    sleeves: 'wide',
    cuff: second,
    skirt: {
      length: LONG,
      flare: 78,
      trim: (c, length, flare) => [
        path(`M0 0L-36 ${length + 20}H36z`, lighter(c.main, 0.55)),
        flower(0, 62, 10, c.main, c.second),
        hem(second, 10)(c, length, flare),
      ],
    },
    legs: 'bare',
    shoes: 'curled',
    shoe: main,
  },
  official: {
    colours: ['#c5283d', '#ffc83d'],
    // The dove, 38 wide from x -19, is centred on the square, 54 wide from -27. The belt plates
    // come after the dark band they lie on.
    top: (c) => [
      path('M-24 -124Q0 -84 24 -124z', PAPER),
      line('M-25 -122Q0 -84 25 -122', darker(c.main, 0.2), 7),
      box(-27, -76, 54, 50, 6, '#3f6fb8'),
      place(icon('dove', { recolour: { '#44911b': '#ffffff' } }), -19, -70, { width: 38 }),
      box(-80, -14, 160, 14, 0, '#3a3350'),
      [-30, 0, 30].map((x) => box(x - 8, -16, 16, 18, 4, '#8fe0b8')),
    ],
    sleeves: 'wide',
    skirt: { length: LONG, flare: 62, trim: (c, length, flare) => waves(length + 4, flare, '#3f6fb8', '#ffffff') },
    trousers: always('#3a3350'),
    shoes: 'cloth',
    shoe: always('#3a3350'),
  },
  monk: {
    colours: ['#f5a02f', '#b3332e'],
    // `crossed` gets the skin in place of paper, so the chest is bare under the gown. The second
    // cloth then lies across it from one shoulder, with the gold lines on top.
    top: (c) => [
      crossed(darker(c.main, 0.22), c.skin),
      path('M-70 -104L70 -20V20H-20z', c.second),
      line('M-64 -92L66 -14M-30 -40L20 20', GOLD, 4),
    ],
    // Eleven beads on a half ellipse from x 28 to -28, the lowest at y -54. i % 5 is 0 for the
    // first, sixth and last, which become red.
    over: () =>
      Array.from({ length: 11 }, (_, i) =>
        disc(
          Math.cos(Math.PI * (i / 10)) * 28,
          -104 + Math.sin(Math.PI * (i / 10)) * 50,
          6.5,
          i % 5 === 0 ? '#e8503f' : '#8a4a2e',
        ),
      ),
    sleeves: 'wide',
    skirt: { length: LONG - 6, flare: 58, trim: opening((c) => darker(c.main, 0.2)) },
    trousers: always('#e8e2f2'),
    shoes: 'cloth',
    shoe: always('#8a7a6a'),
  },
  armour: {
    colours: ['#8f9bc0', '#e0352f'],
    // Odd rows shift by 9, half a scale, and take a darker shade. Rows are 18 apart and a scale is
    // 15 deep, so a thin strip of the main colour shows between them.
    top: (c) => [
      [-84, -66, -48, -30, -12].map((y, row) =>
        [-54, -36, -18, 0, 18, 36, 54].map((x) =>
          path(
            `M${x - 9 + (row % 2) * 9} ${y}h18v10q-9 10 -18 0z`,
            row % 2 ? darker(c.main, 0.16) : darker(c.main, 0.06),
          ),
        ),
      ),
      disc(0, -58, 17, GOLD),
      disc(0, -58, 9, '#ffe79a'),
      belt(c.second),
    ],
    // A smaller plate in the main colour over the gold one leaves a gold rim. The scarf comes last
    // and lies over their inner corners.
    over: (c) => [
      both((side) =>
        path(`M${side * 22} -112Q${side * 72} -116 ${side * 74} -74Q${side * 56} -64 ${side * 38} -78z`, GOLD),
      ),
      both((side) =>
        path(`M${side * 26} -108Q${side * 64} -108 ${side * 66} -80Q${side * 52} -74 ${side * 40} -84z`, c.main),
      ),
      line('M-24 -106Q0 -92 24 -106', c.second, 12),
    ],
    cape: (c) =>
      path('M-50 -108H50C62 -40 84 40 92 112Q0 134 -92 112C-84 40 -62 -40 -50 -108z', darker(c.second, 0.14)),
    sleeves: 'long',
    sleeve: second,
    cuff: always(GOLD),
    skirt: {
      length: 58,
      flare: 62,
      // The cross line keeps to the middle of the skirt, y 29 for a length of 58.
      trim: (c, length) => [
        [-50, -25, 0, 25, 50].map((x) => line(`M${x * 0.8} 0L${x} ${length + 14}`, darker(c.main, 0.25), 4)),
        line(`M-80 ${length / 2}H80`, GOLD, 4),
      ],
    },
    trousers: second,
    shoes: 'boots',
    shoe: always('#5a4a6b'),
  },
  knight: {
    colours: ['#c3cbe0', '#4f7fe0'],
    top: (c) => [
      path('M-80 -60Q0 -36 80 -60V-50Q0 -24 -80 -50z', darker(c.main, 0.14)),
      line('M0 -110V20', darker(c.main, 0.14), 4),
      belt('#6d4534'),
    ],
    over: (c) =>
      both((side) => [disc(side * 50, -92, 20, lighter(c.main, 0.5)), disc(side * 50, -92, 6, darker(c.main, 0.2))]),
    // Lies behind the figure, so it opens from 44 to a side at the shoulders to 82 near the ground
    // to show on both sides.
    cape: (c) => path('M-44 -108H44C56 -40 76 30 82 96Q0 116 -82 96C-76 30 -56 -40 -44 -108z', c.second),
    sleeves: 'long',
    // Cuffs, trousers and shoes are darkened by 0.25, 0.12 and 0.22, so they stay distinct while
    // one colour drives them.
    cuff: (c) => darker(c.main, 0.25),
    trousers: (c) => darker(c.main, 0.12),
    shoes: 'boots',
    shoe: (c) => darker(c.main, 0.22),
  },
  thief: {
    colours: ['#46415f', '#fbfbff'],
    top: (c) => [stripes(c.second, 24, 11), box(-80, 2, 160, 20, 0, c.main)],
    sleeves: 'long',
    trousers: (c) => darker(c.main, 0.12),
    shoes: 'sneakers',
    shoe: always('#2d2840'),
  },
  sailor: {
    colours: ['#fbfbff', '#2f6fd0'],
    top: (c) => [stripes(c.second, 20, 7)],
    over: (c) => [path('M-36 -114Q0 -64 36 -114L26 -116L0 -88L-26 -116z', c.second), bow(-78, '#f8394b', 0.6)],
    sleeves: 'long',
    trousers: second,
    shoe: always('#3a2a35'),
  },
  rags: {
    colours: ['#a98f72', '#6f5b4a'],
    top: (c) => [
      path('M-26 -122L-4 -70L24 -122z', c.skin),
      path('M-40 -60h24v22h-24z', '#c9647a'),
      path('M12 -36h26v22h-26z', '#6f9a8a'),
      line('M-44 -56l8 2M-20 -42l8 2M14 -40v8M34 -18v8', c.second, 3),
      path(
        'M-80 8l12 -10l12 12l14 -12l12 12l14 -12l14 12l12 -12l14 12l12 -12l14 12l14 -12V30H-80z',
        darker(c.main, 0.25),
      ),
    ],
    sleeves: 'half',
    trousers: second,
    shoes: 'bare',
  },
  prisoner: {
    colours: ['#ff9a3d', '#ffffff'],
    top: (c) => [
      path('M-20 -122L0 -90L20 -122z', c.skin),
      line('M-80 -40H80', c.second, 8),
      box(12, -78, 30, 18, 4, c.second),
      line('M17 -69h20', '#5a4a5a', 4),
    ],
    sleeves: 'short',
    trousers: main,
    shoes: 'cloth',
    shoe: always('#5a4a5a'),
  },
  swimmer: {
    colours: ['#2f9bf4', '#ffd54a'],
    // Paints skin over the trunk down to y 2, which leaves the main colour to the shorts.
    top: (c) => [
      path('M-80 -130H80V2H-80z', c.skin),
      both((side) => line(`M${side * 10} -62q${side * 12} 10 ${side * 24} -2`, darker(c.skin, 0.12), 4)),
      line('M0 -28v5', darker(c.skin, 0.2), 4),
    ],
    sleeves: 'none',
    legs: 'shorts',
    trousers: main,
    shoes: 'bare',
  },
  hero: {
    colours: ['#2f7fe0', '#f8394b'],
    // The smaller shape follows the outline of the yellow one and leaves a yellow border around
    // itself.
    top: (c) => [
      path('M0 -84l22 -8l14 14l-36 42l-36 -42l14 -14z', '#ffd54a'),
      path('M0 -74l14 -6l8 8l-22 26l-22 -26l8 -8z', c.second),
      belt('#ffd54a', '#ffb02e'),
    ],
    over: (c) => path('M-34 -112Q0 -90 34 -112Q38 -100 24 -96Q0 -86 -24 -96Q-38 -100 -34 -112z', c.second),
    cape: (c) => path('M-40 -108H40C52 -40 86 20 96 90Q50 76 0 98Q-50 76 -96 90C-86 20 -52 -40 -40 -108z', c.second),
    sleeves: 'long',
    trousers: main,
    shoes: 'boots',
    shoe: second,
  },
  witch: {
    colours: ['#5b4a8f', '#ff9a3d'],
    top: (c) => [vNeck(c.skin, 26, 18), line('M-20 -120L0 -84L20 -120', c.second, 5), belt('#3a2f55', c.second)],
    cape: (c) => path('M-44 -108H44C56 -40 84 30 92 104Q0 124 -92 104C-84 30 -56 -40 -44 -108z', darker(c.main, 0.35)),
    sleeves: 'wide',
    cuff: second,
    skirt: { length: LONG - 10, flare: 64, trim: (_, length, flare) => waves(length + 14, flare, '#43376f') },
    trousers: always('#3a2f55'),
    shoes: 'curled',
    shoe: always('#3a2f55'),
  },
  // Nothing but their own coat, for animals on two legs.
  pelt: {
    colours: ['#ffffff', '#ffffff'],
    // Covers the trunk with the skin's colour and a lighter belly. No function of this outfit
    // reads the two `colours`; they are there because the type requires them.
    top: (c) => [path('M-90 -130H90V30H-90z', c.skin), oval(0, -34, 31, 46, lighter(c.skin, 0.45))],
    sleeves: 'none',
    trousers: ({ skin }) => skin,
    shoes: 'bare',
  },
  // White in the middle, dark from the shoulders to the paws.
  pandaPelt: {
    colours: ['#fbf8fd', '#433b6b'],
    // The dark box ends at y -78; below it the trunk keeps its main colour.
    top: (c) => box(-90, -130, 180, 52, 0, c.second),
    sleeve: second,
    cuff: second,
    hands: second,
    trousers: second,
    shoe: second,
  },
  romper: {
    colours: ['#ffd95e', '#ffffff'],
    top: (c) => [oval(0, -36, 30, 36, lighter(c.main, 0.6)), heart(0, -46, 9, '#ff8a6b')],
    // A parabola: 1 - (x / 30)² is 1 in the middle and 0 at both ends, so the frill hangs to y -94
    // at x 0 and rises to -106 at 30 and -30.
    over: (c) => [[-30, -15, 0, 15, 30].map((x) => disc(x, -106 + (1 - (x / 30) ** 2) * 12, 11, c.second))],
    sleeves: 'long',
    trousers: main,
    shoes: 'bare',
  },
  nappy: {
    colours: ['#ffffff', '#8fd0ff'],
    // Skin covers the trunk down to y -15 in the middle, so the pins at y -8 sit just below that
    // edge, on the cloth.
    top: (c) => [
      path('M-80 -130H80V-22Q0 -8 -80 -22z', c.skin),
      line('M0 -36v5', darker(c.skin, 0.2), 4),
      disc(-28, -8, 5, c.second),
      disc(28, -8, 5, c.second),
    ],
    sleeves: 'none',
    legs: 'shorts',
    trousers: main,
    shoes: 'bare',
  },
} satisfies Record<string, Wear>;

export type WearName = keyof typeof wears;
/**
 * Widens the record to `Wear`, so a field that an outfit leaves out can be read as undefined
 * instead of failing to compile.
 */
export const wearOf = (name: WearName): Wear => wears[name];
