import { register, tween, type Skeleton } from '#engine';
import type { AnswerOption } from '../duel/DuelReply';
import { GAME_STATE_ENUM } from '../duel/DuelRules';
import { QuizScript } from '../schemes/QuizScript';
import type { Rule } from '../script/RuleScript';

/** From one office to the next. */
const OFFICE = 1070;
const BUBBLE = '领导SayNode';
/** So long a question can be read when it is not heard. */
const READING = 3;
/** Pictures that can be touched like things of the story. */
const touched = ['冰红茶', '茶叶'];

/** Six bosses, each in his own office, who never admit what they need. */
export class Level_15_277 extends QuizScript {
  /** In the order of their questions. */
  lingdao: Skeleton[] = [];
  protected override readonly namesCards = false;
  protected override readonly answersRunOn = () => this.node;

  protected readonly rules: readonly Rule[] = [
    {
      on: 'reviveGame',
      look: { show: ['龟1'], hide: ['水管鱼缸', '金鱼', 'wangma', 'banyungong', '推车', '冰红茶组', '雪王组'] },
      do: () => this.askAgain(),
    },
    this.answering,
    { on: 'updateGame', do: () => this.updateGame() },
    { on: 'startGame', do: () => void this.updateOption() },
    { on: 'clickA1', do: () => this.clickA1() },
    { on: 'clickA2', do: () => this.clickA2() },
    { on: 'clickA3', do: () => this.clickA3() },
  ];

  protected override async speak(question: string): Promise<void> {
    const nth = this.xuanxiangIndex;
    const boss = this.lingdao[nth];
    this.play('nvzhu', 'daiji');
    await this.goTo(nth);
    const line = { node: BUBBLE, str: question, audio: { resUrl: question, value: 1 } };
    const seconds = (await this.level.sayNodeQipaoTween(line, true)) || READING;
    boss?.play(nth === 2 || nth === 5 ? 'daiji_sh' : 'shuohua');
    await this.wait(seconds);
    this.gNa(BUBBLE, false);
    boss?.play('daiji');
  }

  private async goTo(office: number): Promise<void> {
    const offices = this.gN('背景');
    if (offices) tween(offices).to(1, { x: OFFICE * office }).start();
    await this.wait(1);
  }

  /** The panel opens when all its pictures are there. */
  protected override async offer(): Promise<void> {
    const options = this.quiz.answer?.[this.xuanxiangIndex] ?? [];
    for (const [i, [option]] of options.entries()) {
      const slot = this.lbq[i];
      await this.showOption(slot, option);
      if (!slot?.isValid || !touched.includes(option)) continue;
      this.tell('finish_setClick_true', slot);
      this.level.itemOn(slot.node).isClick = true;
    }
    // From a timer, so that the clip has made the cards small before a finger finds them.
    this.scheduleOnce(() => this.playQuestionAnim());
  }

  protected override answered(number: number, [, isRight]: AnswerOption): void {
    this.tell(`addState_q${number}`);
    this.tell(`addState_${isRight ? '' : '-'}${number}`);
  }

  /** Whoever guesses wrong once has lost. */
  override updateGameState(): void {
    super.updateGameState();
    if (!this.has(String(this.xuanxiangIndex))) this.gameState = GAME_STATE_ENUM.FAIL;
  }

  override updateGame(): void {
    if (this.gameState === GAME_STATE_ENUM.RUNNING) this.scheduleOnce(() => void this.updateOption(), 0.5);
    else super.updateGame();
  }

  private askAgain(): void {
    this.touches(true);
    this.startTime();
    this.level.removeStates([`q${this.xuanxiangIndex}`, String(this.xuanxiangIndex)]);
    this.xuanxiangIndex -= 1;
    void this.updateOption();
  }
}
register({ Level_15_277 });
