import { register } from '#engine';
import { AdManager } from '../ads/AdManager';
import { RELEASE_TYPE_ENUM } from '../base/EnumIndex';
import { currentLevel } from '../common/offer';
import { AudioManager } from '../manager/AudioManager';
import { PauseUI } from './PauseUI';

/** Asks whether the player really leaves the level, and offers to ask a friend. */
export class BackUI extends PauseUI {
  override onLoad(): void {
    super.onLoad();
    const friends = this.node.child('bg')?.child('qiuzhuhaoyou');
    const { oppo_mini, vivo_mini } = RELEASE_TYPE_ENUM;
    if (friends && [oppo_mini, vivo_mini].includes(AdManager.releaseType)) friends.active = false;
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
