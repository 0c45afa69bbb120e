/*
 * Draws interchangeable body parts for a starfish figure and sorts them into the slots from which
 * the figure is dressed. A part is a function from colour to shapes, kept in tables for legs,
 * bodies, arms and faces. grown runs a table through a frame such as aroundJoint or onHead and
 * yields one picture per part and colour, which starfishSlots then hangs on bones. The same tables
 * feed the offer cards, and the arms also serve as masks for the net. Two sponge characters and a
 * rock house with its door stand apart from this machinery.
 */
import { both } from '../figure/face';
import type { Extra } from '../figure/figure';
import { hairOf, hairColours } from '../figure/hair';
import { skulls } from '../figure/skulls';
import { aroundJoint } from '../figure/worn';
import { darker, lighter } from '../palette';
import { draw, place, type Picture } from '../picture';
import { box, disc, line, move, oval, path, type Shape } from '../shapes';
import { onFace, onHead } from '../wardrobe';
import { cut } from './dressing';

/** A starfish who grows whatever he likes. Each part is drawn in any colour. */

const ORANGE = '#ff8f5a';
/** Pearl, batter and ink. */
const paints = { 白: '#ece4ff', 面粉: '#ffe2a1', 黑: '#544b70' };

/**
 * Takes the main colour and derives shades from it, which lets one description serve the orange
 * original and the painted versions.
 */
type Part = (colour: string) => Shape;

/**
 * Spots are 35 percent lighter than the given colour, so they stay visible on whatever paint lies
 * beneath.
 */
const spots = (colour: string, ...at: readonly (readonly [x: number, y: number])[]) =>
  at.map(([x, y]) => disc(x, y, 5.5, lighter(colour, 0.35)));
/**
 * Centres the feet 7 further out than the legs: 34 apart from the middle gives feet at 41. Callers
 * list them first so that the legs stand in front.
 */
const feet = (colour: string, apart: number) => both((side) => oval(side * (apart + 7), 121, 23, 10, darker(colour, 0.1)));

/**
 * The keys become picture names. grown adds the paint's name as a suffix, so 肌肉腿 also yields 肌肉腿白,
 * 肌肉腿面粉 and 肌肉腿黑; renaming a key here renames four pictures.
 */
const legs: Record<string, Part> = {
  肌肉腿: (c) => [
    feet(c, 34),
    both((side) => [
      oval(side * 34, 90, 19, 32, c),
      oval(side * 31, 34, 29, 42, c),
      line(`M${side * 22} 50q${side * 12} 12 ${side * 24} -2M${side * 34} 78v22`, darker(c, 0.16), 4),
    ]),
  ],
  细狗腿: (c) => [
    feet(c, 20),
    both((side) => [line(`M${side * 16} 4L${side * 27} 60L${side * 20} 116`, c, 10), disc(side * 27, 60, 10, darker(c, 0.1))]),
  ],
  // Counting from 3 down draws the outer tentacles first, so the inner ones overlap them. The
  // lower ends sit at 65, 40 and 15 from the middle before curling 24 outward, and the darker
  // middle one keeps neighbours apart.
  章鱼腿: (c) =>
    both((side) =>
      [3, 2, 1].map((i) => [
        line(`M${side * 12} 6Q${side * (6 + i * 24)} 40 ${side * (i * 25 - 10)} 108q${side * 12} 18 ${side * 24} 0`, i % 2 ? c : darker(c, 0.08), 24),
        [62, 84].map((y) => disc(side * (i * 24 - 6), y, 4.5, lighter(c, 0.45))),
      ]),
    ),
};
/**
 * Bodies run from roughly y -100 to 20 around the torso's origin, and the arms are drawn to meet
 * their shoulders near y -84. A body with a much lower or narrower top would leave the arms loose.
 */
