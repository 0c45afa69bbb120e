import { register, type Armature, type Node, type Skeleton } from '#engine';
import { GAME_STATE_ENUM, type Cue, type DuelRules } from '../duel/DuelRules';
import { Level_23_Base } from './Level_23_Base';

/** The parents turn to each other once they have heard him, and back while the duel goes on. */
const backToHim: Cue = {
  when: [GAME_STATE_ENUM.RUNNING],
  hide: ['lightSke'],
  plays: { npcSpine: 'daiji', npc2Spine: 'daiji' },
  turns: ['mainSpine', 'npcSpine', 'npc2Spine'],
};

/** The opponent is the father. After each reply one of the parents comments on it. */
export class Level_23_9 extends Level_23_Base {
  lightSke: Armature | null = null;
  npc2Talk: Node | null = null;
  npc2Spine: Skeleton | null = null;

  protected readonly rules: DuelRules = {
    pause: { right: 2, wrong: 2.5 },
    asking: [{ turns: ['mainSpine'] }],
    right: [
      {
        sounds: { xuandui: 1 },
        turns: ['npcSpine', 'npc2Spine'],
        plays: { mainSpine: 'daiji', npcSpine: 'xiao', npc2Spine: 'shuohua' },
        says: { bubble: 'npc2Talk', text: '真的假的？', clip: '妈妈' },
      },
      { afterLine: 0.5, hide: ['npc2Talk'] },
      backToHim,
    ],
    wrong: [
      {
        sounds: { 电击: 0.5 },
        show: ['lightSke'],
        turns: ['npcSpine', 'npc2Spine'],
        plays: { lightSke: { once: 'newAnimation' }, mainSpine: 'daiji', npcSpine: 'dian', npc2Spine: 'shuohua2' },
      },
      { after: 0.5, says: { bubble: 'npcTalk', text: '我谢谢你啊！', clip: '爸爸' } },
      { afterLine: 0.2, hide: ['npcTalk'] },
      backToHim,
    ],
    rest: [{ hide: ['lightSke'], idles: { mainSpine: 'daiji', npcSpine: 'daiji', npc2Spine: 'daiji' } }],
  };
}

register({ Level_23_9 });
