import { tween, type Node, type Vec2 } from '#engine';
import { GlassGates } from './GlassGates';
import { marks } from '../script/marks';

/** Stays until the window can be read again. */
const SECOND_CHANCE = { line: '站反了！再来一次', seconds: 2 };

/**
 * Two people stand side by side and change places. A window comes with something for each of them, and all is well when
 * the one who matters stands before what is hers.
 */
export abstract class SwapGates extends GlassGates {
  protected override readonly howTo = '点一下，两个人就换位置！';
  protected override readonly begins: string = 'PlayGame';
  protected override readonly lives: number = 0;
  protected override readonly near = { x: -8, y: -90, scale: 1 };

  /** The nodes of the one who matters and of the other one. */
  protected abstract readonly pair: readonly [string, string];
  /** What the names of her things contain. */
  protected abstract readonly keyword: string;

  private places: readonly Vec2[] = [];
  private isSwapped = false;
  private isMoving = false;
  /** A window has come a second time. */
  private hadSecondChance = false;

  override start(): void {
    super.start();
    this.places = this.pair.map((name) => this.gN(name)!.position);
  }

  protected override finish(payload: string): void {
    super.finish(payload);
    if (payload.includes('滑动')) void this.huhuanMove();
  }

  /** A missed window comes again, but only once: whoever misses another one need not see the rest. */
  override boliMove(): void {
    const missed = Number(marks.firstWrong(this.level));
    if (missed && !this.hadSecondChance) {
      this.hadSecondChance = true;
      this.backTo(missed);
      this.level.showTipNodeLab(SECOND_CHANCE.line, SECOND_CHANCE.seconds);
    } else if (missed || this.boliWuPin === this.windows) return this.decide();
    super.boliMove();
  }

  protected decide(): void {
    this.judge();
  }

  protected override revive(): void {
    this.hadSecondChance = false;
    super.revive();
  }

  /** They change places. */
  private async huhuanMove(): Promise<void> {
    if (this.isMoving) return;
    this.isMoving = true;
    this.isSwapped = !this.isSwapped;
    const places = this.isSwapped ? [...this.places].reverse() : this.places;
    this.pair.forEach((name, i) => tween(this.gN(name)!).to(0.5, places[i]!).start());
    await this.wait(0.5);
    this.isMoving = false;
  }

  protected override secondsFor(_window: number): number {
    return 5;
  }

  protected override present(window: number): void {
    this.showPair(this.glass!, window);
  }

  protected override isRight(window: number): boolean {
    const { x } = this.gN(this.pair[0]) as Node;
    return this.optionAt(this.glass!, window, x)?.name.includes(this.keyword) ?? false;
  }
}
