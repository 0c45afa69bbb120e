import type { Skeleton } from '#engine';
import { GlassGates } from './GlassGates';
import { pose, type Pose } from '../script/pose';

export type Side = 'Left' | 'Right';

/** Windows with fixed answers, each of which changes what somebody looks like. The last one decides about all of them. */
export abstract class SideGates extends GlassGates {
  /** The figure; its parent is what the player moves. */
  XiaoJiang: Skeleton | null = null;

  protected abstract readonly ZhengQue: readonly string[];
  protected override readonly begins: string = 'PlayGame';
  protected override readonly lead: number = 0.1;

  protected override get windows(): number {
    return this.ZhengQue.length;
  }

  protected override secondsFor(_window: number): number {
    return 5;
  }

  protected get FangXiang(): Side | 'centre' {
    const x = this.XiaoJiang?.node.parent?.x ?? 0;
    return x === 0 ? 'centre' : x < 0 ? 'Left' : 'Right';
  }

  protected override isRight(window: number): boolean {
    return this.ZhengQue[window - 1] === this.FangXiang;
  }

  /** The next window, or the end of the level. */
  protected async goOn(after: number): Promise<void> {
    if (this.boliWuPin < this.windows) return this.next(after);
    await this.wait(after);
    this.Isfinishes();
  }

  protected Isfinishes(): void {
    if (this.has(...this.ZhengQue.map((_, i) => String(i + 1)))) this.win();
    else this.lose();
  }

  protected dress(change: Pose): void {
    pose(this.XiaoJiang, change);
  }
}
