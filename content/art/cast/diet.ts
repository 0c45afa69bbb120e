/*
 * Supplies exchangeable heads, features, hair, torsos and legs for one figure, and pictures of
 * food on canvases of 200 by 200. Parts that depend on the skin take its name, look up the colour
 * and mix their shades from it, so one table recolours them together. Torsos and legs both count
 * from the hips and faces from the chin, which lets any of them be combined.
 */
import { both } from '../figure/face';
import { aroundJoint } from '../figure/worn';
import { onFace, onHead } from '../wardrobe';
import { darker, lighter } from '../palette';
import { draw, type Picture } from '../picture';
import { box, disc, down, faint, line, oval, path, turn, type Shape } from '../shapes';

/** Somebody who looks like what he eats, and his dishes. Parts are drawn around their joints. */

export const skins = { 正常: '#ffd2b3', 黑皮: '#a07bbd', 白皮: '#fff4ee' } as const;
/**
 * Taken from the keys, so a colour added to skins is accepted at once by the functions below.
 */
export type Skin = keyof typeof skins;

// Faces, around the chin

const ears = (skin: string, x = 80, y = -66) =>
  both((side) => [disc(side * x, y, 15, darker(skin, 0.1)), disc(side * x, y, 7, darker(skin, 0.2))]);

/**
 * Heights are counted upwards as negative numbers from the chin. The lowest points differ, from 4
 * for the round face to 26 for the pointed one, but the tops agree at -154 or -156, so the same
 * hair sits on any of them.
 */
const outlines = {
  圆脸: 'M0 4C58 4 96 -20 96 -70C94 -126 54 -154 0 -154C-54 -154 -94 -126 -96 -70C-96 -20 -58 4 0 4z',
  尖脸: 'M0 26C10 18 74 -40 82 -84C82 -132 48 -154 0 -154C-48 -154 -82 -132 -82 -84C-74 -40 -10 18 0 26z',
  方脸: 'M-84 -154H84Q92 -154 92 -146V0Q92 10 82 10H-82Q-92 10 -92 0V-146Q-92 -154 -84 -154z',
  帅脸: 'M-22 12H22L58 -14L76 -62L80 -100C76 -138 44 -156 0 -156C-44 -156 -76 -138 -80 -100L-76 -62L-58 -14z',
} as const;
type FaceShape = keyof typeof outlines;

export const faceOf = (shape: FaceShape, skin: Skin): Picture => {
  const colour = skins[skin];
  // The ears come first and the face hides their inner part. Their distance follows the outline:
  // 94 against half a width of 96 or 92, and 79 against 82 or 80. With a radius of 15, the ears of
  // the round face stick out by 13. A new outline gets 79 unless it is named here.
  return onHead(ears(colour, shape === '圆脸' || shape === '方脸' ? 94 : 79), path(outlines[shape], colour));
};

// Features, around the point between the eyes

/** Like a clam's neck. */
export const clamNose = (skin: Skin) => {
  // The folds and the opening are darkened from this colour and not from the skin, so they stay
  // visible on a dark one.
  const colour = darker(skins[skin], 0.12);
  return onFace(
    path('M-17 4Q0 -8 17 4Q24 40 40 66Q46 86 28 92Q8 96 2 76Q-16 44 -17 4z', colour),
    line('M-10 22Q4 28 16 20M-4 42Q10 46 22 38M8 62Q20 64 30 56', darker(colour, 0.15), 4),
    oval(26, 84, 5, 4, darker(colour, 0.4)),
  );
};
/**
 * The highlights are moved by -7 and 9 without regard to side, so that the light falls on both
 * eyes from the same direction.
 */
export const starryEyes = onFace(
  both((side) => [
    disc(side * 35, 0, 25, '#2f2440'),
    disc(side * 35, 6, 16, '#6a3f96'),
    disc(side * 35 - 7, -9, 8.5, '#ffffff'),
    disc(side * 35 + 9, 9, 4.5, '#ffffff'),
  ]),
  path('M74 -40l5 12 12 5 -12 5 -5 12 -5 -12 -12 -5 12 -5z', '#fff3a8'),
);

