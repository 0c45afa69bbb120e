import { register, type Node } from '#engine';
import { RuleScript, type Rule } from '../script/RuleScript';

const BILLS = 8;
/** What the money had to buy, and what comes of it where that was forgotten; the first one decides. */
const needs = [
  ['1', 'yuankongShiBai'],
  ['2', 'damenShiBai'],
  ['10', 'huangQiangShiBai'],
  ['8', 'overGameAni'],
] as const;

/** When the last bill is spent, it shows whether it was spent well. */
export class Level_15_234 extends RuleScript {
  /** A picture may tell where the bills are put; the script need not know. */
  touchNode: Node | null = null;

  protected readonly rules: readonly Rule[] = [
    { on: 'placeMoney', do: ({ nth }) => void (nth === BILLS && this.settle()) },
  ];

  private settle(): void {
    const forgotten = needs.find(([need]) => !this.has(need));
    if (forgotten) this.lose(forgotten[1]);
    else this.scheduleOnce(() => this.win(), 2);
  }
}
register({ Level_15_234 });
