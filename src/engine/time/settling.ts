/** What grows moves the layout around it, which may move the next: this many times in one step at most. */
const ROUNDS = 50;

/** What has a size or place that follows from others. */
interface Follower {
  readonly isValid: boolean;
  readonly isSettled: boolean;
  /** Lower ranks settle first. */
  readonly settleRank: number;
  settle(): void;
}

/** Those on shown nodes: they settle whenever something that they follow has changed. */
const watched = new Set<Follower>();
const waiting = new Set<Follower>();

export function watch(item: Follower): void {
  watched.add(item);
}

export function unwatch(item: Follower): void {
  watched.delete(item);
}

/** Has it measured or arranged once more before the step is over, shown or not. */
export function settleSoon(item: Follower): void {
  waiting.add(item);
}

export function settleAll(): void {
  for (let round = 0; round < ROUNDS; round++) {
    for (const item of watched) if (!item.isSettled) waiting.add(item);
    if (waiting.size === 0) return;
    const ranks = new Map([...waiting].map((item) => [item, item.settleRank]));
    const lowest = Math.min(...ranks.values());
    for (const [item, rank] of ranks) {
      if (rank !== lowest) continue;
      waiting.delete(item);
      if (item.isValid) item.settle();
    }
  }
  waiting.clear();
}
