import { register, tween, type Skeleton } from '#engine';
import type { AnswerOption } from '../duel/DuelReply';
import { GAME_STATE_ENUM } from '../duel/DuelRules';
import { QuizScript } from '../schemes/QuizScript';
import type { Rule } from '../script/RuleScript';

/** From one office to the next. */
const OFFICE = 1070;

/** Six bosses, each in his own office, who never admit what they need. One wrong guess is forgiven, the next one is not. */
export class Level_15_277 extends QuizScript {
  /** In the order of their questions. */
  lingdao: Skeleton[] = [];

  /** What the wrong guess has brought is gone, and he is asked again. */
  private readonly onceMore: Omit<Rule<this>, 'on'> = {
    look: { show: ['龟1'], hide: ['水管鱼缸', '金鱼', 'wangma', 'banyungong', '推车', '冰红茶组', '雪王组'] },
    do: () => this.askAgain(),
  };

  protected readonly rules: readonly Rule<this>[] = [
    { on: 'reviveGame', ...this.onceMore },
    { on: '再问', ...this.onceMore },
    this.answering,
    { on: 'updateGame', do: () => this.updateGame() },
    { on: 'startGame', do: () => void this.updateOption() },
  ];

  protected override async speak(question: string): Promise<void> {
    const nth = this.xuanxiangIndex;
    const boss = this.lingdao[nth];
    this.play('nvzhu', 'daiji');
    await this.goTo(nth);
    const seconds = await this.startLine('领导SayNode', question);
    boss?.play(nth === 2 || nth === 5 ? 'daiji_sh' : 'shuohua');
    await this.wait(seconds);
    boss?.play('daiji');
  }

  private async goTo(office: number): Promise<void> {
    const offices = this.gN('背景');
    if (offices) tween(offices).to(1, { x: OFFICE * office }).start();
    await this.wait(1);
  }

  protected override answered(number: number, [, isRight]: AnswerOption): void {
    this.tell(`addState_q${number}`);
    this.tell(`addState_${isRight ? '' : '-'}${number}`);
    this.mark(isRight);
  }

  override updateGameState(): void {
    super.updateGameState();
    if (!this.has(String(this.xuanxiangIndex))) this.gameState = GAME_STATE_ENUM.FAIL;
  }

  override updateGame(): void {
    if (this.gameState === GAME_STATE_ENUM.FAIL && this.forgive('再看看')) return;
    super.updateGame();
  }

  private askAgain(): void {
    this.touches(true);
    this.level.removeStates([`q${this.xuanxiangIndex}`]);
    this.xuanxiangIndex -= 1;
    void this.updateOption();
  }
}
register({ Level_15_277 });
