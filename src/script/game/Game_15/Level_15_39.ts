import { register } from '#engine';
import { RuleScript, type Rule } from '../script/RuleScript';

/** Once so few bills are left, the passengers have noticed who is missing. */
const LAST_BILLS = 6;

/** What the forgotten old man complains about, with his line and its clip. */
const COMPLAINTS = [
  ['Vocal老鼠洞', '那我呢？', '那我呢？！'],
  ['Vocal杯子', 'Vocal，这怎么能少的了我！'],
  ['Vocal玻璃窗', '你是不是忘了点什么？！'],
  ['Vocal破餐车', '我呢？！'],
] as const;

export class Level_15_39 extends RuleScript {
  readonly overArr = ['over1', 'over2', 'over3'];
  readonly LTState = '老头进车';

  protected override readonly listsRunOn = () => this.level.node;
  protected readonly rules: readonly Rule[] = [
    ...COMPLAINTS.map(([on, line, clip]): Rule => ({
      on,
      if: { lacks: [this.LTState] },
      do: () => void this.narrate(line, clip),
    })),
    { on: '判断胜利', if: { any: this.overArr }, do: () => this.lose(), ends: true },
    { on: 'checkError', if: () => this.billsLeft <= LAST_BILLS && this.overArr.some((thrown) => this.has(thrown)), do: () => this.lose() },
  ];

  private get billsLeft(): number {
    return this.gN('touchNode')?.children.length ?? 0;
  }
}
register({ Level_15_39 });
