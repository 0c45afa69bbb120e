/*
 * Draws a villa front and the loose pieces used with it, a ladder and a railing. The ladder fits
 * its rungs to the height it is given, 46 apart: the default of 380 holds eight, from y 26 to 348.
 * The villa is painted from back to front over a park without furniture.
 */
import { bush } from '../landscape';
import { draw, place, stand, type Picture } from '../picture';
import { room } from '../rooms';
import { box, down, faint, line, path } from '../shapes';

const WALL = '#fbe7c8';
const STONE = '#e8d6bd';

/** Rungs up to a balcony. */
export const ladder = (height = 380): Picture =>
  draw(
    120,
    height,
    line(`M16 6V${height - 6}M104 6V${height - 6}`, '#b5764a', 13),
    Array.from({ length: Math.floor(height / 46) }, (_, i) => line(`M16 ${26 + i * 46}H104`, '#d99a63', 10)),
  );

/**
 * The white frame stands out 8 on every side, so x 60 covers 52 to 148. The crossbar lies at 45
 * percent of the height.
 */
const tallWindow = (x: number, y: number, height: number) => [
  box(x - 8, y - 8, 96, height + 16, 44, '#ffffff'),
  box(x, y, 80, height, 38, down('#bfe6fb', '#8fc9ef')),
  line(`M${x + 40} ${y + 4}V${y + height}M${x} ${y + height * 0.45}H${x + 80}`, '#ffffff', 6),
];

/** A rich family's house with a wide balcony; a garden wall runs before it. */
export function villa(): Picture {
  // Order matters here. The upper windows' frames end at 290 + 300 + 8 = 598, exactly where the
  // balcony floor begins, and the garden wall comes last so that it stands before house and bush.
  return draw(
    750,
    1250,
    place(room('park', { furnished: false, seed: 3 }), 0, 0),
    path('M0 214L375 96L750 214z', '#b8433c'),
    path('M60 214L375 118L690 214z', '#d9665a'),
    box(0, 206, 750, 780, 0, WALL),
    faint(0.5, [0, 1, 2, 3].map((i) => box(0, 232 + i * 92, 750, 5, 0, STONE))),
    [60, 250, 420, 610].map((x) => tallWindow(x, 290, 300)),
    [60, 610].map((x) => tallWindow(x, 700, 190)),
    // The balcony's floor
    box(0, 598, 750, 34, 0, '#ffffff'),
    box(0, 628, 750, 14, 0, STONE),
    [24, 700].map((x) => box(x, 640, 26, 340, 6, '#ffffff')),
    box(0, 968, 750, 130, 0, '#cfd3e0'),
    box(0, 968, 750, 10, 0, '#b4bacb'),
    stand(bush({ width: 120 }), 375, 980),
    // The garden wall
    box(0, 1106, 750, 150, 0, down('#e3a06c', '#c9824f')),
    box(0, 1092, 750, 28, 0, '#fff3df'),
  );
}

/** What keeps people on the balcony. */
export const railing: Picture = draw(
  750,
  70,
  box(0, 0, 750, 12, 0, '#ffffff'),
  Array.from({ length: 25 }, (_, i) => box(8 + i * 30, 10, 8, 60, 3, '#ffffff')),
);
