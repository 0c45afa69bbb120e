import type { Node } from '../scene/Node';
import { attempt } from './attempt';
import { STEP_SECONDS } from './steps';
import { abandonTimers, hurryTimers } from './timers';
import { abandonTweens, hurryTweens } from './tweens';

/** So many seconds pass at once for all in the branch that comes to an end. What repeats for ever keeps its pace. */
export function hurry(branch: Node, seconds: number): void {
  let isUnderWay = true;
  const pass = () => {
    isUnderWay = hurryTweens(branch);
    isUnderWay = hurryTimers(branch) || isUnderWay;
  };
  for (let left = seconds; isUnderWay && left > 0; left -= STEP_SECONDS) attempt(pass);
}

/** Whoever in the branch waits for a time, or for a hidden node to be shown again, waits in vain. */
export function abandon(branch: Node): void {
  abandonTweens(branch);
  abandonTimers(branch);
}
