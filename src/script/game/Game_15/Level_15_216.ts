/*
 * Counts the boards put up and judges the level at the seventh. Separate events shift the dialogue
 * box and the hero one step to the left. A revival after the seventh board undoes that last step
 * as a whole, while an earlier one only chooses what to run next.
 */
import { register, tween } from '#engine';
import { Tools } from '#script/common/Tools';
import { RestoreScript } from '../schemes/RestoreScript';
import type { Rule } from '../script/RuleScript';

const BOARDS = 7;
/** From one board to the next. */
const STEP = 112;
/** He carries milk, and not much longer. */
const SLIPS = 6;
const movers = ['对话框', '主角'] as const;

/** Somebody sneaks along behind whatever is put up to hide him. */
export class Level_15_216 extends RestoreScript {
  /** The boards that stand. */
  dangNum = 0;
  protected override readonly theme = ['恐怖关卡背景音乐', 1] as const;

  protected readonly rules: readonly Rule[] = [
    { on: 'reviveGame', do: () => this.revive() },
    this.remembering,
    { on: 'updateGame', do: () => this.count() },
    {
      on: '对话框移动',
      do: () => {
        for (const name of movers) {
          const node = this.gN(name);
          if (node) tween(node).by(1, { x: -STEP }).start();
        }
      },
    },
  ];

  private count(): void {
    this.dangNum += 1;
    this.gNa('下滑牛奶', this.dangNum >= SLIPS);
    // Boards 1 to 6 end here; the milk is shown from the sixth on.
    if (this.dangNum !== BOARDS) return;
    if (this.level.getIsWin()) this.win();
    else this.lose();
  }

  private revive(): void {
    this.goOn({ hide: ['失败场景'] });
    if (this.dangNum === BOARDS) this.takeLastBoard();
    else this.run(this.has('7') ? '背身' : '循环');
  }

  /**
   * Board, count, shift and last finished state go back together. The count falls from 7 to 6, so
   * the next board is judged again.
   */
  private takeLastBoard(): void {
    const { level } = this;
    const [board, tray] = [this.gN('正确挡板')?.children[BOARDS - 1], this.gN('挡板列表')];
    this.dangNum -= 1;
    if (board && tray) Tools.setNodeParent(board, tray);
    for (const name of movers) {
      const node = this.gN(name);
      if (node) node.x += STEP;
    }
    this.run('循环');
    level.removeStates(level.finishStateArr.slice(-1));
  }
}
register({ Level_15_216 });
