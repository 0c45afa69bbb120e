/*
 * Asks a new question for each 'yumao' until three are used up, then hides selectFeather whenever
 * it is active.
 */
import { register } from '#engine';
import { RuleScript, type Rule } from '../script/RuleScript';

const COUNTS = ['四', '三', '两'];

/** She gives up one feather after the other, and haggles for the rest. */
export class Level_15_99 extends RuleScript {
  audioCount = 0;

  protected readonly rules: readonly Rule[] = [
    { on: 'yumao', if: () => this.audioCount < COUNTS.length, do: () => this.haggle() },
    {
      if: () => this.audioCount === COUNTS.length && this.gN('selectFeather')?.active === true,
      look: { hide: ['selectFeather'] },
    },
  ];

  private haggle(): void {
    const line = `我不能戴${COUNTS[this.audioCount]}个吗？`;
    // Raised only after the line is built: 0 gives 四, and the third call leaves 3, which closes
    // the first rule.
    this.audioCount += 1;
    void this.narrate(line);
  }
}
register({ Level_15_99 });
