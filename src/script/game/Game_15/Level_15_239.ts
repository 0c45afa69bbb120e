import { register, type Sprite } from '#engine';
import { AudioManager } from '#script/manager/AudioManager';
import type { AnswerOption } from '../duel/DuelReply';
import { marks } from '../script/marks';
import { QuizScript } from '../schemes/QuizScript';
import { fieldOf, type Rule } from '../script/RuleScript';

/** Each guest's soup takes two ingredients. What the soups have changed on him, a revive takes back. */
const soups = [
  { of: [1, 2], served: 'p3', guest: 'duobi', undone: { 明亮眼睛: false, 褶皱: true } },
  { of: [3, 4], served: 'p6', guest: 'shenv', undone: { 黑框眼镜: false, 舌头: false } },
  { of: [5, 6], served: 'p9', guest: 'fudimo', undone: { 学院帽: false, 猪鼻子: false } },
] as const;
const [STIRS, BOILS] = ['搅拌汤', '汤咕嘟咕嘟'];

/** A cook brews a soup for each guest, out of what he lacks. */
export class Level_15_239 extends QuizScript {
  protected override readonly rounds = 9;
  protected override readonly namesCards = false;
  protected override readonly answersRunOn = () => this.node;

  protected readonly rules: readonly Rule[] = [
    { on: 'reviveGame', do: () => this.cookAgain() },
    this.answering,
    { on: 'updateGame', do: () => this.updateGame() },
    { on: 'updateTang', do: () => this.serve() },
    { on: 'startGame', do: () => void this.updateOption() },
    { on: 'diao', do: ({ payload }) => this.throwIn(fieldOf(payload, 0)) },
    { on: 'clickA1', do: () => this.clickA1() },
    { on: 'clickA2', do: () => this.clickA2() },
    { on: 'clickA3', do: () => this.clickA3() },
  ];

  protected override speak(question: string): Promise<void> {
    for (const clip of [STIRS, BOILS]) AudioManager.stopAudioForName(clip);
    return this.say(this.xuanxiangIndex < 2 ? '多比SayNode' : '怪SayNode', question);
  }

  protected override async showOption(sprite: Sprite | undefined, option: string): Promise<void> {
    await super.showOption(sprite, option);
    if (option !== '学院帽' || !sprite?.isValid) return;
    this.tell('finish_setClick_true', sprite);
    this.level.itemOn(sprite.node).isClick = true;
  }

  /** Nobody says what it was worth before the soup is served. */
  protected override answered(number: number, [, isRight]: AnswerOption): void {
    this.level.addHaveStates([`q${number}`]);
    marks.set(this.level, number, isRight);
  }

  /** The level's data end the level. */
  override updateGame(): void {
    if (this.xuanxiangIndex < this.rounds) this.scheduleOnce(() => void this.updateOption(), 0.5);
  }

  /** It is in his hand for a moment; then he stirs. */
  private throwIn(ingredient: string): void {
    const cook = this.puppet('hali');
    const soup = () => (this.has('牛奶') ? 'bai' : this.has('火锅') ? 'hong' : 'qing');
    cook?.play(`diao_${soup()}`);
    void this.sound('放进锅里');
    this.scheduleOnce(() => cook?.setAttachment('火把', ingredient));
    this.scheduleOnce(() => {
      cook?.play(`jiao_${soup()}`);
      void this.sound(STIRS, 0.5);
      void this.sound(BOILS);
    }, 0.5);
  }

  private serve(): void {
    const isRight = soups.some(({ of: [first, last] }) => this.xuanxiangIndex === last && this.has(`q${last}`, `${first}`, `${last}`));
    this.fadeIn(this.gN(isRight ? '正确的汤' : '错误的汤'), 1);
    this.play('hali', 'daiji');
    this.scheduleOnce(() => this.puppet('hali')?.setAttachment('白汤', '汤'));
  }

  /** The guest at hand begins with his first wish. */
  private cookAgain(): void {
    this.touches(true);
    this.startTime();
    const { level } = this;
    // The third guest is at hand from his first answer on.
    const soup = this.has('q5') ? soups[2] : this.has('q4') ? soups[1] : this.has('q2') ? soups[0] : null;
    if (soup) {
      level.removeStates([soup.served, ...soup.of.flatMap((n) => [`q${n}`, `${n}`, `-${n}`])]);
      for (const [bone, isShown] of Object.entries(soup.undone)) this.puppet(soup.guest)?.setBone(bone, isShown);
      if (soup.guest === 'duobi') this.gNa('小矮人', false);
      this.xuanxiangIndex = soup.of[0] - 1;
    }
    level.removeStates(['牛奶', '火锅']);
    this.gNa('失败', false);
    this.puppet('hali')?.setAttachment('白汤', '汤');
    void this.updateOption();
  }
}
register({ Level_15_239 });
