import { register } from '#engine';
import type { Rule } from '../script/RuleScript';
import { SlotScript } from '../schemes/SlotScript';

/** Whatever is used stays where it was put, and the next thing drops in at once. */
export class Level_15_142 extends SlotScript {
  protected override readonly order = 'drawn';

  protected readonly rules: readonly Rule<this>[] = [
    { on: 'updateGame', if: () => this.isAllUsed(), do: () => this.judge() },
    { on: '道具使用', do: () => this.flyIn({ x: 0, y: 500 }) },
  ];
}
register({ Level_15_142 });
