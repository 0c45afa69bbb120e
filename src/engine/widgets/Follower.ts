import { Component } from '../scene/Component';
import { settleSoon, unwatch, watch } from '../time/settling';

/** A label, layout or alignment: its size or place follows from others, and is right before each step is over. */
export abstract class Follower extends Component {
  /** Lower ranks settle first. */
  abstract readonly settleRank: number;
  private basis: readonly unknown[] = [];

  /** All that the arrangement depends on. */
  protected abstract follows(): readonly unknown[];
  protected abstract arrange(): void;

  override onEnable(): void {
    watch(this);
    settleSoon(this);
  }

  override onDisable(): void {
    unwatch(this);
  }

  get isSettled(): boolean {
    const { basis } = this;
    const now = this.follows();
    return now.length === basis.length && now.every((value, i) => Object.is(value, basis[i]));
  }

  /** Arranges at once. */
  settle(): void {
    this.arrange();
    this.basis = this.follows();
  }
}
