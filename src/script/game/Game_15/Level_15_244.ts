import { register, type Node } from '#engine';
import { SeatSwap } from '../schemes/SeatSwap';

/** What is seen of somebody once he has found his own seat. */
interface Gesture {
  shows: readonly string[];
  hides: readonly string[];
}

const HEART = '比心胳膊';
const heart = (...hides: string[]): Gesture => ({ shows: [HEART], hides });

/** By the seats: who comes home, and who sits there. */
const couples: Readonly<Record<string, readonly [Gesture, Gesture]>> = {
  1: [heart('待机胳膊右'), heart('待机胳膊')],
  2: [{ shows: [HEART, '裤腿坐姿'], hides: ['待机胳膊右'] }, heart('待机胳膊')],
  3: [heart('下垂胳膊右'), heart('待机胳膊')],
  4: [heart('下垂胳膊右'), heart('待机胳膊')],
  5: [
    { shows: ['下垂胳膊', HEART], hides: ['抱胳膊姿势'] },
    { shows: [HEART, '下垂胳膊'], hides: ['抱头胳膊'] },
  ],
  6: [heart('待机胳膊右'), { shows: ['刘海', HEART], hides: ['待机胳膊', '刘海掀开', '缝合线'] }],
};

/** Six famous couples whom a drunken matchmaker has mixed up. */
export class Level_15_244 extends SeatSwap {
  protected override readonly tasks = {
    1: ['1_yi'],
    2: ['2_yi', '2_dai'],
    3: ['3_dai'],
    4: ['4_yi', '4_dai'],
    6: ['6_yi', '6_dai'],
  };

  /** The first three seats are for sitting. */
  protected override sit(person: Node, seat: Node): void {
    super.sit(person, seat);
    const isSeated = Number(seat.name) <= 3;
    person.find('坐')!.active = isSeated;
    person.find('站')!.active = !isSeated;
  }

  protected override isSettled(person: Node): boolean {
    return this.isHome(person) && person.find(HEART)!.active;
  }

  protected override welcome(seat: string, person: Node, isSolved: boolean): void {
    if (!isSolved) return;
    this.keep(person);
    this.gNa(`${seat}_Coll`, false);
    couples[seat]!.forEach(({ shows, hides }, i) => {
      const one = person.parent!.children[i]!;
      for (const name of shows) one.find(name)!.active = true;
      for (const name of hides) one.find(name)!.active = false;
    });
  }

  /** One of them speaks for both. */
  protected override greet(seats: readonly string[]): void {
    const seat = seats.find((name) => this.has(name));
    if (seat) void this.narrate('就是你！', `15_244_${seat}`);
  }
}
register({ Level_15_244 });
