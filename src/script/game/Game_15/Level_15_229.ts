import { register } from '#engine';
import { by } from '../script/looks';
import { RestoreScript } from '../schemes/RestoreScript';
import type { Rule } from '../script/RuleScript';

/** A concert, seen from the last row: the star and the fan in front look as the story has made them. */
export class Level_15_229 extends RestoreScript {
  protected readonly rules: readonly Rule[] = [
    { is: 'reviveGame', look: { show: ['伙伴群体'] }, do: () => this.goOn() },
    this.remembering,
    { on: '转头', look: { bones: { '7v': { 正面马尾: by('10', true, false), 侧面马尾: false } } } },
    { on: '麦克风', look: { bones: { '7v': { 麦克风错误: by('5', true, false), 麦克风错误侧: by('5', false, true) } } } },
    { on: '放下手', look: { wears: { huangmao: { 正常身体绿: by('6', '正常身体红', '正常身体绿') } } } },
  ];
}
register({ Level_15_229 });
