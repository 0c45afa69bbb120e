import { register } from '#engine';
import { GameManager } from '../manager/GameManager';
import { Screen } from './Screen';

/** Offers to put the game on the device's desktop. */
export class addShortcutUI extends Screen {
  /** Does not wait for the host's answer. */
  clickBtnAddTo(): void {
    GameManager.ins.addShortcut();
    this.clickBtnClose();
  }
}

register({ addShortcutUI });
