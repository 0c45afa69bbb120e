import { register } from '#engine';
import { RuleScript, type Rule } from '../script/RuleScript';

/** Nobody remarks on a mistake before the player asks for the verdict. */
export class Level_15_34 extends RuleScript {
  protected override readonly listsRunOn = () => this.level.node;
  protected readonly rules: readonly Rule[] = [
    { on: '判断胜利', if: { any: ['over1', 'over2', 'over3', 'over4', 'over5', 'over'] }, do: () => this.lose() },
  ];
}
register({ Level_15_34 });
