import { availableParallelism } from 'node:os';

/** One hand stays free for files that a page asks for. */
const MOST = Math.max(1, availableParallelism() - 1);
const waiting: (() => void)[] = [];
let busy = 0;

/** Does some drawing when there is a hand for it. Who came last is first: somebody waits for that level. */
export async function whenFree<T>(draw: () => Promise<T>): Promise<T> {
  if (busy >= MOST) await new Promise<void>((resolve) => waiting.push(resolve));
  else busy += 1;
  try {
    return await draw();
  } finally {
    const next = waiting.pop();
    if (next) next();
    else busy -= 1;
  }
}
