/*
 * Assembles a figure from separate layers for head, trunk, legs, clothes, hair and props, in
 * variants chosen by build and by state of washing. Outlines, skin colours and leg measures stand
 * in tables that several layers read, so body and clothing fit as long as the caller passes the
 * same build and wash to each of them. Other layers pick their widths with a comparison of their
 * own, and those numbers have to be kept in step with the tables by hand. Things that do not
 * depend on either choice are plain constants. The last part holds the objects for the cards, each
 * on a canvas of 200 by 200.
 */
import { bareArms, foot } from './diet';
import { both } from '../figure/face';
import { aroundJoint } from '../figure/worn';
import { darker, lighter } from '../palette';
import { draw, type Picture } from '../picture';
import { box, disc, down, faint, inside, line, oval, path, turn, type Shape } from '../shapes';
import { onFace, onHead } from '../wardrobe';

/** A boy who has not left his room for years: fat or thin, grimy or washed, and what he puts on. */

export type Build = '胖' | '瘦';
/**
 * The values are also keys of skins. A third one would need a colour there, while the comparisons
 * with 黑 further down would quietly treat it like 白.
 */
export type Wash = '黑' | '白';
export const skins = { 黑: '#c9b08c', 白: '#ffd2b3' } as const;

/**
 * Each outline is two strings joined: the first runs from the chin up the right side to the crown,
 * the second down the left. They must meet at the same point, and 胖 bulges to 96 at y = -54.
 */
const outlines = {
  胖:
    'M0 6C50 6 96 -10 96 -54C96 -74 86 -86 82 -98C76 -138 46 -154 0 -154' +
    'C-46 -154 -76 -138 -82 -98C-86 -86 -96 -74 -96 -54C-96 -10 -50 6 0 6z',
  瘦:
    'M0 4C38 4 64 -12 74 -46C80 -66 80 -86 78 -96C74 -136 44 -156 0 -156' +
    'C-44 -156 -74 -136 -78 -96C-80 -86 -80 -66 -74 -46C-64 -12 -38 4 0 4z',
} as const;
/**
 * The ears come first so that the face covers their inner part; both take darker tones of the same
 * skin.
 */
export const head = (build: Build, wash: Wash): Picture =>
  onHead(
    both((side) => [
      disc(side * 82, -66, 15, darker(skins[wash], 0.1)),
      disc(side * 82, -66, 7, darker(skins[wash], 0.2)),
    ]),
    path(outlines[build], skins[wash]),
  );

// Around the hips; the neck is 112 higher

const trunks = {
  胖: 'M-50 -100Q0 -114 50 -100Q104 -60 96 -10Q84 34 0 36Q-84 34 -96 -10Q-104 -60 -50 -100z',
  瘦: 'M-46 -98Q0 -112 46 -98Q40 -50 40 16H-40Q-40 -50 -46 -98z',
} as const;
/**
 * The build selects the measures, and the skin passes through unchanged so that the arms match the
 * trunk.
 */
const armsOf = (build: Build, skin: string) =>
  build === '胖' ? bareArms(skin, 58, 108, 29) : bareArms(skin, 44, 62, 20);
/**
 * Common base of torso and tiedTorso. Whatever comes in as more is painted last, so the ropes lie
 * over the vest.
 */
