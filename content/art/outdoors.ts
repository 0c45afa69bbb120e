/*
 * Draws the places under an open sky, each as a Plan with colours, a draw function and sometimes
 * lights or a fixed time. Most of them go through one helper that paints sky, backdrop, built
 * things and then movable ones, and leaves the last out of an unfurnished scene; the others stack
 * their own layers. Within bays an x counts from the middle of a stretch from -375 to 375,
 * elsewhere from 0 to scene.width. What is put or stood is given by its middle and foot, what is
 * placed by its left and top edge.
 */
import * as home from './furniture';
import { icon, type IconName } from './icons';
import * as land from './landscape';
import { colours, darker, lighter } from './palette';
import { place, stand } from './picture';
import * as props from './props';
import { bays, ground, hills, lit, put, road, shining, sky, type Plan, type Scene, type Side } from './scene';
import { box, disc, down, faint, glow, inside, line, oval, path, type Shape } from './shapes';

// As indoors: things lie around the middle of a room's width, heights count from where the ground begins.

type Thing = Parameters<typeof put>[1];

/** Sky, what lies behind, ground, and things to leave out on request; another seed turns them around. */
function open(
  scene: Scene,
  behind: Shape,
  things: (side: Side) => readonly Thing[],
  built: (side: Side) => Shape = () => null,
): Shape {
  // Built things come first, so the movable ones stand in front of them. Without furniture the
  // things callback isn't even called, but built still is; whatever a place can't do without
  // belongs there. Multiplying an x by side mirrors it: a tree at side * -350 stands at -350 for 1
  // and at 350 for -1.
  const arranged = bays(scene, (side) => {
    return [built(side), scene.furnished && put(scene.seam, ...things(side))];
  });
  // The sky goes first, under the rest, and stays outside lit, which gets the backdrop and the
  // bays as one group.
  return [sky(scene), lit(scene, behind, arranged)];
}

/** Small things all over the ground, further down larger, and none where figures stand or an unfurnished scene has its own. */
function strewn({ seam, width, chance, furnished }: Scene, count: number, picture: () => ReturnType<typeof icon>): Shape {
  // The count is meant for 750 units of width, so 9 becomes 18 in a scene 1500 wide. The width is
  // cut into that many equal slots and a thing keeps between 0.1 and 0.9 of its own, so that they
  // don't clump. Odd ones lie 30 to 90 below the seam at 0.65 to 0.75 of their size, even ones 380
  // to 450 below at about 1.23 to 1.35; the band between stays free. A total of 0 gives an empty
  // list and the division is not reached.
  const total = Math.round((count * width) / 750);
  return Array.from({ length: total }, (_, i) => {
    const isFar = i % 2 === 1;
    const below = isFar ? chance.between(30, 90) : chance.between(380, 450);
    const thing = picture();
    return (isFar || furnished) && stand(thing, ((i + chance.between(0.1, 0.9)) * width) / total, seam + below, {
      width: thing.width * (0.6 + below / 600),
    });
  });
}

/**
 * The grass takes its colour from the scene's own floor, a little darker or lighter, so one mix
 * serves meadows of different greens.
 */
const grassy = (scene: Scene) =>
  strewn(scene, 9, () =>
    scene.chance.pick([
      land.grass({ colour: darker(scene.floor, 0.12), width: 60 }),
      land.flowers({ width: 90 }),
      land.grass({ colour: lighter(scene.floor, 0.2), width: 70 }),
    ]),
  );

/**
 * Sizes come from arithmetic on index, bay and seed, not from scene.chance, so the same scene gets
 * the same towers. Widths stay within 110 to 159 and heights within 300 to 539: tower 3 in bay 1
 * with seed 0 is 300 + 351 % 240 = 411 high. The feet reach 10 below the seam, so the ground has
 * to be painted afterwards to cover them.
 */
const skyline = (scene: Scene, colour = '#b7d3f2') =>
  bays(scene, (_, bay) =>
    [-330, -210, -100, 20, 130, 250, 350].map((x, i) =>
      stand(
        land.tower({
          width: 110 + ((i * 37) % 50),
          height: 300 + ((i * 97 + bay * 60 + scene.seed * 41) % 240),
          colour: i % 2 ? colour : lighter(colour, 0.3),
          seed: i,
          lit: scene.time === 'night',
        }),
        x,
        scene.seam + 10,
      ),
    ),
  );

/** Stones, planks or paving across the picture. */
const paving = ({ width, seam, height }: Scene, top: number, bottom: number, colour: string): Shape => [
  box(0, seam + top, width, Math.min(bottom, height - seam) - top, 0, colour),
  box(0, seam + top, width, 8, 0, lighter(colour, 0.4)),
  Array.from({ length: Math.ceil(width / 94) + 1 }, (_, i) =>
    line(
      `M${width / 2 + (i - width / 188) * 94} ${seam + top + 10} L${width / 2 + (i - width / 188) * 110} ${seam + bottom}`,
      darker(colour, 0.08),
      3,
    ),
  ),
  line(`M0 ${seam + (top + bottom) / 2} H${width}`, darker(colour, 0.08), 3),
];

/**
 * The three rows lie 142.5, 95 and about 42 above the seam, with each row 80 further right than
 * the one before so the crests don't line up. A caller whose water lies lower passes a scene with
 * a lowered seam, as the riverside does.
 */
const waves = ({ width, seam }: Scene, colour: string) =>
  [0.25, 0.5, 0.78].map((at, row) =>
    Array.from({ length: Math.ceil(width / 210) }, (_, i) =>
      line(`M${i * 210 + row * 80} ${seam - 190 + at * 190} q20 -9 40 0 t40 0`, colour, 6),
    ),
  );

