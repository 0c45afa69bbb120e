/*
 * Draws food and the disguises made from it: sausages as ears or curlers, cream as a shave or a
 * face mask, a bucket as a hat. Small helpers return shapes for a given place or colour, and lists
 * such as cream and bricks are prepared once and reused or cropped by the pictures below them.
 * These lists are evaluated as the module loads, so they have to stand above their first use.
 * Things worn are drawn around zero, and objects on a canvas of their own size.
 */
import { both } from '../figure/face';
import { aroundJoint } from '../figure/worn';
import { icon } from '../icons';
import { draw, place } from '../picture';
import { box, disc, inside, line, oval, path, turn } from '../shapes';
import { onFace, onHead } from '../wardrobe';

/** A camp for losing weight: what its guests eat at night, and what it passes for. */

const ring = (colour: string, width: number, radiusX = 44, radiusY = 27) =>
  `<ellipse cx="0" cy="46" rx="${radiusX}" ry="${radiusY}" fill="none" stroke="${colour}" stroke-width="${width}"/>`;

/**
 * The thin ring has slightly smaller radii and lies wholly within the thick one, as a bright
 * streak on the sauce. The flakes alternate, dark red for even i and green for odd.
 */
export const chilliMouth = onFace(
  ring('#e8452a', 22),
  ring('#ff7a3d', 8, 42, 25),
  [[-46, 28], [40, 24], [54, 56], [-30, 76], [18, 80]].map(([x, y], i) => oval(x!, y!, 7, 4, i % 2 ? '#3f9a3f' : '#8f1d14')),
);
/**
 * Each hand reaches 11 units past the middle, so the two overlap and leave no gap over the mouth.
 */
export const coveredMouth = onFace(
  both((side) => [
    oval(side * 24, 50, 35, 28, '#f6bd9a'),
    [-12, 2, 16].map((y) => line(`M${side * 4} ${50 + y}H${side * 36}`, '#e09a78', 4)),
  ]),
);
/**
 * A spot is a point inside the drop, not its tip: for (-66, -46) the tip is at y = -70 and the
 * round end at -32. No spots give an empty list.
 */
const drops = (colour: string, ...spots: readonly (readonly [number, number])[]) =>
  spots.map(([x, y]) => path(`M${x} ${y - 24}q20 30 0 38q-20 -8 0 -38z`, colour));
export const sweat = onFace(drops('#5fc3ff', [-66, -46], [-30, -66], [34, -60], [70, -34], [-84, 14], [86, 24], [-56, 70], [58, 78]));
export const drool = onFace(both((side) => path(`M${side * 16} 56q-10 40 0 62q14 -14 10 -62z`, '#8fd6ff')));
/**
 * The darker box covers the can from y = 104 down, which makes the lighter part above look empty.
 */
export const spray = draw(
  110,
  170,
  box(22, 66, 66, 98, 18, '#7fd0ff'),
  box(22, 104, 66, 60, 18, '#4fb4f0'),
  box(42, 44, 26, 28, 4, '#ffffff'),
  path('M22 16H84V46H40Q22 46 22 16z', '#f8394b'),
  path('M30 46L20 72H34L44 46z', '#c5282a'),
  line('M14 20L2 12M14 28H0M14 36L2 44', '#5fc3ff', 5),
);

/** A jar in which the bottle stands. */
export const jar = draw(96, 90, box(4, 4, 88, 82, 18, '#ffb545'), box(4, 30, 88, 16, 0, '#e8902a'));
export const mist = draw(230, 190, [[70, 80, 56], [140, 60, 52], [165, 115, 50], [100, 125, 56]].map(([x, y, radius]) => disc(x!, y!, radius!, '#bfe6ffc0')));

/**
 * The same outline is drawn twice, as skin and then as a torn edge; plasteredShirt repeats it, so
 * keep the two alike.
 */
