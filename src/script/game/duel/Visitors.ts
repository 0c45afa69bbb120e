import { tween, type Node, type Skeleton } from '#engine';
import { StateSet } from '../story/StateSet';
import type { DuelLevel } from './DuelLevel';

/** Seconds for the way in. */
const WALK = 1;
/** Where they wait. */
const OUTSIDE = -1000;

// Those who come to the hero one after another.

export function enter(person: Skeleton, then: () => void): void {
  tween(person.node).to(WALK, { x: 0 }).call(then).start();
}

export function rest(persons: readonly Skeleton[]): void {
  for (const person of persons) person.play('daiji');
}

/** All of them wait again, and the guard who leads them off. */
export function sendOut(persons: readonly Skeleton[], guard: Node | null): void {
  for (const node of [...persons.map((person) => person.node), guard]) if (node) node.x = OUTSIDE;
}

/** How the rounds went: their numbers, from 1 on, with a minus where something was wrong. */
export class Marks extends StateSet {
  mark(round: number, isRight: boolean): void {
    this.add([`${isRight ? '' : '-'}${round + 1}`]);
  }

  /** A level that is over counts up to the first mistake: the hint is then for that one, not for the last round. */
  lookBack(level: DuelLevel): void {
    const mistake = this.names.find((name) => name.startsWith('-'));
    if (mistake && level.ending.hasBegun) level.progress = -Number(mistake);
  }

  /** That round and the later ones are played again. */
  forgetFrom(round: number): void {
    this.remove(this.names.filter((name) => Math.abs(Number(name)) > round));
  }
}
