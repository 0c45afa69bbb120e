import { register } from '#engine';
import type { Rule } from '../script/RuleScript';
import { SlotScript } from '../schemes/SlotScript';
import { LvItem_15 } from './LvItem_15';

/** Whatever is used stays where it was put, and the next thing drops in at once. */
export class Level_15_142 extends SlotScript {
  protected override readonly order = 'drawn';

  protected readonly rules: readonly Rule[] = [
    { on: 'updateGame', if: () => this.isAllUsed(), do: () => this.judge() },
    { on: '道具使用', do: () => this.flyIn({ x: 0, y: 500 }) },
  ];

  /** Among those that stay, each keeps the place that the draw gave it. */
  override start(): void {
    super.start();
    this.daojuliebiao?.children.forEach((thing, i) => {
      const item = thing.getComponent(LvItem_15);
      if (item) item.initSibIndex = i;
    });
  }
}
register({ Level_15_142 });
