import { Skeleton, type Node } from '#engine';
import { pose, type Pose } from '../script/pose';

/** How a test shows that all take at once, and some fail. */
export interface Outcome {
  all?: Pose;
  /** What only those who fail show, and only the others. */
  fails?: Pose;
  passes?: Pose;
}

export const react = (member: Node, change: Pose): void => pose(member.getComponent(Skeleton), change);

export function take({ all, fails, passes }: Outcome, members: readonly Node[], hasFailed: (member: Node) => boolean): void {
  for (const member of members) {
    const own = hasFailed(member) ? fails : passes;
    if (all) react(member, all);
    if (own) react(member, own);
  }
}
