import { wear, type Look } from '../script/looks';
import { RuleScript, type Rule } from '../script/RuleScript';

/** One of those who come, and the time until the next one. */
export interface Visit {
  /** The list with which he comes; the first one is there when the level begins. */
  enters?: string;
  /** Somebody who fades in before. */
  appears?: string;
  /** What a failure has used up or left behind. */
  again: Look;
}

/** Visitors come one after the other. A visit that fails is played again after a revive. */
export abstract class VisitorScript extends RuleScript {
  /** Whose turn it is. */
  num = 0;

  protected abstract readonly visits: readonly Visit[];

  protected readonly rules: readonly Rule[] = [
    { is: 'reviveGame', do: () => this.playAgain() },
    { is: 'updateGame', do: () => this.next() },
  ];

  protected next(): void {
    this.num += 1;
    const { enters, appears } = this.visits[this.num] ?? {};
    if (!enters) return;
    const visitor = appears && this.gN(appears);
    if (visitor) this.fadeIn(visitor, 1, () => this.run(enters));
    else this.run(enters);
  }

  protected playAgain(): void {
    this.playTheme();
    const visit = this.visits[this.num];
    if (visit) wear(this, visit.again);
    this.touches(true);
  }
}
