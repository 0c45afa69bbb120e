/** A label, layout or alignment whose size or place follows from others. Lower ranks settle first. */
export interface Settling {
  readonly settleRank: number;
  readonly isValid: boolean;
  settle(): void;
}

let waiting = new Set<Settling>();

/** Has it measured or arranged once more before the step is over. */
export function settleSoon(item: Settling): void {
  waiting.add(item);
}

export function settleAll(): void {
  // A label that grows moves the layout around it, which may move the next: go on until all is calm.
  for (let round = 0; waiting.size > 0 && round < 20; round++) {
    const rank = Math.min(...[...waiting].map((item) => item.settleRank));
    const items = [...waiting].filter((item) => item.settleRank === rank);
    for (const item of items) waiting.delete(item);
    for (const item of items) if (item.isValid) item.settle();
  }
  waiting = new Set();
}
