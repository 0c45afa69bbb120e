import { register, type Node } from '#engine';
import type { DuelRules } from '../duel/DuelRules';
import { Level_23_Base } from './Level_23_Base';

/** From this round's reply on the vase is loose. */
const LOOSE = 2;

/** Right replies are paid. Whoever tires of talking drops a vase on the opponent. */
export class Level_23_14 extends Level_23_Base {
  huaping: Node | null = null;

  protected readonly rules: DuelRules = {
    pause: { right: 2, wrong: 0 },
    right: [{ sounds: { xuandui: 1 }, runs: ['updateMoeny'] }],
    wrong: [{ after: 1, plays: { npcSpine: 'daiji' } }],
    rest: [{ idles: { npcSpine: 'daiji' } }],
    words: [{ is: 'zayun', do: () => this.end('zayun', true) }],
  };

  override initGame(): void {
    super.initGame();
    this.loosen(false);
  }

  override checkAnswer(question: number, index: number): void {
    super.checkAnswer(question, index);
    if (question >= LOOSE) this.loosen(true);
  }

  private loosen(isLoose: boolean): void {
    if (this.huaping) this.levelPre.itemOn(this.huaping).isClick = isLoose;
  }
}

register({ Level_23_14 });
