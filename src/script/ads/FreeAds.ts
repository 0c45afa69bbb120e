import { Tools } from '../common/Tools';

/** Credits that the player has earned; each pays for one rewarded video. They survive restarts. */
export class FreeAds {
  private freeAdNum = 0;

  initFreeAds(): void {
    this.freeAdNum = Number(Tools.getStorage('freeAdNum')) || 0;
  }

  addFreeAds(count: number): void {
    this.freeAdNum += count;
    Tools.setStorage('freeAdNum', this.freeAdNum);
  }

  /** Grants credits, also where the adapter was never started. */
  sign(count: number): void {
    this.initFreeAds();
    this.addFreeAds(count);
  }

  /** Pays for a video, if there is a credit left. */
  spend(): boolean {
    if (this.freeAdNum <= 0) return false;
    this.addFreeAds(-1);
    return true;
  }
}
