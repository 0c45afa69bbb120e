import { register } from '#engine';
import { QuizScript } from '../schemes/QuizScript';
import type { Rule } from '../script/RuleScript';

/** Granny becomes a rock star: a look in six choices. */
export class Level_15_163 extends QuizScript {
  /** After a revive only what did not rock is asked again. */
  private isEncore = false;

  protected readonly rules: readonly Rule<this>[] = [
    this.answering,
    { on: 'updateGame', do: () => this.updateGame() },
    { is: '返场', do: () => this.askAgain() },
  ];

  override start(): void {
    super.start();
    void this.updateOption();
  }

  private askAgain(): void {
    this.isEncore = true;
    this.xuanxiangIndex = 0;
    this.updateGameState();
    this.updateGame();
  }

  override updateGameState(): void {
    const isRight = () => this.has(String(this.xuanxiangIndex + 1));
    while (this.isEncore && this.xuanxiangIndex < this.rounds && isRight()) this.xuanxiangIndex += 1;
    super.updateGameState();
  }

  /** The question stays over its pictures when the line is over. */
  protected override speak(question: string): void {
    this.item('题字')?.setLabString(question);
    void this.ask(question);
  }
}
register({ Level_15_163 });
