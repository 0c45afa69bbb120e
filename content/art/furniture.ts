/*
 * Draws furniture and fittings, a function for each piece, which turns a few optional wishes into
 * a Picture. A piece typically derives its shades from one base colour, lists its shapes from back
 * to front, since later ones cover earlier ones, and hands them to standing or draw with its
 * measures. Pieces of fixed proportions are drawn in a measure of their own and pass the wanted
 * width to resized; the others lay out their parts from width and height. The shelves and the
 * painting make a new dice from their seed on each call, and the order of their draws decides the
 * result.
 */
import { dice } from './dice';
import { colours, darker, lighter, mix, tones, shade } from './palette';
import { draw, place, resized, SHADOW, standing, type Picture } from './picture';
import { box, disc, down, faint, glow, inside, line, oval, path, turn, type Shape } from './shapes';

/**
 * Furniture in the measure of the level pictures, where a grown-up is 420 high. Everything that stands on the floor
 * brings its shadow, in the lowest 8 of its height.
 */
interface Look {
  /**
   * Base colour from which tones, darker and lighter derive the shades of the parts, so that one
   * value recolours edges and panels together. Details such as knobs keep colours of their own.
   */
  colour?: string;
  /**
   * For pieces that keep their shape this is only the size wanted in the end, and the numbers of
   * the drawing don't depend on it. For the others the parts are laid out from it.
   */
  width?: number;
}

/** Of these the height can be chosen too; the others keep their shape. */
interface Stretchy extends Look {
  /**
   * Parts that are counted from the bottom, or by a share of the height, move with it. Rims and
   * edges keep their thickness, so a very small value leaves no room for the panels between them.
   */
  height?: number;
}

const { white, steel, stone } = colours;
/**
 * The 40 is put behind shade as the alpha of a hex colour, about a quarter opaque, so shade has to
 * be a colour of six hex digits. The darker disc lies 2 lower and shows as a rim under the knob.
 */
const knob = (x: number, y: number, size = 6) => [disc(x, y + 2, size, `${shade}40`), disc(x, y, size, colours.amber)];

/** A front with a raised panel, as doors and drawers have. */
const front = (x: number, y: number, width: number, height: number, colour: string, corner = 10) => [
  box(x, y, width, height, corner, darker(colour, 0.13)),
  box(x, y, width, height - 4, corner, lighter(colour, 0.1)),
];

// Tables

export function table({ width = 420, height = 208, colour = colours.wood }: Stretchy = {}): Picture {
  const { light, main, dark, deep } = tones(colour);
  // The right leg starts at width - 50 because it is 28 wide and has to end 22 before the edge,
  // like the left one: 370 to 398 of 420. Both end at height - 8, where the strip for the shadow
  // begins.
  const legs = [22, width - 50].map((x) => [
    box(x, 30, 28, height - 38, [0, 0, 8, 8], main),
    box(x, 30, 10, height - 38, [0, 0, 0, 8], light),
  ]);
  // The light top lies 8 higher than the main one, so a strip of 8 stays visible as the edge of
  // the board. This pair of shifted boxes gives thickness to many pieces below.
  return standing(
    width,
    height,
    box(48, 44, width - 96, 10, 0, deep),
    legs,
    box(18, 24, width - 36, 28, 6, dark),
    box(0, 8, width, 24, 11, main),
    box(0, 0, width, 24, 11, light),
  );
}

/** A table under a cloth that hangs to the floor. */
export function clothTable({ width = 400, height = 208, colour = colours.red }: Stretchy = {}): Picture {
  const { main, dark } = tones(colour);
  // About one fold for each 60 of width: 400 gives 6. The width has to be at least 70, because
  // below that the count is 0 and the next line divides by it.
  const folds = Math.round((width - 40) / 60);
  const fold = (width - 24) / folds;
  // Each curve starts where the one before ended, so together they run from 12 to width - 12. A
  // quadratic curve comes down only half as far as its control point: 16 gives folds 8 deep, which
  // end at height - 10.
  const hem = Array.from({ length: folds }, () => `q${fold / 2} 16 ${fold} 0`).join('');
  // Creases stand only between two folds, hence one fewer than there are folds. With 6 folds of
  // about 62.7 the first is at 74.7.
  const creases = Array.from({ length: folds - 1 }, (_, i) =>
    line(`M${12 + fold * (i + 1)} 60 V${height - 30}`, dark, 7),
  );
  // The upper cloth is drawn over the lower one and its creases. Its scallops run back from right
  // to left, so their steps are negative, and they add up to width - 12 to arrive at x 6, where
  // the path began.
  return standing(
    width,
    height,
    path(`M16 18 H${width - 16} L${width - 12} ${height - 18} H12 Z M12 ${height - 18} ${hem}`, main),
    faint(0.5, creases),
    path(
      `M6 20 H${width - 6} V42 ${Array.from({ length: folds }, () => `q${-(width - 12) / folds / 2} 26 ${-(width - 12) / folds} 0`).join('')} Z`,
      lighter(colour, 0.78),
    ),
    box(0, 4, width, 28, 14, lighter(colour, 0.65)),
    box(0, 0, width, 25, 12, lighter(colour, 0.92)),
  );
}

export function roundTable({ width = 300, height = 200, colour = colours.wood }: Stretchy = {}): Picture {
  const { light, main, dark } = tones(colour);
  // Serves as the centre and also as the horizontal radius of the top, which therefore fills the
  // whole width.
  const middle = width / 2;
  // Both ovals have a radius of 26, and the upper one is centred at 26 to touch the top edge of
  // the picture. The dark one lies 6 lower and shows as the rim of the board.
  return standing(
    width,
    height,
    path(`M${middle - 15} 40 H${middle + 15} L${middle + 20} ${height - 30} H${middle - 20} Z`, main),
    path(`M${middle - 70} ${height - 10} q10 -32 70 -32 q60 0 70 32 Z`, dark),
    oval(middle, 32, middle, 26, dark),
    oval(middle, 26, middle, 26, light),
  );
}

