import { register } from '#engine';
import { BUNDLE_TYPE_ENUM, EVENT_NAME_ENUM } from '../base/EnumIndex';
import { offerVideo } from '../common/offer';
import { LevelBase } from '../game/LevelBase';
import { AudioManager } from '../manager/AudioManager';
import { EventManager } from '../manager/EventManager';
import { UIManager } from '../manager/UIManager';
import { ResultScreen } from './ResultScreen';

/** A lost level can go on, for a video. */
export class ReviveUI extends ResultScreen {
  override onLoad(): void {
    this.playResult('shibai');
  }

  clickBtnRevive(): void {
    AudioManager.playClick();
    offerVideo({
      label: '复活',
      reward: () => {
        this.close();
        LevelBase.current()?.revive(this.node);
      },
    });
  }

  clickBtnOver(): void {
    AudioManager.playClick();
    this.close();
    EventManager.ins.emit(EVENT_NAME_ENUM.STOP_TIME);
    UIManager.ins.showPop('OverUI', BUNDLE_TYPE_ENUM.GAME);
  }
}

register({ ReviveUI });
