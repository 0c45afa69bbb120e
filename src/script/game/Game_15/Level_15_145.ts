/*
 * Checks the progress of two people on game updates, and judges the level once they change places.
 * The field needs states 1 to 5 without 6.
 */
import { register } from '#engine';
import { RuleScript, type Rule } from '../script/RuleScript';

/** One works in the field and one in the office, until they change places. */
export class Level_15_145 extends RuleScript {
  protected readonly rules: readonly Rule[] = [
    {
      on: 'updateGame',
      if: { has: ['1', '2', '3', '4', '5'], lacks: ['6'] },
      look: { show: ['长按麦田'] },
      do: () => this.touches(true),
    },
    { on: 'updateGame', do: () => this.serveOffice() },
    { on: '交换人物', do: () => this.judge() },
  ];

  private serveOffice(): void {
    const { level } = this;
    // State 12 ends this stage: with 7 to 11 and also 12 held, touches simply come back on.
    const isDone = level.isHaveStates(['7', '8', '9', '10', '11']) && level.isHaveNoStates(['12']);
    if (isDone) this.run('同事使唤');
    else this.touches(true);
  }
}
register({ Level_15_145 });
