/*
 * Draws outdoor scenery as vector pictures, layering simple shapes so that later ones cover
 * earlier ones. Many functions work in fixed coordinates of their own and hand the finished
 * drawing to resized with the wanted width. Others, such as shop, tower and fence, compute their
 * parts from width and height, so a wider picture gets more stripes, panes or pickets instead of
 * larger ones. One base colour is usually split into lighter and darker tones, which give the
 * shading. The functions keep no state between calls; where chance plays a part, a fresh dice is
 * made from the seed.
 */
import { dice } from './dice';
import { colours, darker, lighter, tones } from './palette';
import { draw, place, resized, standing, type Picture } from './picture';
import { across, box, disc, down, faint, glow, inside, line, oval, path, turn } from './shapes';
import { rounded } from './signs';

/** What stands outdoors, in the measure of the level pictures. */
interface Look {
  /**
   * Has no common default: each picture that reads it sets its own. streetLamp, busStop and well
   * take their colours from fixed values and do not read it.
   */
  colour?: string;
  /**
   * Means two things: a final size handed to resized where the drawing has fixed coordinates, or
   * the measure the layout is computed from, as in shop or fence. In the second group it has a
   * default.
   */
  width?: number;
  /**
   * Read by bamboo, shop, tower, oldRoof, oldHall, gardenWall and fence. The others have a fixed
   * shape and follow width alone.
   */
  height?: number;
}

const { white, slate, walnut } = colours;
// Plants

export function tree({ width, colour = '#6cb84c' }: Look = {}): Picture {
  const { light, main, dark } = tones(colour);
  // The crown is three layers of discs, dark, main and light. Main discs are smaller and sit
  // higher, so a dark rim stays below: the left dark disc reaches down to 196 + 76 = 272, its main
  // disc to 186 + 68 = 254. The trunk comes first so that the crown hides its top. Every row needs
  // its three numbers, since the exclamation marks silence the compiler's check for missing ones.
  return resized(
    standing(
      300,
      460,
      path('M132 250 H170 L180 448 q-30 10 -58 0 Z', walnut),
      path('M156 250 H170 L180 448 q-10 4 -20 5 Z', darker(walnut, 0.2)),
      line('M152 330 L196 268 M146 356 L108 292', walnut, 15),
      [
        [84, 196, 76],
        [216, 196, 76],
        [150, 220, 84],
        [150, 110, 96],
      ].map(([x, y, r]) => disc(x!, y!, r!, dark)),
      [
        [80, 186, 68],
        [206, 182, 70],
        [146, 204, 78],
        [146, 98, 88],
      ].map(([x, y, r]) => disc(x!, y!, r!, main)),
      [
        [122, 76, 46],
        [62, 168, 34],
        [186, 160, 34],
      ].map(([x, y, r]) => disc(x!, y!, r!, light)),
    ),
    width,
  );
}

export function pine({ width, colour = '#3f9a6a' }: Look = {}): Picture {
  const { light, main, dark } = tones(colour);
  // One layer of branches with its tip at y, reaching half to either side and tall downwards. The
  // main tone stops at 0.45 of the right half, which leaves the dark shape showing as the shaded
  // side: tier(210, 100, 140) is dark from x 30 to 230, but main only from 30 to 175.
  const tier = (y: number, half: number, tall: number) => [
    rounded(`M130 ${y} L${130 + half} ${y + tall} H${130 - half} Z`, dark, 18),
    rounded(`M130 ${y} L${130 + half * 0.45} ${y + tall - 4} H${130 - half} Z`, main, 18),
    faint(0.6, rounded(`M122 ${y + 24} L${128 - half * 0.2} ${y + tall * 0.62} H${130 - half * 0.52} Z`, light, 8)),
  ];
  // Tiers go from the lowest to the highest, so that each skirt covers the tip below it: the
  // middle one ends at 120 + 130 = 250, past the lowest tip at 210. The lowest ends at 350 and
  // hides the trunk's top, which starts at 340.
  return resized(
    standing(260, 440, box(112, 340, 36, 94, 8, walnut), tier(210, 100, 140), tier(120, 80, 130), tier(20, 58, 130)),
    width,
  );
}

