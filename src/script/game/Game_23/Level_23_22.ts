import { register } from '#engine';
import type { DuelRules } from '../duel/DuelRules';
import { DeadlineDuel } from './DeadlineDuel';
import { story } from './story';

/** A night with a ghost. What the hero thinks is heard once; what he has in his pocket saves him. */
export class Level_23_22 extends DeadlineDuel {
  protected readonly rules: DuelRules = {
    ...story,
    won: 'overGame',
    pause: { right: 1, wrong: 0.2 },
    line: [{ round: 7, runs: ['掏口袋'] }],
    asking: [{ round: 0, runs: ['内心话'] }],
    right: [{ plays: { mainSpine: 'daiji', npcSpine: 'xiao' } }],
    wrong: [{ plays: { mainSpine: 'daiji', npcSpine: 'shengqi' } }],
    rest: [{ show: ['mainSpine'] }],
    revive: [{ hide: ['新娘突脸', '上滑口袋'] }],
    words: this.deeds,
  };
}

register({ Level_23_22 });
