import { register } from '#engine';
import { FlyInScript } from '../schemes/FlyInScript';
import type { Rule } from '../script/RuleScript';

/** Things are made ready while a message is still being written. */
export class Level_15_180 extends FlyInScript {
  protected readonly from = { x: 0, y: 500 };

  protected override readonly rules: readonly Rule[] = [this.used, this.typing, this.asked];
}
register({ Level_15_180 });
