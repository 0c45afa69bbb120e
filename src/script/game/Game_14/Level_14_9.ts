import { register } from '#engine';
import { RuleScript, type Rule } from '../script/RuleScript';
import type { LevelPre_14 } from './LevelPre_14';

const DISH = ['1', '2', '3', '4', '5', '6', '7', '8', '9', '10'];

/** A dish for a photograph: what was put in too early, or does not belong there, comes back. */
export class Level_14_9 extends RuleScript<LevelPre_14> {
  protected readonly rules: readonly Rule[] = [
    {
      is: 'reviveGame',
      look: {
        hide: ['开场底图'],
        removes: ['-11', '-12', '-13', '14'],
        also: [
          { if: () => !this.has(...DISH, '11'), runs: ['pop12', 'pop13', 'pop14'] },
          { if: () => this.has('11') && !this.has(...DISH), runs: ['pop11'] },
        ],
      },
      do: () => this.touches(true),
    },
  ];
}
register({ Level_14_9 });
