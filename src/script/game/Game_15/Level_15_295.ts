import { register, type Node } from '#engine';
import { PickSeated } from '../schemes/PickSeated';
import { opposite, type Pick } from '../schemes/PickSide';

/** On the bus one of each two old people is fitter than everybody else: the seat belongs to the other one. */
export class Level_15_295 extends PickSeated {
  protected override readonly clearsUp = 'all';
  protected override readonly hasMarkSound = false;
  protected override readonly idle = '1_idle';
  protected override readonly appear = true;

  /** Those who are asked never move; others walk for them. */
  protected override get seats(): readonly [Node, Node] {
    return [this.LeftNode!, this.RightNode!];
  }

  protected override get walkers(): readonly [Node, Node] {
    return [this.gN('RenWu_Left')!, this.gN('RenWu_Right')!];
  }

  protected override async react({ side, isRight, picked, other }: Pick): Promise<void> {
    this.animate('1_idle_say', picked);
    if (!isRight) {
      this.animate('1_idle', other);
      this.sayOn(side, '这咋好意思呢~', '15_295_CuoWu');
      await this.wait(1.1);
      return;
    }
    this.sayOn(side, '真是太感谢了！', '15_295_ZhengQue');
    await this.wait(1.3);
    picked.opacity = 0;
    this.GuanMen(true);
    this.animate('13_xizhuang_say', other);
    this.sayOn(opposite(side), '看来被你发现了，可别告诉我家孩子~', '15_295_ZhengQue_2');
    await this.wait(3.1);
  }

  /** Whoever needs the seat has sat down while the other one was still talking. */
  protected override async leave({ isRight, side }: Pick): Promise<void> {
    if (!isRight) this.GuanMen(false);
    await this.change(side);
  }

  protected override unmask(figure: Node): void {
    this.animate('zhan_idle', figure);
  }

  protected override misjudge(figure: Node): void {
    this.animate('zhan_idle2', figure);
  }
}

register({ Level_15_295 });
