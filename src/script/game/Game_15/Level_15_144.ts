import { register } from '#engine';
import { HandOutScript } from '../schemes/HandOutScript';
import type { Rule } from '../script/RuleScript';

/** Seconds until the first thing shows. */
const FIRST = 2;

/** Two sides get things and show what they think of them, until the next thing comes. */
export class Level_15_144 extends HandOutScript {
  protected override readonly order = 'drawn';
  protected override readonly pause = 1;

  protected override readonly rules: readonly Rule[] = [
    { on: 'updateGame', do: () => this.calmDown() },
    ...this.dealing,
  ];

  protected override openSlot(): void {
    const { next } = this;
    if (!next) return;
    next.parent = this.daoju;
    this.scheduleOnce(() => this.showAtHand(), FIRST);
  }

  private calmDown(): void {
    for (const side of ['左', '右']) for (const feeling of this.gN(side)?.children ?? []) feeling.active = false;
  }
}
register({ Level_15_144 });
