import type { Component } from '../scene/Component';
import type { Node } from '../scene/Node';
import { NEARLY, STEP_SECONDS, steps } from './steps';

interface Timer {
  /** A component's timer waits while its node is hidden or held and ends with it; null: the game's own. */
  owner: Component | null;
  callback: () => void;
  /** Seconds left. */
  left: number;
  interval: number;
  times: number;
  isWait?: boolean;
}

interface ArmedTimer extends Timer {
  id: number;
  armedAt: number;
  /** Time has passed for it, or it belongs to something that was under way. */
  hasBegun: boolean;
}

let timers: ArmedTimer[] = [];
let lastId = 0;

export function armTimer(timer: Timer): number {
  timers.push({ ...timer, id: ++lastId, armedAt: steps.current, hasBegun: steps.isHurrying });
  return lastId;
}

export function disarmTimer(id: number): void {
  const timer = timers.find((each) => each.id === id);
  if (timer) timer.times = 0;
}

/** Ends a component's scheduled callbacks (one of them, or all). What awaits a time goes on waiting. */
export function disarmTimers(owner: Component, callback?: () => void): void {
  for (const timer of timers) {
    if (timer.owner === owner && !timer.isWait && (!callback || timer.callback === callback)) timer.times = 0;
  }
}

const isWaiting = (node: Node) => !node.shown || node.isStill;

/** Fires what falls due in this step, the earliest first; equal times in the order in which they were armed. */
export function runTimers(): void {
  timers = timers.filter((timer) => timer.times > 0 && (!timer.owner || timer.owner.isValid));
  pass(timers.filter((timer) => timer.armedAt !== steps.current && !(timer.owner && isWaiting(timer.owner.node))));
}

/** What opens a room that nobody has entered yet is still to come. */
const endsIn = ({ owner, times, hasBegun }: ArmedTimer, branch: Node) =>
  times === 1 && owner?.isValid && (hasBegun || owner.node.shown) && owner.node.isIn(branch);

/** Another step of time for what fires once more in the branch; false when nothing does. */
export function hurryTimers(branch: Node): boolean {
  const passing = timers.filter((timer) => endsIn(timer, branch) && !timer.owner!.node.isStill);
  pass(passing);
  return passing.length > 0;
}

/** Whoever in the branch still waits for a time waits in vain. */
export function abandon(branch: Node): void {
  for (const timer of timers) if (timer.isWait && endsIn(timer, branch)) timer.times = 0;
}

function pass(passing: readonly ArmedTimer[]): void {
  for (const timer of passing) {
    timer.left -= STEP_SECONDS;
    timer.hasBegun = true;
  }
  const due = passing.filter((timer) => timer.left <= NEARLY);
  due.sort((a, b) => (Math.abs(a.left - b.left) > NEARLY ? a.left - b.left : a.id - b.id));
  for (const timer of due) {
    if (timer.times <= 0 || (timer.owner && !timer.owner.isValid)) continue;
    timer.times -= 1;
    timer.left = Math.max(timer.left + timer.interval, 0);
    timer.callback();
  }
}