const upper = (build: Build, wash: Wash, ...more: Shape[]) => {
  const skin = skins[wash];
  // Needed twice: painted as the body, and again as the shape that crops the vest.
  const trunk = path(trunks[build], skin);
  // Cut far too wide on purpose, 110 to each side, so that one vest serves both builds once it is
  // cropped to the trunk.
  const vest = path(
    'M-110 -62H-34Q-34 -112 -22 -114H22Q34 -112 34 -62H110V14H-110z',
    wash === '黑' ? '#d9d3bd' : '#ffffff',
  );
  // The neck lies lowest, and the trunk covers both its lower end and the inner ends of the arms.
  return aroundJoint(
    box(-17, -124, 34, 40, 8, darker(skin, 0.1)),
    armsOf(build, skin),
    trunk,
    inside(trunk, vest),
    more,
  );
};
export const torso = (build: Build, wash: Wash): Picture => upper(build, wash);
/** Laced up like a ham. */
export const tiedTorso = (wash: Wash): Picture =>
  upper(
    '胖',
    wash,
    [-66, -38, -10, 16].map((y, i) => [
      line(`M${[-82, -97, -97, -76][i]} ${y}Q0 ${y + 20} ${[82, 97, 97, 76][i]} ${y}`, '#a8753c', 11),
      line(`M${[-80, -95, -95, -74][i]} ${y}Q0 ${y + 20} ${[80, 95, 95, 74][i]} ${y}`, '#e3bd7e', 6),
    ]),
    both((side) => oval(side * 15, -26, 15, 10, '#e3bd7e')),
    disc(0, -26, 8, '#a8753c'),
  );

/**
 * Distance of each leg from the middle line. Limbs, trousers and rags all read it, so a change
 * moves them together.
 */
const apart = { 胖: 36, 瘦: 22 } as const;
/**
 * Full width of a leg. With 胖 it spans 18 to 54 on each side, with 瘦 11 to 33.
 */
const thick = { 胖: 36, 瘦: 22 } as const;
/**
 * The feet stand 4 further out than the legs, at 40 for 胖 and 26 for 瘦.
 */
const limbs = (build: Build, skin: string) =>
  both((side) => [
    line(`M${side * apart[build]} 8V108`, skin, thick[build]),
    foot(side * (apart[build] + 4), 122, skin),
  ]);
/**
 * The box across the hips closes the space between the two legs down to y = 28. A length of 46
 * gives shorts, and 108 reaches the end of the leg strokes.
 */
const trouserLegs = (build: Build, length: number, colour: string) => {
  // Here w is half the width of a trouser leg, with 5 to spare on each side of the skin: 36 / 2 +
  // 5 = 23 for 胖, 22 / 2 + 5 = 16 for 瘦.
  const [x, w] = [apart[build], thick[build] / 2 + 5];
  return [
    box(-x - w, -14, (x + w) * 2, 42, 12, colour),
    both((side) => box(side * x - w, 0, w * 2, length, 6, colour)),
  ];
};
export const legs = (build: Build, wash: Wash): Picture =>
  aroundJoint(
    limbs(build, skins[wash]),
    trouserLegs(build, 46, '#7d88a8'),
    both((side) => disc(side * apart[build], 24, 5, '#ffd12f')),
  );
/** With more holes than cloth. */
export const jeans = (build: Build, wash: Wash): Picture =>
  aroundJoint(
    limbs(build, skins[wash]),
    trouserLegs(build, 108, '#4a7fc4'),
    both((side) =>
      [34, 70].map((y) => [
        oval(side * apart[build] + (y - 52) / 5, y, thick[build] / 2.4, 9, skins[wash]),
        line(`M${side * apart[build] - 8} ${y - 2}h16M${side * apart[build] - 6} ${y + 4}h13`, '#dcebff', 2.5),
      ]),
    ),
  );

// Cut with scissors: fringes everywhere

const fringe = (left: number, right: number, top: number, bottom: number) => {
  // Seven equal steps from right to left, because the path has just come down the right edge. From
  // -100 to 100 the first is at about 71.4 and the last at -100 exactly, where the path closes.
  const steps = Array.from({ length: 7 }, (_, i) => right - ((right - left) * (i + 1)) / 7);
  // Even steps jump up by 22 and odd ones return to the bottom edge, which gives the zigzag: with
  // bottom at 10 the points alternate between -12 and 10.
  return path(
    `M${left} ${top}H${right}V${bottom}${steps.map((x, i) => `L${x} ${bottom - (i % 2 ? 0 : 22)}`).join('')}z`,
    '#9a8256',
  );
};
/**
 * Draws no skin of its own, so it belongs on top of a torso of the same build.
 */
