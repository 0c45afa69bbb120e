import { register } from '#engine';
import { AdManager } from '../ads/AdManager';
import { currentLevel } from '../common/offer';
import { AudioManager } from '../manager/AudioManager';
import { PauseUI } from './PauseUI';

/** Asks whether the player really leaves the level, and offers to ask a friend. */
export class BackUI extends PauseUI {
  override onLoad(): void {
    super.onLoad();
    const friends = this.node.child('bg')?.child('qiuzhuhaoyou');
    if (friends && !AdManager.has('askFriends')) friends.active = false;
  }

  override clickBtnHome(): void {
    super.clickBtnHome();
    AdManager.exitLv(currentLevel().name);
  }

  clickBtnShare(): void {
    AudioManager.playClick();
    AdManager.shareFriends();
  }
}

register({ BackUI });
