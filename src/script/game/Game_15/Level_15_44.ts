/*
 * Shifts both panels right by speed on each update, and sends one that has reached its own width
 * back to minus that width.
 */
import { register, type Node } from '#engine';
import { StoryScript } from '../script/StoryScript';

/** Two panels go by as an endless strip. */
export class Level_15_44 extends StoryScript {
  speed = 5;
  bg1: Node | null = null;
  bg2: Node | null = null;

  override update(): void {
    for (const panel of [this.bg1, this.bg2]) {
      if (!panel) continue;
      panel.x += this.speed;
      if (panel.x >= panel.width) panel.x = -panel.width;
    }
  }
}
register({ Level_15_44 });
