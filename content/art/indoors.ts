import type { Plan } from './scene';
export const indoors = {} satisfies Record<string, Plan>;
