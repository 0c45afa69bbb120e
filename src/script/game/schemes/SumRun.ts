import { Label } from '#engine';
import { LaneRun } from './LaneRun';
import { marks } from '../script/marks';

type Sum = (value: number) => number;
export const plus = (by: number): Sum => (value) => value + by;
export const minus = (by: number): Sum => (value) => value - by;
export const times = (by: number): Sum => (value) => value * by;
export const half: Sum = (value) => value / 2;

/** A run with a number: whatever is caught or passed does a sum with it, and it shows in what the runner looks like. */
export abstract class SumRun extends LaneRun {
  /** What one good thing adds, and a bad one takes. */
  protected abstract readonly worth: number;
  /** The sums of the signs, by the side on which they are passed. */
  protected abstract readonly right: readonly Sum[];
  protected abstract readonly wrong: readonly Sum[];
  /** The clips of a right and of a wrong step. */
  protected abstract readonly clips: readonly [right: string, wrong: string];

  protected get RenQi(): Label {
    return this.gN('RenQi')!.findComponent(Label)!;
  }

  protected override caught(isGood: boolean): void {
    this.reckon(plus(isGood ? this.worth : -this.worth), isGood);
  }

  protected override passed(sign: number, isRight: boolean): void {
    this.reckon((isRight ? this.right : this.wrong)[sign - 1]!, isRight);
    marks.set(this.level, sign, isRight);
  }

  private reckon(sum: Sum, isRight: boolean): void {
    void this.sound(this.clips[isRight ? 0 : 1]);
    this.RenQi.text = String(sum(Number(this.RenQi.text)));
    this.scheduleOnce(() => this.showValue(Number(this.RenQi.text), isRight));
  }

  /** What the runner looks like now. */
  protected abstract showValue(value: number, isRight: boolean): void;
}