export const rags = (build: Build, wash: Wash): Picture => {
  // A number, half the width of the cloth. Within this function it hides the helper of the same
  // name that scales hair.
  const wide = build === '胖' ? 94 : 46;
  // Serves only to crop the cloth, so its white fill is not a visible colour.
  const trunk = path(trunks[build], '#fff');
  // The fringe is 6 wider than needed on both sides and is then cropped to the body. The stitches
  // run from -54 to -46, across the patch's upper edge at -50.
  return aroundJoint(
    inside(trunk, fringe(-wide - 6, wide + 6, -84, 10)),
    box(-wide * 0.5, -50, 30, 26, 4, wash === '黑' ? '#7a6a8a' : '#c97a5c'),
    line(`M${-wide * 0.5 + 4} -54v8m10 -8v8m10 -8v8`, '#fff3dc', 3),
  );
};
export const ragLegs = (build: Build, wash: Wash): Picture => {
  // Leg position plus half a leg plus 8: 62 for 胖 and 41 for 瘦, which is 3 more than the trousers
  // reach.
  const wide = apart[build] + thick[build] / 2 + 8;
  return aroundJoint(
    fringe(-wide, wide, -12, 74),
    box(wide * 0.2, 14, 24, 22, 4, wash === '黑' ? '#5f8a6a' : '#f0b93a'),
  );
};

/** A blanket that has become one with him; with hair oil on it. */
export const blanket = (build: Build, oil = false): Picture => {
  // Half the width over the shoulders; the folds and spots are derived from it. Without oil the
  // last argument below is false instead of a shape. With it, side makes the two drips unequal: 34
  // long for 1, 18 for -1.
  const w = build === '胖' ? 82 : 60;
  return aroundJoint(
    path(
      `M${-w} -78Q${-w} -118 0 -118Q${w} -118 ${w} -78` +
        `Q${w + 4} -56 ${w - 16} -58Q0 -82 ${16 - w} -58Q${-w - 4} -56 ${-w} -78z`,
      '#f0a24a',
    ),
    both((side) => [disc(side * w * 0.7, -78, 7, '#fff3dc'), disc(side * w * 0.32, -92, 6, '#fff3dc')]),
    oil && both((side) => line(`M${side * w * 0.5} -70v${26 + side * 8}`, '#ffe27a', 8)),
  );
};

// Hair, for a chubby or a narrow head

const wide = (build: Build, ...shapes: Shape[]) =>
  onHead(`<g transform="scale(${build === '胖' ? 1.08 : 1} 1)">${shapes.flat(9).filter(Boolean).join('')}</g>`);
/** The last three. */
export const lastHairs = onHead(
  line('M-30 -146Q-60 -160 -66 -136M0 -152Q4 -186 26 -178M28 -148Q62 -164 70 -138', '#3a2f35', 6),
);
/**
 * Fifteen tufts turn around (0, -92) from -105 to 105 degrees in steps of 15, and the cap painted
 * afterwards hides their roots. The helper wide stretches the result by 1.08 for 胖; it flattens
 * nested lists and drops false entries first, since it joins everything into one string.
 */
export const burst = (build: Build): Picture =>
  wide(
    build,
    Array.from({ length: 15 }, (_, i) =>
      turn(i * 15 - 105, 0, -92, path('M-17 -150L0 -208L17 -150L10 -110H-10z', '#3a2f35')),
    ),
    path('M-82 -84C-92 -140 -58 -168 0 -168C58 -168 92 -140 82 -84Q70 -116 0 -118Q-70 -116 -82 -84z', '#3a2f35'),
  );
/**
 * The blades start lower towards the sides to follow the skull: y = -150 in the middle and -121.2
 * at x = 64. They lean alternately left and right, and every third one is lighter.
 */
