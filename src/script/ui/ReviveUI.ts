/*
 * Stands between losing and the result: a video revives the level, declining opens OverUI. The
 * music is silent from onLoad until the reward or the screen's destruction.
 */
import { register } from '#engine';
import { BUNDLE_TYPE_ENUM, EVENT_NAME_ENUM } from '../base/EnumIndex';
import { silence } from '../common/music';
import { offerVideo } from '../common/offer';
import { LevelBase } from '../game/LevelBase';
import { AudioManager } from '../manager/AudioManager';
import { EventManager } from '../manager/EventManager';
import { UIManager } from '../manager/UIManager';
import { Screen } from './Screen';

/** A lost level can go on, for a video. */
export class ReviveUI extends Screen {
  private playMusic = () => {};

  override onLoad(): void {
    // Before the losing clip starts, or that clip would be stopped with the rest.
    AudioManager.stopSounds();
    this.playMusic = silence.take();
    void AudioManager.playAudio('shibai', 1, BUNDLE_TYPE_ENUM.GAME);
  }

  override onDestroy(): void {
    super.onDestroy();
    // Covers every way out, including those without a reward. After a revival it is the second
    // call.
    this.playMusic();
  }

  clickBtnRevive(): void {
    AudioManager.playClick();
    offerVideo({
      label: '复活',
      reward: () => {
        this.close();
        this.playMusic();
        // The node goes along although close has already been called on it.
        LevelBase.current()?.revive(this.node);
      },
    });
  }

  clickBtnOver(): void {
    AudioManager.playClick();
    this.close();
    AudioManager.stopBG();
    EventManager.ins.emit(EVENT_NAME_ENUM.STOP_TIME);
    void UIManager.ins.showSurely('OverUI');
  }
}

register({ ReviveUI });
