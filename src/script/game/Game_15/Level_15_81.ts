import { register } from '#engine';
import { RuleScript, type Rule } from '../script/RuleScript';

const ALL = Array.from({ length: 12 }, (_, i) => `${i + 1}`);

/** Twelve traces are gone: now somebody may come in. */
export class Level_15_81 extends RuleScript {
  protected readonly rules: readonly Rule[] = [
    {
      if: () => this.level.isHaveStates(ALL) && this.gN('c13')?.active === false,
      once: true,
      look: { show: ['c13', 's13'] },
    },
  ];
}
register({ Level_15_81 });
