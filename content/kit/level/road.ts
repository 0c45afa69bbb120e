/**
 * A way through a level, as a player's fingers go it. Steps name things, never places, so a road holds wherever the
 * picture moves and whatever order a shuffle brings.
 */
export type RoadStep<N extends string = string> =
  | { do: 'tap'; on: Look<N>; times?: number }
  | { do: 'hold'; on: Look<N>; seconds: number }
  | { do: 'rub'; on: Look<N>; seconds: number }
  | { do: 'drag'; on: Look<N>; to: Look<N>; after?: number }
  | { do: 'swipe'; on: Look<N>; x: number; y: number }
  | { do: 'pinch'; on: Look<N>; by: number }
  | { do: 'deal'; to: Readonly<Record<string, N>> }
  | { do: 'dodge'; with: N; from: readonly N[]; lanes: readonly N[]; until: N; takes?: readonly N[] }
  | { do: 'meet'; by: N; who: N; what: string }
  | { do: 'wait'; seconds: number }
  | { do: 'press'; button: string };

/** A thing by its name, or the first of some that shows a picture or a text. */
export type Look<N extends string = string> = N | { among: readonly N[]; shows: string };

export type Road<N extends string = string> = readonly RoadStep<N>[];

/**
 * The ways to both ends of a level. After a revive the test goes on to the win, with the first step of the winning road
 * that the picture then offers. Where that is the wrong one, `revived` tells how many steps stay done, or a road of its own.
 */
export interface Roads<N extends string = string> {
  win: Road<N>;
  lose?: Road<N>;
  revived?: number | Road<N>;
}

/** The things that a step names; a number tells how many steps stay done. */
export function namesIn(step: RoadStep | number): string[] {
  if (typeof step === 'number' || step.do === 'press') return [];
  if (step.do === 'deal') return Object.entries(step.to).flat();
  const { do: _, ...looks } = step;
  return Object.values(looks).flatMap((look: Look | readonly string[] | number | undefined) => {
    if (typeof look === 'object' && 'among' in look) return look.among;
    return typeof look === 'number' ? [] : (look ?? []);
  });
}

export const tap = <const N extends string>(on: Look<N>, times = 1): RoadStep<N> => ({ do: 'tap', on, times });
export const hold = <const N extends string>(on: Look<N>, seconds: number): RoadStep<N> => ({ do: 'hold', on, seconds });
export const rub = <const N extends string>(on: Look<N>, seconds = 1): RoadStep<N> => ({ do: 'rub', on, seconds });
/** With seconds, the player first looks at the goal for so long. */
export const drag = <const N extends string>(on: Look<N>, to: Look<N>, after?: number): RoadStep<N> => ({ do: 'drag', on, to, after });
/** Things that come one at a time, in whatever order: each goes to its place. */
export const deal = <const N extends string>(to: Readonly<Record<string, N>>): RoadStep<N> => ({ do: 'deal', to });
export const swipe = <const N extends string>(on: Look<N>, x: number, y: number): RoadStep<N> => ({ do: 'swipe', on, x, y });
/** Two fingers on the picture move apart (or together) by that way. */
export const pinch = <const N extends string>(on: Look<N>, by: number): RoadStep<N> => ({ do: 'pinch', on, by });
/**
 * Taps another lane whenever one of those things comes down on somebody's hands, until something else shows up; some are
 * caught.
 */
export const dodge = <const N extends string>(
  hands: N,
  from: readonly N[],
  lanes: readonly N[],
  until: N,
  takes?: readonly N[],
): RoadStep<N> => ({
  do: 'dodge',
  with: hands,
  from,
  lanes,
  until,
  takes,
});
/** Taps something, unless somebody stands already on the side on which something comes up. */
export const meet = <const N extends string>(by: N, who: N, what: string): RoadStep<N> => ({ do: 'meet', by, who, what });
/** Lets the story play on. A road waits by itself until touches are taken again. */
export const pause = (seconds: number): RoadStep<never> => ({ do: 'wait', seconds });
/** A button over the level or on a popup, by its node's name. */
export const press = (button: string): RoadStep<never> => ({ do: 'press', button });
