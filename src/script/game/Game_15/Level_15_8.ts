/*
 * Fills a progress bar from empty by one twelfth for each 'xuetiao' message; with no bar assigned,
 * both the reset and the message do nothing.
 */
import { ProgressBar, register } from '#engine';
import { RuleScript, type Rule } from '../script/RuleScript';

/** Twelve good deeds bring somebody back to life. */
export class Level_15_8 extends RuleScript {
  label: ProgressBar | null = null;

  override start(): void {
    super.start();
    if (this.label) this.label.progress = 0;
  }

  protected readonly rules: readonly Rule[] = [
    { on: 'xuetiao', do: () => void (this.label && (this.label.progress += 1 / 12)) },
  ];
}
register({ Level_15_8 });
