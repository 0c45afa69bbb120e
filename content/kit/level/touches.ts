import type { InterType, ItemInteraction } from '../../../src/script/game/LvJson';
import { flatten, meanwhile, scaleTo, used, warning, type Act, type Acts } from './acts';

/** What a thing does when the player touches it in some way. */
export interface Touch<N extends string = string, L extends string = string, S extends string = string> {
  readonly type: InterType;
  readonly value?: number;
  readonly targets?: readonly N[];
  readonly acts: readonly Act<N, L, S>[];
  /** Answers only once; a finger that goes on moving would fire it again and again. */
  readonly once: boolean;
  /** Other things can be touched meanwhile. */
  readonly free?: boolean;
}

/** The types that a mere tap sets off. */
export const ANSWERS_TAPS = /^(click|maxClick|touchStart|touchEnd|touchMove_Click)/;

type Heard<N extends string, L extends string, S extends string> = readonly Acts<N, L, S>[];

function touch<N extends string, L extends string, S extends string>(
  type: InterType,
  once: boolean,
  acts: Heard<N, L, S>,
  more: Partial<Touch<N, L, S>> = {},
): Touch<N, L, S> {
  return { type, once, acts: flatten<N, L, S>(acts), ...more };
}

/** Every tap. */
export const onTap = <N extends string = never, L extends string = never, S extends string = never>(
  ...acts: Heard<N, L, S>
) => touch('click', false, acts);

/** The tap with that number, however long the others are ago. */
export const onTapNumber = <N extends string = never, L extends string = never, S extends string = never>(
  count: number,
  ...acts: Heard<N, L, S>
) => touch('maxClickNum', false, acts, { value: count });

/** So many taps in quick succession; fewer of them are a plain tap together. */
export const onQuickTaps = <N extends string = never, L extends string = never, S extends string = never>(
  count: number,
  ...acts: Heard<N, L, S>
) => touch('clickNum', false, acts, { value: count });

const isLoss = ({ step }: Act) => step.type === 'otherTween' && step.value === 'overGameAni';
const isProgress = ({ step }: Act) => step.type === 'finish' && /^addState_/.test(String(step.value));
/** Whether a script may lose the level with these acts, if they don't. Where the story has gone on, it won't. */
const mayLose = (acts: readonly Act[]) => acts.some(isLoss) || (acts.some(({ hands }) => hands === 'over') && !acts.some(isProgress));

/**
 * Gives way after some taps. The first ones are answered too, or nobody would go on; where the last one may lose the
 * level, they warn.
 */
export const onKnocks = <
  N extends string = never,
  L extends string = never,
  S extends string = never,
  M extends string = never,
>(
  count: number,
  knock: Acts<M, never, never>,
  ...acts: Heard<N, L, S>
): Touch<N | M, L, S>[] => {
  const last = onTapNumber<N, L, S>(count, ...acts);
  const first = onTap<M>(knock);
  return [last, mayLose(last.acts) ? { ...first, acts: first.acts.map(warning) } : freely(first)];
};

/** A finger comes down, */
export const onPress = <N extends string = never, L extends string = never, S extends string = never>(
  ...acts: Heard<N, L, S>
) => touch('touchStart', false, acts);

/** or goes up again. */
export const onRelease = <N extends string = never, L extends string = never, S extends string = never>(
  ...acts: Heard<N, L, S>
) => touch('touchEnd', false, acts);

/** However a finger touches it, by a tap, a press or a stroke: answers once. */
export const onTouch = <N extends string = never, L extends string = never, S extends string = never>(
  ...acts: Heard<N, L, S>
) => touch('touchEnd', true, acts);

/** A loose thing is taken by a tap or pulled away in any direction: answers once. */
export const onTake = <N extends string = never, L extends string = never, S extends string = never>(
  ...acts: Heard<N, L, S>
) => [touch('click', true, acts), touch('touchMoveLen', true, acts, { value: 50 })];

/** The thing follows the finger, and comes off when it is so far from its place, in however many pulls. */
export const onPull = <N extends string = never, L extends string = never, S extends string = never>(
  distance: number,
  ...acts: Heard<N, L, S>
) => touch('touchMoveLenNode', true, acts, { value: distance });

/** A finger that stays for some seconds. */
export const onHold = <N extends string = never, L extends string = never, S extends string = never>(
  seconds: number,
  ...acts: Heard<N, L, S>
) => touch('longTouch', true, acts, { value: seconds });

/** A finger that rubs to and fro; 0.5 takes 25 movements. */
export const onRub = <N extends string = never, L extends string = never, S extends string = never>(
  amount: number,
  ...acts: Heard<N, L, S>
) => touch('touchCuoTime', true, acts, { value: amount });

/** The thing follows the finger in one direction and answers after that way. */
export const onSwipe = <N extends string = never, L extends string = never, S extends string = never>(
  direction: 'Left' | 'Right' | 'Top' | 'Down',
  distance: number,
  ...acts: Heard<N, L, S>
) => touch(`touchMove${direction}Len`, true, acts, { value: distance });

