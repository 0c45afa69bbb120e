/*
 * Draws the sets, costumes and props for a museum in which people stand in for paintings. Worn
 * things go through onFace, onHead or aroundJoint and are drawn about a point on the body, so
 * negative coordinates lie left of it or above it. Loose things are drawn on a canvas of their own
 * that starts at 0, 0. The sceneries are bare lists of shapes, which frame takes as arguments and
 * clips to its opening, and the functions with a flag draw one prop in two states on the same
 * canvas. A hat or dummy that is seen both worn and loose keeps its shapes in one shared list,
 * moved to suit the loose canvas.
 */
import { both } from '../figure/face';
import { aroundJoint } from '../figure/worn';
import type { FigureRecord } from '../figure';
import { icon } from '../icons';
import { draw, place, type Picture } from '../picture';
import { box, disc, inside, line, move, oval, path, turn, type Shape } from '../shapes';
import { hairdo, hat, headOf, onFace, onHead } from '../wardrobe';

/** A museum whose pictures are on holiday, and what its staff needs to stand in for them. */

const GOLD = ['#b57a1e', '#f0b53a', '#ffd978', '#8a5a14'] as const;

/** Big enough for somebody to stand in. */
export const frame = (...scenery: Shape[]): Picture =>
  draw(
    350,
    580,
    box(0, 0, 350, 580, 12, GOLD[0]),
    box(7, 7, 336, 566, 9, GOLD[1]),
    box(18, 18, 314, 544, 6, GOLD[2]),
    box(27, 27, 296, 526, 3, GOLD[3]),
    inside(box(31, 31, 288, 518, 0, '#fff'), scenery),
    [[20, 20], [330, 20], [20, 560], [330, 560]].map(([x, y]) => [disc(x!, y!, 17, GOLD[0]), disc(x!, y!, 11, GOLD[2])]),
  );
/**
 * A list in the coordinates of frame, not a finished picture, so it can be spread into that call.
 * It covers the full 350 by 580, but the clip there shows only x 31 to 319 and y 31 to 549, so
 * anything that matters has to stay within those limits.
 */
export const lake = [
  box(0, 0, 350, 580, 0, '#a9b98a'),
  path('M0 250L70 170L120 220L210 130L270 210L350 160V580H0z', '#7f9a78'),
  path('M0 330Q90 290 170 330T350 320V580H0z', '#8c7a4a'),
  line('M40 560Q120 470 70 400T110 320', '#c9b27a', 22),
];
export const alps = [
  box(0, 0, 350, 580, 0, '#8fb0d0'),
  path('M0 330L90 150L150 250L250 90L350 290V580H0z', '#e9f0f8'),
  path('M0 450L130 360L350 430V580H0z', '#9a7f66'),
];
/**
 * The floor begins at y 500 and the opening of frame ends at 549, so 49 of its 80 units are seen.
 */
export const studio = [box(0, 0, 350, 580, 0, '#d9cdb8'), box(0, 500, 350, 80, 0, '#b59a78')];
/**
 * Each triple is the centre and radius of a cloud. Some run over the edge, such as the one at x 40
 * with radius 70, which reaches -30, and rely on the clip in frame to be cut off.
 */
export const heaven = [
  box(0, 0, 350, 580, 0, '#a8dcf5'),
  [[70, 90, 60], [290, 150, 70], [40, 320, 70], [320, 380, 64], [90, 540, 80], [210, 560, 90], [330, 550, 70]].map(([x, y, radius]) => disc(x!, y!, radius!, '#ffffff')),
];

/** What hung there: a postcard to go by. */
export const postcard = (ground: string, who: FigureRecord, ...worn: readonly Picture[]): Picture =>
  draw(
    170,
    210,
    box(4, 8, 166, 202, 8, '#3a1f4d2b'),
    box(0, 0, 166, 204, 8, '#ffffff'),
    inside(box(12, 12, 142, 180, 4, '#fff'), box(12, 12, 142, 180, 0, ground), [headOf(who), ...worn].map((each) => place(each, -37, 8, { width: 240 }))),
  );

// A wet guard with a paper smile

export const guardHair = hairdo('spiky', 'ink');
/**
 * The hairdo is placed unscaled at 0, 0, so strands and drops share its coordinates, with the
 * middle at x 160. For side 1 a strand runs from x 210 down to 264, and for side -1 from 110 down
 * to 56.
 */
export const wetHair = draw(
  320,
  440,
  place(hairdo('long', 'ink'), 0, 0),
  both((side) => path(`M${160 + side * 50} 82Q${160 + side * 110} 100 ${160 + side * 104} 300Q${160 + side * 84} 320 ${160 + side * 70} 296Q${160 + side * 84} 170 ${160 + side * 50} 82z`, '#2b2433')),
  [[70, 326], [252, 330], [98, 76]].map(([x, y]) => path(`M${x} ${y! - 18}q14 22 0 28q-14 -6 0 -28z`, '#7fd0ff')),
);
/**
 * The skin-coloured ovals come first to cover the open eyes, then the closed lids go on top. Their
 * colour is fixed, so they blend in only with a face of that tone.
 */
