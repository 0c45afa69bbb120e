/*
 * Draws a wife who changes between human and wolf, the things that disguise her, and her bedroom
 * by night. Bodies, faces and headgear are generated as named pictures for two builds and several
 * skins, then gathered in wolfWifeSlots, where a scene picks them by name. The names are put
 * together from prefixes, so the prefix tables and the scenes must agree. The objects and the room
 * are plain pictures, and the window pieces share one size so that they can be stacked.
 */
import type { BuildName } from '../figure/body';
import { both } from '../figure/face';
import type { Extra } from '../figure/figure';
import { skulls } from '../figure/skulls';
import { aroundJoint } from '../figure/worn';
import { icon } from '../icons';
import { cut } from './dressing';
import { darker, lighter } from '../palette';
import { draw, place, type Picture } from '../picture';
import { box, disc, down, faint, line, oval, path, type Shape } from '../shapes';
import { clothes, hairBehind, hat, onFace, onHead, wider } from '../wardrobe';

/** A wife whom the full moon turns into a wolf, and all that makes her look like herself again. */

const GREY = '#9aa3c4';
const FAIR = '#ffdcc8';

/**
 * A strip of fur 30 wide with three tips hanging 17, 22 and 17 below y. Its steps add up to no
 * change in height, so closing the path gives a level upper edge.
 */
const tuft = (x: number, y: number, size = 1) => path(`M${x - 14 * size} ${y}l${6 * size} ${17 * size}l${5 * size} ${-9 * size}l${4 * size} ${14 * size}l${5 * size} ${-14 * size}l${6 * size} ${9 * size}l${4 * size} ${-17 * size}z`, darker(GREY, 0.25));
const fur = aroundJoint(
  [[-62, -50], [62, -50], [-72, -22], [72, -22], [-24, 62], [24, 62], [-26, 88], [26, 88]].map(([x, y]) => tuft(x!, y!)),
);

/**
 * Fixes everything but build and skin, so the variants differ in nothing else. Taking the type of
 * more from clothes keeps the two in step.
 */
const dressed = (build: BuildName, skin: `#${string}`, more: Parameters<typeof clothes>[1] = {}) =>
  clothes({ look: 'woman', build, skin, wear: 'sundress', colour: '#ffb3cf', shoes: 'bare' }, more);
/**
 * Claws spread with the size, 14.3 to either side for 26, but stay 10 wide and 13 long. They start
 * at 0.8 of the radius, so their roots overlap the paw.
 */
const paw = (x: number, y: number, size = 26) => [
  disc(x, y, size, GREY),
  [-0.55, 0, 0.55].map((at) => path(`M${x + at * size - 5} ${y + size * 0.8}h10l-5 13z`, '#fff8e8')),
];
const hand = (side: number) => paw(side * 80, 4);
const foot = (side: number) => paw(side * 34, 106, 23);
/**
 * Paws use joint coordinates and are shifted by 40, -30 onto the 400 by 420 body picture. The
 * shift is a fixed number, so it fits only while both frames keep their sizes.
 */
const pawsOn = (body: Picture, ...paws: Shape[]) => draw(400, 420, place(body, 0, 0), place(aroundJoint(paws), 40, -30));
/**
 * Only side 1 gets a hand and a foot; the other side stays human.
 */
const halfWolf = (build: BuildName, skin: `#${string}`) => pawsOn(dressed(build, skin), hand(1), foot(1));

/** Slim ones and others, as she grows paler. */
const builds = { '': 'plump', 瘦: 'normal' } as const;
/**
 * Two builds, two skins and two kinds make eight named pairs. For example, 瘦 with 白 and halfWolf
 * gives 瘦白半狼半人身体, of normal build in FAIR skin. An empty prefix adds nothing, so plump and grey
 * has the shortest name.
 */
const bodies = Object.entries(builds).flatMap(([slim, build]) =>
  Object.entries({ '': GREY, 白: FAIR } as const).flatMap(([pale, skin]) => [
    [`${slim}${pale}人类身体`, dressed(build, skin)] as const,
    [`${slim}${pale}半狼半人身体`, halfWolf(build, skin)] as const,
  ]),
);
/** For the ball she has an arm of its own. */
const oneArmed = dressed('plump', GREY, { without: 'Right' });
/**
 * The sleeve comes first and the grey forearm over it. The forearm ends near 70, 68, where the
 * slots add either a round hand or a paw. It replaces the right arm that oneArmed leaves out.
 */
