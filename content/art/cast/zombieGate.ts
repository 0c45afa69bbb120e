/*
 * Draws a net, a lost sleeve and a desk once, when the module loads, and a whole gate scene anew
 * at each call of its function. Shapes are painted in the order in which they are given, so a
 * later one covers an earlier one and the order is the depth of each picture.
 */
import { bush, tree } from '../landscape';
import { colours } from '../palette';
import { draw, place, stand, standing, type Picture } from '../picture';
import { lockers, signboard } from '../props';
import { room } from '../rooms';
import { box, disc, faint, inside, line, oval, path } from '../shapes';

/** A butterfly net that comes down from above. */
export const net: Picture = draw(
  210,
  190,
  line('M132 74L200 6', colours.wood, 13),
  inside(
    path('M14 84Q20 186 78 184Q136 184 142 84z', '#fff'),
    path('M14 84Q20 186 78 184Q136 184 142 84z', '#ffffff77'),
    [0, 1, 2, 3, 4, 5, 6].map((i) => line(`M${-40 + i * 30} 70L${60 + i * 30} 190M${196 - i * 30} 70L${96 - i * 30} 190`, '#ffffff', 4)),
  ),
  `<ellipse cx="78" cy="82" rx="66" ry="24" fill="#3a1f4d22" stroke="#e0473a" stroke-width="11"/>`,
);

/** A sleeve with a green hand, which somebody has lost. */
export const looseArm: Picture = draw(
  130,
  60,
  disc(104, 32, 17, '#a8cf8e'),
  line('M104 22l16 -8M108 30l18 -2M106 40l15 7', '#a8cf8e', 9),
  box(12, 14, 84, 36, 15, '#ffc21f'),
  box(84, 14, 14, 36, 5, '#e8971e'),
  disc(14, 32, 11, '#f7f0e4'),
);

/** The barrier and the gate of a housing estate; a cage stands on it. */
export function estateGate(): Picture {
  // The joints run from y 496 in steps of 38 to 762, which ends them above the foot at 790. The
  // foot juts out 8 on either side, so its outer end falls beyond the sheet at both edges.
  const pillar = (x: number) => [
    box(x, 392, 78, 414, 8, '#d98a6a'),
    Array.from({ length: 8 }, (_, i) => line(`M${x + 6} ${496 + i * 38}H${x + 72}`, '#c27352', 4)),
    box(x - 8, 790, 94, 24, 6, '#b7664a'),
  ];
  // The pillars come after the trees and the signboard comes last, for it hides the pillars' tops:
  // it reaches from 384 to 480, they begin at 392.
  return draw(
    750,
    1250,
    place(room('park', { furnished: false, seed: 4 }), 0, 0),
    path('M130 780H620L750 1250H0z', '#c9cddd'),
    faint(0.5, [0, 1, 2, 3].map((i) => line(`M${100 - i * 26} ${880 + i * 100}H${650 + i * 26}`, '#ffffff', 4))),
    stand(tree({ width: 210 }), 606, 800),
    stand(lockers({ width: 210, height: 250, colour: '#ffb84d' }), 178, 806),
    stand(bush({ width: 130 }), 330, 800),
    pillar(0),
    pillar(672),
    place(signboard({ width: 750, height: 96, colour: '#b8433c' }), 0, 384),
  );
}

export const deskWithCloth: Picture = standing(
  730,
  150,
  path('M10 26H720V142H10z', '#3f73c4'),
  box(0, 8, 730, 30, 10, '#5f95e8'),
  oval(365, 92, 34, 34, '#ffd54a'),
  path('M365 68l7 16 17 2 -13 11 4 17 -15 -9 -15 9 4 -17 -13 -11 17 -2z', '#3f73c4'),
);
