/*
 * Instead of destroying a used bill, moves it to cunMoney, and fetches the last one there back on
 * 'AddMoney'.
 */
import { register, type Node } from '#engine';
import { Tools } from '#script/common/Tools';
import { moneyDui_24 } from './moneyDui_24';

/** Its bills go to a deposit and come back from there. */
export class moneyDui_196 extends moneyDui_24 {
  cunMoney: Node | null = null;

  override finishTween(payload: unknown): void {
    super.finishTween(payload);
    const bill = this.cunMoney?.children.at(-1);
    if (bill && typeof payload === 'string' && payload.includes('AddMoney')) Tools.setNodeParent(bill, this.node);
  }

  protected override takeBill(): void {
    // Without a deposit the bill stays on the pile.
    if (this.topBill && this.cunMoney) Tools.setNodeParent(this.topBill, this.cunMoney);
  }
}

register({ moneyDui_196 });
