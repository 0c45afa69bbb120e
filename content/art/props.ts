/*
 * Builds scenery and props as SVG pictures from a few shapes and one main colour. A builder
 * derives its shades from that colour, then hands its shapes, back to front, to draw, or to
 * standing when the thing needs a floor shadow. Some builders compute their coordinates from the
 * requested width and height; others draw at a fixed design size and let resized scale the result,
 * so their proportions stay put. The builders are gathered by name in one table at the end, while
 * a few finished pictures are exported as plain constants.
 */
import { colours, darker, lighter, tones } from './palette';
import { draw, resized, SHADOW, standing, type Picture } from './picture';
import { across, box, disc, down, faint, inside, line, oval, path, turn } from './shapes';
import { rounded, star } from './signs';

/** What stages, palaces, prisons and parties need, in the measure of the level pictures. */
interface Look {
  /**
   * The spotlight and the slot append two alpha digits to this, so they need a six-digit hex
   * colour: '#fff3b8' becomes '#fff3b8b0'.
   */
  colour?: string;
  /**
   * Left out, a builder that ends in resized keeps its design width, because undefined triggers
   * the default parameter there.
   */
  width?: number;
  /**
   * Builders with a fixed drawing don't read this; their height follows from the width. The
   * spotlight reads it as a design length and scales it afterwards.
   */
  height?: number;
}

const { white, stone, steel, slate, plum, walnut, amber, yellow } = colours;
// Stages and parties

/** Both halves of a stage curtain, drawn aside under a valance; the middle is open. */
export function stageCurtain({ width = 750, height = 800, colour = '#d63a45' }: Look = {}): Picture {
  const { light, main, dark, deep } = tones(colour);
  // Draws the left half. The right half is the same drawing mirrored, so a change to the cloth,
  // folds or tie shows on both sides.
  const half = (flip: boolean) => {
    // The cloth is widest at the top, narrowest at the tie and a little wider at the hem. At 750
    // wide its edge runs from x 225 through 75 to 112.5, which leaves 225 to 525 open at the top.
    const cloth = `M0 0 H${width * 0.3} Q${width * 0.27} ${height * 0.46} ${width * 0.1} ${height * 0.66} Q${width * 0.16} ${height * 0.86} ${width * 0.15} ${height} H0 Z`;
    // Fractions of the width where folds start at the top. Each ends at 0.36 of its own x, so they
    // gather at the tie: the outermost goes from 195 to 70.2, still left of the cloth's edge at
    // 75.
    const folds = [0.05, 0.12, 0.19, 0.26].map((at, i) =>
      line(
        `M${width * at} 0 Q${width * at * 0.92} ${height * 0.44} ${width * at * 0.36} ${height * 0.66}`,
        i % 2 ? dark : light,
        15,
      ),
    );
    // Below the tie the folds spread again, from 0.7 of their final x to the full value. Light and
    // dark swap places compared with the folds above.
    const skirt = [0.03, 0.08, 0.125].map((at, i) =>
      line(`M${width * at * 0.7} ${height * 0.68} L${width * at} ${height}`, i % 2 ? light : dark, 12),
    );
    const shapes = [
      inside(path(cloth, '#fff'), path(cloth, main), faint(0.5, folds, skirt)),
      line(`M-4 ${height * 0.665} H${width * 0.105}`, yellow, 17),
      disc(width * 0.1, height * 0.665, 14, amber),
    ];
    // Mirroring maps x to width - x. One group element has to wrap the whole half, so its shapes
    // are joined into a string here; the plain half can stay a list, since draw flattens lists
    // itself.
    return flip ? `<g transform="translate(${width}) scale(-1 1)">${shapes.flat().join('')}</g>` : shapes;
  };
  // Scallops of the valance, about 125 wide each. Below a width of 62.5 the count is 0, the list
  // comes out empty and the infinite step is never used.
  const count = Math.round(width / 125);
  // Dividing by the rounded count makes the scallops end exactly at the right edge: 800 wide gives
  // 6 of 133.3, not 6.4 of 125.
  const step = width / count;
  // The valance comes after both halves to cover their upper edges, and the deep band comes last
  // to cover where the scallops begin.
  return draw(
    width,
    height,
    half(false),
    half(true),
    Array.from({ length: count }, (_, i) => [
      path(`M${i * step} 0 h${step} v62 q${-step / 2} 76 ${-step} 0 Z`, i % 2 ? main : light),
      line(`M${i * step + 3} 64 q${step / 2 - 3} 72 ${step - 6} 0`, yellow, 9),
    ]),
    box(0, 0, width, 22, 0, deep),
  );
}

/** A lamp with its beam, for above a stage. */
export function spotlight({ width, height = 620, colour = '#fff3b8' }: Look = {}): Picture {
  // The beam is drawn first so the lamp covers its narrow end. It fades from alpha b0, about 69
  // percent, to nothing at 30 above the lower edge. Scaling affects the height too: width 165 with
  // height 620 gives a picture 310 high.
  return resized(
    draw(
      330,
      height,
      path(`M132 66 H198 L330 ${height - 30} H0 Z`, down(`${colour}b0`, `${colour}00`)),
      box(157, 0, 16, 26, 4, slate),
      box(116, 18, 98, 44, 16, '#3d3a63'),
      box(124, 52, 82, 20, 8, '#595489'),
      oval(165, 70, 36, 8, '#fffbe0'),
    ),
    width,
  );
}

