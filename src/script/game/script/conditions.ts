import type { StoryLevel } from '../story/StoryLevel';

/** What must hold in the story's states. */
export interface Terms {
  /** All of these are reached, */
  has?: readonly string[];
  /** none of these, */
  lacks?: readonly string[];
  /** and at least one of these. */
  any?: readonly string[];
}

export type Condition = Terms | (() => boolean);

export function holds(condition: Condition | undefined, level: StoryLevel): boolean {
  if (!condition) return true;
  if (typeof condition === 'function') return condition();
  const { has, lacks, any } = condition;
  return (
    level.isHaveStates(has) &&
    level.isHaveNoStates(lacks) &&
    (!any || any.some((state) => level.finishStateArr.includes(state)))
  );
}
