import { register, tween } from '#engine';
import { RuleScript, type Rule } from '../script/RuleScript';

/** Where the sliding door is when it is open. */
const OPEN = { x: -307.73, y: 253.119 };

/** She sits in the office toilet: paper goes under the door, never over it. */
export class Level_15_51 extends RuleScript {
  protected override readonly listsRunOn = () => this.level.node;
  protected readonly rules: readonly Rule[] = [
    {
      on: '判断给纸',
      if: { lacks: ['厕所放纸'] },
      do: () => {
        void this.narrate('臭流氓！');
        this.lose('overGame');
      },
    },
    { on: '判断给纸', if: { has: ['厕所放纸'] }, do: () => void this.narrate('我再刷会儿视频就出去') },
    { on: '美女前台动画', do: () => this.backToWork() },
  ];

  private backToWork(): void {
    const door = this.gN('厕所门');
    if (door) tween(door).to(0.5, OPEN).start();
    for (const name of ['马桶美女', '马桶美女_手']) {
      const seen = this.gN(name);
      if (seen) tween(seen).to(1, { opacity: 0 }).hide().start();
    }
    this.fadeIn(this.gN('前台美女'), 2);
  }
}
register({ Level_15_51 });
