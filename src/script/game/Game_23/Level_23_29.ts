import { register } from '#engine';
import type { DuelRules } from '../duel/DuelRules';
import { Level_23_Base } from './Level_23_Base';

/** Words decide how it is lost. In the last round a phone can be answered, and nothing else helps. */
export class Level_23_29 extends Level_23_Base {
  protected readonly rules: DuelRules = {
    opensAfter: 0.5,
    skips: true,
    raisesBar: true,
    endsOpening: true,
    clipsByText: true,
    fairRounds: [7],
    npc: { talks: 'daiji_sh', rests: 'daiji' },
    hero: { talks: 'daiji_sh', rests: 'daiji' },
    pause: { right: 1, wrong: 0.2 },
    heard: [{ round: 7, frees: ['手机'] }],
    reply: [{ hide: ['npcTalk'] }],
    rest: [{ plays: { mainSpine: 'daiji', npcSpine: 'daiji' } }],
    revive: [],
    words: [this.hidesReplies],
  };

  protected override wonList(suffix = '.2'): string {
    return suffix === '.2' ? 'overGame1' : 'overGame2';
  }

  protected override lostList(suffix?: string): string {
    return this.wonList(suffix);
  }
}

register({ Level_23_29 });