export function queueRope({ width = 330, height = 170, colour = colours.red }: Look = {}): Picture {
  // One post around its middle x. Its foot ends at height - 8, the middle line of the shadow that
  // standing draws, so it seems to rest on the floor.
  const post = (x: number) => [
    box(x - 6, 30, 12, height - 44, 4, across(yellow, '#d9962b')),
    path(`M${x - 28} ${height - 8} q4 -16 28 -16 t28 16 Z`, '#d9962b'),
    disc(x, 24, 15, yellow),
    disc(x - 4, 19, 5, '#fff3b8'),
  ];
  // The ropes go before the posts, which hide their ends. A quadratic curve sinks only halfway to
  // its control point: at height 170 the control lies at 149.6, but the upper rope hangs no lower
  // than 96.3. The wider, darker one sags slightly more and shows as the underside.
  return standing(
    width,
    height,
    line(`M32 46 Q${width / 2} ${height * 0.92} ${width - 32} 46`, darker(colour), 17),
    line(`M32 43 Q${width / 2} ${height * 0.88} ${width - 32} 43`, colour, 12),
    post(32),
    post(width - 32),
  );
}

/** A board that hangs or stands for a name; words go on it. */
export function signboard({ width = 360, height = 110, colour = '#b8433c' }: Look = {}): Picture {
  const { light, main, dark } = tones(colour);
  // Each layer stops a little short of the one below, which gives the board its thickness. The
  // dark and main panels both end at height - 22, but the dark one starts 3 higher and remains
  // visible as a shaded line under the frame.
  return draw(
    width,
    height,
    box(4, 10, width - 8, height - 10, 18, SHADOW),
    box(0, 0, width, height - 6, 18, '#c98a2a'),
    box(0, 0, width, height - 11, 18, '#ffd667'),
    box(11, 11, width - 22, height - 33, 10, dark),
    box(11, 14, width - 22, height - 36, 10, main),
    faint(0.35, line(`M26 24 H${width * 0.4}`, light, 6)),
  );
}

/** Three steps for winners. */
export function podium({ width, colour = colours.calm }: Look = {}): Picture {
  const { light, main, dark } = tones(colour);
  // A step with its top at y. All of them reach down to 232, which is 8 above the picture's lower
  // edge, so a smaller y means a taller step: 202 high for y 30, 98 for y 134.
  const step = (x: number, y: number) => [
    box(x, y, 150, 232 - y, [10, 10, 0, 0], main),
    box(x, y, 150, 24, 10, light),
    box(x, y + 22, 150, 7, 0, dark),
  ];
  return resized(
    standing(470, 240, step(8, 104), step(312, 134), step(158, 30), path(star(233, 110, 34, 16), yellow)),
    width,
  );
}

export function balloons({ width, colour = colours.red }: Look = {}): Picture {
  // The strings of all balloons meet at 110, 300, wherever the balloon itself floats. The string
  // comes first so that the knot and the balloon cover its upper end.
  const balloon = (x: number, y: number, fill: string) => [
    line(`M${x} ${y + 50} Q${x + 8} ${y + 110} 110 300`, stone, 3),
    rounded(`M${x} ${y + 46} l-7 12 h14 Z`, darker(fill), 3),
    oval(x, y, 40, 48, fill),
    turn(24, x - 14, y - 18, oval(x - 14, y - 18, 8, 14, lighter(fill, 0.6))),
  ];
  // Later balloons cover the strings of earlier ones, so their order matters. The chosen colour
  // goes to one balloon only; the others keep theirs.
  return resized(
    draw(
      220,
      304,
      balloon(50, 86, yellow),
      balloon(168, 92, colours.calm),
      balloon(110, 54, colour),
      balloon(112, 150, colours.green),
    ),
    width,
  );
}

/** A string of little flags. */
export function bunting({ width = 750, height = 110 }: Look = {}): Picture {
  // About one flag per 62 units: 750 wide gives 12, spaced 62.5 apart. Each flag is 40 wide, so
  // gaps remain.
  const count = Math.round(width / 62);
  const fills = ['#ff7a7a', '#ffcf4f', '#6cc9f2', '#7fd07a', '#c79bf0'];
  // Height of the cord at a fraction of the width. It must match the curve drawn below: ends at 10
  // and a control point at 98 give 10 + 176 * at * (1 - at), so 54 in the middle. Change one
  // without the other and the flags leave the cord.
  const y = (at: number) => 10 + 44 * 4 * at * (1 - at);
  return draw(
    width,
    height,
    line(`M0 10 Q${width / 2} 98 ${width} 10`, white, 5),
    Array.from({ length: count }, (_, i) => {
      // The half step centres each flag in its share of the cord. The first of 12 sits at 0.042,
      // which is x 31.25 on a width of 750, and its left corner stays inside the picture.
      const at = (i + 0.5) / count;
      return rounded(`M${width * at - 20} ${y(at)} h40 l-20 40 Z`, fills[i % 5]!, 5);
    }),
  );
}

