import { darker, lighter } from './palette';
import { draw, type Picture } from './picture';
import { box, disc, down, path } from './shapes';

/** The parapet before the best seats. */
export const balcony: Picture = draw(
  750,
  96,
  box(0, 0, 750, 20, 8, '#ffc83d'),
  box(0, 16, 750, 66, 0, down('#c5283d', '#8e1f35')),
  Array.from({ length: 9 }, (_, i) => [path(`M${i * 90 + 2} 20q43 44 86 0z`, '#e8485c'), disc(i * 90 + 45, 62, 10, '#ffd98a')]),
  box(0, 80, 750, 16, 6, '#ffc83d'),
);

/** The boards that mean the world; whoever is sent off walks before them. */
export const platform: Picture = draw(
  750,
  170,
  path('M60 0H690L750 44H0z', '#e3ad7a'),
  box(0, 42, 750, 16, 0, '#ffc83d'),
  box(0, 56, 750, 114, 0, down('#a8603c', '#84462c')),
  Array.from({ length: 10 }, (_, i) => disc(38 + i * 75, 84, 11, '#ffe9a8')),
);

/** Steps for a crowd that wants to be seen, from the back to the front. */
export const risers = (rows: number, rise: number, colour: string): Picture =>
  draw(
    750,
    rows * rise + 30,
    Array.from({ length: rows }, (_, i) => {
      const front = lighter(colour, i * 0.14);
      return [
        box(0, i * rise, 750, rise + 30, 0, front),
        box(0, i * rise, 750, 46, 0, lighter(front, 0.2)),
        [150, 300, 450, 600].map((x) => box(x - 2, i * rise + 46, 4, rise - 16, 0, darker(front, 0.12))),
      ];
    }),
  );

export const shards = (colour = '#bfe6fb'): Picture =>
  draw(
    170,
    70,
    path('M10 60L34 20L58 58z', colour),
    path('M50 66L84 6L104 62z', lighter(colour, 0.5)),
    path('M100 64L134 30L160 62z', darker(colour, 0.15)),
  );

/** Eight seats side by side, seen from the front; people sit behind their backs. */
export const seatRow = (colour: string): Picture =>
  draw(
    750,
    130,
    Array.from({ length: 8 }, (_, i) => [
      box(18 + i * 90, 0, 84, 130, [26, 26, 8, 8], darker(colour, 0.2)),
      box(24 + i * 90, 6, 72, 84, 20, colour),
      box(34 + i * 90, 14, 40, 8, 4, lighter(colour, 0.35)),
    ]),
  );
