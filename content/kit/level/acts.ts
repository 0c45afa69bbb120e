import { secondsOf, type Mood } from '../../../src/engine/audio/recipes';
import type { ToneName } from '../../../src/engine/audio/synth/tones';
import type { SpeechPayload, StepOf, StepType, StepValues, TweenStep } from '../../../src/script/game/LvJson';
import type { Vec2 } from '#engine';

/**
 * Something that happens. Acts follow one another: each waits until the one before it is over, unless that one runs
 * `meanwhile`. N are the names of things, L of lists, S of states; a wrong name does not compile.
 */
export interface Act<N extends string = string, L extends string = string, S extends string = string> {
  readonly step: TweenStep;
  /** Seconds until the next act. */
  readonly waits?: number;
  readonly spoken?: Spoken;
  readonly tone?: ToneName;
  /** The level's script lets the player touch again; or this act does, before the others are over. */
  readonly hands?: 'over' | 'back';
  /** The next touch may cost the level: it counts only when this could be read. */
  readonly warns?: boolean;
  readonly names?: N;
  readonly lists?: L;
  readonly states?: S;
}

export type Acts<N extends string = string, L extends string = string, S extends string = string> =
  | Act<N, L, S>
  | readonly Acts<N, L, S>[];

/** A line that somebody says, so that the build can make its clip and its bubble. */
interface Spoken {
  speaker: string | null;
  text: string;
  mood: Mood;
  /** The speaker's face keeps it when he has spoken. */
  lasts?: boolean;
  /** The bubble is there until somebody speaks again. */
  stays?: boolean;
}

/** A breath after each line. */
export const BREATH = 0.35;

const timeFor = (text: string) => secondsOf({ kind: 'speech', text }) + BREATH;

export const clipOf = ({ speaker, text }: Pick<Spoken, 'speaker' | 'text'>) => (speaker ? `${speaker}：${text}` : text);

function act<N extends string, T extends StepType>(
  type: T,
  node: N | undefined,
  value?: StepValues[T],
  rest: Omit<StepOf<T>, 'type' | 'node' | 'value'> = {},
): Act<N, never, never> {
  return { step: { type, ...(node && { node }), ...(value !== undefined && { value }), ...rest } as unknown as TweenStep };
}

/** Any step of the level data as it is; it waits for its `time`, unless that counts something else than seconds. */
export function step(step: TweenStep): Act<never, never, never> {
  return { step, waits: /Ani|^CountEn$/.test(step.type) ? 0 : step.time };
}

/** The acts after these do not wait for them. */
export function meanwhile<const A extends readonly (Act | readonly Act[])[]>(...acts: A): Single<A[number]>[] {
  return acts.flat().map((each) => ({ ...each, waits: 0 })) as Single<A[number]>[];
}
type Single<A> = A extends readonly (infer Each)[] ? Each : A;

export function flatten<N extends string, L extends string, S extends string>(
  acts: readonly Acts<N, L, S>[],
): Act<N, L, S>[] {
  return acts.flatMap((each) => (isList(each) ? flatten<N, L, S>(each) : [each]));
}

function isList<N extends string, L extends string, S extends string>(
  acts: Acts<N, L, S>,
): acts is readonly Acts<N, L, S>[] {
  return Array.isArray(acts);
}

// Time

export const wait = (seconds: number): Act<never, never, never> => ({
  step: { type: 'delay', value: seconds },
});

// Things

export const show = <const N extends string>(...names: N[]) => names.map((name) => act(`active`, name, true));
export const hide = <const N extends string>(...names: N[]) => names.map((name) => act(`active`, name, false));

/** Whoever falls stays down. */
export const FALL = '晕倒';

/** Somebody plays an animation; with seconds, the story waits that long. */
export function play<const N extends string>(name: N, animation: string, seconds = 0): Act<N, never, never> {
  return { ...act('armatureAni', name, animation, animation === FALL ? { time: 1 } : {}), waits: seconds };
}

/** Plays an animation once; the figure then needs another one. */
export function playOnce<const N extends string>(name: N, animation: string, seconds = 0): Act<N, never, never> {
  return { ...act('armatureAni', name, animation, { time: 1 }), waits: seconds };
}

type Ease = { easing?: string };

function timed<N extends string, T extends StepType>(type: T, name: N, value: StepValues[T], seconds: number): Act<N, never, never> {
  return { ...act(type, name, value, { time: seconds } as Omit<StepOf<T>, 'type' | 'node' | 'value'>), waits: seconds };
}

export const moveTo = <const N extends string>(name: N, place: Vec2 & Ease, seconds = 0.5) =>
  timed('moveTo', name, place, seconds);
/** Goes to another thing, */
export const moveOver = <const N extends string, const M extends string>(name: N, target: M, seconds = 0.5) =>
  timed<N | M, 'moveTo'>('moveTo', name, target, seconds);