// Hair

export const tuft = onHead(line('M-6 -152Q-22 -178 -4 -186M4 -152Q22 -172 12 -190', '#4a3a35', 6));
/**
 * The heights are matched to the x values by position, so both lists need the same length. In the
 * lighter row x = 0 counts as false and puts the middle floret higher, at -160 instead of -144.
 */
export const broccoli = onHead(
  path('M-40 -138H40L26 -112H-26z', '#9fd46a'),
  [-74, -58, -20, 24, 60, 74].map((x, i) => disc(x, [-122, -156, -180, -180, -154, -122][i]!, 33, '#3f9a4d')),
  [-42, 0, 42].map((x) => disc(x, x ? -144 : -160, 32, '#56b35c')),
  [-66, -20, 34, 62, -6].map((x, i) => disc(x, [-134, -188, -170, -130, -150][i]!, 7, '#8fd67a')),
);
/**
 * A curl goes forward by the full width and loops back by a fifth, so it gains 0.8 of it and sinks
 * by 4. Four curls of 22 reach about 70 to the right and 16 down. The loop backwards is what makes
 * it look curly.
 */
const curls = (count: number, wide: number) =>
  Array.from({ length: count }, () => `q${wide / 2} -26 ${wide} 0q-${wide / 2} 16 -${wide * 0.2} 4`).join('');
export const noodleHair = onHead(
  path(
    'M-88 -66C-104 -150 -58 -182 0 -182C58 -182 104 -150 88 -66Q80 -96 66 -112Q0 -130 -66 -112Q-80 -96 -88 -66z',
    '#f5c24a',
  ),
  [-174, -156, -138, -122].map((y, i) =>
    line(`M${-40 - i * 13} ${y}${curls(4 + i, 22)}`, i % 2 ? '#ffdf85' : '#dc9a2a', 6),
  ),
);

// Bodies, around the hips: the neck is 112 higher. Arms are part of them.

export const bareArms = (skin: string, shoulder: number, hand: number, thick: number) =>
  both((side) => [
    line(`M${side * shoulder} -84Q${side * (hand + 10)} -50 ${side * hand} 4`, darker(skin, 0.07), thick),
    disc(side * hand, 10, thick * 0.62, skin),
  ]);
/**
 * Drawn before the torso, whose top edge hides the lower end.
 */
const neck = (skin: string) => box(-17, -124, 34, 40, 8, darker(skin, 0.1));

/**
 * Two columns with 6 between them and three rows with 4. The lighter box leaves 2 free at the
 * sides, 1 above and 4 below, so the darker one looks like the thick edge of a piece.
 */
const squares = (colour: string): Shape =>
  [-62, -36, -10].map((y) =>
    [-27, 3].map((x) => [
      box(x, y, 24, 22, 5, darker(colour, 0.25)),
      box(x + 2, y + 1, 20, 17, 4, colour),
      line(`M${x + 6} ${y + 5}h8`, lighter(colour, 0.35), 3),
    ]),
  );
/**
 * Shared by the firm pieces and the melted ones, so that they are plainly the same chocolate.
 */
const COCOA = '#8a5236';

/**
 * The arms come first in these lists, so that the torso covers their upper ends. The satisfies
 * clause checks the entries but keeps the exact keys, from which Body is made.
 */
