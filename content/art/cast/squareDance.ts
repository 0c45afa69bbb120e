/*
 * Draws the flat props of a square and its gate: window, shutter, desk, push keys, lever, card,
 * banner and a few decorations. They are independent pictures built at load time, except for the
 * two key functions, which take their colours from the caller. Depth is suggested by order alone,
 * with a darker copy drawn first and the face laid over it a little higher.
 */
import { icon } from '../icons';
import { draw, place } from '../picture';
import { box, disc, down, faint, line, oval, path } from '../shapes';

/** A town where dancing in the square is catching, and the window of its last gate. */

export const glass = draw(
  600,
  560,
  faint(0.12, box(0, 0, 600, 560, 10, '#8fd0f0')),
  faint(0.4, line('M60 220L220 60M60 330L330 60M420 500L550 370', '#ffffff', 16)),
  box(0, 0, 600, 14, 6, '#7d8fb0'),
  box(0, 546, 600, 14, 6, '#7d8fb0'),
  box(0, 0, 14, 560, 6, '#7d8fb0'),
  box(586, 0, 14, 560, 6, '#7d8fb0'),
);
/**
 * Slats are 50 high and 62 apart, so 12 of the darker backing shows between them. The last of the
 * eleven spans 620 to 670, just inside the height of 680.
 */
export const shutter = draw(
  380,
  680,
  box(0, 0, 380, 680, 0, '#8a94b0'),
  Array.from({ length: 11 }, (_, i) => box(0, i * 62, 380, 50, 4, i % 2 ? '#aab4cc' : '#b7c1d8')),
  box(0, 0, 16, 680, 0, '#6a7490'),
  box(364, 0, 16, 680, 0, '#6a7490'),
);
export const lintel = draw(750, 250, box(0, 0, 750, 250, 0, down('#4a6aa8', '#5a7cc0')), box(0, 232, 750, 18, 0, '#3a5488'), box(150, 112, 450, 96, 18, '#fff3c4'), [70, 680].map((x) => [disc(x, 160, 34, '#c5282a'), disc(x, 156, 30, '#f8394b'), oval(x - 9, 146, 9, 6, '#ffb0b0')]));
export const desk = draw(750, 360, box(0, 0, 750, 360, 0, down('#e0b98a', '#c98653')), box(0, 0, 750, 26, 0, '#f2d3a4'), box(0, 26, 750, 8, 0, '#a5663f'));

/** A key on the desk, with what it does. */
export const key = (colour: string, lip: string) => draw(150, 130, box(0, 8, 150, 122, 22, lip), box(0, 0, 150, 118, 22, colour), faint(0.35, box(10, 8, 130, 34, 16, '#ffffff')));
export const verdictKey = (colour: string, lip: string) => draw(230, 96, box(0, 8, 230, 88, 24, lip), box(0, 0, 230, 84, 24, colour));
/**
 * Shared by both lever pictures, which also have the same size, so swapping them moves the handle
 * and leaves the slot where it is.
 */
const slot = [box(0, 0, 96, 210, 20, '#6a7490'), box(36, 20, 24, 170, 12, '#3b4258')];
export const leverUp = draw(96, 210, slot, line('M48 110V44', '#cdd6e6', 14), disc(48, 42, 28, '#c5282a'), disc(48, 38, 26, '#f8394b'));
export const leverDown = draw(96, 210, slot, line('M48 100V166', '#cdd6e6', 14), disc(48, 170, 28, '#1f8a3d'), disc(48, 166, 26, '#43c94b'));

export const warmth = draw(600, 560, box(0, 0, 600, 560, 16, down('#1d2a6a', '#3a2f8a')), [120, 240, 360, 480].map((at) => [line(`M0 ${at}H600`, '#4a5ac0', 3), line(`M${at} 0V560`, '#4a5ac0', 3)]));
export const identity = draw(520, 330, box(6, 12, 508, 318, 26, '#3a1f4d44'), box(0, 0, 520, 316, 26, '#5a7cc0'), box(14, 64, 492, 238, 16, '#fffdf6'), box(30, 84, 160, 198, 12, '#cfe3f7'));
/** It comes through the window and wants somebody's hand. */
export const silk = draw(
  420,
  300,
  path('M420 96Q320 10 230 110T80 130L80 196Q170 250 260 180T420 190z', '#f8394b'),
  path('M420 130Q320 60 240 146T80 162L80 176Q170 214 250 160T420 160z', '#c5282a'),
  place(icon('folding-hand-fan'), 0, 90, { width: 140 }),
);
/**
 * Positions are looked up by index in two parallel lists of eight, x first and then y. A longer
 * index list needs entries in both, or the lookup gives undefined.
 */
export const tune = draw(600, 500, [0, 1, 2, 3, 4, 5, 6, 7].map((i) => place(icon(i % 2 ? 'musical-notes' : 'musical-note'), [10, 480, 60, 420, 250, 330, 150, 500][i]!, [40, 20, 260, 240, 0, 380, 400, 380][i]!, { width: 86 })));
export const pennant = draw(620, 110, box(0, 8, 620, 102, 16, '#8f1d1d'), box(0, 0, 620, 98, 16, '#e0352f'), box(8, 8, 604, 82, 12, '#f04a3f'));
