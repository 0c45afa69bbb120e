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
    for (let i = 0; i < now.length; i++) if (!Object.is(now[i], basis[i])) return false;
    return now.length === basis.length;
  }

  /** Arranges at once. */
  settle(): void {
    this.arrange();
    this.basis = this.follows();
  }
}