const bodies = {
  初始: (skin) => [
    bareArms(skin, 48, 66, 23),
    path('M-48 -96Q0 -112 48 -96Q70 -40 58 14H-58Q-70 -40 -48 -96z', skin),
    disc(0, -14, 4, darker(skin, 0.25)),
  ],
  瘦: (skin) => [
    bareArms(skin, 26, 40, 10),
    path('M-28 -98Q0 -106 28 -98Q14 -50 22 14H-22Q-14 -50 -28 -98z', skin),
    [-78, -62, -46].map((y) => line(`M-13 ${y}Q0 ${y + 7} 13 ${y}`, darker(skin, 0.18), 4)),
  ],
  // The pieces have their own colour whatever the skin is, while the line of the chest follows the
  // skin.
  腹肌: (skin) => [
    bareArms(skin, 70, 84, 33),
    path('M-74 -100Q0 -114 74 -100Q72 -50 46 14H-46Q-72 -50 -74 -100z', skin),
    line('M-52 -72Q-26 -58 0 -72Q26 -58 52 -72', darker(skin, 0.16), 5),
    squares(COCOA),
  ],
  // Goes down to 36 below the hips, where the other torsos end at 14, so it overlaps more of the
  // legs.
  胖: (skin) => [
    bareArms(skin, 58, 108, 29),
    path('M-50 -100Q0 -114 50 -100Q104 -60 96 -10Q84 34 0 36Q-84 34 -96 -10Q-104 -60 -50 -100z', skin),
    both((side) => line(`M${side * 12} -74Q${side * 34} -60 ${side * 52} -78`, darker(skin, 0.14), 5)),
    line('M-7 -12L7 2M7 -12L-7 2', darker(skin, 0.28), 5),
  ],
} satisfies Record<string, (skin: string) => Shape>;
type Body = keyof typeof bodies;
export const bodyOf = (body: Body, skin: Skin): Picture => aroundJoint(neck(skins[skin]), bodies[body](skins[skin]));

/** Too much sun for six pieces of chocolate. */
export const meltedBody = aroundJoint(
  neck(skins.正常),
  bareArms(skins.正常, 70, 84, 33),
  path('M-74 -100Q0 -114 74 -100Q72 -50 46 14H-46Q-72 -50 -74 -100z', skins.正常),
  line('M-52 -72Q-26 -58 0 -72Q26 -58 52 -72', darker(skins.正常, 0.16), 5),
  path(
    'M-38 -60Q0 -70 38 -60Q46 -34 41 -8Q40 6 34 6Q28 6 27 -8Q22 -16 16 -11Q15 0 9 0Q3 0 2 -11Q-4 -17 -11 -11Q-12 3 -18 3Q-24 3 -25 -10Q-28 -14 -31 -8Q-34 -1 -39 -9Q-46 -32 -38 -60z',
    COCOA,
  ),
  line('M1 -60Q-4 -40 2 -18M-39 -38Q-16 -28 2 -37Q20 -46 40 -36', darker(COCOA, 0.25), 4),
  line('M-29 -52Q-20 -55 -11 -55M13 -55Q22 -55 29 -52', lighter(COCOA, 0.35), 4),
);

// Legs, from the hips down

const TRUNKS = '#2f9bf4';
/**
 * The width is half of the real one, and the hem is 6 wider on either side. The gap between the
 * legs ends at 0.6 of the length: with 36, it goes up to 21.6.
 */
const trunks = (width: number, length: number) => [
  path(`M${-width} -12H${width}L${width + 6} ${length}H6L0 ${length * 0.6}L-6 ${length}H${-width - 6}z`, TRUNKS),
  line(`M${-width + 4} -6H${width - 4}`, '#ffd12f', 7),
];
export const foot = (x: number, y: number, skin: string) => oval(x, y, 21, 10, darker(skin, 0.07));

/**
 * The soles end at different depths below the hips: 66 + 10 = 76 for the short legs, 96 + 14 = 110
 * for the fat ones. The hips must be raised to match, or the feet float or sink. Trunks come last
 * and cover the tops of the legs.
 */
