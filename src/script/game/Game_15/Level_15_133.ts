import { register, tween, type Node } from '#engine';
import { RuleScript, type Rule } from '../script/RuleScript';

/** Seven hang on to him, and then there is the way home. */
const LAST = 7;

/** Whoever lets go of him lets him climb one step further. */
export class Level_15_133 extends RuleScript {
  nanNode: Node | null = null;
  idx = 0;

  protected override readonly listsRunOn = () => this.level.node;
  protected readonly rules: readonly Rule[] = [{ on: 'enterCar', do: () => this.climb() }];

  private climb(): void {
    const man = this.nanNode;
    if (!man) return;
    tween(man)
      .by(0.3, { x: 50, y: 50 })
      .call(() => this.arrive(man))
      .start();
  }

  private arrive(man: Node): void {
    if (this.idx === LAST) return this.win();
    man.children[this.idx]!.active = false;
    this.run('firstMove');
    this.idx += 1;
  }
}
register({ Level_15_133 });
