import type { GAME_TYPE_ENUM } from './base/EnumIndex';

/** The game type of this build: the name of one of the sibling games. */
export const selectGame = (import.meta.env.VITE_GAME ?? 'Velmora') as GAME_TYPE_ENUM;

/** Whether levels are loaded by their plain bundle names on every host. */
export const local: boolean = import.meta.env.VITE_LOCAL === 'true';
