/*
 * A moneyDui_36 pile whose top bill is used up by 'DelMoney'.
 */
import { register } from '#engine';
import { moneyDui_36 } from './moneyDui_36';

export class moneyDui_24 extends moneyDui_36 {
  protected override readonly takeWord: string = 'DelMoney';

  override onDisable(): void {
    this.initAllTouch();
  }
}

register({ moneyDui_24 });
