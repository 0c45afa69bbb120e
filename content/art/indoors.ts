/*
 * Turns a scene into the shapes of an indoor room, one plan per room. A plan's `draw` hands
 * `furnished` the shell, the fixed parts and the loose parts; `bays` asks for the latter two with
 * a `side`, and `lit` joins them to the shell. Heights are mostly taken from `scene.seam`, so
 * furniture follows when that line moves. A plan's `lights` repeats positions from its own `draw`,
 * so the two must change together.
 */
import * as home from './furniture';
import { icon } from './icons';
import { colours, darker, lighter } from './palette';
import { place, type Picture } from './picture';
import * as props from './props';
import { bays, floor, lit, put, shining, sunbeam, wall, type Plan, type Scene, type Side } from './scene';
import { box, disc, down, faint, glow, inside, line, oval, path, type Shape } from './shapes';

// Everything lies around the middle of a room's width, from -375 to 375; heights count from where the wall meets the floor.

/** Something on the wall, its middle at that place. */
const hang = ({ seam }: Scene, picture: Picture, x: number, above: number) =>
  place(picture, x - picture.width / 2, seam - above - picture.height / 2);

/**
 * The curtains take the accent and the sky follows the time of day; rooms that want a bare window
 * call `home.window` themselves, as the kitchen does.
 */
const look = (scene: Scene, x: number, above = 400, width = 240) =>
  hang(scene, home.window({ width, sky: scene.time, curtains: scene.accent }), x, above);

/** What lies on the floor, its middle that far below the wall. */
const lay = ({ seam }: Scene, picture: Picture, x: number, below: number) =>
  place(picture, x - picture.width / 2, seam + below - picture.height / 2);

/** A table with something on it. */
const on = (seam: number, picture: Picture, x: number, above: number) =>
  place(picture, x - picture.width / 2, seam - above - picture.height);

/** Walls, floor and arrangement of an ordinary room; another seed turns it around. */
function furnished(scene: Scene, shell: Shape, built: (side: Side) => Shape, loose: (side: Side) => Shape): Shape {
  // The callbacks multiply x by `side` to turn the room around. Half a picture's width must come
  // off after that product, because `place` takes a left edge whichever way the room faces.
  const arranged = bays(scene, (side) => {
    // Fixed parts come first, so furniture lies over them. Without `scene.furnished` the second
    // entry is `false` and `loose` isn't called, so whatever must stay in an empty room, such as a
    // door, belongs in `built`.
    return [built(side), scene.furnished && loose(side)];
  });
  // The shell stays out of `bays`: it gets no `side` and counts x from the picture's left edge.
  // That is why bands in a shell start at 0 and those in an arrangement at -375.
  return lit(scene, shell, arranged);
}

const doormat = (colour: string) => home.rug({ width: 260, height: 44, colour });

/**
 * Hangs from y 0, the picture's top edge, while wall things count up from the floor.
 */
const ceilingLamp = (scene: Scene, x: number, colour: string): Shape => {
  // From a seam of 710 on, the rim stays 570 above the floor: a seam of 800 gives a cord of 180
  // and a rim at 230. With a lower ceiling the cord keeps at least 90, so a seam of 650 gives 90
  // and not 30.
  const hanging = Math.max(90, scene.seam - 620);
  // The shade's top lies 6 above the cord's end and hides it. The glow goes last, to tint the
  // shade as well as the wall.
  return [
    line(`M${x} 0 V${hanging}`, colours.slate, 6),
    path(`M${x - 62} ${hanging + 50} q4 -54 62 -56 q58 2 62 56 Z`, colour),
    oval(x, hanging + 50, 62, 10, '#fffbe0'),
    oval(x, hanging + 50, 160, 90, glow('#fff6c855', '#fff6c800')),
  ];
};

/**
 * `satisfies` checks each room against `Plan` and gives `scene` its type, yet keeps the room names
 * as exact keys, which an annotation of `Record<string, Plan>` would lose.
 */