export const lawn = (build: Build): Picture =>
  wide(
    build,
    path('M-78 -104C-74 -140 -44 -158 0 -158C44 -158 74 -140 78 -104Q0 -136 -78 -104z', '#8a5f3c'),
    [-64, -48, -32, -16, 0, 16, 32, 48, 64].map((x, i) =>
      line(
        `M${x} ${-150 + Math.abs(x) * 0.45}q${i % 2 ? 10 : -10} -18 ${i % 2 ? 4 : -4} -34`,
        i % 3 ? '#58b04a' : '#8fd65f',
        8,
      ),
    ),
    turn(8, 36, -170, [
      line('M36 -146V-184', '#3f8f3a', 5),
      [0, 72, 144, 216, 288].map((angle) => turn(angle, 36, -190, disc(36, -201, 8, '#ff8fb8'))),
      disc(36, -190, 7, '#ffd12f'),
    ]),
  );
/**
 * The price label still hangs from it: it is painted after its string and covers the end of it.
 */
export const boughtHair = (build: Build): Picture =>
  wide(
    build,
    path(
      'M-88 -62C-102 -140 -66 -182 0 -182C66 -182 102 -140 88 -62' +
        'Q80 -84 76 -104Q30 -98 -20 -134Q-40 -106 -76 -100Q-80 -84 -88 -62z',
      '#4a2f2a',
    ),
    line('M-52 -138Q-30 -164 6 -166', '#8a5f4c', 8),
    line('M70 -112l26 12', '#e9e2d2', 4),
    box(90, -112, 44, 26, 5, '#fff3dc'),
    line('M100 -99h24', '#f8394b', 5),
  );
export const oiledHair = (build: Build): Picture =>
  wide(
    build,
    path(
      'M-84 -76C-96 -142 -60 -172 0 -172C60 -172 96 -142 84 -76Q78 -106 64 -122Q0 -146 -64 -122Q-78 -106 -84 -76z',
      '#2c2530',
    ),
    [-44, -18, 8, 34].map((x) => line(`M${x} -134Q${x + 4} -156 ${x + 18} -162`, '#8a83a8', 5)),
    path('M-66 -152l5 12 12 5 -12 5 -5 12 -5 -12 -12 -5 12 -5z', '#ffffff'),
  );

// Beards

const BEARD = '#4a3a35';
/**
 * The beard fills the area around the mouth, so it brings its own mouth, painted last.
 */
export const wildBeard = onHead(
  path('M-74 -52Q-40 -34 0 -36Q40 -34 74 -52Q84 10 46 30L34 14L22 44L4 20L-12 48L-24 18L-44 32Q-84 10 -74 -52z', BEARD),
  oval(0, -24, 22, 9, '#8f3a3a'),
);
export const stubble = (build: Build): Picture =>
  onHead(
    [-44, -30, -16, 0, 16, 30, 44].flatMap((x, i) => {
      // The dots climb outwards along the jaw, more steeply on the narrow face: at x = 44 they sit
      // at about -17.3 for 胖 and -25.2 for 瘦.
      const y = -12 - Math.abs(x) * (build === '胖' ? 0.12 : 0.3);
      // Every other dot gets a second one beside it, 11 in all. For odd i the entry is false,
      // which flatMap keeps in the list.
      return [disc(x, y, 2.6, '#6a5a5a'), i % 2 === 0 && disc(x + 6, y + 7, 2.6, '#6a5a5a')];
    }),
  );
/** Combed until it flows; his legs have got a parting too. */
export const flowingBeard = (build: Build): Picture => {
  const w = build === '胖' ? 62 : 50;
  // The strands draw together as the outline does: one that starts at x = 24 ends at 4.8, within
  // the tip of the beard.
  return onHead(
    path(`M${-w} -50Q0 -30 ${w} -50Q${w} 20 8 128Q0 138 -8 128Q${-w} 20 ${-w} -50z`, BEARD),
    [-24, -8, 8, 24].map((x) => line(`M${x} -14Q${x} 40 ${x * 0.2} 112`, lighter(BEARD, 0.2), 4)),
    oval(0, -26, 20, 8, '#8f3a3a'),
    line('M-17 62Q0 70 17 62', '#ff6f9a', 10),
  );
};
/**
 * The bow hides the waist of the beard, which narrows to 14 on each side at y = 14.
 */
