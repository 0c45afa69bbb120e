/*
 * Applies one set of changes to a skeleton, bones first, then attachments, then animations;
 * without a figure nothing happens.
 */
import type { Skeleton } from '#engine';

/** What changes on one figure. */
export interface Pose {
  bones?: Readonly<Record<string, boolean>>;
  /** Slots and what they wear. */
  wears?: Readonly<Record<string, string>>;
  plays?: string;
  playsOnce?: string;
}

export function pose(figure: Skeleton | null, { bones = {}, wears = {}, plays, playsOnce }: Pose): void {
  for (const [bone, on] of Object.entries(bones)) figure?.setBoneActive(bone, on);
  for (const [slot, attachment] of Object.entries(wears)) figure?.setAttachment(slot, attachment);
  if (plays) figure?.play(plays);
  if (playsOnce) figure?.play(playsOnce, false);
}

/**
 * `switched(false, 'a', 'b')` gives `{ a: false, b: false }`, which fits `bones` of a pose.
 */
export const switched = (on: boolean, ...bones: string[]) => Object.fromEntries(bones.map((bone) => [bone, on]));