export function desk({ width = 440, height = 216, colour = colours.wood }: Stretchy = {}): Picture {
  const { light, main, dark } = tones(colour);
  // The heights of the drawers are fixed and do not follow height. The last one ends at 192 and
  // the cabinet at height - 8, so a desk should be at least 200 high.
  const drawers = [44, 96, 148].map((y) => [front(width - 138, y, 112, 44, main, 8), knob(width - 82, y + 20)]);
  // The cabinet goes from width - 152 to width - 12, which leaves 14 on both sides of the drawers.
  // It has to come before them, or it would hide them.
  return standing(
    width,
    height,
    box(22, 30, 26, height - 38, [0, 0, 8, 8], main),
    box(48, 30, width - 200, 66, 0, dark),
    box(width - 152, 30, 140, height - 38, [0, 0, 10, 10], main),
    drawers,
    box(0, 6, width, 26, 10, dark),
    box(0, 0, width, 24, 10, light),
  );
}

export function schoolDesk({ width: size, colour = '#e3ab6a' }: Look = {}): Picture {
  // These are the measures of the drawing, so the wish for a width is renamed to size above. All
  // numbers below belong to 210 by 176, and only resized deals with the wish.
  const [width, height] = [210, 176];
  const { light, main, dark } = tones(colour);
  // One path draws the post and its foot. The foot lies at 162 and the line is 11 thick, so it
  // reaches down to 167.5, just above the last 8.
  const legs = [26, width - 26].map((x) =>
    line(`M${x} 50 V${height - 14} M${x - 12} ${height - 14} H${x + 12}`, colours.slate, 11),
  );
  return resized(
    standing(
      width,
      height,
      legs,
      box(14, 22, width - 28, 48, [0, 0, 12, 12], dark),
      box(24, 36, width - 48, 22, 6, darker(main, 0.4)),
      box(0, 6, width, 22, 10, main),
      box(0, 0, width, 20, 10, light),
    ),
    size,
  );
}

/** A counter of shops, bars, receptions and kitchens. */
export function counter({
  width = 560,
  height = 240,
  colour = '#f0a35c',
  top = '#fbf1df',
}: Stretchy & { top?: string } = {}): Picture {
  // Panels are about 150 wide, and their number is rounded: 560 gives 520 / 150, so 3. A counter
  // narrower than 115 would round to 0, which the lower limit of 1 prevents, as the next line
  // divides by it.
  const panels = Math.max(1, Math.round((width - 40) / 150));
  // What is left after margins of 20 and gaps of 14 is shared equally. For 560 that is (520 - 28)
  // / 3 = 164, with panels at 20, 198 and 376, the last one ending at 540.
  const size = (width - 40 - (panels - 1) * 14) / panels;
  // The panels end at height - 52 and the plinth starts at height - 38, which leaves the same 14
  // as between the panels.
  return standing(
    width,
    height,
    box(10, 26, width - 20, height - 34, [0, 0, 8, 8], colour),
    Array.from({ length: panels }, (_, i) => front(20 + i * (size + 14), 54, size, height - 106, colour, 14)),
    box(10, height - 38, width - 20, 30, [0, 0, 8, 8], darker(colour, 0.32)),
    box(10, 32, width - 20, 12, 0, darker(colour, 0.2)),
    box(0, 6, width, 30, 12, darker(top, 0.14)),
    box(0, 0, width, 28, 12, top),
  );
}

/** A table that one looks down on: things stand all over its top. */
export function worktop({ width = 770, height = 240, colour = '#c5342d', top = '#f2d489' }: Stretchy & { top?: string } = {}): Picture {
  const edge = lighter(top, 0.5);
  // Uses draw and not standing, so no shadow is asked for here. The front takes the lowest 68, and
  // the second edge lies across the border, 12 on the top and 6 on the front.
  return draw(
    width,
    height,
    box(0, 0, width, height, 0, colour),
    box(0, 0, width, height - 68, 0, top),
    box(0, 0, width, 12, 0, edge),
    box(0, height - 80, width, 18, 0, edge),
  );
}

// Seats and beds

/** Seen from the front. */
export function chair({
  width: size,
  colour = colours.wood,
  seat = colours.red,
}: Look & { seat?: string } = {}): Picture {
  // Fixed measures for the drawing; the wanted width arrives as size and is used only by resized.
  const [width, height] = [130, 240];
  const { light, main, dark } = tones(colour);
  // Back, rails and legs come first, because the seat has to cover the lower end of the back and
  // the upper ends of the legs. The shares 0.36 and 0.64 add up to 1, which puts both rails 40.8
  // from their side.
  return resized(
    standing(
      width,
      height,
      box(14, 0, width - 28, 130, 24, main),
      box(28, 16, width - 56, 84, 14, dark),
      [0.36, 0.64].map((at) => box(width * at - 6, 16, 12, 84, 0, main)),
      box(14, 140, 18, 92, [0, 0, 7, 7], main),
      box(width - 32, 140, 18, 92, [0, 0, 7, 7], main),
      box(4, 130, width - 8, 26, 10, dark),
      box(6, 112, width - 12, 34, 15, darker(seat, 0.2)),
      box(6, 108, width - 12, 32, 15, seat),
      faint(0.7, line('M24 10 H52', light, 6)),
    ),
    size,
  );
}

export function stool({ width: size, colour = colours.wood }: Look = {}): Picture {
  const [width, height] = [120, 150];
  const { light, main, dark } = tones(colour);
  // The bar is drawn over the slanting legs at a height of 93. There each leg is centred about 25
  // from its side and is 15 thick, so a bar that starts at 30 still touches it.
  return resized(
    standing(
      width,
      height,
      line(`M34 26 L20 ${height - 14} M${width - 34} 26 L${width - 20} ${height - 14}`, main, 15),
      line(`M30 ${height * 0.62} H${width - 30}`, dark, 11),
      box(2, 10, width - 4, 26, 13, dark),
      box(2, 2, width - 4, 26, 13, light),
    ),
    size,
  );
}

