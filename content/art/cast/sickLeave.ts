/*
 * Draws what the patients wear, what their faces look like with and without the make-up, and the
 * beds and papers around them. States of one face share their parts, such as the lids and cheeks
 * of makeUp and glamour, and both beds are laid on the same bedding, so a change to a shared part
 * shows in each picture that uses it. The shared parts are constants evaluated as the module loads
 * and must therefore stand above the pictures that use them.
 */
import { both } from '../figure/face';
import { aroundJoint } from '../figure/worn';
import { icon } from '../icons';
import { draw, place, standing } from '../picture';
import { box, disc, faint, line, move, oval, path, turn } from '../shapes';
import { hat, onFace, onHead } from '../wardrobe';

/** Staff who are off sick: what they wear against work, and what is under it. */

export const neckBrace = onHead(
  path('M-78 -24Q0 30 78 -24L72 26Q0 66 -72 26z', '#f4ead8'),
  line('M-72 -4Q0 44 72 -4', '#ffffff', 9),
  line('M-40 8V40M40 8V40', '#d6c6a8', 6),
);
/**
 * The bandage over the wrist overlaps the round one over the hand, and the winding lines follow on
 * top so that the two read as one wrapping.
 */
export const bandagedHand = aroundJoint(
  disc(0, 16, 40, '#ffffff'),
  box(-24, -46, 48, 50, 14, '#ffffff'),
  line('M-34 0Q0 22 36 2M-36 22Q0 44 36 24M-22 -26Q0 -14 22 -26', '#d5cfe2', 6),
  place(icon('adhesive-bandage'), -20, -4, { width: 42 }),
);
/** Fresh from the nail studio. */
export const manicure = aroundJoint(
  [-15, -5, 6, 16].map((x, i) => box(x - 5, 18 + (i % 3) * 3, 10, 26, 5, ['#ff4f8b', '#ffc83d', '#ff4f8b', '#7d5ce0'][i]!)),
  place(icon('sparkles'), 8, -10, { width: 46 }),
);

/** A fever out of a make-up box, */
export const rouge = onFace(both((side) => disc(side * 46, 26, 24, '#ff5f5fb0')));
/** with a finger drawn through it. */
export const smearedRouge = onFace(
  both((side) => [disc(side * 46, 26, 24, '#ff5f5fb0'), line(`M${side * 28} 14L${side * 64} 40`, '#f6c6a4', 15)]),
);
/**
 * Kept as a plain list of shapes so that warmForehead can shift it as a whole: moved by -28, its
 * top edge goes from -128 to -156.
 */
const warmer = [
  box(-44, -128, 88, 56, 12, '#ff9d3c'),
  box(-36, -120, 72, 40, 8, '#ffe1a8'),
  place(icon('fire'), -17, -118, { width: 34 }),
];
export const warmHat = hat('beanie', '#5a86c9');
export const warmForehead = onHead(move(0, -28, warmer));
/** What the warmer's glue has left. */
export const stickyMarks = onHead([-34, 26].map((x) => line(`M${x} -130v26M${x + 8} -127v19`, '#c9803c', 4)));
/**
 * Half transparent, so the skin shows through. It spans -40 to 40 and -132 to -102, and the
 * strokes of stickyMarks fall within it.
 */
export const redForehead = onHead(faint(0.5, box(-40, -132, 80, 30, 10, '#ff7a6b')));

/**
 * Shared by makeUp and glamour. In glamour the dark lenses are painted over the lids, and the
 * outer ends of these lash strokes still stick out beyond them.
 */
const lids = both((side) => [oval(side * 31, -18, 25, 11, '#b06ae0'), line(`M${side * 50} -12l${side * 14} -12`, '#3a2440', 6)]);
const rosy = both((side) => oval(side * 52, 26, 19, 12, '#ff6f9f'));
export const makeUp = onFace(lids, rosy);
export const glamour = onFace(
  lids,
  rosy,
  both((side) => [oval(side * 33, -2, 33, 27, '#2b2233'), line(`M${side * 18} -10l${side * 14} -6`, '#8f86a8', 6)]),
  line('M-10 -4H10', '#2b2233', 8),
);
/**
 * The green tint comes first and is the only faint layer; nose, eyes and drip stay at full
 * strength on top of it.
 */
export const reallyIll = onFace(
  faint(0.45, oval(0, 12, 78, 74, '#8fce7a')),
  both((side) => line(`M${side * 14} 22Q${side * 32} 36 ${side * 50} 20`, '#7a5a8f', 8)),
  disc(0, 18, 14, '#f0524a'),
  path('M5 28q10 20 0 26q-10 -6 0 -26z', '#8fd6ff'),
);
/**
 * The tonsils are centred 13 from the middle with a radius of 12, which leaves a gap of 2 between
 * them. The tongue is painted last and ends at 79, level with the lower edge of the mouth.
 */
