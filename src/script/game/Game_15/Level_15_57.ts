/*
 * Waits for one touch on t1 that moves both right and left, then swaps the pictures, adds state 1
 * and checks for the win. Moving only collects directions; the judgement falls when the finger
 * lifts or the touch is cancelled.
 */
import { register, type Node, type TouchEvent } from '#engine';
import { RuleScript, type Rule } from '../script/RuleScript';

/** Before the opening: the ribbon's flower wants rubbing to and fro, and the boss holds on to his goose. */
export class Level_15_57 extends RuleScript {
  t1: Node | null = null;
  private wentRight = false;
  private wentLeft = false;

  protected override readonly listsRunOn = () => this.level.node;
  protected readonly rules: readonly Rule[] = [
    { on: '6', if: { has: ['4'] }, look: { hide: ['穿衣服搂着'], show: ['穿衣服抱着', '厨师手-2'] } },
    { on: '6', if: { lacks: ['4'] }, look: { hide: ['没穿衣服搂着'], show: ['没穿衣服抱着', '厨师手-1'] } },
  ];

  override start(): void {
    super.start();
    this.t1?.on('touch-move', this.rub, this);
    this.t1?.on('touch-end', this.letGo, this);
    this.t1?.on('touch-cancel', this.letGo, this);
  }

  private rub({ delta }: TouchEvent): void {
    if (delta.x > 0) this.wentRight = true;
    if (delta.x < 0) this.wentLeft = true;
  }

  private letGo(): void {
    if (this.wentRight && this.wentLeft) this.shine();
    // Cleared on each release, so a stroke right in one touch and left in the next do not add up.
    this.wentRight = this.wentLeft = false;
  }

  private shine(): void {
    void this.narrate('秘书！秘书怎么干的活！', '1');
    this.gNa('爱心', false);
    this.gNa('t1', false);
    this.gNa('s1', true);
    this.level.addHaveStates(['1']);
    this.tell('updateMoeny_10');
    // State 1 has to be added before this question, or it would not count towards the win.
    if (!this.level.getIsWin()) return;
    this.stopTime();
    this.win();
  }
}
register({ Level_15_57 });
