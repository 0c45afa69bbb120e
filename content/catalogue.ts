import type { Level } from './kit/level';

/** The levels in the order in which they are played. */
export const catalogue: readonly Level[] = [];