export const burstShirt = aroundJoint(
  path('M0 -74Q46 -30 0 18Q-46 -30 0 -74z', '#ffd2b3'),
  line('M0 -74Q46 -30 0 18Q-46 -30 0 -74z', '#e9e2f2', 7),
  oval(0, -20, 6, 9, '#c98a6a'),
);
/**
 * Each plaster turns around its own middle, one by 14 and one by -12 degrees. At 100 long they
 * reach well beyond the gap, which is 46 at its widest.
 */
export const plasteredShirt = aroundJoint(
  path('M0 -74Q46 -30 0 18Q-46 -30 0 -74z', '#ffd2b3'),
  [-48, -10].map((y) => turn(y < -30 ? 14 : -12, 0, y, box(-50, y - 13, 100, 26, 13, '#f2a96a'), box(-15, y - 13, 30, 26, 4, '#ffd9a8'))),
);
export const sewnShirt = aroundJoint(
  line('M0 -76V18', '#c5282a', 5),
  [-64, -46, -28, -10, 8].map((y) => line(`M-16 ${y - 5}L16 ${y + 5}`, '#c5282a', 6)),
);
export const bucket = draw(
  150,
  140,
  path('M6 12H144L122 136H28z', '#ffffff'),
  path('M6 12H34L48 136H28zM62 12H88L84 136H66zM116 12H144L122 136H102z', '#e0352f'),
  oval(75, 14, 70, 11, '#c5282a'),
  [26, 62, 98].map((x) => place(icon('poultry-leg'), x - 6, -16, { width: 46 })),
);
/**
 * The bucket upside down: its wide rim is now the brim at y = -104. The outer stripes share the
 * slanted sides of the white shape, so all of them narrow towards the top.
 */
export const bucketHat = onHead(
  path('M-104 -104H104L78 -232H-78z', '#ffffff'),
  path('M-104 -104H-62L-46 -232H-78zM-20 -104H20L16 -232H-16zM62 -104H104L78 -232H46z', '#e0352f'),
  oval(0, -104, 112, 15, '#c5282a'),
  place(icon('poultry-leg'), -34, -208, { width: 68 }),
);

/**
 * The point x, y is the middle of the sausage, which stands upright at angle 0. The cuts are
 * inside the same turn and so keep their place on the skin.
 */
const sausage = (x: number, y: number, angle: number) =>
  turn(angle, x, y, box(x - 17, y - 52, 34, 104, 17, '#b8452c'), [-26, 0, 26].map((up) => line(`M${x - 9} ${y + up - 5}L${x + 9} ${y + up + 5}`, '#7a2618', 6)));
export const sausageEars = onHead(both((side) => sausage(side * 102, -42, side * -8)));
/**
 * The angle follows x, so the row fans out evenly: -64 gives 58 degrees, 0 lies flat at 90 and 64
 * gives 122. The middle one sits higher because x = 0 counts as false.
 */
export const sausageCurlers = onHead([-64, 0, 64].map((x) => sausage(x, x ? -148 : -176, 90 + x * 0.5)), both((side) => sausage(side * 100, -92, side * 14)));
/**
 * Each lock falls between x = 76 and 132, in front of the place where sausageEars hang, centred on
 * 102.
 */
export const hairOverEars = onHead(both((side) => path(`M${side * 40} -150Q${side * 132} -150 ${side * 132} -20Q${side * 128} 30 ${side * 96} 30Q${side * 78} -20 ${side * 76} -90z`, '#4a3040')));
export const hairpins = draw(
  130,
  120,
  [[18, -14], [62, 0], [106, 14]].map(([x, angle]) => turn(angle!, x!, 60, line(`M${x! - 9} 108V26a9 9 0 0 1 18 0V108`, '#c2337a', 11))),
);
/**
 * Used whole by creamMouth and cropped by shavedCream, whose box starts at x = -6 and so drops
 * nearly all of the left half.
 */