export function sofa({ width: size, colour = '#5d9df0' }: Look = {}): Picture {
  const [width, height] = [440, 240];
  const { light, main, dark, deep } = tones(colour);
  // Width of one seat cushion. 54 stay free on each side, so 440 gives 166.
  const seat = (width - 108) / 2;
  // Left edges of the two halves, 54 and 220. Back cushions, highlights and seat cushions all use
  // them and so stay in line.
  const halves = [54, 54 + seat];
  // The arms come last because they are 68 wide and the cushions start at 54: they hide the outer
  // 14 of each half, and the seat seems to sit between them.
  return resized(
    standing(
      width,
      height,
      [50, width - 72].map((x) => box(x, height - 32, 22, 24, [0, 0, 6, 6], colours.walnut)),
      box(30, 0, width - 60, height - 50, 38, dark),
      halves.map((x) => box(x + 4, 14, seat - 8, 110, 24, main)),
      halves.map((x) => faint(0.5, line(`M${x + 30} 28 H${x + seat * 0.55}`, light, 7))),
      box(30, height - 80, width - 60, 56, 14, deep),
      halves.map((x) => [box(x + 2, 112, seat - 4, 56, 20, dark), box(x + 2, 108, seat - 4, 50, 20, light)]),
      [0, width - 68].map((x) => [
        box(x, 76, 68, height - 96, 26, dark),
        box(x, 72, 68, height - 104, 28, main),
        faint(0.6, line(`M${x + 22} 86 H${x + 42}`, light, 8)),
      ]),
    ),
    size,
  );
}

export const armchair = ({ width: size, colour = '#f2a64e' }: Look = {}): Picture => {
  const [width, height] = [240, 240];
  const { light, main, dark, deep } = tones(colour);
  // Built like the sofa with a single cushion. It goes from 46 to 194 and the arms cover the outer
  // 12 on both sides, so the arms have to stay behind it in the list.
  return resized(
    standing(
      width,
      height,
      [34, width - 54].map((x) => box(x, height - 30, 20, 22, [0, 0, 6, 6], colours.walnut)),
      box(26, 0, width - 52, height - 50, 44, dark),
      box(42, 14, width - 84, 120, 30, main),
      box(26, height - 82, width - 52, 58, 14, deep),
      box(46, 116, width - 92, 54, 20, dark),
      box(46, 112, width - 92, 48, 20, light),
      [0, width - 58].map((x) => [
        box(x, 80, 58, height - 100, 26, dark),
        box(x, 76, 58, height - 108, 26, main),
        faint(0.6, line(`M${x + 20} 90 H${x + 36}`, light, 7)),
      ]),
    ),
    size,
  );
};

/** Seen from its side, the pillow on the left. */
export function bed({
  width: size,
  colour = '#6fa8ee',
  frame = colours.wood,
}: Look & { frame?: string } = {}): Picture {
  const [width, height] = [520, 250];
  const { light, main, dark } = tones(colour);
  // The frame has tones of its own, so that the colour of the blanket can change without touching
  // the wood.
  const wood = tones(frame);
  // Order is mattress, pillow, blanket, rail. The light path repeats the left outline of the
  // blanket for its turned strip, so both have to be changed together. The rail starts at 180 and
  // covers the lower hem at 184.
  return resized(
    standing(
      width,
      height,
      [26, width - 44].map((x) => box(x, height - 40, 18, 32, [0, 0, 6, 6], wood.dark)),
      box(0, 0, 40, height - 18, [20, 20, 8, 8], wood.main),
      box(0, 0, 14, height - 18, [14, 6, 0, 8], wood.light),
      box(width - 32, 82, 32, height - 100, [16, 16, 8, 8], wood.main),
      box(30, 142, width - 54, 54, 8, wood.dark),
      box(34, 100, width - 64, 62, 18, '#fdf8f0'),
      box(46, 62, 126, 62, 28, '#d9d3e6'),
      box(46, 58, 126, 58, 28, white),
      path(`M170 92 q14 -22 46 -20 H${width - 66} q34 0 34 36 V172 q0 12 -12 12 H184 q-14 0 -14 -14 Z`, main),
      path(`M170 92 q14 -22 46 -20 h26 q-22 6 -24 34 V184 H184 q-14 0 -14 -14 Z`, light),
      line(`M284 100 q50 14 96 0 M${width - 100} 120 q20 10 44 4`, dark, 6),
      box(30, 180, width - 54, 30, [0, 0, 8, 8], wood.main),
    ),
    size,
  );
}

// Cupboards

export function wardrobe({ width = 300, height = 470, colour = colours.wood }: Stretchy = {}): Picture {
  const { light, main, dark } = tones(colour);
  // The doors are measured from the middle, so both keep 16 to the outside and 8 between them:
  // with 300 they go from 16 to 146 and from 154 to 284.
  const half = width / 2;
  // The upper doors end at height - 116 and the lower fronts start at height - 106, so the gap of
  // 10 stays at each height. Only the upper doors grow with it.
  return standing(
    width,
    height,
    [20, width - 46].map((x) => box(x, height - 28, 26, 20, [0, 0, 6, 6], dark)),
    box(6, 16, width - 12, height - 40, 12, main),
    [16, half + 4].map((x) => [
      front(x, 34, half - 20, height - 150, main),
      front(x, height - 106, half - 20, 66, main),
    ]),
    knob(half - 12, height * 0.42, 7),
    knob(half + 12, height * 0.42, 7),
    box(0, 4, width, 26, 10, dark),
    box(0, 0, width, 24, 10, light),
  );
}

export function cupboard({ width = 330, height = 210, colour = colours.wood }: Stretchy = {}): Picture {
  const { light, main, dark } = tones(colour);
  // Leaves 16 on the outside and 10 between the doors: with 330 they go from 16 to 160 and from
  // 170 to 314. The knobs stand 14 from the middle, each on its own door.
  const half = width / 2;
  return standing(
    width,
    height,
    [18, width - 42].map((x) => box(x, height - 26, 24, 18, [0, 0, 6, 6], dark)),
    box(6, 14, width - 12, height - 36, 10, main),
    [16, half + 5].map((x) => front(x, 34, half - 21, height - 70, main)),
    knob(half - 14, height * 0.5),
    knob(half + 14, height * 0.5),
    box(0, 4, width, 24, 10, dark),
    box(0, 0, width, 21, 10, light),
  );
}

/**
 * Both shelves pick from this list, so a change here alters the books and the goods alike.
 */
const spines = ['#f2605d', '#f7b545', '#5db56a', '#4d9fe6', '#8d74c9', '#f08fb4', '#e9dcc3', '#42b3ad'];

