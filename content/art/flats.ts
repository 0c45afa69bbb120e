/*
 * Draws a house cut open, so that the rooms show. openHouse finds the outermost edges of the given
 * flats and derives walls, roof and chimney from them, so moving one flat can move all of these.
 * Shapes are painted from back to front: field, brick, roof, and the rooms from flat last, since
 * the brick would otherwise cover them.
 */
import { colours, darker, lighter } from './palette';
import { draw, place, type Picture } from './picture';
import { box, disc, down, faint, path } from './shapes';
import { rounded } from './signs';
import { room } from './rooms';

/** A flat of the house that stands open, from the picture's left top corner. */
export interface Flat {
  x: number;
  y: number;
  width: number;
  height: number;
  wall: string;
}

const BRICK = '#e88a5f';

function flat({ x, y, width, height, wall }: Flat): string {
  // Each stripe takes 44, and the last one ends at least 12 before the right edge: a width of 300
  // gives 6, the last from 238 to 252.
  const stripes = Array.from({ length: Math.floor(width / 44) }, (_, i) => box(x + 18 + i * 44, y, 14, height - 46, 0, lighter(wall, 0.35)));
  return [
    box(x - 7, y - 7, width + 14, height + 14, 16, darker(BRICK, 0.25)),
    box(x, y, width, height, 10, wall),
    faint(0.5, stripes),
    box(x, y + height - 46, width, 46, 8, '#c98d5e'),
    box(x, y + height - 46, width, 7, 0, '#e3ad7a'),
  ].join('');
}

/** A house without its front: everybody sees how the neighbours live. */
export function openHouse(flats: readonly Flat[], time: 'day' | 'night' = 'day'): Picture {
  // Needs at least one flat, since Math.min of nothing is Infinity. The 18 leaves 11 of brick
  // beside the border of 7 that flat draws.
  const left = Math.min(...flats.map(({ x }) => x)) - 18;
  const right = Math.max(...flats.map(({ x, width }) => x + width)) + 18;
  const top = Math.min(...flats.map(({ y }) => y)) - 22;
  const bottom = Math.max(...flats.map(({ y, height }) => y + height)) + 16;
  const middle = (left + right) / 2;
  return draw(
    750,
    1250,
    place(room('field', { furnished: false, time }), 0, 0),
    faint(0.2, box(left - 6, bottom - 8, right - left + 12, 26, 13, colours.walnut)),
    box(left, top, right - left, bottom - top, 14, down(lighter(BRICK, 0.12), BRICK)),
    box(middle + 130, top - 210, 66, 150, 8, darker(BRICK, 0.18)),
    box(middle + 122, top - 220, 82, 24, 8, darker(BRICK, 0.32)),
    rounded(`M${left - 26} ${top + 8} L${left + 70} ${top - 132} H${right - 70} L${right + 26} ${top + 8} Z`, '#c5483f', 18),
    path(`M${left + 66} ${top - 120} H${right - 66} L${right - 50} ${top - 96} H${left + 50} Z`, '#d9665a'),
    faint(0.25, path(`M${left + 8} ${top - 34} H${right - 8} L${right + 8} ${top - 12} H${left - 8} Z`, '#8e2b2b')),
    disc(middle, top - 54, 30, darker(BRICK, 0.3)),
    disc(middle, top - 54, 22, '#bfe6fb'),
    flats.map(flat),
  );
}
