/*
 * Draws the interchangeable parts of a figure made of food and household things: waists, legs,
 * arms, mouths, eyes, dresses, shoes and patches, as well as the cards that show some of them
 * singly. Body parts are drawn with their joint at 0, 0, so one can be exchanged for another
 * without moving it. The cards reuse the finished limbs and shift them by -160, -240, which brings
 * the joint back to the origin before they are scaled and tilted. Colours shared by several parts
 * are kept in constants at the top, and one rainbow list serves both gown and patches.
 */
import { onFace, onHead } from '../wardrobe';
import { aroundJoint, scaled } from '../figure/worn';
import { both } from '../figure/face';
import { icon } from '../icons';
import { draw, place, type Picture } from '../picture';
import { box, disc, down, inside, line, oval, path, turn, type Shape } from '../shapes';

/** A gourd lady, and the groceries that her body can be put together from. Each part is drawn around its joint. */

export const SKIN = '#ffb347';
const RIND = '#ef9236';
const STALK = '#4f8f3a';

/** Ribs on the head, under the face, and the stalk on top. */
export const ribs = onHead(
  both((side) => line(`M${side * 26} -152Q${side * 70} -80 ${side * 30} -6`, RIND, 7)),
  both((side) => line(`M${side * 58} -138Q${side * 98} -80 ${side * 60} -18`, RIND, 7)),
);
export const stalk = onHead(
  path('M-20 -142Q-8 -160 -12 -186L14 -198Q14 -166 24 -142Q0 -134 -20 -142z', STALK),
  path('M10 -158Q44 -206 84 -176Q70 -138 10 -158z', '#74bf4e'),
  line('M16 -160Q46 -176 72 -174', STALK, 4),
);

/**
 * Used by the plain belly and again under the swimming ring, so a change of outline affects both.
 */
const bulb = [
  path('M-30 -122C-34 -64 -84 -58 -84 -8C-84 40 -40 48 0 48S84 40 84 -8C84 -58 34 -64 30 -122z', SKIN),
  both((side) => line(`M${side * 14} -88Q${side * 46} -30 ${side * 24} 40`, RIND, 6)),
  both((side) => line(`M${side * 44} -50Q${side * 74} -10 ${side * 54} 32`, RIND, 6)),
];
/**
 * Narrows to 24 on either side at y -34, which leaves room for the snake to wind round it.
 */
const slim = path(
  'M-32 -122C-40 -66 -24 -60 -24 -34C-24 -12 -44 0 -40 26Q0 40 40 26C44 0 24 -12 24 -34C24 -60 40 -66 32 -122z',
  SKIN,
);

export const belly = aroundJoint(bulb);
/**
 * The coils are drawn from the bottom up, and the head comes after the last of them so that it
 * covers its end.
 */
export const snakeWaist = aroundJoint(
  slim,
  line('M-34 -6Q0 14 34 -10', '#3f9a4d', 17),
  line('M-28 -28Q0 -12 28 -32', '#58b862', 17),
  line('M-28 -50Q4 -34 34 -56Q52 -66 56 -50', '#3f9a4d', 17),
  oval(62, -44, 18, 13, '#58b862'),
  disc(66, -49, 4.5, '#2f2440'),
  line('M79 -42l14 3M93 -39l7 -5M93 -39l6 6', '#f8394b', 3.5),
);
/**
 * The strip of skin comes last and lies over the rim, so the body seems to rise out of the bucket.
 */
export const bucketWaist = aroundJoint(
  path('M-72 -76H72L56 42Q0 56 -56 42z', down('#8fd0f0', '#4fa3d8')),
  path('M-78 -90H78V-70H-78z', '#bfe6fa'),
  line('M-68 -22Q0 -10 68 -22', '#3d8fc4', 6),
  path('M-32 -122H32L36 -88H-36z', SKIN),
);
/**
 * The stripes follow the curve of the ring, as the outer ones start higher: at x 0 the lower edge
 * is at 25, at x 70 or -70 it is at 70 * -0.12 + 25 = 16.6. The gloss comes last, over the
 * stripes.
 */
export const ringWaist = aroundJoint(
  bulb,
  oval(0, -6, 104, 33, '#f8394b'),
  [-70, 0, 70].map((x) => path(`M${x - 16} ${Math.abs(x) * -0.12 + 25}q16 6 32 0v-54q-16 6 -32 0z`, '#ffffff')),
  line('M-92 -14Q0 22 92 -14', '#ffffff66', 6),
);

