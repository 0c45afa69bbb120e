import { register, type Armature } from '#engine';
import type { DuelRules } from '../duel/DuelRules';
import { Level_23_Base } from './Level_23_Base';

/** The opponent begins each line, and the hero ends it. */
export class Level_23_5 extends Level_23_Base {
  lightSke: Armature | null = null;

  protected readonly rules: DuelRules = {
    asksAtOnce: true,
    pause: { right: 1.2, wrong: 3.4 },
    right: [{ sounds: { xuandui: 1, 笑: 1 }, plays: { mainSpine: 'deyi', npcSpine: { once: 'zan', then: 'daiji' } } }],
    wrong: [
      {
        sounds: { 电击: 1 },
        plays: { lightSke: { once: 'newAnimation' }, mainSpine: { once: 'dianji' }, npcSpine: 'xiao' },
      },
      {
        after: 1.15,
        sounds: { 哭: 1 },
        hide: ['lightSke'],
        plays: { mainSpine: 'yun', npcSpine: 'shuohua' },
        says: { bubble: 'npcTalk', text: '要没听过的，还得押韵！' },
      },
    ],
    rest: [{ hide: ['lightSke'], plays: { mainSpine: 'daiji', npcSpine: 'daiji' } }],
  };
}

register({ Level_23_5 });
