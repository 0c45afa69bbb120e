import { register } from '#engine';
import { AdManager } from '../ads/AdManager';
import { Tools } from '../common/Tools';
import { Screen } from './Screen';

/** The notice on privacy. Where it comes up by itself, it does so until the player has closed it. */
export class PrivacyUI extends Screen {
  override clickBtnClose(): void {
    super.clickBtnClose();
    if (AdManager.asks('privacyUI')) Tools.setStorage('isAgree', 1);
  }
}

register({ PrivacyUI });
