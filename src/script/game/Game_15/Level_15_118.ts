import { register } from '#engine';
import { RuleScript, type Rule } from '../script/RuleScript';

/** The seat is free once everybody in the way has settled. */
export class Level_15_118 extends RuleScript {
  protected readonly rules: readonly Rule[] = [
    { if: { has: ['1', '2', '3', '7', '8', '9', '10'] }, once: true, look: { show: ['c4'] } },
  ];
}
register({ Level_15_118 });
