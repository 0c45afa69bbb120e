import { ClipPlayer, SpriteFrame, type Node, type Skeleton, type Sprite } from '#engine';
import { BUNDLE_TYPE_ENUM } from '#script/base/EnumIndex';
import { Tools } from '#script/common/Tools';
import { ResManager } from '#script/manager/ResManager';
import { replyWord, type AnswerOption } from '../duel/DuelReply';
import { GAME_STATE_ENUM } from '../duel/DuelRules';
import type { LvJson } from '../LvJson';
import { fieldOf, RuleScript, type Rule } from '../script/RuleScript';

/** What is asked, and for each question the names of the pictures among which the right one is. */
export type QuizJson = LvJson & { questions?: readonly string[]; answer?: AnswerOption[][] };

/**
 * Questions that are answered with pictures. A picture's name is also that of the list that plays when it is picked,
 * so that every picture has its own consequence.
 */
export abstract class QuizScript extends RuleScript {
  /** The panel, and the pictures on it. */
  xuanxiangqu: Node | null = null;
  lbq: Sprite[] = [];
  /** Whom the answers change, where there is somebody. */
  standSpine: Skeleton | null = null;

  /** The question at hand; so many are answered. */
  xuanxiangIndex = 0;
  gameState = GAME_STATE_ENUM.RUNNING;

  /** After so many answers it is decided. */
  protected readonly rounds: number = 6;
  /** So long after an answer it goes on by itself; without it the story tells when. */
  protected readonly breath: number | null = null;
  /** Lists may name a card by its picture. */
  protected readonly namesCards: boolean = true;

  protected get quiz(): QuizJson {
    return this.level.interJson ?? { title: '', keyInfo: { tipInfo: '' } };
  }

  override start(): void {
    super.start();
    this.randomOrder();
  }

  randomOrder(): void {
    for (const options of this.quiz.answer ?? []) Tools.aginSortArr(options);
  }

  // Asking

  /** Speaks the question; a promise holds the pictures back until it is over. */
  protected speak(_question: string): void | Promise<void> {}

  async updateOption(): Promise<void> {
    const waits = this.speak(this.quiz.questions?.[this.xuanxiangIndex] ?? '');
    if (!waits) return this.offer();
    await waits;
    // From a timer, so that the clip has made the cards small before a finger finds them.
    if (this.isValid) this.scheduleOnce(() => this.offer());
  }

  /** Opens the panel with the question's pictures. */
  protected offer(): void | Promise<void> {
    this.playQuestionAnim();
    for (const [i, [option]] of (this.quiz.answer?.[this.xuanxiangIndex] ?? []).entries())
      void this.showOption(this.lbq[i], option);
  }

  playQuestionAnim(): void {
    if (!this.xuanxiangqu) return;
    this.xuanxiangqu.active = true;
    this.xuanxiangqu.getComponent(ClipPlayer)?.play('questionOld');
  }

  /** A picture that comes late, when the next question is up, is not shown. */
  protected async showOption(sprite: Sprite | undefined, option: string): Promise<void> {
    if (!sprite) return;
    const question = this.xuanxiangIndex;
    if (this.namesCards) sprite.node.name = option;
    sprite.frame = null;
    try {
      const frame = await ResManager.ins.loadRes(`spr/${option}`, SpriteFrame, BUNDLE_TYPE_ENUM.LEVEL);
      if (sprite.isValid && this.xuanxiangIndex === question) sprite.frame = frame;
    } catch (error) {
      console.error(error);
    }
  }

  // Answering

  clickA1(): void {
    this.pick(1);
  }
  clickA2(): void {
    this.pick(2);
  }
  clickA3(): void {
    this.pick(3);
  }

  protected readonly answersRunOn = (): Node => this.level.node;

  /** A second finger comes too late: the first one has closed the panel. */
  private pick(n: number): void {
    const option = this.quiz.answer?.[this.xuanxiangIndex]?.[n - 1];
    if (!option || !this.xuanxiangqu?.active) return;
    this.tell(replyWord(this.xuanxiangIndex, n));
    this.run(option[0], this.answersRunOn());
  }

  protected readonly answering: Rule = {
    on: 'ans',
    do: ({ payload }) => {
      this.checkAnswer(Number(fieldOf(payload, 2)), Number(fieldOf(payload, 3)) - 1);
      if (this.xuanxiangqu) this.xuanxiangqu.active = false;
    },
  };

  /** The answer counts from the next step on, when the picture's list has begun. */
  checkAnswer(question: number, index: number): void {
    const option = this.quiz.answer?.[question]?.[index];
    if (!option) return;
    this.scheduleOnce(() => {
      this.xuanxiangIndex += 1;
      this.answered(question + 1, option);
      this.updateGameState();
      if (this.breath !== null) this.scheduleOnce(() => this.updateGame(), this.breath);
    });
  }

  /** What an answer leaves behind. */
  protected answered(number: number, [option, isRight]: AnswerOption): void {
    if (this.xuanxiangIndex < this.rounds) this.tell(`addState_q${number}`);
    this.tell(`addState_${option}`);
    if (!isRight) return;
    this.mark(true);
    this.tell(`addState_${number}`);
  }

  protected get isAllRight(): boolean {
    return this.level.isHaveStates(Array.from({ length: this.rounds }, (_, i) => String(i + 1)));
  }

  updateGameState(): void {
    const { RUNNING, WIN, FAIL } = GAME_STATE_ENUM;
    this.gameState = this.xuanxiangIndex < this.rounds ? RUNNING : this.isAllRight ? WIN : FAIL;
  }

  /** On to the next question, or to the end. */
  updateGame(): void {
    if (this.gameState === GAME_STATE_ENUM.RUNNING) void this.updateOption();
    else if (this.gameState === GAME_STATE_ENUM.WIN) this.win();
    else this.lose();
  }
}
