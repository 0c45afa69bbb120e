/*
 * Draws a bowl of noodles in layers that share one canvas of 440 by 340, so that they fit when
 * laid on each other at the same spot. The same table of layers serves for single things and for
 * the full bowl as printed, where two entries are swapped for nicer ones. The packet and the iron
 * have canvases of their own.
 */
import { icon } from '../icons';
import { draw, place, type Picture } from '../picture';
import { box, disc, down, line, oval, path, turn, type Shape } from '../shapes';

/** Noodles as they look on the packet, and what is really in the bowl. All lie over each other on one sheet. */

const bowlful = (...shapes: Shape[]): Picture => draw(440, 340, ...shapes);

const strand = (y: number, width: number) => {
  // The width must be at least 20. Below that this is 0, and repeat(-1) throws a RangeError.
  const waves = Math.floor((width * 2) / 40);
  return line(`M${220 - width} ${y}q10 -16 20 0${'t20 0'.repeat(waves - 1)}`, y % 4 ? '#ffd76a' : '#f7bd3f', 11);
};
/**
 * The grey oval lies 3 lower than the white one and shows as a rim underneath. The small disc up
 * on the left is the shine on the yolk.
 */
const ball = (x: number, y: number) => [oval(x, y + 3, 40, 30, '#d8d2e2'), oval(x, y, 40, 30, '#ffffff'), disc(x, y, 18, '#ff9d2e'), disc(x - 6, y - 6, 5, '#ffd79a')];
const [green, leaf] = [{ '#46a4fb': '#5cc24e', '#3f5fff': '#2f8f3a', '#f9c23c': '#8ae06a' }, icon('leafy-green')];
export const greenSocks = icon('socks', { recolour: green });
/**
 * Centred on x and turned around its own middle at height 92. The darker box is 6 lower than the
 * lighter one, which gives the slice its thickness.
 */
const beef = (x: number, angle: number) =>
  turn(angle, x, 92, box(x - 58, 58, 116, 66, 26, '#8f4a30'), box(x - 58, 52, 116, 62, 26, '#b5654a'), line(`M${x - 36} 74q20 12 40 0t34 4M${x - 30} 96q24 10 54 -2`, '#e9a88c', 7));

/**
 * The bowl comes first and its opening over it, so whatever is added later lies in the opening and
 * may stick out above the rim.
 */
const bare = [
  path('M22 150Q30 320 150 330H290Q410 320 418 150z', down('#ff5a4f', '#c9233a')),
  line('M70 236q30 26 60 0t60 0t60 0t60 0t60 0', '#ffd76a', 10),
  oval(220, 150, 200, 62, '#ffe1d2'),
  oval(220, 154, 180, 50, '#8e2a34'),
];

/** What each thing turns into, from the bottom of the bowl upwards. */
export const looks = {
  洗发水: [oval(220, 156, 176, 46, '#f59a3c'), [[90, 150], [130, 178], [310, 180], [352, 148]].map(([x, y]) => disc(x!, y!, 9, '#ffd9a0'))],
  毛线: [oval(220, 140, 146, 46, '#f7bd3f'), [176, 164, 152, 140, 128, 116, 104].map((y, i) => strand(y, [90, 120, 140, 140, 130, 110, 80][i]!))],
  绿袜子: [place(greenSocks, 40, 62, { width: 96, angle: -30 }), place(greenSocks, 306, 62, { width: 96, angle: 40, flip: true })],
  砖头: [place(icon('brick'), 104, 34, { width: 124, angle: -12 }), place(icon('brick'), 210, 30, { width: 124, angle: 16 })],
  乒乓球: [ball(168, 150), ball(268, 154)],
  口红: [[118, 140], [206, 118], [232, 186], [322, 138], [148, 182], [304, 176]].map(([x, y]) => [oval(x!, y!, 17, 9, '#e3122f'), oval(x! - 4, y! - 3, 6, 3, '#ff8b8b')]),
  熨斗: [90, 220, 350].map((x, i) => line(`M${x} ${i % 2 ? 44 : 74}q-20 -18 0 -36`, '#ffffffd8', 14)),
} satisfies Record<string, Shape>;

export const emptyBowl = bowlful(bare);
/**
 * Without the bowl, so that it can be laid over emptyBowl or over other layers without hiding
 * them.
 */
export const lookOf = (name: keyof typeof looks): Picture => bowlful(looks[name]);
/** In print nobody sees what it is made of. */
const printed = { ...looks, 绿袜子: [place(leaf, 36, 60, { width: 100, angle: -40 }), place(leaf, 304, 60, { width: 100, angle: 40, flip: true })], 砖头: [beef(164, -14), beef(272, 14)] };
/**
 * Object.values keeps the order in which the keys were first written, and overriding a key does
 * not move it. So the leaves are still the third layer and the beef the fourth, and changing the
 * order in looks changes what covers what here.
 */
export const fullBowl = bowlful(bare, Object.values(printed));
/** As anybody knows it who has ever opened a packet. */
export const honestBowl = bowlful(
  bare,
  oval(220, 156, 176, 46, '#e9b46a'),
  [176, 164, 152].map((y) => strand(y, 70)),
  box(212, 128, 18, 14, 4, '#9c4a3a'),
);

/**
 * The darkest red shows mainly as the teeth at the top, which lie between y 4 and 20, because the
 * next box covers nearly everything from 22 down.
 */
export const packet = draw(
  460,
  600,
  path('M10 20l22 -16l22 16l22 -16l22 16l22 -16l22 16l22 -16l22 16l22 -16l22 16l22 -16l22 16l22 -16l22 16l22 -16l22 16l22 -16l22 16l22 -16l10 16V584H10z', '#b3152f'),
  box(10, 22, 440, 562, 18, down('#ff5a4f', '#d9263f')),
  box(10, 22, 26, 562, 10, '#ff8a78'),
  box(34, 150, 392, 338, 30, '#ffd54a'),
  box(44, 160, 372, 318, 24, '#fff7e2'),
);
export const flatIron = draw(
  130,
  110,
  line('M36 44Q40 14 74 14H96Q112 16 112 40', '#3b4a8f', 13),
  path('M8 90Q14 44 66 42H122V90z', down('#6fb4ff', '#2f7fe0')),
  box(4, 88, 122, 14, 6, '#cdc8d8'),
  disc(96, 66, 9, '#ffffff'),
);
