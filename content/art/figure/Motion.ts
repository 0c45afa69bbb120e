import type { AnimationEntry, KeyEntry, PointKey } from '../../../src/engine/animation/SkeletonFile';
import type { Doll } from './Doll';

/** How a value comes to a key from the one before it. */
const eases = {
  soft: [0.4, 0, 0.6, 1],
  /** Sets off slowly. */
  in: [0.55, 0, 0.9, 0.5],
  /** Arrives slowly. */
  out: [0.15, 0.6, 0.4, 1],
  /** Shoots past its aim and comes back. */
  over: [0.3, 1.5, 0.6, 1],
  /** Draws back before it sets off. */
  wind: [0.4, 0, 0.7, -0.5],
  line: null,
  hold: 'stepped',
} as const;
export type EaseName = keyof typeof eases;

export type TurnKey = readonly [time: number, degrees: number, ease?: EaseName];
export type PointsKey = readonly [time: number, x: number, y: number, ease?: EaseName];
export type ShowKey = readonly [time: number, attachment: string | null];
type Side = 'Left' | 'Right';

/** Where hands and feet can go on a body. */
export interface Limbs {
  /** Turns that bring a hand to a point: x from the middle outwards, y up from the waist. */
  arm(x: number, y: number, elbow: 'out' | 'in'): Readonly<Record<string, number>>;
  /** Turns that bring a foot to a point: x to the right of its hip, y up from the floor, the hips being lowered. */
  leg(x: number, y: number, lowered: number, knee: 'out' | 'front', side: Side): Readonly<Record<string, number>>;
  readonly doll: Doll;
  readonly waist: number;
  /** How wide the steps are: long gowns make them small. */
  readonly stride: number;
  readonly kind: 'person' | 'paws' | 'wings';
}

const round = (value: number) => Math.round(value * 100) / 100;

/** One animation in the making. What moves comes back to where it began, unless it plays only once. */
export class Motion {
  private readonly bones: NonNullable<AnimationEntry['bones']> = {};
  private readonly slots: NonNullable<AnimationEntry['slots']> = {};
  private order: AnimationEntry['drawOrder'];

  constructor(
    readonly limbs: Limbs,
    readonly seconds: number,
    private readonly loops = true,
  ) {}

  get entry(): AnimationEntry {
    const { bones, slots, order } = this;
    return { bones, ...(Object.keys(slots).length > 0 && { slots }), ...(order && { drawOrder: order }) };
  }

  turn(bone: string, ...keys: TurnKey[]): this {
    return this.keys(bone, 'rotate', this.closed(keys).map(([time, angle, ease]) => [{ time, angle: round(angle) }, ease]));
  }

  move(bone: string, ...keys: PointsKey[]): this {
    return this.points(bone, 'translate', keys);
  }

  size(bone: string, ...keys: PointsKey[]): this {
    return this.points(bone, 'scale', keys);
  }

  show(slot: string, ...keys: ShowKey[]): this {
    if (!this.limbs.doll.slotNames.includes(slot)) return this;
    (this.slots[slot] ??= {}).attachment = keys.map(([time, name]) => ({ time: round(time), name }));
    return this;
  }

  fade(slot: string, ...keys: readonly (readonly [time: number, opacity: number, ease?: EaseName])[]): this {
    const hex = (opacity: number) => `ffffff${Math.round(opacity * 255).toString(16).padStart(2, '0')}`;
    const entries = this.closed(keys).map(([time, opacity, ease]) => [{ time, color: hex(opacity) }, ease] as const);
    (this.slots[slot] ??= {}).color = eased(entries);
    return this;
  }

  /** Brings a hand to points; the elbow keeps outside unless told otherwise. */
  hand(side: Side, ...keys: readonly (readonly [time: number, x: number, y: number, ease?: EaseName, elbow?: 'out' | 'in'])[]): this {
    return this.limb(side, keys.map(([time, x, y, ease, elbow = y > 92 ? 'in' : 'out']) => [time, this.limbs.arm(x, y, elbow), ease]));
  }