/** or back to where it was at the start. */
export const moveHome = <const N extends string>(name: N, seconds = 0.3) => timed('moveTo', name, 'initPos', seconds);
export const moveBy = <const N extends string>(name: N, way: Partial<Vec2> & Ease, seconds = 0.5) =>
  timed('moveBy', name, way, seconds);
export const turnTo = <const N extends string>(name: N, degrees: number, seconds = 0.3) =>
  timed('rotateTo', name, degrees, seconds);
export const scaleTo = <const N extends string>(name: N, scale: number | (Vec2 & Ease), seconds = 0.3) =>
  timed('scaleTo', name, typeof scale === 'number' ? { x: scale, y: scale, easing: 'backOut' } : scale, seconds);
/** An arm or a rope that is stretched by a finger goes to a length of its own. */
export const stretchTo = <const N extends string>(name: N, size: StepValues['sizeTo'], seconds = 0.2) =>
  timed('sizeTo', name, size, seconds);
export const fadeTo = <const N extends string>(name: N, opacity: number, seconds = 0.3) =>
  timed('fadeTo', name, opacity, seconds);
export const jumpTo = <const N extends string>(name: N, jump: StepValues['jumpTo'], seconds = 0.5) =>
  timed('jumpTo', name, jump, seconds);
export const jumpBy = <const N extends string>(name: N, jump: StepValues['jumpBy'], seconds = 0.5) =>
  timed('jumpBy', name, jump, seconds);

/** Rocks a thing to and fro. */
export const shake = <const N extends string>(name: N, seconds = 0.4, angle = 8): Act<N, never, never> => ({
  ...act('shakeAni', name, { repeat: 1, angle }, { time: seconds }),
  waits: seconds,
});

/** All of the picture shakes. It comes a little nearer meanwhile, or its edges would show. */
export const quake = (seconds = 0.4, angle = 2) => {
  const nearer = 0.03 * angle;
  return [
    timed('scaleBy', 'huaPre', { x: nearer, y: nearer }, 0.08),
    shake('huaPre', seconds, angle),
    timed('scaleBy', 'huaPre', { x: -nearer, y: -nearer }, 0.08),
  ];
};

/** Pops up from nothing. */
export const popUp = <const N extends string>(name: N, seconds = 0.25) => [
  act('setScale', name, { x: 0, y: 0 }),
  act('active', name, true),
  timed('scaleTo', name, { x: 1, y: 1, easing: 'backOut' }, seconds),
];

/** Gone from the picture, and back in its place for another try. */
export const used = <const N extends string>(name: N) => [hide(name), moveHome(name, 0)];

export const put = <const N extends string>(name: N, place: Vec2) => act('setPos', name, place);
/** It lies in another thing from now on, and stays where it is on the screen. */
export const putInto = <const N extends string, const M extends string>(name: N, holder: M): Act<N | M, never, never> =>
  act('setParent', name as N | M, holder);
/** Over its neighbours, or in its own place again with 0. */
export const raise = <const N extends string>(name: N, layer = 1) => act('setZIndex', name, layer);
/** Figures walk to the right: this turns them round, before they go to the left. */
export const faceLeft = <const N extends string>(...names: N[]) => names.map((name) => act('setScale', name, { x: -1, y: 1 }));
export const faceRight = <const N extends string>(...names: N[]) => names.map((name) => act('setScale', name, { x: 1, y: 1 }));
export const wear = <const N extends string>(name: N, slot: string, attachment: string) =>
  act('setAttachment', name, { slot, attachment });
/** Shows or hides a part of a figure with all that hangs on it. */
export const bone = <const N extends string>(name: N, bone: string, active: boolean) =>
  act('setBoneActive', name, { bone, active });
/** Shows or hides one picture of a figure, without what hangs below. */
export const part = <const N extends string>(name: N, slot: string, active: boolean) =>
  act('setSlotActive', name, { bone: slot, active });
/** Leaves a person's joints and head, for a body that is put together from other pictures. */
export const headOnly = <const N extends string>(name: N) => [
  ['shinLeft', 'shinRight', 'forearmLeft', 'forearmRight'].map((each) => bone(name, each, false)),
  ['thighLeft', 'thighRight', 'armLeft', 'armRight', 'torso', 'seat'].map((each) => part(name, each, false)),
];
export const write = <const N extends string>(name: N, text: string) => act('setLabStr', name, text);
/** Letter by letter. */
export const type = <const N extends string>(name: N, text: string, seconds: number): Act<N, never, never> => ({
  ...act('doLabStrAni', name, text, { time: seconds }),
  waits: seconds,
});
/** Rolls the number in a text to another one. */
export const roll = <const N extends string>(name: N, goal: number): Act<N, never, never> => ({
  ...act('gunLabStrAni', name, goal),
  waits: 0.6,
});
/** A camera clicks and flashes over the picture. Only where a level ends. */
export const photograph = (): Act<never, never, never> => ({ step: { type: 'playKuaimenAni', time: 0 }, waits: 0.7 });
/** Lets the player touch the picture, or not: where a list plays that no touch has begun. */
export const letTouch = (on: boolean): Act<never, never, never> => ({ step: { type: 'setAllClick', value: on } });
/** Switches a thing's own touches. An item still follows its rules: those end with `finish('setClick_false', …)`. */
export const touchable = <const N extends string>(name: N, on: boolean) => act('setClick', name, on);

