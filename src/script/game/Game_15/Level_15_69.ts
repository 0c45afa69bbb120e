import { register } from '#engine';
import { RuleScript, type Rule } from '../script/RuleScript';

/** Three treats ruin him, unless a friend pays them all or he knows that it is payday. */
export class Level_15_69 extends RuleScript {
  money = 0;
  broMoney = 0;
  clickDate = false;

  protected override readonly listsRunOn = () => this.level.node;
  protected readonly rules: readonly Rule[] = [
    { is: 'BroUseMoney', do: () => this.pay(true) },
    { is: 'UseMoney', do: () => this.pay(false) },
    { is: 'clickDate', do: () => void (this.clickDate = true) },
  ];

  private pay(isBro: boolean): void {
    this.money += 1;
    if (isBro) this.broMoney += 1;
    this.checkEnd();
  }

  private checkEnd(): void {
    if (this.money < 3 || this.broMoney >= 3 || this.clickDate) return;
    this.stopTime();
    this.lose();
  }
}
register({ Level_15_69 });
