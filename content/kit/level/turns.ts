import type { TweenStep } from '../../../src/script/game/LvJson';
import { finish, isFinal, letTouch, meanwhile, wait, type Act, type Acts } from './acts';
import { ANSWERS_TAPS, type Rule, type Touch } from './touches';

// When the player can touch things again after he has touched one.

/** So many seconds a line is read before what must not cut it short. */
export const READ = 0.8;

/** Words that let the controller decide. */
export const JUDGING = ['updateWin', 'updateIsWin', 'updateIsEnd'];
const COSTS = ['costStep', 'TcStep'];

export const says = ({ type, value }: TweenStep, words: readonly string[]) =>
  type === 'finish' && words.includes(String(value).split('_')[0]!);

/** A wrong try is charged while somebody still says what was wrong with it: later nobody thinks of it any more. */
export const blunder = <N extends string>(line: Act<N, never, never>, costs = 'costStep') => [meanwhile(line), finish(costs)];

/** Nothing that a player must wait for when the last line is heard. */
const isAfterthought = ({ step }: Act) =>
  step.type === 'armatureAni' || step.type === 'delay' || says(step, [...JUDGING, ...COSTS, 'upSlider']);

/** What comes before the closing line, that line if there is one, and what follows from it. */
function partsOf(acts: readonly Act[]): readonly [before: readonly Act[], line: Act | null, after: readonly Act[]] {
  // Only the last line: an earlier one's successor would speak over what the player has done meanwhile.
  const last = acts.findLastIndex((act) => !isAfterthought(act));
  const line = acts[last];
  return line?.spoken ? [acts.slice(0, last), line, acts.slice(last + 1)] : [acts, null, []];
}

/** Whether they ask only after their line if all is done: by then the player may have done the last thing, too. */
export function checksLate(acts: readonly Act[]): boolean {
  const [, , after] = partsOf(acts);
  return after.some(({ step }) => says(step, ['updateWin']));
}

/** Nobody drags anything by accident. */
const isTap = (next: Touch | Rule) => ('rule' in next ? next.rule.click === true : ANSWERS_TAPS.test(next.type));

/**
 * It is the player's turn as soon as there is nothing left but a closing line and what follows from it. Where a touch that
 * comes next may end the level, he can read that line first: a hasty second touch is over by then. Without a line, only a
 * tap has to wait: what wins must not be refused when it is carried.
 */
export function yourTurn(acts: readonly Act[], next: readonly (Touch | Rule)[]): readonly Acts[] {
  const back = isFinal(acts) || acts.some(({ hands }) => hands) ? [] : [letTouch(true)];
  const [before, line, after] = partsOf(acts);
  const risky = next.filter((each) => isFinal(each.acts));
  const warns = risky.some((each) => line || isTap(each)) || acts.some((act) => act.warns || says(act.step, COSTS));
  if (!warns) return [before, back, line ?? [], after];
  if (!line) return [before, before.some(({ spoken }) => spoken) ? [] : wait(READ), back];
  return [before, meanwhile(line), wait(READ), back, wait(Math.max(0, (line.waits ?? 0) - READ)), after];
}

/** Whether anything comes of a touch: some things only stir. */
export const happens = (acts: readonly Act[]) => acts.some(({ step }) => !['shakeAni', 'audio', 'jumpBy', 'scaleTo'].includes(step.type));

const lastLine = (acts: readonly Act[]) => acts.findLastIndex(({ spoken }) => spoken);

/**
 * The lines with which an opening ends, if there are several. The player may act as soon as they begin, and when he does, he
 * has heard enough. How somebody rests after his line comes before it: the line then sees to it, even if it is the last.
 */
export function talkAtEnd(opening: readonly Act[]): readonly Act[] {
  const rests = ({ step, waits }: Act, i: number) =>
    step.type === 'armatureAni' && !step.time && !waits && step.node === opening[lastLine(opening.slice(0, i))]?.spoken?.speaker;
  const isTalk = (act: Act, i: number) => act.spoken || act.step.type === 'delay' || act.step.type === 'audio' || rests(act, i);
  const end = opening.slice(opening.findLastIndex((act, i) => !isTalk(act, i)) + 1);
  const talk = end.slice(end.findIndex(({ spoken }) => spoken));
  if (talk.filter(({ spoken }) => spoken).length < 2) return [];
  return talk.reduce<Act[]>((told, act) => told.toSpliced(act.step.type === 'armatureAni' ? lastLine(told) : told.length, 0, act), []);
}

export const shownBy = (acts: readonly Act[]) =>
  acts.flatMap(({ step }) => (step.type === 'active' && step.value && step.node ? [step.node] : []));

/** Whether this rule may answer the same touch, done once more, because of what the last one has reached or shown. */
export function comesNext({ click, interNode = '', haveState = [], haveNoState = [] }: Rule['rule'], { rule, acts }: Rule): boolean {
  const { addState = [] } = rule;
  if (addState.some((state) => haveNoState.includes(state))) return false;
  const isSame = click === rule.click && interNode === (rule.interNode ?? '');
  const decides = [...haveState, ...(rule.haveNoState ?? [])];
  return shownBy(acts).includes(interNode) || (isSame && addState.some((state) => decides.includes(state)));
}
