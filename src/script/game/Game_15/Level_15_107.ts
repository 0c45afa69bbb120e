import { register } from '#engine';
import { RuleScript, type Rule } from '../script/RuleScript';

/** The secretary comes as soon as the office looks like one. */
export class Level_15_107 extends RuleScript {
  protected readonly rules: readonly Rule[] = [
    { if: { has: ['2', '3', '6', '7', '8'] }, once: true, look: { show: ['秘书拖动'] } },
  ];
}
register({ Level_15_107 });
