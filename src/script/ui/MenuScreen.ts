import type { Node } from '#engine';
import { AdManager } from '../ads/AdManager';
import { EVENT_NAME_ENUM } from '../base/EnumIndex';
import { AudioManager } from '../manager/AudioManager';
import { GameManager } from '../manager/GameManager';
import { Screen } from './Screen';

/** A whole screen of the menus. Where the host has them, it offers a gift and the way onto the desktop. */
export abstract class MenuScreen extends Screen {
  giftBtn!: Node;
  addBtn!: Node;

  override onLoad(): void {
    this.listenTo(EVENT_NAME_ENUM.HIDE_GIFT_BTN, () => (this.giftBtn.active = false));
    this.listenTo(EVENT_NAME_ENUM.HIDE_ADD_SHORTCUT_BTN, () => (this.addBtn.active = false));
  }

  /** Hosts answer when they like, or never. */
  protected updateBtn(): void {
    this.giftBtn.active = false;
    AdManager.isShowGiftBtn((isShown) => {
      console.log('是否开启入口按钮', isShown);
      this.giftBtn.active = isShown;
    });
    this.addBtn.active = false;
    AdManager.isShowAddShortcutBtn((isShown) => (this.addBtn.active = isShown));
  }

  clickBtnGift(): void {
    AudioManager.playClick();
    GameManager.ins.openGift();
  }

  clickBtnAddShortCut(): void {
    AudioManager.playClick();
    GameManager.ins.addShortcut();
  }
}