export const asleep = onFace(
  both((side) => [oval(side * 31, -2, 24, 25, '#ffd2b3'), line(`M${side * 31 - 17} 2q17 12 34 0`, '#3b2a33', 6)]),
  line('M96 -84h22l-22 26h22M132 -124h28l-28 32h28', '#5a86c9', 8),
);
/**
 * The strips of tape sit inside the outer turn, so they tilt with the paper. Each is also turned
 * about its own middle, by 30 to one side and -30 to the other.
 */
export const paperSmile = onFace(
  turn(-3, 0, 48, box(-58, 24, 116, 52, 5, '#fffdf3'), line('M-36 42Q0 66 36 42', '#b0433a', 8), both((side) => turn(side * 30, side * 56, 28, box(side * 56 - 18, 22, 36, 13, 2, '#ffe27acc')))),
);
export const smileCard = draw(130, 80, box(4, 6, 124, 72, 6, '#3a1f4d2b'), box(0, 0, 124, 72, 6, '#fffdf3'), line('M26 28Q62 60 98 28', '#b0433a', 9));

// A cleaner on a broom

export const cape = aroundJoint(path('M-44 -112Q0 -96 44 -112Q126 -60 150 92Q96 62 60 104Q20 70 -30 110Q-70 70 -138 100Q-116 -50 -44 -112z', '#d63a45'), line('M-96 -10Q-110 40 -112 76M92 -10Q108 30 116 70', '#a82834', 7));
/**
 * Drawn in head coordinates and used twice, so a change here shows both on the head and on the
 * loose hat.
 */
const bicorne = [path('M-142 -108Q-96 -226 0 -226Q96 -226 142 -108Q70 -150 0 -146Q-70 -150 -142 -108z', '#2f2a3f'), line('M-138 -110Q-70 -150 0 -146Q70 -150 138 -110', '#f0b53a', 8), disc(0, -184, 19, '#d63a45'), disc(0, -184, 12, '#ffffff'), disc(0, -184, 6, '#3f6fc0')];
export const bicorneHat = onHead(bicorne);
/**
 * The shift brings the tips from x -142 and 142 to 8 and 292, and the crown from y -226 to 10,
 * which just fits the 300 by 140 canvas.
 */
export const looseHat = draw(300, 140, move(150, 236, bicorne));
/**
 * A separate drawing from the worn cape, so colours have to be changed in both. The hook comes
 * first and the cloth covers its lower end.
 */
export const looseCape = draw(190, 200, line('M95 26V14a10 10 0 1 1 11 10', '#8a5440', 7), path('M60 26Q95 44 130 26L180 180Q140 160 118 192Q90 166 62 194Q40 164 8 184z', '#d63a45'), line('M60 27Q95 44 130 27', '#f0b53a', 8));
/** A cape before anybody has seen one in it, and a hat. */
export const tablecloth = draw(180, 120, box(6, 30, 168, 84, 14, '#a82834'), box(0, 14, 180, 84, 14, '#d63a45'), line('M8 44H172M8 70H172', '#a82834', 6), line('M10 92H170', '#f0b53a', 8));
export const feltHat = draw(200, 120, path('M48 92Q42 6 100 6Q158 6 152 92z', '#2f2a3f'), oval(100, 94, 98, 20, '#3f3a54'), line('M50 78Q100 96 150 78', '#f0b53a', 8));
export const flowers = aroundJoint([[-36, -70], [30, -62], [-8, -34], [-40, -2], [36, -8]].map(([x, y]) => [disc(x!, y!, 11, '#ffd0de'), disc(x!, y!, 5, '#ffb13d')]));
/**
 * The stick is drawn first so that the head hides its top. Both are centred on x 75: the stick is
 * 14 wide from 68, the head 138 wide from 6.
 */
export const hobbyHorse = draw(150, 330, box(68, 80, 14, 246, 7, '#b9824f'), place(icon('horse-face'), 6, 0, { width: 138 }));

// A courier in a turban

