/*
 * Draws small objects on a common square canvas, and one full-height snow road. The objects are
 * built once as constants through thing, which gives them equal size, so one can stand in for
 * another in a layout. The road is a function instead: it works out its perspective from two
 * helpers, then stacks room, trees, snow and road from back to front.
 */
import { icon } from '../icons';
import { boat, pine } from '../landscape';
import { draw, place, stand, type Picture } from '../picture';
import { room } from '../rooms';
import { box, disc, faint, inside, line, oval, path, turn, type Shape } from '../shapes';

/** What people of the south and of the north of China tease each other with. */

const SIZE = 150;
/**
 * Coordinates inside run from 0 to 150, and 75 is the middle.
 */
const thing = (...shapes: Shape[]): Picture => draw(SIZE, SIZE, ...shapes);

/**
 * The whole plant turns about its foot at y 140, so leaning moves the leaves far and the roots
 * hardly at all.
 */
const leek = (x: number, lean: number) =>
  turn(lean, x, 140, [
    line(`M${x} 70L${x - 14} 16M${x} 70L${x + 2} 8M${x} 70L${x + 16} 20`, '#3f9a4d', 9),
    line(`M${x} 74V104`, '#8fce6a', 13),
    line(`M${x} 104V132`, '#fbfff2', 13),
    line(`M${x - 4} 138l-5 8M${x} 138v9M${x + 4} 138l5 8`, '#d9c9a4', 2.5),
  ]);

export const oneLeek = thing(leek(75, 12));
/**
 * Feet stand 11 apart, from x 53 to 97, and the outer leeks lean 26 * 0.7 = 18.2 degrees outward.
 * The band comes last so that it ties over the stalks.
 */
export const manyLeeks = thing(
  [-26, -13, 0, 13, 26].map((lean, i) => leek(75 + (i - 2) * 11, lean * 0.7)),
  box(42, 92, 66, 15, 7, '#e0473a'),
);

/**
 * Highlights follow the order of the balls: index 2 is the top one, hence its higher 46. The bowl
 * is drawn after the front row and hides its lower half.
 */
export const riceBalls = thing(
  oval(75, 136, 56, 9, '#3a1f4d22'),
  disc(48, 66, 23, '#ffffff'),
  disc(102, 66, 23, '#ffffff'),
  disc(75, 56, 25, '#fff7f2'),
  [48, 102, 75].map((x, i) => oval(x - 8, i === 2 ? 46 : 58, 6, 4, '#ffe0e6')),
  oval(75, 80, 66, 17, '#ffd59a'),
  [36, 75, 113].map((x, i) => [disc(x, 76 + (i % 2) * 5, 21, '#ffffff'), oval(x - 7, 68 + (i % 2) * 5, 6, 4, '#ffe0e6')]),
  path('M8 80Q75 106 142 80Q140 136 96 138H54Q10 136 8 80z', '#ef5a5a'),
  line('M22 104Q75 126 128 104', '#ffd54a', 6),
);

export const hotWaterBottle = thing(
  box(58, 6, 34, 30, 8, '#b8323f'),
  path('M60 28h30q4 12 22 18q18 8 18 30v44q0 22 -24 22H44q-24 0 -24 -22V76q0 -22 18 -30q18 -6 22 -18z', '#f0596a'),
  [48, 75, 102].map((x) => line(`M${x} 66V122`, '#ff97a2', 7)),
);

/**
 * Pipes come first so that the ribs cover them; ribs are 20 wide and 24 apart, which leaves gaps
 * of 4.
 */
export const radiator = thing(
  line('M8 118H142M8 44H142', '#b9c3d6', 9),
  [16, 40, 64, 88, 112].map((x) => [box(x, 26, 20, 110, 10, '#e9eef7'), box(x + 12, 30, 8, 102, 5, '#c4cee0')]),
  [40, 76, 112].map((x) => line(`M${x} 18q-8 -6 0 -12`, '#ff9a5c', 5)),
);

export const frozenPear = thing(
  place(icon('pear', { recolour: {} }), 20, 14, { width: 110 }),
  faint(0.72, path('M75 30C96 30 96 54 106 74C122 102 104 126 75 126C46 126 28 102 44 74C54 54 54 30 75 30z', '#3b2a35')),
  [[20, 36], [124, 50], [116, 20]].map(([x, y]) => line(`M${x! - 9} ${y}h18M${x! - 5} ${y! - 8}l10 16M${x! + 5} ${y! - 8}l-10 16`, '#7fc4f5', 3.5)),
);

export const dragonBoat = thing(
  place(boat({ width: 138, colour: '#e0473a' }), 6, 66),
  place(icon('dragon-face'), 0, 8, { width: 66 }),
  place(icon('drum'), 74, 46, { width: 42 }),
);

/** A road through the snow that comes up to the viewer. */
export function snowRoad(): Picture {
  const horizon = 780;
  // Gives the x of a line running towards the viewer; near is 0 at the horizon and 1 at the
  // bottom. With at 0.5 it goes from 440 to 725, and with -0.5 from 310 to 25.
  const edge = (at: number, near: number) => 375 + at * (130 + 570 * near);
  const strip = (at: number, fill: string) =>
    path(`M${edge(-at, 0)} ${horizon}L${edge(-at, 1)} 1250H${edge(at, 1)}L${edge(at, 0)} ${horizon}z`, fill);
  // The same shape is both painted and used as the bounds for the dashes. The white strip of 0.55
  // drawn before it shows as a snowy edge that widens downwards.
  const road = strip(0.5, '#b9c6de');
  return draw(
    750,
    1250,
    place(room('snow', { seed: 2, furnished: false }), 0, 0),
    stand(pine({ width: 170, colour: '#7fb5ad' }), 60, 812),
    stand(pine({ width: 130, colour: '#8fc2bb' }), 690, 796),
    stand(icon('snowman-without-snow', { size: 150 }), 74, 876),
    strip(0.55, '#ffffff'),
    inside(road, road, [0, 0.14, 0.34, 0.62].map((near, i) =>
      line(`M375 ${horizon + 470 * near}V${horizon + 470 * (near + 0.08 + i * 0.03)}`, '#ffffff', 5 + i * 4),
    )),
    [[150, 900], [610, 1000], [96, 1120], [668, 1180]].map(([x, y]) => oval(x!, y!, 70, 16, '#ffffff')),
  );
}
