import { register, type Node } from '#engine';
import { RuleScript, type Rule } from '../script/RuleScript';

/** Once everything is quiet, somebody can go to sleep. */
export class Level_15_80 extends RuleScript {
  area: Node | null = null;
  goalNum = 10;

  protected readonly rules: readonly Rule[] = [
    { on: 'addState_', do: ({ nth }) => void (this.area && nth === this.goalNum && (this.area.active = true)) },
  ];
}
register({ Level_15_80 });
