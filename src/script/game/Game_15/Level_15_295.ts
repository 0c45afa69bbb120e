import { register, type Node } from '#engine';
import { PickSeated } from '../schemes/PickSeated';
import { opposite, type Pick } from '../schemes/PickSide';

/** What the fit one says when he is found out, by question. */
export const CONFESSIONS: Readonly<Record<string, string>> = {
  1: '看来被你发现了，可别告诉我家孩子~',
  2: '行，我站着，当练功！',
  3: '那我先跑去买鸡蛋！',
  4: '好吧，我站着长肌肉。',
  5: '那我再耍一套！',
  6: '正好，再走一万步！',
  7: '不坐了，接着攀岩！',
  8: '奖牌还我，别声张…',
};

/** On the bus one of each two old people is fitter than everybody else: the seat belongs to the other one. */
export class Level_15_295 extends PickSeated {
  protected override readonly clearsUp = ['1', '2', '3', '4', '5', '6', '7', '8'];
  protected override readonly hasMarkSound = false;
  protected override readonly idle = '1_idle';

  /** Those who are asked never move; others walk for them. */
  protected override get seats(): readonly [Node, Node] {
    return [this.LeftNode!, this.RightNode!];
  }

  protected override get walkers(): readonly [Node, Node] {
    return [this.gN('RenWu_Left')!, this.gN('RenWu_Right')!];
  }

  protected override async react({ id, side, isRight, picked, other }: Pick): Promise<void> {
    this.animate('1_idle_say', picked);
    if (!isRight) {
      this.animate('1_idle', other);
      this.sayOn(side, '这咋好意思呢~', '15_295_CuoWu');
      await this.wait(1.1);
      return;
    }
    this.sayOn(side, '真是太感谢了！', '15_295_ZhengQue');
    await this.wait(1.3);
    this.animate('13_xizhuang_say', other);
    const confession = CONFESSIONS[id]!;
    this.sayOn(opposite(side), confession, confession);
    await this.wait(id === '1' ? 3.1 : 2.2);
  }

  /** Whoever needs the seat is glad of it; the others sit there like everybody. */
  protected override unmask(figure: Node): void {
    this.animate('zhan_idle', figure);
  }
}

register({ Level_15_295 });
