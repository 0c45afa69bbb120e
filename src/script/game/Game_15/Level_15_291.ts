/*
 * Answers each pick with an animation on the chosen seat, a spoken line and a pause, chosen by
 * whether the pick was right and by its id.
 */
import { register, type Node } from '#engine';
import { PickSeated } from '../schemes/PickSeated';
import type { Pick } from '../schemes/PickSide';

/** A boss locks up whoever only pretends to work. */
export class Level_15_291 extends PickSeated {
  protected override readonly clearsUp = ['3', '5', '6'];
  protected override readonly hasMarkSound = false;

  protected override async react({ id, side, isRight }: Pick): Promise<void> {
    this.animate(isRight ? 'xiaoxiangfeng_sh' : 'daiji_sh', this.seatOn(side));
    if (!isRight) {
      this.sayOn(side, '老板，你关错人了啊！', '15_291_CuoWu');
      // The promise settles only after this pause, and each line has its own: 1.8, 2.3 or 2.5
      // seconds.
      await this.wait(1.8);
    } else if (id === '7') {
      this.sayOn(side, '刚出公司门，还是被抓回来了~', '15_291_ZhuaHui');
      await this.wait(2.3);
    } else {
      this.sayOn(side, '我那么精湛的演技，还是被发现了~', '15_291_YanJi');
      await this.wait(2.5);
    }
  }

  protected override unmask(figure: Node): void {
    this.animate('zhan_haokan', figure);
  }
}

register({ Level_15_291 });
