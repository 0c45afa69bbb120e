/*
 * Describes a duel wholly by cues: a right reply moves both figures, and a wrong one swaps the
 * hero for another figure for a second.
 */
import { register, type Armature, type Node } from '#engine';
import type { DuelRules } from '../duel/DuelRules';
import { Level_23_Base } from './Level_23_Base';

/** Right replies hammer a point home. After a wrong one somebody charred stands in the hero's place. */
export class Level_23_6 extends Level_23_Base {
  lightSke: Armature | null = null;
  lightMain: Node | null = null;

  /**
   * The hero is put into daiji while hidden, so she is at rest when shown again. The second wrong
   * step hides only lightMain; lightSke stays until rest, which also restores everything if the
   * steps were cut short.
   */
  protected readonly rules: DuelRules = {
    pause: 2,
    right: [
      { sounds: { xuandui: 1 }, plays: { mainSpine: { loop: 'cuo', then: 'daiji' } } },
      { after: 0.5, sounds: { 锤子: 1, 哭: 1 }, plays: { npcSpine: { once: ['cuo', 'cuo'], then: 'daiji' } } },
    ],
    wrong: [
      {
        sounds: { 电击: 1 },
        plays: { lightSke: { once: 'newAnimation' }, mainSpine: 'daiji' },
        show: ['lightSke', 'lightMain'],
        hide: ['mainSpine'],
      },
      {
        after: 1,
        sounds: { 笑: 1 },
        hide: ['lightMain'],
        show: ['mainSpine'],
        plays: { npcSpine: { loop: 'xiao', seconds: 1.5, then: 'daiji' } },
      },
    ],
    rest: [{ hide: ['lightSke', 'lightMain'], show: ['mainSpine'], idles: { mainSpine: 'daiji', npcSpine: 'daiji' } }],
  };
}

register({ Level_23_6 });
