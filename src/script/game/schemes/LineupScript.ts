import { Skeleton, tween, type Node } from '#engine';
import { react, take, type Outcome } from './reaction';
import type { Pose } from '../script/pose';
import { RuleScript } from '../script/RuleScript';

/** A test that all in the row take at once, and some fail. */
export interface Test extends Outcome {
  /** Who gives himself away, by name. Without the first one nobody comments and nothing ends. */
  leavers: readonly string[];
  /** Who comments in which bubble, with which clip, and for how long until they leave. */
  speaker: Skeleton | null;
  bubble: string;
  says: string;
  clip: string;
  volume?: number;
  seconds: number;
  /** The comment's own moment, where the test takes longer. */
  after?: number;
  /** How everybody stands again as they leave, or a moment later. */
  then?: Pose;
  afterwards?: Pose;
}

/** Seconds. */
export const COMMENT_AFTER = 0.5;
const TIDY_AFTER = 0.6;

/** A row of people who look alike. Tests send them away until the right one is left. */
export abstract class LineupScript extends RuleScript {
  nodeArr: Node[] = [];

  /** How far from the middle they leave. */
  protected readonly gone: number = 800;

  /** Those who have left still take part, unseen. */
  protected everybody(reaction: Pose | undefined): void {
    if (reaction) for (const member of this.nodeArr) react(member, reaction);
  }

  protected runTest(test: Test, payload: string): void {
    const { leavers } = test;
    take(test, this.nodeArr, ({ name }) => leavers.includes(name));
    if (this.nodeArr.some(({ name }) => name === leavers[0])) void this.comment(test, payload);
  }

  protected async comment(test: Test, payload: string): Promise<void> {
    await this.wait(test.after ?? COMMENT_AFTER);
    await this.sendAway(test);
    this.everybody(test.then);
    this.touches(true);
    this.getSuccess(payload);
    if (!test.afterwards) return;
    await this.wait(TIDY_AFTER);
    this.everybody(test.afterwards);
  }

  /** With a remark. */
  protected async sendAway({ bubble, says, clip, volume, seconds, leavers, speaker }: Test): Promise<void> {
    void this.startLine(bubble, says, clip, volume);
    await this.wait(seconds);
    for (const member of this.nodeArr) if (leavers.includes(member.name)) this.goOut(member);
    speaker?.play('daiji');
  }

  goOut(member: Node): void {
    tween(member)
      .to(0.5, { x: member.x > 0 ? this.gone : -this.gone })
      .start();
  }

  /** A test is passed; the last one wins. */
  getSuccess(payload: string): void {
    this.level.addHaveStates([testOf(payload)]);
    if (!this.level.getIsWin()) return;
    this.stopTime();
    this.win();
  }
}

/** The test that a word like "end_3" is about. */
export const testOf = (payload: string): string => payload.slice(4);
