import { register, tween } from '#engine';
import type { AnswerOption } from '../duel/DuelReply';
import { by } from '../script/looks';
import { marks } from '../script/marks';
import { QuizScript } from '../schemes/QuizScript';
import { fieldOf, type Rule } from '../script/RuleScript';

/** So many ingredients make a soup. */
const SOUP = 2;
const guests = ['duobi', 'shenv', 'fudimo'];
const BUBBLES = ['多比SayNode', '怪SayNode'];
const STIRRING = ['搅拌汤', '汤咕嘟咕嘟'];

/** A cook brews a soup for each guest, out of what he lacks. */
export class Level_15_239 extends QuizScript {
  protected readonly rules: readonly Rule<this>[] = [
    {
      on: 'reviveGame',
      look: { hide: ['失败', '小矮人', '错误的汤'], removes: ['牛奶', '火锅'], wears: { hali: { 白汤: '汤' } } },
      do: () => this.cookAgain(),
    },
    this.answering,
    { on: 'updateGame', do: () => this.updateGame() },
    { on: 'updateTang', do: () => this.serve() },
    { on: 'startGame', do: () => void this.updateOption() },
    { on: 'diao', do: (_, { payload }) => this.throwIn(fieldOf(payload, 0)) },
  ];

  protected override async speak(question: string): Promise<void> {
    const nth = Math.floor(this.xuanxiangIndex / SOUP);
    const guest = guests[nth] ?? '';
    this.play(guest, 'shuohua');
    // It stays until something goes into the pot.
    const line = { node: BUBBLES[nth === 0 ? 0 : 1]!, str: question, audio: { resUrl: question, value: 1 } };
    await this.wait((await this.level.sayNodeQipaoTween(line, true)) ?? 0);
    this.play(guest, 'daiji');
  }

  protected override answered(number: number, [, isRight]: AnswerOption): void {
    for (const bubble of BUBBLES) this.gNa(bubble, false);
    this.level.addHaveStates([`q${number}`]);
    marks.set(this.level, number, isRight);
  }

  /** It is in his hand for a moment; then he stirs. */
  private throwIn(ingredient: string): void {
    const cook = this.item('hali');
    cook?.playArmtureAni('diao');
    cook?.setAttachment('火把', ingredient);
    void this.sound('放进锅里');
    this.scheduleOnce(() => {
      cook?.setAttachment('火把', '空');
      cook?.setAttachment('白汤', by('牛奶', '奶汤', by('火锅', '辣汤', '汤')(this))(this));
      cook?.playArmtureAni('jiao');
      for (const clip of STIRRING) void this.sound(clip, 0.5);
    }, 0.5);
  }

  private serve(): void {
    const last = this.xuanxiangIndex;
    const isRight = this.has(String(last - 1), String(last));
    const soup = this.gN(isRight ? '正确的汤' : '错误的汤');
    this.play('hali', 'daiji');
    if (!soup) return;
    soup.opacity = 0;
    soup.active = true;
    tween(soup).to(0.6, { opacity: 255 }).start();
  }

  /** The guest at hand begins with his first wish. */
  private cookAgain(): void {
    this.touches(true);
    const first = Math.floor((this.xuanxiangIndex - 1) / SOUP) * SOUP;
    if (first < 0) return;
    for (let n = first + 1; n <= first + SOUP; n++) this.level.removeStates([`q${n}`]);
    marks.clearFrom(this.level, first + 1);
    this.xuanxiangIndex = first;
    void this.updateOption();
  }
}
register({ Level_15_239 });
