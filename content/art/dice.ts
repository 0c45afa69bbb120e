/** Chance that falls the same way for the same seed, so that a picture never changes between builds. */
export interface Dice {
  /** A number from low up to high. */
  between(low: number, high: number): number;
  pick<T>(choices: readonly T[]): T;
}

export function dice(seed: number): Dice {
  let state = Math.imul(seed + 1, 0x9e3779b1);
  const next = () => {
    state = Math.imul(state ^ (state >>> 15), 0x85ebca6b) + 0x6d2b79f5;
    const mixed = Math.imul(state ^ (state >>> 13), 0xc2b2ae35);
    return ((mixed ^ (mixed >>> 16)) >>> 0) / 2 ** 32;
  };
  return {
    between: (low, high) => Math.round((low + next() * (high - low)) * 10) / 10,
    pick: (choices) => choices[Math.floor(next() * choices.length)]!,
  };
}