const arm = [line('M0 4L30 44', '#ffb3cf', 34), line('M4 10L34 50L66 66', GREY, 27)];

/** The same, on a head that has become smaller. */
const slimmer = (picture: Picture) => draw(320, 440, place(picture, 10, 14, { width: 300 }));
/**
 * Adds a 瘦 copy beside every picture. slimmer brings the width from 320 to 300 and moves it in by
 * 10, which keeps it centred on the narrower head.
 */
const bothSizes = (pictures: Readonly<Record<string, Picture>>) =>
  Object.fromEntries(Object.entries(pictures).flatMap(([name, picture]) => [[name, picture], [`瘦${name}`, slimmer(picture)]]));

const muzzle = onFace(
  path('M0 -8C34 -6 58 14 58 40C58 66 30 74 0 74C-30 74 -58 66 -58 40C-58 14 -34 -6 0 -8z', '#e9ecf8'),
  path('M-17 0Q0 -8 17 0Q18 14 0 22Q-18 14 -17 0z', '#402a32'),
  both((side) => path(`M${side * 20} 58l${side * 5} 15l${side * 7} -14z`, '#ffffff')),
);
const chalk = onFace(both((side) => disc(side * 52, 26, 17, '#ff6f8a')));
/**
 * An empty slim means the chubby skull, and any other value the round one. Further pictures are
 * stacked in the order given, all in the head's 320 by 440 frame.
 */
const face = (slim: string, skin: string, ...more: Picture[]) =>
  draw(320, 440, place(onHead(skulls[slim ? 'round' : 'chubby'].skull(skin)), 0, 0), more.map((each) => place(each, 0, 0)));
/**
 * Two builds by three skins, each with and without a muzzle, give twelve pairs. The very first is
 * the plump grey 狼女脸, which the slots fetch by index.
 */
const faces = Object.keys(builds).flatMap((slim) =>
  Object.entries({ '': GREY, 白: FAIR, 惨白: '#ffffff' }).flatMap(([pale, skin]) => {
    // Only the white face gets rouge. It goes before the muzzle, which overlaps the inner part of
    // the cheeks.
    const paint = pale === '惨白' ? [chalk] : [];
    return [
      [`${slim}${pale}狼女脸`, face(slim, skin, ...paint, muzzle)] as const,
      [`${slim}${pale}正常脸`, face(slim, skin, ...paint)] as const,
    ];
  }),
);

const ears = onHead(
  both((side) => [
    path(`M${side * 20} -136L${side * 66} -206Q${side * 76} -212 ${side * 80} -198L${side * 86} -96z`, GREY),
    path(`M${side * 44} -138L${side * 66} -182L${side * 72} -120z`, '#ffb3c6'),
  ]),
);

/**
 * The root is at the right edge and the tip at the left. The pale tip starts on the same outline
 * points as the grey, so the two have to be changed together.
 */
export const tail: Picture = draw(
  190,
  120,
  path('M188 84Q130 116 70 92Q10 66 4 14Q34 34 40 26Q44 8 66 6Q74 44 116 50Q160 52 188 52z', GREY),
  path('M4 14Q34 34 40 26Q44 8 66 6Q70 26 82 36Q50 58 24 60Q8 40 4 14z', '#e9ecf8'),
);

/**
 * Bones added to the figure. Their keys widen the on values allowed in wolfWifeSlots, and most
 * pieces get their own bone instead of sharing the hips.
 */
export const wolfWifeBones = {
  ball: { on: 'hips' },
  人类身体拍球胳膊: { on: 'armRight' },
  狼人尾巴: { on: 'hips' },
  瘦身上毛毛: { on: 'hips' },
  身上红痕: { on: 'hips' },
  绷带勒住肉: { on: 'hips' },
  异味: { on: 'hips' },
  口罩: { on: 'head' },
  瘦耳朵发箍: { on: 'head' },
} as const;

/**
 * Icicles hanging from a level edge 32 wide, with tips 22, 34 and 24 below it. They are laid on a
 * body with pale blue skin.
 */
const frost = [[-64, 2], [64, 2], [-24, 96], [24, 96], [-34, -60], [40, -34]].map(([x, y]) =>
  path(`M${x! - 16} ${y}h32l-6 22l-6 -12l-5 24l-6 -20l-5 10z`, '#eefaff'),
);
/**
 * share draws the marks towards the middle for the slimmer body: at 0.86 an x of -66 becomes
 * -56.76. Heights and the length of the strokes stay the same.
 */