export const bowedBeard = onHead(
  path('M-74 -52Q-40 -34 0 -36Q40 -34 74 -52Q80 0 14 14Q44 46 20 62H-20Q-44 46 -14 14Q-80 0 -74 -52z', BEARD),
  oval(0, -24, 22, 9, '#8f3a3a'),
  both((side) => path(`M0 16L${side * 40} -4V36z`, '#ff6f9a')),
  disc(0, 16, 9, '#d9436f'),
);

// What else there is on him

export const grime = aroundJoint(
  [-58, 46, 12, -30].map((x, i) => oval(x, [-30, -48, 2, -70][i]!, 13, 8, '#8a775599')),
  both((side) => [
    line(`M${side * 118} -150q-8 -14 2 -26t2 -26`, '#9fb85a', 6),
    line(`M${side * 138} -130q-8 -12 2 -22t2 -22`, '#b9cf7a', 5),
  ]),
);
export const pimples = (build: Build): Picture =>
  onFace(
    [-66, -52, 50, 64, -12, 30, -40].map((x, i) => {
      // Spreads or narrows the spots with the face: 66 becomes 72.6 or 59.4. Heights are not
      // scaled.
      const at = x * (build === '胖' ? 1.1 : 0.9);
      // Matched to the x list by index, so both need the same number of entries.
      const y = [18, 36, 34, 14, -42, -38, -36][i]!;
      return [disc(at, y, 8, '#f0566a'), disc(at - 2, y - 2, 2.6, '#ffe0d8')];
    }),
  );
/** Lotion makes everything grow. */
export const fur = (build: Build): Picture => {
  const w = build === '胖' ? 92 : 46;
  return aroundJoint(
    [-76, -52, -28, -4].map((y, row) =>
      Array.from({ length: 7 }, (_, i) => {
        // Seven hairs spread evenly over 80 percent of the half width w on each side: for 92 that
        // is from -73.6 to 73.6.
        const x = -w * 0.8 + (i * w * 1.6) / 6;
        // The row decides which way a hair bends, the column its colour.
        return line(`M${x} ${y}q${row % 2 ? 9 : -9} 10 ${row % 2 ? 2 : -2} 22`, i % 2 ? '#6f4a33' : '#8f6445', 6);
      }),
    ),
  );
};
export const glasses = (build: Build): Picture => {
  // A factor, not a width, and the same 1.08 that hair gets on the 胖 head.
  const w = build === '胖' ? 1.08 : 1;
  // The factor moves the lens but does not stretch it: each stays 50 wide, starting at x = 8 on
  // the right for 瘦 and 10.64 for 胖.
  const rim = (side: number) => `M${side * 33 * w - 25} -14h50v22q0 14 -14 14h-22q-14 0 -14 -14z`;
  // Each outline is used twice, as tinted glass and then as the frame on top.
  return onFace(
    both((side) => [path(rim(side), '#d7f0ff66'), line(rim(side), '#3a2f45', 6)]),
    line(`M-8 -4h16M${-60 * w} -8l-18 -5M${60 * w} -8l18 -5`, '#3a2f45', 6),
  );
};
export const perfume = (build: Build): Picture => {
  // Distance of the clouds from the middle line, so they float beside the arms of either build.
  // The middle cloud on each side sits 14 further out to break up the column.
  const w = build === '胖' ? 128 : 98;
  return aroundJoint(
    both((side) =>
      [-120, -60, 0].map((y, i) => [
        faint(0.75, disc(side * (w + (i % 2) * 14), y, 27, '#ffb3de'), disc(side * (w + 20), y + 14, 18, '#e3b3ff')),
        path(`M${side * w} ${y + 5}q-12 -14 0 -14q12 0 0 14z`, '#f8559c'),
      ]),
    ),
  );
};
/**
 * Centred on 26, where limbs puts the feet of 瘦, 22 + 4. The inner both gives each slipper a pair
 * of ears.
 */
