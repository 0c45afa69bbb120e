import { register } from '#engine';
import { RuleScript, type Rule } from './script/RuleScript';

/** Once all is served and done, the arm on the table can move up. */
export class Level_15_143 extends RuleScript {
  protected readonly rules: readonly Rule<this>[] = [
    { on: 'updateGame', if: (script) => script.isServed(), do: (script) => script.run('解锁上滑胳膊') },
  ];

  private isServed(): boolean {
    const { finishStateArr, interJson } = this.level15;
    return finishStateArr.length === interJson?.winStates?.length;
  }
}
register({ Level_15_143 });