const weals = (share: number) =>
  aroundJoint([[-66, -44], [66, -44], [-72, -20], [70, -16], [-24, 70], [24, 74]].map(([x, y]) => line(`M${x! * share - 9} ${y! - 6}l18 10M${x! * share - 8} ${y! + 5}l14 8`, '#f8394b', 5)));

const below = { under: 'head' } as const;
/**
 * Body, head and headgear have separate slots, so a change of state has to pick matching names in
 * each, such as a 瘦 face with a 瘦 body. 狼女身 has paws on both sides, unlike the half forms. For the
 * ball game the body lacks its right arm, and the arm hangs on its own bone, where it can move
 * alone.
 */
export const wolfWifeSlots: Readonly<Record<string, Extra<'hips' | 'head' | keyof typeof wolfWifeBones>>> = {
  瘦狼女头: { on: 'head', pictures: { 狼女头: wider(hairBehind('long'), 1.14), 瘦狼女头: hairBehind('long') }, under: 'hairBack' },
  狼人尾巴: { on: '狼人尾巴', picture: tail, x: -92, y: -14, width: 130, ...below },
  瘦半狼半人身体: {
    on: 'hips',
    pictures: {
      狼女身: pawsOn(dressed('plump', GREY), [-1, 1].map((side) => [hand(side), foot(side)])),
      ...Object.fromEntries(bodies),
      僵硬狼型: pawsOn(dressed('plump', '#a9e3ff'), frost),
      人类身体拍球身体: oneArmed,
      半狼半人身体拍球身体: pawsOn(oneArmed, foot(1)),
    },
    ...below,
  },
  瘦身上毛毛: { on: '瘦身上毛毛', picture: fur, ...below },
  身上红痕: { on: '身上红痕', pictures: { 身上红痕: weals(1), 瘦身上红痕: weals(0.86) }, ...below },
  绷带勒住肉: { on: '绷带勒住肉', picture: aroundJoint([-64, -40, -16, 8].map((y, i) => line(`M-64 ${y + (i % 2) * 8}Q0 ${y + 16} 64 ${y + 8 - (i % 2) * 8}`, '#ffffff', 12))), ...below },
  半狼半人身体拍球胳膊: {
    on: '人类身体拍球胳膊',
    pictures: { 人类身体拍球胳膊: aroundJoint(arm, disc(70, 68, 19, GREY)), 半狼半人身体拍球胳膊: aroundJoint(arm, paw(70, 68)) },
    ...below,
  },
  ball: { on: 'ball', picture: icon('basketball'), x: 112, y: -22, width: 74, during: ['paiqiu'] },
  白狼女脸: { on: 'head', pictures: { 狼女脸: faces[0]![1], ...Object.fromEntries(faces) }, under: 'mouth' },
  瘦口罩: { on: '口罩', pictures: bothSizes({ 口罩: onFace(line('M-46 24L-80 6M46 24L80 6', '#ffffff', 5), path('M-50 18Q0 2 50 18V56Q0 84 -50 56z', '#a9dcff'), line('M-44 34Q0 26 44 34M-42 48Q0 44 42 48', '#7fc0ea', 4)) }) },
  耳朵发箍: {
    on: '瘦耳朵发箍',
    pictures: bothSizes({
      狼女耳朵: ears,
      耳朵发箍: onHead(
        both((side) => path(`M${side * 52} -158Q${side * 112} -172 ${side * 136} -96Q${side * 100} -84 ${side * 76} -112z`, GREY)),
        line('M-84 -92Q0 -214 84 -92', '#f7508d', 17),
      ),
      圣诞帽睡帽: draw(320, 440, place(ears, 0, 0), place(hat('santa', '#e0243f'), 0, 0)),
    }),
  },
  异味: { on: '异味', picture: aroundJoint(both((side) => [line(`M${side * 92} -20q${side * 18} -20 0 -40t0 -40`, '#8fc04a', 10), line(`M${side * 116} 0q${side * 18} -20 0 -40t0 -40`, '#b4d97a', 8)])) },
};

// Things that help, more or less

const print = (words: string, y: number, size: number, colour: string) => `<text x="65" y="${y}" font-size="${size}" text-anchor="middle" fill="${colour}">${words}</text>`;
/**
 * Words are centred on x 65, half the width of 130. The torn lower edge takes seven steps of 18,
 * from x 128 back to 2.
 */
