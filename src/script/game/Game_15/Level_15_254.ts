/*
 * Fills in a prop queue for one level: each used prop is destroyed, and a verdict is asked for
 * once the states number exactly ALL_STATES.
 */
import { register, type Node } from '#engine';
import { Tools } from '#script/common/Tools';
import { PropQueueScript } from '../schemes/PropQueueScript';
import type { Rule } from '../script/RuleScript';

const ALL_STATES = 14;

/** A desk where luggage is checked: nobody knows what comes next. */
export class Level_15_254 extends PropQueueScript {
  protected readonly rules: readonly Rule[] = [
    { is: 'reviveGame', do: () => this.touches(true) },
    ...this.handing,
  ];

  override start(): void {
    super.start();
    Tools.aginSortArr(this.DaoJuArr);
  }

  protected putAway(used: Node): void {
    used.destroy();
  }

  protected countUses(states: readonly string[]): void {
    // An exact match, so 13 states pass without a verdict and the 14th brings it.
    if (states.length === ALL_STATES) this.judge();
  }
}
register({ Level_15_254 });
