/*
 * Draws the scenery, disguises, clothes and props of one story as layered SVG pictures. Shapes are
 * passed in painting order, so a later one covers an earlier one where they overlap. Scenery and
 * props measure from the corner of a canvas whose size goes to draw, while things that are worn
 * are placed around zero on a face, a head or a joint. The pictures are constants built once when
 * the module loads, except houseRules and footage, which are functions because they show the heads
 * of figures that the caller hands in.
 */
import { both } from '../figure/face';
import { aroundJoint } from '../figure/worn';
import type { FigureRecord } from '../figure';
import { icon } from '../icons';
import { draw, place, type Picture } from '../picture';
import { box, disc, inside, line, oval, path } from '../shapes';
import { headOf, onFace, onHead } from '../wardrobe';

/** A shelter from relatives who ask at New Year why one is not married yet. */

export const insideOfShelter = draw(
  190,
  720,
  box(0, 0, 190, 720, 0, '#6b5f7a'),
  box(0, 0, 190, 560, 0, '#8a7c96'),
  disc(100, 70, 62, '#ffe9a855'),
  disc(100, 70, 24, '#ffe9a8'),
  box(0, 540, 190, 20, 0, '#554a63'),
);
/** Its outer wall over the door, with a hole for the guard's window. */
export const outerWall = draw(
  190,
  560,
  `<path fill-rule="evenodd" d="M0 0H190V560H0zM28 150V310H172V150z" fill="#9aa0b4"/>`,
  [40, 110, 350, 420, 490].map((y) => line(`M0 ${y}H190`, '#858ba0', 5)),
  box(20, 302, 160, 18, 6, '#6f758a'),
  `<rect x="24" y="146" width="152" height="168" rx="8" fill="none" stroke="#6f758a" stroke-width="10"/>`,
  box(0, 532, 190, 28, 0, '#ffc83d'),
  [0, 50, 100, 150].map((x) => path(`M${x} 560L${x + 20} 532H${x + 42}L${x + 22} 560z`, '#3a3344')),
);
export const steelDoor = draw(
  46,
  470,
  box(0, 0, 46, 470, 4, '#5f6a86'),
  box(6, 6, 12, 458, 3, '#8390ae'),
  [60, 170, 280, 390].map((y) => disc(32, y, 6, '#3f4860')),
);
/**
 * The panel is 112 high and its translucent backing ends at 6 + 114 = 120, so 8 units of shadow
 * show under it.
 */
export const neon = draw(430, 120, box(0, 6, 430, 114, 18, '#3a1f4d44'), box(0, 0, 430, 112, 18, '#2f2a4a'), `<rect x="10" y="10" width="410" height="92" rx="12" fill="none" stroke="#ff6f91" stroke-width="6"/>`);

/**
 * Only the x values are multiplied by side, so 1 gives a crescent from 12 to 54 and -1 its mirror
 * image at the same height.
 */
export const darkRings = onFace(both((side) => path(`M${side * 12} 16Q${side * 32} 44 ${side * 54} 14Q${side * 34} 28 ${side * 12} 16z`, '#6a5a86')));
/**
 * The rows are 16 high and 22 apart, with each dot at y + 8, the middle of its row. The badge
 * reaches x = 89, well past the case, which ends at 72, hence the canvas width of 90.
 */
export const busyPhone = draw(90, 130, box(6, 14, 66, 112, 12, '#2f2a3f'), box(12, 24, 54, 88, 4, '#bfe4ff'), [36, 58, 80].map((y) => [box(17, y, 44, 16, 4, '#ffffff'), disc(54, y + 8, 6, '#f8394b')]), disc(70, 18, 19, '#f8394b'), path('M66 8h8l-2 14h-4zM67 25h6v5h-6z', '#ffffff'));