export const bill = draw(
  130,
  160,
  path('M2 0H128V150l-18 -10l-18 12l-18 -12l-18 12l-18 -12l-18 12l-18 -12z', '#ffffff'),
  box(2, 0, 126, 52, 0, '#f8394b'),
  print('房贷', 40, 40, '#ffffff'),
  print('还差', 84, 26, '#4b2f3f'),
  print('30年', 124, 40, '#f8394b'),
);
export const tape = draw(150, 130, disc(70, 64, 60, '#f0a93a'), disc(70, 64, 50, '#ffc861'), disc(70, 64, 32, '#b9723a'), disc(70, 64, 25, '#fff3dc'), path('M70 124H146V98H104Q92 116 70 124z', '#f0a93a'));
export const clipper = draw(110, 170, box(18, 0, 74, 26, 4, '#cfd3e6'), line('M28 2v14M42 2v14M56 2v14M70 2v14M82 2v14', '#8a87a5', 5), box(14, 24, 82, 110, 26, '#4a4266'), box(42, 48, 26, 40, 12, '#f8394b'), line('M55 134Q55 160 90 166', '#2a2440', 8));
/**
 * Discs of falling radius in alternating white and lilac look like wound layers, and the larger
 * lilac shapes behind leave a thin outline.
 */
export const bandageRoll = draw(150, 120, disc(60, 60, 58, '#a79bc4'), path('M60 118H148V80H104z', '#a79bc4'), disc(60, 60, 54, '#ffffff'), disc(60, 60, 38, '#d9cfe8'), disc(60, 60, 24, '#ffffff'), disc(60, 60, 10, '#d2c8e0'), path('M60 114H144V84H108Q92 106 60 114z', '#ffffff'));
export const powder = draw(150, 140, path('M8 74H142Q134 132 75 134Q16 132 8 74z', '#f7508d'), oval(75, 74, 67, 20, '#ffb3cf'), oval(75, 74, 55, 14, '#ffe4d4'), disc(100, 46, 34, '#fff3f7'), disc(100, 22, 11, '#f7508d'));
export const flourBag = draw(120, 150, path('M12 22Q60 0 108 22L116 142Q60 154 4 142z', '#fffdf6'), box(22, 60, 76, 46, 8, '#5a9be0'), disc(60, 83, 15, '#fffdf6'), line('M14 26Q60 42 106 26', '#d9c69a', 6));
export const mask = draw(170, 110, line('M30 30Q-16 20 14 74M140 30Q186 20 156 74', '#ffffff', 6), path('M28 22Q85 -2 142 22V80Q85 124 28 80z', '#a9dcff'), line('M36 44Q85 32 134 44M38 62Q85 56 132 62', '#7fc0ea', 5));
export const hairband = draw(170, 120, line('M24 112Q20 16 85 16T146 112', '#f7508d', 17), disc(85, 18, 15, '#ffd54a'));
/**
 * Cuts the hat out of its head-sized picture so that it can lie about as an object.
 */
export const redHood = cut(hat('santa', '#e0243f'), 50, 0, 240, 170);
export const wigCard = draw(170, 150, path('M16 146Q-6 10 85 6T154 146H118Q132 76 110 52Q70 78 48 60Q40 96 52 146z', '#402a32'), line('M52 24Q84 12 118 26', '#7a5a68', 7));

// The room at night

export const bedroom = draw(
  750,
  1250,
  box(0, 0, 750, 780, 0, down('#6f74c4', '#8f8fdc')),
  Array.from({ length: 13 }, (_, i) => box(i * 60 + 10, 0, 22, 780, 0, '#ffffff0d')),
  box(0, 764, 750, 22, 0, '#a9a6ea'),
  box(0, 784, 750, 466, 0, down('#7b5f8f', '#8d6f9c')),
  [0, 1, 2, 3, 4, 5, 6].map((i) => line(`M${375 + (i - 3) * 105} 786L${375 + (i - 3) * 210} 1250`, '#6d5382', 4)),
  oval(375, 985, 330, 80, '#a78be066'),
);

/**
 * Size of the skies and both curtain pictures; placed at one point, they line up.
 */
