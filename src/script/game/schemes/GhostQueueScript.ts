import { tween, type Node } from '#engine';
import { RestoreScript } from './RestoreScript';

/** Ghosts queue up for their victim, the one at the head last in the list. The victim's ways make it react and go. */
export abstract class GhostQueueScript extends RestoreScript {
  protected get ghosts(): readonly Node[] {
    return this.gN('鬼排队')?.children ?? [];
  }

  /** Whose turn it is. */
  protected get front(): Node | null {
    return this.ghosts.at(-1) ?? null;
  }

  protected frontPlays(animation: string, times = -1): void {
    if (this.front) this.puppet(this.front)?.play(animation, times);
  }

  protected frontWears(slot: string, attachment: string): void {
    if (this.front) this.puppet(this.front)?.setAttachment(slot, attachment);
  }

  /** The queue moves up, with what belongs to it. */
  protected async moveUp(way: { x?: number; y?: number }, ...names: readonly string[]): Promise<void> {
    for (const name of ['鬼排队', ...names]) {
      const node = this.gN(name);
      if (node) tween(node).by(0.5, way).start();
    }
    await this.wait(0.5);
  }
}
