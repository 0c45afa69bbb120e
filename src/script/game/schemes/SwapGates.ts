import { tween, type Vec2 } from '#engine';
import { GlassGates } from './GlassGates';

const SWAP = 0.5;

/**
 * Two people stand side by side and change places. A window comes with something for each of them, and all is well when
 * the one who matters stands before what is hers.
 */
export abstract class SwapGates extends GlassGates {
  protected override readonly begins: string = 'PlayGame';
  protected override readonly lead: number = 0.2;
  protected override readonly near = { x: -8, y: -90, scale: 1 };

  /** The nodes of the one who matters and of the other one, */
  protected abstract readonly pair: readonly [string, string];
  /** and where they stand at the start. */
  protected abstract readonly places: readonly Vec2[];
  /** What the names of her things contain. */
  protected abstract readonly keyword: string;

  /** They stand in each other's place. */
  huadong = false;

  protected override finish(payload: string): void {
    super.finish(payload);
    if (payload.includes('滑动')) this.huhuanMove();
  }

  /** They change places. Until they are there, another word sends them the same way. */
  private huhuanMove(): void {
    const isSwapped = !this.huadong;
    const places = isSwapped ? [...this.places].reverse() : this.places;
    this.pair.forEach((name, i) => {
      const figure = this.gN(name);
      if (figure) tween(figure).to(SWAP, places[i]!).start();
    });
    this.scheduleOnce(() => (this.huadong = isSwapped), SWAP);
  }

  protected override secondsFor(_window: number): number {
    return 5;
  }

  protected get chosen(): string {
    return this.optionAt(this.gN(this.pair[0])!.x);
  }

  protected override isRight(_window: number): boolean {
    return this.chosen.includes(this.keyword);
  }
}
