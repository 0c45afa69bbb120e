import { PanelQuiz } from './PanelQuiz';
import type { Rule } from '../script/RuleScript';

/** Questions that the level's lists put, one after the other. After a revive one of them is put again. */
export abstract class ReplayQuiz extends PanelQuiz {
  /** So many have been put. */
  dijiti = 0;

  protected readonly counting: Rule = { is: '第几题', do: () => void (this.dijiti += 1) };

  /** The buttons on the panels call it; what an answer does is told by the level's data. */
  clickBtnFun(): void {}

  protected putAgain(question: number): void {
    this.dijiti = question - 1;
    this.scheduleOnce(() => this.run(`TiMu_${question}`), 1);
  }
}
