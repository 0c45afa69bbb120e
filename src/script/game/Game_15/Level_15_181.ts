import { register, Skeleton, type Node } from '#engine';
import { Tools } from '#script/common/Tools';
import { GhostQueueScript } from '../schemes/GhostQueueScript';
import type { Rule } from '../script/RuleScript';

const ARM = 'gui_gebo';
const WAY = { y: -101.66 };

/** Ghosts reach for somebody over her desk, one after the other. The arm of the first one lies before the desk. */
export class Level_15_181 extends GhostQueueScript {
  protected readonly rules: readonly Rule[] = [
    { on: '鬼尖叫', do: () => this.frontWears('女鬼吓跑表情', '女鬼吓跑表情') },
    { on: '鬼生气', do: () => this.rage() },
    {
      on: '鬼消失',
      do: () => {
        this.frontPlays('xiaoshi', 1);
        this.plays(this.arm, 'xiaoshi', false);
      },
    },
    { on: '鬼下移', do: () => this.leave() },
  ];

  override start(): void {
    super.start();
    this.reachOut();
  }

  private get arm(): Node | undefined {
    return this.gN('鬼手')?.children[0];
  }

  private reachOut(): void {
    const arm = this.front?.child(ARM);
    const place = this.gN('鬼手');
    if (arm && place) Tools.setNodeParent(arm, place);
  }

  private async leave(): Promise<void> {
    this.arm?.destroy();
    this.front?.destroy();
    await this.wait(0);
    if (!this.front) return;
    this.reachOut();
    await this.moveUp(WAY, '鬼手');
  }

  private rage(): void {
    void this.sound('突脸');
    const others = this.ghosts.map((ghost) => ghost.child(ARM));
    for (const angry of [this.arm, ...this.ghosts, ...others]) this.plays(angry, 'hong');
  }

  /** Its own figure: a ghost also carries that of its arm. */
  private plays(node: Node | null | undefined, animation: string, goesOn = true): void {
    node?.findComponent(Skeleton)?.play(animation, goesOn);
  }
}
register({ Level_15_181 });
