/*
 * Stops the level's time and takes its music away while the pause is open. Closing it resumes the
 * time and lets go, which brings the music back; going home or passing the level leaves those
 * steps to other code.
 */
import { register } from '#engine';
import { AdManager } from '../ads/AdManager';
import { EVENT_NAME_ENUM } from '../base/EnumIndex';
import { silence } from '../common/music';
import { AudioManager } from '../manager/AudioManager';
import { EventManager } from '../manager/EventManager';
import { GameManager } from '../manager/GameManager';
import { UIManager } from '../manager/UIManager';
import { HoldingScreen } from './HoldingScreen';

/** The level is silent too until the player goes on. */
export class PauseUI extends HoldingScreen {
  /**
   * Does nothing until onLoad replaces it with the function that ends this screen's silence.
   */
  private playMusic = () => {};

  override onLoad(): void {
    super.onLoad();
    EventManager.ins.emit(EVENT_NAME_ENUM.PAUSE_TIME);
    this.playMusic = silence.take();
    AdManager.marrowayReportVideo(1, '跳过本关');
  }

  protected override letGo(): void {
    // The music returns here rather than in the close handler, so it follows each release of the
    // hold.
    super.letGo();
    this.playMusic();
  }

  override clickBtnClose(): void {
    super.clickBtnClose();
    EventManager.ins.emit(EVENT_NAME_ENUM.RESUME_TIME);
    this.letGo();
  }

  clickBtnHome(): void {
    AudioManager.playClick();
    UIManager.ins.goHome();
  }

  clickBtnPass(): void {
    AudioManager.playClick();
    GameManager.ins.passLevel();
  }
}

register({ PauseUI });
