import { tween, type Tween } from '#engine';
import type { LvItem } from '../LvItem';
import type { StepType, TweenStep } from '../LvJson';
import { getOtherAniTween } from './animations';
import { getOtherCallTween } from './commands';
import { getNodeTween } from './moves';
import { getSetNodeTween } from './setters';

/** What a step type does: its effect now, and the movement that the list waits for, if any. */
export type Performers<T extends StepType> = {
  [K in T]: (item: LvItem, step: Extract<TweenStep, { type: K }>) => Tween | void;
};

const performers = { ...getNodeTween, ...getSetNodeTween, ...getOtherAniTween, ...getOtherCallTween };

/** A type outside the vocabulary has no effect and takes no time. */
export function performStep(item: LvItem, step: TweenStep): Tween {
  const perform = performers[step.type] as ((item: LvItem, step: TweenStep) => Tween | void) | undefined;
  return perform?.(item, step) ?? tween(item.node);
}