export function palm({ width, colour = '#56b356' }: Look = {}): Picture {
  const { light, main, dark } = tones(colour);
  // Every leaf is the same path, starting at 160,120 and turned about that point, so the leaves
  // stay joined at the top of the trunk whatever the angle.
  const leaf = (angle: number, fill: string) =>
    turn(angle, 160, 120, path('M160 120 C190 62 262 54 306 108 C256 92 206 104 160 120 Z', fill));
  // The rings on the trunk shift from x 158 to 152 below y 300 because the trunk bends back to the
  // left towards its foot. Dark leaves are laid down before light ones, and the two brown discs
  // come last so that no leaf hides them.
  return resized(
    standing(
      330,
      470,
      path('M146 122 q34 150 -12 338 h44 q30 -180 -2 -338 Z', '#c99058'),
      [170, 220, 270, 320, 370, 415].map((y) => line(`M${y < 300 ? 158 : 152} ${y} h18`, '#a46d42', 7)),
      leaf(38, dark),
      leaf(160, dark),
      leaf(-14, main),
      leaf(202, main),
      leaf(-58, light),
      leaf(246, light),
      disc(146, 134, 15, '#8a5a3a'),
      disc(176, 138, 15, '#7a4d33'),
    ),
    width,
  );
}

export function bamboo({ width, height = 520, colour = '#7fc35a', seed = 1 }: Look & { seed?: number } = {}): Picture {
  // Numbers are drawn in a set order: three leans first, then x, y, angle and colour for each
  // leaf. An extra draw in between would hand different numbers to what follows and change the
  // picture for a given seed.
  const chance = dice(seed);
  const { light, dark } = tones(colour);
  const canes = [40, 92, 138].map((x, i) => {
    const lean = chance.between(-14, 14);
    // The cane leans by its full amount at the top and by nothing at the foot, so a joint moves by
    // the share of lean left at its height. With x 92, lean 10 and at 0.2 the shift is 8; taking
    // off 8 more, half the mark's length, puts it from 92 to 108, centred on the cane at about
    // 100.
    const joints = [0.2, 0.42, 0.64, 0.84].map((at) => line(`M${x + lean * (1 - at) - 8} ${height * at} h16`, dark, 5));
    return [line(`M${x + lean} 20 L${x} ${height - 10}`, i % 2 ? colour : light, 18), joints];
  });
  const leaves = Array.from({ length: 14 }, () => {
    // Leaves start in the upper 70 per cent of the height, which leaves the feet of the canes
    // mostly bare. The point is also the pivot for the turn below, so a leaf swings about its own
    // stalk.
    const [x, y] = [chance.between(20, 160), chance.between(20, height * 0.7)];
    return turn(
      chance.between(-70, 70),
      x,
      y,
      path(`M${x} ${y} q14 22 0 52 q-14 -30 0 -52`, chance.pick([colour, light, dark])),
    );
  });
  return resized(draw(180, height, canes, leaves), width);
}

export function bush({ width, colour = '#74bd55' }: Look = {}): Picture {
  const { light, main, dark } = tones(colour);
  // The main shape sits slightly inside the dark one, ending at y 108 instead of 112, so a dark
  // edge remains around the foliage.
  return resized(
    standing(
      220,
      120,
      path('M8 112 q-8 -52 42 -52 q14 -52 66 -48 q44 4 46 46 q54 -2 50 54 Z', dark),
      path('M8 108 q-4 -42 40 -42 q14 -48 62 -44 q38 4 40 42 q36 0 40 44 Z', main),
      oval(92, 42, 28, 14, light),
      oval(44, 80, 18, 10, light),
      oval(158, 78, 18, 9, light),
    ),
    width,
  );
}

export function flowers({ width, colour = '#ff8fae' }: Look = {}): Picture {
  // The petals are one disc set 9 above the centre and turned in steps of 72 degrees. With radius
  // 8 they overlap their neighbours and nearly touch the middle, where the yellow disc covers the
  // join. A bloom therefore reaches 17 from x,y, which limits how close to the picture's edge it
  // can be placed.
  const flower = (x: number, y: number, fill: string) => [
    line(`M${x} ${y} V72`, '#5da84a', 5),
    [0, 72, 144, 216, 288].map((angle) => turn(angle, x, y, disc(x, y - 9, 8, fill))),
    disc(x, y, 6, colours.yellow),
  ];
  return resized(
    draw(
      150,
      78,
      line('M16 74 q4 -16 -6 -26 M44 74 q0 -18 12 -26 M134 74 q-2 -14 8 -22', '#6cb84c', 6),
      flower(32, 34, colour),
      flower(78, 24, lighter(colour, 0.5)),
      flower(116, 40, colour),
    ),
    width,
  );
}