export const indoors = {
  livingRoom: {
    wall: '#fbe3bf',
    floor: '#e0aa74',
    accent: '#f2876b',
    // The 100 stands outside the product with `side`, so the sunbeam stays left of the window:
    // -290 beside a window at -190, or 90 beside one at 190. The paintings' facing edges are at
    // 153 and 156, so widening one means moving it. The second adds 1 to the seed to get one of
    // its own.
    draw: (scene) =>
      furnished(
        scene,
        [wall(scene, 'stripes'), floor(scene, 'planks')],
        (side) => [look(scene, side * -190), sunbeam(scene, side * -190 - 100)],
        (side) => [
          lay(scene, home.rug({ width: 600, height: 150, colour: lighter(scene.accent, 0.25) }), 0, 210),
          hang(scene, home.painting({ width: 170, height: 130, seed: scene.seed }), side * 68, 430),
          hang(scene, home.painting({ width: 96, height: 110, seed: scene.seed + 1 }), side * 204, 450),
          put(
            scene.seam,
            [home.floorLamp({ lit: scene.time === 'night' }), side * 310],
            [home.plant(), side * -318, 34],
            [home.sofa({ colour: '#7fb2ea' }), side * 40, 34],
          ),
        ],
      ),
    // Repeats the floor lamp's `side * 310` and goes through `bays` as `draw` does, so the shine
    // turns with the lamp.
    lights: (scene) => bays(scene, (side) => shining(side * 310, scene.seam - 350, 230)),
  },
  bedroom: {
    wall: '#d9e4fb',
    floor: '#dcae85',
    accent: '#a78be0',
    // Painting, window and wardrobe share the wall without touching: with `side` 1 they cover -265
    // to -155, -140 to 100 and 140 to 360.
    draw: (scene) =>
      furnished(
        scene,
        [wall(scene, 'dots'), floor(scene, 'planks')],
        (side) => [look(scene, side * -20), sunbeam(scene, side * -20 - 100)],
        (side) => [
          lay(scene, home.rug({ width: 520, height: 130, colour: lighter(scene.accent, 0.3) }), side * -20, 220),
          hang(scene, home.painting({ width: 110, height: 100, seed: scene.seed }), side * -210, 450),
          put(
            scene.seam,
            [home.wardrobe({ width: 220, height: 440 }), side * 250],
            [home.bed({ colour: scene.accent }), side * -110, 40],
          ),
        ],
      ),
  },
  nursery: {
    wall: '#ffe1e8',
    floor: '#f0c48f',
    accent: '#7cc9ea',
    // The second 190 is half the bunting's width, taken off after the turn: its left edge is -380
    // with `side` 1 and 0 with -1. The teddy bear stands 60 below the wall against the bed's 34,
    // so it sits in front of the gap between bookshelf and bed.
    draw: (scene) =>
      furnished(
        scene,
        [wall(scene, 'dots', '#fffaf3'), floor(scene, 'planks')],
        (side) => [look(scene, side * 190, 400, 220), sunbeam(scene, side * 190 - 100)],
        (side) => [
          place(props.bunting({ width: 380 }), side * -190 - 190, scene.seam - 600),
          lay(scene, home.rug({ width: 560, height: 150, colour: '#ffd36b' }), 0, 220),
          put(
            scene.seam,
            [home.bookshelf({ width: 210, height: 250, seed: scene.seed }), side * -260],
            [home.bed({ width: 400, colour: scene.accent }), side * 70, 34],
            [icon('teddy-bear', { size: 110 }), side * -150, 60],
          ),
        ],
      ),
  },
  kitchen: {
    wall: '#fdf0d2',
    floor: '#f1d9b8',
    accent: '#8fd0b8',
    // The bottom row is packed end to end: fridge -365 to -185, counter -184 to -24, sink -26 to
    // 214, stove 212 to 372. Changing one width means moving its neighbours, with only 3 left
    // before the room's edge. The pot shares the stove's x.
    draw: (scene) =>
      furnished(
        scene,
        [wall(scene, 'tiles'), floor(scene, 'tiles')],
        (side) => hang(scene, home.window({ width: 190, height: 200, sky: scene.time }), side * 20, 410),
        (side) => [
          hang(scene, home.wallCupboards({ width: 200, height: 190, colour: scene.accent }), side * 240, 440),
          put(
            scene.seam,
            [home.fridge({ width: 180, height: 410 }), side * -275],
            [home.counter({ width: 160, colour: scene.accent, top: '#eef1f6' }), side * -104],
            [home.sink({ width: 240, colour: scene.accent }), side * 94],
            [home.stove({ width: 160 }), side * 292],
          ),
          on(scene.seam, icon('pot-of-food', { size: 96 }), side * 292, 206),
        ],
      ),
  },
  bathroom: {
    wall: '#c9ecf2',
    floor: '#d6e9ee',
    accent: '#ff9fb1',
    // Mirror and washbasin share `side * 150` to stay one above the other. The tub ends at 50 and
    // the basin begins at 70, so neither can grow much.
    draw: (scene) =>
      furnished(
        scene,
        [wall(scene, 'tiles', '#ffffff'), floor(scene, 'tiles')],
        (side) => hang(scene, home.window({ width: 170, height: 180, sky: scene.time }), side * -170, 470),
        (side) => [
          lay(scene, home.rug({ width: 330, height: 90, colour: scene.accent }), side * -100, 190),
          hang(scene, props.mirror({ width: 140, height: 190, colour: '#ffffff' }), side * 150, 400),
          put(
            scene.seam,
            [home.bathtub({ width: 400 }), side * -150, 44],
            [home.washbasin({ width: 160 }), side * 150],
            [home.toilet({}), side * 292, 36],
          ),
        ],
      ),
  },
  study: {
    wall: '#dfeadb',
    floor: '#c98f62',
    accent: '#6fae8a',
    // The computer's 180 has to follow the desk's height and the 30 by which the desk stands below
    // the seam. With `side` 1 the tall bookshelf ends at -135, clear of the window, which begins
    // at -50.
    draw: (scene) =>
      furnished(
        scene,
        [wall(scene, 'panels'), floor(scene, 'planks')],
        (side) => [look(scene, side * 70), sunbeam(scene, side * 70 - 100)],
        (side) => [
          lay(scene, home.rug({ width: 580, height: 140, colour: lighter(scene.accent, 0.2) }), side * 60, 210),
          put(
            scene.seam,
            [home.bookshelf({ width: 230, height: 470, seed: scene.seed }), side * -250],
            [home.desk({ width: 400 }), side * 110, 30],
            [home.plant({ width: 120 }), side * 330, 40],
          ),
          on(scene.seam, icon('desktop-computer', { size: 120 }), side * 80, 180),
        ],
      ),
  },
  classroom: {
    wall: '#e3f0dc',
    floor: '#e2b17e',
    accent: '#f5a04d',
    // The blackboard is centred, so it needs no `side`; it ends at 280 and the painting begins at
    // 293. The desk's top is 190 - 30 = 160 above the seam, and the globe's -158 lifts it there
    // with an overlap of 2, so no gap shows.
    draw: (scene) =>
      furnished(
        scene,
        [wall(scene, 'panels'), floor(scene, 'planks')],
        () => hang(scene, home.blackboard({ width: 560, height: 270 }), 0, 400),
        (side) => [
          hang(scene, home.wallClock({ width: 84 }), 0, 600),
          hang(scene, home.painting({ width: 74, height: 96, seed: scene.seed }), side * 330, 420),
          put(
            scene.seam,
            [home.desk({ width: 330, height: 190 }), side * -10, 30],
            [home.plant({ width: 120 }), side * -318, 30],
            [icon('globe-showing-asia-australia', { size: 66 }), side * 80, -158],
          ),
        ],
      ),
  },
  office: {
    wall: '#dbe7f5',
    floor: '#aebfd6',
    accent: '#5d9df0',
    // Windows of 236 at steps of 250 leave strips of 14, and the row mirrors onto itself. The
    // desks' tops are 190 - 30 = 160 above the seam; the computers stand at 156, sunk in by 4 to
    // avoid a gap.
    draw: (scene) =>
      furnished(
        scene,
        [wall(scene), floor(scene, 'slabs')],
        () => [-250, 0, 250].map((x) => hang(scene, home.window({ width: 236, height: 300, sky: scene.time }), x, 390)),
        (side) => [
          put(
            scene.seam,
            [home.desk({ width: 300, height: 190, colour: '#e8c79b' }), side * -200, 30],
            [home.desk({ width: 300, height: 190, colour: '#e8c79b' }), side * 130, 30],
            [home.plant({ width: 120 }), side * 336, 34],
          ),
          [-215, 115].map((x) => on(scene.seam, icon('desktop-computer', { size: 116 }), side * x, 156)),
        ],
      ),
  },
  bossOffice: {
    wall: '#e9d3b4',
    floor: '#9c6a4c',
    accent: '#c9503f',
    // Armchair and desk share an x, with the desk 64 below the wall against the chair's 20, so the
    // chair is behind it. The desk's top comes to 190 - 64 = 126 above the seam, and the chair has
    // to rise over that to be seen.
    draw: (scene) =>
      furnished(
        scene,
        [wall(scene, 'panels', '#8a5a40'), floor(scene, 'planks')],
        (side) => look(scene, side * -220, 410, 230),
        (side) => [
          lay(scene, home.rug({ width: 640, height: 150, colour: scene.accent }), 0, 220),
          hang(
            scene,
            home.painting({ width: 210, height: 140, colour: colours.amber, seed: scene.seed }),
            side * 50,
            450,
          ),
          put(
            scene.seam,
            [home.bookshelf({ width: 190, height: 450, colour: '#9c6244', seed: scene.seed }), side * 270],
            [home.armchair({ width: 190, colour: '#6a4a4f' }), side * -20, 20],
            [home.desk({ width: 420, height: 190, colour: '#a8663f' }), side * -20, 64],
            [home.plant({ width: 120 }), side * -330, 40],
          ),
        ],
      ),
  },
  clinic: {
    wall: '#e1ecfa',
    floor: '#d5dfec',
    accent: '#6bb7e8',
    // The door is a fixed part, so an unfurnished clinic keeps it. The stethoscope's foot at 138
    // is 22 under the desk's upper edge, 200 - 40 = 160, so it overlaps the desk.
    draw: (scene) =>
      furnished(
        scene,
        [wall(scene, 'plain', '#ffffff'), floor(scene, 'tiles')],
        (side) => put(scene.seam, [home.door({ width: 200, height: 430, colour: '#a8d3ea' }), side * -250, 0]),
        (side) => [
          hang(scene, home.whiteboard({ width: 220, height: 150 }), side * 20, 430),
          put(
            scene.seam,
            [home.goodsShelf({ width: 200, height: 390, seed: scene.seed }), side * 270],
            [home.desk({ width: 330, height: 200, colour: '#f1e4d0' }), side * 10, 40],
          ),
          on(scene.seam, icon('stethoscope', { size: 74 }), side * -70, 138),
        ],
      ),
  },
  restaurant: {
    wall: '#ffdcb8',
    floor: '#c98a62',
    accent: '#d6453f',
    // The lanterns' places mirror each other and take no `side`; 42 is half a lantern's width. The
    // tables cover -275 to -25 and 41 to 291, and the chairs' middles fall outside both, so they
    // show beside the tables that stand in front.
    draw: (scene) =>
      furnished(
        scene,
        [wall(scene, 'panels', '#b5694a'), floor(scene, 'planks')],
        (side) => [
          look(scene, side * 170, 420, 230),
          [-330, -110, 110, 330].map((x) => place(props.lantern({ width: 84, colour: scene.accent }), x - 42, 0)),
        ],
        (side) => [
          hang(scene, home.painting({ width: 150, height: 120, seed: scene.seed }), side * -150, 440),
          put(
            scene.seam,
            [home.chair({ seat: scene.accent }), side * -310, 24],
            [home.chair({ seat: scene.accent }), side * 10, 24],
            [home.chair({ seat: scene.accent }), side * 316, 24],
            [home.clothTable({ width: 250, colour: scene.accent }), side * -150, 54],
            [home.clothTable({ width: 250, colour: scene.accent }), side * 166, 54],
          ),
        ],
      ),
    // These are the lanterns' x values from `draw`. They count from the room's middle, so they go
    // through `bays` even though `side` goes unused.
    lights: (scene) => bays(scene, () => [-330, -110, 110, 330].map((x) => shining(x, 70, 150))),
  },
  cafe: {
    wall: '#d6eadf',
    floor: '#d9a878',
    accent: '#5fa98a',
    // The lamps stay at -120 and 190 whichever way the room turns, and `lights` relies on that.
    // Teapot and cake must stay within the counter, -70 to 350 with `side` 1, and their 200 has to
    // follow its height.
    draw: (scene) =>
      furnished(
        scene,
        [wall(scene, 'planks'), floor(scene, 'tiles')],
        (side) => [
          look(scene, side * -210, 420, 230),
          ceilingLamp(scene, -120, scene.accent),
          ceilingLamp(scene, 190, scene.accent),
        ],
        (side) => [
          hang(scene, home.blackboard({ width: 250, height: 190, colour: '#4b5f5a' }), side * 160, 430),
          put(
            scene.seam,
            [home.counter({ width: 420, colour: scene.accent }), side * 140, 36],
            [home.plant({ width: 120 }), side * -320, 40],
            [home.roundTable({ width: 190, height: 180 }), side * -200, 60],
          ),
          on(scene.seam, icon('teapot', { size: 80 }), side * 40, 200),
          on(scene.seam, icon('shortcake', { size: 80 }), side * 230, 200),
        ],
      ),
    // Multiplying the lamps' places by `side` in `draw` alone would leave this shine behind.
    lights: (scene) => bays(scene, () => [shining(-120, 150, 230), shining(190, 150, 230)]),
  },
  bar: {
    wall: '#5a3f7e',
    floor: '#3f3566',
    accent: '#ff6fae',
    time: 'night',
    // Each beam is a point at the ceiling and 300 wide at the bottom edge. `x * 0.1 - 150` leans
    // it inward: from -310 it lands on -181 to 119, from 310 on -119 to 181, so the two cross. The
    // shelf hangs 60 above the seam behind the counter, which reaches further to both sides.
    draw: (scene) =>
      furnished(
        scene,
        [wall(scene, 'bricks'), floor(scene, 'slabs')],
        () => [
          place(icon('mirror-ball', { size: 150 }), -75, 0),
          [-310, 310].map((x, i) =>
            path(`M${x} 0 L${x * 0.1 - 150} ${scene.height} h300 Z`, down(i ? '#6fd9ff4d' : '#ff8fd04d', '#ffffff00')),
          ),
        ],
        (side) => [
          put(
            scene.seam,
            [home.goodsShelf({ width: 420, height: 360, colour: '#7c5aa8', seed: scene.seed }), side * 100, -60],
            [home.counter({ width: 560, colour: '#8d5bb5', top: '#ffd98f' }), side * 70, 30],
            [home.stool({ colour: scene.accent, width: 92 }), side * -40, 84],
            [home.stool({ colour: scene.accent, width: 92 }), side * 180, 84],
          ),
        ],
      ),
  },
  shop: {
    wall: '#fff0c9',
    floor: '#e6e1ea',
    accent: '#ff7a5c',
    // The stripe starts 496 above the seam, inside the band that ends at 490, so no wall shows
    // between them. The shelves, 430 high, stay below both. Turning the room swaps the outer
    // shelves, told apart by their seeds, and leaves the middle one.
    draw: (scene) =>
      furnished(
        scene,
        [wall(scene), floor(scene, 'tiles')],
        () => [
          [-260, 0, 260].map((x) => [
            line(`M${x - 60} 0V36M${x + 60} 0V36`, '#b9aecb', 4),
            box(x - 84, 32, 168, 16, [8, 8, 0, 0], '#b9aecb'),
            box(x - 76, 48, 152, 12, [0, 0, 6, 6], '#fffbe6'),
          ]),
          box(-375, scene.seam - 560, 750, 70, 0, scene.accent),
          box(-375, scene.seam - 496, 750, 10, 0, darker(scene.accent)),
        ],
        (side) =>
          put(
            scene.seam,
            [home.goodsShelf({ width: 236, height: 430, seed: scene.seed }), side * -250],
            [home.goodsShelf({ width: 236, height: 430, seed: scene.seed + 1 }), 0],
            [home.goodsShelf({ width: 236, height: 430, seed: scene.seed + 2 }), side * 250],
          ),
      ),
  },
  checkout: {
    wall: '#d9f0e0',
    floor: '#e3dde6',
    accent: '#46b36b',
    // With `side` 1 the fridge ends at 65 and the counter begins at 35; standing 60 below the wall
    // puts the counter in front. As in the shop, stripe and band overlap by 6.
    draw: (scene) =>
      furnished(
        scene,
        [wall(scene), floor(scene, 'tiles')],
        () => [
          box(-375, scene.seam - 570, 750, 76, 0, scene.accent),
          box(-375, scene.seam - 500, 750, 10, 0, darker(scene.accent)),
        ],
        (side) => [
          put(
            scene.seam,
            [home.goodsShelf({ width: 240, height: 420, seed: scene.seed }), side * -240],
            [home.fridge({ width: 170, height: 400, colour: '#bfe3f5' }), side * -20],
            [home.counter({ width: 330, colour: scene.accent }), side * 200, 60],
          ),
          on(scene.seam, icon('abacus', { size: 90 }), side * 240, 176),
        ],
      ),
  },
  boutique: {
    wall: '#fbdfe9',
    floor: '#eccfb5',
    accent: '#e0719c',
    // Clothes 130 wide at steps of 94 overlap by 36. Their tops, 318 above the seam, touch the
    // rail at 320, which is 12 thick, so rail and clothes have to move together. The shoes are 66
    // high from 50 above the seam, so they stand 16 below it, in front of the rail's feet at 10.
    draw: (scene) =>
      furnished(
        scene,
        [wall(scene, 'panels'), floor(scene, 'planks')],
        (side) => [ceilingLamp(scene, side * -190, '#ffd36b'), ceilingLamp(scene, side * 190, '#ffd36b')],
        (side) => [
          lay(scene, home.rug({ width: 560, height: 130, colour: lighter(scene.accent, 0.4) }), 0, 210),
          hang(scene, props.mirror({ width: 190, height: 380 }), side * 250, 270),
          line(
            `M${side * -330} ${scene.seam + 10} V${scene.seam - 320} H${side * 70} V${scene.seam + 10}`,
            colours.amber,
            12,
          ),
          (['dress', 'coat', 'kimono', 'womans-clothes'] as const).map((name, i) =>
            place(icon(name, { size: 130 }), side * (-275 + i * 94) - 65, scene.seam - 318),
          ),
          (['high-heeled-shoe', 'handbag', 'womans-boot'] as const).map((name, i) =>
            place(icon(name, { size: 66 }), side * (-250 + i * 120) - 33, scene.seam - 50),
          ),
        ],
      ),
  },
  salon: {
    wall: '#d3eef2',
    floor: '#e9e0ea',
    accent: '#ff8a70',
    // Mirrors, seats and pole are all loose, so an empty salon is bare wall and floor. The pole is
    // 150 wide and fits between the mirrors, whose inner edges are at -85 and 85.
    draw: (scene) =>
      furnished(
        scene,
        [wall(scene, 'stripes'), floor(scene, 'tiles')],
        () => null,
        () => [
          [-190, 190].map((x) => [
            hang(scene, props.mirror({ width: 210, height: 290, colour: '#ffd36b' }), x, 390),
            put(
              scene.seam,
              [home.cupboard({ width: 240, height: 190, colour: '#f7e3cc' }), x],
              [home.armchair({ width: 170, colour: scene.accent }), x, 70],
            ),
          ]),
          place(icon('barber-pole', { size: 150 }), -75, scene.seam - 470),
        ],
      ),
  },
  bank: {
    wall: '#e7e0cf',
    floor: '#d9cbb6',
    accent: '#c0392f',
    // The counter comes after the glass to cover its lowest 30: the panes end 200 above the seam
    // and the counter's top is at 230. The gleam leans by 80 and spans `x - 60` to `x + 54`, well
    // inside a pane's 112 either way.
    draw: (scene) =>
      furnished(
        scene,
        [wall(scene, 'panels'), floor(scene, 'slabs')],
        () => [
          box(-375, scene.seam - 560, 750, 84, 0, scene.accent),
          box(-375, scene.seam - 482, 750, 10, 0, colours.amber),
          [-250, 0, 250].map((x) => [
            box(x - 112, scene.seam - 450, 224, 250, 10, '#b9d9ee'),
            faint(0.5, path(`M${x - 60} ${scene.seam - 200} l80 -250 h34 l-80 250 Z`, '#ffffff')),
          ]),
          put(scene.seam, [home.counter({ width: 750, height: 230, colour: '#b98a5e' }), 0]),
        ],
        () => [
          put(scene.seam, [props.queueRope({ width: 300 }), -190, 110], [props.queueRope({ width: 300 }), 190, 110]),
          on(scene.seam, icon('money-bag', { size: 80 }), 130, 200),
        ],
      ),
  },
  lobby: {
    wall: '#f3e1c4',
    floor: '#e7d3b8',
    accent: '#b8433c',
    // With `side` 1 the counter ends at 70 and the lift doors begin at 125; the plant stands in
    // that gap, at 60 + 30 = 90. The clocks run from -220 to -28, over the counter and clear of
    // the doors.
    draw: (scene) =>
      furnished(
        scene,
        [wall(scene, 'panels', '#c99a62'), floor(scene, 'tiles')],
        (side) => [
          put(scene.seam, [props.liftDoors({ width: 230, height: 430 }), side * 240, 0]),
          ceilingLamp(scene, side * -120, '#ffd36b'),
        ],
        (side) => [
          [0, 1, 2].map((i) =>
            hang(scene, home.wallClock({ width: 66, colour: colours.amber }), side * (-220 + i * 96), 470),
          ),
          put(
            scene.seam,
            [home.counter({ width: 420, colour: '#a8663f' }), side * -140, 30],
            [home.plant(), side * 60 + side * 30, 40],
          ),
          on(scene.seam, icon('bellhop-bell', { size: 70 }), side * -90, 178),
        ],
      ),
  },
  corridor: {
    wall: '#e9e2f2',
    floor: '#b98f86',
    accent: '#c9567a',
    // The carpet is three shapes, each laid over the last. All are about 1.94 times as wide at the
    // bottom edge as at the wall (340 to 660, 316 to 612, 208 to 404), so the stripes narrow
    // together with distance. The lamps at 122 fall in the gaps between doors, which run from 100
    // to 145.
    draw: (scene) =>
      furnished(
        scene,
        [wall(scene, 'panels'), floor(scene, 'planks')],
        () => [
          path(`M-170 ${scene.seam} H170 L330 ${scene.height} H-330 Z`, colours.amber),
          path(`M-158 ${scene.seam} H158 L306 ${scene.height} H-306 Z`, scene.accent),
          path(`M-104 ${scene.seam} H104 L202 ${scene.height} H-202 Z`, lighter(scene.accent, 0.12)),
          put(
            scene.seam,
            [home.door({ width: 200 }), -245, 0],
            [home.door({ width: 200 }), 0, 0],
            [home.door({ width: 200 }), 245, 0],
          ),
        ],
        () =>
          [-122, 122].map((x) => [
            disc(x, scene.seam - 500, 70, glow('#fff0b899', '#fff0b800')),
            path(`M${x - 20} ${scene.seam - 480} h40 l-8 -44 h-24 Z`, '#ffe08a'),
            box(x - 6, scene.seam - 480, 12, 22, 4, colours.amber),
          ]),
      ),
  },
  lift: {
    wall: '#d7dbe8',
    floor: '#a9a3b8',
    // For the upper button the triangle starts 5 below the middle and rises 12; for the lower it
    // starts 4 above and drops 12, so one points up and the other down. The 34 and the 9 come off
    // after the turn, which keeps panel and triangles centred on `side * 262`.
    draw: (scene) =>
      furnished(
        scene,
        [wall(scene), floor(scene, 'tiles')],
        (side) => [
          put(scene.seam, [props.liftDoors({ width: 400, height: 560 }), 0, 0]),
          box(side * 262 - 34, scene.seam - 330, 68, 130, 16, '#8f95b3'),
          [296, 242].map((above, i) => [
            disc(side * 262, scene.seam - above, 20, '#f4f6fb'),
            path(`M${side * 262 - 9} ${scene.seam - above + (i ? -4 : 5)} h18 l-9 ${i ? 12 : -12} Z`, colours.orange),
          ]),
        ],
        (side) => put(scene.seam, [home.plant(), side * -300, 34]),
      ),
  },
  weddingHall: {
    wall: '#ffe3ea',
    floor: '#e9c9a8',
    accent: '#f08aa8',
    // The carpet takes all the height below the seam, so it meets the bottom edge in a scene of
    // another size. The right bouquet is flipped to mirror the left one.
    draw: (scene) =>
      furnished(
        scene,
        [wall(scene, 'panels', '#ffffff'), floor(scene, 'tiles')],
        () => [
          place(
            props.redCarpet({ width: 640, height: scene.height - scene.seam, colour: '#e2566a' }),
            -320,
            scene.seam,
          ),
        ],
        () => [
          place(props.bunting({ width: 750 }), -375, 40),
          put(
            scene.seam,
            [props.weddingArch({}), 0, 20],
            [icon('bouquet', { size: 130 }), -300, 60],
            [icon('bouquet', { size: 130, flip: true }), 300, 60],
          ),
          [-290, 290].map((x) => hang(scene, props.balloons({ width: 150, colour: scene.accent }), x, 320)),
        ],
      ),
  },
  stage: {
    wall: '#5b4a9c',
    floor: '#c58a5a',
    accent: '#d63a45',
    // The glow goes between wall and floor because it reaches 150 below the seam, where the floor
    // has to cover it. It needs `scene.middle` since it belongs to the shell. The curtain is 60
    // longer than the wall is high, so it hangs over the floor.
    draw: (scene) =>
      furnished(
        scene,
        [
          wall(scene, 'plain', '#3f3573'),
          oval(scene.middle, scene.seam - 180, 330, 330, glow('#ffd9f066', '#ffd9f000')),
          floor(scene, 'planks'),
          box(0, scene.height - 60, scene.width, 60, 0, darker(scene.floor, 0.35)),
          box(0, scene.height - 64, scene.width, 14, 0, lighter(scene.floor, 0.3)),
        ],
        () => [-180, 180].map((x) => place(props.spotlight({ width: 330, height: 900 }), x - 165, 60)),
        () => place(props.stageCurtain({ colour: scene.accent, height: scene.seam + 60 }), -375, 0),
      ),
  },
  cinema: {
    wall: '#6b4a72',
    floor: '#57406b',
    accent: '#e04f5f',
    // Armchairs of 176 at steps of 188 fill the row from -370 to 370, so wider ones wouldn't fit.
    // The glow ends 150 above the seam, under the frame's lower edge at 170, and so lights the
    // wall and not the screen.
    draw: (scene) =>
      furnished(
        scene,
        [wall(scene, 'stripes', '#4f3a63'), floor(scene)],
        () => [
          box(-330, scene.seam - 560, 660, 390, 16, '#3a2d52'),
          box(-312, scene.seam - 544, 624, 356, 8, down('#f6fbff', '#cfe6fb')),
          oval(0, scene.seam - 80, 360, 70, glow('#dff0ff66', '#dff0ff00')),
        ],
        () =>
          [-282, -94, 94, 282].map((x) =>
            put(scene.seam, [home.armchair({ width: 176, colour: scene.accent }), x, 60]),
          ),
      ),
  },
  gym: {
    wall: '#cfe3f7',
    floor: '#e0b483',
    accent: '#ff7a4d',
    // The three things cover 92 to 332 on a table that runs from 85 to 335, so there is no room
    // for a fourth. The table's top is 120 - 30 = 90 above the seam, and 86 sinks them in by 4.
    draw: (scene) =>
      furnished(
        scene,
        [wall(scene, 'planks'), floor(scene, 'planks')],
        () => [
          [-250, 0, 250].map((x) => hang(scene, home.window({ width: 210, height: 150, sky: scene.time }), x, 530)),
          box(-375, scene.seam - 300, 750, 90, 0, scene.accent),
        ],
        (side) => [
          put(
            scene.seam,
            [props.lockers({ width: 280, height: 330 }), side * -220],
            [home.table({ width: 250, height: 120, colour: '#6c7190' }), side * 210, 30],
          ),
          (['boxing-glove', 'basketball', 'trophy'] as const).map((name, i) =>
            on(scene.seam, icon(name, { size: 76 }), side * (130 + i * 82), 86),
          ),
        ],
      ),
  },
  palace: {
    wall: '#f3c98a',
    floor: '#d9b78f',
    accent: '#c9382f',
    // Each step is a dark box with a lighter one over its upper part. The lower step ends 40 below
    // the seam, where the carpet begins; the same 40 comes off the carpet's height, or it would
    // run past the bottom edge. The throne's -40 stands it on the upper step, whose light part
    // lies 56 to 22 above the seam. The first drape hangs 20 lower than the second and shows as
    // its hem; both cover the pillars' tops.
    draw: (scene) =>
      furnished(
        scene,
        [wall(scene, 'panels', '#b8433c'), floor(scene, 'tiles')],
        () => [
          place(
            props.redCarpet({ width: 620, height: scene.height - scene.seam - 40, colour: scene.accent }),
            -310,
            scene.seam + 40,
          ),
          box(-290, scene.seam - 10, 580, 50, 8, '#b8a08f'),
          box(-290, scene.seam - 16, 580, 34, 8, '#ece0d0'),
          box(-240, scene.seam - 50, 480, 44, 8, '#b8a08f'),
          box(-240, scene.seam - 56, 480, 34, 8, '#f6ebdc'),
          [-320, 320].map((x) => place(props.pillar({ height: scene.seam + 30, colour: scene.accent }), x - 42, 0)),
          path(
            `M-375 0 H375 V90 Q300 150 250 90 Q190 160 125 90 Q60 160 0 90 Q-60 160 -125 90 Q-190 160 -250 90 Q-300 150 -375 90 Z`,
            '#e0a53a',
          ),
          path(
            `M-375 0 H375 V70 Q300 130 250 70 Q190 140 125 70 Q60 140 0 70 Q-60 140 -125 70 Q-190 140 -250 70 Q-300 130 -375 70 Z`,
            '#f7c95c',
          ),
        ],
        () =>
          put(
            scene.seam,
            [props.foldingScreen({ width: 470, colour: '#ffe9b8' }), 0, -50],
            [props.throne({ width: 270 }), 0, -40],
          ),
      ),
  },
  chamber: {
    wall: '#f4dfb9',
    floor: '#b5805b',
    accent: '#cf5a4f',
    // The view is held inside a disc of 124 over one of 140, which leaves a frame of 16. Its sky
    // reaches 130 either way, enough to fill the circle. Blossoms and branch add their offsets
    // after the turn, so they move with the window but aren't mirrored. `i % 3` drops the blossoms
    // by 0, 44, 88, 0 and 44.
    draw: (scene) =>
      furnished(
        scene,
        [wall(scene, 'plain', '#8a4f3a'), floor(scene, 'planks')],
        (side) => [
          [-345, 345].map((x) =>
            place(props.pillar({ width: 60, height: scene.seam + 24, colour: '#a5533f' }), x - 30, 0),
          ),
          disc(side * 150, scene.seam - 380, 140, '#8a4f3a'),
          inside(
            disc(side * 150, scene.seam - 380, 124, '#fff'),
            box(side * 150 - 130, scene.seam - 510, 260, 260, 0, down('#c9ecf5', '#fdf3d6')),
            [0, 1, 2, 3, 4].map((i) =>
              disc(side * 150 - 110 + i * 40, scene.seam - 420 + (i % 3) * 44, 22, i % 2 ? '#ffc4d3' : '#f79db5'),
            ),
            line(`M${side * 150 - 130} ${scene.seam - 300} q120 -60 200 -150`, '#7a4d3a', 12),
          ),
        ],
        (side) =>
          put(
            scene.seam,
            [props.foldingScreen({ width: 350 }), side * -170, 10],
            [home.table({ width: 300, height: 150, colour: '#a5603f' }), side * 170, 40],
          ),
      ),
  },
  temple: {
    wall: '#e8b56f',
    floor: '#bfa08a',
    accent: '#c9382f',
    // The discs share a centre 330 above the seam and go from large to small, since each covers
    // the middle of the last. The lotus reaches from 420 down to 250, so its size and top must
    // change together to keep it centred.
    draw: (scene) =>
      furnished(
        scene,
        [wall(scene, 'planks', '#8a3f35'), floor(scene, 'slabs')],
        () => [
          [-320, 320].map((x) => place(props.pillar({ height: scene.seam + 30 }), x - 42, 0)),
          disc(0, scene.seam - 330, 210, glow('#fff3b8', '#fff3b800')),
          disc(0, scene.seam - 330, 120, '#ffe08a'),
          disc(0, scene.seam - 330, 96, '#f7c95c'),
          place(icon('lotus', { size: 170 }), -85, scene.seam - 420),
        ],
        () => [
          [-190, 190].map((x) => place(props.lantern({ width: 96 }), x - 48, 0)),
          put(
            scene.seam,
            [props.altar({ width: 470 }), 0, 30],
            [icon('candle', { size: 90 }), -300, 50],
            [icon('candle', { size: 90 }), 300, 50],
          ),
          lay(scene, home.rug({ width: 240, height: 80, colour: '#f0b44a' }), 0, 180),
        ],
      ),
  },
  prison: {
    wall: '#8f93ac',
    floor: '#7d7f98',
    accent: '#6c7190',
    // The bars are 110 high against the opening's 102, so they run 4 into the frame at both ends.
    // The light leaves as wide as the opening and crosses the room: with `side` 1 the window is at
    // 150 and the light lands on -250 to 80, with -1 on -130 to 200.
    draw: (scene) =>
      furnished(
        scene,
        [wall(scene, 'bricks'), floor(scene, 'slabs')],
        (side) => [
          box(side * 150 - 80, scene.seam - 530, 160, 130, 12, '#6a6e8a'),
          box(side * 150 - 66, scene.seam - 516, 132, 102, 4, down('#ffe9b0', '#9fd2f5')),
          [-40, 0, 40].map((x) => box(side * 150 + x - 6, scene.seam - 520, 12, 110, 0, '#5c607c')),
          path(
            `M${side * 150 - 66} ${scene.seam - 414} h132 L${side * -60 + 140} ${scene.height} h-330 Z`,
            '#fff0b81f',
          ),
        ],
        (side) => [
          put(
            scene.seam,
            [home.bed({ width: 400, colour: '#a9aebf', frame: '#7b7f9a' }), side * -130, 30],
            [home.toilet({ width: 110 }), side * 290, 30],
          ),
        ],
      ),
  },
  warehouse: {
    wall: '#c9d3dd',
    floor: '#b5b2bd',
    accent: '#f2a03d',
    // Slats of 40 at steps of 46 leave lines of 6 where the box behind shows through. The second
    // crate's -146 rests it on the first, so it has to follow that crate's height.
    draw: (scene) =>
      furnished(
        scene,
        [wall(scene, 'planks', '#8f97a8'), floor(scene, 'slabs')],
        () => [
          box(-200, scene.seam - 470, 400, 470, [14, 14, 0, 0], '#8f97a8'),
          Array.from({ length: 10 }, (_, i) =>
            box(-184, scene.seam - 452 + i * 46, 368, 40, 4, i % 2 ? '#e9b04f' : scene.accent),
          ),
        ],
        (side) =>
          put(
            scene.seam,
            [props.crate({}), side * -290],
            [props.crate({ width: 150 }), side * -280, -146],
            [props.crate({ width: 170 }), side * 290],
            [props.barrel({ width: 120 }), side * 180, 60],
          ),
      ),
  },
  train: {
    wall: '#e6efe9',
    floor: '#9fb0b8',
    accent: '#3f9a86',
    // The band and its white edge run the full width, so they sit in the shell. A shape may also
    // be a plain string of SVG, as the ring is; its top, 504 + 22 = 526 above the seam, meets the
    // end of the strap at 560 - 34.
    draw: (scene) =>
      furnished(
        scene,
        [
          wall(scene),
          box(0, scene.seam - 210, scene.width, 210, 0, lighter(scene.accent, 0.25)),
          box(0, scene.seam - 218, scene.width, 12, 0, '#ffffff'),
          floor(scene, 'slabs'),
        ],
        () => [-190, 190].map((x) => hang(scene, home.window({ width: 300, height: 250, sky: scene.time }), x, 370)),
        () => [
          line(`M-375 ${scene.seam - 560} H375`, colours.steel, 12),
          [-270, -90, 90, 270].map((x) => [
            line(`M${x} ${scene.seam - 560} v34`, '#ffffff', 7),
            `<circle cx="${x}" cy="${scene.seam - 504}" r="22" fill="none" stroke="${colours.amber}" stroke-width="9"/>`,
          ]),
          put(
            scene.seam,
            [home.sofa({ width: 330, colour: scene.accent }), -190, 34],
            [home.sofa({ width: 330, colour: scene.accent }), 190, 34],
          ),
        ],
      ),
  },
  washroom: {
    wall: '#cfeae0',
    floor: '#dfe6ea',
    accent: '#5fb3d9',
    // `as const` keeps each entry a tuple; without it the spread would give `put` arrays of mixed
    // values. The cubicles are fixed, so the room looks the same with or without furniture.
    draw: (scene) =>
      furnished(
        scene,
        [wall(scene, 'tiles', '#ffffff'), floor(scene, 'tiles')],
        () =>
          put(
            scene.seam,
            ...[-246, 0, 246].map(
              (x) => [props.cubicle({ width: 240, height: 440, colour: scene.accent }), x, 10] as const,
            ),
          ),
        () => null,
      ),
  },
  showers: {
    wall: '#f3e6c9',
    floor: '#cfdde2',
    accent: '#46b3a6',
    // The stalls are fixed and the steam is loose, so an unfurnished room loses only the steam.
    // Each cloud is two ovals, the upper one smaller and 20 to the right.
    draw: (scene) =>
      furnished(
        scene,
        [wall(scene, 'tiles', '#ffffff'), floor(scene, 'tiles')],
        () =>
          put(
            scene.seam,
            ...[-246, 0, 246].map(
              (x) => [props.cubicle({ width: 240, height: 470, colour: scene.accent, open: true }), x, 20] as const,
            ),
          ),
        () =>
          [-246, 0, 246].map((x) =>
            faint(0.5, oval(x, scene.seam - 60, 80, 18, '#ffffff'), oval(x + 20, scene.seam - 110, 60, 14, '#ffffff')),
          ),
      ),
  },
  landing: {
    wall: '#e6e3c9',
    floor: '#b9a9a0',
    accent: '#7fb38a',
    // `box` takes a left edge, so with `side` -1 a step's width comes off too, and the steps all
    // end at 385 or -385: step 2 covers 265 to 385, or -385 to -265. Steps climb 44 per 30, the
    // rail 280 per 190 and the posts' tops 66 per 45, all about 1.47. That keeps the posts on the
    // rail: at 205 both are 172 above the seam. Change one slope and the others must follow.
    draw: (scene) =>
      furnished(
        scene,
        [
          wall(scene, 'plain'),
          box(0, scene.seam - 250, scene.width, 250, 0, scene.accent),
          box(0, scene.seam - 258, scene.width, 10, 0, lighter(scene.accent, 0.6)),
          floor(scene, 'slabs'),
        ],
        (side) => [
          put(scene.seam, [home.door({ width: 250, height: 500 }), side * -90, 4]),
          lay(scene, doormat('#c98a62'), side * -90, 60),
          [0, 1, 2, 3, 4, 5].map((i) =>
            box(
              side * (205 + i * 30) - (side > 0 ? 0 : 180 - i * 30),
              scene.seam - i * 44 - 30,
              180 - i * 30,
              44,
              0,
              i % 2 ? '#cfc3b9' : '#dcd2c9',
            ),
          ),
          line(`M${side * 190} ${scene.seam - 150} L${side * 380} ${scene.seam - 430}`, colours.walnut, 14),
          [0, 1, 2, 3].map((i) =>
            line(`M${side * (205 + i * 45)} ${scene.seam - 172 - i * 66} v130`, colours.walnut, 7),
          ),
        ],
        (side) => [
          hang(scene, props.signboard({ width: 110, height: 80, colour: colours.calm }), side * 100, 470),
          put(scene.seam, [home.plant({ width: 110 }), side * -310, 40]),
        ],
      ),
  },
  museum: {
    wall: '#efe6dc',
    floor: '#cfae8a',
    accent: '#c0392f',
    // The light widens from 40 to 160 and comes after the painting to lie over it, ending 390
    // above the seam, just past the painting's middle at 410. Seeds step by 2 to give each
    // painting its own.
    draw: (scene) =>
      furnished(
        scene,
        [wall(scene, 'panels'), floor(scene, 'planks')],
        () =>
          [-250, 0, 250].map((x, i) => [
            hang(
              scene,
              home.painting({ width: 200, height: i % 2 ? 220 : 160, colour: colours.amber, seed: scene.seed + i * 2 }),
              x,
              410,
            ),
            path(`M${x - 20} ${scene.seam - 590} h40 l60 200 h-160 Z`, '#fff6cf40'),
          ]),
        () => put(scene.seam, [props.queueRope({ width: 310 }), -170, 70], [props.queueRope({ width: 310 }), 170, 70]),
      ),
  },
  ring: {
    wall: '#4f5fa8',
    floor: '#dcd6ea',
    accent: '#f2495c',
    // Rows go from back to front, each 66 lower and drawn over the last. The odd row shifts by 31,
    // half the step of 62, so its heads fill the gaps: row 0 starts at -372, row 1 at -341. A
    // body's left edge lies 34 before its head's middle, half its width of 68. The corner posts
    // follow the ropes to cover them where they pass. With nothing loose, the ring stays whole in
    // an unfurnished scene.
    draw: (scene) =>
      furnished(
        scene,
        [wall(scene, 'plain', '#3f4a8a'), floor(scene)],
        () => [
          [0, 1, 2].map((row) =>
            Array.from({ length: 13 }, (_, i) => [
              disc(
                i * 62 - 372 + (row % 2) * 31,
                scene.seam - 250 + row * 66,
                25,
                ['#6f7fc9', '#6272bd', '#5666b0'][row]!,
              ),
              box(
                i * 62 - 406 + (row % 2) * 31,
                scene.seam - 228 + row * 66,
                68,
                80,
                24,
                ['#6f7fc9', '#6272bd', '#5666b0'][row]!,
              ),
            ]),
          ),
          [-180, 180].map((x) => place(props.spotlight({ width: 330, height: 760 }), x - 165, 30)),
          box(-375, scene.seam - 20, 750, 60, 0, scene.accent),
          [210, 150, 90].map((above, i) =>
            line(`M-375 ${scene.seam - above} H375`, ['#ffffff', scene.accent, '#ffffff'][i]!, 11),
          ),
          [-330, 330].map((x) => [
            box(x - 17, scene.seam - 250, 34, 280, 10, colours.slate),
            box(x - 24, scene.seam - 232, 48, 180, 14, scene.accent),
          ]),
        ],
        () => null,
      ),
  },
} satisfies Record<string, Plan>;
