import { register } from '#engine';
import type { DuelRules } from '../duel/DuelRules';
import { Level_23_Base } from './Level_23_Base';

/** In the last round a phone rings, and no words help. */
export class Level_23_29 extends Level_23_Base {
  protected readonly rules: DuelRules = {
    opensAfter: 0.5,
    skips: true,
    endsOpening: true,
    clipsByText: true,
    pause: { right: 1, wrong: 0.2 },
    fairRounds: [7],
    line: [{ round: 7, runs: ['来电'] }],
    right: [{ plays: { mainSpine: 'daiji', npcSpine: 'cuo' } }],
    wrong: [{ plays: { mainSpine: 'daiji', npcSpine: 'xiao' } }],
    rest: [{ plays: { mainSpine: 'daiji', npcSpine: 'daiji' } }],
    revive: [],
  };

  protected override wonList(suffix: string): string {
    return suffix === '.2' ? 'overGame1' : 'overGame2';
  }

  protected override lostList(suffix: string): string {
    return this.wonList(suffix);
  }
}

register({ Level_23_29 });
