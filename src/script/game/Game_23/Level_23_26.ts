import { register } from '#engine';
import { EVENT_NAME_ENUM } from '#script/base/EnumIndex';
import { EventManager } from '#script/manager/EventManager';
import type { DuelRules } from '../duel/DuelRules';
import { DeadlineDuel } from './DeadlineDuel';
import { story } from './story';

/** Two on a date: what pleases her gives both a shock. In the end a hand must be taken. */
export class Level_23_26 extends DeadlineDuel {
  protected readonly rules: DuelRules = {
    ...story,
    holds: 'reply',
    won: 'overGame',
    pause: { right: 1.5, wrong: 0.7 },
    line: [
      { round: 0, runs: ['ai'] },
      { round: 7, show: ['ShouBu'] },
    ],
    reply: [{ round: 1, hide: ['ai'] }],
    right: [
      { sounds: { '23_26_Dian': 1 }, plays: { mainSpine: 'dian', npcSpine: 'dian' } },
      { after: 1.08, plays: { mainSpine: 'daiji', npcSpine: 'daiji' } },
    ],
    wrong: [{ plays: { mainSpine: 'daiji' } }],
    rest: [{ show: ['mainSpine'] }],
    revive: [
      { plays: { mainSpine: 'daiji', npcSpine: 'daiji' }, hide: ['ShouBu'] },
      { round: 1, show: ['ai'] },
    ],
    words: [
      ...this.deeds,
      { is: 'stopTime', do: () => void EventManager.ins.emit(EVENT_NAME_ENUM.STOP_TIME) },
    ],
  };
}

register({ Level_23_26 });
