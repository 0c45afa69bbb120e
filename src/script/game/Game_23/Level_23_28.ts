/*
 * Sets up a duel of shocks as cues over the shared story rules, with one message that plays the
 * right reply's cues without any reply.
 */
import { register } from '#engine';
import type { DuelRules } from '../duel/DuelRules';
import { Level_23_Base } from './Level_23_Base';
import { story } from './story';

/** A duel of electric shocks. In the middle of it a covered photo comes to light. */
export class Level_23_28 extends Level_23_Base {
  /**
   * The photo is uncovered when round 5 is asked, so a revival in that round covers it again. A
   * wrong reply leaves the hero in ku, which the revival ends.
   */
  protected readonly rules: DuelRules = {
    ...story,
    keepsHearts: true,
    holds: 'reply',
    pause: { right: 2, wrong: 1.2 },
    npc: { talks: 'shuohua_2', rests: 'daiji' },
    hero: { talks: 'shuohua', rests: 'daiji' },
    asking: [{ round: 5, hide: ['照片遮挡'], show: ['nv'] }],
    right: [
      { sounds: { 电击: 1 }, plays: { npcSpine: 'dian' } },
      { after: 1.08, plays: { npcSpine: 'daiji' } },
    ],
    wrong: [
      { sounds: { 电击: 1 }, plays: { mainSpine: 'dian' } },
      { after: 1.08, sounds: { 哭泣音效: 1 }, plays: { mainSpine: 'ku' } },
    ],
    revive: [{ plays: { mainSpine: 'daiji', npcSpine: 'daiji' } }, { round: 5, show: ['照片遮挡'], hide: ['nv'] }],
    words: [
      { is: '完成', do: () => this.rightAnim() },
      this.hidesReplies,
      { is: 'stopTime', do: () => this.stopTime() },
    ],
  };
}

register({ Level_23_28 });