export function weddingArch({ width, colour = '#ff9fbd' }: Look = {}): Picture {
  const { light, main, dark } = tones(colour);
  // A flower from three discs. Every third index gives a white one, and since the size is picked
  // by the same remainder below, the white flowers are also the smallest: 15 against 19 and 23.
  const rose = (x: number, y: number, size: number, i: number) => [
    disc(x, y, size, i % 3 ? main : white),
    disc(x - size * 0.2, y - size * 0.2, size * 0.6, i % 3 ? light : '#ffe3ec'),
    disc(x, y, size * 0.26, dark),
  ];
  // Points along the curved top, from left to right. They use the same centre and radii as the arc
  // of the frame: index 0 gives 40, 214, index 12 the peak at 230, 34 and index 24 gives 420, 214.
  const ring = Array.from({ length: 25 }, (_, i) => {
    const angle = (Math.PI * i) / 24;
    return [230 - Math.cos(angle) * 190, 214 - Math.sin(angle) * 180] as const;
  });
  // Seven pairs down the legs, from y 252 to 480. They start at 1 because the ends of the ring
  // already occupy y 214.
  const sides = [1, 2, 3, 4, 5, 6, 7].flatMap(
    (i) =>
      [
        [40, 214 + i * 38],
        [420, 214 + i * 38],
      ] as const,
  );
  // Leaves and flowers share these 39 places and their indexes, which also pick turn, size and
  // colour. Reordering the list therefore changes the look of the arch, not just the stacking.
  const places = [...ring, ...sides];
  return resized(
    standing(
      460,
      520,
      line('M40 500 V214 A190 180 0 0 1 420 214 V500', '#e9f5e3', 20),
      places.map(([x, y], i) => turn(i * 50, x, y, oval(x + 14, y, 24, 9, i % 2 ? '#7cc47a' : '#5da867'))),
      places.map(([x, y], i) => rose(x, y, 15 + (i % 3) * 4, i)),
    ),
    width,
  );
}

export function redCarpet({ width = 360, height = 440, colour = '#d63a45' }: Look = {}): Picture {
  // Outline of the carpet, narrow at the far end. A larger value moves the sides inwards, more at
  // the near end than at the far one: at 360 wide, 0.5 insets the lower edge by 18 but the upper
  // one by only 5.4. The three layers thus leave borders that widen towards the viewer.
  const edge = (at: number) =>
    `M${width * (0.34 + at * 0.03)} 0 L${width * at * 0.1} ${height} H${width * (1 - at * 0.1)} L${width * (0.66 - at * 0.03)} 0 Z`;
  return draw(width, height, path(edge(0), yellow), path(edge(0.5), colour), path(edge(1.4), lighter(colour, 0.1)));
}

export function prizeChest({ width, open = false }: Look & { open?: boolean } = {}): Picture {
  const wood = tones('#b96f3f');
  // Either lid goes in before the chest's front. The band at y 96 to 114 hides the lower edge of
  // the closed lid and, together with the front, the lower part of the coins in the open one.
  const lid = open
    ? [
        path('M22 96 L44 14 H236 L258 96 Z', wood.deep),
        path('M36 92 L54 26 H226 L244 92 Z', '#6b3f35'),
        [60, 96, 134, 172, 208].map((x, i) => disc(x, 96 - (i % 2) * 14, 24, i % 2 ? yellow : amber)),
      ]
    : [
        path('M16 104 q0 -76 60 -76 H204 q60 0 60 76 Z', wood.main),
        path('M16 104 q0 -76 60 -76 h20 q-48 10 -48 76 Z', wood.light),
        box(64, 28, 22, 76, 0, yellow),
        box(194, 28, 22, 76, 0, yellow),
      ];
  return resized(
    standing(
      280,
      220,
      lid,
      box(16, 100, 248, 112, 14, wood.dark),
      box(16, 100, 248, 104, 14, wood.main),
      box(64, 100, 22, 104, 0, yellow),
      box(194, 100, 22, 104, 0, yellow),
      box(10, 96, 260, 18, 8, '#e0a53a'),
      box(118, 92, 44, 52, 10, yellow),
      disc(140, 112, 8, wood.deep),
      box(137, 112, 6, 18, 3, wood.deep),
    ),
    width,
  );
}

// Palaces and old times

