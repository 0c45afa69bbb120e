import { register } from '#engine';
import { RuleScript, type Rule } from '../script/RuleScript';

/** The old chest is clean and open: out comes all that it has kept. */
export class Level_15_86 extends RuleScript {
  protected readonly rules: readonly Rule[] = [
    {
      if: { has: ['1', '2'] },
      once: true,
      look: { show: ['c4', 'c3', 'c5', 'c6', 'c7', '金链子完整', '腰带拖动点', 's9', 'c10', 'c11', '奖杯拖动点'] },
    },
  ];
}
register({ Level_15_86 });
