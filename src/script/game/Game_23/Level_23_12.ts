/*
 * Describes a duel among three as data. A right reply plays one lightning with the rival's
 * 'leiji', a wrong one plays the other with the opponent's 'dian', and a later step in each calms
 * both figures again.
 */
import { register, type Armature, type Skeleton } from '#engine';
import { GAME_STATE_ENUM, type DuelRules } from '../duel/DuelRules';
import { Level_23_Base } from './Level_23_Base';

/**
 * The states in which the shock after a wrong reply is cleared away.
 */
const { RUNNING, WIN } = GAME_STATE_ENUM;

/** A rival stands by: right replies strike him, wrong ones amuse him. The hero turns to whom he answers. */
export class Level_23_12 extends Level_23_Base {
  lightSkeNpc: Armature | null = null;
  lightSkeMain: Armature | null = null;
  npc2Spine: Skeleton | null = null;

  /**
   * The turn to -1 on a reply is undone by the next line, which sets 1 again. After a wrong reply
   * that loses the duel the last step is left out, so lightSkeNpc stays shown until the rest step
   * hides it.
   */
  protected readonly rules: DuelRules = {
    pause: 2,
    line: [{ faces: { mainSpine: 1 }, plays: { mainSpine: 'daiji' } }],
    reply: [{ faces: { mainSpine: -1 } }],
    right: [
      {
        sounds: { xuandui: 1, 电击: 1, 笑: 1 },
        show: ['lightSkeMain'],
        plays: { lightSkeMain: { once: 'newAnimation' }, npcSpine: 'xiao', mainSpine: 'daiji', npc2Spine: 'leiji' },
      },
      { after: 1, hide: ['lightSkeMain'], plays: { npcSpine: 'daiji', npc2Spine: 'daiji' } },
    ],
    wrong: [
      {
        sounds: { 电击: 1, 笑: 1 },
        show: ['lightSkeNpc'],
        plays: { lightSkeNpc: { once: 'newAnimation' }, mainSpine: 'daiji', npc2Spine: 'xiao', npcSpine: 'dian' },
      },
      // A lost duel ends with the shock.
      { after: 1, when: [RUNNING, WIN], hide: ['lightSkeNpc'], plays: { npcSpine: 'daiji', npc2Spine: 'daiji' } },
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

register({ Level_23_12 });
