/*
 * Collects the keys of one animation through chained calls and turns them into an entry of a
 * skeleton file. Movements of bones pass through closed, which adds the way back for looping
 * motions, then keys, which asks the doll for the bone, and eased, which moves the easing: callers
 * write it at the key being arrived at, the file wants it at the key being left. Slots have their
 * own record, and a changed draw order waits apart until entry puts it all together.
 */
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
export type FadeKey = readonly [time: number, opacity: number, ease?: EaseName];

const round = (value: number) => Math.round(value * 100) / 100;

/** One animation in the making; bones and slots that the figure lacks are left out. What moves comes back to where it began, unless it plays only once. */
export class Motion {
  private readonly bones: NonNullable<AnimationEntry['bones']> = {};
  private readonly slots: NonNullable<AnimationEntry['slots']> = {};
  private order: AnimationEntry['drawOrder'];

  constructor(
    private readonly doll: Doll,
    readonly seconds: number,
    private readonly loops = true,
  ) {}

  /**
   * Slots and draw order are left out while nothing has set them. The records are handed out
   * uncopied, so later calls on this motion can still change an entry taken before.
   */
  get entry(): AnimationEntry {
    const { bones, slots, order } = this;
    return { bones, ...(Object.keys(slots).length > 0 && { slots }), ...(order && { drawOrder: order }) };
  }

  turn(bone: string, ...keys: TurnKey[]): this {
    return this.keys(
      bone,
      'rotate',
      this.closed(keys).map(([time, angle, ease]) => [{ time, angle: round(angle) }, ease]),
    );
  }

  move(bone: string, ...keys: PointsKey[]): this {
    return this.points(bone, 'translate', keys);
  }

  size(bone: string, ...keys: PointsKey[]): this {
    return this.points(bone, 'scale', keys);
  }

  /**
   * Pictures switch at once, so there is neither easing nor a closing key. A second call for the
   * same slot replaces the first one's keys.
   */
  show(slot: string, ...keys: ShowKey[]): this {
    if (!this.doll.hasSlot(slot)) return this;
    (this.slots[slot] ??= {}).attachment = keys.map(([time, name]) => ({ time: round(time), name }));
    return this;
  }

  fade(slot: string, ...keys: FadeKey[]): this {
    // Opacity runs from 0 to 1 to fit two hex digits after white: 0.5 becomes 128, thus ffffff80.
    const hex = (opacity: number) =>
      `ffffff${Math.round(opacity * 255)
        .toString(16)
        .padStart(2, '0')}`;
    const entries = this.closed(keys).map(([time, opacity, ease]) => [{ time, color: hex(opacity) }, ease] as const);
    (this.slots[slot] ??= {}).color = eased(entries);
    return this;
  }

  /** Puts slots right behind another one, or before all. */
  protected reorder(names: readonly string[], behind: string | null): this {
    const { slotNames } = this.doll;
    const moved = names.filter((name) => slotNames.includes(name));
    const others = slotNames.filter((name) => !moved.includes(name));
    // Later slots cover earlier ones, so taking the other slot's own place means lying right
    // behind it. With a, b, c, d, putting d behind b cuts a, b, c at 1 and gives a, d, b, c: d
    // went from 3 to 1, an offset of -2.
    const at = behind === null ? others.length : others.indexOf(behind);
    const order = [...others.slice(0, at), ...moved, ...others.slice(at)];
    const offsets = slotNames.flatMap((slot, i) =>
      moved.includes(slot) ? [{ slot, offset: order.indexOf(slot) - i }] : [],
    );
    if (offsets.length > 0) this.order = [{ time: 0, offsets }];
    return this;
  }

  private points(bone: string, kind: 'translate' | 'scale', keys: readonly PointsKey[]): this {
    return this.keys(
      bone,
      kind,
      this.closed(keys).map(([time, x, y, ease]) => [{ time, x: round(x), y: round(y) }, ease]),
    );
  }

  private keys(
    bone: string,
    kind: 'rotate' | 'translate' | 'scale',
    keys: readonly (readonly [PointKey & { angle?: number }, EaseName?])[],
  ): this {
    if (!this.doll.hasBone(bone)) return this;
    const tracks = (this.bones[bone] ??= {});
    // Each kind has a single track per bone, so a second call would silently wipe out the first.
    if (tracks[kind]) throw new Error(`"${bone}" has two movements of one kind`);
    tracks[kind] = eased(keys);
    return this;
  }

  /** Adds the way back to the beginning. */
  private closed<K extends readonly [number, ...unknown[]]>(keys: readonly K[]): readonly K[] {
    const [first] = keys;
    const last = keys.at(-1);
    // A single key simply holds, and keys that already reach the end need no way back.
    if (!first || !last || !this.loops || keys.length === 1 || last[0] >= this.seconds) return keys;
    return [
      ...keys,
      [this.seconds, ...first.slice(1).map((value) => (typeof value === 'string' ? undefined : value))] as unknown as K,
    ];
  }
}

/** The published layout tells at each key how it goes on from there. */
function eased<K extends KeyEntry>(keys: readonly (readonly [K, EaseName?])[]): K[] {
  return keys.map(([key], i) => {
    // In a turn with keys at 0 and 1, the second marked 'out', the curve of 'out' lands on the key
    // at 0. The last key has nothing to lead to and gets none.
    const curve = i + 1 < keys.length ? eases[keys[i + 1]![1] ?? 'soft'] : null;
    const timed = { ...key, time: round(key.time ?? 0) };
    if (curve === null) return timed;
    if (curve === 'stepped') return { ...timed, curve };
    const [x1, y1, x2, y2] = curve;
    return { ...timed, curve: x1, c2: y1, c3: x2, c4: y2 };
  });
}
