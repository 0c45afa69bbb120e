import { register, type Node, type Vec2 } from '#engine';
import { SeatSwap } from '../schemes/SeatSwap';

/** Guests keep this far from the first seat's own things. */
const SHY = 75;

/** How far back somebody sits on his own seat. */
const DEPTHS: Readonly<Record<string, number>> = { 1: 0, 2: 1, 3: 0, 4: 0, 5: 1, 6: 0, 7: 1, 8: 1, 9: 0 };

/** Nine neighbours in each other's homes. */
export class Level_15_274 extends SeatSwap {
  protected override readonly tasks = { 1: ['1_wu'], 8: ['8_wu'] };

  protected override spotOn(seat: Node, person: Node): Vec2 {
    const { x, y } = super.spotOn(seat, person);
    const isGuest = seat === this.LocationNode[0] && !person.name.startsWith('1_');
    return { x: isGuest ? x - SHY : x, y };
  }

  /** And the first one begins in the last home. */
  protected override isMixed(seats: readonly Node[]): boolean {
    return super.isMixed(seats) && seats[0] === this.LocationNode.at(-1);
  }

  protected override isSettled(person: Node): boolean {
    return this.isHome(person);
  }

  protected override welcome(seat: string, person: Node, isSolved: boolean): void {
    this.keep(person);
    if (isSolved) this.mark(true);
    if (seat === '1') this.gNa('女9腿', true);
    if (seat === '5') this.gNa('男2手', true);
    person.siblingIndex = DEPTHS[seat]!;
    if (!isSolved) return;
    this.gNa(`${seat}_Coll`, false);
    this.gNa(`对勾_${seat}`, true);
  }
}

register({ Level_15_274 });
