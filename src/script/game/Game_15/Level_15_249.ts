/*
 * Has a single rule, for reviveGame: it restarts the timer and gives the touches back, and resets
 * nothing else itself.
 */
import { register } from '#engine';
import { RuleScript, type Rule } from '../script/RuleScript';

/** After a revive the countdown begins anew. */
export class Level_15_249 extends RuleScript {
  protected readonly rules: readonly Rule[] = [
    {
      is: 'reviveGame',
      do: () => {
        this.startTime();
        this.touches(true);
      },
    },
  ];
}
register({ Level_15_249 });
