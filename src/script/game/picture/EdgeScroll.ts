import type { Node } from '#engine';
import type { TouchScale } from './TouchScale';

export const EDGE_SPEED = 800;

/** Moves the picture under an item that is held at the border of the picture's mask. */
export class EdgeScroll {
  speedX = 0;
  speedY = 0;

  stop(): void {
    this.speedX = 0;
    this.speedY = 0;
  }

  /** The held item stays under the finger while the picture slides below it. */
  update(dt: number, held: Node, picture: TouchScale | null): void {
    if ((this.speedX === 0 && this.speedY === 0) || !picture || !held.parent) return;
    const finger = held.toWorld();
    picture.setResictPos(this.speedX * dt, this.speedY * dt);
    held.position = held.parent.toLocal(finger);
  }
}
