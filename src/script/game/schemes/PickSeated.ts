import type { Node } from '#engine';
import { PickOfTwo } from './PickOfTwo';
import type { Pick } from './PickSide';

/** The two sit while they are asked; standing doubles walk in and out. */
export abstract class PickSeated extends PickOfTwo {
  LeftSitNode: Node | null = null;
  RightSitNode: Node | null = null;

  /** What they do while they wait. */
  protected readonly idle: string = 'daiji';

  protected get seats(): readonly [Node, Node] {
    return [this.LeftSitNode!, this.RightSitNode!];
  }

  protected seatOn(side: Pick['side']): Node {
    return this.seats[side === 'left' ? 0 : 1];
  }

  /** Shows either those who sit or those who walk. */
  private sit(isSeated: boolean): void {
    for (const seat of this.seats) seat.opacity = isSeated ? 255 : 0;
    for (const walker of this.walkers) walker.opacity = isSeated ? 0 : 255;
  }

  protected override async leave({ side }: Pick): Promise<void> {
    this.sit(false);
    const [left, right] = this.walkers;
    await (side === 'left' ? this.walkOff(left, right) : this.walkOff(right, left));
  }

  protected override async arrive(): Promise<void> {
    await this.wait(1.2);
    this.animate(this.idle, ...this.seats);
    this.sit(true);
  }
}
