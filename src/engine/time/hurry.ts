import type { Node } from '../scene/Node';
import { attempt } from './attempt';
import { STEP_SECONDS, steps } from './steps';
import { hurryTimers } from './timers';
import { hurryTweens } from './tweens';

/**
 * So many seconds pass at once for all in the branch that comes to an end, hidden or not. What repeats for ever keeps its
 * pace, and what waits for a hidden node to be shown for the first time goes on waiting.
 */
export function hurry(branch: Node, seconds: number): void {
  let isUnderWay = true;
  const pass = () => {
    isUnderWay = hurryTweens(branch);
    isUnderWay = hurryTimers(branch) || isUnderWay;
  };
  steps.isHurrying = true;
  for (let left = seconds; isUnderWay && left > 0; left -= STEP_SECONDS) attempt(pass);
  steps.isHurrying = false;
}
