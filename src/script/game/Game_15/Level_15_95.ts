import { register } from '#engine';
import { RuleScript, type Rule } from '../script/RuleScript';

/** The pile of finished homework grows sheet by sheet. */
export class Level_15_95 extends RuleScript {
  protected readonly rules: readonly Rule[] = [{ on: 'homework', do: ({ nth }) => this.pileUp(nth) }];

  private pileUp(count: number): void {
    const sheet = this.node.child(`完成作业${count}`);
    if (sheet) sheet.active = true;
  }
}
register({ Level_15_95 });
