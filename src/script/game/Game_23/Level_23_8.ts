/*
 * Describes a duel by cues, some of which depend on whether the duel is still running or already
 * won after the reply.
 */
import { register, type Armature } from '#engine';
import { GAME_STATE_ENUM, type DuelRules } from '../duel/DuelRules';
import { Level_23_Base } from './Level_23_Base';

const { RUNNING, WIN } = GAME_STATE_ENUM;

/** The opponent backs off from right replies, for good when the duel is won, and dances after wrong ones. */
export class Level_23_8 extends Level_23_Base {
  lightSkeMain: Armature | null = null;

  /**
   * After a right reply npcSpine returns to daiji only while the duel runs; once it is won that
   * step is passed over and tui stays the last pose. A wrong reply can also close a won duel, so
   * its WIN step plays wu and then tui.
   */
  protected readonly rules: DuelRules = {
    pause: 2,
    line: [{ plays: { mainSpine: 'ting' } }],
    right: [
      { sounds: { xuandui: 1, 笑: 1 }, plays: { mainSpine: 'xiao', npcSpine: { once: 'tui' } } },
      { when: [RUNNING], plays: { npcSpine: { then: 'daiji' } } },
      { after: 1, plays: { mainSpine: 'ting' } },
    ],
    wrong: [
      {
        sounds: { 电击: 1 },
        show: ['lightSkeMain'],
        plays: { lightSkeMain: { once: 'newAnimation' }, mainSpine: 'dian', npcSpine: { once: 'wu' } },
      },
      { when: [RUNNING], plays: { npcSpine: { then: 'daiji' } } },
      { when: [WIN], plays: { npcSpine: { once: ['wu', 'tui'] } } },
      { after: 1, hide: ['lightSkeMain'], plays: { mainSpine: 'ting' } },
    ],
    rest: [{ hide: ['lightSkeMain'], show: ['mainSpine'], idles: { mainSpine: 'ting', npcSpine: 'daiji' } }],
  };
}

register({ Level_23_8 });
