import { register, Skeleton, type Node } from '#engine';
import { PickOfTwo } from '../schemes/PickOfTwo';
import type { Pick } from '../schemes/PickSide';

const CAP = '人站头2';

/** Nobody wants to perform at the office party: whoever is sent off the stage is glad. */
export class Level_15_284 extends PickOfTwo {
  protected override readonly clearsUp = ['1', '2', '5', '6', '7', '8'];
  protected override readonly hasMarkSound = false;
  /** The floor in front of the stage. */
  protected override readonly path = -160;

  protected override async react({ side, picked }: Pick): Promise<void> {
    this.animate('daiji_sh', picked);
    this.sayOn(side, '太好啦！', '15_284_TaiHao');
    await this.wait(0.85);
  }

  protected override unmask(figure: Node): void {
    figure.getComponent(Skeleton)?.setAttachment(CAP, CAP);
  }

  protected override leave(pick: Pick): Promise<void> {
    this.animate('zhan', ...this.walkers);
    pick.picked.position = this.waitingPlace(pick.picked);
    return super.leave(pick);
  }

  protected override async arrive(): Promise<void> {
    await this.wait(1.2);
    for (const figure of this.walkers) figure.position = { x: 0, y: 0 };
    this.animate('daiji', ...this.walkers);
  }
}

register({ Level_15_284 });
