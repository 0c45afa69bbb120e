import { register, tween, type Node } from '#engine';
import { GhostQueueScript } from '../schemes/GhostQueueScript';
import type { Rule } from '../script/RuleScript';

/** So many ghosts of the queue are seen. */
const SEEN = 3;
const WAY = { y: -185.36 };

/** Ghosts wait for a girl to fall asleep. Each goes when it has seen her stay awake. */
export class Level_15_178 extends GhostQueueScript {
  /** The place of the front ghost from the end of the queue: those that went are still there, unseen. */
  guiNum = 1;
  /** Nobody leaves before the one in front of him has gone and the queue stands still. */
  private leaving = Promise.resolve();

  protected readonly rules: readonly Rule[] = [
    { on: '鬼走', do: () => void (this.leaving = this.leaving.then(() => this.leave())) },
    { on: '鬼摇头', do: () => this.frontPlays('yaotou') },
    { on: '鬼竖手指', do: () => this.frontWears('鬼摇头身体', '鬼竖大拇哥') },
    { on: '鬼嫌弃', do: () => this.frontWears('鬼摇头身体', '鬼嫌弃表情') },
  ];

  override start(): void {
    super.start();
    for (const ghost of this.ghosts) ghost.scale = this.seen.includes(ghost) ? 1 : 0;
  }

  protected override get front(): Node | null {
    return this.ghosts.at(-this.guiNum) ?? null;
  }

  private get seen(): readonly Node[] {
    return this.ghosts.slice(Math.max(0, this.ghosts.length - this.guiNum - SEEN + 1));
  }

  private async leave(): Promise<void> {
    const { front } = this;
    if (!front) return;
    tween(front).to(0.5, { opacity: 0 }).start();
    await this.wait(0.5);
    await this.moveUp(WAY);
    // From the fifth on there is also one less to sit on her if she falls asleep.
    if (this.guiNum > 4) this.gN('鬼压床')?.children[0]?.destroy();
    this.guiNum += 1;
    for (const ghost of this.seen) if (ghost.scaleX === 0) this.enter(ghost);
  }

  private enter(ghost: Node): void {
    ghost.active = true;
    ghost.scale = 0.5;
    ghost.opacity = 0;
    tween(ghost).to(0.5, { scale: 1, opacity: 255 }).start();
  }
}
register({ Level_15_178 });
