import { register } from '#engine';
import type { DuelRules } from '../duel/DuelRules';
import { DateDuel, sheSays } from './DateDuel';

/** A date with presents: a kiss for the right one; after a wrong one she walks off. */
export class Level_24_4 extends DateDuel {
  protected readonly rules: DuelRules = {
    pause: { right: 2.6, wrong: 3 },
    asksAtOnce: true,
    right: [
      { sounds: { xuandui: 1 }, plays: { npcSpine: 'kaixin' } },
      ...sheSays('还是你懂我！', '戒指哪有它香！', '剥了皮就能吃！', '睡醒就是早饭！', '一辈子涮不够！'),
      {
        afterLine: 0,
        hide: ['npcTalk'],
        show: ['心'],
        sounds: { 亲: 1 },
        plays: { mainSpine: 'qinqin', npcSpine: 'haixiu' },
      },
    ],
    wrong: [
      { plays: { npcSpine: 'shengqi' } },
      ...sheSays('哼，这能吃吗？', '又咬不动！', '不能吃？不要！', '那我半夜饿了呢？', '一辈子饿着？'),
      {
        afterLine: 0,
        hide: ['npcTalk'],
        plays: { npcSpine: 'zou', mainSpine: 'ku' },
        slides: { npcSpine: { x: -620, seconds: 1 } },
      },
    ],
    rest: [
      {
        hide: ['心', 'liwu'],
        plays: { mainSpine: 'daiji', npcSpine: 'daiji' },
        slides: { npcSpine: { x: -185, seconds: 0.4 } },
      },
    ],
    revive: [],
  };
}

register({ Level_24_4 });
