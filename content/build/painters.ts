import { availableParallelism } from 'node:os';

/** Lets so many do something at a time. Who came last is first: somebody waits for that level. */
export function hands(most: number) {
  const waiting: (() => void)[] = [];
  let busy = 0;
  return async function whenFree<T>(work: () => Promise<T>): Promise<T> {
    if (busy >= most) await new Promise<void>((resolve) => waiting.push(resolve));
    else busy += 1;
    try {
      return await work();
    } finally {
      const next = waiting.pop();
      if (next) next();
      else busy -= 1;
    }
  };
}

/** Does some drawing when there is a hand for it. One stays free for files that a page asks for. */
export const whenFree = hands(Math.max(1, availableParallelism() - 1));
