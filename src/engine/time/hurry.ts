import type { Node } from '../scene/Node';
import { attempt } from './attempt';
import { STEP_SECONDS } from './steps';
import { hurryTimers } from './timers';
import { hurryTweens } from './tweens';

/**
 * So many seconds pass at once for all in the branch that comes to an end, hidden or not. What repeats for ever keeps its
 * pace.
 */
export function hurry(branch: Node, seconds: number): void {
  let isUnderWay = true;
  const pass = () => {
    isUnderWay = hurryTweens(branch);
    isUnderWay = hurryTimers(branch) || isUnderWay;
  };
  for (let left = seconds; isUnderWay && left > 0; left -= STEP_SECONDS) attempt(pass);
}
