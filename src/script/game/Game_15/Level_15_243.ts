import { register } from '#engine';
import { RuleScript, type Rule } from '../script/RuleScript';

const WRONG = ['-1', '-2', '-3', '-4', '-5', '-6'];

/** Who gets everything wrong has earned an end of his own. */
export class Level_15_243 extends RuleScript {
  protected override readonly listsRunOn = () => this.level.node;
  protected readonly rules: readonly Rule[] = [
    { on: '分情况', do: () => this.endSoon(this.level.isHaveStates(WRONG) ? 'overGame' : 'overGame1') },
  ];

  private endSoon(list: string): void {
    this.scheduleOnce(() => this.lose(list), 0.5);
  }
}
register({ Level_15_243 });
