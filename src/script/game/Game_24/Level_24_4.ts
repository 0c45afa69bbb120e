import { register } from '#engine';
import type { DuelRules } from '../duel/DuelRules';
import { DateDuel } from './DateDuel';

/** A date with presents: a kiss for the right one; after a wrong one she walks off. */
export class Level_24_4 extends DateDuel {
  protected readonly rules: DuelRules = {
    pause: { right: 2.6, wrong: 3 },
    asksAtOnce: true,
    right: [
      { sounds: { xuandui: 1 }, plays: { npcSpine: 'kaixin' }, says: { bubble: 'npcTalk', text: '还是你懂我！' } },
      {
        afterLine: 0,
        hides: ['npcTalk'],
        shows: ['心'],
        sounds: { 亲: 1 },
        plays: { mainSpine: 'qinqin', npcSpine: 'haixiu' },
      },
    ],
    wrong: [
      { plays: { npcSpine: 'shengqi' }, says: { bubble: 'npcTalk', text: '哼，不跟你逛了！' } },
      {
        afterLine: 0,
        hides: ['npcTalk'],
        plays: { npcSpine: 'zou', mainSpine: 'ku' },
        slides: { npcSpine: { x: -620, seconds: 1 } },
      },
    ],
    rest: [
      {
        hides: ['心', 'liwu'],
        plays: { mainSpine: 'daiji', npcSpine: 'daiji' },
        slides: { npcSpine: { x: -185, seconds: 0.4 } },
      },
    ],
    revive: [],
  };
}

register({ Level_24_4 });
