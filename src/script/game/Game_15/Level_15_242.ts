/*
 * Gives the inherited restoring one repair for each named failure, which hides the failure and
 * shows the used things again, and counts 完成次数 towards the win.
 */
import { register, type Skeleton } from '#engine';
import { RestoreScript } from '../schemes/RestoreScript';
import { wear } from '../script/looks';
import type { Rule } from '../script/RuleScript';

/**
 * The first two events do nothing here; the third wins.
 */
const TASKS = 3;

/** An egg at a window, and three who knock. */
export class Level_15_242 extends RestoreScript {
  danzai: Skeleton | null = null;

  protected override readonly listsRunOn = () => this.level.viewBg;
  protected readonly rules: readonly Rule[] = [
    ...this.restoring({
      魔法失败: () => wear(this, { hide: ['失败'], show: ['魔法药水'], opacity: { 魔法瓶: 255 } }),
      熊失败: () => {
        wear(this, { hide: ['失败2', 'shibai'], show: ['窗户魔法阵'], opacity: { 蜂蜜: 255 } });
        this.danzai?.setAttachment('窗户蛋仔', '窗户蛋仔');
      },
    }),
    { on: '完成次数', do: ({ nth }) => void (nth >= TASKS && this.win()) },
  ];
}
register({ Level_15_242 });
