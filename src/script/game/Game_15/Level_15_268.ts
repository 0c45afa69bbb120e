import { register, type Node, type Skeleton } from '#engine';
import { GlassGates } from '../schemes/GlassGates';

const MIDDLE = { x: 0, y: -540 };
const NEXT = 0.7;

/** She wants to go home to the south: of each two things the southern one leads there. */
export class Level_15_268 extends GlassGates {
  nv: Skeleton | null = null;
  /** The pairs of options. */
  BoLiNode: Node | null = null;

  protected override readonly windows = 10;

  protected override present(window: number): void {
    this.showPair(this.BoLiNode!, window);
    this.nv!.play('kaixin');
  }

  protected override isRight(window: number): boolean {
    return this.optionAt(this.BoLiNode!, window, this.nv!.node.x)?.name.includes('南') ?? false;
  }

  protected override follow(window: number, isRight: boolean): void {
    if (!isRight) {
      this.nv!.play('nanguo');
      this.xueliang();
    }
    this.walkTo('nv', MIDDLE);
    if (!this.isAlive) this.lose();
    else if (window < this.windows) void this.next(NEXT);
    else if (isRight) this.win();
    else void this.wait(NEXT).then(() => this.lose());
  }
}

register({ Level_15_268 });
