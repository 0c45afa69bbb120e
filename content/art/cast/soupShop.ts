/*
 * Builds a soup scene's pictures once, when the module loads: pots, filled bowls, pieces worn on a
 * face or head, and one large pig. Free-standing pictures go through draw with a fixed size, while
 * the face pieces go through onFace and use coordinates centred on the face. Paired features are
 * described once as a function of a side factor that multiplies the x offsets.
 */
import { both } from '../figure/face';
import { icon } from '../icons';
import { draw, place, type Picture } from '../picture';
import { box, disc, faint, glow, line, oval, path } from '../shapes';
import { hat, onFace, onHead, spectacles } from '../wardrobe';
import { hotpot } from './hotpots';

/** A soup kitchen where one grows what one eats, and its guests. */

export const pots = { 汤: hotpot({ soup: '#f5c84c' }), 奶汤: hotpot({ soup: '#fffdf6' }), 辣汤: hotpot({ soup: '#ef4a35' }) };

/**
 * The rim and liquid are drawn after the bowl so that they cover its flat top. Floating pieces sit
 * 32 apart with odd ones 6 lower: three land at x 62, 94 and 126. A fifth would be centred at 190,
 * on the picture's right edge.
 */
const soup = (colour: string, swims: readonly string[]) =>
  draw(
    190,
    170,
    faint(0.7, line('M62 44q-14 -16 0 -34M96 40q-14 -16 0 -34M130 44q-14 -16 0 -34', colour, 9)),
    path('M6 76H184Q176 150 128 158H62Q14 150 6 76z', '#3f7fd0'),
    box(58, 152, 74, 14, 5, '#2f65ad'),
    oval(95, 76, 89, 25, '#dcebff'),
    oval(95, 78, 76, 18, colour),
    swims.map((each, i) => disc(62 + i * 32, 78 + (i % 2) * 6, 8, each)),
    line('M30 108Q95 134 160 108', '#dcebff', 6),
  );
export const rightSoup = soup('#ffcf3d', ['#fff3b0', '#ffffff', '#fff3b0']);
export const wrongSoup = soup('#8a5fb0', ['#7fd04a', '#5b3a80', '#7fd04a']);

/**
 * In the forehead lines T mirrors the last control point, so a line that rises 9 on the left dips
 * 9 on the right.
 */
export const wrinkles = onFace(
  [-62, -50, -38].map((y) => line(`M-40 ${y}Q-20 ${y - 9} 0 ${y}T40 ${y}`, '#b5765f', 4.5)),
  both((side) => line(`M${side * 54} 6l${side * 18} -7M${side * 54} 14h${side * 19}M${side * 26} 26q${side * 16} 10 ${side * 10} 30M${side * 42} 26q${side * 14} 10 ${side * 8} 24`, '#b5765f', 4.5)),
);
/**
 * The icon is 62 wide, so taking off 31 centres it on the glow behind it.
 */
export const brightEyes = onFace(
  both((side) => [disc(side * 35, 0, 66, glow('#fff3a0ee', '#fff3a000')), place(icon('light-bulb'), side * 35 - 31, -36, { width: 62 })]),
);

export const thickGlasses = spectacles('square');
export const forkedTongue = onFace(line('M0 50V66M0 66l-8 12M0 66l8 12', '#e0243f', 5));
export const bigTongue = onFace(path('M-24 40Q0 48 24 40Q30 92 0 96Q-30 92 -24 40z', '#ff6f8a'), line('M0 52V82', '#d94a68', 5));

export const pigNose = onFace(place(icon('pig-nose'), -35, -12, { width: 70 }));
/** Nothing there but two holes. */
export const noNose = onFace(both((side) => path(`M${side * 3} 24L${side * 8} 6L${side * 12} 24z`, '#4f6b5c')));
export const doctoralHat: Picture = hat('graduate');

/** What a cook who lacked money has grown into. */
export const moneyPig = draw(
  300,
  340,
  [70, 190].map((x) => box(x, 280, 44, 52, 14, '#f07f9c')),
  oval(150, 230, 138, 88, '#ff9fb8'),
  oval(104, 190, 46, 20, '#ffc3d2'),
  line('M284 216q20 -10 6 -24q-14 -6 -10 10', '#f07f9c', 9),
  place(icon('pig-face'), 62, 96, { width: 176 }),
  place(onHead(place(hat('chef'), -160, -220)), 6, 26, { width: 288 }),
  box(196, 146, 64, 12, 6, '#8a2f4a'),
  place(icon('coin'), 200, 92, { width: 56 }),
);
