import { register, type Skeleton } from '#engine';
import { RuleScript, type Rule } from '../script/RuleScript';
import type { LevelPre_14 } from './LevelPre_14';

/** So many touches, no more and no less, and he is himself again. */
const TOUCHES = 8;
/** What was taken away for good needs no list that puts it back. */
const LASTING = ['7', '8', '9'];

/** Somebody gets a new face. His mouth follows what was done to it. */
export class Level_14_10 extends RuleScript<LevelPre_14> {
  NodeSpine: Skeleton | null = null;

  private get IsZuiChun(): boolean {
    return this.has('4');
  }

  protected readonly rules: readonly Rule[] = [
    { is: 'ZuiBa', do: () => void this.NodeSpine?.setAttachment('好看嘴巴', this.IsZuiChun ? '好看闭嘴' : '待机闭嘴') },
    { is: 'ZuiChun', do: () => void this.NodeSpine?.play(this.IsZuiChun ? 'shuohua_hkz' : 'shuohua_nkz') },
    { on: 'WinOrOver', do: () => this.decide() },
    { on: 'reviveGame', do: () => this.restore() },
  ];

  private decide(): void {
    if (this.item('JiShu2')?.countRunTween === TOUCHES) return this.run('WanCheng_Win');
    this.level.addHaveStates(['-10']);
    this.lose('overGame');
  }

  private restore(): void {
    // Not every state has changed his looks.
    for (const state of this.level.finishStateArr) {
      if (!LASTING.includes(state)) this.level.runList(`ChongXin${state}`, this.node);
    }
    this.NodeSpine?.play('daiji');
    for (const bone of ['失败表情', '失败魂魄']) this.NodeSpine?.setBoneActive(bone, false);
    this.level.removeStates(['-1', '-2', '-3', '-7', '-8', '-9', '-10']);
  }
}
register({ Level_14_10 });