export const slippers = aroundJoint(
  both((side) => [
    path(`M${side * 26 - 23} 128q0 -20 23 -20t23 20z`, '#ff8fb8'),
    both((ear) => oval(side * 26 + ear * 9, 104, 5, 11, '#ff8fb8')),
    disc(side * 26 - 7, 118, 2.5, '#3a2f45'),
    disc(side * 26 + 7, 118, 2.5, '#3a2f45'),
  ]),
);
export const cola = (build: Build): Picture => {
  // The mirror image of the position in crisps, so that he can hold both at once.
  const x = build === '胖' ? -112 : -66;
  return aroundJoint(
    box(x - 13, -34, 26, 46, 6, '#e0243f'),
    line(`M${x - 10} -12q10 -9 20 0`, '#ffffff', 5),
    box(x - 10, -38, 20, 6, 2, '#cfd6e6'),
  );
};
export const crisps = (build: Build): Picture => {
  const x = build === '胖' ? 112 : 66;
  // The torn top edge is six strokes of 8 across, from x - 24 to x + 24, and the bag then narrows
  // slightly to the bottom.
  return aroundJoint(
    path(`M${x - 24} -46l8 6 8 -6 8 6 8 -6 8 6 8 -6L${x + 22} 16H${x - 22}z`, '#ffc21f'),
    oval(x, -14, 14, 10, '#fff3c4'),
    oval(x + 1, -14, 8, 6, '#e8971e'),
  );
};
/** For the faces of one who has lost, or has skipped. */
export const tears = (wash: Wash): Picture =>
  onFace(
    both((side) => line(`M${side * 35} 16V66`, wash === '黑' ? '#9fb8c9' : '#7fd0ff', 12)),
    both((side) => line(`M${side * 88} -70l${side * 12} -14M${side * 96} -50l${side * 16} -5`, '#7fd0ff', 6)),
  );
/**
 * The remainder varies the length of the shadow lines: they end at -44 for x = 20, at -34 for 36
 * and at -39 for 52. The tears stay outside faint and keep their full colour.
 */
export const gloom = (wash: Wash): Picture =>
  onFace(
    faint(
      0.55,
      [-52, -36, -20, 20, 36, 52].map((x) => line(`M${x} -66V${-34 - (Math.abs(x) % 3) * 5}`, '#4a5fa8', 5)),
    ),
    both((side) => line(`M${side * 35} 16V52`, wash === '黑' ? '#9fb8c9' : '#7fd0ff', 10)),
  );
export const carton = aroundJoint(
  path('M-92 -82H92V66H-92z', down('#dba869', '#bd8648')),
  path('M-92 -82L-112 -52H-92zM92 -82L112 -52H92z', '#e8bf86'),
  box(-15, -82, 30, 148, 0, '#f3dcae'),
  box(24, -14, 56, 40, 4, '#ffffff'),
  line('M32 -4h40M32 6h40M32 16h24', '#8a7a6a', 4),
  line('M-70 22V-4M-70 -4l-8 9M-70 -4l8 9M-48 22V-4M-48 -4l-8 9M-48 -4l8 9', '#7a4f24', 5),
);

// On the cards

export const skippingRope = draw(
  200,
  200,
  line('M44 70C0 220 200 220 156 70', '#f8554b', 9),
  turn(-12, 44, 50, box(32, 12, 24, 66, 10, '#ffc21f')),
  turn(12, 156, 50, box(144, 12, 24, 66, 10, '#ffc21f')),
);
/**
 * Each coil is a dark stroke of 27 under a light one of 18, which leaves a rim of 4.5 on both
 * edges. The coils are laid from the bottom up, and the loose end starts where the top one stops.
 */
