/*
 * Gives the inherited restoring a repair for each of two failures; both make the used thing opaque
 * again and send the boy back to his phone animation.
 */
import { register, type Skeleton } from '#engine';
import { RestoreScript } from '../schemes/RestoreScript';
import { wear } from '../script/looks';
import type { Rule } from '../script/RuleScript';

/**
 * Events one to seven only give the touches back for the next find; the eighth wins.
 */
const POINTS = 8;

/** A boy who plays on his phone notices nothing at all. */
export class Level_15_245 extends RestoreScript {
  xiaohaige: Skeleton | null = null;

  protected override readonly listsRunOn = () => this.level.viewBg;
  protected readonly rules: readonly Rule[] = [
    ...this.restoring({
      扫把失败: () => {
        wear(this, { opacity: { 扫把: 255 }, show: ['大花瓶'], hide: ['碎片'] });
        this.xiaohaige?.play('wanshouji');
      },
      游戏机失败: () => {
        wear(this, { opacity: { 游戏手柄2: 255 } });
        this.xiaohaige?.play('wanshouji');
      },
    }),
    { on: '胜利加1', do: ({ nth }) => (nth < POINTS ? this.touches(true) : this.win()) },
  ];
}
register({ Level_15_245 });
