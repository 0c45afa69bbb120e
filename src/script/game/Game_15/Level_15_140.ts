import { register } from '#engine';
import { RuleScript, type Rule } from '../script/RuleScript';

const lucky = ['6', '8', '9', '10', '11', '12', '13', '14'];
const packed = ['1', '2', '3', '4', '5', '7'];

/** First all that brings luck, then the satchel, and then there is no pen. */
export class Level_15_140 extends RuleScript {
  protected readonly rules: readonly Rule[] = [
    { on: '判断状态', if: { has: lucky }, do: () => this.run('chufa', this.level.node) },
    { on: '判断状态', if: { has: [...lucky, ...packed] }, do: () => this.run('gangbi', this.level.node) },
  ];
}
register({ Level_15_140 });
