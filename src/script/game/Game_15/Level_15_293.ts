import { register, type Node } from '#engine';
import { PickSeated } from '../schemes/PickSeated';
import type { Pick } from '../schemes/PickSide';

const SLIPS = 2;

/** One of each two grandmothers is a wolf. Whoever bars two real ones from the house has nobody left to help. */
export class Level_15_293 extends PickSeated {
  protected override readonly clearsUp = ['7'];
  protected override readonly hasMarkSound = false;
  protected override readonly theme = ['整体背景音乐', 0.5] as const;

  /** Wrong picks since the last revive. */
  private jishu = 0;

  protected override isLast(isRight: boolean): boolean {
    if (!isRight) this.jishu += 1;
    return this.jishu >= SLIPS || super.isLast(isRight);
  }

  protected override react(): Promise<void> {
    return this.wait(0);
  }

  protected override unmask(figure: Node): void {
    this.animate('langtou', figure);
  }

  protected override async leave(pick: Pick): Promise<void> {
    await super.leave(pick);
    if (pick.isLast) return;
    // The next two have eyes like everybody else.
    for (const name of ['you', 'zuo']) this.item(name)?.setAttachment('蓝眼睛', '待机黑眼睛');
  }

  protected override restart(): void {
    this.jishu = 0;
  }
}

register({ Level_15_293 });