export function throne({ width, colour = '#d63a45' }: Look = {}): Picture {
  const { light, main, dark } = tones(colour);
  // The metal keeps its own shades; the chosen colour reaches only the cloth and its studs.
  const [gold, shine, bronze] = ['#f5b83a', '#ffdf7e', '#c9832a'];
  // Built from back to front: foot, back rest, seat, then arms. Bronze copies set a few units
  // lower than the gold ones stay visible as lower edges. The arms start at 24 and 246 and are 50
  // wide, so both sit 24 from the picture's edge.
  return resized(
    standing(
      320,
      440,
      box(20, 396, 280, 36, 10, bronze),
      box(20, 390, 280, 32, 10, gold),
      path('M60 60 q10 -18 32 -18 q20 -40 68 -40 t68 40 q22 0 32 18 V330 H60 Z', gold),
      path('M84 84 q76 -56 152 0 V300 H84 Z', main),
      path('M84 84 q76 -56 152 0 v14 q-76 -56 -152 0 Z', dark),
      [
        [160, 22],
        [78, 62],
        [242, 62],
      ].map(([x, y]) => [disc(x!, y!, 14, shine), disc(x!, y!, 7, colours.red)]),
      [
        [120, 130],
        [200, 130],
        [160, 180],
        [120, 230],
        [200, 230],
      ].map(([x, y]) => disc(x!, y!, 6, light)),
      box(56, 296, 208, 96, 10, bronze),
      box(66, 268, 188, 56, 20, dark),
      box(66, 262, 188, 50, 20, light),
      [24, 246].map((x) => [
        box(x, 216, 50, 178, 14, bronze),
        box(x, 210, 50, 176, 14, gold),
        disc(x + 25, 214, 24, shine),
        disc(x + 25, 214, 11, gold),
      ]),
    ),
    width,
  );
}

export function pillar({ width = 84, height = 760, colour = '#cf4a42' }: Look = {}): Picture {
  const { light, main, dark } = tones(colour);
  // The cap and the base lie over the ends of the shaft, so only the shaft stretches with the
  // height. At 760 the shaft runs from 20 to 730, while the base starts at 702 and the cap ends at
  // 34.
  return draw(
    width,
    height,
    box(8, 20, width - 16, height - 50, 0, across(main, light, main, dark)),
    box(0, height - 54, width, 46, 12, '#a8a0b4'),
    box(0, height - 58, width, 38, 12, '#cbc4d4'),
    box(2, 40, width - 4, 22, 8, '#e3a83c'),
    box(2, height - 92, width - 4, 18, 8, '#e3a83c'),
    box(0, 0, width, 34, 8, '#3f8f82'),
  );
}

export function lantern({ width, colour = colours.red, lit = false }: Look & { lit?: boolean } = {}): Picture {
  const { light, main, dark } = tones(colour);
  // An unlit lantern passes false as its first shape, which draw filters out. The glow goes first
  // to lie behind the body; its radius of 64 around x 65 just fits the width of 130.
  return resized(
    draw(
      130,
      210,
      lit && disc(65, 88, 64, '#ffd98a55'),
      line('M65 0 V30', amber, 5),
      box(40, 28, 50, 14, 5, amber),
      oval(65, 88, 56, 50, dark),
      oval(65, 86, 54, 48, main),
      oval(65, 86, 32, 48, light),
      oval(65, 86, 12, 48, main),
      box(40, 132, 50, 14, 5, amber),
      line('M65 146 V166', amber, 5),
      [52, 61, 70, 79].map((x) => line(`M${x} 168 V202`, yellow, 5)),
      box(48, 158, 34, 14, 6, colours.red),
    ),
    width,
  );
}

export function foldingScreen({ width, colour = '#f7e7c6' }: Look = {}): Picture {
  // One of four leaves. Odd leaves slope the opposite way, so neighbours meet at equal heights:
  // leaf 0 falls from 4 to 14 at the top and leaf 1 rises from 14 to 4. That makes the zigzag of a
  // folded screen.
  const leaf = (i: number) => {
    const x = 8 + i * 112;
    return [
      path(
        `M${x} ${i % 2 ? 14 : 4} L${x + 108} ${i % 2 ? 4 : 14} V${i % 2 ? 392 : 382} L${x} ${i % 2 ? 382 : 392} Z`,
        walnut,
      ),
      box(x + 12, 28, 84, 250, 4, i % 2 ? colour : lighter(colour, 0.3)),
      box(x + 12, 292, 84, 78, 4, '#a8674a'),
      line(`M${x + 40} 270 q10 -70 -8 -120 q22 20 34 4 M${x + 46} 200 q24 -10 30 -34`, '#7a8f6a', 6),
      [
        [32, 150],
        [66, 154],
        [76, 166],
        [50, 120],
      ].map(([dx, y]) => disc(x + dx!, y!, 8, '#f08a9c')),
    ];
  };
  return resized(standing(464, 400, [0, 1, 2, 3].map(leaf)), width);
}

export function altar({ width, colour = '#9c4a3c' }: Look = {}): Picture {
  const { light, main, dark } = tones(colour);
  // The sticks end at y 60 and come before the bowl, which covers their lower ends. The candle
  // plates likewise cover the foot of the candles.
  return resized(
    standing(
      420,
      260,
      line('M150 60 V20 M165 60 V14 M180 60 V20', '#c96a58', 4),
      disc(150, 18, 4, colours.orange),
      disc(165, 12, 4, colours.orange),
      disc(180, 18, 4, colours.orange),
      path('M130 50 h70 q2 34 -18 38 h-34 q-20 -4 -18 -38', '#d9962b'),
      box(124, 44, 82, 12, 6, yellow),
      [60, 300].map((x) => [
        box(x + 16, 30, 20, 56, 4, colours.red),
        path(`M${x + 26} 6 q12 16 0 24 q-12 -8 0 -24`, amber),
        box(x + 6, 82, 40, 8, 4, yellow),
      ]),
      path('M0 92 q14 -12 30 -12 H390 q16 0 30 12 l-14 16 H14 Z', light),
      box(14, 104, 392, 18, 4, dark),
      [34, 352].map((x) => box(x, 118, 34, 134, [0, 0, 8, 8], main)),
      box(68, 122, 284, 40, 0, main),
      [110, 180, 250].map((x) => box(x, 130, 60, 22, 8, dark)),
    ),
    width,
  );
}