// Legs hang from the hip: 110 to the ground.

const hole = (x: number, y: number) => oval(x, y, 3, 2, '#a9784f');
/**
 * Two links of root with a dark joint at y 53 and a cut end at the foot. The middle hole of the
 * row is raised by 3 to y 101, and with the one at 108 the four make a diamond.
 */
export const lotusLeg = aroundJoint(
  path('M-14 0Q-22 28 -13 52H13Q22 28 14 0z', '#f3d6b6'),
  path('M-13 54Q-21 78 -15 104H15Q21 78 13 54z', '#f3d6b6'),
  line('M-13 53H13', '#a9784f', 6),
  line('M-8 14Q-11 28 -7 42M-8 66Q-11 80 -8 92', '#ffffff', 5),
  oval(0, 104, 17, 8, '#e6bd93'),
  [-8, 0, 8].map((x) => hole(x, 104 - (x ? 0 : 3))),
  hole(0, 108),
);
/**
 * The root ends in a curve whose control point is at 114, so its tip comes to exactly 110, the
 * level of the ground. The green top repeats the upper edge of the root and has to change with it.
 */
export const radishLeg = aroundJoint(
  path('M-32 18Q0 -6 32 18Q40 66 6 106Q0 114 -6 106Q-40 66 -32 18z', '#fffdf8'),
  path('M-32 18Q0 -6 32 18Q33 30 30 36Q0 26 -30 36Q-33 30 -32 18z', '#b7e08a'),
  line('M-22 56h14M4 76h14M-12 88h10', '#e2d6cd', 4),
);
/**
 * Wide dark strokes lie under narrower light ones and leave a baked edge on both sides. The
 * remainder puts the bubbles on alternate sticks: 22 and 74 leave 2 and go to x -8, 48 leaves 0
 * and goes to 9.
 */
export const doughLeg = aroundJoint(
  line('M-7 4Q-12 50 -7 100M8 4Q14 50 8 100', '#d98a34', 21),
  line('M-8 6Q-12 50 -8 96M8 6Q13 50 8 96', '#f6bd62', 13),
  [22, 48, 74].map((y) => disc(y % 4 ? -8 : 9, y, 4, '#ffe0a0')),
);

// Arms hang from the shoulder, about 95 long.

export const leekArm = aroundJoint(
  line('M0 50L-16 96M0 50L-4 104M0 50L10 102M0 50L22 92', '#3f9a4d', 8),
  path('M-9 0H9L11 56Q0 66 -11 56z', down('#ffffff', '#9fd873')),
  line('M-3 6V46M4 10V50', '#d7efc4', 2.5),
);
export const trotterArm = aroundJoint(
  path('M-20 -4Q0 -14 20 -4Q30 34 17 66H-17Q-30 34 -20 -4z', '#ffb9b0'),
  path('M-18 62H-2L-4 92Q-20 92 -20 80zM2 62H18L20 80Q20 92 4 92z', '#8a5a55'),
  line('M-14 50Q0 58 14 50M-12 38Q0 44 12 38', '#f08f8a', 4),
);
/**
 * The claw begins at y 40 and the arm ends at 44, so the two overlap and no gap opens at the
 * wrist.
 */
export const crabArm = aroundJoint(
  line('M0 2V44', '#d63a3a', 17),
  path('M-4 40C-46 46 -42 96 -12 108Q-20 84 -2 74Q0 92 16 104C42 86 32 44 4 40z', '#f8554b'),
  [8, 22, 36].map((y) => disc(0, y, 3, '#ff9a8a')),
);

// The face

export const cherryMouth = onFace(
  line('M0 44Q4 30 16 26', '#4f8f3a', 4),
  disc(0, 47, 11, '#e0243f'),
  disc(-4, 43, 3.5, '#ffb3bd'),
);
export const sausageMouth = onFace(
  line('M-38 42Q0 26 38 42', '#c7452f', 19),
  line('M-36 52Q0 72 36 52', '#e0604a', 19),
  line('M-26 36l6 8M-4 31l6 8M18 33l6 8', '#8f2d20', 4),
);
/** Red, to be seen on her yellow face. */
const horn = icon('megaphone', { recolour: { '#f9c23c': '#f8394b', '#ffb02e': '#fff3ea' } });
export const hornMouth = onFace(place(horn, -40, 12, { width: 104 }));

