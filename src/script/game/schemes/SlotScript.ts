import { tween, type Node, type Vec2 } from '#engine';
import { Tools } from '#script/common/Tools';
import { TypingScript } from './TypingScript';

/** Hands the player the things of a level one at a time: out of a list, into a slot. */
export abstract class SlotScript extends TypingScript {
  /** What is still to come, hidden, and where the thing at hand stands. */
  daojuliebiao: Node | null = null;
  daoju: Node | null = null;

  /** How they come: as they lie in the list, the last one first, or drawn by chance. */
  protected readonly order: 'asListed' | 'lastFirst' | 'drawn' = 'asListed';

  override start(): void {
    super.start();
    if (this.order === 'drawn') Tools.aginSortArr(this.daojuliebiao?.children ?? []);
  }

  /** Whose turn it is. */
  protected get next(): Node | null {
    return this.daojuliebiao?.children.at(this.order === 'lastFirst' ? -1 : 0) ?? null;
  }

  protected get atHand(): Node | null {
    return this.daoju?.children.find((thing) => thing.isValid) ?? null;
  }

  /** Every use leaves a state. So many come together until the last one: all that win, unless told. */
  protected isAllUsed(states = this.level.interJson?.winStates?.length): boolean {
    return this.level.finishStateArr.length === states;
  }

  /** What becomes of a used thing. */
  protected putAway(used: Node): void {
    used.destroy();
  }

  /** The first thing comes. */
  protected openSlot(): void {
    const { next, daoju } = this;
    if (!next) return;
    next.parent = daoju;
    this.showAtHand();
  }

  /** The next thing takes the place of the used one, still unseen. False when none is left. */
  protected advance(used = this.atHand): boolean {
    const { next, daoju } = this;
    if (next) next.parent = daoju;
    if (used) this.putAway(used);
    return next !== null;
  }

  protected showAtHand(then?: () => void): void {
    this.fadeIn(this.atHand, 0.5, then);
  }

  /** The next thing flies into the slot. */
  protected flyIn(from: Vec2, to: Vec2 = { x: 0, y: 0 }): void {
    const { next, daoju } = this;
    if (!next) return;
    next.parent = daoju;
    // It belongs where it is when it first shows.
    next.active = true;
    Object.assign(next, from, { opacity: 0 });
    tween(next).to(0.2, { ...to, opacity: 255 }).start();
  }
}