const bodies: Record<string, Part> = {
  倒三角身体: (c) => [
    path('M-84 -96Q0 -126 84 -96Q80 -48 36 14Q0 26 -36 14Q-80 -48 -84 -96z', c),
    line('M0 -96V6M-58 -68Q-28 -48 0 -64Q28 -48 58 -68M-30 -38H30M-26 -18H26', darker(c, 0.16), 4.5),
  ],
  脂肪身体: (c) => [
    oval(0, -86, 52, 34, c),
    oval(0, -30, 94, 56, c),
    line('M-60 -2Q0 22 60 -2M-40 -62Q-20 -52 -4 -60M40 -62Q20 -52 4 -60', darker(c, 0.14), 4.5),
    oval(0, -22, 5, 7, darker(c, 0.25)),
  ],
  // The ribs are written out for left and right in one path, so a change to one half has to be
  // repeated with the sign of x turned.
  排骨身体: (c) => [
    path('M-42 -100Q0 -118 42 -100Q34 -40 30 14Q0 24 -30 14Q-34 -40 -42 -100z', c),
    [-80, -64, -48, -32].map((y) => line(`M-28 ${y}Q-14 ${y + 8} -5 ${y}M28 ${y}Q14 ${y + 8} 5 ${y}`, darker(c, 0.24), 5)),
  ],
};
/**
 * Besides being worn, these arms are painted white to cut out the nets, so a new arm here gains a
 * net picture of its own under the prefix 网兜.
 */
const arms: Record<string, Part> = {
  肌肉胳膊: (c) =>
    both((side) => [
      line(`M${side * 40} -84L${side * 112} -58L${side * 104} -112`, c, 32),
      disc(side * 86, -84, 23, c),
      disc(side * 102, -128, 20, c),
      line(`M${side * 74} -94q${side * 12} -10 ${side * 24} 0`, darker(c, 0.16), 4),
    ]),
  细狗胳膊: (c) => both((side) => [line(`M${side * 32} -92Q${side * 86} -60 ${side * 78} -6`, c, 10), disc(side * 78, 2, 11, c)]),
  粗胳膊: (c) => both((side) => [line(`M${side * 46} -80Q${side * 108} -50 ${side * 104} -8`, c, 48), disc(side * 104, 22, 20, c)]),
};
const faces: Record<string, Part> = {
  // The hair keeps its own colours and does not follow c, so it stays black on a painted face. A
  // hair style may lack a front part; the optional call then leaves undefined in the list, which
  // Shape permits.
  好看脸: (c) => [skulls.long.skull(c), hairOf('slick').front?.(hairColours.black, '#f8394b'), line('M-7 -1h14', darker(c, 0.2), 5)],
  麻子脸: (c) => [
    skulls.chubby.skull(c),
    [[-58, -40], [-40, -26], [-62, -66], [56, -44], [40, -22], [64, -70], [-14, -122], [22, -130], [0, -104]].map(([x, y]) =>
      disc(x!, y!, 6, darker(c, 0.3)),
    ),
  ],
  // Wrinkles are a darker shade of the face colour, so they survive painting. T mirrors the curve,
  // turning a rise of 9 on the left into a dip on the right.
  纹路脸: (c) => [
    skulls.broad.skull(c),
    [-134, -120, -106].map((y) => line(`M-38 ${y}Q-18 ${y - 9} 0 ${y}T38 ${y}`, darker(c, 0.22), 4)),
    both((side) => line(`M${side * 56} -58l${side * 14} -8M${side * 56} -50h${side * 16}M${side * 34} -34q${side * 12} 8 ${side * 8} 20`, darker(c, 0.22), 4)),
  ],
};

/**
 * The parts he starts with. They are drawn in orange only and do not pass through grown, so there
 * are no painted variants of these names.
 */
