import { register } from '#engine';
import { RestoreScript } from '../schemes/RestoreScript';
import type { Rule } from '../script/RuleScript';

/** A night with a cockroach. What went wrong in the hunt is put in order again by a revive. */
export class Level_15_189 extends RestoreScript {
  protected override readonly theme = ['恐怖关卡背景音乐', 1] as const;

  protected readonly rules: readonly Rule[] = [
    { on: 'reviveGame', do: () => this.goOn({ hide: ['失败场景', '水桶倒', '碎盘子', '冰柜抬起', '电线漏电'] }) },
    this.remembering,
  ];
}
register({ Level_15_189 });