export const grass = ({ width, colour = '#6cb84c' }: Look = {}): Picture =>
  resized(
    draw(
      90,
      50,
      path(
        'M6 48 Q16 24 4 10 Q28 18 30 48 Z M24 48 Q34 14 42 2 Q52 22 48 48 Z M44 48 Q58 20 84 12 Q66 28 70 48 Z',
        colour,
      ),
    ),
    width,
  );

// Ground

export function rock({ width, colour = '#aaa6b8' }: Look = {}): Picture {
  const { light, main, dark } = tones(colour);
  // The dark outline is the whole stone. The main face stops at x 120 and leaves the right side in
  // shade, and the light facet lies on the upper left.
  return resized(
    standing(
      200,
      130,
      rounded('M16 116 L34 54 L84 16 L144 30 L184 116 Z', dark, 18),
      rounded('M18 112 L36 56 L84 20 L120 60 L104 112 Z', main, 14),
      path('M44 60 L84 26 L104 54 L72 66 Z', light),
    ),
    width,
  );
}

/** A mountain for the distance. */
export function mountain({ width, colour = '#8fa6c9', snow = true }: Look & { snow?: boolean } = {}): Picture {
  // Used twice below: as the mask that cuts the snow and shadow to the mountain's form, and as the
  // coloured body itself.
  const outline = path('M2 330 L206 34 Q250 -22 294 34 L518 330 Z', colour);
  // Spans the full 520 and relies on the mask to trim it to the peak; only its jagged lower edge,
  // between y 92 and 122, is seen as drawn.
  const cap = 'M0 0 H520 V112 L344 112 L316 92 L290 120 L256 96 L228 122 L206 92 L150 112 L0 112 Z';
  const shadow = path('M262 0 L300 130 L282 200 L330 330 H520 V0 Z', darker(colour));
  // Without snow the condition yields false in place of a shape, and nothing is drawn for it. The
  // shadow comes last and half transparent, so it tones the snow as well as the rock.
  return resized(draw(520, 330, inside(outline, outline, snow && path(cap, '#f7faff'), faint(0.5, shadow))), width);
}

export function cloud({ width, colour = white }: Look = {}): Picture {
  const shadow = lighter('#bcd6f2', 0.3);
  // Only the starting point holds y; the rest of the path is relative, so changing y moves the
  // whole cloud without altering its form.
  const shape = (fill: string, y: number) =>
    path(
      `M44 ${110 + y} q-40 0 -40 -32 q0 -32 38 -34 q10 -40 56 -40 q40 0 52 32 q44 -10 58 22 q32 0 32 26 q0 26 -34 26 Z`,
      fill,
    );
  // The body in the cloud's colour lies 12 higher than the shadow shape, -8 against 4, and is cut
  // to that shape's outline. A shaded strip about 12 deep is left along the bottom. White gets a
  // pale blue shadow; this depends on the colour being the very same string as white, and any
  // other value is darkened by 0.12.
  return resized(
    draw(
      250,
      116,
      shape(colour === white ? shadow : darker(colour, 0.12), 4),
      inside(shape('#fff', 4), shape(colour, -8)),
    ),
    width,
  );
}

export function haystack({ width, colour = '#f2c35a' }: Look = {}): Picture {
  const { light, main, dark } = tones(colour);
  // Straws are drawn after the dark right side, so they show across both the lit and the shaded
  // part.
  return resized(
    standing(
      230,
      170,
      path('M8 162 Q16 14 115 10 T222 162 Z', main),
      path('M140 14 Q214 30 222 162 H150 Z', dark),
      line('M60 60 l-14 34 M96 40 l-6 40 M80 110 l-10 34 M150 70 l8 36 M130 120 l4 30', light, 6),
    ),
    width,
  );
}

// Houses

