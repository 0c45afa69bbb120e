import { isSwitchOn } from '#script/common/switches';
import { Duel } from '../duel/Duel';

/** A duel of words. Two switches of the settings help through it. */
export abstract class Level_23_Base extends Duel {
  /** The game replies by itself after a while, and always right. */
  autoAnswer = false;
  answerRight = false;

  override start(): void {
    super.start();
    this.autoAnswer = isSwitchOn('setAutoAnswerActive');
    this.answerRight = isSwitchOn('setAnswerRightActive');
  }

  protected override isHelped(round: number): boolean {
    return (this.autoAnswer || this.answerRight) && !this.rules.fairRounds?.includes(round);
  }
}
