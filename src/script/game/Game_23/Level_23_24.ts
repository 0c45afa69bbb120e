import { register } from '#engine';
import type { DuelRules } from '../duel/DuelRules';
import { DeadlineDuel } from './DeadlineDuel';
import { story } from './story';

/** Whoever loses after so many rounds is frightened in another way. */
const FRIGHTS = [2, 3, 5];

/** A voice has led the hero to a ghost, and only music leads him out. */
export class Level_23_24 extends DeadlineDuel {
  protected readonly rules: DuelRules = {
    ...story,
    holds: 'reply',
    won: 'overGame',
    npc: {},
    hero: { talks: 'daiji_sh', rests: 'daiji' },
    pause: { right: 1, wrong: 0.2 },
    line: [{ round: 0, show: ['ai'], slides: { ai: { opacity: 255, seconds: 0.35 } } }],
    heard: [{ round: 8, show: ['YinXiang'] }],
    reply: [{ round: 0, hide: ['ai'] }],
    revive: [{ hide: ['失败突脸背景图', 'YinXiang'], plays: { mainSpine: 'daiji' } }],
    words: this.deeds,
  };

  protected override lostList(): string {
    return FRIGHTS.includes(this.levelPre.progress) ? 'overGame2' : 'overGame';
  }
}

register({ Level_23_24 });
