import { register, type Node } from '#engine';
import { SpeedRace } from '../schemes/SpeedRace';
import type { Rule } from '../script/RuleScript';

/** So many good thoughts, and he is not the same any more. */
const ENOUGH = 4;

/** Somebody runs home from work. */
export class level_18_77 extends SpeedRace {
  zj: Node | null = null;
  JS = 0;

  protected readonly rules: readonly Rule[] = [
    this.speedRule('speed77_', () => this.drive(this.node, '背景动画18_77')),
    { on: 'JS77_', do: ({ rest }) => this.count(parseFloat(rest) || 0) },
  ];

  private count(more: number): void {
    this.JS += more;
    if (this.JS !== ENOUGH) return;
    for (const [name, isShown] of [['node11', true], ['node22', false]] as const) {
      const look = this.zj?.child(name);
      if (look) look.active = isShown;
    }
  }
}
register({ level_18_77 });