/** Tied on: the strings give it away. */
export const prettyMask = onFace(
  line('M-92 -20L-70 -4M92 -20L70 -4', '#f8394b', 7),
  path('M-80 -34Q-74 -78 0 -80Q74 -78 80 -34Q84 70 0 92Q-84 70 -80 -34z', '#ffeadb'),
  both((side) => [oval(side * 32, 0, 19, 25, '#3a2a44'), disc(side * 32 - 6, -9, 8, '#ffffff'), disc(side * 32 + 6, 9, 4, '#ffffff'), line(`M${side * 50} -18l${side * 12} -10`, '#3a2a44', 6), oval(side * 54, 34, 15, 9, '#ff9fb4')]),
  path('M-13 48Q0 42 13 48Q0 64 -13 48z', '#f8394b'),
);
/**
 * Each card leans around a point near its own middle: x = 8 turns by -8 degrees about (36, 55).
 * The index i also picks the background and the shirt colour, so another card needs an entry in
 * both colour lists; the exclamation marks keep the type checker from reporting a missing one.
 */
export const suitors = draw(
  170,
  110,
  [[8, -8], [56, 0], [104, 8]].map(([x, angle], i) => `<g transform="rotate(${angle} ${x! + 28} 55)">${box(x!, 18, 58, 78, 5, '#ffffff')}${box(x! + 6, 24, 46, 50, 3, ['#ffd3dc', '#cfe8ff', '#fff0b8'][i]!)}${disc(x! + 29, 46, 14, '#ffd2b3')}${path(`M${x! + 13} 74q16 -22 32 0z`, ['#5a86c9', '#3a3344', '#58c08a'][i]!)}${path(`M${x! + 15} 44q14 -24 28 0q-14 -10 -28 0z`, '#3a2a33')}</g>`),
);
export const punkShades = onFace(path('M-70 -20H70L60 22H14L0 0L-14 22H-60z', '#2a2233'), line('M-50 -8L-36 8M22 -8L36 8', '#8a7fa0', 5));
export const rougedFace = onFace(both((side) => disc(side * 50, 28, 18, '#ff5a6ecc')), disc(24, 62, 8, '#3a2a33'));
/**
 * The closing curve is the hairline: it starts and ends at y = -92 and arches up to -116 in the
 * middle.
 */
export const punkHair = onHead(path('M-92 -92L-112 -160L-64 -142L-70 -214L-24 -168L0 -244L24 -168L70 -214L64 -142L112 -160L92 -92Q0 -140 -92 -92z', '#43c94b'));
export const wideEyes = onFace(both((side) => [disc(side * 32, 0, 26, '#ffffff'), disc(side * 32, 0, 9, '#3a2a33')]));
/**
 * Five petals, 72 degrees apart, turn around (58, -150). The yellow disc comes last to hide their
 * inner ends.
 */
export const redFlower = onHead([0, 72, 144, 216, 288].map((angle) => `<g transform="rotate(${angle} 58 -150)">${oval(58, -176, 18, 24, '#f8394b')}</g>`), disc(58, -150, 14, '#ffd54a'));

export const wrappedFace = onFace(path('M-92 10Q0 -16 92 10Q100 70 66 104H-66Q-100 70 -92 10z', '#e0655f'), line('M-86 36Q0 14 86 36M-76 66Q0 46 76 66', '#c24a46', 7), path('M40 92L88 96L96 176L56 170z', '#e0655f'));
/** What her mother has hung around her neck. */
export const forSale = aroundJoint(line('M-46 -104L-56 -62M46 -104L56 -62', '#8a5440', 6), box(-66, -66, 132, 78, 7, '#d9a86c'), place(icon('heart-suit'), -58, -58, { width: 54 }), path('M14 -46Q32 -66 48 -46Q52 -30 34 -24V-16H24V-34Q38 -36 36 -44Q30 -50 24 -40zM24 -8h10v10h-10z', '#5a3a2f'));

export const mole = onFace(disc(58, 74, 9, '#5a3a2a'));
/** All that the snow has left to see of him. */
export const furHood = onHead(
  `<path fill-rule="evenodd" d="M-112 20Q-136 -200 0 -206Q136 -200 112 20Q60 60 0 60Q-60 60 -112 20zM-58 -30Q-62 -104 0 -106Q62 -104 58 -30Q30 0 0 0Q-30 0 -58 -30z" fill="#4f6f8f"/>`,
  `<path d="M-58 -30Q-62 -104 0 -106Q62 -104 58 -30Q30 0 0 0Q-30 0 -58 -30z" fill="none" stroke="#f2e6d5" stroke-width="20"/>`,
);
/** His cat is single too. */
export const paw = draw(60, 70, box(14, 20, 32, 50, 14, '#f2a64e'), disc(30, 20, 19, '#f7bf7a'), [16, 30, 44].map((x, i) => disc(x, i === 1 ? 6 : 12, 6, '#ff9eb0')));
/**
 * Shoulders at y = -104 and x = 62 to either side. The flaps of openCoat start from the same two
 * points, so both coats sit alike on the body.
 */
