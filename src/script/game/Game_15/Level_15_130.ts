import { register, type Skeleton } from '#engine';
import { RuleScript, type Rule } from '../script/RuleScript';

/** As high as one can. */
const CAN = 80;

/** She carries ten cans on her head, one on the other. */
export class Level_15_130 extends RuleScript {
  nv: Skeleton | null = null;
  guanziIndex = 1;

  protected readonly rules: readonly Rule[] = [
    { on: 'guanzi', if: () => this.guanziIndex <= 10, do: () => this.stack() },
  ];

  private stack(): void {
    this.nv?.setBoneActive(`${this.guanziIndex}`, true);
    void this.narrate(this.guanziIndex === 10 ? '这就是我的力量~' : '还可以顶更多汽水');
    this.guanziIndex += 1;
    const top = this.gN('顶罐子');
    if (top) top.y += CAN;
  }
}
register({ Level_15_130 });
