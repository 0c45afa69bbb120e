import { register } from '#engine';
import { RuleScript, type Rule } from '../script/RuleScript';

/** The boss weeps when it comes to paying: for his money, or for joy if he has just got some. */
export class Level_15_43 extends RuleScript {
  protected readonly rules: readonly Rule<this>[] = [
    { on: '花钱判断', if: { lacks: ['老板收钱'] }, do: (script) => script.play('老板', 'p_ku', 1) },
    { on: '花钱判断', if: { has: ['老板收钱'] }, do: (script) => script.play('老板', 'x_ku', 1) },
  ];
}
register({ Level_15_43 });
