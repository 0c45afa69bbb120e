import { tween, type Node } from '#engine';
import { TypingScript } from './TypingScript';

/** Hands the player the things of a level one at a time: out of a list, into a slot. */
export abstract class SlotScript extends TypingScript {
  /** What is still to come, hidden, and where the thing at hand stands. */
  daojuliebiao: Node | null = null;
  daoju: Node | null = null;

  /** Whose turn it is. */
  protected get next(): Node | null {
    return this.daojuliebiao?.children[0] ?? null;
  }

  protected get atHand(): Node | null {
    return this.daoju?.children[0] ?? null;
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
  protected advance(): boolean {
    const { next, atHand, daoju } = this;
    if (next) next.parent = daoju;
    if (atHand) this.putAway(atHand);
    return next !== null;
  }

  protected showAtHand(then?: () => void): void {
    const { atHand } = this;
    if (!atHand) return;
    atHand.active = true;
    atHand.opacity = 0;
    const fade = tween(atHand).to(0.5, { opacity: 255 });
    if (then) fade.call(then);
    fade.start();
  }
}
