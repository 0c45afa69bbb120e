import { register, type Node, type Skeleton } from '#engine';
import { PickOfTwo } from '../schemes/PickOfTwo';
import type { Pick } from '../schemes/PickSide';

const HEAD = '僵尸头';

/** Couriers at the gate: one of each two is a zombie. */
export class Level_15_282 extends PickOfTwo {
  protected override readonly clearsUp = ['6', '7'];
  protected override readonly pardon = '再查查';

  protected override async react({ side, picked, other, isRight }: Pick): Promise<void> {
    this.sayOn(side, '冤枉啊！', '15_282_YuanWang');
    await this.wait(1.1);
    this.animate('daiji', picked, other);
    this.showFace(isRight ? picked : other, HEAD);
    this.run(isRight ? 'ZhuaDui' : 'ZhuaCuo');
    await this.wait(1);
  }

  /** Only who is found out, or gets away, shows that he is a zombie. */
  private showFace(courier: Node, face: string | null): void {
    courier.findComponent<Skeleton>('Skeleton')?.setAttachment(HEAD, face);
  }

  protected override unmask(figure: Node): void {
    figure.getComponent<Skeleton>('Skeleton')?.setAttachment(HEAD, HEAD);
  }

  protected override async arrive(): Promise<void> {
    for (const courier of this.walkers) this.showFace(courier, null);
    await this.wait(1);
    this.gNa('talkNode_3', true);
    // Both of them say it.
    for (let i = 0; i < 2; i++) void this.sound('15_282_RenLei');
    await this.wait(1.1);
    this.gNa('talkNode_3', false);
  }
}

register({ Level_15_282 });
