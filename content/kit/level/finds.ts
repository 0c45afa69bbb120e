import type { Picture } from '../assets';
import { finish, flatten, type Act, type Acts } from './acts';

/** Something to find: what its slot says, and what happens then. The game goes on meanwhile. */
export interface Find<N extends string = string, L extends string = string, S extends string = string> {
  readonly label: string;
  readonly options: FindOptions;
  readonly acts: readonly Act<N, L, S>[];
}

interface FindOptions {
  /** What it is worth. */
  money?: number;
  /** Only an act finds it, no tap. */
  untouched?: boolean;
  /** It can be found, but nobody wants it. */
  decoy?: boolean;
  /** It is found under a `cover` that the player has to rub away. */
  covered?: boolean;
  /** The answer, in the modes that sell one for each thing. */
  hint?: string;
  /** Somebody's line that silences everything, the music too. What the thing does follows it. */
  hush?: Act;
  /** For its slot, where the thing itself does not look right there. */
  picture?: Picture;
}

export function found<N extends string = never, L extends string = never, S extends string = never>(
  label: string,
  options: FindOptions = {},
  ...acts: readonly Acts<N, L, S>[]
): Find<N, L, S> {
  return { label, options, acts: flatten<N, L, S>(acts) };
}

/** The thing counts as found. */
export const find = <const N extends string>(name: N): Act<N, never, never> => finish(`#${name}`);

/** The subtitle bar takes so much longer over a line than the story waits for it. */
const FADING = 0.4;

/** How long the last find may take until the end begins. */
export const longestOf = (finds: readonly Find[]) =>
  Math.max(1, ...finds.map(({ acts }) => acts.reduce((sum, { waits = 0 }) => sum + waits, FADING)));
