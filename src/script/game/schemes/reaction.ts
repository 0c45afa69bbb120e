import { Skeleton, type Node } from '#engine';
import { pose, type Pose } from './pose';

/** What changes on somebody of a row or a crowd. */
export interface Reaction extends Pose {
  /** Things that he carries. */
  shows?: Readonly<Record<string, boolean>>;
}

/** How a test shows that all take at once, and some fail. */
export interface Outcome {
  all?: Reaction;
  /** What only those who fail show, and only the others. */
  fails?: Reaction;
  passes?: Reaction;
}

export function react(member: Node, { shows = {}, ...changes }: Reaction): void {
  pose(member.getComponent(Skeleton), changes);
  for (const [name, on] of Object.entries(shows)) {
    const thing = member.find(name);
    if (thing) thing.active = on;
  }
}

export function take({ all, fails, passes }: Outcome, members: readonly Node[], hasFailed: (member: Node) => boolean): void {
  for (const member of members) {
    const own = hasFailed(member) ? fails : passes;
    if (all) react(member, all);
    if (own) react(member, own);
  }
}