const WINDOW = { width: 290, height: 310 };
const rod = line('M8 12H282', '#8a5440', 12);
const cloth = '#7a6fd0';
const folds = (xs: readonly number[]) => xs.map((x) => line(`M${x} 24V294`, darker(cloth, 0.14), 7));
/**
 * Further shapes lie between the pane and the middle bar, so stars, sun and clouds pass behind the
 * bar. It is 10 wide at 140, centred on the pane that runs from 48 to 242.
 */
const sky = (from: string, to: string, ...more: Shape[]) =>
  draw(WINDOW.width, WINDOW.height, box(36, 26, 218, 268, 12, '#fff3dc'), box(48, 38, 194, 244, 6, down(from, to)), more, box(140, 38, 10, 244, 0, '#fff3dc'));
export const nightSky = sky('#1f2263', '#4a50a8', [[80, 70], [110, 190], [210, 230], [70, 240]].map(([x, y]) => disc(x!, y!, 3.5, '#ffffff')));
export const daySky = sky('#6cc8f7', '#d9f4ff', disc(92, 92, 50, '#ffe98a88'), disc(92, 92, 32, '#ffd54a'), oval(190, 200, 44, 17, '#ffffff'), oval(214, 186, 24, 16, '#ffffff'));
/** The room behind her, when the curtains keep the moon out. */
export const dusk = draw(750, 1250, box(0, 0, 750, 1250, 0, '#1d1b4b66'));
export const moon = draw(110, 110, faint(0.35, disc(55, 55, 54, '#fff3a0')), disc(55, 55, 38, '#fff3b8'), disc(44, 46, 7, '#f2dc8a'), disc(66, 66, 10, '#f2dc8a'));
export const openCurtains = draw(
  WINDOW.width,
  WINDOW.height,
  box(0, 0, WINDOW.width, WINDOW.height, 0, '#ffffff01'),
  [false, true].map((flip) => {
    // Only the left curtain is drawn, but in a picture of full window width.
    const half = draw(WINDOW.width, WINDOW.height, path('M10 16H86Q84 150 34 196L46 300H6z', cloth), line('M30 24Q34 120 18 190M56 24Q56 110 26 190', darker(cloth, 0.14), 7), box(6, 190, 42, 14, 7, lighter(cloth, 0.5)));
    // Because the half is as wide as the window, mirroring it carries the top edge from 10 to 86
    // over to 204 to 280. The rod follows so that it covers both tops.
    return place(half, 0, 0, { flip });
  }),
  rod,
);
/**
 * Eight folds lie over a single cloth, which hides the whole pane; the rod again goes last.
 */
export const closedCurtains = draw(WINDOW.width, WINDOW.height, path('M6 16H284L288 302H2z', cloth), folds([34, 66, 98, 130, 160, 192, 224, 256]), rod);

/** A piece of the beam: it comes closer and closer. */
export const moonlight = (from: number, to: number) => {
  // The y at which the window ends. Above it the beam is still bounded by the pane, and below it
  // by two slanting edges.
  const sill = 269;
  // Left edge: it starts at x 10 on the sill and moves 0.45 right for each unit down, so y 469
  // gives 100.
  const left = (y: number) => `${10 + (y - sill) * 0.45} ${y}`;
  // Right edge, with the same slope, so the two stay 308 apart at any height.
  const right = (y: number) => `${197 + y * 0.45} ${y}`;
  // Out of the whole pane, down to its sill.
  const start = from < sill ? [left(sill), `197 ${sill}`] : [left(from)];
  // A piece from 400 to 600 has the corners 377 and 467 on the right, 158.95 and 68.95 on the
  // left. One that starts above the sill gains a corner there, and its to must lie below the sill
  // for the outline to hold. Pieces meet without a gap when one begins where the last ended.
  return draw(620, 840, path(`M${[right(from), right(to), left(to), ...start].join('L')}z`, '#fff3b066'));
};

/** She has wrapped herself up in it. */
export const quilt = draw(
  420,
  390,
  path('M132 24Q210 -14 288 24Q386 56 398 170L418 358Q210 414 2 358L22 170Q34 56 132 24z', '#ff9fbd'),
  path('M236 50Q250 210 218 384L262 382Q300 210 262 48z', '#f782a8'),
  [[86, 140], [160, 84], [60, 250], [160, 220], [120, 330], [330, 120], [310, 230], [360, 310]].map(([x, y]) => place(icon('red-heart'), x! - 20, y! - 20, { width: 40 })),
  path('M122 26Q210 -16 298 26Q316 46 306 64Q210 98 114 64Q104 46 122 26z', '#ffffff'),
);
