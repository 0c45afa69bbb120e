import { tween, type Node, type Sprite } from '#engine';
import type { Cue } from '../duel/DuelRules';
import { Level_24_Base } from './Level_24_Base';
import { showLevelPicture } from '../pictures';

/** Her words in each round. */
export const sheSays = (...lines: string[]): Cue[] =>
  lines.map((text, round) => ({ round, says: { bubble: 'npcTalk', text } }));

/** From one place to the next. */
const PLACE = 750;

/** He takes her from place to place, and at each she wishes for something. */
export abstract class DateDuel extends Level_24_Base {
  /** The places, side by side. */
  beijing: Node | null = null;
  /** What he brings. */
  liwu: Sprite | null = null;
  /** The next question comes at another place. */
  JinRu = false;

  override startGame(): void {
    if (!this.JinRu || !this.beijing) {
      super.startGame();
      return;
    }
    this.JinRu = false;
    tween(this.beijing)
      .by(1, { x: PLACE }, 'sineInOut')
      .call(() => super.startGame())
      .start();
  }

  override checkAnswer(question: number, index: number): void {
    super.checkAnswer(question, index);
    const picked = this.answers[question]?.[index]?.[0];
    if (!picked || !this.liwu) return;
    this.liwu.node.active = true;
    void showLevelPicture(this.liwu, `spr/${picked}`);
  }

  protected override judge(isRight: boolean, clip: string): void {
    super.judge(isRight, clip);
    this.JinRu = true;
  }

  /** She is hurt in one way only. */
  override wrongAnim(): void {
    this.wrongAnim1();
  }

  protected override revive(): void {
    this.JinRu = false;
    super.revive();
  }
}
