import { finish, handOver, lift, moveHome, say, sound, wait, warning, type Acts } from './acts';
import { dropped, tapped, type Rule } from './touches';

/** What a stage needs before the player goes on. */
interface Stage<S extends string, N extends string> {
  /** Reached when the stage before it was passed. */
  after?: S;
  /** Without them, going on is wrong there. With a word for each, the warning can name what is missing. */
  needs?: readonly (S | readonly [state: S, word: string])[];
  /** What follows the judgement of somebody who has all of it. */
  done?: Acts<N, never, never>;
  /** Said to whoever goes on too early, but only once in each stage. */
  warns: string | ((missing: string) => string);
}

/** The state of a player who was warned. */
export const WARNED = '不听劝';

/** The rules of a button whose word lets the level's script judge a stage, after some acts. The stages stand in their order. */
export function judged<const W extends string, const S extends string, N extends string = never>(
  speaker: W,
  stages: readonly Stage<S, W>[],
  word = 'updateGame',
  ...before: readonly Acts<N, never, never>[]
): Rule<W | NoInfer<N>, never, S | typeof WARNED>[] {
  type Reached = S | typeof WARNED;
  const judge = [sound('click'), ...before, handOver(finish(word))];
  const rules = stages.map(({ after, needs, done = [], warns }): Rule<W | N, never, Reached>[] => {
    const isThere: Reached[] = after ? [after] : [];
    const parts = needs?.map((need) => (typeof need === 'string' ? ([need, ''] as const) : need)) ?? [];
    const statesOf = (some: typeof parts) => some.map(([state]) => state);
    const warn = (reached: readonly S[], text: string) =>
      tapped<Reached, W>({ if: [...isThere, ...reached], adds: [WARNED] }, say(speaker, text, 'scared'));
    return [
      ...(needs ? [tapped<Reached, W | N>({ if: statesOf(parts), removes: [WARNED] }, ...judge, done)] : []),
      tapped<Reached, N>({ if: [...isThere, WARNED] }, ...judge),
      ...(typeof warns === 'string'
        ? [warn([], warns)]
        : mayBeLeftOf(parts).map((left) =>
            warn(statesOf(parts.filter((part) => !left.includes(part))), warns(left.map(([, word]) => word).join('、'))),
          )),
    ];
  });
  return rules.reverse().flat();
}

/** After a revive the script opens the stage again, and whoever was warned there is warned anew. */
export const judgedAgain = [lift(WARNED), handOver(wait(0))];

/** Every part of them that may still be missing, the smallest first: its rule demands the most. */
const mayBeLeftOf = <T>(all: readonly T[]): T[][] =>
  all
    .reduce<T[][]>((sets, each) => [...sets, ...sets.map((set) => [...set, each])], [[]])
    .slice(1)
    .sort((a, b) => a.length - b.length);

/**
 * What would be wrong rests for the seconds in which something else is decided: a second finger could still spoil that. It
 * stays where that finger has left it, and goes home when it wakes.
 */
export const restsDuring = <const I extends string, N extends string = never>(
  item: I,
  seconds: number,
  ...acts: readonly Acts<N, never, never>[]
): Acts<I | N, never, never> => [finish('setClick_false', item), acts, wait(seconds + 0.1), finish('setClick_true', item), moveHome(item, 0.1)];

/** As below, where a warning about one thing must not stand for another. The sheet lifts the state before all is judged. */
export const riskyEach = <const S extends string, const I extends string, const T extends string, const W extends string, N extends string = never, L extends string = never>(
  state: S,
  item: I,
  target: T,
  [speaker, warns]: readonly [W, string],
  ...acts: readonly Acts<N, L, never>[]
): Rule<I | T | W | N, L, S>[] => [
  dropped<T, S, N, L>(target, { if: [state] }, ...acts),
  dropped<T, S, I | W, never>(target, { adds: [state] }, moveHome(item), warning(say(speaker, warns, 'scared'))),
];

/** Costs the level, but not at once: the first time somebody says so, and the thing goes back. */
export const risky = <const I extends string, const T extends string, const W extends string, N extends string = never, L extends string = never>(
  item: I,
  target: T,
  [speaker, warns]: readonly [W, string],
  ...acts: readonly Acts<N, L, never>[]
): Rule<I | T | W | N, L, typeof WARNED>[] => [
  dropped<T, typeof WARNED, N, L>(target, { if: [WARNED] }, ...acts),
  dropped<T, typeof WARNED, I | W, never>(target, { adds: [WARNED] }, moveHome(item), say(speaker, warns, 'scared')),
];
