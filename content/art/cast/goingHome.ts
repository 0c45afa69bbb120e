/*
 * Draws what a clerk wears, carries and meets on his way out of an office, from masks and badges
 * to screens, cables and gates. Worn pieces are drawn about a point on the face or body, loose
 * ones on a canvas of their own. Several things come in pairs of states, such as the whole and the
 * cut cable or the shut and the open barrier, and these share canvas size and fixed parts so that
 * one can replace the other in place. The screens are all built by one helper that wraps their
 * content in the same casing.
 */
import { both } from '../figure/face';
import { aroundJoint } from '../figure/worn';
import { icon } from '../icons';
import { draw, place, standing } from '../picture';
import { box, disc, down, faint, line, oval, path, turn } from '../shapes';
import { onFace } from '../wardrobe';

/** The way home from an office: what a clerk wears and carries to get past his colleagues. */

export const dustMask = onFace(
  path('M-66 16Q0 2 66 16Q62 78 0 86Q-62 78 -66 16z', '#ffffff'),
  line('M-52 36Q0 26 52 36M-46 56Q0 50 46 56', '#c9d8ea', 5),
  line('M-66 20L-84 6M66 20L84 6', '#e6edf5', 6),
);
/**
 * The worn mask redrawn for a canvas that starts at 0, 0, with loops for the ears instead of
 * straps, so the two have to be kept alike by hand.
 */
export const looseMask = draw(
  130,
  90,
  line('M16 24Q-10 40 16 62M114 24Q140 40 114 62', '#dfe8f2', 6),
  path('M14 16Q65 0 116 16Q114 74 65 84Q16 74 14 16z', '#ffffff'),
  line('M26 38Q65 28 104 38M30 56Q65 50 100 56', '#b9cce2', 5),
);

/**
 * Sheets are stacked from the bottom up, each 24 higher than the last but 30 thick, so neighbours
 * overlap by 6. Sheet 0 spans y 84 to 114 and sheet 3 spans 12 to 42, each with its line of
 * writing 15 below its top edge. Odd sheets are yellow.
 */
export const papers = draw(
  150,
  130,
  [-5, 3, -2, 4].map((angle, i) => turn(angle, 75, 100 - i * 22, box(10, 84 - i * 24, 130, 30, 5, i % 2 ? '#ffe9a8' : '#ffffff'), line(`M26 ${99 - i * 24}H100`, '#b9b2c4', 4))),
);
export const badge = draw(
  90,
  150,
  line('M24 0L44 58M66 0L46 58', '#2f9bf4', 7),
  box(12, 54, 66, 90, 10, '#ffffff'),
  box(12, 54, 66, 22, 8, '#2f9bf4'),
  disc(45, 98, 14, '#f6c6a4'),
  box(25, 120, 40, 9, 4, '#b9b2c4'),
);
/** A tray around his neck, for what he carries. */
export const tray = aroundJoint(
  both((side) => line(`M${side * 30} -106L${side * 54} -12`, '#c98653', 10)),
  box(-62, -14, 124, 18, 7, '#e0a060'),
);
export const saltedFish = draw(
  170,
  90,
  path('M124 46L166 14Q158 46 166 80z', '#5a93cc'),
  path('M6 46Q40 4 96 14Q136 28 136 46Q136 66 96 78Q40 88 6 46z', '#8fc3f0'),
  path('M30 62Q70 88 112 68Q70 72 30 62z', '#e6f3ff'),
  line('M34 34l14 12M48 34l-14 12', '#3b2f4a', 5),
  path('M16 56q12 10 24 2q-6 16 -12 12z', '#ff8fa3'),
  line('M76 32q10 12 0 28M98 32q10 12 0 28', '#5a93cc', 5),
);

/**
 * Subtracting half the width of 44 centres each heart on an eye, so the right one spans x 9 to 53.
 */
export const worship = onFace(both((side) => place(icon('red-heart'), side * 31 - 22, -24, { width: 44 })));
/**
 * The brows fall from y -34 on the outside to -18 near the nose, which makes the look an angry
 * one.
 */
export const redEyes = onFace(
  both((side) => [
    oval(side * 31, 0, 21, 19, '#ff3a2f'),
    disc(side * 31, 2, 7, '#3a0f18'),
    line(`M${side * 54} -34L${side * 14} -18`, '#3b2f4a', 9),
  ]),
);

/**
 * Content goes over the glass but under the stand, in the coordinates of the whole 170 by 150
 * picture. Nothing is clipped, so it has to keep within x 10 to 160 and y 10 to 106 by itself.
 */
const screen = (...shown: string[]) => [box(0, 0, 170, 122, 12, '#4a4560'), box(10, 10, 150, 96, 6, '#1f2440'), ...shown, box(70, 120, 30, 22, 2, '#6a6480'), box(44, 138, 82, 12, 6, '#4a4560')];
/**
 * Top and height of a bar change together so that all stand on y 100: bar 0 starts at 92 and is 8
 * high, bar 4 starts at 32 and is 68 high. There is one colour for each of the five indices.
 */
