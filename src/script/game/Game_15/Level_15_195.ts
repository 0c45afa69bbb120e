import { register } from '#engine';
import { by } from '../script/looks';
import { RuleScript, type Rule } from '../script/RuleScript';

/** A cook who tastes everything first, and laughs about it with whatever belly he has by then. */
export class Level_15_195 extends RuleScript {
  protected readonly rules: readonly Rule[] = [
    { on: 'jianxiao', look: { plays: { chushi: by('3', 'pang_x', 'shou_x') } } },
  ];
}
register({ Level_15_195 });