/** Its books follow the seed. */
export function bookshelf({
  width = 290,
  height = 460,
  colour = colours.wood,
  seed = 1,
}: Stretchy & { seed?: number } = {}): Picture {
  const { light, main, dark, deep } = tones(colour);
  // One chance serves all rows, and they draw from it in turn. A draw that is added, removed or
  // moved therefore changes what comes after it for the same seed.
  const chance = dice(seed);
  // Rows are about 105 high, and at least one is kept so that the division below works. A height
  // of 460 gives 4 rows of 104 each.
  const rows = Math.max(1, Math.round((height - 40) / 105));
  const room = (height - 44) / rows;
  // Fills one row from left to right; y is the board on which the books stand, so each starts at y
  // minus its own height.
  const books = (y: number) => {
    const shapes: string[] = [];
    // Each row stops at a different point, up to 60 before the end, so that some boards are not
    // quite full.
    const end = width - 26 - chance.between(0, 60);
    // The loop has no step of its own: x moves on by the thickness of the book just placed. Since
    // that is at least 13, the loop comes to an end.
    for (let x = 24; x < end - 18;) {
      const thick = chance.between(13, 25);
      const tall = room * chance.between(0.52, 0.76);
      const colour = mix(chance.pick(spines), '#f3e3cf', 0.15);
      // Checked after the draws, because the thickness is known only then. The book that would
      // pass the end is left out, and its draws are used up all the same.
      if (x + thick > end) break;
      shapes.push(
        box(x, y - tall, thick - 2, tall, 4, colour),
        box(x, y - tall * 0.8, thick - 2, 5, 0, lighter(colour, 0.45)),
      );
      x += thick;
    }
    return shapes;
  };
  return standing(
    width,
    height,
    box(4, 8, width - 8, height - 20, 12, main),
    Array.from({ length: rows }, (_, i) => {
      // Upper edge of the board: 114, 218, 322 and 426 for the default height. The back panel goes
      // 90 up from there, while the tallest book takes 0.76 of 104, about 79.
      const bottom = 20 + room * (i + 1) - 10;
      return [
        box(18, bottom - room + 14, width - 36, room - 14, 6, deep),
        books(bottom),
        box(14, bottom, width - 28, 10, 0, light),
      ];
    }),
    box(0, 2, width, 20, 9, dark),
    box(0, 0, width, 18, 9, light),
  );
}

/** A shelf of a shop, full of goods that follow the seed. */
export function goodsShelf({
  width = 330,
  height = 440,
  colour = '#f4efe6',
  seed = 1,
}: Stretchy & { seed?: number } = {}): Picture {
  const chance = dice(seed);
  // Works as in the bookshelf with other margins: 440 gives 4 rows of 95.5.
  const rows = Math.max(1, Math.round((height - 50) / 100));
  const room = (height - 58) / rows;
  // Fills one row with groups. A group shares its colour, size and kind, so these are drawn once
  // before the inner loop and not for each piece.
  const goods = (y: number) => {
    const shapes: Shape[] = [];
    for (let x = 22; x < width - 50;) {
      const colour = mix(chance.pick(spines), white, 0.12);
      const [wide, tall] = [chance.between(26, 34), room * chance.between(0.45, 0.66)];
      const kind = chance.pick(['box', 'jar', 'bottle'] as const);
      const count = chance.pick([1, 2, 3]);
      // Stops a group early when the next piece would come closer than 22 to the right edge. Each
      // piece moves x on by its width and a gap of 4.
      for (let i = 0; i < count && x < width - 22 - wide; i++, x += wide + 4) {
        if (kind === 'box')
          shapes.push(
            box(x, y - tall, wide, tall, 5, colour),
            box(x + 5, y - tall * 0.7, wide - 10, tall * 0.32, 3, lighter(colour, 0.7)),
          );
        if (kind === 'jar')
          shapes.push(
            box(x, y - tall * 0.8, wide, tall * 0.8, 9, colour),
            box(x + 4, y - tall * 0.94, wide - 8, 10, 4, darker(colour, 0.25)),
            box(x, y - tall * 0.5, wide, tall * 0.24, 0, lighter(colour, 0.7)),
          );
        // The neck goes in first so that the body covers its lower end. It reaches 1.15 times
        // tall, at most about 0.76 of the row, and so stays below the board above.
        if (kind === 'bottle')
          shapes.push(
            box(x + wide * 0.32, y - tall * 1.15, wide * 0.36, tall * 0.5, 4, darker(colour, 0.15)),
            box(x + 3, y - tall * 0.78, wide - 6, tall * 0.78, 9, colour),
            box(x + 3, y - tall * 0.5, wide - 6, tall * 0.24, 0, lighter(colour, 0.7)),
          );
      }
      // Widens the gap between groups. It also moves x on when not a single piece fitted, without
      // which the outer loop would never end.
      x += 8;
    }
    return shapes;
  };
  return standing(
    width,
    height,
    box(0, 0, width, height - 8, 12, darker(colour, 0.12)),
    box(12, 14, width - 24, height - 46, 8, darker(colour, 0.24)),
    Array.from({ length: rows }, (_, i) => {
      // Boards lie at 99.5, 195, 290.5 and 386. The last one, 14 thick, ends at height - 40, just
      // above the base that starts at height - 36.
      const bottom = 16 + room * (i + 1) - 12;
      return [
        goods(bottom),
        box(6, bottom, width - 12, 14, 4, white),
        box(6, bottom + 9, width - 12, 5, 2, colours.red),
      ];
    }),
    box(0, height - 36, width, 28, [0, 0, 10, 10], colour),
  );
}

// Kitchen and bathroom

export function fridge({ width = 200, height = 430, colour = '#dfe9f2' }: Stretchy = {}): Picture {
  const { main, dark } = tones(colour);
  // Line between the two doors, 154.8 for a height of 430. Handles, shine and notes are placed
  // from it and move along; the upper handle starts 76 above it, which asks for a height of about
  // 212 or more.
  const split = height * 0.36;
  // The dark body reaches 8 lower than the main one, and this strip remains as the lower edge.
  return standing(
    width,
    height,
    box(0, 0, width, height - 8, 22, dark),
    box(0, 0, width, height - 16, 22, main),
    box(0, split, width, 7, 0, dark),
    [split - 76, split + 26].map((y) => [box(20, y + 3, 12, 54, 6, darker(main, 0.3)), box(20, y, 12, 54, 6, white)]),
    faint(0.65, path(`M${width - 50} 20 h22 q10 0 10 10 V${split - 20} Z`, white)),
    box(width - 78, split + 40, 40, 34, 5, '#ffd45c'),
    box(width - 88, split + 92, 48, 30, 5, '#f7a4bb'),
  );
}

