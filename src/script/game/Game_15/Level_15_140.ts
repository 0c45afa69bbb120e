import { register } from '#engine';
import { RuleScript, type Rule } from '../script/RuleScript';

const lucky = ['6', '8', '9', '10', '11', '12', '13', '14'];
const packed = ['1', '2', '3', '4', '5', '7'];

/** First all that brings luck, then the satchel, and then there is no pen. */
export class Level_15_140 extends RuleScript {
  protected override readonly listsRunOn = () => this.level.node;
  protected readonly rules: readonly Rule[] = [
    { on: '判断状态', if: { has: lucky }, do: () => this.run('chufa') },
    { on: '判断状态', if: { has: [...lucky, ...packed] }, do: () => this.run('gangbi') },
  ];
}
register({ Level_15_140 });
