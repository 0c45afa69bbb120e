/*
 * Describes a duel of three figures wholly by cues: each reply sets them moving together, and a
 * second later they are brought back to daiji.
 */
import { register, type Armature, type Skeleton } from '#engine';
import type { DuelRules } from '../duel/DuelRules';
import { Level_23_Base } from './Level_23_Base';

/** A right reply makes all three laugh; a wrong one strikes both who talk, and the third can't look. */
export class Level_23_7 extends Level_23_Base {
  lightSkeNpc: Armature | null = null;
  lightSkeMain: Armature | null = null;
  npc2Spine: Skeleton | null = null;

  /**
   * The rest list leaves npc2Spine out, because both reply lists bring it back themselves: the
   * right one in its second step, the wrong one through the then of its first. A new pose for it
   * must end in daiji too, or it would be carried into the next round.
   */
  protected readonly rules: DuelRules = {
    pause: 2,
    line: [{ plays: { mainSpine: 'ting' } }],
    right: [
      { sounds: { xuandui: 1, 笑: 1 }, plays: { mainSpine: 'xiao', npcSpine: 'xiao', npc2Spine: 'xiao' } },
      { after: 1, plays: { mainSpine: 'daiji', npcSpine: 'daiji', npc2Spine: 'daiji' } },
    ],
    wrong: [
      {
        sounds: { 电击: 1 },
        show: ['lightSkeNpc', 'lightSkeMain'],
        plays: {
          lightSkeNpc: { once: 'newAnimation' },
          lightSkeMain: { once: 'newAnimation' },
          npc2Spine: { once: 'cuo', then: 'daiji' },
          mainSpine: 'dian',
          npcSpine: 'dian',
        },
      },
      { after: 1, hide: ['lightSkeNpc', 'lightSkeMain'], plays: { mainSpine: 'daiji', npcSpine: 'daiji' } },
    ],
    rest: [
      {
        hide: ['lightSkeNpc', 'lightSkeMain'],
        show: ['mainSpine'],
        idles: { mainSpine: 'daiji', npcSpine: 'daiji' },
      },
    ],
  };
}

register({ Level_23_7 });
