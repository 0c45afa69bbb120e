import { Skeleton, type Armature, type Figure } from '#engine';

/** An animation that goes on, or some that play once each; `then` one that goes on after them. */
export type Motion = string | { once: string | readonly string[]; then?: string } | { loop: string; speed: number };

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
  if ('loop' in motion) {
    begin(figure, motion.loop, true);
    figure.speed = motion.speed;
    return;
  }
  const [first = '', ...more] = [motion.once].flat();
  begin(figure, first, false);
  if (!(figure instanceof Skeleton)) return;
  for (const next of more) figure.queue(next, false);
  if (motion.then) figure.queue(motion.then);
}

function begin(figure: Figure, animation: string, goesOn: boolean): void {
  if (figure instanceof Skeleton) figure.play(animation, goesOn);
  else (figure as Armature).play(animation, goesOn ? Infinity : 1);
}

export const switched = (on: boolean, ...bones: string[]) => Object.fromEntries(bones.map((bone) => [bone, on]));