// Behind bars, in halls and stores

export function bars({ width = 750, height = 760, colour = '#6c7190' }: Look = {}): Picture {
  // About 88 units per bar: 750 wide gives 9 bars with a step of 83.3. Widths under 44 give none,
  // and then only the crossbars are drawn.
  const count = Math.round(width / 88);
  const step = width / count;
  const bar = across(lighter(colour, 0.3), colour, darker(colour, 0.25));
  // The rivets come last and reuse the bars' middle x, so each sits on a crossing. Their y is
  // height * 0.5 + 12, about the middle of the 23 high face of the central crossbar.
  return draw(
    width,
    height,
    Array.from({ length: count }, (_, i) => box(step * (i + 0.5) - 11, 0, 22, height, 0, bar)),
    [0.04, 0.5, 0.93].map((at) => [
      box(0, height * at, width, 30, 6, darker(colour, 0.25)),
      box(0, height * at, width, 23, 6, colour),
    ]),
    Array.from({ length: count }, (_, i) => disc(step * (i + 0.5), height * 0.5 + 12, 6, lighter(colour, 0.35))),
  );
}

/** Lift doors; open they show the cabin. */
export function liftDoors({
  width = 340,
  height = 520,
  colour = '#c3c8da',
  open = false,
}: Look & { open?: boolean } = {}): Picture {
  const { light, dark } = tones(colour);
  // Half of the opening between the side frames of 24 each: 146 at a width of 340.
  const half = (width - 48) / 2;
  // The cabin is drawn for closed doors too, and shows through the slit between the leaves.
  const cabin = [
    box(24, 76, width - 48, height - 76, 0, down('#ffe9bf', '#d9a873')),
    line(`M40 ${height - 150} H${width - 40}`, amber, 12),
    path(`M24 ${height} L60 ${height - 50} H${width - 60} L${width - 24} ${height} Z`, '#b57a55'),
  ];
  // Pairs of left edge and width. At 340 wide the closed leaves cover 24 to 168 and 172 to 316,
  // leaving a slit of 4. Open ones shrink to 22 percent of a half, about 32, and stay against the
  // frame.
  const leaves = open
    ? [
        [24, half * 0.22],
        [width - 24 - half * 0.22, half * 0.22],
      ]
    : [
        [24, half - 2],
        [26 + half, half - 2],
      ];
  return draw(
    width,
    height,
    box(0, 0, width, height, [18, 18, 0, 0], darker(colour, 0.3)),
    box(8, 8, width - 16, height - 8, [12, 12, 0, 0], '#8f95b3'),
    cabin,
    leaves.map(([x, wide]) => [
      box(x!, 76, wide!, height - 76, 0, across(light, colour, dark)),
      faint(0.5, box(x! + wide! * 0.24, 76, wide! * 0.12, height - 76, 0, white)),
    ]),
    box(width / 2 - 54, 20, 108, 42, 10, plum),
    rounded(`M${width / 2 - 22} 48 l10 -16 l10 16 Z`, colours.orange, 4),
    rounded(`M${width / 2 + 2} 34 l10 16 l10 -16 Z`, '#6b6596', 4),
  );
}

export function lockers({ width = 300, height = 420, colour = '#6fb3d9' }: Look = {}): Picture {
  // At least one locker, so that the division below can't be by zero on a narrow picture.
  const count = Math.max(1, Math.round(width / 100));
  // The row keeps 6 free on either side: 300 wide gives three lockers of 96, the first starting at
  // x 6.
  const size = (width - 12) / count;
  return standing(
    width,
    height,
    box(0, 0, width, height - 8, 12, darker(colour, 0.2)),
    Array.from({ length: count }, (_, i) => {
      const x = 6 + i * size;
      return [
        box(x + 3, 10, size - 6, height - 36, 8, colour),
        box(x + 3, 10, 10, height - 36, [8, 0, 0, 8], lighter(colour, 0.3)),
        [42, 58, 74].map((y) => box(x + size * 0.3, y, size * 0.4, 7, 3, darker(colour, 0.25))),
        box(x + size - 26, height * 0.46, 10, 34, 5, steel),
      ];
    }),
  );
}

