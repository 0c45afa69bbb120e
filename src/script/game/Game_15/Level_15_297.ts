import { register, Skeleton, type Node } from '#engine';
import { PickOfTwo } from '../schemes/PickOfTwo';
import type { Pick } from '../schemes/PickSide';

/** At the cinema one of each two grown-ups is a pile of children in a long coat. */
export class Level_15_297 extends PickOfTwo {
  protected override readonly theme = ['整体背景音乐_01', 0.25] as const;

  protected override react(): Promise<void> {
    return this.wait(0);
  }

  protected override unmask(figure: Node): void {
    figure.getComponent(Skeleton)?.setBoneActive('全外套半敞开', false);
  }

  protected override leave(pick: Pick): Promise<void> {
    for (const figure of this.walkers) figure.findComponent(Skeleton)?.setBoneActive('手机', false);
    this.animate('jin_idle', ...this.walkers);
    return super.leave(pick);
  }

  protected override arrive(): Promise<void> {
    return this.wait(2.1);
  }
}

register({ Level_15_297 });
