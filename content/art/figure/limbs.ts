import { ARM, FOREARM, hang, LEG, type Build } from './body';
import type { Doll } from './Doll';
import type { Limbs } from './BodyMotion';

const DEGREES = 180 / Math.PI;
/** From the wrist to the middle of the hand. */
const PALM = 8;
/** How forearms hang while nothing moves them. */
export const ELBOW = -5;

/** Turns of two joined bones that hang down, so that the end of the second one gets to a point. */
function bend(x: number, y: number, upper: number, lower: number, outwards: 1 | -1): [number, number] {
  const way = Math.min(Math.max(Math.hypot(x, y), Math.abs(upper - lower) + 0.5), upper + lower - 0.01);
  // A raised arm may lean to either side without going round the other way.
  const turn = Math.atan2(x, -y);
  const towards = turn < -Math.PI / 2 ? turn + 2 * Math.PI : turn;
  const atRoot = Math.acos((upper ** 2 + way ** 2 - lower ** 2) / (2 * upper * way));
  const atJoint = Math.PI - Math.acos((upper ** 2 + lower ** 2 - way ** 2) / (2 * upper * lower));
  return [(towards + outwards * atRoot) * DEGREES, -outwards * atJoint * DEGREES];
}

export function personLimbs(build: Build, stride: number, doll: Doll): Limbs {
  return {
    doll,
    waist: build.waist,
    stride,
    kind: 'person',
    arm(x, y, elbow) {
      const [arm, forearm] = bend(x - (build.shoulder - 8), y - 92, ARM, FOREARM + PALM, elbow === 'out' ? 1 : -1);
      return { arm: arm - hang(build), forearm: forearm - ELBOW };
    },
    leg(x, y, lowered, knee, side) {
      const mirrored = side === 'Left' ? -1 : 1;
      const [thigh, shin] = bend(x * mirrored, y + lowered - 2 * LEG, LEG, LEG, knee === 'out' ? 1 : mirrored);
      return { thigh, shin, foot: -thigh - shin };
    },
  };
}