// Speech and sound

/** Somebody speaks in a bubble over his head, moving his mouth; the story waits for the line. */
export function say<const N extends string>(speaker: N, text: string, mood: Mood = 'calm'): Act<N, never, never> {
  return {
    step: { type: 'finish', value: {} },
    waits: timeFor(text),
    spoken: { speaker, text, mood },
  };
}

/** Somebody asks: it can be read until it is answered, or until somebody else speaks. */
export function ask<const N extends string>(speaker: N, text: string, mood: Mood = 'calm'): Act<N, never, never> {
  return { ...say(speaker, text, mood), spoken: { speaker, text, mood, stays: true } };
}

/** The level's script says this line now: what follows waits until it was heard. */
export const untilSaid = (text: string) => wait(timeFor(text));

/** This can be read before the next touch counts. For what the kit does not see by itself. */
export const warning = <A extends Act>(act: A): A => ({ ...act, warns: true });

/** A line of the story in the subtitle bar. */
export function tell(text: string): Act<never, never, never> {
  const value: SpeechPayload = { str: text, audio: { resUrl: text, value: 1 } };
  return {
    step: { type: 'finish', value },
    waits: timeFor(text),
    spoken: { speaker: null, text, mood: 'calm' },
  };
}

/**
 * Somebody murmurs: a bubble types his words and makes no sound, over his head unless a place beside him is given. The
 * story does not wait.
 */
export const murmur = <const N extends string>(name: N, text: string, how: keyof typeof MURMURS = 'talk', pos?: Vec2) =>
  act(MURMURS[how], name, text, { time: 1.5 + [...text].length * 0.14, ...(pos && { pos }) });
const MURMURS = { talk: 'talk_1', shout: 'talk_2', think: 'talk_3', whisper: 'talk_4' } as const;

export const sound = (tone: ToneName, volume = 1): Act<never, never, never> => ({
  step: { type: 'audio', value: { resUrl: tone, value: volume } },
  tone,
});

/** Other music from now on. */
export const playMusic = (clip: string, volume: number): Act<never, never, never> => ({
  step: { type: 'switchBgm', value: { resUrl: clip, value: volume } },
});

// The story

/** Hands a word to the controller and to the level's script. Where it needs a sender, name the thing. */
export function finish(word: string): Act<never, never, never>;
export function finish<const N extends string>(word: string, from: N): Act<N, never, never>;
export function finish(word: string, from?: string): Act<string, never, never> {
  return act('finish', from, word);
}

/** Leaves what follows to the level's script: it lets the player touch again. */
export const handOver = <A extends Act>(act: A): A => ({ ...act, hands: 'over' });
/** Whether the level ends with these acts, or its script goes on. */
export const isFinal = (acts: readonly Act[]) =>
  acts.some(({ step: { type, value }, hands }) => hands === 'over' || (/^(otherTween|finish)$/.test(type) && ENDS.test(String(value))));
const ENDS = /GameAni$|^updateIsWin$/;
/** The player may go on from here: nothing that he does can spoil what follows. */
export const goOn = (): Act<never, never, never> => ({ ...letTouch(true), hands: 'back' });
export const reach = <const S extends string>(state: S): Act<never, never, S> => finish(`addState_${state}`);
export const lift = <const S extends string>(state: S): Act<never, never, S> => finish(`removeState_${state}`);
/** Wins if every state of the story is reached. */
export const checkWin = () => finish('updateWin');
/** Wins or loses now. */
export const judge = () => finish('updateIsWin');

/** Runs a named list and goes on beside it. */
export const run = <const L extends string>(list: L): Act<never, L, never> => ({
  step: { type: 'otherTween', node: 'viewBg', value: list },
});
/** Counts on at a thing, and runs the list as soon as it is just so many. */
export const countTo = <const N extends string, const L extends string>(goal: number, at: N, list: L, by = 1): Act<N, L, never> =>
  act('CountEn', at, list, { time: by, timeScale: goal });
export const win = () => run('winGameAni');
export const lose = () => run('overGameAni');
/** Where a list is an ending of its own, its result comes up now. */
export const gameOver = (): Act<never, never, never> => ({ step: { type: 'over' } });
export const gameWon = (praise: string): Act<never, never, never> => ({ step: { type: 'win', value: praise } });