/** The thing follows a finger to the left and to the right, and stays there. */
export const slides: readonly Touch<never, never, never>[] = [
  touch('touchMoveLeft', false, [], { free: true }),
  touch('touchMoveRight', false, [], { free: true }),
];

/** The thing can be carried, and answers when it is dropped on one of the targets; elsewhere it goes back. */
export const onDrop = <const T extends string, N extends string = never, L extends string = never, S extends string = never>(
  targets: T | readonly T[],
  ...acts: Heard<N, L, S>
): Touch<N | T, L, S> =>
  touch<N | T, L, S>('touchMove', true, acts, { targets: [targets].flat() as readonly T[] });

/** A mere tap on what can be dropped somewhere runs the list that is called like it, with "_click" behind. */
export const orTap = <N extends string, L extends string, S extends string>(drop: Touch<N, L, S>): Touch<N, L, S> => ({
  ...drop,
  type: 'touchMove_Click',
});

/** Lets the touch answer again, where it would do so only once. */
export const again = <N extends string, L extends string, S extends string>(touch: Touch<N, L, S>): Touch<N, L, S> => ({
  ...touch,
  once: false,
});

/** Lets the player touch other things while this plays. */
export const freely = <N extends string, L extends string, S extends string>(touch: Touch<N, L, S>): Touch<N, L, S> => ({
  ...touch,
  free: true,
});

/** Somebody who is carried becomes small in the hand: he hides less, and meets only what lies under the finger. */
export const smallInHand = <const N extends string>(name: N, size = 0.4) =>
  freely(onPress(scaleTo(name, { x: size, y: size }, 0.12)));
/** Let go, he grows again. */
export const letGo = <const N extends string>(name: N) => meanwhile(scaleTo(name, { x: 1, y: 1 }, 0.15));

/** One rule of an item: where it is dropped (or that it is tapped), under which states, and what follows. */
export interface Rule<N extends string = string, L extends string = string, S extends string = string> {
  readonly rule: Omit<ItemInteraction, 'interTween'>;
  readonly acts: readonly Act<N, L, S>[];
}

interface Terms<S extends string> {
  /** Needs all of these states, */
  if?: readonly S[];
  /** and none of these. */
  unless?: readonly S[];
  /** Reaches these states, */
  adds?: readonly S[];
  /** and takes these back. */
  removes?: readonly S[];
}

const termsOf = <S extends string>(terms: Terms<S>): Omit<ItemInteraction, 'interTween'> => ({
  haveState: [...(terms.if ?? [])],
  ...(terms.unless && { haveNoState: [...terms.unless] }),
  ...(terms.adds && { addState: [...terms.adds] }),
  ...(terms.removes && { removeState: [...terms.removes] }),
});

/** The item is dropped on a thing. */
export function dropped<const T extends string, const S extends string = never, N extends string = never, L extends string = never>(
  target: T,
  terms: Terms<S>,
  ...acts: readonly Acts<N, L, S>[]
): Rule<N | T, L, S> {
  return { rule: { ...termsOf(terms), interNode: target }, acts: flatten<N, L, S>(acts) };
}

/** The item meets a thing while the finger carries it: again and again, unless the terms or the acts see to it. */
export function passed<const T extends string, const S extends string = never, N extends string = never, L extends string = never>(
  target: T,
  terms: Terms<S>,
  ...acts: readonly Acts<N, L, S>[]
): Rule<N | T, L, S> {
  return { rule: { ...termsOf(terms), moveNode: target }, acts: flatten<N, L, S>(acts) };
}

/** The item is given to somebody who can use it: it is gone, and its state is reached. */
export const given = <const I extends string, const T extends string, const S extends string, N extends string = never, L extends string = never>(
  item: I,
  target: T,
  state: S,
  ...acts: readonly Acts<N, L, S>[]
): Rule<I | T | N, L, S> => dropped<T, S, I | N, L>(target, { adds: [state] }, used(item), ...acts);

/**
 * The item is tapped. In stories such a rule also answers every drop while its states are there, in place of those for drops.
 * The game does not ask what it excludes: put the most demanding one first.
 */
export function tapped<const S extends string = never, N extends string = never, L extends string = never>(
  terms: Omit<Terms<S>, 'unless'>,
  ...acts: readonly Acts<N, L, S>[]
): Rule<N, L, S> {
  return { rule: { ...termsOf(terms), click: true }, acts: flatten<N, L, S>(acts) };
}

/** One of several things that can be done in any order. What follows them all waits until the last one's line was heard. */
export const inAnyOrder = <const S extends string, N extends string, R extends S, M extends string = never, K extends string = never, J extends string = never>(
  all: readonly S[],
  one: Rule<N, K, R>,
  ...last: readonly Acts<M, J, never>[]
): Rule<N | M, K | J, S>[] => {
  const { haveState = [], addState = [] } = one.rule;
  const others = all.filter((state) => !addState.includes(state));
  return [{ rule: { ...one.rule, haveState: [...haveState, ...others] }, acts: [...one.acts, ...flatten<M, J, never>(last)] }, one];
};