/**
 * The roots lie just within the grapes: the upper one is 15 across and 18 up from the centre,
 * about 23.4 away with a radius of 24. They have to be drawn before the eyes, which then hide the
 * roots.
 */
const lashes = both((side) =>
  line(`M${side * 48} -18l${side * 13} -9M${side * 54} -6l${side * 15} -3`, '#3a2a35', 4.5),
);
/**
 * The highlights are offset by -7 and 8 without the side, so the light falls from the left on both
 * eyes instead of being mirrored.
 */
export const grapeEyes = onFace(
  lashes,
  both((side) => [
    disc(side * 33, 0, 24, '#5c2d86'),
    disc(side * 33, 3, 18, '#7a43ab'),
    disc(side * 33 - 7, -8, 7.5, '#ffffff'),
    disc(side * 33 + 8, 8, 4, '#d9b8f5'),
  ]),
);
export const beanEyes = onFace(
  both((side) => [oval(side * 30, 2, 8, 7, '#5f9a3a'), disc(side * 30 - 2, 0, 2.2, '#e9ffd0')]),
);
/**
 * A radius of 37 around x 38 leaves 1 unit to the middle, so the two rims come close without
 * touching.
 */
export const bellEyes = onFace(
  both((side) => [disc(side * 38, 0, 37, '#3a2a35'), disc(side * 38, 0, 32, '#ffffff')]),
  both((side) => place(icon('bell'), side * 38 - 25, -25, { width: 50 })),
);

// What she wears over all that

const gown = (fill: string, trim: Shape) => {
  // Left open on purpose: it runs from the left of the waist over the neckline to the right of the
  // waist, and the skirt goes on from there.
  const bodice = 'M-28 -26Q-26 -40 -44 -60L-38 -98Q-20 -70 0 -78Q20 -70 38 -98L44 -60Q26 -40 28 -26';
  // The same outline is used twice below, first as the clip and then as the cloth, so trimming may
  // run past the edge and is cut to the dress.
  const cut = path(`${bodice}Q78 20 88 62Q0 84 -88 62Q-78 20 -28 -26z`, fill);
  return aroundJoint(inside(cut, cut, trim));
};
const rainbow = ['#f8554b', '#ff9d3c', '#ffd12f', '#58c45e', '#4aa8f0', '#9a66d8'];
/**
 * Bands are 31 high but only 30 apart, so that no thin line shows between them. They reach from y
 * -100 to 81, which covers the gown from its shoulders at -98 to the lowest point of its hem at
 * 73.
 */
const stripes = rainbow.map((colour, i) => box(-100, -100 + i * 30, 200, 31, 0, colour));
/**
 * Stars take x from one list and y from the other by index, so the first is at -66, 56. Both lists
 * need the same length.
 */
export const blackGown = gown('#2c2440', [
  path('M-30 -30Q0 -20 30 -30V-14Q0 -6 -30 -14z', '#ffd54a'),
  path('M6 -10L50 84L30 90z', '#4a3d6b'),
  [-66, -50, -22, -18, -16, 18, 60].map((x, i) => disc(x, [56, 40, 58, 12, -62, -56, 46][i]!, 3.2, '#ffffff')),
]);
export const rainbowGown = gown('#ffffff', stripes);
export const apron = aroundJoint(
  line('M-24 -76L-34 -106M24 -76L34 -106', '#e0455a', 7),
  path('M-30 -78H30L34 -30Q76 0 70 60H-70Q-76 0 -34 -30z', '#ffe9c4'),
  path('M-36 -34H36V-20H-36z', '#e0455a'),
  box(-26, 4, 52, 34, 8, '#ffc98a'),
);

/**
 * Both shoes are in one picture, mirrored about the middle, unlike the legs, which are drawn
 * singly. Heights still count from the hip, so the soles at 112 come just below the ground at 110.
 */
const shoes = (colour: string, second: string) =>
  aroundJoint(
    both((side) => [
      path(`M${side * 16} 96Q${side * 32} 86 ${side * 48} 96L${side * 60} 112H${side * 14}z`, colour),
      disc(side * 34, 100, 5, second),
    ]),
  );
