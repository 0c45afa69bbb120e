/*
 * Adds to the inherited restoring scheme a theme of its own and two rules, one of which goes on
 * after a revive.
 */
import { register } from '#engine';
import { RestoreScript } from '../schemes/RestoreScript';
import type { Rule } from '../script/RuleScript';

/** Fish that will not bite. */
export class Level_15_198 extends RestoreScript {
  protected override readonly theme = ['轻快有希望', 0.5] as const;

  protected readonly rules: readonly Rule[] = [
    { on: 'reviveGame', do: () => this.goOn() },
    this.remembering,
  ];
}
register({ Level_15_198 });
