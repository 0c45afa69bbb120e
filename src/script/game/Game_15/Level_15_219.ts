/*
 * Puts a row of men through numbered tests, one for each `end` event. The number in the payload
 * picks an entry of the table, `test` starts the effects peculiar to it, and the inherited
 * `runTest` does what all tests share. The effects run beside it on timers and tweens of their
 * own, so their delays have to match the times in the table.
 */
import { register, tween, type Node } from '#engine';
import { COMMENT_AFTER, LineupScript, testOf, type Test } from '../schemes/LineupScript';
import { take } from '../schemes/reaction';
import { wear, type Look } from '../script/looks';
import type { Rule } from '../script/RuleScript';

interface Trial extends Omit<Test, 'leavers' | 'speaker' | 'bubble' | 'clip'> {
  /** Which of his things everybody shows until one leaves. */
  thing?: 0 | 1;
  /** Who passes stands as before after two seconds. */
  calms?: boolean;
}

/** By their numbers; the one who bears it gives himself away. */
const trials: Readonly<Record<number, Trial>> = {
  1: {
    all: { wears: { 伞待机: '伞2' } },
    fails: { wears: { 眼罩: '眼睛' } },
    passes: { wears: { 眼罩: '眼罩' } },
    says: '没戴眼罩的不是',
    seconds: 1.5,
  },
  2: { thing: 0, says: '个子矮的不是', seconds: 1.5 },
  3: { says: '不会为我雕刻神像的不是', after: 1.2, seconds: 2.5 },
  4: { says: '去帮我找出三郎的位置', after: 0, seconds: 3 },
  5: { passes: { wears: { 红线胳膊: '红线胳膊' } }, says: '手上没绑红绳的不是', seconds: 2.3 },
  6: { passes: { plays: 'xintiao' }, calms: true, says: '没有心动的不是', after: 1, seconds: 1.5 },
  7: { passes: { plays: 'denglong' }, calms: true, says: '不会为我制作明灯的不是', seconds: 2.3 },
  8: { thing: 1, says: '刀没有变化的不是', seconds: 1.8 },
};

/** Nine men look alike, and she who seeks the right one turns her back to us. */
export class Level_15_219 extends LineupScript {
  protected override readonly theme = ['bgm', 0.15] as const;

  protected readonly rules: readonly Rule[] = [
    {
      on: 'reviveGame',
      look: { hide: ['失败'], show: ['error'], bones: { beiying: { 露肩膀: false } } },
      // The `look` of this rule has already named error as shown; here it becomes clickable again,
      // and touches return last.
      do: () => {
        this.playTheme();
        const error = this.gN('error');
        if (error) this.level.setLvItemClick(error, true);
        this.touches(true);
      },
    },
    { on: 'end', do: ({ payload }) => this.test(Number(testOf(payload)), payload) },
  ];

  private test(nth: number, payload: string): void {
    const trial = trials[nth];
    if (!trial) return console.warn(`没有这个case:${nth}`);
    // Test 3 exposes the man whose node is called n3, so node names and table keys must stay in
    // step.
    const exposed = `n${nth}`;
    // Compared with undefined because 0 is a valid index.
    if (trial.thing !== undefined) this.showThings(trial.thing, trial.seconds);
    if (nth === 3) this.carve();
    if (nth === 4) this.sendBandage();
    if (nth === 6) this.blush();
    this.runTest({ ...trial, leavers: [exposed], speaker: null, bubble: 'nansay', clip: trial.says }, payload);
    // The predicate singles out the exposed man by name.
    if (trial.calms) this.scheduleOnce(() => take({ passes: { plays: 'daiji' } }, this.nodeArr, ({ name }) => name === exposed), 2);
  }

  private showThings(nth: number, seconds: number): void {
    const switchAll = (on: boolean) => {
      // A man without a child at this index is passed over.
      for (const { children } of this.nodeArr) if (children[nth]) children[nth].active = on;
    };
    switchAll(true);
    // For test 2 the things vanish 1.5 seconds after `COMMENT_AFTER` has run out.
    this.scheduleOnce(() => switchAll(false), COMMENT_AFTER + seconds);
  }

  private lookAfter(seconds: number, look: Look): void {
    this.scheduleOnce(() => wear(this, look), seconds);
  }

  private carve(): void {
    this.gNa('雕刻刀1', true);
    // The same 1.2 seconds as `after` of test 3; change them together.
    this.lookAfter(1.2, { hide: ['雕像'], show: ['雕像雕完'] });
  }

  /** It flies off her arm, and finds somebody. */
  private sendBandage(): void {
    const strip = this.gN('短绷带');
    wear(this, { show: ['短绷带'], bones: { beiying: { 绷带手: true, 绷带: true } } });
    if (!strip) return;
    // The bandage on the arm goes as the loose strip sets off. After half a second the strip turns
    // transparent but stays active until `showFound` switches it off.
    tween(strip)
      .call(() => wear(this, { bones: { beiying: { 绷带: false } } }))
      .to(0.5, { x: 0, y: 400, scaleX: 0.3 })
      .call(() => {
        strip.opacity = 0;
        this.showFound(strip);
      })
      .start();
  }

  private showFound(strip: Node): void {
    const found = this.gN('bengdai');
    if (!found) return;
    found.active = true;
    // Stands for 2.5 seconds and fades for one, so the arm is reset about four seconds after the
    // strip took off.
    tween(found)
      .delay(2.5)
      .call(() => (strip.active = false))
      .to(1, { opacity: 0 })
      .call(() => wear(this, { hide: ['bengdai'], bones: { beiying: { 绷带手: false } } }))
      .start();
  }

  private blush(): void {
    // A sound that fails is logged and does not hold up the blush.
    void this.sound('心跳').catch(console.error);
    this.play('beiying', 'hong');
    // Equals `after` plus `seconds` of test 6, 1 + 1.5.
    this.lookAfter(2.5, { plays: { beiying: 'bai' } });
  }
}
register({ Level_15_219 });