export function stove({ width = 210, height = 240, colour = '#f3eee8' }: Stretchy = {}): Picture {
  const { main, dark } = tones(colour);
  // Hob, knobs and handle stay at fixed heights, and only the window of the oven grows. It is
  // height - 136 high, so the stove has to be clearly higher than that.
  return standing(
    width,
    height,
    box(0, 22, width, height - 30, [4, 4, 10, 10], dark),
    box(0, 22, width, height - 38, [4, 4, 12, 12], main),
    box(22, 88, width - 44, height - 136, 14, colours.plum),
    faint(0.25, path(`M40 ${height - 58} L96 96 h30 L70 ${height - 58} Z`, white)),
    line(`M40 74 H${width - 40}`, stone, 9),
    [0.2, 0.4, 0.6, 0.8].map((at) => disc(width * at, 50, 9, colours.red)),
    box(-2, 12, width + 4, 16, 6, colours.slate),
    [0.27, 0.73].map((at) => box(width * at - 36, 4, 72, 9, 4, colours.plum)),
  );
}

/** A kitchen unit with a sink and a tap. */
export function sink({ width = 300, height = 300, colour = '#8fd0b8' }: Stretchy = {}): Picture {
  // Borrows the counter with its panels and its shadow, always 240 high. The rest of the height is
  // for the tap.
  const unit = counter({ width, height: 240, colour, top: '#eef1f6' });
  // The tap comes before the unit: with a height of 300 the unit starts at 60, so the foot of the
  // tap, down to 66, disappears behind the top. The basin lies over the unit and comes last.
  return draw(
    width,
    height,
    line(`M${width / 2 + 20} 66 V28 q0 -20 -24 -20 t-24 22`, darker(steel, 0.2), 14),
    line(`M${width / 2 + 38} 56 H${width / 2 + 54}`, darker(steel, 0.2), 9),
    place(unit, 0, height - 240),
    box(width / 2 - 76, 64, 152, 14, 7, darker(steel, 0.3)),
  );
}

/** Wall cupboards of a kitchen. */
export function wallCupboards({ width = 420, height = 180, colour = '#8fd0b8' }: Stretchy = {}): Picture {
  // One door for about each 140, and never none: 420 gives 3.
  const count = Math.max(1, Math.round(width / 140));
  // Step from door to door. The front itself is 4 narrower, which makes the gap, and the last one
  // ends 10 before the right edge.
  const size = (width - 16) / count;
  // Knobs change sides from door to door: even ones have it on the right, odd ones on the left.
  // The first two therefore open from their common gap, like a pair.
  return draw(
    width,
    height,
    box(4, 12, width - 8, height - 12, 12, SHADOW),
    box(0, 0, width, height - 8, 12, darker(colour, 0.08)),
    Array.from({ length: count }, (_, i) => [
      front(10 + i * size, 10, size - 4, height - 30, colour),
      knob(10 + i * size + (i % 2 ? 16 : size - 20), height - 46),
    ]),
  );
}

export function bathtub({ width: size, colour = '#fbfcff' }: Look = {}): Picture {
  const [width, height] = [470, 230];
  const shadow = '#cfd3ea';
  // The remainders spread the bubbles without chance: heights go 62, 50, 38 and start again, while
  // radius and colour change with each one. The tub always looks the same.
  const bubbles = [0.2, 0.32, 0.42, 0.55, 0.66, 0.76, 0.84].map((at, i) =>
    disc(width * at, 62 - (i % 3) * 12, 30 + (i % 2) * 9, i % 2 ? white : '#e6f5ff'),
  );
  // The bubbles come before the tub and its rim, which hide their lower parts. In each tub path
  // the two bottom numbers have to agree: 78 + (230 - 108) is 200, and so is 230 - 30. The
  // coloured one ends 16 higher and leaves a dark underside.
  return resized(
    standing(
      width,
      height,
      [80, width - 80].map((x) =>
        path(`M${x - 22} ${height - 60} h44 q2 40 -12 50 h-20 q-14 -10 -12 -50`, colours.amber),
      ),
      bubbles,
      path(`M16 78 H${width - 16} q0 ${height - 108} -92 ${height - 108} H108 Q16 ${height - 30} 16 78`, shadow),
      path(`M16 78 H${width - 16} q0 ${height - 124} -92 ${height - 124} H108 Q16 ${height - 46} 16 78`, colour),
      faint(0.8, path(`M34 104 q8 50 60 64 q-30 -22 -34 -64 Z`, '#dfe6f7')),
      box(0, 62, width, 30, 15, shadow),
      box(0, 58, width, 28, 14, white),
    ),
    size,
  );
}

export function toilet({ width: size, colour = '#fbfcff' }: Look = {}): Picture {
  const [width, height] = [150, 236];
  const shadow = '#cfd3ea';
  // In the bowl only the right half is written out. T mirrors the control point, from 140 to 10
  // around the middle at 75, and so makes the left half equal to it. Seat and water lie over the
  // bowl and follow it in the list.
  return resized(
    standing(
      width,
      height,
      box(14, 0, width - 28, 104, 16, shadow),
      box(14, 0, width - 28, 96, 16, colour),
      box(8, 0, width - 16, 18, 9, white),
      disc(width / 2, 9, 7, steel),
      path(`M44 150 H${width - 44} q-4 40 10 ${height - 160} H34 q14 -36 10 ${-(height - 160)}`, shadow),
      path(`M10 128 H${width - 10} q0 66 ${-(width - 20) / 2} 66 T10 128`, colour),
      path(`M${width - 40} 150 q-8 36 -40 42 q48 4 60 -42 Z`, shadow),
      oval(width / 2, 124, width / 2 - 2, 24, shadow),
      oval(width / 2, 119, width / 2 - 2, 23, white),
      oval(width / 2, 120, width / 2 - 24, 13, '#bcd9f2'),
    ),
    size,
  );
}

