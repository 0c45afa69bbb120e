import { register, Skeleton, type Node } from '#engine';
import { PickSeated } from '../schemes/PickSeated';

const SLIPS = 2;
const EYES = '蓝眼睛';
const WOLF = '狼头';

/** One of each two grandmothers is a wolf. Whoever bars two real ones from the house has nobody left to help. */
export class Level_15_293 extends PickSeated {
  protected override readonly clearsUp = ['7'];
  protected override readonly hasMarkSound = false;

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
    figure.getComponent(Skeleton)?.setAttachment(WOLF, WOLF);
    this.animate('langtou', figure);
  }

  /** The next two have eyes like everybody else. */
  protected override arrive(): Promise<void> {
    for (const name of ['you', 'zuo']) this.item(name)?.setAttachment(EYES, '待机黑眼睛');
    return super.arrive();
  }

  protected override restart(): void {
    this.jishu = 0;
  }
}

register({ Level_15_293 });