/** A stall with an awning and three dishes. */
function stall({ seam }: Scene, x: number, colour: string, dishes: readonly IconName[]): Shape {
  // Paints from back to front: posts, glow, counter, dishes, awning. The counter's foot is at 40
  // below the seam and it is 160 high, so its top lies 120 above; the dishes stand at 112 above
  // and seem to rest on it. They are spaced for three, at -92, 0 and 92; a fourth at 184 would
  // miss the counter, which ends at 155. Seven awning strips of 47 make 329, and the beam of 340,
  // painted last, hides their upper ends.
  return [
    [x - 144, x + 132].map((at) => box(at, seam - 230, 12, 250, 4, colours.walnut)),
    shining(x, seam - 130, 190),
    stand(home.counter({ width: 310, height: 160, colour, top: '#fff0cf' }), x, seam + 40),
    dishes.map((dish, i) => stand(icon(dish, { size: 76 }), x - 92 + i * 92, seam - 112)),
    [0, 1, 2, 3, 4, 5, 6].map((i) =>
      path(`M${x - 164 + i * 47} ${seam - 290} h47 v66 q0 23.5 -23.5 23.5 t-23.5 -23.5 Z`, i % 2 ? '#fff6e4' : colour),
    ),
    box(x - 170, seam - 300, 340, 20, 8, darker(colour)),
  ];
}

/**
 * The satisfies clause checks the entries against Plan yet keeps their exact keys for whoever
 * looks a place up. The colour called wall serves as whatever stands behind: a shop front in the
 * street, towers at the crossing, hills in the park, masonry at the city gate. Changing one
 * therefore recolours scenery, not just a backdrop.
 */
