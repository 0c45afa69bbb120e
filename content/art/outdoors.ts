import type { Plan } from './scene';
export const outdoors = {} satisfies Record<string, Plan>;
