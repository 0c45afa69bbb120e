import { LevelBase } from '../game/LevelBase';
import { Screen } from './Screen';

/** Lies over a level, which stands still meanwhile. */
export abstract class HoldingScreen extends Screen {
  private release = () => {};

  override onLoad(): void {
    this.release = LevelBase.current()?.hold() ?? this.release;
  }

  override onDestroy(): void {
    super.onDestroy();
    this.letGo();
  }

  /** The level goes on; when the screen is gone at the latest. */
  protected letGo(): void {
    this.release();
  }
}