/** A row house for the far side of a street: its shop window and awning follow the colour. */
export function shop({
  width = 340,
  height = 520,
  colour = '#f7c98a',
  awning = colours.red,
}: Look & { awning?: string } = {}): Picture {
  const { main, dark } = tones(colour);
  // Rounds to whole stripes and then stretches them to fill the front exactly: 340 / 44 is about
  // 7.7, giving 8 stripes of 42.5. A width under 22 would round to no stripes.
  const stripes = Math.round(width / 44);
  const stripe = width / stripes;
  // The ground floor takes the lowest 300, measured from the bottom edge, so extra height goes to
  // the upper storey. Its windows appear only when more than 90 is left; the default 520 leaves
  // 220 and makes them 160 tall.
  const upper = height - 300;
  // The awning comes last because its scallops hang over the tops of the window and door: they
  // begin at height - 256, run straight for 44 and then curve down by half a stripe.
  return draw(
    width,
    height,
    box(10, 0, width - 20, height, [12, 12, 0, 0], main),
    box(0, 0, width, 24, 8, dark),
    upper > 90 &&
      [0.28, 0.72].map((at) => [
        box(width * at - 44, 50, 88, upper - 60, [40, 40, 4, 4], lighter(main, 0.7)),
        box(width * at - 34, 60, 68, upper - 78, [32, 32, 2, 2], '#8ec7f0'),
        box(width * at - 4, 60, 8, upper - 78, 0, lighter(main, 0.7)),
        box(width * at - 50, upper - 14, 100, 12, 5, dark),
      ]),
    box(26, height - 214, width * 0.54, 150, 8, lighter(main, 0.7)),
    box(36, height - 204, width * 0.54 - 20, 130, 4, down('#9ad2f7', '#d7efff')),
    faint(0.4, path(`M60 ${height - 74} l52 -130 h26 l-52 130 Z`, white)),
    box(width - 110, height - 214, 84, 214, [8, 8, 0, 0], lighter(main, 0.7)),
    box(width - 100, height - 204, 64, 204, [4, 4, 0, 0], darker(awning, 0.1)),
    box(width - 90, height - 190, 44, 80, 4, '#bfe4fb'),
    disc(width - 48, height - 90, 6, colours.amber),
    box(0, height - 300, width, 46, 12, awning),
    box(16, height - 292, width - 32, 28, 8, lighter(awning, 0.82)),
    Array.from({ length: stripes }, (_, i) =>
      path(
        `M${i * stripe} ${height - 256} h${stripe} v44 q0 ${stripe / 2} ${-stripe / 2} ${stripe / 2} t${-stripe / 2} ${-stripe / 2} Z`,
        i % 2 ? '#fff8ec' : awning,
      ),
    ),
  );
}

/** A tower of flats or offices for the distance. */
export function tower({
  width = 200,
  height = 560,
  colour = '#a9c3ea',
  seed = 1,
  lit = false,
}: Look & { seed?: number; lit?: boolean } = {}): Picture {
  const chance = dice(seed);
  const columns = Math.max(2, Math.round(width / 52));
  // The 20 taken off makes the side margins equal. At width 200 there are 4 columns of 45, with
  // panes 33 wide; the first starts at 16 and the last ends at 184.
  const size = (width - 20) / columns;
  // Counts whole storeys of 56 that fit below the top: 560 gives 9. A height under 96 gives no
  // windows.
  const rows = Math.floor((height - 40) / 56);
  const panes = Array.from({ length: rows * columns }, (_, i) => {
    // Chance is asked only when lit is set, so an unlit tower looks the same for every seed. When
    // lit, a draw under 0.6 makes a yellow pane, and the dark panes stay closer to the wall colour
    // than they do by day.
    const fill = lit && chance.between(0, 1) < 0.6 ? '#ffe28a' : lighter(colour, lit ? 0.1 : 0.5);
    return box(16 + (i % columns) * size, 30 + Math.floor(i / columns) * 56, size - 12, 32, 5, fill);
  });
  return draw(
    width,
    height,
    box(0, 0, width, height, [12, 12, 0, 0], colour),
    box(width * 0.82, 0, width * 0.18, height, [0, 12, 0, 0], darker(colour, 0.08)),
    panes,
  );
}