export function washbasin({ width: size, colour = '#fbfcff' }: Look = {}): Picture {
  const [width, height] = [190, 250];
  const shadow = '#cfd3ea';
  const middle = width / 2;
  // The coloured foot covers only the left part of the dark one, which leaves a shaded side on the
  // right. The rim comes last and hides the lower end of the tap and the upper edge of the basin.
  return resized(
    standing(
      width,
      height,
      line(`M${middle} 40 V16 q0 -10 12 -10 h6 q12 0 12 14`, stone, 11),
      path(`M${middle - 26} 100 H${middle + 26} L${middle + 34} ${height - 8} H${middle - 34} Z`, shadow),
      path(`M${middle - 26} 100 H${middle + 8} L${middle + 12} ${height - 8} H${middle - 34} Z`, colour),
      path(`M8 56 H${width - 8} q-4 76 ${-(middle - 8)} 76 T8 56`, shadow),
      path(`M8 52 H${width - 8} q-4 70 ${-(middle - 8)} 70 T8 52`, colour),
      box(0, 38, width, 24, 12, shadow),
      box(0, 34, width, 23, 11, white),
    ),
    size,
  );
}

export function washingMachine({ width: size, colour = '#f4f5fb' }: Look = {}): Picture {
  const [width, height] = [200, 240];
  const middle = width / 2;
  // The water is 100 wide and the round window only 92, so inside has to cut it to the disc. In
  // its wave t mirrors the first curve: the left half rises and the right half falls.
  return resized(
    standing(
      width,
      height,
      box(0, 0, width, height - 8, 18, '#cdd1e4'),
      box(0, 0, width, height - 16, 18, colour),
      box(14, 14, 64, 26, 7, '#dfe3f0'),
      disc(width - 36, 27, 13, colours.sky),
      disc(width - 74, 27, 7, colours.amber),
      disc(middle, 132, 66, '#cdd1e4'),
      disc(middle, 130, 54, colours.plum),
      inside(
        disc(middle, 130, 46, '#fff'),
        disc(middle, 130, 46, '#8fd3ff'),
        path(`M${middle - 50} 140 q25 -22 50 0 t50 0 V190 H${middle - 50} Z`, '#4ba3ee'),
      ),
      faint(0.6, line(`M${middle - 28} 112 q8 -18 24 -20`, white, 8)),
    ),
    size,
  );
}

// On the floor and on the wall

export function plant({ width: size, colour = '#58ad55' }: Look = {}): Picture {
  const pot = '#ee9a62';
  const [width, height] = [150, 270];
  const { light, main, dark } = tones(colour);
  const middle = width / 2;
  // Point from which all leaves grow, 178 from the top. The pot is placed from it too, with its
  // rim from 8 above to 16 below, so that it hides the roots.
  const base = height - 92;
  // Draws a leaf straight up from the base, with its tip at base - long, and then turns it around
  // the base. The lower end thus stays in the pot whatever the angle.
  const leaf = (angle: number, long: number, fill: string) =>
    turn(
      angle,
      middle,
      base,
      path(
        `M${middle} ${base} C${middle - 34} ${base - long * 0.4} ${middle - 20} ${base - long * 0.9} ${middle} ${base - long} C${middle + 20} ${base - long * 0.9} ${middle + 34} ${base - long * 0.4} ${middle} ${base}`,
        fill,
      ),
    );
  // The dark outer leaves lie behind and the light one in front. It is the longest, 0.98 of 178,
  // and ends just below the upper edge.
  return resized(
    standing(
      width,
      height,
      leaf(-46, base * 0.66, dark),
      leaf(46, base * 0.66, dark),
      leaf(-24, base * 0.86, main),
      leaf(26, base * 0.84, main),
      leaf(1, base * 0.98, light),
      path(`M${middle - 42} ${base + 6} H${middle + 42} L${middle + 30} ${height - 8} H${middle - 30} Z`, pot),
      path(
        `M${middle + 6} ${base + 6} H${middle + 42} L${middle + 30} ${height - 8} H${middle + 4} Z`,
        darker(pot, 0.1),
      ),
      box(middle - 49, base - 8, 98, 24, 9, lighter(pot, 0.2)),
      box(middle - 44, base + 16, 88, 6, 0, darker(pot, 0.25)),
    ),
    size,
  );
}

export function floorLamp({ width: size, colour = '#ffc35a', lit = false }: Look & { lit?: boolean } = {}): Picture {
  const [width, height] = [130, 440];
  const middle = width / 2;
  // An unlit lamp has false in place of the glow. The glow comes first to lie behind the shade,
  // and fades to the same yellow with an alpha of 00.
  return resized(
    standing(
      width,
      height,
      lit && oval(middle, 70, middle, 70, glow('#fff1a8', '#fff1a800')),
      line(`M${middle} 90 V${height - 18}`, colours.walnut, 10),
      path(`M${middle - 40} ${height - 8} q4 -18 40 -18 t40 18 Z`, colours.walnut),
      path(`M${middle - 34} 12 q2 -10 12 -10 h44 q10 0 12 10 L${width - 6} 92 q1 10 -9 10 H15 q-10 0 -9 -10 Z`, colour),
      path(`M${middle - 34} 12 q2 -10 12 -10 h14 L${middle - 32} 102 H15 q-10 0 -9 -10 Z`, lighter(colour, 0.4)),
    ),
    size,
  );
}

export function television({ width = 330, height = 220 }: Stretchy = {}): Picture {
  // The stand comes first, and the case covers its upper 10. The shine runs over the full height
  // of the picture and is cut to the screen by inside, so its box has to match that of the screen.
  return standing(
    width,
    height,
    box(width / 2 - 70, height - 24, 140, 16, 8, colours.plum),
    box(width / 2 - 16, height - 46, 32, 30, 0, colours.plum),
    box(0, 0, width, height - 36, 16, '#352f55'),
    box(12, 12, width - 24, height - 62, 8, down('#6dbdf5', '#4a8fe0')),
    inside(
      box(12, 12, width - 24, height - 62, 8, '#fff'),
      faint(0.22, path(`M${width * 0.2} ${height} L${width * 0.56} 0 h60 L${width * 0.42} ${height} Z`, white)),
    ),
  );
}

