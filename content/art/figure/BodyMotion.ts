import type { Doll } from './Doll';
import { Motion, type EaseName } from './Motion';

type Side = 'Left' | 'Right';

/** Away from the body, up beside the face, or hanging. */
type Elbow = 'out' | 'up' | 'down';

/** Where hands and feet can go on a body. */
export interface Limbs {
  /** Turns that bring a hand to a point: x from the middle outwards, y up from the waist. */
  arm(x: number, y: number, elbow: Elbow): Readonly<Record<string, number>>;
  /** Turns that bring a foot to a point: x to the right of its hip, y up from the floor, the hips being lowered. */
  leg(x: number, y: number, lowered: number, knee: 'out' | 'front', side: Side): Readonly<Record<string, number>>;
  readonly doll: Doll;
  readonly waist: number;
  /** How long somebody is who lies, and how high above the floor his middle is then. */
  readonly lying: { length: number; height: number };
  /** How wide the steps are: long gowns make them small. */
  readonly stride: number;
  readonly kind: 'person' | 'paws' | 'wings';
}

type HandKey = readonly [time: number, x: number, y: number, ease?: EaseName, elbow?: Elbow];
type FootKey = readonly [time: number, x: number, y: number, lowered?: number, ease?: EaseName, knee?: 'out' | 'front'];

/** An animation of somebody with limbs. */
export class BodyMotion extends Motion {
  constructor(
    readonly limbs: Limbs,
    seconds: number,
    loops = true,
  ) {
    super(limbs.doll, seconds, loops);
  }

  /** Brings a hand to points. The elbow hangs while the hand is beside the body, and stands out while it is on it. */
  hand(side: Side, ...keys: HandKey[]): this {
    const usual = (x: number, y: number): Elbow => (x > 62 && y > 30 ? 'down' : y > 100 ? 'up' : 'out');
    return this.limb(
      side,
      keys.map(([time, x, y, ease, elbow = usual(x, y)]) => [time, this.limbs.arm(x, y, elbow), ease]),
    );
  }

  hands(...keys: HandKey[]): this {
    return this.hand('Left', ...keys).hand('Right', ...keys);
  }

  /** Brings a foot to points, from where it stands; `lowered` tells how much lower the hips are. */
  foot(side: Side, ...keys: FootKey[]): this {
    return this.limb(
      side,
      keys.map(([time, x, y, lowered = 0, ease, knee = 'front']) => [
        time,
        this.limbs.leg(x, y, lowered, knee, side),
        ease,
      ]),
    );
  }

  /** Draws hands before the face. */
  handsInFront(...sides: Side[]): this {
    return this.reorder(
      sides.flatMap((side) => ['held', 'hand', 'forearm'].map((part) => `${part}${side}`)),
      null,
    );
  }

  /** Seen half from the side, turned to the right: the limbs on that side are the far ones. */
  sideways(): this {
    const far = ['held', 'hand', 'forearm', 'arm', 'foot', 'shin', 'thigh'].map((part) => `${part}Right`);
    const legs = this.limbs.doll.slotNames.find((slot) => /^(foot|shin|thigh)Left$/.test(slot));
    return this.reorder(far, legs ?? null).size('footLeft', [0, -1, 1]);
  }

  private limb(side: Side, keys: readonly (readonly [number, Readonly<Record<string, number>>, EaseName?])[]): this {
    for (const joint of Object.keys(keys[0]![1])) {
      this.turn(`${joint}${side}`, ...keys.map(([time, turns, ease]) => [time, turns[joint]!, ease] as const));
    }
    return this;
  }
}
