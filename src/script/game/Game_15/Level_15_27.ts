/*
 * A 收集_ payload names in its field 1 the children of CollectNode that appear and fly: one second
 * to the centre, one to double size, one upwards while shrinking to nothing. Without a CollectNode
 * nothing flies.
 */
import { register, tween, type Node } from '#engine';
import { fieldOf, RuleScript, type Rule } from '../script/RuleScript';

/** What was hidden flies past everybody's eyes. */
export class Level_15_27 extends RuleScript {
  CollectNode: Node | null = null;

  protected readonly rules: readonly Rule[] = [
    {
      on: '收集_',
      do: ({ payload }) => {
        const found = this.CollectNode?.children.filter(({ name }) => name === fieldOf(payload, 1)) ?? [];
        for (const money of found) this.CollectMoenyAni(money);
      },
    },
  ];

  CollectMoenyAni(money: Node): void {
    money.active = true;
    tween(money)
      .to(1, { x: 0, y: 0 })
      .to(1, { scaleX: 2, scaleY: 2 })
      .to(1, { x: 0, y: 1000, scaleX: 0, scaleY: 0 })
      .start();
  }
}
register({ Level_15_27 });
