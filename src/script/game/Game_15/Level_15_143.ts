import { register } from '#engine';
import { RuleScript, type Rule } from '../script/RuleScript';

/** Once all is served and done, the arm on the table can move up. */
export class Level_15_143 extends RuleScript {
  protected readonly rules: readonly Rule[] = [
    { on: 'updateGame', if: () => this.isComplete, do: () => this.run('解锁上滑胳膊') },
  ];

  /** Only what is wanted is ever reached here. */
  private get isComplete(): boolean {
    return this.level.finishStateArr.length === this.level.interJson?.winStates?.length;
  }
}
register({ Level_15_143 });
