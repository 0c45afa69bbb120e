import { register } from '#engine';
import { RuleScript, type Rule } from '../script/RuleScript';

/** Whoever holds the child gets thin around it. */
export class Level_15_116 extends RuleScript {
  protected readonly rules: readonly Rule[] = [
    { on: 'bianshou', if: { has: ['3'] }, look: { show: ['睡衣瘦抱孩'] }, ends: true },
    { on: 'bianshou', look: { show: ['胳膊瘦抬'] } },
  ];
}
register({ Level_15_116 });
