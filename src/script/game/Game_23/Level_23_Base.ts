import { Align } from '#engine';
import { canvas } from '#script/common/canvas';
import { isSwitchOn } from '#script/common/switches';
import { Duel } from '../duel/Duel';
import type { Reply } from '../script/rules';

/** What the counter for money keeps from the edge of the screen. */
const MARGIN = 30;

/** A duel of words. Two stored switches help through it; no screen shows them, but what was once stored counts. */
export abstract class Level_23_Base extends Duel {
  /** The game replies by itself after a while, and always right. */
  autoAnswer = false;
  answerRight = false;

  /** For the rules of duels that ask for deeds. */
  protected readonly hidesReplies: Reply = { is: 'yincangxuanxiang', do: () => this.levelPre.hidePanel() };

  override start(): void {
    super.start();
    this.autoAnswer = isSwitchOn('setAutoAnswerActive');
    this.answerRight = isSwitchOn('setAnswerRightActive');
    if (!this.rules.money) return;
    canvas().find('goalItem')?.addComponent(Align, { right: MARGIN });
    this.showMoney(false);
  }

  protected showMoney(on: boolean): void {
    const counter = canvas().find('goalItem');
    if (counter) counter.active = on;
  }

  override initGame(): void {
    super.initGame();
    if (this.rules.money === 'untilWrong') this.showMoney(true);
  }

  override wrongAnim(suffix: string): void {
    super.wrongAnim(suffix);
    if (this.rules.money) this.showMoney(false);
  }

  protected override isHelped(round: number): boolean {
    return (this.autoAnswer || this.answerRight) && !this.rules.fairRounds?.includes(round);
  }
}
