import { register } from '#engine';
import { RuleScript, type Rule } from '../script/RuleScript';

/** When all seven are ready, the radio is. */
export class Level_15_151 extends RuleScript {
  protected readonly rules: readonly Rule[] = [
    { on: 'updateGame', if: { has: ['1', '2', '3', '4', '5', '6', '7'] }, do: () => this.run('开启收音机') },
  ];
}
register({ Level_15_151 });
