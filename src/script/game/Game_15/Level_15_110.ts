import { register } from '#engine';
import { RuleScript, type Rule } from '../script/RuleScript';

/** Once the way is free, the ginseng stands on the peak. */
export class Level_15_110 extends RuleScript {
  protected readonly rules: readonly Rule[] = [
    { if: { has: ['9', '8'] }, once: true, look: { place: { 人参: { x: 313, y: 74 } } } },
  ];
}
register({ Level_15_110 });
