import { register, type Node } from '#engine';
import { PropQueueScript } from '../schemes/PropQueueScript';
import type { Rule } from '../script/RuleScript';

/** So many props, and what is made of them can speak. It then asks for one more. */
const FINISHED = 10;

/** What is put on stays where it was put. */
export class Level_15_259 extends PropQueueScript {
  protected readonly rules: readonly Rule[] = [
    { is: 'reviveGame', do: () => this.touches(true) },
    ...this.handing,
  ];

  protected putAway(used: Node): void {
    this.retire(used);
  }

  protected countUses(states: readonly string[]): void {
    const isSpoilt = states.some((state) => state.includes('-'));
    if (states.length === FINISHED && !isSpoilt) this.run('ShuoHua');
    else if (states.length === FINISHED || states.length === FINISHED + 1) this.judge();
  }
}
register({ Level_15_259 });
