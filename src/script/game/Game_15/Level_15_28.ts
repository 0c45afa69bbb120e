/*
 * Tallies wrong updates in wrongNum and leaves the verdict to judge once the game-end check finds
 * all decisions made.
 */
import { register } from '#engine';
import { RuleScript, type Rule } from '../script/RuleScript';

/** Seven decisions, and nobody complains before the last one. */
export class Level_15_28 extends RuleScript {
  wrongNum = 0;

  protected readonly rules: readonly Rule[] = [
    { on: 'updateWrong', do: () => void (this.wrongNum += 1), ends: true },
    {
      on: 'checkGameEnd',
      // With seven states but wrongNum still 0, this rule does not apply.
      if: () => this.wrongNum > 0 && this.level.finishStateArr.length === 7,
      do: () => this.judge(),
    },
  ];
}
register({ Level_15_28 });
