/*
 * Ten windows each offer two things, and her choice is right when she has left the middle and the
 * option on her side contains 南. Either answer locks touches, is recorded and makes her walk, and
 * 0.7 seconds later the next window comes or the level ends.
 */
import { register, type Node } from '#engine';
import { WalkGates } from '../schemes/WalkGates';

const LAST = 10;
const NEXT = 0.7;

/** She wants to go home to the south: of each two things the southern one leads there. */
export class Level_15_268 extends WalkGates {
  /** The pairs of options. */
  BoLiNode: Node | null = null;

  protected override readonly windows = LAST;

  protected override get offers(): readonly Node[] {
    return this.BoLiNode!.children;
  }

  protected override present(window: number): void {
    super.present(window);
    this.shuffle();
  }

  protected override isRight(): boolean {
    const { x } = this.nv!.node;
    // At x 0 she has chosen no side, which counts as wrong.
    return x !== 0 && this.optionAt(x).includes('南');
  }

  protected override correct(window: number): void {
    this.touches(false);
    this.record(window, true);
    this.nvrenMove();
    if (window < LAST) void this.next(NEXT);
    else this.win();
  }

  protected override mistake(window: number): void {
    this.touches(false);
    this.record(window, false);
    this.nv!.play('nanguo');
    this.xueliang();
    this.nvrenMove();
    // An empty xuetiao loses at once. A mistake at window 10 loses even when lives remain.
    if (this.xuetiao === 0) this.lose();
    else if (window < LAST) void this.next(NEXT).then(() => this.nv!.play('kaixin'));
    else void this.wait(NEXT).then(() => this.lose());
  }

  protected override restore(): void {
    this.startTime();
    this.refill();
    this.nv!.play('kaixin');
  }
}

register({ Level_15_268 });
