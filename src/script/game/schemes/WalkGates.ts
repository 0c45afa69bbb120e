import { tween, type Skeleton } from '#engine';
import { GlassGates } from './GlassGates';

/** She walks to one side of each window, and back to the middle when it has gone. */
export abstract class WalkGates extends GlassGates {
  nv: Skeleton | null = null;

  protected readonly home = { x: 0, y: -540 };

  nvrenMove(): void {
    const nv = this.gN('nv');
    if (nv) tween(nv).to(0.5, this.home).start();
  }
}