const legs = {
  /** 75 long */
  短腿: (skin) => [both((side) => [line(`M${side * 26} 10V58`, skin, 28), foot(side * 30, 66, skin)]), trunks(58, 36)],
  /** 130 long */
  鸡爪: (skin) => [
    both((side) => [
      path(`M${side * 8} 10H${side * 50}Q${side * 54} 50 ${side * 28} 76Q${side * 4} 50 ${side * 8} 10z`, skin),
      line(`M${side * 28} 70V128`, '#f5a52a', 8),
      line(`M${side * 6} 126L${side * 28} 114L${side * 52} 126`, '#f5a52a', 8),
    ]),
    trunks(56, 34),
  ],
  /** 110 long */
  胖腿: (skin) => [
    both((side) => [
      path(`M${side * 2} 0H${side * 70}Q${side * 82} 60 ${side * 34} 104Q${side * 2} 60 ${side * 2} 0z`, skin),
      line(`M${side * 22} 52h${side * 18}M${side * 34} 72h${side * 14}`, darker(skin, 0.14), 4),
      path(`M${side * 34} 96l${side * -14} 14h${side * 30}z`, darker(skin, 0.07)),
    ]),
    trunks(66, 34),
  ],
} satisfies Record<string, (skin: string) => Shape>;
type Legs = keyof typeof legs;
export const legsOf = (name: Legs, skin: Skin): Picture => aroundJoint(legs[name](skins[skin]));

/** 190 long, with joints like a cane's. */
export const caneLegs = aroundJoint(
  both((side) => [
    line(`M${side * 24} 10V176`, skins.正常, 24),
    [64, 108, 152].map((y) => line(`M${side * 24 - 11} ${y}h22`, darker(skins.正常, 0.14), 4)),
    foot(side * 29, 182, skins.正常),
  ]),
  trunks(46, 44),
);

// Dishes

const dish = (...shapes: Shape[]) =>
  draw(
    200,
    200,
    oval(100, 146, 96, 34, '#c9d6ea'),
    oval(100, 140, 96, 34, '#ffffff'),
    oval(100, 140, 70, 22, '#e6eefa'),
    shapes,
  );
/**
 * The contents are drawn before the bowl, so its front hides whatever hangs below the rim at 96.
 * Fillings may therefore be drawn too deep, but must rise above that line to be seen.
 */
const bowl = (colour: string, ...shapes: Shape[]) =>
  draw(
    200,
    200,
    shapes,
    path('M14 96H186Q180 176 100 178Q20 176 14 96z', down(colour, darker(colour, 0.15))),
    box(66, 170, 68, 14, 6, darker(colour, 0.2)),
  );
/**
 * Here the shapes come last and lie on the label, which covers 54 to 146 across and 108 to 166
 * down.
 */
const bottle = (glass: string, paper: string, ...shapes: Shape[]) =>
  draw(
    200,
    200,
    box(80, 8, 40, 30, 7, '#f8394b'),
    path('M82 34H118V62Q146 76 146 106V176Q146 192 130 192H70Q54 192 54 176V106Q54 76 82 62z', glass),
    box(54, 108, 92, 58, 0, paper),
    shapes,
  );

export const sesame = bowl(
  '#f2708a',
  path('M22 100Q100 16 178 100z', '#2f2836'),
  [60, 84, 108, 132, 72, 98, 122].map((x, i) => oval(x, i < 4 ? 84 : 66, 6, 3.5, '#6a6078')),
);
/**
 * Five half waves of 28 run from 30 to 170, inside the oval that ends at 16 and 184.
 */
export const noodles = bowl(
  '#f0a030',
  oval(100, 96, 84, 26, '#ffe9a8'),
  [-8, 2, 12].map((dy) => line(`M30 ${92 + dy}q14 -18 28 0t28 0t28 0t28 0t28 0`, '#eab13a', 7)),
  turn(24, 150, 60, line('M150 4V90M162 4V90', '#a8603a', 6)),
);
export const okra = dish(
  [
    [-22, 70],
    [8, 100],
    [-8, 128],
  ].map(([angle, y]) =>
    turn(angle!, 100, y!, [
      path(`M30 ${y}Q60 ${y! - 24} 150 ${y! - 12}L168 ${y! - 12}V${y! + 12}H150Q60 ${y! + 24} 30 ${y}z`, '#5fae45'),
      line(`M44 ${y}H150`, '#9fdc74', 5),
      line(`M168 ${y}h10`, '#3f7f30', 10),
    ]),
  ),
);
/**
 * The three faces share the corner (100, 100) and their edges, so moving one point means moving it
 * in the neighbours too. The top is the lightest.
 */
