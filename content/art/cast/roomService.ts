/*
 * Draws the hotel's fittings, a pair of antlers, food, drinks and papers for a cook who gathers
 * his ingredients from the guests. Apart from the antlers and hat to be worn, each is a finished
 * picture that counts from its own top left corner. Several are made to lie on each other and
 * share measures for that reason: the doors with the room behind them, the water with the hat that
 * serves as a pot. The glasses come from one routine that differs in level, colour and what sticks
 * out.
 */
import { both } from '../figure/face';
import { icon } from '../icons';
import { draw, place, standing } from '../picture';
import { box, disc, faint, line, oval, path } from '../shapes';
import { hat, onHead } from '../wardrobe';

/** A hotel whose cook finds his ingredients in the rooms of the guests. */

export const antlers = onHead(both((side) => line(`M${side * 40} -140Q${side * 50} -190 ${side * 104} -204M${side * 52} -176Q${side * 40} -206 ${side * 46} -216M${side * 78} -196Q${side * 84} -214 ${side * 78} -218`, '#a5663f', 15)));
export const showHat = hat('top', '#3a2f5a');

/**
 * The two brackets stand 24 in from either end.
 */
export const ledge = draw(230, 40, box(0, 0, 230, 18, 6, '#d39a64'), box(24, 18, 16, 22, 4, '#a5663f'), box(190, 18, 16, 22, 4, '#a5663f'));

/** A small room beside the room, and its door. */
export const nook = draw(170, 400, box(0, 0, 170, 400, 12, '#8a94b8'), box(10, 10, 150, 390, 6, '#5d678c'), [90, 180, 270].map((y) => line(`M14 ${y}H156`, '#7580a6', 5)), box(28, 226, 114, 12, 4, '#d39a64'));
/**
 * 170 by 400 like nook and the wooden door, so either door closes the small room without a gap.
 */
export const glassDoor = draw(170, 400, box(0, 0, 170, 400, 12, '#9fc9de'), box(12, 12, 146, 376, 6, '#d3eefa'), faint(0.7, line('M40 120L120 40M40 190L130 90', '#ffffff', 12)), box(134, 190, 12, 60, 6, '#6a8aa0'));
export const woodenDoor = draw(170, 400, box(0, 0, 170, 400, 12, '#a5663f'), box(12, 12, 146, 376, 6, '#c98653'), box(34, 40, 102, 130, 8, '#b5764a'), box(34, 210, 102, 140, 8, '#b5764a'), disc(140, 196, 10, '#ffd54a'));

export const mustard = draw(80, 150, path('M32 30L40 0L48 30z', '#f8a51b'), box(14, 30, 52, 114, 16, '#ffc83d'), box(14, 66, 52, 46, 4, '#fff6d6'), disc(40, 89, 14, '#f8a51b'));
/**
 * The pot is drawn after the leaves and hides their lower part, and its rim covers the pot's upper
 * edge.
 */
export const pottedLettuce = standing(130, 160, place(icon('leafy-green'), 5, -8, { width: 120 }), path('M28 92H102L92 154H38z', '#d9703f'), box(22, 84, 86, 18, 6, '#ee9a62'));
export const squirt = draw(130, 40, line('M10 24q14 -22 28 0t28 0t28 0t28 0', '#f8b51b', 14));
/**
 * Bread, leaves and cheese are all about 170 wide, so they can be stacked without shifting.
 */
export const slice = draw(170, 50, box(0, 8, 170, 38, 16, '#c98653'), box(6, 4, 158, 30, 14, '#ffe6b8'));
export const leaves = draw(180, 40, path('M6 20q14 -22 28 -6t28 -2t28 0t28 2t28 -2t28 8q-4 16 -20 8t-30 4t-30 2t-30 -2t-30 0t-20 -12z', '#6cc04a'));
export const cheese = draw(170, 36, path('M4 8H166L150 30L120 18L92 34L62 18L24 32z', '#ffc83d'));

/**
 * A hat upside down: the brim is the wide oval at the top, the dark oval its opening.
 */