export const busyScreen = draw(
  170,
  150,
  screen(
    box(10, 10, 150, 96, 6, '#e9f6ff'),
    ...[0, 1, 2, 3, 4].map((i) => box(24 + i * 26, 92 - i * 15, 18, 8 + i * 15, 3, ['#ff8a5c', '#ffc83d', '#43c94b', '#2f9bf4', '#f8394b'][i]!)),
  ),
);
export const blackScreen = draw(170, 150, screen(line('M30 30L60 22', '#3a4068', 6)));
/** What a guard sees, on a screen at his side. */
export const watching = draw(170, 150, screen(box(10, 10, 150, 96, 6, '#3a5a4a'), disc(85, 44, 15, '#9fe0b0'), box(64, 60, 42, 40, 12, '#9fe0b0'), disc(142, 26, 8, '#ff3a2f')));
/**
 * The flakes are scattered by remainders and not by chance, so the picture is the same each time.
 * Flake 3 gets x 14 + 159 % 138 = 35 and y 14 + 111 % 84 = 41. The divisors keep the flakes on the
 * glass, as the furthest right edge is 151 + 9 = 160.
 */
export const snowing = draw(
  170,
  150,
  screen(
    box(10, 10, 150, 96, 6, '#8f8aa0'),
    ...Array.from({ length: 40 }, (_, i) => box(14 + ((i * 53) % 138), 14 + ((i * 37) % 84), 9, 5, 0, i % 2 ? '#ffffff' : '#3b3650')),
  ),
);
export const cable = draw(300, 70, line('M6 12Q60 70 130 44T294 30', '#3b3650', 9), box(272, 16, 26, 28, 6, '#f8394b'));
/**
 * Ends and plug match the whole cable. The cut runs from x 118 to 166, and the sparks, 50 wide
 * from 116, fill it.
 */
export const cutCable = draw(300, 70, line('M6 12Q60 70 118 46M166 40Q220 20 294 30', '#3b3650', 9), place(icon('sparkles'), 116, 14, { width: 50 }), box(272, 16, 26, 28, 6, '#f8394b'));

/**
 * The bars run from x 44 to 146 and so reach 8 into each post, which leaves no gap at the ends.
 */
export const barrier = standing(190, 250, box(8, 40, 44, 202, 12, '#6a7390'), box(138, 40, 44, 202, 12, '#6a7390'), box(18, 54, 24, 14, 5, '#f8394b'), [96, 140, 184].map((y) => box(44, y, 102, 20, 10, '#cdd6e6')));
/**
 * Repeats the posts of the shut barrier, so a change to them has to be made in both.
 */
export const openBarrier = standing(190, 250, box(8, 40, 44, 202, 12, '#6a7390'), box(138, 40, 44, 202, 12, '#6a7390'), box(18, 54, 24, 14, 5, '#43c94b'));
/**
 * The card is drawn first and the cloth covers it from y 30 down, so only its top 26 units stick
 * out.
 */
export const pocket = draw(100, 100, box(30, 4, 40, 44, 6, '#43c94b'), path('M12 30H88V76Q50 104 12 76z', '#4a5a8a'), line('M20 40H80', '#8fa0d0', 4));
export const gateCard = draw(130, 86, box(0, 4, 130, 82, 12, '#2f8a3a'), box(0, 0, 130, 80, 12, '#43c94b'), box(14, 18, 34, 26, 5, '#ffd54a'), box(60, 24, 56, 10, 5, '#ffffffb0'), box(60, 44, 40, 10, 5, '#ffffffb0'));

export const lightSwitch = draw(90, 110, box(0, 4, 90, 106, 14, '#b9b2c4'), box(0, 0, 90, 104, 14, '#ffffff'), box(26, 20, 38, 62, 8, '#dcd6e6'), box(26, 20, 38, 32, 8, '#ffd54a'));
/** Work can be smelt. */
const wisps = (...xs: number[]) => xs.map((x, i) => faint(0.55, line(`M${x} ${30 + (i % 2) * 40}q36 34 0 70t0 70t0 60`, '#7a8a2a', 14)));
/**
 * The colour stays the same while its alpha runs from b0 to 00, so the haze fades out without a
 * hard edge.
 */
export const overtime = draw(750, 420, box(0, 0, 750, 420, 0, down('#a8b83ab0', '#a8b83a00')), wisps(70, 240, 420, 600));
/**
 * A wisp is 70 + 70 + 60 = 200 long and starts at y 30 or 70 by turns, so the lowest ends at 270
 * of 300.
 */
export const smell = draw(230, 300, wisps(40, 110, 180));
export const leaving = draw(200, 104, box(0, 8, 200, 96, 24, '#1f8a3d'), box(0, 0, 200, 94, 24, '#43c94b'), box(7, 7, 186, 80, 18, '#5cdc66'));
export const floorSign = draw(150, 84, box(0, 6, 150, 78, 16, '#3a1f4d33'), box(0, 0, 150, 78, 16, '#5a6a9a'));
