import { register, Skeleton } from '#engine';
import { RuleScript, type Rule } from '../script/RuleScript';

/** The boss weeps when it comes to paying: for his money, or for joy if he has just got some. */
export class Level_15_43 extends RuleScript {
  protected readonly rules: readonly Rule[] = [
    {
      on: '花钱判断',
      do: () => void this.gN('老板')?.getComponent(Skeleton)?.play(this.has('老板收钱') ? 'x_ku' : 'p_ku', false),
    },
  ];
}
register({ Level_15_43 });