export function vendingMachine({ width, colour = colours.red }: Look = {}): Picture {
  const { light, main, dark } = tones(colour);
  const cans = ['#ffd45c', '#6cc9f2', '#7fd07a', '#ff9f6b', '#c79bf0'];
  // Cans begin at 40 and are 46 high, so each row ends at 86, where its shelf starts; both move by
  // 66 per row and have to change together. Adding row and column for the colour shifts the
  // pattern by one can per row.
  return resized(
    standing(
      230,
      440,
      box(0, 0, 230, 432, 20, dark),
      box(0, 0, 230, 424, 20, main),
      box(16, 22, 146, 280, 10, '#cfeeff'),
      [0, 1, 2, 3].map((row) => [
        [0, 1, 2, 3].map((i) => [
          box(24 + i * 34, 40 + row * 66, 26, 46, 7, cans[(i + row) % 5]!),
          box(24 + i * 34, 56 + row * 66, 26, 12, 0, '#ffffffaa'),
        ]),
        box(16, 86 + row * 66, 146, 8, 0, '#8fb8d9'),
      ]),
      faint(0.3, path('M30 302 L110 22 h34 L64 302 Z', white)),
      box(174, 40, 42, 60, 8, plum),
      [120, 142, 164].map((y) => [disc(184, y, 6, light), disc(206, y, 6, light)]),
      box(178, 190, 34, 10, 5, plum),
      box(30, 330, 130, 64, 10, plum),
      box(30, 330, 130, 16, 8, darker(plum, 0.3)),
    ),
    width,
  );
}

export function mirror({ width = 170, height = 240, colour = amber }: Look = {}): Picture {
  // The middle of the picture, which also serves as the pair of radii. The glass subtracts 15 and
  // 20 from them, so the width must exceed 30 and the height 40.
  const [x, y] = [width / 2, height / 2];
  return draw(
    width,
    height,
    oval(x, y + 4, x, y - 4, SHADOW),
    oval(x, y - 2, x, y - 4, darker(colour, 0.15)),
    oval(x, y - 5, x - 2, y - 7, colour),
    inside(
      oval(x, y - 5, x - 15, y - 20, '#fff'),
      box(0, 0, width, height, 0, down('#bfe9ff', '#8fcdf0')),
      faint(0.5, path(`M${width * 0.16} ${height} L${width * 0.62} 0 h30 L${width * 0.38} ${height} Z`, white)),
    ),
  );
}

export function crate({ width, colour = '#d9a05f' }: Look = {}): Picture {
  const { light, main, dark } = tones(colour);
  // The brace goes over the planks but under the outer boards, which cover its tips. Planks are 31
  // high at a distance of 35, so the dark back shows as gaps of 4.
  return resized(
    standing(
      190,
      180,
      box(0, 0, 190, 172, 12, dark),
      box(14, 14, 162, 140, 4, darker(main, 0.3)),
      [0, 1, 2, 3].map((i) => box(16, 16 + i * 35, 158, 31, 3, main)),
      turn(-42, 95, 84, box(2, 72, 186, 26, 4, light)),
      box(0, 0, 190, 20, 8, light),
      box(0, 146, 190, 20, 8, light),
      box(0, 0, 20, 166, 8, main),
      box(170, 0, 20, 166, 8, main),
    ),
    width,
  );
}

export function barrel({ width, colour = '#b5764a' }: Look = {}): Picture {
  const { light, main, dark } = tones(colour);
  // The sides bulge only halfway to their control points: 178 and -8 take the outline to x 162 and
  // 8, inside the 170 wide picture.
  const body = 'M24 16 H146 Q178 100 146 190 H24 Q-8 100 24 16';
  // Staves and hoops are plain strips that run past the body, and rely on inside to keep them to
  // its outline. The lid comes afterwards, outside that group, because it rises above the body's
  // upper edge at 16.
  return resized(
    standing(
      170,
      204,
      inside(
        path(body, '#fff'),
        path(body, main),
        box(30, 0, 22, 204, 0, light),
        box(112, 0, 60, 204, 0, dark),
        [54, 84, 112].map((x) => line(`M${x} 0 V204`, dark, 3)),
        [38, 146].map((y) => box(0, y, 170, 18, 0, slate)),
      ),
      oval(85, 18, 60, 12, dark),
      oval(85, 16, 54, 9, light),
    ),
    width,
  );
}

// For handing over, sorting and counting

/** Paper for whatever is put on it. */
export function playingCard({ width }: Look = {}): Picture {
  return resized(
    draw(
      140,
      192,
      box(3, 8, 134, 184, 18, SHADOW),
      box(0, 0, 140, 188, 18, '#d9cfe0'),
      box(0, 0, 140, 184, 18, '#fffdf8'),
    ),
    width,
  );
}

export function banknote({ width, colour = '#f0677a' }: Look = {}): Picture {
  const { light, main, dark } = tones(colour);
  // The two short bars mirror each other through the middle of the face: 22 from the left and top,
  // and 22 from the right and bottom of its 230 by 107.
  return resized(
    draw(
      230,
      116,
      box(2, 6, 226, 110, 10, SHADOW),
      box(0, 0, 230, 111, 10, dark),
      box(0, 0, 230, 107, 10, main),
      box(9, 9, 212, 89, 6, light),
      disc(115, 54, 32, main),
      path(star(115, 54, 20, 9), '#fff3d0'),
      box(22, 22, 34, 13, 5, main),
      box(174, 72, 34, 13, 5, main),
      box(22, 72, 48, 8, 4, main),
      box(160, 24, 48, 8, 4, main),
    ),
    width,
  );
}