/** A carpet that lies on the floor, in perspective. */
export function rug({ width = 560, height = 130, colour = '#f48f8f' }: Stretchy = {}): Picture {
  // Centre of the picture, and also the measure for the radii. The dark oval ends at 130 and the
  // coloured one at 126, so 4 remain as the thick edge; nothing here stands, hence draw.
  const [x, y] = [width / 2, height / 2];
  return draw(
    width,
    height,
    oval(x, y + 3, x, y - 3, darker(colour, 0.16)),
    oval(x, y - 2, x, y - 2, colour),
    oval(x, y - 2, x * 0.86, y * 0.8, lighter(colour, 0.45)),
    oval(x, y - 2, x * 0.76, y * 0.66, colour),
  );
}

type Sky = 'day' | 'evening' | 'night';
/**
 * Each sky is a pair that is spread into down as its two colours. The Record asks for a pair for
 * each name in Sky.
 */
const skies: Record<Sky, [string, string]> = {
  day: ['#8fd2ff', '#e2f5ff'],
  evening: ['#ff9e7a', '#ffe0a0'],
  night: ['#27296b', '#5a5fb3'],
};

export function window({
  width = 240,
  height = 290,
  colour = '#fffaf0',
  sky = 'day',
  curtains,
}: Stretchy & { sky?: Sky; curtains?: string } = {}): Picture {
  const shadow = darker(colour, 0.16);
  // The glass inside the frame, 208 by 238 for the default measures. The view and its outline are
  // both taken from it.
  const pane = { x: 16, y: 16, w: width - 32, h: height - 52 };
  // The view may run past the glass, as the hills and the shine do, because inside cuts it later.
  // The hills are discs whose tops lie near 0.62 of the height. At night they give way to moon and
  // stars.
  const outside = [
    box(pane.x, pane.y, pane.w, pane.h, 0, down(...skies[sky])),
    sky === 'night'
      ? [
          disc(width * 0.68, 70, 20, '#fff3b8'),
          [
            [0.25, 50],
            [0.42, 110],
            [0.8, 130],
            [0.3, 150],
          ].map(([at, y]) => disc(width * at!, y!, 3, white)),
        ]
      : [
          oval(width * 0.36, height * 0.3, 34, 14, '#ffffffcc'),
          oval(width * 0.48, height * 0.27, 26, 16, '#ffffffcc'),
          disc(width * 0.74, height * 0.62 + 90, 90, sky === 'day' ? '#a9dc93' : '#d98f74'),
        ],
    sky !== 'night' && disc(width * 0.2, height * 0.62 + 96, 100, sky === 'day' ? '#8fcf83' : '#c67a6c'),
    faint(0.28, path(`M${width * 0.1} ${height} L${width * 0.62} 0 h34 L${width * 0.3} ${height} Z`, white)),
  ];
  // Draws the left curtain and mirrors it for the right one: translate and scale turn x into width
  // - x, so an edge at 86.4 of 240 comes to 153.6. The parts are joined as text, so each has to be
  // a string and not a list.
  const drape = (flip: boolean) => {
    // The exclamation mark holds because drape is called only behind the check for curtains at the
    // end of the drawing.
    const cloth = curtains!;
    const half = path(
      `M0 0 H${width * 0.36} Q${width * 0.3} ${height * 0.5} ${width * 0.1} ${height * 0.66} L${width * 0.14} ${height - 26} H0 Z`,
      cloth,
    );
    const folds = faint(
      0.35,
      line(
        `M${width * 0.12} 14 Q${width * 0.12} ${height * 0.4} ${width * 0.04} ${height * 0.6} M${width * 0.24} 14 Q${width * 0.2} ${height * 0.4} ${width * 0.08} ${height * 0.62}`,
        darker(cloth, 0.3),
        6,
      ),
    );
    const band = box(0, height * 0.62, width * 0.14, 14, 6, lighter(cloth, 0.5));
    return flip ? `<g transform="translate(${width}) scale(-1 1)">${half}${folds}${band}</g>` : half + folds + band;
  };
  // The bars lie over the view to divide it into panes, and the sill over the lower frame.
  // Curtains and rod come last, in front of everything; without curtains nothing is drawn for
  // them.
  return draw(
    width,
    height,
    box(4, 8, width - 8, height - 18, 16, SHADOW),
    box(0, 0, width, height - 14, 16, shadow),
    box(0, 0, width, height - 20, 16, colour),
    inside(box(pane.x, pane.y, pane.w, pane.h, 8, '#fff'), outside),
    box(width / 2 - 6, 16, 12, height - 52, 0, colour),
    box(16, height * 0.42, width - 32, 11, 0, colour),
    box(-0, height - 34, width, 16, 8, white),
    box(4, height - 20, width - 8, 8, 4, shadow),
    curtains && [drape(false), drape(true), box(0, 0, width, 14, 7, colours.walnut)],
  );
}

/** A small one on the wall. */
export const locker = ({ open = false } = {}): Picture =>
  draw(
    190,
    200,
    box(0, 0, 190, 200, 14, '#a5663f'),
    box(12, 12, 166, 176, 8, open ? '#6b3f2a' : '#d39a64'),
    open ? box(12, 96, 166, 8, 0, '#a5663f') : [line('M95 16V184', '#a5663f', 6), disc(80, 100, 8, '#ffd54a'), disc(110, 100, 8, '#ffd54a')],
  );

/** Of a table, seen from the front. */
export const drawer = ({ open = false } = {}): Picture =>
  open
    ? draw(150, 60, box(0, 0, 150, 60, 8, '#8a5440'), box(8, 8, 134, 40, 6, '#5f3a2a'))
    : draw(150, 54, box(0, 0, 150, 54, 8, '#8a5440'), box(6, 6, 138, 42, 6, '#d39a64'), box(55, 20, 40, 12, 6, '#ffd54a'));

