import { register } from '#engine';
import { RuleScript, type Rule } from '../script/RuleScript';

const CHORES = Array.from({ length: 11 }, (_, i) => String(i + 1));

/** One works in the field and one in the office, until they change places. */
export class Level_15_145 extends RuleScript {
  protected readonly rules: readonly Rule<this>[] = [
    { on: 'updateGame', do: (script) => script.count() },
    {
      on: 'updateGame',
      if: { has: ['1', '2', '3', '4', '5'], lacks: ['6'] },
      look: { show: ['长按麦田'] },
      do: (script) => script.touches(true),
    },
    { on: 'updateGame', do: (script) => script.serveOffice() },
    { on: '交换人物', do: (script) => script.judge() },
  ];

  private count(): void {
    const left = CHORES.filter((chore) => this.level.isHaveNoStates(chore)).length;
    this.item('剩几件')?.setLabString(left > 0 ? `还剩${left}件活` : '都忙完啦！');
  }

  private serveOffice(): void {
    const { level } = this;
    const isDone = level.isHaveStates(['7', '8', '9', '10', '11']) && level.isHaveNoStates(['12']);
    if (isDone) this.run('同事使唤');
    else this.touches(true);
  }
}
register({ Level_15_145 });