export const blackShoes = shoes('#2c2440', '#ffd54a');
export const rainbowShoes = shoes('#f85f9c', '#ffd12f');

/** Where it has burst: sewn up with big stitches. */
const patch = (width: number, height: number, cloth: Shape, thread: string): Picture => {
  const cut = box(-width / 2, -height / 2, width, height, 9, '#ffffff');
  // The stitches reuse the markup of the cloth's outline with the fill swapped for a dashed
  // stroke. This works only while box writes the fill exactly like this, since replace changes
  // nothing when it finds no match, and a solid white box would then cover the cloth.
  const seam = cut.replace('fill="#ffffff"', `fill="none" stroke="${thread}" stroke-width="4" stroke-dasharray="8 7"`);
  return aroundJoint(inside(cut, cloth), seam);
};
/**
 * Larger than either size of patch, so one piece of cloth serves sleeve and waist and the clip
 * cuts it down.
 */
const black = box(-80, -80, 160, 160, 0, '#4a3d6b');
/**
 * Stripes are 27 wide and 26 apart, overlapping by 1, and run from x -80 to 77. A waist patch
 * shows all six, while a sleeve, from -25 to 25, shows little more than the third and fourth.
 */
const colourful = rainbow.map((colour, i) => box(-80 + i * 26, -80, 27, 160, 0, colour));
export const blackSleeve = patch(50, 34, black, '#ffd54a');
export const rainbowSleeve = patch(50, 34, colourful, '#ffffff');
export const blackWaist = patch(120, 44, black, '#ffd54a');
export const rainbowWaist = patch(120, 44, colourful, '#ffffff');

// On the cards

/** Pale things need something darker behind them. */
const plate = disc(100, 100, 98, '#8cc8ee');
/** A limb by itself. */
const card = (x: number, y: number, scale: number, limb: Picture) =>
  draw(200, 200, plate, turn(20, 100, 100, scaled(x, y, scale, place(limb, -160, -240))));
/**
 * The first numbers say where the joint goes before the tilt. A leg of 110 at scale 1.35 takes up
 * 148.5, so from y 22 it reaches about 170 of 200.
 */
export const lotusRoot = card(100, 22, 1.35, lotusLeg);
export const radish = card(100, 20, 1.45, radishLeg);
export const doughStick = card(100, 22, 1.4, doughLeg);
export const leek = card(100, 28, 1.4, leekArm);
export const trotter = card(100, 34, 1.5, trotterArm);
export const crabClaw = card(100, 28, 1.4, crabArm);
/**
 * The face's origin is at 160, 152 of its picture. The mouth is centred about 49 below that, and
 * -28 + 2.1 * 49 is about 75, the middle of the card.
 */
export const sausage = draw(200, 150, scaled(100, -28, 2.1, place(sausageMouth, -160, -152)));
export const mungBeans = draw(
  200,
  200,
  [
    [58, 120],
    [100, 132],
    [142, 120],
    [78, 92],
    [122, 92],
    [100, 62],
  ].map(([x, y]) => [oval(x!, y!, 25, 21, '#5f9a3a'), oval(x! - 7, y! - 6, 7, 5, '#b9e08a')]),
);
/**
 * At this scale a gown from -98 to 73 spans y 19 to 181, so it keeps clear of the top and bottom
 * of the card.
 */
export const dressCard = (dress: Picture) => draw(200, 200, plate, scaled(100, 112, 0.95, place(dress, -160, -240)));

/** The immortals' furnace: a bronze pot on three legs with a fire under it. */
export const furnace = draw(
  260,
  340,
  place(icon('fire'), 80, 230, { width: 100 }),
  line('M62 250L44 326M198 250L216 326', '#8f5a2c', 24),
  path('M30 120H230Q250 240 130 264Q10 240 30 120z', down('#e0a24a', '#b0702e')),
  box(14, 98, 232, 34, 14, '#f0bd62'),
  path('M52 96Q130 12 208 96z', '#c98a3c'),
  disc(130, 46, 17, '#f0bd62'),
  [74, 130, 186].map((x) => disc(x, 178, 14, '#f0bd62')),
  line('M30 100Q-2 66 22 44M230 100Q262 66 238 44', '#b0702e', 13),
);
