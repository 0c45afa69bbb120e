/*
 * Tests a lineup against numbered requirements. The payload of addState carries the number;
 * require looks it up, adds the recruiter as speaker and passes it to the inherited runTest, while
 * numbers 4, 6 and 7 start extras beside it. comment times the verdict and gives the touches back
 * at the end. lasting adds up the same pauses, so both must change together.
 */
import { register, type Skeleton } from '#engine';
import { LineupScript, type Test } from '../schemes/LineupScript';
import { stretchBy } from '../schemes/stretchBy';
import type { Rule } from '../script/RuleScript';

/** A test without who speaks: it is always the recruiter. */
type Requirement = Omit<Test, 'speaker' | 'bubble' | 'clip'>;

const requirement = (seconds: number, says: string, fails: string, passes: string, ...leavers: string[]): Requirement => ({
  leavers,
  fails: { plays: fails },
  passes: { plays: passes },
  says,
  seconds,
});

/**
 * In 5 and 10 both groups play the same animation, and a hidden bone tells those who pass from the
 * leavers.
 */
export const requirements: Readonly<Record<number, Requirement>> = {
  1: requirement(3, '加薪你敢点头？一点不像！', 'xianqi', 'maozi', 'n5'),
  2: requirement(1.3, '开会开睡着？走人！', 'fense_daiji', 'hese_daiji', 'n8'),
  3: requirement(2.4, '吹牛还脸红？不像！', 'chuibudong', 'chuidizi', 'n2'),
  4: requirement(1.7, '老板吃饭会买单？', 'kedao', 'kedao', 'n9'),
  5: {
    ...requirement(2.5, '加班费算这么清楚？出去！', 'suanshu', 'suanshu', 'n1'),
    passes: { plays: 'suanshu', bones: { 算数腿: false } },
  },
  6: requirement(1.2, '这饼没馅！', 'heiban', 'heiban', 'n10'),
  7: requirement(2, '半夜不发消息？不合格！', 'lanshuiyi', 'fenshuiyi', 'n6', 'n12'),
  8: requirement(1.4, '给员工倒茶？假的！', 'duanpen', 'paozao', 'n11'),
  9: requirement(2.2, '团建还敢躺平？下一个！', 'tang', 'che', 'n4'),
  10: {
    ...requirement(2.5, '唱歌居然不跑调？假的！', 'wutui', 'wutui', 'n3'),
    passes: { plays: 'wutui', bones: { 腿5: false } },
  },
};

/** Until the recruiter has seen enough, and until everybody stands still again. */
const REMARK_AFTER = 1.5;
const CALM_AFTER = 1;

/** How long the player waits for the next one. */
export const lasting = (number: number): number => REMARK_AFTER + requirements[number]!.seconds + CALM_AFTER;

/** Who looks most like the boss? Whoever fails a requirement goes. */
export class Level_15_252 extends LineupScript {
  haimian: Skeleton | null = null;

  /**
   * The number starts at the tenth character. Text there gives NaN and nothing gives 0; neither
   * has a requirement, so require only warns.
   */
  protected readonly rules: readonly Rule[] = [{ on: 'addState', do: ({ payload }) => this.require(Number(payload.slice(9)), payload) }];

  override start(): void {
    super.start();
    stretchBy(this, '拉左手', ['左手', '右手']);
  }

  private require(number: number, payload: string): void {
    if (this.level.getIsWin()) this.stopTime();
    const told = requirements[number];
    if (!told) return console.warn(`没有这个case:${number}`);
    this.runTest({ ...told, speaker: this.haimian, bubble: '海绵SayNode', clip: told.says }, payload);
    if (number === 4) void this.dine(told);
    if (number === 6) this.scheduleOnce(() => this.draw(told), 0.01);
    if (number === 7) this.scheduleOnce(() => this.gNa('背景黑', false), lasting(7));
  }

  /** What each does with the bill, by the things that he carries. */
  private async dine({ leavers }: Requirement): Promise<void> {
    // An index of null matches none of the four things, so everything is put away.
    const carry = (thing: (isLeaver: boolean) => number | null) => {
      for (const member of this.nodeArr) {
        const shown = thing(leavers.includes(member.name));
        member.children.slice(0, 4).forEach((each, i) => (each.active = i === shown));
      }
    };
    carry(() => 0);
    await this.wait(1);
    carry((isLeaver) => (isLeaver ? 1 : 2));
    await this.wait(0.5);
    carry((isLeaver) => (isLeaver ? 1 : 3));
    // 1.5 seconds have passed already. lasting(4) is 1.5 + 1.7 + 1 = 4.2, so this waits 2.7 and
    // clears the things as the test ends.
    await this.wait(lasting(4) - 1.5);
    carry(() => null);
  }

  /** One of them has nothing to promise. */
  private draw({ leavers }: Requirement): void {
    for (const name of leavers) this.puppet(name)?.setAttachment('圆', '正圆');
  }

  protected override async comment(test: Test): Promise<void> {
    await this.wait(REMARK_AFTER);
    this.haimian?.play('daiji_sh');
    await this.sendAway(test);
    await this.wait(CALM_AFTER);
    this.everybody({ plays: 'daiji' });
    // Comes last, so that the player cannot act before the leavers are gone and the others stand
    // still.
    this.touches(true);
  }
}
register({ Level_15_252 });