export const tofu = dish(
  path('M36 74L100 50L164 74L100 100z', '#ffffff'),
  path('M36 74L100 100V152L36 124z', '#f1e9dc'),
  path('M164 74L100 100V152L164 124z', '#e0d5c4'),
);
export const clam = dish(
  path('M92 84Q112 66 118 20Q140 4 152 24Q150 76 126 112z', '#d9a87c'),
  line('M122 44l26 6M118 62l26 8', '#b98556', 5),
  path('M24 116Q30 70 92 74Q140 80 142 124Q90 160 24 116z', down('#f6e3c4', '#cfae84')),
  line('M44 112Q74 88 128 106M56 124Q86 108 130 120', '#b98e60', 4),
);
/**
 * In a mixed list TypeScript sees each value as a number or a string, hence the conversions.
 */
export const sausages = dish(
  [
    [96, '#d9543c'],
    [128, '#c7452f'],
  ].map(([y, colour]) => [
    line(`M44 ${y}Q100 ${Number(y) + 22} 156 ${y}`, String(colour), 34),
    line(`M66 ${Number(y) - 3}l10 14M96 ${Number(y) + 3}l10 14M124 ${Number(y) - 1}l10 14`, '#8f2d20', 5),
  ]),
);
/**
 * The shell is drawn over the egg and is 112 wide against 104, so that it stands out by 4 on both
 * sides.
 */
export const peeledEgg = dish(
  path(
    'M100 34C134 34 152 80 152 108C152 138 128 152 100 152C72 152 48 138 48 108C48 80 66 34 100 34z',
    down('#ffffff', '#ffe9dc'),
  ),
  oval(80, 78, 10, 18, '#ffffff'),
  path('M44 130l14 -12 12 12 14 -12 14 14 14 -14 14 12 14 -12 16 12Q146 162 100 162Q54 162 44 130z', '#e6a878'),
);
export const vinegar = bottle('#4a2430', '#fff3dc', line('M72 126h56M82 146h36', '#d7263d', 7));
/**
 * The white disc is centred on the label: (108 + 166) / 2 = 137.
 */
export const yogurt = bottle('#f7fbff', '#7fc4f5', [
  disc(100, 137, 18, '#ffffff'),
  disc(94, 132, 5, '#f28ab2'),
  disc(107, 141, 5, '#f28ab2'),
]);
export const ribbonFish = dish(
  path('M12 96Q54 52 96 92T182 74L196 60L192 100Q146 130 104 112T26 116L8 108z', down('#e9f2fb', '#9fb7d0')),
  disc(30, 98, 5, '#2f2440'),
  line('M52 88Q78 78 98 100T168 92', '#ffffff', 5),
);
/**
 * A radius of 44 is half the height of 88, which makes both ends perfect half circles.
 */
export const waxGourd = dish(
  turn(-14, 100, 96, [
    box(18, 50, 164, 88, 44, down('#8cc98a', '#4f9a5c')),
    faint(
      0.5,
      [70, 92, 114].map((y) => line(`M40 ${y}H160`, '#d7f2cf', 5)),
    ),
    line('M180 94h14', '#3f7f30', 11),
  ]),
);
export const whiteRadish = dish(
  turn(-20, 100, 100, [
    path('M6 104Q60 62 140 66Q164 70 164 102Q164 134 140 138Q60 142 6 104z', '#fffdf8'),
    path('M136 66Q164 70 164 102Q164 134 136 138Q150 102 136 66z', '#b7e08a'),
    line('M164 96L194 70M166 102H198M164 108L194 132', '#4f9f45', 10),
    line('M60 88h18M84 116h18', '#e0d6cc', 5),
  ]),
);
export const sugarCane = draw(
  200,
  200,
  [
    [-16, '#7d3f74'],
    [14, '#5f9a48'],
  ].map(([angle, colour]) =>
    turn(Number(angle), 100, 100, [
      box(84, 8, 30, 186, 8, String(colour)),
      [44, 86, 128, 166].map((y) => line(`M84 ${y}h30`, '#f2dba8', 6)),
      line('M92 18V186', '#ffffff55', 5),
    ]),
  ),
);
