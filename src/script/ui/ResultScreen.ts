import { BUNDLE_TYPE_ENUM } from '../base/EnumIndex';
import { isSwitchOn } from '../common/switches';
import { AudioManager } from '../manager/AudioManager';
import { Screen } from './Screen';

/** How a level ended. */
export abstract class ResultScreen extends Screen {
  protected playResult(clip: string): void {
    AudioManager.stopAllAudio();
    void AudioManager.playAudio(clip, 1, BUNDLE_TYPE_ENUM.GAME);
  }

  /** While levels replay by themselves the buttons do nothing. */
  protected unlessReplaying(act: () => void): void {
    if (isSwitchOn('isWinReGameBtn')) return;
    AudioManager.playClick();
    act();
  }
}