const own = {
  海星腿: [feet(ORANGE, 40), both((side) => path(`M${side * 56} 0L${side * 66} 106Q${side * 54} 130 ${side * 34} 114L0 26z`, ORANGE)), spots(ORANGE, [-46, 52], [46, 52], [-50, 84], [50, 84])],
  海星身体: [path('M-60 -100Q0 -120 60 -100Q80 -40 56 14Q0 40 -56 14Q-80 -40 -60 -100z', ORANGE), spots(ORANGE, [0, -70], [-30, -40], [30, -40], [0, -8])],
  海星胳膊: [both((side) => path(`M${side * 36} -104L${side * 130} -62Q${side * 144} -46 ${side * 124} -36L${side * 44} -26z`, ORANGE)), spots(ORANGE, [-84, -62], [84, -62], [-110, -50], [110, -50])],
  海星头: path('M0 6C50 6 92 -8 88 -46C84 -84 52 -124 34 -140H-34C-52 -124 -84 -84 -88 -46C-92 -8 -50 6 0 6z', ORANGE),
  正常头角: [path('M-38 -136Q-24 -190 -8 -212Q0 -222 8 -212Q24 -190 38 -136z', ORANGE), spots(ORANGE, [0, -186], [0, -158])],
};

/** Each part as it grows, and in each colour that he can be painted. */
const grown = (parts: Readonly<Record<string, Part>>, drawn: (...shapes: Shape[]) => Picture) =>
  Object.fromEntries(
    Object.entries(parts).flatMap(([name, part]) => [
      [name, drawn(part(ORANGE))],
      ...Object.entries(paints).map(([suffix, colour]) => [name + suffix, drawn(part(colour))]),
    ]),
  ) as Record<string, Picture>;

/** A fishing net in the shape of something: whoever was caught in one calls it fashion. */
const netOver = (name: string, shape: Shape): Picture => {
  // Sixteen threads slant each way, 28 apart. The first set starts at x -330 to 90 and moves 240
  // right while falling 240; the second is its mirror image, and together they form diamonds.
  const threads = Array.from({ length: 16 }, (_, i) => `M${i * 28 - 330} -170l240 240M${330 - i * 28} -170l-240 240`).join('');
  // A mask lets threads through where its shape is bright, which is why the arms are passed in as
  // white. Shapes may be nested lists with gaps, so they are flattened and filtered before
  // joining; otherwise commas would end up in the markup. The name goes into the id, which must
  // differ between nets because a page looks ids up as a whole.
  return aroundJoint(`<mask id="net-${name}">${[shape].flat(9).filter(Boolean).join('')}</mask><g mask="url(#net-${name})">${line(threads, '#2f8f83', 3)}</g>`);
};

/** Even under water one wears something. */
const kelp = aroundJoint(
  Array.from({ length: 9 }, (_, i) => {
    // Nine strands start from -52 to 52 in steps of 13, less than their width of 16, so they
    // overlap without gaps.
    const x = i * 13 - 52;
    // Scaling x by 0.8 at the waist and 1.12 at the hem makes the skirt flare: the outermost
    // strand goes from 41.6 to 58.24. Odd strands hang 10 lower.
    return line(`M${x * 0.8} -4Q${x - 5} 20 ${x} 34T${x * 1.12} ${58 + (i % 2) * 10}`, i % 2 ? '#2f8f6b' : '#3fb08a', 16);
  }),
  line('M-46 0Q0 14 46 0', '#23735a', 11),
);

/**
 * The const assertion keeps 'head' as a literal type; without it the spread would carry a plain
 * string into the slots.
 */
const below = { under: 'head' } as const;
/**
 * Extra bones and what they hang from. The slot type takes its allowed on values from these keys,
 * so a slot can name a new bone only after it is added here.
 */
export const starfishBones = { 正常头角: { on: 'head' }, 歪头角掀开: { on: 'head' }, 痴呆表情: { on: 'head' }, 网兜细狗胳膊: { on: 'torso' } } as const;
/**
 * A slot with pictures offers a choice by name, while one with picture has a single look. Entries
 * hang on a standard bone or on one from starfishBones. Net arms get their names from the arms
 * table, so the starfish's own arm has no net. The tilted horn reuses the upright one, turned 24
 * degrees about a point on the head.
 */
