import type { Skeleton } from '#engine';
import { GlassGates } from './GlassGates';
import { marks } from '../script/marks';
import { pose, type Pose } from '../script/pose';

export type Side = 'Left' | 'Right';

/** What is said when a window comes again, until it can be read. */
const AGAIN = { middle: '站中间可不算，选一边！', wrong: '不太对…换一边试试', seconds: 2 };

/** Windows with fixed answers, each of which changes what somebody looks like; all of them come before the verdict. */
export abstract class SideGates extends GlassGates {
  /** The figure; its parent is what the player moves. */
  XiaoJiang: Skeleton | null = null;

  /** Windows that have come a second time. */
  private readonly cameAgain = new Set<number>();

  protected abstract readonly ZhengQue: readonly string[];
  protected override readonly begins: string = 'PlayGame';
  protected override readonly lives: number = 0;

  protected override get windows(): number {
    return this.ZhengQue.length;
  }

  protected override secondsFor(_window: number): number {
    return 5;
  }

  /** Below zero on the left; in the middle he has chosen nothing. */
  protected get standsAt(): number {
    return this.XiaoJiang?.node.parent?.x ?? 0;
  }

  protected override isRight(window: number): boolean {
    return this.standsAt !== 0 && this.ZhengQue[window - 1] === (this.standsAt < 0 ? 'Left' : 'Right');
  }

  protected override present(window: number): void {
    for (let i = 1; i <= this.windows; i++) this.gNa(String(i), i === window);
  }

  protected override follow(window: number, isRight: boolean): void {
    const hasChosen = this.standsAt !== 0;
    if (hasChosen) this.change(window, isRight);
    // Nobody can know what helps before he has tried it.
    const isFirstTry = !isRight && !this.cameAgain.has(window);
    if (isFirstTry) {
      this.cameAgain.add(window);
      this.backTo(window);
      this.level.showTipNodeLab(hasChosen ? AGAIN.wrong : AGAIN.middle, AGAIN.seconds);
    }
    if (isFirstTry || window < this.windows) void this.next(0.5);
    else void this.wait(0.5).then(() => this.Isfinishes());
  }

  /** What an answer makes of the figure. */
  protected abstract change(window: number, isRight: boolean): void;

  protected dress(change: Pose): void {
    pose(this.XiaoJiang, change);
  }

  /** The end of the level. */
  protected Isfinishes(): void {
    const isClean = marks.wrong(this.level).length === 0;
    this.end(isClean ? 'winGameAni' : 'overGameAni', isClean);
  }

  /** The answers that stay are shown again. */
  protected override restore(window: number): void {
    this.run('chushi');
    this.scheduleOnce(() => {
      for (let i = 1; i < window; i++) this.change(i, true);
    });
  }
}