export const turban = onHead(
  path('M60 -176Q150 -150 140 -10Q136 66 112 84Q96 40 104 -20Q108 -90 60 -130z', '#f0c04a'),
  path('M-96 -66Q-116 -190 0 -196Q116 -190 96 -66Q50 -112 0 -112Q-50 -112 -96 -66z', '#4f86d0'),
  line('M-92 -92Q-40 -156 62 -168M-72 -132Q-20 -178 40 -184', '#3a6ab0', 7),
);
export const courierCap = hat('cap', '#ffb545');
export const nut = onHead(both((side) => [disc(side * 96, -24, 15, '#8d95a8'), disc(side * 96, -24, 6, '#5a6074')]));
export const pearl = onHead(both((side) => [line(`M${side * 92} -34v14`, '#c9a24a', 5), oval(side * 92, 4, 19, 25, '#fff6e6'), oval(side * 92 - 6, -5, 6, 8, '#ffffff')]));
/**
 * As large as the opening in frame, 288 by 518, so it fills that opening when it is placed at 31,
 * 31. The two sizes have to change together.
 */
const ground = (colour: string): Picture => draw(288, 518, box(0, 0, 288, 518, 0, colour));
export const daylight = ground('#d9cdb8');
export const darkness = ground('#17121f');
/**
 * When the lamp is off, the place of the beam holds false instead of a shape, and draw is relied
 * on to leave it out. The bulb is drawn in both states and only changes colour.
 */
export const spot = (isOn: boolean): Picture =>
  draw(190, 130, isOn && path('M58 66H132L188 130H2z', '#fff3a8a0'), line('M95 0V26', '#5a5266', 8), path('M62 66Q62 24 95 24Q128 24 128 66z', '#5a5266'), oval(95, 66, 33, 10, isOn ? '#fff3a8' : '#3a3344'));
/**
 * The folds mirror each other about the middle at x 80: 62 and 98 are 18 away from it, 36 and 124
 * are 44 away.
 */
export const curtains = draw(160, 200, box(0, 0, 160, 200, 8, '#8a5440'), box(10, 10, 140, 180, 4, '#5f7fb8'), [36, 62, 98, 124].map((x) => line(`M${x} 14V186`, '#4a679c', 7)), line('M80 10V190', '#3a5280', 5));

// A director in swaddling clothes

export const wings = aroundJoint(both((side) => [path(`M${side * 30} -70Q${side * 90} -170 ${side * 154} -150Q${side * 160} -110 ${side * 140} -92Q${side * 150} -66 ${side * 120} -54Q${side * 122} -30 ${side * 92} -26Q${side * 60} -10 ${side * 30} -40z`, '#ffffff'), line(`M${side * 52} -76Q${side * 96} -124 ${side * 140} -126M${side * 54} -58Q${side * 96} -84 ${side * 128} -80`, '#cfdcec', 6)]));
/**
 * The tips follow the same outline as the worn wings, but the inner edges start at 6 from the
 * middle instead of 30, since no body fills the gap here. The shift puts the tips at x 6 and 314
 * of 320. The control point at y -170 lands above the canvas, which does no harm because the curve
 * stays below it.
 */
export const looseWings = draw(
  320,
  170,
  move(
    160,
    168,
    both((side) => path(`M${side * 6} -50Q${side * 70} -170 ${side * 154} -150Q${side * 160} -110 ${side * 140} -92Q${side * 150} -66 ${side * 120} -54Q${side * 122} -30 ${side * 92} -26Q${side * 50} -4 ${side * 6} -20z`, '#ffffff')),
    line('M-140 -120Q-70 -110 0 -34Q70 -110 140 -120', '#b9cbe0', 7),
  ),
);
export const sash = aroundJoint(path('M-62 -108L-18 -112L92 -6L78 34L30 30z', '#ffffff'), line('M-50 -100L72 16', '#cfd3ea', 6));
/**
 * The ring is written as raw markup because it needs an outline and no fill, so that what is
 * behind it shows through.
 */
const teat = [oval(0, 62, 36, 23, '#ffd54a'), oval(0, 60, 16, 12, '#f8394b'), `<circle cx="0" cy="88" r="15" fill="none" stroke="#5a86c9" stroke-width="8"/>`];
/** Low enough to leave a moustache in sight. */
export const dummy = onFace(teat);
/**
 * With this shift the shield spans x 9 to 81 and the ring ends at y 83, its stroke included, so
 * the whole dummy fits the 90 by 90 canvas.
 */
export const looseDummy = draw(90, 90, move(45, -24, teat));
/**
 * Only the piece at the top depends on the flag: a wide dark opening or a small handle. Canvas,
 * box and cross stay put, so the two states can be swapped without a jump. The bars of the cross
 * share the centre 75, 85.
 */
export const medicineChest = (isOpen: boolean): Picture =>
  draw(150, 130, box(0, 26, 150, 100, 12, '#f4f5fb'), box(0, 112, 150, 14, 8, '#cfd3ea'), isOpen ? box(10, 8, 130, 44, 8, '#5a5266') : box(50, 10, 50, 22, 8, '#cfd3ea'), box(66, 62, 18, 46, 3, '#f8394b'), box(52, 76, 46, 18, 3, '#f8394b'));
