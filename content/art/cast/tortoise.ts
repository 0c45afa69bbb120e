/*
 * Draws a tortoise without a shell, and separately the shell, a pillow and a finish line, as fixed
 * pictures. Since shell and animal are not joined, a scene can place them on their own. The
 * tortoise is layered from back to front: far legs and tail, body and clothes, near legs, then
 * neck and head.
 */
import { draw } from '../picture';
import { box, disc, faint, line, oval, path } from '../shapes';

const skin = '#8fce6a';
/**
 * Used for the tail and the far pair of legs, so that they recede behind the near pair in the
 * lighter skin.
 */
const dark = '#6cb04c';

/** Without his shell, in vest and pants; he looks to the right. */
export const tortoise = draw(
  260,
  170,
  faint(0.18, oval(124, 162, 104, 8, '#3b2f4a')),
  path('M22 122Q2 130 0 118Q12 112 26 110Z', dark),
  [58, 150].map((x) => box(x, 116, 34, 44, 15, dark)),
  oval(112, 108, 84, 34, skin),
  path('M46 88Q112 58 172 90L176 122Q112 150 44 126Z', '#ffffff'),
  path('M42 104Q24 122 48 140L84 142L88 92Q60 92 42 104Z', '#f8554b'),
  [[54, 112], [72, 126], [70, 106]].map(([x, y]) => disc(x!, y!, 4, '#ffffff')),
  [86, 176].map((x) => box(x, 120, 34, 42, 15, skin)),
  line('M176 104Q206 98 212 72', skin, 30),
  oval(216, 52, 38, 34, skin),
  disc(228, 44, 9, '#ffffff'),
  disc(231, 45, 5, '#2f2547'),
  line('M220 66q14 8 26 -2', '#3f7a33', 4),
  faint(0.5, disc(212, 62, 7, '#ff9fae')),
);

export const shell = draw(
  190,
  110,
  path('M6 92Q4 10 96 6Q186 10 184 92Q96 116 6 92Z', '#8a5a34'),
  path('M16 84Q16 18 96 14Q174 18 174 84Q96 100 16 84Z', '#b8804a'),
  [[96, 46, 26], [48, 62, 18], [144, 62, 18]].map(([x, y, r]) => disc(x!, y!, r!, '#d9a562')),
  path('M4 88Q96 114 186 88L188 100Q96 126 2 100Z', '#f2cf8c'),
);

export const pillow = draw(
  150,
  90,
  path('M14 12Q75 0 136 12Q146 45 136 78Q75 90 14 78Q4 45 14 12Z', '#f28ab2'),
  path('M22 18Q75 8 128 18Q136 44 128 68Q75 78 22 70Q14 44 22 18Z', '#ffd0de'),
  line('M58 32h34l-34 26h34', '#f28ab2', 7),
);

/** The end of a race: a strip of squares, seen from the side. */
export const finishLine = draw(
  90,
  420,
  Array.from({ length: 42 }, (_, i) => {
    // Index 4 gives column 1 and row 1.
    const [column, row] = [i % 3, Math.floor(i / 3)];
    // An even sum is white and an odd one dark, so index 4 is white and index 5 dark. Three
    // columns by fourteen rows of 30 fill the 90 by 420 picture, so 42 has to change with its
    // size.
    return box(column * 30, row * 30, 30, 30, 0, (column + row) % 2 ? '#3b3559' : '#ffffff');
  }),
);
