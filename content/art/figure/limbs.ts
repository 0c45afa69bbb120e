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
  const towards = Math.atan2(x, -y);
  const atRoot = Math.acos((upper ** 2 + way ** 2 - lower ** 2) / (2 * upper * way));
  const atJoint = Math.PI - Math.acos((upper ** 2 + lower ** 2 - way ** 2) / (2 * upper * lower));
  const turn = (towards + outwards * atRoot) * DEGREES;
  // A raised arm may lean to either side without going round the other way.
  return [turn < -90 ? turn + 360 : turn, -outwards * atJoint * DEGREES];
}

export function personLimbs(build: Build, doll: Doll, rest: Pick<Limbs, 'stride' | 'lying'>): Limbs {
  return {
    doll,
    waist: build.waist,
    ...rest,
    kind: 'person',
    arm(x, y, elbow) {
      const to = (side: 1 | -1) => bend(x - (build.shoulder - 8), y - 92, ARM, FOREARM + PALM, side);
      // The lower elbow is that of the arm that hangs straighter.
      const [low, high] = [to(1), to(-1)].sort(([a], [b]) => Math.cos(b / DEGREES) - Math.cos(a / DEGREES));
      const [arm, forearm] = { out: to(1), down: low!, up: high! }[elbow];
      return { arm: arm - hang(build), forearm: forearm - ELBOW };
    },
    leg(x, y, lowered, knee, side) {
      const mirrored = side === 'Left' ? -1 : 1;
      const [thigh, shin] = bend(x * mirrored, y + lowered - 2 * LEG, LEG, LEG, knee === 'out' ? 1 : mirrored);
      return { thigh, shin, foot: -thigh - shin };
    },
  };
}
