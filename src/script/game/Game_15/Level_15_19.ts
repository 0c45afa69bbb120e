import { register, type Node } from '#engine';
import { StoryScript } from '../script/StoryScript';

/** Whoever has begun in the wild man's way gets no fire from a lighter any more. */
export class Level_15_19 extends StoryScript {
  touchNode: Node | null = null;

  override start(): void {
    super.start();
    for (const tool of this.touchNode?.children ?? []) tool.on('touch-start', this.touchStart, this);
  }

  private touchStart(): void {
    const lighter = this.item('打火机');
    if (lighter) lighter.isClick = false;
    for (const tool of this.touchNode?.children ?? []) tool.off('touch-start', this.touchStart, this);
  }
}
register({ Level_15_19 });