export const soreThroat = onFace(
  oval(0, 54, 30, 25, '#8f1d2c'),
  both((side) => disc(side * 13, 52, 12, '#ff4a4a')),
  oval(0, 70, 18, 9, '#ff9aa8'),
);
/**
 * The tilt turns around (0, 54), the centre of the mouth, so the near end stays between the lips
 * if the angle is changed.
 */
export const withThermometer = onFace(
  oval(0, 54, 15, 11, '#8f1d2c'),
  turn(-24, 0, 54, box(-4, 46, 96, 15, 7, '#ffffff'), box(4, 50, 80, 7, 3, '#f8394b')),
);

/** A son who has made himself up as his mother. */
export const motherly = onFace(
  faint(0.75, oval(0, 16, 74, 68, '#fff3e6')),
  both((side) => [disc(side * 46, 28, 19, '#ff7f9f'), oval(side * 31, -20, 22, 9, '#6ab8e0')]),
  disc(24, 34, 5, '#5a3a34'),
);
/**
 * The upper edge of the beard dips on either side and climbs to y = 24 in the middle, which leaves
 * the cheeks bare and takes in the upper lip.
 */
export const stubbly = onFace(
  faint(0.55, path('M-66 30Q-50 88 0 90Q50 88 66 30Q40 60 0 24Q-40 60 -66 30z', '#6a6a7c')),
  line('M-26 30Q0 16 26 30', '#4a4050', 9),
);

/** Somebody seems to lie in this bed. */
const bedding = [
  box(0, 0, 26, 190, 12, '#a5663f'),
  box(18, 88, 342, 70, 12, '#c98653'),
  box(26, 62, 326, 54, 20, '#fdf8f0'),
  box(32, 28, 100, 52, 24, '#ffffff'),
];
/**
 * No face is drawn: the tuft of hair on the pillow, painted last over the edge of the blanket, is
 * all there is of a sleeper.
 */
export const sickbed = standing(
  370,
  200,
  bedding,
  path('M104 56Q130 6 190 22Q250 -2 300 26Q350 36 352 80V130H104z', '#7fb4e8'),
  line('M160 60Q200 78 236 58M262 84Q292 96 322 80', '#5a93cc', 6),
  path('M58 60Q50 14 90 12Q128 14 122 60z', '#3a2f3a'),
);
/**
 * The blanket follows the three white bundles and starts at x = 230, so the first lies open and
 * the other two are partly tucked in.
 */
export const melonBed = standing(
  370,
  200,
  bedding,
  disc(86, 44, 40, '#3f9a4a'),
  line('M62 14Q52 44 66 76M86 4V84M110 14Q120 44 106 76', '#1f6a34', 7),
  line('M72 40h8M94 40h8M74 58Q87 68 100 58', '#fff6e0', 5),
  [150, 220, 290].map((x) => box(x, 40, 62, 44, 16, '#ffffff')),
  path('M230 84Q300 70 352 90V136H230z', '#7fb4e8'),
);

/** Sprinkled over whoever says that he cannot work. */
export const bonus = draw(
  620,
  620,
  Array.from({ length: 34 }, (_, i) => {
    // Remainders scatter the notes without chance, so the picture is the same each time: i = 1
    // lands at (207, 141) turned by 22 degrees, i = 2 at (394, 272) turned by -1. When i divides
    // by 3 it is a banknote, which makes 12 banknotes and 22 envelopes.
    const [x, y] = [((i * 197) % 540) + 10, ((i * 131) % 530) + 10];
    return place(icon(i % 3 ? 'red-envelope' : 'yen-banknote'), x, y, { width: 76, angle: ((i * 67) % 90) - 45 });
  }),
);
/**
 * Shadow, paper and tape turn together around (165, 85), the middle of the canvas, so they stay
 * aligned.
 */
export const note = draw(
  330,
  170,
  turn(-2, 165, 85, box(8, 14, 314, 150, 8, '#3a1f4d33'), box(8, 6, 314, 150, 8, '#fffbe8'), box(120, 0, 90, 24, 4, '#ffb0b8c0')),
);

/** Somebody sits between them. */
export const headboard = draw(520, 380, box(0, 0, 520, 380, [60, 60, 0, 0], '#a5663f'), box(24, 24, 472, 356, [44, 44, 0, 0], '#c98653'), box(110, 110, 300, 150, 50, '#ffffff'));
/**
 * The quilt leaves 14 units of the wooden frame visible on each side, 14 + 532 + 14 = 560. The
 * white strip repeats its left edge, top and width to look like a sheet folded back.
 */
export const quilt = standing(
  560,
  300,
  box(0, 40, 560, 246, 26, '#a5663f'),
  box(14, 0, 532, 250, 46, '#7fb4e8'),
  box(14, 0, 532, 56, 28, '#fdf8f0'),
  line('M120 110Q160 150 130 210M280 100Q300 150 270 220M430 110Q400 160 440 210', '#5a93cc', 7),
);
