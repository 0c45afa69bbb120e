import { register } from '#engine';
import type { AnswerOption } from '../duel/DuelReply';
import { GAME_STATE_ENUM } from '../duel/DuelRules';
import type { Look } from '../script/looks';
import { QuizScript } from '../schemes/QuizScript';
import type { Rule } from '../script/RuleScript';

/** A dress is sewn for a slender lady: shoes need feet, and where she is stout it bursts and gets a patch. */
const dressed = (cloth: '彩虹' | '礼服'): Look => ({
  also: [
    { if: { has: ['1莲藕'] }, bones: { wogua: { [`${cloth}鞋`]: true } } },
    { if: { has: ['2猪蹄'] }, ...patched('彩虹胳膊胖补丁', `${cloth}胳膊胖补丁`) },
    { if: { has: ['5水桶'] }, ...patched('彩虹腰胖补丁', `${cloth}腰胖补丁`) },
  ],
});
const patched = (place: string, patch: string): Look => ({
  bones: { wogua: { [place]: true } },
  wears: { wogua: { [place]: patch } },
});

/** A gourd gets the body of a beauty. The story tells when to ask, and when it comes out whether she is one. */
export class Level_15_169 extends QuizScript {
  protected readonly rules: readonly Rule[] = [
    this.answering,
    { on: 'updateGame', do: () => this.updateGame() },
    { on: 'startGame', do: () => void this.updateOption() },
    { on: '彩虹衣服', look: dressed('彩虹') },
    { on: '黑色礼服', look: dressed('礼服') },
    { on: 'IsWin', do: () => (this.isAllRight ? this.win() : this.lose()) },
  ];

  protected override speak(question: string): void {
    void this.narrate(question);
  }

  protected override answered(number: number, option: AnswerOption): void {
    if (number === this.rounds) this.tell(`addState_q${number}`);
    super.answered(number, option);
  }

  /** All are answered: another chapter begins. */
  override updateGame(): void {
    if (this.gameState === GAME_STATE_ENUM.RUNNING) super.updateGame();
    else void this.narrate('第一章，回国！');
  }
}
register({ Level_15_169 });
