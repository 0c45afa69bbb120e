import { register } from '#engine';
import { EVENT_NAME_ENUM } from '#script/base/EnumIndex';
import { EventManager } from '#script/manager/EventManager';
import { RuleScript, type Rule } from './script/RuleScript';

/** After a revive the countdown begins anew. */
export class Level_15_249 extends RuleScript {
  protected readonly rules: readonly Rule<this>[] = [
    {
      is: 'reviveGame',
      do: () => {
        EventManager.ins.emit(EVENT_NAME_ENUM.START_TIME);
        this.touches(true);
      },
    },
  ];
}
register({ Level_15_249 });
