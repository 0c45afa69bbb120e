import { register, tween, type Node } from '#engine';
import { RuleScript, type Rule } from '../script/RuleScript';

const BILLS = 3;
const APART = 0.2;
/** So many things to put down are worth an account book. */
const ALL = 11;

/** Money goes from the parents to the children, until somebody opens the account book. */
export class Level_15_96 extends RuleScript {
  leftMoney: Node | null = null;
  rightMoney: Node | null = null;
  momMoney: Node | null = null;
  dadMoney: Node | null = null;
  /** The account book. */
  area: Node | null = null;

  protected readonly rules: readonly Rule[] = [
    { is: 'mom2Left', do: () => moneyFly(this.momMoney, this.leftMoney) },
    { is: 'mom2Right', do: () => moneyFly(this.momMoney, this.rightMoney) },
    { is: 'dad2Left', do: () => moneyFly(this.dadMoney, this.leftMoney) },
    { is: 'dad2Right', do: () => moneyFly(this.dadMoney, this.rightMoney) },
    { is: 'record', do: ({ nth }) => void (this.area && nth === ALL && (this.area.active = true)) },
  ];
}

/** The next bills of a pile, one after another, each to its place. */
function moneyFly(pile: Node | null, group: Node | null): void {
  if (!pile || !group) return;
  const bills = pile.children.filter(({ active }) => active).slice(0, BILLS);
  bills.forEach((bill, i) => {
    const place = group.child(`${i + 1}`);
    if (!place) return;
    tween(bill)
      .delay(APART * i)
      .to(0.5, pile.toLocal(place.toWorld()))
      .call(() => {
        bill.active = false;
        place.active = true;
      })
      .start();
  });
}
register({ Level_15_96 });
