import type { Ease } from '../time/easing';
import { NEARLY } from '../time/steps';

/** Numbers that change from key to key. Each key's easing leads to the next key; `before` holds until the first. */
export class Curve {
  constructor(
    private readonly times: readonly number[],
    private readonly values: readonly number[],
    private readonly eases: readonly Ease[],
    private readonly before = values[0]!,
  ) {}

  at(time: number): number {
    const { times, values } = this;
    const key = lastKey(times, time);
    if (key < 0) return this.before;
    const from = values[key]!;
    if (key === times.length - 1) return from;
    const share = (time - times[key]!) / (times[key + 1]! - times[key]!);
    return from + (values[key + 1]! - from) * this.eases[key]!(share);
  }
}

/** Something that changes at once with each key; undefined before the first. */
export class Steps<T> {
  constructor(
    private readonly times: readonly number[],
    private readonly values: readonly T[],
  ) {}

  at(time: number): T | undefined {
    return this.values[lastKey(this.times, time)];
  }
}

function lastKey(times: readonly number[], time: number): number {
  let low = 0;
  let high = times.length;
  while (low < high) {
    const middle = (low + high) >> 1;
    if (times[middle]! <= time + NEARLY) low = middle + 1;
    else high = middle;
  }
  return low - 1;
}

export const linear: Ease = (t) => t;
/** Stays at the key until the next one. */
export const hold: Ease = () => 0;

const POINTS = 16;
const known = new Map<string, Ease>();

/** The easing of a cubic Bezier curve from (0, 0) to (1, 1). Thousands of keys share a handful of them. */
export function bezier(x1: number, y1: number, x2: number, y2: number): Ease {
  const name = `${x1} ${y1} ${x2} ${y2}`;
  let ease = known.get(name);
  if (!ease) known.set(name, (ease = measure(x1, y1, x2, y2)));
  return ease;
}

function measure(x1: number, y1: number, x2: number, y2: number): Ease {
  const at = (a: number, b: number, s: number) => 3 * (1 - s) ** 2 * s * a + 3 * (1 - s) * s * s * b + s ** 3;
  const xs = Array.from({ length: POINTS + 1 }, (_, i) => at(x1, x2, i / POINTS));
  const ys = Array.from({ length: POINTS + 1 }, (_, i) => at(y1, y2, i / POINTS));
  return (t) => {
    let i = 1;
    while (i < POINTS && xs[i]! < t) i += 1;
    const width = xs[i]! - xs[i - 1]!;
    const share = width > 0 ? (t - xs[i - 1]!) / width : 1;
    return ys[i - 1]! + (ys[i]! - ys[i - 1]!) * share;
  };
}
