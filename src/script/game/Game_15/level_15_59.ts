import { ProgressBar, register, tween } from '#engine';
import { MoneyItem } from '../widgets/MoneyItem';
import type { Look } from '../script/looks';
import { RuleScript, type Rule } from '../script/RuleScript';

const REWARD = 5;

/** A book cover sells the better, the more its people are touched up. */
export class level_15_59 extends RuleScript {
  protected readonly rules: readonly Rule[] = [
    this.touchUp('右男头发划动', '右男瘦脸', '潮男专用的微分碎盖。', {
      show: ['散下来头发'],
      hide: ['右男头发划动'],
      adds: ['右男头发'],
    }),
    this.touchUp('女肩带划动', '女衣服', '女人，你在玩火！', {
      show: ['肩带正常'],
      hide: ['肩带滑落', '女肩带划动'],
      adds: ['女肩带'],
    }),
    { on: '书名出现', do: () => this.showTitle() },
  ];

  /** Nobody looks at hair before the face is slim, or at a strap before there is a dress. */
  private touchUp(word: string, after: string, line: string, look: Look): Rule {
    const sell = () => {
      void this.narrate(line);
      this.getComponent(MoneyItem)?.updateMoney(REWARD);
    };
    return { on: word, if: { has: [after] }, look, do: sell };
  }

  private showTitle(): void {
    const title = this.gN('字')?.getComponent(ProgressBar);
    if (title) tween(title).to(0.5, { progress: 1 }).start(this.node);
  }
}
register({ level_15_59 });
