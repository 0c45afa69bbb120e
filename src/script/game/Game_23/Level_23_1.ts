/*
 * Keeps score by 'answer_' words: each one moves the question on, and the counts decide whether
 * the duel ends or the next question's list runs.
 */
import { register, type Node } from '#engine';
import type { Reply } from '../script/rules';
import { LedDuel } from '../duel/LedDuel';

const HEARTS = 3;
const QUESTIONS = 8;

/** Eight questions and three hearts. */
export class Level_23_1 extends LedDuel {
  xinNode: Node | null = null;
  wrongCnt = 0;
  /** From 1 on. */
  questionIdx = 1;

  protected readonly words: readonly Reply[] = [
    { on: 'answer_', do: ({ rest: result }) => this.answer(result === 'cor') },
  ];

  private answer(isRight: boolean): void {
    this.questionIdx += 1;
    if (!isRight) {
      this.wrongCnt += 1;
      // Hearts go from the highest index down: 2, 1, then 0.
      this.greyHeart(this.xinNode, HEARTS - this.wrongCnt);
    }
    // Loss is checked first, so a third wrong reply to question 8 loses although questionIdx is
    // already 9.
    if (this.wrongCnt >= HEARTS) this.end('overGameAni', false);
    else if (this.questionIdx > QUESTIONS) this.end('winGameAni', true);
    else this.run(`question_${this.questionIdx}`);
  }
}

register({ Level_23_1 });
