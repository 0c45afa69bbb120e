import { register } from '#engine';
import { by } from '../script/looks';
import { fieldOf, RuleScript, type Rule } from '../script/RuleScript';

/** Who is seen in full at last wears what he was given, or what was at hand. */
export class Level_15_230 extends RuleScript {
  protected readonly rules: readonly Rule[] = [
    { is: 'reviveGame', do: () => this.touches(true) },
    {
      on: 'PanDuan',
      look: {
        bones: { wutiao: { 穿上鞋: by('4', true, false) } },
        wears: { wutiao: { 裤子: by('2', '裤子', '裙子') } },
        also: [{ if: { lacks: ['2'] }, show: ['KunTiao_2'] }],
      },
    },
    { on: 'destroy', do: ({ payload }) => this.gN(fieldOf(payload, 1))?.destroy() },
  ];
}
register({ Level_15_230 });