export const starfishSlots: Readonly<Record<string, Extra<'hips' | 'torso' | 'head' | keyof typeof starfishBones>>> = {
  肌肉腿黑: { on: 'hips', pictures: { 海星腿: aroundJoint(own.海星腿), ...grown(legs, aroundJoint) }, ...below },
  海草裙: { on: 'hips', picture: kelp, ...below },
  肌肉胳膊: { on: 'torso', pictures: { 海星胳膊: aroundJoint(own.海星胳膊), ...grown(arms, aroundJoint) }, ...below },
  网兜肌肉胳膊: {
    on: '网兜细狗胳膊',
    pictures: Object.fromEntries(Object.entries(arms).map(([name, arm], i) => [`网兜${name}`, netOver(`${i}`, arm('#ffffff'))])),
    ...below,
  },
  脂肪身体黑: { on: 'torso', pictures: { 海星身体: aroundJoint(own.海星身体), ...grown(bodies, aroundJoint) }, ...below },
  正常头角: { on: '正常头角', picture: onHead(own.正常头角), under: 'mouth' },
  麻子脸黑: { on: 'head', pictures: { 海星头: onHead(own.海星头), ...grown(faces, onHead) }, under: 'mouth' },
  /** Grows back out of whatever head he has taken. */
  歪头角掀开: { on: '歪头角掀开', picture: onHead(`<g transform="rotate(24 0 -110)">${[own.正常头角].flat(9).join('')}</g>`) },
  痴呆表情: { on: '痴呆表情', pictures: { 正常表情: onFace(path('M24 50q10 16 0 22q-10 -6 0 -22z', '#a6e0fb')) } },
  痴呆表情张嘴: {
    on: 'head',
    pictures: {
      正常表情闭嘴: onFace(box(-7, 47, 14, 13, 3, '#ffffff')),
      好看脸张嘴: onFace(path('M32 24q3 11 14 14q-11 3 -14 14q-3 -11 -14 -14q11 -3 14 -14z', '#ffffff')),
      '纹路、麻子脸张嘴': onFace(path('M-15 44l4 20l9 -18zM3 46l11 14l3 -16z', '#ffe9a3')),
    },
  },
};

/** What the cards offer, by the numbers of the requests. */
const card = (part: Part, drawn: (...shapes: Shape[]) => Picture, x: number, y: number, width: number, height: number) => cut(drawn(part(ORANGE)), x, y, width, height);
/**
 * Cuts the same frame out of every part in a table, painted orange. The cards follow the order in
 * which the table's keys are written, so reordering a table also reorders its offers.
 */
const cards = (parts: Readonly<Record<string, Part>>, drawn: (...shapes: Shape[]) => Picture, ...frame: [number, number, number, number]) =>
  Object.values(parts).map((part) => card(part, drawn, ...frame));
const flour = draw(120, 140, path('M14 20Q60 0 106 20L116 132Q60 146 4 132z', '#e3c493'), box(24, 54, 72, 46, 8, '#f07f2e'), line('M14 22Q60 36 106 22', '#b08a55', 6), disc(60, 77, 14, '#fff6e2'));
const pearl = draw(
  150,
  140,
  path('M8 66Q75 -46 142 66Q75 96 8 66z', '#b58ad6'),
  line('M34 46L62 72M75 22V74M116 46L88 72', '#d9b8f5', 7),
  path('M8 74Q75 176 142 74Q75 100 8 74z', '#8f62b8'),
  disc(75, 78, 25, '#ece4ff'),
  disc(67, 70, 8, '#ffffff'),
);
const ink = draw(110, 140, box(34, 0, 42, 30, 8, '#8a5a3c'), path('M30 26H80Q106 50 104 90V122Q104 138 88 138H22Q6 138 6 122V90Q4 50 30 26z', '#3a3357'), oval(36, 84, 8, 24, '#7a70a0'));
/**
 * Rows hold legs, bodies, arms, faces and paints in that order, with three choices in each. The
 * last row matches the order of paints. Callers that pick by number depend on both orders.
 */
