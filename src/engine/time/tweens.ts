import type { Node } from '../scene/Node';
import { STEP_SECONDS, steps } from './steps';
import type { Track } from './Track';

/** A started tween, as the step loop sees it. */
export interface RunningTween {
  /** The node that it ends and waits with; null for one on a plain object. */
  owner: Node | null;
  startedAt: number;
  /** Something in it repeats for ever. */
  isEndless: boolean;
  paused: boolean;
  stopped: boolean;
  tracks: Track[];
}

let running: RunningTween[] = [];
const byOwner = new Map<Node, Set<RunningTween>>();
/** Nodes that were hidden while tweens ran on them; what is started there meanwhile waits too. */
const hidden = new Set<Node>();

export function runTween(tween: RunningTween): void {
  if (tween.owner && !tween.owner.isValid) return;
  running.push(tween);
  if (!tween.owner) return;
  const siblings = byOwner.get(tween.owner);
  if (siblings) siblings.add(tween);
  else byOwner.set(tween.owner, new Set([tween]));
}

export function endTween(tween: RunningTween): void {
  tween.stopped = true;
  if (!tween.owner) return;
  const siblings = byOwner.get(tween.owner);
  siblings?.delete(tween);
  if (siblings?.size === 0) {
    byOwner.delete(tween.owner);
    hidden.delete(tween.owner);
  }
}

/** Stops everything that runs on the node; a callback that is running finishes. */
export function stopTweens(node: Node): void {
  for (const tween of [...(byOwner.get(node) ?? [])]) endTween(tween);
}

/** Pauses what runs on the node now; what is started later runs. */
export function pauseTweens(node: Node): void {
  for (const tween of byOwner.get(node) ?? []) tween.paused = true;
}

export function resumeTweens(node: Node): void {
  for (const tween of byOwner.get(node) ?? []) tween.paused = false;
}

export function hideTweens(node: Node): void {
  if (byOwner.has(node)) hidden.add(node);
}

export function showTweens(node: Node): void {
  hidden.delete(node);
}

export function isHeld(tween: RunningTween): boolean {
  const { owner, paused } = tween;
  return paused || (owner !== null && ((!steps.isHurrying && hidden.has(owner)) || owner.isStill));
}

export function updateTweens(): void {
  running = running.filter((tween) => !tween.stopped);
  advance(running.filter((tween) => tween.startedAt < steps.current && !isHeld(tween)));
}

const comesToEnd = (tween: RunningTween, branch: Node) => !tween.stopped && !tween.isEndless && tween.owner?.isIn(branch);

/** Another step of time for what comes to an end in the branch; false when nothing does. */
export function hurryTweens(branch: Node): boolean {
  const acting = running.filter((tween) => comesToEnd(tween, branch) && !isHeld(tween));
  advance(acting);
  return acting.length > 0;
}

function advance(acting: readonly RunningTween[]): void {
  let moving: Track[] = [];
  for (const tween of acting) {
    for (const track of tween.tracks) {
      if (track.isWaiting) continue;
      track.time = STEP_SECONDS;
      moving.push(track);
    }
  }
  // Movements that begin in this step all read their start values before any of them writes.
  while (moving.length > 0) {
    for (const track of moving) track.begin();
    moving = moving.flatMap((track) => track.advance());
  }
  for (const tween of acting) {
    for (const track of tween.tracks) track.write();
    if (tween.tracks.length === 0) endTween(tween);
  }
}