/** A cottage with a tiled roof. */
export function cottage({ width, colour = '#fbe3bd', roof = '#d9695a' }: Look & { roof?: string } = {}): Picture {
  const tiles = tones(roof);
  // Each row starts 6 further left and swaps the two tones, giving a chequered pattern. Rows are
  // 34 apart but a tile is only 25 deep, so the dark roof beneath shows through as a line between
  // them.
  const rows = [0, 1, 2].map((row) =>
    Array.from({ length: 11 }, (_, i) =>
      path(
        `M${38 + i * 34 - row * 6} ${66 + row * 34} h34 v8 q0 17 -17 17 t-17 -17 Z`,
        (i + row) % 2 ? tiles.main : tiles.light,
      ),
    ),
  );
  // The chimney is drawn before the roof, which hides its foot. The tiles are cut to a shape
  // ending at y 164, while the dark roof runs on to 176 and forms the eave.
  return resized(
    standing(
      440,
      400,
      box(318, 10, 46, 90, 6, darker(colour, 0.3)),
      box(312, 4, 58, 18, 6, darker(colour, 0.4)),
      box(40, 150, 360, 242, [0, 0, 6, 6], colour),
      box(40, 150, 360, 30, 0, darker(colour, 0.16)),
      box(40, 356, 360, 36, [0, 0, 6, 6], darker(colour, 0.22)),
      path('M70 40 H370 L436 166 q4 10 -8 10 H12 q-12 0 -8 -10 Z', tiles.dark),
      inside(path('M74 40 H366 L430 164 H10 Z', '#fff'), rows),
      box(58, 30, 324, 20, 10, tiles.deep),
      box(86, 218, 104, 96, 8, walnut),
      box(96, 228, 84, 76, 4, '#9bd4f7'),
      box(134, 228, 8, 76, 0, walnut),
      box(96, 262, 84, 7, 0, walnut),
      box(252, 210, 96, 182, [10, 10, 0, 0], walnut),
      box(262, 220, 76, 172, [6, 6, 0, 0], '#a5694a'),
      disc(324, 310, 6, colours.amber),
    ),
    width,
  );
}

/** A tiled roof with upturned corners, as halls of old times have. */
function oldRoof({ width = 560, height = 150, colour = '#5f7f8c' }: Look = {}): Picture {
  const { light, main, dark, deep } = tones(colour);
  const [middle, rim] = [width / 2, height - 22];
  const slope = `M${width * 0.17} 22 H${width * 0.83} Q${width * 0.88} ${height * 0.62} ${width} ${height * 0.58} Q${width * 0.97} ${rim} ${width * 0.9} ${rim} H${width * 0.1} Q${width * 0.03} ${rim} 0 ${height * 0.58} Q${width * 0.12} ${height * 0.62} ${width * 0.17} 22 Z`;
  const count = Math.round(width / 34);
  // Makes count + 1 ribs so that both ends get one, with at running from -0.5 to 0.5. They start
  // across 0.66 of the width, the length of the ridge, and fan out to the full width. Both ends
  // overshoot the slope a little, and the mask trims them.
  const rows = Array.from({ length: count + 1 }, (_, i) => {
    const at = i / count - 0.5;
    return line(
      `M${middle + at * width * 0.66} 20 Q${middle + at * width * 0.74} ${height * 0.6} ${middle + at * width} ${rim + 4}`,
      i % 2 ? dark : light,
      9,
    );
  });
  // The eave beam and its round tile ends go first, so that the slope covers the beam's upper
  // edge. The corner ornaments are one path whose sideways steps change sign with i, making the
  // right one a mirror of the left.
  return draw(
    width,
    height,
    box(width * 0.12, rim - 4, width * 0.76, 24, 6, '#8a4034'),
    Array.from({ length: count }, (_, i) =>
      disc(width * 0.12 + (width * 0.76 * (i + 0.5)) / count, rim + 8, 6, '#f0b84a'),
    ),
    inside(path(slope, '#fff'), path(slope, main), faint(0.55, rows)),
    line(`M${width * 0.09} ${rim} H${width * 0.91}`, deep, 9),
    box(width * 0.15, 8, width * 0.7, 20, 10, deep),
    [width * 0.15, width * 0.85].map((x, i) =>
      path(`M${x} 28 q${i ? 26 : -26} -4 ${i ? 22 : -22} -28 q${i ? -14 : 14} 14 ${i ? -36 : 36} 10 Z`, deep),
    ),
  );
}

