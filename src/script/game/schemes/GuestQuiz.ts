import { ReplayQuiz } from './ReplayQuiz';
import type { Rule } from '../script/RuleScript';

/** Beside the picture. */
const OUTSIDE = -1000;

/** Somebody comes in with each question. If the player fails there, he comes in once more. */
export abstract class GuestQuiz extends ReplayQuiz {
  /** In the order of their questions. */
  protected abstract readonly guests: readonly string[];

  protected readonly rules: readonly Rule[] = [this.counting, { is: 'reviveGame', do: () => this.callAgain() }];

  private callAgain(): void {
    const guest = this.guests[this.dijiti - 1];
    if (!guest) return;
    const node = this.gN(guest);
    if (node) node.x = OUTSIDE;
    this.putAgain(this.dijiti);
  }
}
