import { register } from '#engine';
import { RuleScript, type Rule } from '../script/RuleScript';

/** The suitcase closes over all that a runaway needs, and not before. */
const PACKED = Array.from({ length: 11 }, (_, i) => `${i + 1}`);

export class Level_15_120 extends RuleScript {
  protected readonly rules: readonly Rule[] = [
    { on: '合箱子', if: { has: PACKED }, look: { hide: ['箱子打开'], show: ['合上拉杆箱'] } },
  ];
}
register({ Level_15_120 });
