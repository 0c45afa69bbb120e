/*
 * Draws ladies from two choices, a build and a skin, plus a cloth for the gown. Bare arms and
 * sleeves are kept as plain shapes and wrapped around the joint by the exported functions, so they
 * can be had apart, together or within a complete dressed figure. Wherever both are drawn, the
 * sleeve follows the arm and covers it.
 */
import { foot } from './diet';
import { both } from '../figure/face';
import { aroundJoint } from '../figure/worn';
import { darker, lighter } from '../palette';
import { place, type Picture } from '../picture';
import { box, disc, inside, line, oval, path, type Shape } from '../shapes';
import { skins, type Build, type Wash } from './slob';

/** Ladies of a court who get fat or thin and change their gowns while the level is played. All lies around the hips. */

/** What is seen of the body in a gown: neck, hands and feet. */
export const body = (build: Build, wash: Wash): Picture =>
  aroundJoint(
    both((side) => foot(side * 24, 122, skins[wash])),
    box(-17, -124, 34, 44, 8, darker(skins[wash], 0.1)),
    path(build === '胖' ? 'M-52 -100H52L70 30H-70z' : 'M-38 -100H38L34 30H-34z', skins[wash]),
  );

/** On the viewer's left or right. */
export const arm = (build: Build, wash: Wash, side: -1 | 1): Picture => aroundJoint(bare(build, wash, side));

function bare(build: Build, wash: Wash, side: -1 | 1): Shape {
  // Distances from the middle line, and side gives them their sign. A fat right arm runs from (58,
  // -84) to (104, 4), and its hand is a disc at height 14 with a radius of 27 * 0.66, about 18.
  const [shoulder, hand, thick] = build === '胖' ? [58, 104, 27] : [42, 70, 20];
  return [
    line(`M${side * shoulder} -84Q${side * (hand + 10)} -50 ${side * hand} 4`, darker(skins[wash], 0.07), thick),
    disc(side * hand, 14, thick * 0.66, skins[wash]),
  ];
}

export interface Cloth {
  /**
   * The neck opening and the sleeves are lighter and darker shades of this.
   */
  main: string;
  /**
   * Used for the crossed collar, the belt, the hem and the cuffs.
   */
  trim: string;
  /**
   * Adds patches, medallions or folds on top of the plain gown; left out, it adds nothing.
   */
  kind?: 'plain' | 'patched' | 'golden' | 'sheer';
}

/**
 * Both shapes start at the same neck height and end near the same hem, so a change of build keeps
 * gown, head and feet together.
 */
const outlines = {
  胖: 'M-50 -101Q0 -114 50 -101Q104 -56 112 10L126 112Q0 134 -126 112L-112 10Q-104 -56 -50 -101z',
  瘦: 'M-38 -101Q0 -112 38 -101Q44 -46 36 -8L86 112Q0 132 -86 112L-36 -8Q-44 -46 -38 -101z',
} as const;

export function gown(build: Build, { main, trim, kind = 'plain' }: Cloth): Picture {
  const cut = path(outlines[build], main);
  // Half the length of the belt, a little more than the gown is wide there (112 or 36), so that no
  // gap is left at its sides.
  const waist = build === '胖' ? 116 : 48;
  return aroundJoint(
    inside(
      cut,
      cut,
      path('M-30 -120L0 -44L30 -120z', lighter(main, 0.55)),
      line('M-34 -112L6 -38M34 -112L-6 -38', trim, 11),
      box(-waist, -18, waist * 2, 22, 4, trim),
      line('M-140 106Q0 136 140 106', trim, 16),
      kind === 'patched' && [
        box(-44, 28, 34, 30, 4, '#7a8a5a'),
        box(22, 62, 30, 28, 4, '#a0625a'),
        line('M-40 26v8m12 -8v8m12 -8v8M28 60v8m12 -8v8', '#fff3dc', 3),
      ],
      kind === 'golden' &&
        [-60, 0, 60].map((x, i) => [
          disc(x, 56 + (i % 2) * 16, 15, '#ffd84a'),
          disc(x, 56 + (i % 2) * 16, 7, '#f8394b'),
        ]),
      kind === 'sheer' && [-70, -24, 24, 70].map((x) => line(`M${x / 2} 8Q${x} 60 ${x * 1.2} 120`, '#ffffff99', 5)),
    ),
  );
}

const sleeve = (build: Build, { main, trim }: Cloth, side: -1 | 1): Shape => {
  // The sleeve reaches 8 further out than the bare hand, 112 to 104 or 78 to 70. On a fat arm the
  // cuff crosses the hand at about height 19 while the hand goes down to 32, so fingers still
  // show. Change these numbers together with those in bare.
  const [shoulder, hand] = build === '胖' ? [56, 112] : [38, 78];
  return [
    path(
      `M${side * (shoulder - 12)} -101Q${side * (shoulder + 20)} -96 ${side * (hand + 6)} -30L${side * (hand + 24)} 14L${side * (hand - 26)} 22L${side * (shoulder - 6)} -46z`,
      darker(main, 0.06),
    ),
    line(`M${side * (hand + 24)} 13L${side * (hand - 26)} 21`, trim, 9),
  ];
};
export const sleeves = (build: Build, cloth: Cloth): Picture => aroundJoint(both((side) => sleeve(build, cloth, side)));

/** An arm in its sleeve. */
export const dressedArm = (build: Build, wash: Wash, cloth: Cloth, side: -1 | 1): Picture =>
  aroundJoint(bare(build, wash, side), sleeve(build, cloth, side));

/** All in one: body, gown and both arms. */
export const dressed = (build: Build, wash: Wash, cloth: Cloth): Picture =>
  aroundJoint(
    [body(build, wash), gown(build, cloth)].map((picture) => place(picture, -160, -240)),
    both((side) => [bare(build, wash, side), sleeve(build, cloth, side)]),
  );

/**
 * The instrument rises 24 over a length of 300. The bridges follow the same slope with 20 - x *
 * 0.08, so the one at 60 sits at about 15.
 */
export const guzheng = aroundJoint(
  path('M-150 20L150 -4L150 24L-150 52z', '#8a4a2c'),
  path('M-150 14L150 -10L150 10L-150 38z', '#c97a45'),
  [0, 5, 10, 15].map((y) => line(`M-138 ${18 + y}L138 ${-5 + y}`, '#fff3dc', 2)),
  [-90, -40, 10, 60, 105].map((x) => oval(x, 20 - x * 0.08, 5, 9, '#fffdf6')),
);