const trunk = 'M-62 -104Q0 -116 62 -104Q88 -46 80 24H-80Q-88 -46 -62 -104z';
export const closedCoat = aroundJoint(path(trunk, '#4f6f8f'), line('M0 -106V22', '#3a546e', 6), [-70, -40, -10].map((y) => disc(12, y, 6, '#ffd54a')));
/**
 * Two columns of icons 44 wide fill the lining exactly, from -44 to 44. Position i belongs to name
 * i, so both lists must stay equally long; as const keeps the names literal types instead of plain
 * strings.
 */
export const openCoat = aroundJoint(
  path('M-62 -104L-118 -40L-104 34L-40 22V-100zM62 -104L118 -40L104 34L40 22V-100z', '#4f6f8f'),
  path('M-44 -104H44V22H-44z', '#ffe2a8'),
  [[-44, -100], [0, -100], [-44, -58], [0, -58], [-44, -18], [0, -18]].map(([x, y], i) => place(icon((['steaming-bowl', 'takeout-box', 'dumpling', 'cup-with-straw', 'takeout-box', 'steaming-bowl'] as const)[i]!), x!, y!, { width: 44 })),
);

/**
 * The bracket goes first so that the housing covers its end at (60, 60), and the eyes go last to
 * lie on the screen.
 */
export const camera = draw(
  150,
  170,
  line('M24 8V60H60', '#6f758a', 12),
  box(46, 36, 90, 50, 10, '#f4f5fb'),
  disc(130, 61, 19, '#3a3344'),
  disc(133, 61, 9, '#7fd0ff'),
  disc(64, 50, 7, '#f8394b'),
  box(22, 96, 122, 72, 10, '#2f2a3f'),
  box(30, 104, 106, 56, 5, '#7fb4e0'),
  place(icon('eyes'), 56, 104, { width: 54 }),
);
/** Who is welcome, and who is not. */
export const houseRules = (welcome: FigureRecord, unwanted: FigureRecord): Picture =>
  draw(
    180,
    270,
    box(30, 190, 12, 78, 0, '#8a5440'),
    box(138, 190, 12, 78, 0, '#8a5440'),
    box(0, 0, 180, 206, 12, '#8a5440'),
    box(8, 8, 164, 93, 6, '#d7f5d0'),
    box(8, 105, 164, 93, 6, '#ffd9d9'),
    inside(box(8, 8, 100, 93, 6, '#fff'), place(headOf(welcome), -22, -10, { width: 150 })),
    inside(box(8, 105, 100, 93, 6, '#fff'), place(headOf(unwanted), -22, 90, { width: 150 })),
    line('M116 56L132 74L160 34', '#2fae4a', 13),
    line('M118 130L158 172M158 130L118 172', '#f8394b', 13),
  );
/** What comes after her, and after him. */
export const footage = (who: FigureRecord, count: number): Picture => {
  // The head is built once and placed count times. The places are computed, not random, so the
  // same count gives the same crowd: with 4, the heads land at (10, 20), (147, 42), (284, 65) and
  // (121, 87), later ones lower and in front. The third reaches x = 434, past the screen's edge at
  // 424, which is why all of them are drawn inside the screen box. A count of 0 leaves an empty
  // landscape.
  const head = headOf(who);
  return draw(
    440,
    300,
    box(0, 0, 440, 300, 18, '#2f2a3f'),
    inside(
      box(16, 16, 408, 268, 8, '#fff'),
      box(16, 16, 408, 268, 0, '#5f7fa0'),
      box(16, 170, 408, 120, 0, '#dfeaf7'),
      Array.from({ length: count }, (_, i) => place(head, 10 + ((i * 137) % 300), 20 + Math.floor((i / count) * 90), { width: 150 })),
      [60, 110, 160, 210, 260].map((y) => line(`M16 ${y}H424`, '#ffffff22', 4)),
    ),
    disc(44, 42, 10, '#f8394b'),
  );
};
