import { register } from '#engine';
import type { DuelRules } from '../duel/DuelRules';
import { PairDuel } from './PairDuel';

/** Two want the hero, and only somebody else in his place saves him. */
export class Level_23_19 extends PairDuel {
  protected readonly rules: DuelRules = {
    skips: true,
    clipsByText: true,
    holds: 'round',
    money: 'never',
    pause: 2,
    won: 'overGame3',
    lost: 'overGame3',
    line: [{ round: 3, runs: ['替身'] }],
    right: [{ sounds: { xuandui: 1 }, plays: { mainSpine: 'daiji', npcSpine: 'xiao', npcSpine2: 'xiao' } }],
    wrong: [{ plays: { mainSpine: 'ku', npcSpine: 'cuo', npcSpine2: 'cuo' } }],
    rest: [{ plays: { mainSpine: 'daiji', npcSpine: 'daiji', npcSpine2: 'daiji' } }],
    revive: [],
    lostBy: { '.2': 'overGame1', '.3': 'overGame2' },
    words: [{ is: 'huanren', do: () => this.end('winGame', true) }],
  };
}

register({ Level_23_19 });
