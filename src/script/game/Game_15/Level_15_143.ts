import { register } from '#engine';
import { RuleScript, type Rule } from '../script/RuleScript';

/** Once all is served and done, the arm on the table can move up. */
export class Level_15_143 extends RuleScript {
  protected readonly rules: readonly Rule<this>[] = [
    { if: ({ level }) => level.isHaveStates(level.interJson?.winStates), once: true, do: () => this.run('解锁上滑胳膊') },
  ];
}
register({ Level_15_143 });