/** A hall of old times: wooden lattice between red posts under a curved roof. */
export function oldHall({
  width = 600,
  height = 520,
  colour = '#b8493f',
  roof = '#5f7f8c',
}: Look & { roof?: string } = {}): Picture {
  const posts = Math.max(3, Math.round(width / 150));
  const left = width * 0.1;
  // The 26 is a post's width, taken off so that the last post ends flush with the hall. At width
  // 600 there are 4 posts, 151.3 apart, from x 60 to 540.
  const step = (width * 0.8 - 26) / (posts - 1);
  // Fills one bay between posts. A door panel grows with the hall's height, while a window stays
  // 190 tall; the upright bars end 4 short of the panel in both cases, so the two choices of
  // length must change together.
  const lattice = (x: number, wide: number, isDoor: boolean) => [
    box(x, 170, wide, height - 170 - 26, 4, isDoor ? '#8f3d34' : '#e9cfa4'),
    box(x + 8, 178, wide - 16, isDoor ? height - 260 : 190, 4, '#fff0cf'),
    [0.25, 0.5, 0.75].map((at) => line(`M${x + wide * at} 182 V${isDoor ? height - 86 : 364}`, '#b0654a', 5)),
    [210, 246, 282, 318].map((y) => line(`M${x + 10} ${y} H${x + wide - 10}`, '#b0654a', 5)),
  ];
  // The door goes in the middle: 4 posts make 3 bays and bay 1 is the door, while 5 posts make 4
  // bays and bays 1 and 2 both are. Posts come after the lattice to frame it, and the roof comes
  // last to hide the post tops.
  return draw(
    width,
    height,
    box(left, 130, width * 0.8, height - 150, 0, '#e2c294'),
    Array.from({ length: posts - 1 }, (_, i) =>
      lattice(
        left + 26 + i * step,
        step - 26,
        posts % 2 ? i === (posts - 1) / 2 - 1 || i === (posts - 1) / 2 : i === posts / 2 - 1,
      ),
    ),
    box(left, 132, width * 0.8, 36, 0, '#3f7f86'),
    [0.2, 0.4, 0.6, 0.8].map((at) => disc(width * at, 150, 9, '#f0b84a')),
    Array.from({ length: posts }, (_, i) =>
      box(left + i * step, 134, 26, height - 154, 0, across(colour, lighter(colour, 0.25), darker(colour))),
    ),
    box(width * 0.06, height - 26, width * 0.88, 26, 6, '#b9b2bf'),
    box(width * 0.06, height - 26, width * 0.88, 10, 5, '#dcd6df'),
    place(oldRoof({ width, height: 160, colour: roof }), 0, 0),
  );
}

/** A white garden wall under tiles; with a round gate in the middle on request. */
export function gardenWall({
  width = 750,
  height = 300,
  colour = '#fbf3e6',
  gate = false,
}: Look & { gate?: boolean } = {}): Picture {
  const middle = width / 2;
  const count = Math.round(width / 30);
  // The gate is painted on the wall, not cut through it, so things placed behind the wall do not
  // show in the opening. Its two discs, 138 and 120, leave a stone ring 18 wide. The strip and
  // tiles follow, so they stay in front of the ring's top.
  return draw(
    width,
    height,
    box(0, 30, width, height - 30, 0, colour),
    box(0, height - 46, width, 46, 0, '#b3aebc'),
    gate && [
      disc(middle, height - 130, 138, '#b3aebc'),
      disc(middle, height - 130, 120, down('#a9d98a', '#d9efc0')),
      box(middle - 120, height - 26, 240, 26, 0, '#cfc6c9'),
    ],
    box(0, 30, width, 16, 0, darker(colour, 0.14)),
    Array.from({ length: count }, (_, i) =>
      box((i * width) / count + 2, 6, width / count - 4, 30, 8, i % 2 ? '#66798a' : '#7b90a1'),
    ),
    box(0, 0, width, 15, 7, '#4f6070'),
  );
}

// Along the way

export function streetLamp({ width, lit = false }: Look & { lit?: boolean } = {}): Picture {
  // The halo comes first so that the post and lamp stand in front of it, and it fades to full
  // transparency at its rim. The lit flag also changes the glass, so the two always agree.
  return resized(
    standing(
      130,
      500,
      lit && disc(65, 62, 62, glow('#fff0a8cc', '#fff0a800')),
      line('M65 110 V480', '#4c5478', 13),
      box(42, 466, 46, 26, 8, '#3c4266'),
      path('M36 36 H94 L84 108 H46 Z', lit ? '#fff2a6' : '#dcecf8'),
      box(28, 24, 74, 16, 8, '#3c4266'),
      box(42, 104, 46, 12, 6, '#3c4266'),
      path('M46 24 q19 -24 38 0 Z', '#3c4266'),
    ),
    width,
  );
}

