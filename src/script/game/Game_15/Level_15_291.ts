import { register, type Node } from '#engine';
import { PickSeated } from '../schemes/PickSeated';
import type { Pick } from '../schemes/PickSide';

/** A boss locks up whoever only pretends to work. */
export class Level_15_291 extends PickSeated {
  protected override readonly clearsUp = ['3', '5', '6'];
  protected override readonly hasMarkSound = false;
  protected override readonly pardon = '冤枉';

  protected override async react({ id, side, isRight }: Pick): Promise<void> {
    if (isRight) this.run(`抓到_${id}`);
    else {
      this.animate('daiji_sh', this.seatOn(side));
      this.sayOn(side, '老板，你关错人了啊！', '15_291_CuoWu');
    }
    await this.wait(2);
  }

  protected override unmask(figure: Node): void {
    this.animate('zhan_haokan', figure);
  }
}

register({ Level_15_291 });
