/*
 * Draws a pot of soup as one picture, from the stove and its fire up to the steam. Flames come
 * first and the soup last but one, so what is listed later lies over what came before.
 */
import { icon } from '../icons';
import { darker, lighter } from '../palette';
import { draw, place, type Picture } from '../picture';
import { box, disc, down, faint, line, oval, path } from '../shapes';

interface Hotpot {
  soup: `#${string}`;
  /** What swims in it. */
  with?: Picture;
  /** Tongues of fire around it. */
  flames?: number;
}

const flame = icon('fire');

/** A hot pot on its little stove. */
export function hotpot({ soup, with: topping, flames = 0 }: Hotpot) {
  return draw(
    300,
    290,
    Array.from({ length: flames }, (_, i) => {
      // Spreads the flames evenly about the middle at 150. Three stand 76.7 apart, at 73.3, 150
      // and 226.7; the floor of 3 keeps one or two from drifting wider than that.
      const x = 150 + (i - (flames - 1) / 2) * (230 / Math.max(flames, 3));
      return place(flame, x - 48, 18 + (i % 2) * 16, { width: 96 });
    }),
    box(78, 246, 144, 34, 10, '#5b5f7d'),
    [110, 150, 190].map((x) => path(`M${x - 13} 248q3 -26 13 -34q10 8 13 34Z`, '#ff9a2e')),
    line('M22 150q-22 8 -8 34M278 150q22 8 8 34', '#8a4a2c', 13),
    path('M16 140H284Q278 246 196 250H104Q22 246 16 140Z', down('#f2b45f', '#c97a34')),
    oval(150, 140, 136, 42, '#ffdf9d'),
    oval(150, 142, 122, 34, darker(soup, 0.12)),
    oval(150, 146, 118, 29, soup),
    [66, 98, 214, 238].map((x, i) => disc(x, 142 + (i % 2) * 18, 6 + (i % 3), lighter(soup, 0.35))),
    topping && [place(topping, 108, 74, { width: 84 }), oval(150, 158, 56, 12, soup)],
    faint(0.4, line('M104 40q-16 -16 0 -32M196 40q16 -16 0 -32', '#ffffff', 9)),
  );
}
