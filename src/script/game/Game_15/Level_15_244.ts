import { register, type Node } from '#engine';
import { SeatSwap } from '../schemes/SeatSwap';

/** Six famous couples whom a drunken matchmaker has mixed up. */
export class Level_15_244 extends SeatSwap {
  protected override readonly tasks = {
    1: ['1_yi'],
    2: ['2_yi', '2_dai'],
    3: ['3_dai'],
    4: ['4_yi', '4_dai'],
    6: ['6_yi', '6_dai'],
  };

  protected override welcome(seat: string, _person: Node, isSolved: boolean): void {
    if (!isSolved) return this.run(`缺_${seat}`);
    this.gNa(`${seat}_Coll`, false);
    for (const who of ['yi', 'dai']) this.play(`${seat}_${who}`, '喜欢');
    this.run(`成_${seat}`);
  }

  /** She says whom she waits for. */
  protected override refuse(seat: string): void {
    this.run(`等_${seat}`);
  }
}
register({ Level_15_244 });
