import { register } from '#engine';
import { fieldOf, RuleScript, type Rule } from '../script/RuleScript';

/** A flat that must look tidy in a minute. What is put away is gone for good, also after a revive. */
export class Level_15_265 extends RuleScript {
  protected readonly rules: readonly Rule[] = [
    { is: 'reviveGame', look: { hide: ['失败场景'] }, do: () => this.touches(true) },
    { on: 'destroy', do: ({ payload }) => this.gN(fieldOf(payload, 1))?.destroy() },
  ];
}
register({ Level_15_265 });