/** A sheet of paper with room for words. */
export function sheet({
  width = 260,
  height = 340,
  colour = '#fffaf0',
  lined = true,
}: Look & { lined?: boolean } = {}): Picture {
  // Lines start at 66, below the folded corner, and follow every 42. A height of 340 gives 6, the
  // last at 276; at least 46 stays free below the last one. Under a height of 112 there are none,
  // as a count of zero or less makes an empty list.
  const rows = Math.floor((height - 70) / 42);
  return draw(
    width,
    height,
    box(3, 8, width - 6, height - 8, 10, SHADOW),
    path(`M10 0 H${width - 44} L${width} 44 V${height - 16} q0 10 -10 10 H10 q-10 0 -10 -10 V10 q0 -10 10 -10`, colour),
    path(`M${width - 44} 0 L${width} 44 H${width - 34} q-10 0 -10 -10 Z`, darker(colour, 0.14)),
    lined && Array.from({ length: rows }, (_, i) => line(`M28 ${66 + i * 42} H${width - 28}`, darker(colour, 0.1), 4)),
  );
}

export function plate({ width, colour = '#fdfdff' }: Look = {}): Picture {
  // The ovals shrink while their middles slip down from 29 to 33, which makes the inner part look
  // sunk.
  return resized(
    draw(
      200,
      66,
      oval(100, 40, 98, 25, SHADOW),
      oval(100, 34, 100, 28, darker(colour, 0.14)),
      oval(100, 29, 100, 27, colour),
      oval(100, 31, 70, 17, darker(colour, 0.08)),
      oval(100, 33, 66, 15, lighter(colour, 0.5)),
    ),
    width,
  );
}

/** An empty place that waits for something. */
export function slot({ width = 150, height = 150, colour = white }: Look = {}): Picture {
  // Alpha 40 fills the place at about a quarter strength. Round caps add 3 to both ends of a dash,
  // so dashes of 18 with gaps of 14 appear as 24 and 8.
  return draw(
    width,
    height,
    box(0, 0, width, height, 26, `${colour}40`),
    `<rect x="5" y="5" width="${width - 10}" height="${height - 10}" rx="22" fill="none" stroke="${colour}" stroke-width="6" stroke-dasharray="18 14" stroke-linecap="round"/>`,
  );
}

export function cart({ width, colour = colours.wood }: Look = {}): Picture {
  const { light, main, dark } = tones(colour);
  // Four bars centred on the hub at 170, 168 make eight spokes, because each one reaches out to
  // both sides.
  const spokes = [0, 45, 90, 135].map((angle) => turn(angle, 170, 168, box(165, 106, 10, 124, 4, main)));
  // The wheel depends on its order. The ring covers radius 56 to 70 and so hides the spoke ends at
  // 62, while the dark disc of 72 remains as a thin outer edge. The planks lose 12 per row and
  // move in by 6 to follow the tapering body.
  return resized(
    standing(
      420,
      250,
      line('M290 126 L412 104', dark, 13),
      path('M20 44 H316 L296 142 H40 Z', dark),
      [0, 1, 2].map((row) => box(28 + row * 6, 46 + row * 32, 280 - row * 12, 27, 6, row % 2 ? light : main)),
      box(12, 34, 312, 16, 8, light),
      disc(170, 168, 72, dark),
      disc(170, 168, 56, '#f3dfbf'),
      spokes,
      `<circle cx="170" cy="168" r="63" fill="none" stroke="${darker(colour, 0.4)}" stroke-width="14"/>`,
      disc(170, 168, 16, light),
    ),
    width,
  );
}

/** It hangs down from its upper end. */
export function rope({ width = 26, height = 300, colour = '#e3bd7e' }: Look = {}): Picture {
  const { light, dark } = tones(colour);
  // Strands slant across every 18 units. The one extra strand carries the twist past the lower
  // end: at height 300 there are 18, the last around y 306. The outline's radius of half the width
  // rounds both ends.
  return draw(
    width,
    height,
    inside(
      box(0, 0, width, height, width / 2, '#fff'),
      box(0, 0, width, height, 0, colour),
      Array.from({ length: Math.ceil(height / 18) + 1 }, (_, i) => [
        line(`M-4 ${i * 18 + 8} L${width + 4} ${i * 18 - 8}`, dark, 4),
        line(`M2 ${i * 18} L${width * 0.6} ${i * 18 - 6}`, light, 4),
      ]),
    ),
  );
}