const cream = [ring('#fffdf8', 27, 48, 30), both((side) => disc(side * 60, 30, 17, '#fffdf8')), disc(0, 8, 12, '#fffdf8'), disc(34, 78, 8, '#f8394b')];
export const creamMouth = onFace(cream);
/** What a razor leaves of it: one half, and two dabs. */
export const shavedCream = onFace(inside(box(-6, -40, 130, 150, 0, '#fff'), cream), disc(-62, 26, 9, '#fffdf8'), disc(-38, 50, 7, '#fffdf8'));
/**
 * The mouth is an opening from y = 26 to 66. It must stay in the same path as the mask, because
 * the even-odd rule cuts holes only within one path.
 */
export const creamMask = onFace(
  `<path fill-rule="evenodd" d="M-82 -8Q-76 -62 0 -64Q76 -62 82 -8Q86 74 0 86Q-86 74 -82 -8zM-30 46a30 20 0 0 0 60 0a30 20 0 0 0 -60 0z" fill="#fffdf8"/>`,
  both((side) => [disc(side * 34, 0, 27, '#4f9a3f'), disc(side * 34, 0, 22, '#cdeaa0'), [0, 120, 240].map((angle) => turn(angle, side * 34, 0, oval(side * 34, -10, 3, 6, '#fffbe0')))]),
);

export const campShirt = aroundJoint(path('M-58 -104Q0 -84 58 -104Q84 -50 74 22H-74Q-84 -50 -58 -104z', '#58c08a'), line('M-74 -10H74', '#ffffff', 12));
export const hanging = draw(
  150,
  170,
  line('M75 36V22a12 12 0 1 1 12 12M75 36L20 66M75 36L130 66', '#8a5440', 7),
  path('M44 48Q75 66 106 48L146 76L126 104L114 96V164H36V96L24 104L4 76z', '#58c08a'),
  box(36, 118, 78, 12, 0, '#ffffff'),
);
/**
 * Three columns by nine rows, reaching past the foot of the doorway so that brokenWall can crop
 * them to its arch.
 */
const bricks = Array.from({ length: 27 }, (_, i) => {
  const row = Math.floor(i / 3);
  // Odd rows move left by 39, half of the 78 step, to get a proper bond. For i = 4, row 1, the
  // brick starts at x = 78 - 39 + 4 = 43 and y = 34 and takes the third colour. Its 72 by 26
  // leaves joints of 6 and 5.
  return box((i % 3) * 78 - (row % 2) * 39 + 4, row * 31 + 3, 72, 26, 5, ['#d98a62', '#c97550', '#e39b74'][(i + row) % 3]!);
});
/** A doorway that somebody has bricked up in a hurry. */
export const brokenWall = draw(
  230,
  270,
  inside(path('M4 266V112Q4 4 115 4Q226 4 226 112V266z', '#fff'), box(0, 0, 230, 270, 0, '#8a5440'), bricks),
  path('M120 60L152 96L130 128L158 166L138 172L104 130L126 98z', '#2a1c3a'),
);
/**
 * Canvas and outer arch are the same as in brokenWall, so the two doorways match when one takes
 * the other's place.
 */
export const tunnel = draw(230, 270, path('M4 266V112Q4 4 115 4Q226 4 226 112V266z', '#8a5440'), path('M20 266V114Q20 22 115 22Q210 22 210 114V266z', '#2a1c3a'));
/**
 * Both pupils move 5 to the right instead of being mirrored, so the eyes look the same way.
 */
export const peeping = draw(120, 60, [34, 86].map((x) => [oval(x, 30, 25, 27, '#ffffff'), disc(x + 5, 32, 11, '#2a1c3a')]));
/**
 * Declared as const, so each entry is a triple of known length and x, y and radius need no
 * exclamation marks below.
 */
const puffs = [[120, 190, 100], [250, 140, 112], [370, 200, 100], [180, 300, 118], [320, 310, 122], [240, 410, 96]] as const;
export const hotpotSteam = draw(
  480,
  520,
  puffs.map(([x, y, radius]) => disc(x, y, radius, '#ff9a5acc')),
  [[130, 150], [320, 130], [210, 270], [330, 330], [160, 370]].map(([x, y]) => place(icon('hot-pepper'), x!, y!, { width: 56 })),
);
