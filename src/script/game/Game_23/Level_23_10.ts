/*
 * Describes a duel wholly as data: the rules say what is shown, played and hidden after a right or
 * a wrong reply, and the base class carries them out. One lightning node serves both outcomes.
 */
import { register, type Armature } from '#engine';
import type { DuelRules } from '../duel/DuelRules';
import { Level_23_Base } from './Level_23_Base';

/** One lightning for both: it goes over whoever has lost the round. */
export class Level_23_10 extends Level_23_Base {
  lightSkeMain: Armature | null = null;

  /**
   * Both outcomes place the lightning before it plays, at x -325 when right and 290 when wrong;
   * without that it would stand where the last round left it. Each has a later step that hides it.
   */
  protected readonly rules: DuelRules = {
    pause: 2,
    asksAtOnce: true,
    line: [{ plays: { mainSpine: 'daiji' } }],
    right: [
      {
        sounds: { xuandui: 1, 电击: 1 },
        show: ['lightSkeMain'],
        place: { lightSkeMain: { x: -325, y: 320 } },
        plays: { lightSkeMain: 'newAnimation', npcSpine: 'leipi', mainSpine: { loop: 'yinyang', speed: 3 } },
      },
      { after: 2, hide: ['lightSkeMain'], plays: { mainSpine: 'daiji', npcSpine: { then: 'daiji' } } },
    ],
    wrong: [
      {
        sounds: { 电击: 1 },
        show: ['lightSkeMain'],
        place: { lightSkeMain: { x: 290, y: 320 } },
        plays: { lightSkeMain: 'newAnimation', mainSpine: 'leipi', npcSpine: 'xiao' },
      },
      { after: 1, hide: ['lightSkeMain'], plays: { mainSpine: 'daiji', npcSpine: { then: 'daiji' } } },
    ],
    rest: [{ hide: ['lightSkeMain'], show: ['mainSpine'], idles: { mainSpine: 'daiji', npcSpine: 'daiji' } }],
  };
}

register({ Level_23_10 });
