import type { Component } from '../scene/Component';

/** A label, layout or alignment whose size or place follows from others. Lower ranks settle first. */
export interface Settling extends Component {
  readonly settleRank: number;
  settle(): void;
}

/** What grows moves the layout around it, which may move the next: this many times in one step at most. */
const ROUNDS = 50;

let waiting = new Set<Settling>();

/** Has it measured or arranged once more before the step is over. */
export function settleSoon(item: Settling): void {
  waiting.add(item);
}

export function settleAll(): void {
  for (let round = 0; waiting.size > 0 && round < ROUNDS; round++) {
    const rank = Math.min(...[...waiting].map((item) => item.settleRank));
    const items = [...waiting].filter((item) => item.settleRank === rank);
    for (const item of items) waiting.delete(item);
    for (const item of items) if (item.isValid) settle(item);
  }
  waiting = new Set();
}

function settle(item: Settling): void {
  const { node } = item;
  const { width, height } = node;
  item.settle();
  if (node.width === width && node.height === height) return;
  for (const above of node.parent?.components ?? []) {
    if (isSettling(above) && above.settleRank > item.settleRank) settleSoon(above);
  }
}

function isSettling(component: Component): component is Settling {
  return 'settle' in component;
}
