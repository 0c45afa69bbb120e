import type { Vec2 } from '#engine';
import type { Rule } from '../script/RuleScript';
import { SlotScript } from './SlotScript';

/** The story asks for the next thing when there is room for it, and ends by itself. */
export abstract class FlyInScript extends SlotScript {
  /** Where things come from, and where they land. */
  protected abstract readonly from: Vec2;
  protected readonly to: Vec2 = { x: 0, y: 0 };

  protected readonly used: Rule = { on: 'updateGame', do: () => this.atHand?.destroy() };
  protected readonly asked: Rule = {
    on: '道具使用',
    if: () => !this.atHand,
    do: () => this.flyIn(this.from, this.to),
  };
  protected readonly rules: readonly Rule[] = [this.used, this.asked];
}