export function door({
  width = 220,
  height = 450,
  colour = '#c98653',
  open = false,
}: Stretchy & { open?: boolean } = {}): Picture {
  const { main, dark, deep } = tones(colour);
  const frame = '#fff6e8';
  // The closed door. Its panels keep 32 to the outside and 10 between them: with 220 they go from
  // 32 to 105 and from 115 to 188.
  const leaf = [
    box(16, 16, width - 32, height - 16, [8, 8, 0, 0], main),
    [32, width / 2 + 5].map((x) => [
      front(x, 38, width / 2 - 37, height * 0.36, main),
      front(x, height * 0.5, width / 2 - 37, height * 0.4, main),
    ]),
    knob(width - 36, height * 0.52, 10),
  ];
  // The open door: a dark opening, and in it the leaf turned on its left side. Its far edge is
  // shorter, from 44 to height - 20, which gives the depth, and the knob sits near that edge.
  const inner = [
    box(16, 16, width - 32, height - 16, [8, 8, 0, 0], down(deep, dark)),
    path(`M16 16 L${width * 0.4} 44 V${height - 20} L16 ${height} Z`, main),
    knob(width * 0.35, height * 0.52, 8),
  ];
  // Uses draw, since the door reaches down to the lower edge and keeps no strip for a shadow. The
  // light frame is 5 narrower, so the darker one shows on the right.
  return draw(
    width,
    height,
    box(0, 0, width, height, [16, 16, 0, 0], darker(frame, 0.12)),
    box(0, 0, width - 5, height, [16, 16, 0, 0], frame),
    open ? inner : leaf,
  );
}

export function painting({
  width = 150,
  height = 120,
  colour = colours.wood,
  seed = 1,
}: Stretchy & { seed?: number } = {}): Picture {
  const chance = dice(seed);
  // The first draw chooses three colours that belong together, so sky, hill and sun always match.
  // With as const each entry stays a triple and the three names are plain strings.
  const [sky, hill, sun] = chance.pick([
    ['#bfe6ff', '#7cc48a', '#ffd257'],
    ['#ffd9b0', '#e58a72', '#fff0b0'],
    ['#d7ccf5', '#8d86cf', '#fff0b0'],
    ['#fbe6c9', '#6dbcb4', '#f48f7a'],
  ] as const);
  const { light, main, dark } = tones(colour);
  // The view is laid out for the whole picture and cut to the inner frame later. The sun's place
  // is drawn before the hilltop, and changing that order would change the pictures of all seeds.
  const view = [
    box(0, 0, width, height, 0, sky),
    disc(width * chance.between(0.3, 0.7), height * 0.4, height * 0.13, sun),
    path(
      `M0 ${height} V${height * 0.66} L${width * 0.36} ${height * chance.between(0.35, 0.5)} L${width * 0.6} ${height * 0.7} L${width * 0.78} ${height * 0.52} L${width} ${height * 0.74} V${height} Z`,
      hill,
    ),
    path(
      `M0 ${height} V${height * 0.8} Q${width / 2} ${height * 0.64} ${width} ${height * 0.84} V${height} Z`,
      darker(hill, 0.12),
    ),
  ];
  // The picture is 6 higher than asked for, to make room for the shadow under the frame: 120
  // becomes 126.
  return draw(
    width,
    height + 6,
    box(3, 6, width - 6, height, 10, SHADOW),
    box(0, 0, width, height, 10, dark),
    box(0, 0, width, height - 4, 10, main),
    box(5, 5, width - 10, height - 14, 8, light),
    inside(box(13, 13, width - 26, height - 30, 4, '#fff'), view),
  );
}

export function wallClock({ width = 100, colour = colours.red }: Look = {}): Picture {
  // All numbers here belong to a face of 100 by 106. The marks are one box at twelve, turned
  // around the centre at 50, 50.
  const clock = draw(
    100,
    106,
    disc(50, 56, 46, SHADOW),
    disc(50, 52, 50, darker(colour)),
    disc(50, 50, 50, colour),
    disc(50, 50, 39, '#fffdf6'),
    [0, 90, 180, 270].map((angle) => turn(angle, 50, 50, box(47, 16, 6, 10, 3, stone))),
    line('M50 50 V27 M50 50 L66 58', colours.ink, 6),
    disc(50, 50, 5, colours.red),
  );
  // The new measures have to come after the spread, or those of the drawing would win. The factor
  // 1.06 keeps the proportions: a width of 150 gives a height of 159.
  return { ...clock, width, height: width * 1.06 };
}

export function blackboard({ width = 520, height = 260, colour = '#3f8a6d' }: Stretchy = {}): Picture {
  const { light, dark } = tones(colour);
  // The green part ends at height - 34 and the wood at height - 16, so chalk and sponge have the
  // lower rail to lie on. They come last because the wood would cover them.
  return draw(
    width,
    height,
    box(4, 12, width - 8, height - 12, 14, SHADOW),
    box(0, 0, width, height - 10, 14, darker(colours.wood, 0.15)),
    box(0, 0, width, height - 16, 14, colours.wood),
    box(14, 14, width - 28, height - 48, 6, colour),
    inside(
      box(14, 14, width - 28, height - 48, 6, '#fff'),
      faint(0.3, path(`M${width * 0.1} ${height} L${width * 0.4} 0 h70 L${width * 0.28} ${height} Z`, light)),
      box(14, 14, width - 28, 7, 0, dark),
    ),
    box(width * 0.6, height - 30, 44, 9, 4, white),
    box(width * 0.72, height - 30, 30, 9, 4, '#ffd98a'),
    box(width * 0.16, height - 36, 58, 16, 5, '#6f77a8'),
  );
}

/** A white board for notes, offices and rules. */
export const whiteboard = ({ width = 360, height = 220 }: Stretchy = {}): Picture =>
  draw(
    width,
    height,
    box(4, 10, width - 8, height - 10, 12, SHADOW),
    box(0, 0, width, height - 8, 12, stone),
    box(10, 10, width - 20, height - 32, 6, '#fdfdff'),
    [0.2, 0.3, 0.42].map((at, i) =>
      box(width * at, height - 22, 30, 8, 4, [colours.red, colours.blue, colours.green][i]!),
    ),
  );

/** Pieces by name, for whoever wants to choose from a list. */
export const furniture = {
  table,
  clothTable,
  roundTable,
  desk,
  schoolDesk,
  counter,
  chair,
  stool,
  sofa,
  armchair,
  bed,
  wardrobe,
  cupboard,
  bookshelf,
  goodsShelf,
  fridge,
  stove,
  sink,
  wallCupboards,
  bathtub,
  toilet,
  washbasin,
  washingMachine,
  plant,
  floorLamp,
  television,
  rug,
  window,
  door,
  painting,
  wallClock,
  blackboard,
  whiteboard,
} as const;