export const hempRope = draw(
  200,
  200,
  [150, 122, 94, 66].map((y) => [
    line(`M36 ${y}Q100 ${y + 34} 164 ${y}`, '#a8753c', 27),
    line(`M36 ${y}Q100 ${y + 34} 164 ${y}`, '#e3bd7e', 18),
  ]),
  line('M164 66Q178 30 140 22', '#e3bd7e', 17),
);
export const hairTonic = draw(
  200,
  200,
  box(78, 14, 44, 34, 8, '#3a2f45'),
  box(52, 44, 96, 146, 20, down('#7fd08a', '#3f9f5c')),
  box(62, 92, 76, 70, 10, '#ffffff'),
  disc(100, 134, 20, '#ffd2b3'),
  line('M88 116l-6 -16M100 113v-18M112 116l6 -16', '#3a2f45', 6),
);
/**
 * The teeth begin at y = 84, inside the back, which reaches to 94, so no seam shows. Everything
 * tilts as one around the middle of the canvas.
 */
export const comb = draw(
  200,
  200,
  turn(-24, 100, 100, [
    box(18, 60, 164, 34, 14, '#b06fd6'),
    [28, 46, 64, 82, 100, 118, 136, 154].map((x) => box(x, 84, 10, 58, 4, '#b06fd6')),
    line('M34 72H150', '#d9adf0', 6),
  ]),
);
/**
 * The same oval, shifted by 12, gives the dish its depth, and the smaller one on top is the
 * powder.
 */
export const puff = draw(
  200,
  200,
  oval(100, 138, 84, 40, '#d9698f'),
  oval(100, 126, 84, 40, '#ffb3cc'),
  oval(100, 122, 66, 28, '#fff0ea'),
  disc(118, 78, 46, '#ffd3df'),
  box(100, 34, 40, 16, 6, '#f8719a'),
);
/** An open pot: nobody takes it for something to wash with. */
export const bodyCream = draw(
  200,
  200,
  box(32, 92, 136, 88, 24, down('#8fc4f5', '#5a93d6')),
  oval(100, 94, 68, 22, '#3f78bd'),
  path('M40 92Q44 66 76 64Q82 34 116 26Q108 44 124 60Q156 64 160 92Q100 116 40 92z', '#ffffff'),
  line('M62 84Q100 98 138 80M84 62Q104 70 122 60', '#c9dcf2', 6),
  disc(100, 142, 18, '#ffffff'),
);
/**
 * Two equal boxes, 10 apart in height, make the thick edge of the bar. Position and size of the
 * bubbles come from three lists read by the same index.
 */
export const sulphurSoap = draw(
  200,
  200,
  box(24, 76, 152, 88, 30, '#d9b52a'),
  box(24, 66, 152, 86, 30, '#ffe04a'),
  line('M60 108h80M76 124h48', '#c99f1a', 7),
  [40, 74, 150, 168].map((x, i) => disc(x, [56, 38, 48, 72][i]!, [15, 22, 19, 10][i]!, '#d7f2ffcc')),
);
export const scent = draw(
  200,
  200,
  box(84, 30, 32, 32, 6, '#ffc83d'),
  box(50, 60, 100, 120, 26, down('#ffc4e6', '#d98ae0')),
  path('M100 142q-34 -34 -14 -46q10 -4 14 8q4 -12 14 -8q20 12 -14 46z', '#ffffff'),
  line('M124 40q26 -14 42 -8M124 46h44M124 52q26 12 42 8', '#f8a0d0', 5),
);
/**
 * The jar is painted after its lid and overlaps it from y = 88 to 94, so the two join without a
 * gap.
 */
export const hairOil = draw(
  200,
  200,
  box(36, 54, 128, 40, 12, '#3a2f45'),
  box(44, 88, 112, 84, 18, down('#ffd95a', '#e09a1f')),
  path('M100 100q28 34 0 46q-28 -12 0 -46z', '#fff3b8'),
);
