/*
 * Hands a revive to the inherited goOn, keeps the inherited remembering rule, and lets kuaimen
 * play its sound from the game bundle without waiting for it to finish.
 */
import { register } from '#engine';
import { BUNDLE_TYPE_ENUM } from '#script/base/EnumIndex';
import { AudioManager } from '#script/manager/AudioManager';
import { RestoreScript } from '../schemes/RestoreScript';
import type { Rule } from '../script/RuleScript';

/** A photograph for which everybody must look his best. */
export class Level_15_241 extends RestoreScript {
  protected readonly rules: readonly Rule[] = [
    { is: 'reviveGame', do: () => this.goOn() },
    this.remembering,
    { on: 'kuaimen', do: () => void AudioManager.playAudio('快门声', 1, BUNDLE_TYPE_ENUM.GAME) },
  ];
}
register({ Level_15_241 });
