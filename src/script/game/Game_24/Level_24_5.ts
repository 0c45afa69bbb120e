import { register } from '#engine';
import type { DuelRules } from '../duel/DuelRules';
import { DateDuel, sheSays } from './DateDuel';

/** How slow the great moment is. */
const SLOW = 0.43;

/** An outing with photos: what works is a leap in slow motion. */
export class Level_24_5 extends DateDuel {
  protected readonly rules: DuelRules = {
    pause: { right: 2.8, wrong: 3 },
    asksAtOnce: true,
    right: [
      { sounds: { xuandui: 1 }, says: { bubble: 'mainTalk', text: '三、二、一，跳！' } },
      {
        afterLine: 0,
        hide: ['mainTalk'],
        sounds: { 啊: 1 },
        plays: { npcSpine: { loop: 'chenggong', speed: SLOW }, mainSpine: { loop: 'paizhao', speed: SLOW } },
      },
      { after: 0.72, show: ['A'], sounds: { 咔嚓: 1 } },
      { after: 0.42, hide: ['A'], plays: { mainSpine: 'daiji', npcSpine: 'kaixin' } },
    ],
    wrong: [
      { plays: { npcSpine: 'shengqi' } },
      ...sheSays('人更多了！', '我成土豆了！', '我的发型呢？！', '这叫自然？！', '你太经意了！'),
      { afterLine: 0, hide: ['npcTalk'], says: { bubble: 'mainTalk', text: '我错了！' } },
      {
        afterLine: 0,
        hide: ['mainTalk'],
        plays: { npcSpine: 'zou', mainSpine: 'ku' },
        slides: { npcSpine: { x: -620, seconds: 0.8 } },
      },
    ],
    rest: [
      {
        hide: ['liwu'],
        plays: { mainSpine: 'daiji', npcSpine: 'daiji' },
        slides: { npcSpine: { x: -185, seconds: 0.4 } },
      },
    ],
    revive: [],
  };
}

register({ Level_24_5 });
