/*
 * Differs from moneyDui_24 only in the word that takes a bill.
 */
import { register } from '#engine';
import { moneyDui_24 } from './moneyDui_24';

export class moneyDui_25 extends moneyDui_24 {
  protected override readonly takeWord: string = 'threeMoney';
}

register({ moneyDui_25 });
