import { register } from '#engine';
import type { DuelRules } from '../duel/DuelRules';
import { DeadlineDuel } from './DeadlineDuel';
import { story } from './story';

/** Two on a date, drawn by one skeleton: what pleases her gives both a shock. In the end a hand must be taken. */
export class Level_23_26 extends DeadlineDuel {
  protected readonly rules: DuelRules = {
    ...story,
    holds: 'reply',
    won: 'overGame',
    npc: {},
    hero: { talks: 'erren_nvsh', rests: 'erren_daiji' },
    pause: { right: 1.5, wrong: 0.7 },
    line: [
      { plays: { mainSpine: 'erren_nansh' } },
      { round: 0, show: ['ai'], slides: { ai: { opacity: 255, seconds: 0.35 } } },
    ],
    heard: [{ round: 7, show: ['ShouBu'] }],
    asking: [{ plays: { mainSpine: 'erren_daiji' } }],
    reply: [{ round: 1, hide: ['ai'] }],
    right: [
      { sounds: { '23_26_Dian': 1 }, plays: { mainSpine: 'erren_dian' } },
      { after: 1.08, plays: { mainSpine: 'erren_daiji' } },
    ],
    revive: [
      { plays: { mainSpine: 'erren_daiji' }, faces: { mainSpine: 1 }, place: { mainSpine: { x: 27.765, y: -707.006 } } },
      { round: 1, show: ['ai'] },
    ],
    words: [...this.deeds, { is: 'stopTime', do: () => this.stopTime() }],
  };
}

register({ Level_23_26 });
