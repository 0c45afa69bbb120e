import { register, type Skeleton } from '#engine';
import { marks } from '../script/marks';
import { PanelQuiz } from '../schemes/PanelQuiz';
import type { Rule } from '../script/RuleScript';

/** What she complains about before each panel, and what she says to its good answer and to the makeshift. */
export const lament: readonly (readonly [asks: string, good: string, makeshift: string])[] = [
  ['先得变回人形！', '房贷三十年？吓回人形！', '中药太慢，才变一半…'],
  ['毛太多了！', '胶带一撕，真干净！', '嗷——血的教训！'],
  ['月光来了！我还胖一圈！', '吸尘器抽脂，够硬核！', '勒紧就…显瘦…'],
  ['人哪有灰的！', '粉底一抹，像个人了！', '这是刷我还是刷墙？'],
  ['嘴怎么这么长！', '吹气球，嘴都吹短了！', '来不及了，先挡上！'],
  ['还有耳朵！', '盖好了！…尾巴呢？！', '小红帽，总不是狼吧？'],
];
/** By now the moon shines on her, unless the curtains are drawn. */
const MOONLIT = 3;

/**
 * A wolf wants to be a wife again before her husband comes home. A makeshift she soon gives up. The third answer of each
 * panel goes wrong loudly: the husband hears the second one.
 */
export class Level_15_255 extends PanelQuiz {
  nvsheng: Skeleton | null = null;
  /** The curtains are drawn. */
  chuanglian = false;

  protected readonly rules: readonly Rule<this>[] = [
    { is: '窗帘状态', do: () => void (this.chuanglian = true) },
    { is: '没变成', do: () => void (this.forgive('再想想') || this.run('撞见')) },
    { is: '重选', do: () => this.changeAgain() },
    { is: 'reviveGame', do: () => this.changeAgain() },
  ];

  /** Names the panel and the answer: "2_3". */
  clickBtnFun(_event: unknown, option: string): void {
    const [stage = 0, answer = 0] = option.split('_').map(Number);
    const panel = this.panels[stage - 1];
    if (!panel?.active) return;
    panel.active = false;
    panel.opacity = 0;
    marks.set(this.level, stage, answer === 1);
    if (answer < 3) return void this.change(stage, answer);
    this.touches(false);
    this.run(option);
  }

  private async change(stage: number, answer: number): Promise<void> {
    if (stage <= MOONLIT) this.gNa(`月光${stage}`, true);
    if (stage === MOONLIT) this.touches(false);
    this.dress();
    await this.speak(lament[stage - 1]![answer] ?? '');
    if (!this.isValid) return;
    if (stage === MOONLIT && !this.chuanglian) {
      this.dress(true);
      this.run('月光变身');
    } else if (answer > 1) this.changeAgain();
    else if (stage < lament.length) this.ask(stage + 1);
    else this.run('盖被子');
  }

  private ask(stage: number): void {
    void this.speak(lament[stage - 1]![0]);
    const panel = this.panels[stage - 1];
    if (panel) this.offer(panel);
  }

  private async speak(line: string): Promise<void> {
    this.nvsheng?.play('shuohua');
    await this.say('nvSayNode', line);
    this.nvsheng?.play('daiji');
  }

  /** What she looks like follows from her answers. */
  private dress(isWolf = false): void {
    const her = this.nvsheng;
    if (!her) return;
    const is = (state: string) => !isWolf && this.has(state);
    const slim = is('3') ? '瘦' : '';
    const pale = is('4') ? '白' : '';
    const shape = is('1') ? '人类身体' : is('-1') ? '半狼半人身体' : null;
    her.setAttachment('瘦半狼半人身体', shape ? slim + pale + shape : '狼女身');
    her.setAttachment('白狼女脸', `${slim}${is('-4') ? '惨白' : pale}${is('5') ? '正常脸' : '狼女脸'}`);
    her.setAttachment('耳朵发箍', is('-6') ? '圣诞帽睡帽' : '狼女耳朵');
    const bones = {
      狼人尾巴: true,
      瘦身上毛毛: !is('2') && !is('-2'),
      身上红痕: is('-2'),
      绷带勒住肉: is('-3'),
      口罩: is('-5'),
      瘦耳朵发箍: !is('6'),
      异味: false,
    };
    for (const [bone, isShown] of Object.entries(bones)) her.setBoneActive(bone, isShown);
  }

  /** Back to the first panel that went wrong: the moon's doing counts for the last one before it. */
  private changeAgain(): void {
    const first = Number(marks.firstWrong(this.level) ?? MOONLIT);
    marks.clearFrom(this.level, first);
    this.dress();
    this.ask(first);
  }
}
register({ Level_15_255 });
