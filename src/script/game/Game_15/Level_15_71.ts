import { ProgressBar, register } from '#engine';
import { RuleScript, type Rule } from '../script/RuleScript';

/** A bar shows how tidy the room is, also when somebody undoes it. */
export class Level_15_71 extends RuleScript {
  bar: ProgressBar | null = null;
  total = 10;

  protected readonly rules: readonly Rule[] = [
    { on: 'addState_', do: () => this.move(1), ends: true },
    { on: 'removeState_', do: () => this.move(-1) },
  ];

  private move(things: number): void {
    if (this.bar) this.bar.progress += things / this.total;
  }
}
register({ Level_15_71 });
