import { register } from '#engine';
import { RuleScript, type Rule } from '../script/RuleScript';

/** A tortoise who is ready to win but for his shell. */
export class Level_15_152 extends RuleScript {
  protected readonly rules: readonly Rule<this>[] = [
    { if: { has: ['吃饱', '睡着', '安静', '滑板', '火箭'], lacks: ['脱壳'] }, once: true, do: () => this.run('太重') },
  ];
}
register({ Level_15_152 });
