import { register, tween } from '#engine';
import { RuleScript, type Rule } from '../script/RuleScript';

/** Every state of the story melts its piece of the ice. */
export class Level_15_157 extends RuleScript {
  protected readonly rules: readonly Rule[] = [{ on: 'addState_', do: ({ rest }) => this.melt(rest) }];

  private melt(state: string): void {
    const stage = this.node.child(`stage${state}`);
    if (!stage) return;
    tween(stage)
      .to(0.5, { scaleX: 0, scaleY: 0 })
      .hide()
      .start();
  }
}
register({ Level_15_157 });
