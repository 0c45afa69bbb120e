import { tween, type Node, type Skeleton } from '#engine';

/** How far somebody goes who leaves. */
const AWAY = 1000;
const WALK = 'zou';

/** Those who come to the hero one after another, from beside the picture. */
export class Visitors {
  private readonly entrance: number;

  constructor(
    private readonly persons: readonly Skeleton[],
    /** Where they stop. */
    private readonly place: Node | null,
  ) {
    this.entrance = persons[0]?.node.x ?? 0;
  }

  enter(n: number, then: () => void): void {
    const person = this.persons[n];
    if (!person || !this.place) return;
    person.play(WALK);
    tween(person.node).to(0.8, { x: this.place.x }).call(then).start();
  }

  /** To the right or back to the left. */
  leave(n: number, way: 1 | -1): void {
    const person = this.persons[n];
    if (!person) return;
    person.play(WALK);
    tween(person.node)
      .by(0.9, { x: AWAY * way })
      .start();
  }

  /** All of them wait again. */
  goBack(): void {
    for (const { node } of this.persons) node.x = this.entrance;
  }
}