  hands(...keys: Parameters<Motion['hand']> extends [unknown, ...infer K] ? K : never): this {
    return this.hand('Left', ...keys).hand('Right', ...keys);
  }

  /** Brings a foot to points, from where it stands; `lowered` tells how much lower the hips are. */
  foot(side: Side, ...keys: readonly (readonly [time: number, x: number, y: number, lowered?: number, ease?: EaseName, knee?: 'out' | 'front'])[]): this {
    return this.limb(
      side,
      keys.map(([time, x, y, lowered = 0, ease, knee = 'front']) => [time, this.limbs.leg(x, y, lowered, knee, side), ease]),
    );
  }

  /** Draws hands before the face. */
  handsInFront(...sides: Side[]): this {
    return this.reorder(sides.flatMap((side) => ['held', 'hand', 'forearm'].map((part) => `${part}${side}`)), null);
  }

  /** Seen half from the side, turned to the right: the limbs on that side are the far ones. */
  sideways(): this {
    const far = ['held', 'hand', 'forearm', 'arm', 'foot', 'shin', 'thigh'].map((part) => `${part}Right`);
    const legs = this.limbs.doll.slotNames.find((slot) => /^(foot|shin|thigh)Left$/.test(slot));
    return this.reorder(far, legs ?? null).size('footLeft', [0, -1, 1]);
  }

  /** Puts slots right behind another one, or before all. */
  private reorder(names: readonly string[], behind: string | null): this {
    const { slotNames } = this.limbs.doll;
    const moved = names.filter((name) => slotNames.includes(name));
    const others = slotNames.filter((name) => !moved.includes(name));
    const at = behind === null ? others.length : others.indexOf(behind);
    const order = [...others.slice(0, at), ...moved, ...others.slice(at)];
    const offsets = slotNames.flatMap((slot, i) => (moved.includes(slot) ? [{ slot, offset: order.indexOf(slot) - i }] : []));
    if (offsets.length > 0) this.order = [{ time: 0, offsets }];
    return this;
  }

  private limb(side: Side, keys: readonly (readonly [number, Readonly<Record<string, number>>, EaseName?])[]): this {
    for (const joint of Object.keys(keys[0]![1])) {
      this.turn(`${joint}${side}`, ...keys.map(([time, turns, ease]) => [time, turns[joint]!, ease] as const));
    }
    return this;
  }

  private points(bone: string, kind: 'translate' | 'scale', keys: readonly PointsKey[]): this {
    return this.keys(bone, kind, this.closed(keys).map(([time, x, y, ease]) => [{ time, x: round(x), y: round(y) }, ease]));
  }

  private keys(bone: string, kind: 'rotate' | 'translate' | 'scale', keys: readonly (readonly [PointKey & { angle?: number }, EaseName?])[]): this {
    if (!this.limbs.doll.boneNames.includes(bone)) return this;
    const tracks = (this.bones[bone] ??= {});
    if (tracks[kind]) throw new Error(`"${bone}" has two movements of one kind`);
    tracks[kind] = eased(keys);
    return this;
  }

  /** Adds the way back to the beginning. */
  private closed<K extends readonly [number, ...unknown[]]>(keys: readonly K[]): readonly K[] {
    const [first] = keys;
    const last = keys.at(-1);
    if (!first || !last || !this.loops || keys.length === 1 || last[0] >= this.seconds) return keys;
    return [...keys, [this.seconds, ...first.slice(1).map((value) => (typeof value === 'string' ? undefined : value))] as unknown as K];
  }
}

/** The published layout tells at each key how it goes on from there. */
function eased<K extends KeyEntry>(keys: readonly (readonly [K, EaseName?])[]): K[] {
  return keys.map(([key, _], i) => {
    const curve = i + 1 < keys.length ? eases[keys[i + 1]![1] ?? 'soft'] : null;
    const timed = { ...key, time: round(key.time ?? 0) };
    if (curve === null) return timed;
    if (curve === 'stepped') return { ...timed, curve };
    const [x1, y1, x2, y2] = curve;
    return { ...timed, curve: x1, c2: y1, c3: x2, c4: y2 };
  });
}
