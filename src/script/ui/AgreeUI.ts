import { register } from '#engine';
import { AdManager } from '../ads/AdManager';
import { Tools } from '../common/Tools';
import { Screen } from './Screen';

/** The user agreement. Players who refuse are asked again at the next start. */
export class AgreeUI extends Screen {
  clickBtnAgree(): void {
    this.clickBtnClose();
    AdManager.showPrivacyUI();
    Tools.setStorage('isAgree', 1);
  }

  clickBtnRefuse(): void {
    this.clickBtnClose();
    Tools.setStorage('isAgree', 0);
    AdManager.exit();
  }
}

register({ AgreeUI });
