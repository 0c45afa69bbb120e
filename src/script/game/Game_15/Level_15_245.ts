import { register } from '#engine';
import { RestoreScript } from '../schemes/RestoreScript';
import type { Rule } from '../script/RuleScript';

const POINTS = 8;

/** A boy who plays on his phone notices nothing at all. */
export class Level_15_245 extends RestoreScript {
  protected readonly rules: readonly Rule<this>[] = [
    ...this.restoring({
      扫把失败: { opacity: { 扫把: 255 }, show: ['大花瓶'], hide: ['碎片'], plays: { xiaohaige: 'wanshouji' } },
      游戏机失败: { opacity: { 游戏手柄2: 255 }, plays: { xiaohaige: 'wanshouji' } },
    }),
    { on: '胜利加1', do: (_, { nth }) => (nth < POINTS ? this.touches(true) : this.win()) },
  ];
}
register({ Level_15_245 });
