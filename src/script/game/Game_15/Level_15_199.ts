/*
 * Keeps a count for each of four parts, all starting at 1, beside a table of four wanted
 * combinations under the same part names.
 */
import { register } from '#engine';
import { RobotScript } from '../schemes/RobotScript';

/** Somebody who does not want to get up has himself replaced. */
export class Level_15_199 extends RobotScript {
  头发Count = 1;
  身体Count = 1;
  上衣Count = 1;
  裤子Count = 1;

  protected readonly errands = [
    { 头发: 4, 身体: 1, 上衣: 1, 裤子: 4 },
    { 头发: 1, 身体: 4, 上衣: 2, 裤子: 1 },
    { 头发: 3, 身体: 3, 上衣: 4, 裤子: 3 },
    { 头发: 2, 身体: 2, 上衣: 3, 裤子: 2 },
  ];

  override enter(): Promise<void> {
    console.log(this.gameCount, this.头发Count, this.身体Count, this.上衣Count, this.裤子Count);
    return super.enter();
  }

  protected override isrightFun(isRight: boolean): void {
    // A right answer is marked before the inherited handling runs; a wrong one goes straight to
    // it.
    if (isRight) this.mark(true);
    super.isrightFun(isRight);
  }
}
register({ Level_15_199 });
