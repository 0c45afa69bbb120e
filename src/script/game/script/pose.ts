import { Skeleton, type Armature, type Figure } from '#engine';

/** An animation that goes on, or something with an end. */
export type Motion = string | Turn;

interface Turn {
  /** Plays these once each, */
  once?: string | readonly string[];
  /** or this one on and on, */
  loop?: string;
  speed?: number;
  /** for so long, */
  seconds?: number;
  /** and then goes on with this one. Alone it waits for the end of what plays now. */
  then?: string;
}

/** What changes on one figure. */
export interface Pose {
  bones?: Readonly<Record<string, boolean>>;
  /** Slots and what they wear. */
  wears?: Readonly<Record<string, string>>;
  plays?: Motion;
  /** Things that he carries. */
  shows?: Readonly<Record<string, boolean>>;
}

export function pose(figure: Skeleton | null, { bones = {}, wears = {}, plays, shows = {} }: Pose): void {
  if (!figure) return;
  for (const [bone, on] of Object.entries(bones)) figure.setBoneActive(bone, on);
  for (const [slot, attachment] of Object.entries(wears)) figure.setAttachment(slot, attachment);
  if (plays) move(figure, plays);
  for (const [name, on] of Object.entries(shows)) {
    const thing = figure.node.find(name);
    if (thing) thing.active = on;
  }
}

/** An armature plays only the first of several. */
export function move(figure: Figure, motion: Motion): void {
  if (typeof motion === 'string') return begin(figure, motion, true);
  const { once = [], loop, speed, seconds, then } = motion;
  const [first, ...more] = [once].flat();
  if (loop) begin(figure, loop, true);
  if (first) begin(figure, first, false);
  if (speed) figure.speed = speed;
  if (!(figure instanceof Skeleton)) return;
  for (const next of more) figure.queue(next, false);
  // What is queued follows a whole pass.
  const pass = figure.data?.animations.get(figure.current)?.seconds ?? 0;
  if (then) figure.queue(then, true, seconds ? seconds - pass : 0);
}

function begin(figure: Figure, animation: string, goesOn: boolean): void {
  if (figure instanceof Skeleton) figure.play(animation, goesOn);
  else (figure as Armature).play(animation, goesOn ? Infinity : 1);
}

export const switched = (on: boolean, ...bones: string[]) => Object.fromEntries(bones.map((bone) => [bone, on]));
