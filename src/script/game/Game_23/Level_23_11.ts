/*
 * Describes a duel as data in which right replies set off two lightnings and wrong ones a single
 * other one. The steps in the rules show, play and later hide them, while isHelped narrows when a
 * reply counts as right regardless.
 */
import { register, type Armature, type Skeleton } from '#engine';
import type { DuelRules } from '../duel/DuelRules';
import { Level_23_Base } from './Level_23_Base';

/** A father listens in, and right replies strike him as well as the opponent. */
export class Level_23_11 extends Level_23_Base {
  /**
   * Belongs to wrong replies; the next two strike together on right ones.
   */
  lightSkeMain1: Armature | null = null;
  lightSkeMain2: Armature | null = null;
  lightSkeMain3: Armature | null = null;
  babaSpine: Skeleton | null = null;

  /**
   * The father returns to 'daiji' only in the second step of a right reply, as the rest step does
   * not name him.
   */
  protected readonly rules: DuelRules = {
    pause: 2,
    asksAtOnce: true,
    hero: { talks: { loop: 'yinyang', speed: 2 } },
    line: [{ plays: { mainSpine: 'daiji' } }],
    right: [
      {
        sounds: { xuandui: 1, 电击: 1 },
        show: ['lightSkeMain2', 'lightSkeMain3'],
        plays: { lightSkeMain2: 'newAnimation', lightSkeMain3: 'newAnimation', npcSpine: 'dian', babaSpine: 'dian' },
      },
      {
        after: 2,
        hide: ['lightSkeMain2', 'lightSkeMain3'],
        plays: { mainSpine: 'daiji', npcSpine: { then: 'daiji' }, babaSpine: { then: 'daiji' } },
      },
    ],
    wrong: [
      {
        sounds: { 电击: 1 },
        show: ['lightSkeMain1'],
        plays: { lightSkeMain1: 'newAnimation', mainSpine: 'leipi', npcSpine: 'xiao' },
      },
      { after: 1, hide: ['lightSkeMain1'], plays: { mainSpine: 'daiji', npcSpine: { then: 'daiji' } } },
    ],
    rest: [
      {
        hide: ['lightSkeMain1', 'lightSkeMain2', 'lightSkeMain3'],
        show: ['mainSpine'],
        idles: { mainSpine: 'daiji', npcSpine: 'daiji' },
      },
    ],
  };

  /** Only the game's own replies are always right here. */
  protected override isHelped(): boolean {
    // The same flag makes LevelPre_23 pick at random after 3 seconds, so that pick need not hit
    // the right option.
    return this.autoAnswer;
  }
}

register({ Level_23_11 });