export function bench({ width, colour = colours.wood }: Look = {}): Picture {
  const { light, main, dark } = tones(colour);
  // Each plank is a body with a thin light strip on its top edge. The dark seat board sits 6 lower
  // than the main one and shows as the seat's front edge.
  return resized(
    standing(
      330,
      170,
      [44, 270].map((x) => [box(x, 20, 16, 140, 6, slate), line(`M${x - 10} 112 H${x + 26}`, slate, 12)]),
      [12, 46].map((y) => [box(10, y, 310, 26, 9, main), box(10, y, 310, 9, 5, light)]),
      box(2, 94, 326, 26, 10, dark),
      box(2, 88, 326, 24, 10, main),
      box(2, 88, 326, 9, 5, light),
    ),
    width,
  );
}

export function fence({ width = 360, height = 130, colour = '#fff3df' }: Look = {}): Picture {
  const shadow = darker(colour, 0.16);
  const count = Math.max(2, Math.round(width / 48));
  // Spreads the pickets evenly with half a step free at either end. Since the rails run the full
  // width, fences of the same size set side by side continue without a break.
  const step = width / count;
  return draw(
    width,
    height,
    [0.36, 0.72].map((at) => [box(0, height * at, width, 16, 6, shadow), box(0, height * at, width, 11, 5, colour)]),
    Array.from({ length: count }, (_, i) => {
      // Centres a picket 28 wide in its step: at width 360 there are 8 steps of 45, and the first
      // picket runs from 8.5 to 36.5.
      const x = i * step + step / 2 - 14;
      return [
        path(`M${x} 22 q0 -4 4 -8 l7 -10 q3 -4 6 0 l7 10 q4 4 4 8 V${height} H${x} Z`, colour),
        box(x + 20, 22, 8, height - 22, 0, shadow),
      ];
    }),
  );
}

/** A sign on a post; words go on its board. */
export function signpost({ width, colour = colours.wood }: Look = {}): Picture {
  const { light, main, dark } = tones(colour);
  // The post goes behind the board, and the light panel, from 12,28 to 208,112 before resizing, is
  // the free area for words.
  return resized(
    standing(
      220,
      270,
      box(98, 60, 24, 202, 7, dark),
      box(0, 22, 220, 110, 16, dark),
      box(0, 16, 220, 108, 16, main),
      box(12, 28, 196, 84, 9, light),
      [18, 202].map((x) => disc(x, 32, 4, dark)),
    ),
    width,
  );
}

export function busStop({ width }: Look = {}): Picture {
  // The pane and the slanting gleam are partly transparent, so the gleam must follow the pane to
  // show on it. The bench is drawn afterwards and stands clear in front of both.
  return resized(
    standing(
      420,
      400,
      box(30, 40, 16, 350, 4, slate),
      box(330, 40, 16, 350, 4, slate),
      faint(0.55, box(46, 70, 284, 220, 4, '#bfe6fb')),
      faint(0.5, path('M90 290 L180 70 h40 L130 290 Z', white)),
      box(0, 24, 376, 36, 14, darker(colours.calm, 0.25)),
      box(0, 18, 376, 32, 14, colours.calm),
      box(60, 290, 256, 22, 8, '#d08a55'),
      box(90, 312, 14, 78, 0, slate),
      box(272, 312, 14, 78, 0, slate),
      box(388, 60, 12, 330, 4, slate),
      disc(394, 48, 34, colours.calm),
      disc(394, 48, 25, white),
      box(380, 36, 28, 20, 5, colours.calm),
      disc(386, 60, 4, slate),
      disc(402, 60, 4, slate),
    ),
    width,
  );
}

