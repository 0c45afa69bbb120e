import type { Level } from './kit/level';
import wakeGrandpa from './levels/15_1';

/** The levels in the order in which they are played. */
export const catalogue: readonly Level[] = [wakeGrandpa];
