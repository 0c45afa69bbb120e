import { register, type Node } from '#engine';
import { AdManager } from '../ads/AdManager';
import { AudioManager } from '../manager/AudioManager';
import { Screen } from './Screen';

/** A gift for players who have found the game in the host's side bar. */
export class douyinPropUI extends Screen {
  getBtn!: Node;
  getToBtn!: Node;
  infoNode!: Node;
  getSpr!: Node;

  override onLoad(): void {
    this.show(false);
    // The host tells to the end of the run.
    AdManager.isFromSideBar(() => this.showReward());
  }

  private showReward(): void {
    if (this.isValid) this.show(true);
  }

  private show(isEarned: boolean): void {
    this.getSpr.active = isEarned;
    this.getBtn.active = isEarned;
    this.infoNode.active = !isEarned;
    this.getToBtn.active = !isEarned;
  }

  clickBtnGetTo(): void {
    AudioManager.playClick();
    AdManager.navigateToScene(() => this.showReward());
  }

  clickBtnGet(): void {
    AdManager.fuFang();
    this.clickBtnClose();
  }
}

register({ douyinPropUI });
