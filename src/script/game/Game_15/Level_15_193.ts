import { register, type TouchEvent } from '#engine';
import { HandOutScript } from './script/HandOutScript';
import { stretchTo } from './script/stretchTo';

/** A mother hands things over, and her arm reaches as far as it must. */
export class Level_15_193 extends HandOutScript {
  protected override readonly uses = 14;

  override start(): void {
    super.start();
    for (const touch of ['touch-start', 'touch-move'] as const) this.gN('拉手')?.on(touch, this.tuodongshou, this);
  }

  private tuodongshou(event: TouchEvent): void {
    const arm = this.gN('拉长');
    if (arm) stretchTo(arm, event.location, 'up');
  }
}
register({ Level_15_193 });