export const hatPot = draw(190, 150, path('M34 30H156L146 128Q95 150 44 128z', '#3a2f5a'), path('M36 48H154L152 72H38z', '#f8394b'), oval(95, 28, 92, 20, '#4d4074'), oval(95, 26, 62, 13, '#231a3a'));
/**
 * Radii 62 and 13, the same as the opening in hatPot, so it fills it to the rim.
 */
export const water = draw(126, 28, oval(63, 14, 62, 13, '#6fc0ee'));

/**
 * fill is the height of the drink, measured up from 110: 86 puts its surface at 24. Above 96 it
 * would rise over the glass, which begins at 14. What is in more goes first and so stands behind
 * glass and drink, showing mainly where it sticks out.
 */
const glass = (fill: number, colour: string, more: string[] = []) =>
  draw(80, 120, more, box(10, 14, 60, 100, 12, '#d8f0fab0'), box(14, 110 - fill, 52, fill, 10, colour), line('M20 24V84', '#ffffff', 5));
/**
 * Keyed by what was poured last, with the level rising from 0 through 34 and 60 to 86. At 0 the
 * drink has no height and the glass looks empty.
 */
export const drinks = {
  空: glass(0, '#ffffff'),
  番茄酱: glass(34, '#f0523f'),
  辣椒酱: glass(60, '#d9302a'),
  伏特加: glass(86, '#c5203a', [place(icon('leafy-green'), 26, -14, { width: 54 })]),
};
export const juice = glass(86, '#f0523f');
export const sauce = glass(50, '#d9302a', [place(icon('hot-pepper'), 16, -20, { width: 54 })]);
/** His antlers, when nobody wears them. */
export const loose = draw(230, 110, [1, -1].map((side) => line(`M${115 + side * 14} 100Q${115 + side * 24} 50 ${115 + side * 104} 30M${115 + side * 30} 64Q${115 + side * 20} 30 ${115 + side * 26} 14M${115 + side * 66} 44Q${115 + side * 74} 22 ${115 + side * 66} 10`, '#a5663f', 15)));
/**
 * The square of the distance from the middle one makes the arc: 80, 20, 0, 20, 80 down from the
 * top.
 */
export const juggled = draw(330, 130, [0, 1, 2, 3, 4].map((i) => place(icon('tomato'), i * 66, 20 * (i - 2) ** 2, { width: 60 })));
/**
 * The first tomato hangs 8 lower than the second, and a drop falls from each.
 */
export const speared = draw(230, 80, [10, 160].map((x, i) => place(icon('tomato'), x, i ? 0 : 8, { width: 62 })), [34, 190].map((x) => path(`M${x} 64q10 16 0 16q-10 0 0 -16z`, '#f0523f')));
/**
 * The label comes after the bottle, and the snowflake after the label.
 */
export const vodka = draw(70, 170, box(24, 0, 22, 40, 6, '#c5203a'), path('M24 36H46Q64 56 64 84V156Q64 168 52 168H18Q6 168 6 156V84Q6 56 24 36z', '#dff2fb'), box(6, 88, 58, 46, 0, '#2f7fd0'), place(icon('snowflake'), 20, 96, { width: 30 }));

/**
 * The first box is a shadow, one fifth opaque, 6 to the right and 12 down. The canvas is larger
 * than the cover by that much, and bill is laid out likewise.
 */
export const page = draw(520, 600, box(6, 12, 508, 588, 26, '#3a1f4d33'), box(0, 0, 520, 588, 26, '#c5342d'), box(22, 20, 476, 548, 14, '#fffbe8'), line('M60 118H460', '#e6d4a8', 5));
/**
 * The torn edge is 14 steps of 25, down and up by 16, which add up to the width of 350. Another
 * width needs an even number of steps, or the edge will end at the wrong height.
 */
export const bill = draw(360, 250, box(6, 12, 350, 236, 10, '#3a1f4d33'), path('M0 0H350V220l-25 16l-25 -16l-25 16l-25 -16l-25 16l-25 -16l-25 16l-25 -16l-25 16l-25 -16l-25 16l-25 -16l-25 16l-25 -16z', '#fffdf4'), line('M36 90H314', '#d9cfb4', 5));