export function tombstone({ width, colour = '#aeb2c4' }: Look = {}): Picture {
  const { light, main, dark } = tones(colour);
  // The front and the dark stone share their left edge at x 20, but the front ends at 128 and the
  // stone at 140. The 12 between them reads as the slab's thickness.
  return resized(
    standing(
      160,
      200,
      box(4, 168, 152, 24, 8, dark),
      path('M20 174 V76 q0 -60 60 -60 t60 60 V174 Z', dark),
      path('M20 174 V76 q0 -60 54 -60 t54 60 V174 Z', main),
      line('M44 74 q2 -30 26 -34', light, 8),
      line('M48 100 H100 M48 124 H86', dark, 8),
    ),
    width,
  );
}

export function well({ width }: Look = {}): Picture {
  // The second row is moved 20 to the left, nearly half of the 44 spacing, so the joints do not
  // line up. Its first brick starts at x 8, outside the wall, and is trimmed by the mask below.
  const bricks = [0, 1].map((row) =>
    Array.from({ length: 5 }, (_, i) =>
      box(28 + i * 44 - row * 20, 222 + row * 38, 38, 30, 7, i % 2 ? '#b8b3c4' : '#c9c4d4'),
    ),
  );
  // The rim is laid over the bucket, whose bottom at y 212 lies below the rim's top at 204, so the
  // bucket seems to hang into the well. The second roof path repeats the right half in a darker
  // tone.
  return resized(
    standing(
      260,
      310,
      [44, 200].map((x) => box(x, 60, 16, 160, 4, walnut)),
      box(40, 110, 180, 14, 7, darker(walnut, 0.2)),
      line('M130 120 V190', '#e8cfa0', 6),
      box(108, 176, 44, 36, [4, 4, 12, 12], '#d3935a'),
      path('M130 6 L250 84 q4 12 -10 12 H20 q-14 0 -10 -12 Z', '#c96a58'),
      path('M130 6 L250 84 q4 12 -10 12 H130 Z', '#ab5349'),
      box(20, 214, 220, 88, 14, '#8f8a9e'),
      inside(box(20, 214, 220, 88, 14, '#fff'), bricks),
      box(12, 204, 236, 24, 10, '#d6d1de'),
    ),
    width,
  );
}

export function sunshade({ width, colour = colours.red }: Look = {}): Picture {
  // Nested panels in turn of colour and cream make five stripes. The scallops repeat their
  // borders: start plus width gives the next start, 8 + 84 = 92, 92 + 50 = 142, up to 332. Moving
  // a panel edge means changing both lists here as well.
  return resized(
    standing(
      340,
      420,
      line('M170 30 V404', '#e8e4ee', 12),
      path('M8 150 Q20 20 170 20 T332 150 Z', colour),
      path('M92 150 Q98 40 170 20 Q242 40 248 150 Z', '#fff6e8'),
      path('M142 150 Q146 50 170 20 Q194 50 198 150 Z', colour),
      [8, 92, 142, 198, 248].map((x, i) =>
        path(
          `M${x} 148 h${[84, 50, 56, 50, 84][i]} q${-[84, 50, 56, 50, 84][i]! / 2} 26 ${-[84, 50, 56, 50, 84][i]!} 0`,
          i % 2 ? '#e9d9c8' : darker(colour),
        ),
      ),
      disc(170, 18, 10, colours.amber),
    ),
    width,
  );
}

export function boat({ width, colour = colours.wood }: Look = {}): Picture {
  const { light, main, dark } = tones(colour);
  // Both hull shapes share the same upper edge, so no dark shows along the top; the main one ends
  // higher, which leaves the dark belly below.
  return resized(
    draw(
      420,
      130,
      path('M6 20 Q60 40 210 40 T414 20 Q396 118 320 122 H100 Q24 118 6 20', dark),
      path('M6 20 Q60 40 210 40 T414 20 Q402 82 380 92 Q210 108 40 92 Q18 82 6 20', main),
      line('M22 42 Q210 74 398 42', light, 9),
    ),
    width,
  );
}

/**
 * Gathers the drawings under one name. oldRoof is not exported by itself, so this object is how
 * other modules reach it. The const assertion makes the entries read-only to the compiler but does
 * not freeze the object at run time.
 */
export const landscape = {
  tree,
  pine,
  palm,
  bamboo,
  bush,
  flowers,
  grass,
  rock,
  mountain,
  cloud,
  haystack,
  shop,
  tower,
  cottage,
  oldRoof,
  oldHall,
  gardenWall,
  streetLamp,
  bench,
  fence,
  signpost,
  busStop,
  tombstone,
  well,
  sunshade,
  boat,
} as const;
