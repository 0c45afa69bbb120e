import { register } from '#engine';
import { QuizScript } from '../schemes/QuizScript';
import type { Rule } from '../script/RuleScript';

/** Granny becomes a rock star: a look in six choices. The story tells when the next one is due. */
export class Level_15_163 extends QuizScript {
  protected readonly rules: readonly Rule[] = [this.answering, { on: 'updateGame', do: () => this.updateGame() }];

  override start(): void {
    super.start();
    void this.updateOption();
  }

  protected override speak(question: string): void {
    void this.narrate(question);
  }
}
register({ Level_15_163 });