export const outdoors = {
  street: {
    wall: '#f7c98a',
    floor: '#9ea4b8',
    accent: '#f2605d',
    // Shops, pavement, kerb and road marks are built, so they remain in an unfurnished street. The
    // shops are 330 wide around -190 and 170, which leaves a gap from -25 to 5, and the lamp
    // stands in it at -20. The pavement begins at 18 and the shops' feet are at 20, so it must
    // follow them to cover their lower edge. Its joints lean from -28 on the left to 28 on the
    // right, as if seen from the middle.
    draw: (scene) =>
      open(
        scene,
        [skyline(scene), ground(scene, false)],
        (side) => [
          [land.streetLamp({ lit: scene.time === 'night' }), side * -20, 70],
          [land.tree({ width: 190 }), side * -350, 60],
          [land.bench({ width: 200 }), side * 320, 76],
        ],
        (side) => [
          put(
            scene.seam,
            [land.shop({ width: 330, height: 500, colour: scene.wall, awning: scene.accent }), side * -190, 20],
            [land.shop({ width: 330, height: 540, colour: '#a9d4e8', awning: '#4fae8a' }), side * 170, 20],
          ),
          box(-375, scene.seam + 18, 750, 120, 0, '#d9d5df'),
          box(-375, scene.seam + 132, 750, 16, 0, '#b7b3c4'),
          Array.from({ length: 8 }, (_, i) =>
            line(`M${i * 100 - 350} ${scene.seam + 22} l${(i - 3.5) * 8} 108`, '#c6c2cf', 3),
          ),
          Array.from({ length: 4 }, (_, i) => box(i * 200 - 350, scene.seam + 300, 110, 14, 7, '#f4f1f6')),
        ],
      ),
    // Two glows fall on the shop fronts and a larger one on the lamp. They use the same side as
    // draw, so they turn with the street; if the lamp moves from -20, its glow has to move too.
    lights: (scene) =>
      bays(scene, (side) =>
        [-250, 110]
          .map((x) => shining(side * x, scene.seam - 130, 130))
          .concat(shining(side * -20, scene.seam - 360, 210)),
      ),
  },
  crossing: {
    wall: '#b7d3f2',
    floor: '#9096ac',
    // The traffic light hangs 190 above the seam and its pole is drawn among the built things,
    // behind it. The pole checks furnished itself, or it would be left standing without its light.
    // The eight stripes widen from 48 to 70 and spread away from the middle: stripe 0 runs from 18
    // to 66 at the top and from 22 to 92 at the bottom.
    draw: (scene) =>
      open(
        scene,
        [skyline(scene, scene.wall), ground(scene, false)],
        (side) => [
          [land.busStop({ width: 320 }), side * -190, 64],
          [icon('vertical-traffic-light', { size: 120 }), side * 300, -190],
        ],
        (side) => [
          box(-375, scene.seam + 6, 750, 90, 0, '#d3d0db'),
          box(-375, scene.seam + 92, 750, 14, 0, '#b3afc0'),
          scene.furnished && line(`M${side * 300} ${scene.seam - 220} V${scene.seam + 60}`, '#4c5478', 14),
          [-4, -3, -2, -1, 0, 1, 2, 3].map((i) =>
            path(`M${i * 84 + 18} ${scene.seam + 140} h48 L${i * 116 + 92} ${scene.seam + 430} h-70 Z`, '#f2f0f5'),
          ),
        ],
      ),
    // Placed outside bays, so a wide scene also gets a single glow, in its middle.
    lights: (scene) => shining(scene.middle, scene.seam - 100, 260),
  },
  lanes: {
    wall: '#b7d3f2',
    floor: '#9bd274',
    // Has no movable things at all: the road is built and looks the same with or without
    // furniture, and side isn't used.
    draw: (scene) =>
      open(
        scene,
        [skyline(scene, scene.wall), hills(scene, scene.seam - 60, scene.seam + 10, '#a6d7a0'), ground(scene)],
        () => [],
        () => {
          // Turns a position across the road into its x at the horizon and at the bottom edge. The
          // road is 130 wide far away and 700 near, so 0.5 gives 65 and 350.
          const edge = (at: number) => [at * 130, at * 700] as const;
          // Fills the ground between two such positions, from the seam down to the bottom of the
          // picture. Calls sharing a position share an edge exactly.
          const strip = (from: number, to: number, fill: string) =>
            path(
              `M${edge(from)[0]} ${scene.seam} L${edge(from)[1]} ${scene.height} H${edge(to)[1]} L${edge(to)[0]} ${scene.seam} Z`,
              fill,
            );
          // The white strip reaches 0.04 further than the grey one on either side and so becomes
          // the edge line, 5.2 wide at the seam and 28 at the bottom. Borders at a sixth to either
          // side make three equal lanes. The dashes follow them with the same widths, 130 + 570 =
          // 700, over a depth of 470; the strips go down to scene.height, so dashes and lanes
          // agree when the ground is 470 deep. Dashes grow from 0.06 to 0.165 of that depth and
          // from 4 to 13 in thickness.
          return [
            strip(-0.54, 0.54, '#ffffff'),
            strip(-0.5, 0.5, '#8e95ad'),
            strip(-0.5, -1 / 6, '#989fb6'),
            strip(1 / 6, 0.5, '#989fb6'),
            [-1 / 6, 1 / 6].map((at) =>
              [0.06, 0.2, 0.4, 0.68].map((near, i) =>
                line(
                  `M${at * (130 + 570 * near)} ${scene.seam + 470 * near} L${at * (130 + 570 * (near + 0.06 + i * 0.035))} ${scene.seam + 470 * (near + 0.06 + i * 0.035)}`,
                  '#ffffff',
                  4 + i * 3,
                ),
              ),
            ),
          ];
        },
      ),
  },
  park: {
    wall: '#a6d7a0',
    floor: '#9bd274',
    // The order of the backdrop matters: towers and hills reach below the seam and the ground then
    // covers their feet, while road and grass have to lie on top of that ground.
    draw: (scene) =>
      open(
        scene,
        [
          skyline(scene),
          hills(scene, scene.seam - 90, scene.seam + 20, scene.wall),
          ground(scene),
          road(scene, '#f3dfb6', 90, 420),
          grassy(scene),
        ],
        (side) => [
          [land.tree({ width: 250 }), side * -270, 60],
          [land.tree({ width: 190, colour: '#8cc957' }), side * 300, 20],
          [land.streetLamp({ width: 100, lit: scene.time === 'night' }), side * 46, 40],
          [land.bench({ width: 250 }), side * 270, 96],
        ],
      ),
    // Shares the 46 with the lamp in draw; the two numbers belong together.
    lights: (scene) => bays(scene, (side) => shining(side * 46, scene.seam - 290, 210)),
  },
  playground: {
    wall: '#a6d7a0',
    floor: '#f2d49a',
    // The trees at the back ignore side, so they stay put when slide and wheel change places. They
    // are painted before the ground, which covers the lowest 8 of their trunks. The fence is as
    // wide as a bay and stands at 0, so it runs on from one bay to the next.
    draw: (scene) =>
      open(
        scene,
        [
          hills(scene, scene.seam - 110, scene.seam + 20, scene.wall),
          bays(scene, () =>
            [-310, -180, 190, 320].map((x, i) => stand(land.tree({ width: 150 + (i % 2) * 40 }), x, scene.seam + 8)),
          ),
          ground(scene),
        ],
        (side) => [
          [land.fence({ width: 750, height: 80 }), 0, 16],
          [icon('playground-slide', { size: 320 }), side * -170, 90],
          [icon('ferris-wheel', { size: 230 }), side * 220, 40],
        ],
      ),
  },
  village: {
    wall: '#a9d79a',
    floor: '#a6d27c',
    // The mountain is placed once for the whole scene, not once in each bay. Its left edge is
    // given, so with a width of 620 it stretches from 420 left of the middle to 200 right of it,
    // and the hills painted next cover its foot.
    draw: (scene) =>
      open(
        scene,
        [
          place(land.mountain({ width: 620 }), scene.middle - 420, scene.seam - 400),
          hills(scene, scene.seam - 120, scene.seam + 20, scene.wall),
          ground(scene),
          road(scene, '#ead2a2', 80, 460),
          grassy(scene),
        ],
        (side) => [
          [land.cottage({ width: 340 }), side * -190, 60],
          [land.tree({ width: 220 }), side * 290, 50],
          [land.well({ width: 150 }), side * 130, 76],
          [land.fence({ width: 190, height: 80 }), side * 300, 96],
        ],
      ),
  },
  farm: {
    wall: '#b9dc94',
    floor: '#c9b072',
    // The furrows grow with their distance from the seam: 120 below gives a bar 10 high, 340 below
    // one of about 28. The gaps widen too, from 56 to 90, which makes the field seem to lie flat.
    // The radius is half the height, so the ends are round. Cabbage rows thin out in an
    // unfurnished scene, where strewn keeps just the far ones.
    draw: (scene) =>
      open(
        scene,
        [
          hills(scene, scene.seam - 130, scene.seam + 20, scene.wall),
          ground(scene, false),
          [120, 176, 250, 340].map((below) =>
            box(0, scene.seam + below, scene.width, below / 12, below / 24, darker(scene.floor, 0.09)),
          ),
          strewn(scene, 10, () => icon('leafy-green', { size: 70 })),
        ],
        (side) => [
          [land.fence({ width: 750, height: 90, colour: '#e7c699' }), 0, 30],
          [land.haystack({}), side * -230, 76],
          [land.cottage({ width: 250, roof: '#c85a4a', colour: '#f3d7ae' }), side * 230, 16],
          [land.haystack({ width: 150 }), side * -80, 60],
        ],
      ),
  },
  field: {
    wall: '#9fd48c',
    floor: '#93ce6a',
    // The far hills are a paler shade of the near ones, as if seen through haze; they must come
    // first for the near ones to overlap them.
    draw: (scene) =>
      open(
        scene,
        [
          hills(scene, scene.seam - 150, scene.seam, lighter(scene.wall, 0.4), 80),
          hills(scene, scene.seam - 60, scene.seam + 30, scene.wall),
          ground(scene),
          grassy(scene),
        ],
        (side) => [
          [land.tree({ width: 260 }), side * -270, 50],
          [land.bush({ width: 170 }), side * 290, 40],
        ],
      ),
  },
  forest: {
    wall: '#6fae7c',
    floor: '#82b96a',
    // Seven faint pines form a second, distant wood and remain in an unfurnished scene, because
    // they belong to the backdrop. Every other one stands 20 higher, which breaks up the row. The
    // solid trees in front are movable things.
    draw: (scene) =>
      open(
        scene,
        [
          hills(scene, scene.seam - 300, scene.seam, '#b9dfbb', 60),
          bays(scene, () =>
            [-350, -230, -120, 0, 120, 240, 350].map((x, i) =>
              faint(0.55, stand(land.pine({ width: 190, colour: '#6fb08c' }), x, scene.seam + 6 - (i % 2) * 20)),
            ),
          ),
          ground(scene),
          grassy(scene),
        ],
        (side) => [
          [land.pine({ width: 260 }), side * -300, 30],
          [land.tree({ width: 270, colour: '#5da85a' }), side * 280, 40],
          [land.pine({ width: 210, colour: '#4fa673' }), side * -130, 10],
          [land.rock({ width: 130 }), side * 110, 50],
          [icon('brown-mushroom', { size: 60 }), side * -210, 80],
        ],
      ),
  },
  bambooGrove: {
    wall: '#a8d9a2',
    floor: '#a9cf86',
    // The pale stalks behind use the fixed seeds 20 to 25 and so repeat from bay to bay. The three
    // in front take theirs from scene.seed, with 1 and 2 added to keep them from being copies of
    // one another.
    draw: (scene) =>
      open(
        scene,
        [
          hills(scene, scene.seam - 260, scene.seam, scene.wall),
          bays(scene, () =>
            [-330, -200, -70, 60, 190, 320].map((x, i) =>
              faint(0.5, stand(land.bamboo({ height: 620, seed: i + 20 }), x, scene.seam + 10)),
            ),
          ),
          ground(scene),
          grassy(scene),
        ],
        (side) => [
          [land.bamboo({ height: 700, seed: scene.seed }), side * -300, 40],
          [land.bamboo({ height: 660, seed: scene.seed + 1 }), side * 300, 30],
          [land.bamboo({ height: 600, seed: scene.seed + 2 }), side * 170, 12],
          [land.rock({ width: 140 }), side * -170, 50],
        ],
      ),
  },
  mountain: {
    wall: '#8fa6c9',
    floor: '#b8c98e',
    // The peaks are placed in each bay, so the range goes on across a wide scene. They span -40 to
    // 600 and -450 to 270, beyond the bay's own -375 to 375, so neighbours overlap and no gap
    // opens between them. The darker peak is painted second and looks nearer.
    draw: (scene) =>
      open(
        scene,
        [
          bays(scene, () => [
            place(land.mountain({ width: 640, colour: lighter(scene.wall, 0.3) }), -40, scene.seam - 390),
            place(land.mountain({ width: 720, colour: scene.wall }), -450, scene.seam - 440),
          ]),
          hills(scene, scene.seam - 50, scene.seam + 20, '#a5c58a'),
          ground(scene),
          grassy(scene),
        ],
        (side) => [
          [land.pine({ width: 170 }), side * -310, 30],
          [land.rock({}), side * 270, 50],
          [land.pine({ width: 130 }), side * -200, 20],
        ],
      ),
  },
  snow: {
    wall: '#a9c3ea',
    floor: '#eef5ff',
    // A scene 750 wide gets 54 flakes, spread over the full height. They come after the ground, or
    // those below the seam would vanish under it, and before the pines and the snowman, which
    // therefore stand in front of the snowfall.
    draw: (scene) =>
      open(
        scene,
        [
          bays(scene, () => place(land.mountain({ width: 700, colour: scene.wall }), -330, scene.seam - 420)),
          hills(scene, scene.seam - 80, scene.seam + 20, '#dbe8fb'),
          ground(scene),
          Array.from({ length: Math.round(scene.width / 14) }, () =>
            faint(
              0.85,
              disc(
                scene.chance.between(0, scene.width),
                scene.chance.between(0, scene.height),
                scene.chance.between(3, 8),
                '#ffffff',
              ),
            ),
          ),
        ],
        (side) => [
          [land.pine({ width: 210, colour: '#7fb5ad' }), side * -290, 40],
          [land.pine({ width: 160, colour: '#8fc2bb' }), side * 310, 20],
          [icon('snowman-without-snow', { size: 170 }), side * 190, 80],
        ],
      ),
  },
  desert: {
    wall: '#f3c583',
    floor: '#f6d595',
    // The same cactus serves twice: the one of 130 has its foot at 24, closer to the seam than the
    // one of 230 at 50, and so it looks further away.
    draw: (scene) =>
      open(
        scene,
        [
          hills(scene, scene.seam - 150, scene.seam, lighter(scene.wall, 0.3), 70),
          hills(scene, scene.seam - 70, scene.seam + 20, scene.wall, 50),
          ground(scene),
        ],
        (side) => [
          [icon('cactus', { size: 230 }), side * -270, 50],
          [icon('cactus', { size: 130 }), side * 310, 24],
          [land.rock({ width: 140, colour: '#d9a679' }), side * 190, 46],
        ],
      ),
  },
  beach: {
    wall: '#55bfe0',
    floor: '#fbe2ad',
    // The surf is one wavy outline drawn twice, first white and then in water colour 16 higher, so
    // an even strip of foam is left. Both copies must keep the same curve, and the second has the
    // colour at the bottom of the sea's gradient so that no border shows. They follow the ground
    // because their waves reach down over the sand. A wave is 250 long, and rounding the number up
    // carries the edge across the full width.
    draw: (scene) =>
      open(
        scene,
        [
          box(0, scene.seam - 190, scene.width, 240, 0, down('#3fa9dc', '#8fe0ea')),
          waves(scene, '#ffffff66'),
          ground(scene, false),
          path(
            `M0 ${scene.seam} ${Array.from({ length: Math.ceil(scene.width / 250) }, () => 'q62 34 125 8 t125 -4').join('')} V${scene.seam - 40} H0 Z`,
            '#ffffff',
          ),
          path(
            `M0 ${scene.seam - 16} ${Array.from({ length: Math.ceil(scene.width / 250) }, () => 'q62 34 125 8 t125 -4').join('')} V${scene.seam - 60} H0 Z`,
            '#8fe0ea',
          ),
          strewn(scene, 5, () => icon(scene.chance.pick(['spiral-shell', 'star', 'coral'] as const), { size: 44 })),
        ],
        (side) => [
          [land.palm({ width: 300 }), side * -260, 90],
          [land.sunshade({ width: 250 }), side * 220, 130],
        ],
      ),
  },
  riverside: {
    wall: '#8cc98a',
    floor: '#a4d47c',
    // The water runs from 130 above the seam to 40 below it, and the ground then covers the lower
    // part. Passing waves a seam 40 lower moves the crests into this narrower band, about 102, 55
    // and 2 above the true seam. The pale strip follows the ground to mark the bank. The boat's
    // offset of -30 puts it up on the water instead of on the grass.
    draw: (scene) =>
      open(
        scene,
        [
          hills(scene, scene.seam - 240, scene.seam, scene.wall),
          box(0, scene.seam - 130, scene.width, 170, 0, down('#6fc3e8', '#a6e2f0')),
          waves({ ...scene, seam: scene.seam + 40 }, '#ffffff59'),
          ground(scene),
          box(0, scene.seam, scene.width, 16, 8, '#d9c69a'),
          grassy(scene),
        ],
        (side) => [
          [land.boat({ width: 330 }), side * 150, -30],
          [land.tree({ width: 260, colour: '#83c05a' }), side * -290, 60],
          [land.rock({ width: 120 }), side * 320, 40],
        ],
      ),
  },
  sea: {
    wall: '#2f8fd6',
    floor: '#7fc7e0',
    // Needs no sky, so it fills the picture with a gradient and does the work of the shared helper
    // itself, including the check for furniture. The shafts of light are 110 wide at the top and
    // 220 at their lower end, lean to the left and fade to nothing. Two rows of hills become the
    // sea bed, and the bubbles, 19 in a scene 750 wide, stay above the seam.
    draw: (scene) =>
      lit(scene, [
        box(0, 0, scene.width, scene.height, 0, down('#7fdcf2', '#3aa3e0', '#2b74c4')),
        bays(scene, () =>
          [-250, -60, 170].map((x) =>
            path(`M${x} 0 h110 l-120 ${scene.seam + 120} h-220 Z`, down('#ffffff4d', '#ffffff00')),
          ),
        ),
        hills(scene, scene.seam - 60, scene.height, '#4fa0cf', 70),
        hills(scene, scene.seam + 30, scene.height, '#f0dba4', 30),
        Array.from({ length: Math.round(scene.width / 40) }, () =>
          faint(
            0.5,
            disc(
              scene.chance.between(0, scene.width),
              scene.chance.between(60, scene.seam),
              scene.chance.between(4, 14),
              '#d9f6ff',
            ),
          ),
        ),
        scene.furnished &&
          bays(scene, (side) => {
            // Grows up from 70 below the seam in two equal halves. The t command mirrors the bend
            // of the first half, so the upper one sways the other way; tall 300 gives two bends of
            // 150.
            const weed = (x: number, tall: number, colour: string) =>
              line(`M${x} ${scene.seam + 70} q-26 ${-tall / 4} 0 ${-tall / 2} t0 ${-tall / 2}`, colour, 20);
            // Weeds come first, so the rock and the coral stand in front of them. The fish have
            // negative offsets, which lift them 330 and 420 above the seam, into open water.
            return [
              weed(side * -330, 300, '#3fb08a'),
              weed(side * -290, 220, '#5cc79a'),
              weed(side * 300, 190, '#3fb08a'),
              put(
                scene.seam,
                [icon('coral', { size: 170 }), side * 240, 90],
                [land.rock({ width: 170, colour: '#7f9cc4' }), side * -230, 90],
                [icon('tropical-fish', { size: 80 }), side * 180, -330],
                [icon('fish', { size: 60 }), side * -160, -420],
              ),
            ];
          }),
      ]),
  },
  courtyard: {
    wall: '#fbf3e6',
    floor: '#d3cad0',
    // The paving's joints start 94 apart at the top and end 110 apart at the bottom, fanning out
    // from the middle of the scene. The hall's foot is at 12, where the first step begins; that
    // step widens from 220 to 260, just the width at which the second one starts. Lanterns are
    // placed by their left edge, hence the 33, half of their 66.
    draw: (scene) =>
      open(
        scene,
        [ground(scene, false), paving(scene, 0, 470, scene.floor)],
        (side) => [
          [icon('potted-plant', { size: 130 }), side * -300, 70],
          [land.tree({ width: 230, colour: '#f2a0b5' }), side * 310, 60],
        ],
        () => [
          put(
            scene.seam,
            [land.gardenWall({ height: 260, colour: scene.wall }), 0, 0],
            [land.oldHall({ width: 620, height: 520 }), 0, 12],
          ),
          path(`M-110 ${scene.seam + 12} h220 l20 30 h-260 Z`, '#bdb5c2'),
          path(`M-130 ${scene.seam + 42} h260 l20 30 h-300 Z`, '#cfc8d4'),
          [-160, 160].map((x) =>
            place(props.lantern({ width: 66, lit: scene.time === 'night' }), x - 33, scene.seam - 350),
          ),
        ],
      ),
    // Keeps the lanterns' two positions, -160 and 160, with the glow 50 below their upper edge.
    lights: (scene) => bays(scene, () => [-160, 160].map((x) => shining(x, scene.seam - 300, 170))),
  },
  garden: {
    wall: '#fbf3e6',
    floor: '#a9d283',
    // Wall, gate and path are built, so the way through stays when the plants are taken out. The
    // path starts at the wall's foot, 8 below the seam, and widens from 220 to 460 at the bottom
    // of the picture.
    draw: (scene) =>
      open(
        scene,
        [hills(scene, scene.seam - 330, scene.seam, '#a9d6a6'), ground(scene), grassy(scene)],
        (side) => [
          [land.tree({ width: 260, colour: '#f5a6bd' }), side * -290, 50],
          [land.bamboo({ height: 480, width: 150, seed: scene.seed }), side * 300, 20],
          [land.rock({ width: 170 }), side * 260, 60],
        ],
        () => [
          put(scene.seam, [land.gardenWall({ height: 320, colour: scene.wall, gate: true }), 0, 8]),
          path(`M-110 ${scene.seam + 8} H110 L230 ${scene.height} H-230 Z`, '#dcd3d6'),
        ],
      ),
  },
  oldStreet: {
    wall: '#b8493f',
    floor: '#cbbfc0',
    // The mountain is centred by taking off 310, half its width, and appears once however wide the
    // scene is. The two halls span -465 to 5 and 0 to 430, so they meet in the middle and reach
    // past the bay's ends; mirrored, they still close the street. The lanterns ignore side and
    // hang at the same four places either way.
    draw: (scene) =>
      open(
        scene,
        [
          place(land.mountain({ width: 620, colour: '#a9bdd6' }), scene.middle - 310, scene.seam - 500),
          hills(scene, scene.seam - 170, scene.seam, '#a9d0a4'),
          ground(scene, false),
          paving(scene, 0, 470, scene.floor),
        ],
        (side) => [
          [props.barrel({ width: 90 }), side * -330, 60],
          [props.crate({ width: 110 }), side * -240, 66],
          [land.signpost({ width: 130 }), side * 330, 80],
        ],
        (side) => [
          put(
            scene.seam,
            [land.oldHall({ width: 470, height: 440, colour: scene.wall, roof: '#6b7f74' }), side * -230, 12],
            [land.oldHall({ width: 430, height: 500, colour: '#8a6a4f', roof: '#5f7f8c' }), side * 215, 12],
          ),
          [-330, -130, 130, 300].map((x) =>
            place(props.lantern({ width: 60, lit: scene.time === 'night' }), x - 30, scene.seam - 310),
          ),
        ],
      ),
    // Repeats the four lantern positions from draw, so a lantern moved there has to be moved here
    // as well. The glow lies 45 below a lantern's upper edge.
    lights: (scene) => bays(scene, () => [-330, -130, 130, 300].map((x) => shining(x, scene.seam - 265, 150))),
  },
  cityGate: {
    wall: '#b9a9a2',
    floor: '#dcc7a6',
    // The hall stands 330 above the seam while the wall's top is at 340, so the wall, painted
    // later, hides its lowest 10 and carries it. The stones sit 90 apart, odd rows shifted by 45,
    // and the remainder test leaves some out: in row 0 stones 0, 3 and 4 appear, 1 and 2 don't.
    // Going through inside trims those that stick out past the wall. The battlements overlap the
    // wall by 12 to leave no gap. The gate's arches have radii of 120 and 100, which makes a frame
    // of 20.
    draw: (scene) =>
      open(
        scene,
        [ground(scene)],
        (side) => [
          [land.tree({ width: 190 }), side * -330, 50],
          [land.signpost({ width: 130 }), side * 270, 70],
        ],
        () => [
          put(scene.seam, [land.oldHall({ width: 520, height: 300 }), 0, -330]),
          inside(
            box(-375, scene.seam - 340, 750, 350, 0, '#fff'),
            box(-375, scene.seam - 340, 750, 350, 0, scene.wall),
            Array.from({ length: 7 }, (_, row) =>
              Array.from(
                { length: 9 },
                (_, i) =>
                  (i * 3 + row * 2) % 4 < 2 &&
                  box(
                    i * 90 - 380 - (row % 2) * 45,
                    scene.seam - 336 + row * 50,
                    84,
                    44,
                    6,
                    (i + row) % 2 ? lighter(scene.wall, 0.18) : darker(scene.wall, 0.06),
                  ),
              ),
            ),
          ),
          [-5, -4, -3, -2, -1, 0, 1, 2, 3, 4, 5].map((i) => box(i * 74 - 24, scene.seam - 384, 48, 56, 6, scene.wall)),
          box(-375, scene.seam - 344, 750, 14, 0, darker(scene.wall, 0.12)),
          path(
            `M-120 ${scene.seam + 10} V${scene.seam - 150} a120 120 0 0 1 240 0 V${scene.seam + 10} Z`,
            darker(scene.wall, 0.25),
          ),
          path(`M-100 ${scene.seam + 10} V${scene.seam - 146} a100 100 0 0 1 200 0 V${scene.seam + 10} Z`, '#8f3d34'),
          line(`M0 ${scene.seam - 240} V${scene.seam + 8}`, '#6b2c2b', 6),
          [-60, -22, 22, 60].map((x) => [0, 1, 2].map((row) => disc(x, scene.seam - 130 + row * 50, 8, colours.amber))),
        ],
      ),
  },
  market: {
    wall: '#4b4a94',
    floor: '#8d86a8',
    accent: '#ff7a5c',
    time: 'night',
    // The list of movable things is empty, because a stall is a plain shape and not an entry for
    // put; the stalls check furnished themselves. The string and its lanterns stay without them.
    // The string is at the same height at both ends, 480 above the seam, so it joins up between
    // bays, and each glow is painted just before its lantern to lie behind it.
    draw: (scene) =>
      open(
        scene,
        [skyline(scene, '#4a4f9a'), ground(scene, false)],
        () => [],
        (side) => [
          line(
            `M-375 ${scene.seam - 480} Q-180 ${scene.seam - 400} 0 ${scene.seam - 470} T375 ${scene.seam - 480}`,
            '#ffe9b0',
            4,
          ),
          [-310, -200, -90, 90, 200, 310].map((x, i) => [
            shining(x, scene.seam - 400, 110),
            place(props.lantern({ width: 62, colour: i % 2 ? '#ffb03d' : colours.red }), x - 31, scene.seam - 450),
          ]),
          scene.furnished && [
            stall(scene, side * -190, scene.accent, ['steaming-bowl', 'dumpling', 'meat-on-bone']),
            stall(scene, side * 190, '#35a88a', ['dango', 'oden', 'takeout-box']),
          ],
        ],
      ),
  },
  graveyard: {
    wall: '#6a6fae',
    floor: '#7fa08a',
    time: 'night',
    // The two veils of mist are placed at 0.3 and 0.7 of the whole scene, so a wider one gets no
    // more of them. They belong to the backdrop and lie behind the tombstones.
    draw: (scene) =>
      open(
        scene,
        [
          hills(scene, scene.seam - 130, scene.seam, '#54599c'),
          hills(scene, scene.seam - 50, scene.seam + 20, '#5f7f8f'),
          ground(scene),
          strewn(scene, 5, () => land.grass({ colour: '#668a78', width: 60 })),
          [0.3, 0.7].map((at) => faint(0.22, oval(scene.width * at, scene.seam + 60, 330, 26, '#ffffff'))),
        ],
        (side) => [
          [land.tombstone({}), side * -270, 60],
          [land.tombstone({ width: 130 }), side * 110, 20],
          [land.tombstone({ width: 150 }), side * 290, 70],
          [icon('jack-o-lantern', { size: 84 }), side * -150, 90],
        ],
      ),
  },
  schoolyard: {
    wall: '#f6c58f',
    floor: '#e58a6a',
    // The lines of the track end 130, 244 and 426 below the seam; the square of i makes the gaps
    // grow from 114 to 182 towards the viewer, and the strokes thicken from 7 to 13. The middle
    // control point is 40 higher, which lifts a curve by 20 there. The school is built and stands
    // at 0, so neither side nor a missing set of furniture changes it.
    draw: (scene) =>
      open(
        scene,
        [
          hills(scene, scene.seam - 90, scene.seam + 10, '#a6d7a0'),
          ground(scene, false),
          [0, 1, 2].map((i) =>
            line(
              `M0 ${scene.seam + 130 + i * i * 34 + i * 80} Q${scene.middle} ${scene.seam + 90 + i * i * 34 + i * 80} ${scene.width} ${scene.seam + 130 + i * i * 34 + i * 80}`,
              '#ffffffb3',
              7 + i * 3,
            ),
          ),
          box(0, scene.seam, scene.width, 50, 0, '#a9d585'),
        ],
        (side) => [
          [land.tree({ width: 170 }), side * -320, 30],
          [land.tree({ width: 170 }), side * 320, 30],
        ],
        () => stand(icon('school', { size: 560 }), 0, scene.seam + 20),
      ),
  },
  site: {
    wall: '#f2b45c',
    floor: '#d9bd93',
    // The hoarding is built and ends 14 below the seam, while the movable things have their feet
    // at 20 or lower and so stand in front of it. Sixteen stripes at steps of 48 cover the bay's
    // 750.
    draw: (scene) =>
      open(
        scene,
        [skyline(scene), ground(scene)],
        (side) => [
          [icon('building-construction', { size: 360 }), side * -170, 20],
          [icon('brick', { size: 120 }), side * 190, 70],
          [icon('construction', { size: 150 }), side * 300, 84],
          [props.barrel({ width: 100, colour: '#ff9a4a' }), side * -320, 80],
        ],
        () => [
          box(-375, scene.seam - 70, 750, 84, 0, '#6fb3d9'),
          Array.from({ length: 16 }, (_, i) => box(i * 48 - 372, scene.seam - 70, 22, 84, 0, '#84c3e4')),
        ],
      ),
  },
  rooftop: {
    wall: '#b7d3f2',
    floor: '#c4c0cf',
    // The parapet hides the feet of the towers behind it. It reaches 30 below the seam, past the
    // 24 where the paving starts, so no bare ground shows between. The dark line comes after the
    // cap and overlaps it by 2, as its shadow.
    draw: (scene) =>
      open(
        scene,
        [skyline(scene), ground(scene, false), paving(scene, 24, 470, scene.floor)],
        (side) => [
          [icon('satellite-antenna', { size: 170 }), side * -280, 40],
          [icon('potted-plant', { size: 110 }), side * 300, 60],
        ],
        () => [
          box(-375, scene.seam - 70, 750, 100, 0, '#dcd8e4'),
          box(-375, scene.seam - 84, 750, 24, 6, '#f0edf4'),
          box(-375, scene.seam - 62, 750, 8, 0, '#c3bfcf'),
        ],
      ),
  },
  cave: {
    wall: '#7d6a8f',
    floor: '#8b7a94',
    time: 'night',
    // Has no sky and doesn't use lit, so the gradient has to cover the full picture. The rows of
    // three numbers are the middle, length and half width of a stalactite: the first spans -450 to
    // -210 and ends in a tip 260 down. They start at -4, just outside the picture, so the upper
    // edge doesn't show, and neighbours overlap into one ceiling. A second, narrower shape
    // brightens the left flank.
    draw: (scene) => [
      box(0, 0, scene.width, scene.height, 0, down('#4a3d66', '#6d5c86')),
      disc(scene.middle, scene.seam - 200, 420, glow('#ffd9a066', '#ffd9a000')),
      hills(scene, scene.seam - 90, scene.height, '#7a6890', 80),
      ground(scene),
      bays(scene, () =>
        [
          [-330, 260, 120],
          [-210, 150, 90],
          [-80, 210, 80],
          [60, 120, 90],
          [190, 230, 100],
          [320, 300, 120],
        ].map(([x, long, wide]) => [
          path(
            `M${x! - wide!} -4 h${wide! * 2} Q${x! + 14} ${long! * 0.4} ${x} ${long} Q${x! - 14} ${long! * 0.4} ${x! - wide!} -4`,
            '#3b3057',
          ),
          path(
            `M${x! - wide!} -4 h${wide! * 0.8} Q${x! - 6} ${long! * 0.4} ${x} ${long} Q${x! - 14} ${long! * 0.4} ${x! - wide!} -4`,
            '#473a66',
          ),
        ]),
      ),
      scene.furnished &&
        bays(scene, (side) => {
          // Here y counts upwards from the seam, unlike the offsets given to put. It is the gem's
          // upper edge: 110 puts a gem of 64 between 110 and 46 above the seam. The glow is
          // painted first, to lie behind it.
          const gem = (x: number, y: number, colour: string) => [
            shining(x, scene.seam - y + 10, 90, colour),
            place(icon('gem-stone', { size: 64 }), x - 32, scene.seam - y),
          ];
          // The rocks go first, so a gem that overlaps one lies in front of it.
          return [
            put(
              scene.seam,
              [land.rock({ colour: '#75658c' }), side * -280, 60],
              [land.rock({ width: 150, colour: '#8a78a3' }), side * 300, 50],
            ),
            gem(side * -250, 110, '#8fe0ff'),
            gem(side * 320, 90, '#8fe0ff'),
          ];
        }),
    ],
  },
  underworld: {
    wall: '#4b2f6b',
    floor: '#6b4a86',
    accent: '#5fe0a8',
    time: 'night',
    // The hall belongs to the place itself and stays in an unfurnished scene. It is painted after
    // the glow, which forms a halo around it, and before the ground, which covers the lowest 10 of
    // it.
    draw: (scene) => [
      box(0, 0, scene.width, scene.height, 0, down('#2b1d4f', '#5a3580', '#8a4a86')),
      bays(scene, () => [
        disc(0, scene.seam - 260, 330, glow('#7fffc955', '#7fffc900')),
        put(scene.seam, [land.oldHall({ width: 600, height: 500, colour: '#5d4a9c', roof: '#3a2d63' }), 0, 10]),
      ]),
      ground(scene),
      bays(scene, (side) => {
        // A fire is layered as glow, barrel, outer flame and bright core, in that order. The two
        // stand at -310 and 310, so they have no need of side. The mist is painted after them,
        // remains without them, and does turn with side: its middles are -150 and 50, or 150 and
        // -50.
        return [
          scene.furnished &&
            [-310, 310].map((x) => [
              shining(x, scene.seam - 150, 130, scene.accent),
              put(scene.seam, [props.barrel({ width: 80, colour: '#5a4a86' }), x, 50]),
              path(
                `M${x - 34} ${scene.seam - 40} q-16 -60 14 -90 q4 24 18 30 q-6 -50 26 -84 q-4 50 20 70 q20 40 -6 74 Z`,
                scene.accent,
              ),
              path(`M${x - 14} ${scene.seam - 42} q-8 -34 14 -60 q16 26 14 60 Z`, '#d9ffe9'),
            ]),
          [0.2, 0.6].map((at, i) =>
            faint(0.2, oval(side * (at * 500 - 250), scene.seam + 70 + i * 50, 300, 30, '#b9ffe3')),
          ),
        ];
      }),
    ],
  },
  heaven: {
    wall: '#ffd9b8',
    floor: '#f3f0ff',
    // Three rows of clouds take the place of the ground and hide the foot of the hall. The middle
    // row is shifted by 115, half the step of 230, to fill the gaps in the others, and the rows
    // get wider, from 350 to 450, as they come nearer. One cloud more than the width needs keeps
    // the right end closed. The pale box then covers everything from 140 below the seam, and the
    // small clouds in the air go with the furniture.
    draw: (scene) =>
      lit(scene, [
        box(0, 0, scene.width, scene.height, 0, down('#8fd0ff', '#ffe3ec', '#fff6da')),
        bays(scene, () => [
          disc(0, scene.seam - 300, 360, glow('#fff3b0cc', '#fff3b000')),
          put(scene.seam, [land.oldHall({ width: 600, height: 500, colour: '#e0a53a', roof: '#e7b94f' }), 0, 10]),
        ]),
        ['#dfe4fb', '#ecefff', '#f8f9ff'].map((colour, row) =>
          Array.from({ length: Math.ceil(scene.width / 230) + 1 }, (_, i) =>
            stand(land.cloud({ width: 350 + row * 50, colour }), i * 230 + (row % 2) * 115, scene.seam + 60 + row * 80),
          ),
        ),
        box(0, scene.seam + 140, scene.width, scene.height, 0, down('#f8f9ff', '#dfe4fb')),
        [0.2, 0.8, 0.45].map((at, i) => oval(scene.width * at, scene.seam + 290 + i * 60, 190, 22, '#ffffff')),
        scene.furnished &&
          bays(scene, () => [place(land.cloud({ width: 200 }), -370, 160), place(land.cloud({ width: 160 }), 200, 90)]),
      ]),
  },
  sky: {
    wall: '#ffffff',
    floor: '#ffffff',
    // The sky gets the full height, since there is no ground to meet. The number of clouds follows
    // the area, so 900 by 1000 gives 10. Their left edges run from -100 to 100 short of the right
    // side, which lets clouds be cut off at both borders, and the upper 30 percent is kept free of
    // them.
    draw: (scene) => [
      sky(scene, scene.height),
      scene.furnished &&
        Array.from({ length: Math.round((scene.width * scene.height) / 90000) }, () =>
          place(
            land.cloud({ width: scene.chance.between(160, 330) }),
            scene.chance.between(-100, scene.width - 100),
            scene.chance.between(scene.height * 0.3, scene.height - 120),
          ),
        ),
    ],
  },
  space: {
    wall: '#3a3580',
    floor: '#b3a9c9',
    time: 'night',
    // Stars go down to the seam, and the curved ground is painted later, over those behind it; its
    // middle rises to 10 above the seam, its ends lie 30 below. A crater is two ovals, the paler
    // one flatter and 5 lower, which leaves a dark rim mostly along the top: a radius of 60 gives
    // 60 by 20.4 and 54 by 15.6.
    draw: (scene) => [
      box(0, 0, scene.width, scene.height, 0, down('#15143f', '#2f2a78', '#5c4aa8')),
      Array.from({ length: Math.round(scene.width / 9) }, () =>
        disc(
          scene.chance.between(0, scene.width),
          scene.chance.between(0, scene.seam),
          scene.chance.between(1.4, 4.5),
          '#fff6cf',
        ),
      ),
      scene.furnished &&
        bays(scene, (side) => {
          // These heights count from the top of the picture, not from the seam. Half the width is
          // taken off after multiplying by side; taken off before, the mirrored planet would no
          // longer be centred on -190.
          return [
            place(icon('ringed-planet', { size: 230 }), side * 190 - 115, 130),
            place(icon('globe-showing-asia-australia', { size: 150 }), side * -230 - 75, 330),
            place(icon('rocket', { size: 120 }), side * 120 - 60, 470),
          ];
        }),
      path(
        `M0 ${scene.height} V${scene.seam + 30} Q${scene.middle} ${scene.seam - 50} ${scene.width} ${scene.seam + 30} V${scene.height} Z`,
        down(lighter(scene.floor, 0.2), scene.floor),
      ),
      bays(scene, () =>
        [
          [-240, 110, 60],
          [130, 90, 40],
          [280, 220, 74],
          [-90, 300, 90],
          [-320, 360, 50],
        ].map(([x, y, r]) => [
          oval(x!, scene.seam + y!, r!, r! * 0.34, darker(scene.floor, 0.14)),
          oval(x!, scene.seam + y! + 5, r! * 0.9, r! * 0.26, darker(scene.floor, 0.06)),
        ]),
      ),
    ],
  },
} satisfies Record<string, Plan>;
