import type { Node } from '#engine';
import { PickOfTwo } from './PickOfTwo';
import type { Pick } from './PickSide';

/** The two sit while they are asked; standing doubles walk in and out. */
export abstract class PickSeated extends PickOfTwo {
  LeftSitNode: Node | null = null;
  RightSitNode: Node | null = null;

  /** What they do while they wait. */
  protected readonly idle: string = 'daiji';
  /** They got up before: who walks is seen already. */
  protected override readonly appear: boolean = false;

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

  protected override async leave({ isRight, side }: Pick): Promise<void> {
    this.GuanMen(isRight);
    await this.change(side);
  }

  /** Both get up: the one who was picked is gone already, the other one walks off. */
  protected async change(side: Pick['side']): Promise<void> {
    this.sit(false);
    const [left, right] = this.walkers;
    const [picked, other] = side === 'left' ? [left, right] : [right, left];
    picked.position = this.waitingPlace(picked);
    await this.walkOff(other);
  }

  protected override async arrive(): Promise<void> {
    await this.wait(1.2);
    this.animate(this.idle, ...this.seats);
    this.sit(true);
  }
}