/** A window of two halves that comes towards the player; a choice goes on each pane. */
export function glassGate({ width = 620, height = 330, colour = '#7d9cf0' }: Look = {}): Picture {
  const half = width / 2;
  // Glass for one half. It spans exactly the opening cut into the frame: at 620 wide the panes run
  // from 20 to 300 and from 320 to 600, and end at height - 36. Move the openings and these
  // numbers must follow.
  const pane = (x: number) => [
    box(x, 24, half - 30, height - 60, 14, '#cfefff8c'),
    inside(
      box(x, 24, half - 30, height - 60, 14, '#fff'),
      faint(0.35, path(`M${x + 20} ${height} L${x + half * 0.5} 0 h40 L${x + 70} ${height} Z`, white)),
    ),
  ];
  // The even-odd rule turns the inner outlines into holes, so whatever lies behind the gate shows
  // through the half transparent panes. The darker frame sits lower than the coloured one and
  // shows as its lower edge.
  return standing(
    width,
    height,
    `<path fill-rule="evenodd" fill="${darker(colour)}" d="M24 6 H${width - 24} q24 0 24 24 V${height - 8} H0 V30 q0 -24 24 -24 M20 24 V${height - 36} H${half - 10} V24 Z M${half + 10} 24 V${height - 36} H${width - 20} V24 Z"/>`,
    `<path fill-rule="evenodd" fill="${colour}" d="M24 0 H${width - 24} q24 0 24 24 V${height - 16} H0 V24 q0 -24 24 -24 M20 22 V${height - 36} H${half - 10} V22 Z M${half + 10} 22 V${height - 36} H${width - 20} V22 Z"/>`,
    pane(20),
    pane(half + 10),
    line(`M26 10 H${width * 0.4}`, lighter(colour, 0.5), 5),
  );
}

/** A cabin for showers, fitting rooms and toilets; open it shows its tiles. */
export function cubicle({
  width = 230,
  height = 460,
  colour = '#5fb3d9',
  open = false,
}: Look & { open?: boolean } = {}): Picture {
  const { light, main, dark } = tones(colour);
  const tiles = [
    box(12, 12, width - 24, height - 20, 4, '#dff1f5'),
    Array.from({ length: Math.ceil(height / 46) }, (_, i) => line(`M12 ${14 + i * 46} H${width - 12}`, '#c3e0e8', 3)),
    Array.from({ length: Math.floor(width / 46) }, (_, i) => line(`M${i * 46 + 46} 12 V${height - 10}`, '#c3e0e8', 3)),
    line(`M${width / 2} 12 V66`, steel, 10),
    path(`M${width / 2 - 34} 84 q4 -26 34 -26 t34 26 Z`, slate),
  ];
  // The door ends at height - 48 and is drawn after the dark strip that starts at height - 60. The
  // overlap of 12 hides the seam and leaves a gap of 48 under the door.
  const leaf = [
    box(12, 12, width - 24, height - 60, 8, main),
    box(12, 12, 16, height - 60, [8, 0, 0, 8], light),
    box(width / 2 - 26, 58, 52, 52, 12, lighter(colour, 0.8)),
    disc(width - 38, height * 0.48, 11, white),
  ];
  return draw(
    width,
    height,
    box(0, 0, width, height, [14, 14, 0, 0], dark),
    open ? tiles : [box(12, height - 60, width - 24, 60, 0, darker(colour, 0.45)), leaf],
  );
}

/** Stands on its quill. */
export function feather({ width, colour = '#ff7b86' }: Look = {}): Picture {
  // The second path repeats the right side of the first and closes straight down the middle, which
  // shades one half. The quill comes last to cover that seam.
  return resized(
    draw(
      64,
      150,
      path('M32 8 C62 34 62 88 34 120 C4 92 2 38 32 8 Z', colour),
      path('M32 8 C62 34 62 88 34 120 Z', darker(colour, 0.18)),
      line('M32 24 L34 146', '#fff6d8', 5),
    ),
    width,
  );
}

/** The upper half of a shell, on whoever has just hatched. */
export const eggCap = draw(230, 110, path('M4 80Q20 0 115 0Q210 0 226 80L190 106L152 76L114 108L76 76L40 106z', '#fff3df'), oval(70, 34, 24, 10, '#ffffff'));

/** With its flame. */
export const massager = draw(
  150,
  150,
  box(30, 22, 86, 46, 16, '#4a4266'),
  box(76, 58, 30, 78, 12, '#2a2440'),
  box(14, 34, 22, 22, 4, '#b9c2cf'),
  disc(12, 45, 15, '#f8394b'),
);
/**
 * A finished picture, not a builder: users share this one object and can get another size through
 * resized. The body starts at 70 and covers the last 2 units of the metal cap, so no gap shows
 * between them.
 */
export const pocketLighter = draw(
  80,
  150,
  path('M40 0C58 24 56 44 40 46C24 44 22 24 40 0Z', '#ffb02e'),
  path('M40 18C48 30 47 42 40 43C33 42 32 30 40 18Z', '#fff1a8'),
  box(18, 46, 44, 26, 6, '#cfd3e6'),
  disc(56, 52, 10, '#8a87a5'),
  box(8, 70, 64, 78, 12, '#f8554b'),
  box(8, 70, 16, 78, 8, '#ff8a80'),
);

/**
 * The keys are the functions' own names, so renaming a builder renames its entry. The values have
 * to be called to get a picture, unlike the constants above, which are pictures already and aren't
 * listed here.
 */
export const props = {
  feather,
  stageCurtain,
  spotlight,
  queueRope,
  signboard,
  podium,
  balloons,
  bunting,
  weddingArch,
  redCarpet,
  prizeChest,
  throne,
  pillar,
  lantern,
  foldingScreen,
  altar,
  bars,
  liftDoors,
  lockers,
  vendingMachine,
  mirror,
  crate,
  barrel,
  playingCard,
  banknote,
  sheet,
  plate,
  slot,
  cart,
  rope,
  glassGate,
  cubicle,
} as const;
