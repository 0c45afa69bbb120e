import { register, tween } from '#engine';
import { LineupScript, testOf, type Test } from '../schemes/LineupScript';
import type { Look } from '../script/looks';
import { wear } from '../script/looks';
import type { Rule } from '../script/RuleScript';

type Trial = Omit<Test, 'leavers' | 'speaker' | 'bubble' | 'clip'>;

/** By their numbers; the one who bears it gives himself away. */
const trials: Readonly<Record<number, Trial>> = {
  1: {
    all: { wears: { 伞待机: '伞2' } },
    fails: { wears: { 眼罩: '眼睛' } },
    passes: { wears: { 眼罩: '眼罩' } },
    says: '没戴眼罩的不是',
    seconds: 1.5,
  },
  2: { all: { shows: { 身高: true } }, says: '个子矮的不是', seconds: 1.5, then: { shows: { 身高: false } } },
  3: { says: '不会为我雕刻神像的不是', after: 1.2, seconds: 2.5 },
  4: { says: '绷带不肯贴的不是', after: 0, seconds: 3 },
  5: { passes: { wears: { 红线胳膊: '红线胳膊' } }, says: '手上没绑红绳的不是', seconds: 2.3 },
  6: { passes: { plays: 'xintiao' }, says: '没有心动的不是', after: 1, seconds: 1.5, then: { plays: 'daiji' } },
  7: { passes: { plays: 'denglong' }, says: '不会为我制作明灯的不是', seconds: 2.3, then: { plays: 'daiji' } },
  8: { all: { shows: { 宝刀: true } }, says: '刀没有变化的不是', seconds: 1.8, then: { shows: { 宝刀: false } } },
};

/** Nine men look alike, and she who seeks the right one turns her back to us. */
export class Level_15_219 extends LineupScript {
  protected readonly rules: readonly Rule<this>[] = [
    {
      on: 'reviveGame',
      look: { hide: ['失败'], show: ['error'], bones: { beiying: { 露肩膀: false } } },
      do: () => {
        const error = this.gN('error');
        if (error) this.level.setLvItemClick(error, true);
        this.touches(true);
      },
    },
    { on: 'end', do: (_, { payload }) => this.test(Number(testOf(payload)), payload) },
  ];

  private test(nth: number, payload: string): void {
    const trial = trials[nth];
    if (!trial) return console.warn(`没有这个case:${nth}`);
    if (nth === 3) this.carve();
    if (nth === 4) this.sendBandage();
    if (nth === 6) this.blush();
    this.runTest({ ...trial, leavers: [`n${nth}`], speaker: null, bubble: 'nansay', clip: trial.says }, payload);
  }

  private lookAfter(seconds: number, look: Look): void {
    this.scheduleOnce(() => wear(this, look), seconds);
  }

  private carve(): void {
    this.gNa('雕刻刀1', true);
    this.lookAfter(1.2, { hide: ['雕像'], show: ['雕像雕完'] });
  }

  /** It flies off her arm and hovers over the one it does not take to. */
  private sendBandage(): void {
    wear(this, { show: ['短绷带'], bones: { beiying: { 绷带手: true, 绷带: false } } });
    const [strip, found] = [this.gN('短绷带'), this.gN('bengdai')];
    if (!strip || !found) return;
    tween(strip)
      .to(0.5, { x: found.x, y: found.y, scaleX: 0.3 })
      .call(() => {
        strip.opacity = 0;
        found.active = true;
      })
      .start();
    tween(found)
      .delay(3)
      .call(() => (strip.active = false))
      .to(1, { opacity: 0 })
      .call(() => wear(this, { hide: ['bengdai'], bones: { beiying: { 绷带手: false } } }))
      .start();
  }

  private blush(): void {
    void this.sound('心跳').catch(console.error);
    this.play('beiying', 'hong');
    this.lookAfter(2.5, { plays: { beiying: 'bai' } });
  }
}
register({ Level_15_219 });