export const offers: readonly (readonly Picture[])[] = [
  cards(legs, aroundJoint, 74, 236, 172, 150),
  cards(bodies, aroundJoint, 55, 116, 210, 160),
  cards(arms, aroundJoint, 10, 84, 300, 200),
  cards(faces, onHead, 45, 40, 230, 200),
  [pearl, flour, ink],
];

/** One that has grown out of a part that was thrown away. */
export const littleStarfish = draw(
  300,
  460,
  move(150, 325, own.海星腿, own.海星胳膊, own.海星身体),
  move(150, 218, own.海星头, own.正常头角),
  move(150, 154, both((side) => [oval(side * 30, 0, 12, 16, '#402a32'), disc(side * 30 - 4, -6, 5, '#ffffff')]), path('M-20 26q20 8 40 0q-2 26 -20 26t-20 -26z', '#97174c')),
);

const PINK = '#ffa3c4';
/**
 * Holes are a darker shade of PINK and flattened to 0.8 of their width: size 9 is 7.2 high.
 */
const hole = (x: number, y: number, size = 9) => oval(x, y, size, size * 0.8, darker(PINK, 0.16));
/**
 * Shared by the large and the small sponge. It stands on an origin near the chin and reaches up to
 * about y -160, so the small one moves it down by 180 to fit its picture.
 */
const spongeHead = path('M-92 -60Q-104 -120 -60 -142Q-20 -168 24 -152Q92 -150 94 -86Q108 -20 56 2Q0 18 -52 4Q-96 -8 -92 -60z', PINK);
const bow = move(40, -146, both((side) => path(`M0 0L${side * 40} -22V22z`, '#f8394b')), disc(0, 0, 11, '#ffd54a'));
/** A bath sponge: full of holes, and soft. */
export const sponge: Picture = onHead(spongeHead, hole(-58, -104), hole(-26, -128, 7), hole(14, -120, 11), hole(66, -104, 8), hole(-70, -26), hole(70, -30, 11), hole(0, -94, 6), bow);
export const littleSponge = draw(
  230,
  210,
  move(115, 180, spongeHead, hole(-58, -104), hole(14, -120, 11), hole(66, -104), hole(-66, -26), hole(70, -30), bow),
  move(115, 112, both((side) => disc(side * 30, 0, 11, '#402a32')), line('M-14 26q14 13 28 0', '#402a32', 6)),
);
/**
 * Exported so that a body can be given the very colour of the head.
 */
export const spongeSkin = PINK;

/** A hollow rock that somebody lives in; the door is another picture. */
export const rockHouse = draw(
  330,
  470,
  path('M10 470Q-12 250 52 130Q120 -6 214 8Q320 40 326 250Q334 380 322 470z', '#7f8fbf'),
  path('M40 300Q50 150 120 80Q70 200 74 330z', '#96a6d4'),
  box(72, 156, 190, 314, [95, 95, 0, 0], '#2b3160'),
  place(draw(60, 60, disc(30, 30, 22, '#ffd54a'), disc(30, 30, 11, '#fff3c4')), 138, 60),
);
/**
 * Has the size and corner radii of the dark doorway in rockHouse, so placing it there at 72, 156
 * closes the opening exactly.
 */
export const rockDoor = draw(190, 314, box(0, 0, 190, 314, [95, 95, 0, 0], '#b0703e'), box(14, 14, 162, 300, [81, 81, 0, 0], '#d08d52'), line('M62 22V314M128 22V314', '#b0703e', 6), disc(154, 176, 11, '#ffd54a'));
