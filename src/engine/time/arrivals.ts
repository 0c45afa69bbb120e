import { steps } from './steps';

interface Arrival {
  order: number;
  askedAt: number;
  deliver: () => void;
}

let lastOrder = 0;
let arrived: Arrival[] = [];
const underWay = new Set<Promise<unknown>>();

/**
 * Hands on what a piece of outside work (a load) brings, at the end of a later step than the one that asked:
 * so a cached load runs in the same order as a cold one.
 */
export function arrival<T>(work: Promise<T>): Promise<T> {
  const order = ++lastOrder;
  const askedAt = steps.current;
  underWay.add(work);
  return new Promise<T>((resolve, reject) => {
    const arrive = (deliver: () => void) => {
      underWay.delete(work);
      arrived.push({ order, askedAt, deliver });
    };
    work.then(
      (value) => arrive(() => resolve(value)),
      (error: unknown) => arrive(() => reject(error)),
    );
  });
}

/** Returns whether anything was handed on. */
export function deliverArrivals(): boolean {
  const ready = arrived.filter((each) => each.askedAt < steps.current).sort((a, b) => a.order - b.order);
  arrived = arrived.filter((each) => each.askedAt >= steps.current);
  for (const each of ready) each.deliver();
  return ready.length > 0;
}

/** Resolves when nothing is on its way: a test's steps must not run ahead of the disk. */
export async function allArrived(): Promise<void> {
  while (underWay.size > 0) await Promise.allSettled([...underWay]);
}
