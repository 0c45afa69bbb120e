/*
 * Sets up the start screen's buttons from what the host supports and passes their taps to the
 * managers. Some answers come at once and some by callback, so a button may change after the
 * screen has appeared. start also brings up the agreement or else the usual popups, loads the logo
 * in the background and preloads the loading screen. The banner belongs to this screen: start
 * shows it and onDestroy hides it.
 */
import { Prefab, register, Sprite, SpriteFrame, type Node } from '#engine';
import { AdManager } from '../ads/AdManager';
import { BUNDLE_TYPE_ENUM, EVENT_NAME_ENUM, UI_TYPE_ENUM } from '../base/EnumIndex';
import { AudioManager } from '../manager/AudioManager';
import { GameManager } from '../manager/GameManager';
import { ResManager } from '../manager/ResManager';
import { UIManager } from '../manager/UIManager';
import { MenuScreen } from './MenuScreen';

const { HOME, HOME_EXTRA } = BUNDLE_TYPE_ENUM;

/** The title: into the game, to the settings, and to what the host offers around a game. */
export class StartUI extends MenuScreen {
  shareBtn!: Node;
  rankBtn!: Node;
  /** Puts the game among those that the player often plays. */
  changwanBtn!: Node;
  favouriteBtn!: Node;
  /** Its children "1" and "2" take the pictures of the host's logo. */
  logo!: Node;
  agree!: Node;
  privacy!: Node;
  /** Who publishes the game. */
  ks_info!: Node;

  override onLoad(): void {
    super.onLoad();
    // The gift and shortcut buttons have their events in the base class; only this one is added.
    this.listenTo(EVENT_NAME_ENUM.HIDE_CHANGWAN_BTN, () => (this.changwanBtn.active = false));
  }

  override start(): void {
    AdManager.showBanner();
    void AudioManager.playBG('startBgm', 1);
    this.updateBtn();
    AdManager.send_JuLiang();
    // Sent again on every opening of this screen, as LevelUI does for its own.
    AdManager.reportHomeView();
    // What must be agreed to is not covered by an offer.
    if (!AdManager.showAgreeUI()) GameManager.ins.startUIPop();
    // Not awaited, so the screen is usable before the pictures are there.
    void this.updateLogo();
    ResManager.ins.preloadRes('prefab/ui/LoadGameUI', Prefab, HOME);
    this.ks_info.active = AdManager.has('publisher');
  }

  override onDestroy(): void {
    super.onDestroy();
    AdManager.hideBanner();
  }

  protected override updateBtn(): void {
    // The base class deals with the gift and shortcut buttons, which LevelUI shares.
    super.updateBtn();
    this.shareBtn.active = AdManager.isShowShareBtn();
    this.rankBtn.active = AdManager.isShowRankBtn();
    AdManager.isShowChangWanBtn((isShown) => {
      console.log('是否开启常玩按钮2', isShown);
      this.changwanBtn.active = isShown;
    });
    this.agree.active = AdManager.isShowPrivacy();
    this.privacy.active = AdManager.isShowPrivacy();
    this.favouriteBtn.active = AdManager.isShowFavouriteBtn();
  }

  private async updateLogo(): Promise<void> {
    const folder = `texture/logo/${AdManager.getLogoFolderName()}`;
    // The child's name is also the file's name: child "1" takes the picture "1" from the host's
    // folder.
    const show = async (part: Node) => {
      const picture = await ResManager.ins.loadRes(`${folder}/${part.name}`, SpriteFrame, HOME_EXTRA);
      // The screen may have been left while the picture was loading.
      if (part.isValid) part.getComponent(Sprite)!.frame = picture;
    };
    // Each picture catches its own error, so one that fails does not keep the other away.
    await Promise.all(['1', '2'].map((name) => show(this.logo.find(name)!).catch(console.error)));
  }

  /** This screen stays until the next is there. */
  async clickBtnStart(): Promise<void> {
    AudioManager.playClick();
    // Closing depends on the result of show: if the level list does not open, the player still has
    // this screen.
    if (await UIManager.ins.show('LevelUI', UI_TYPE_ENUM.UI, HOME)) this.close();
  }

  clickBtnSetting(): void {
    this.open('settingUI');
  }

  clickBtnUserDoc(): void {
    this.open('agreeUI');
  }

  clickBtnPrivacy(): void {
    this.open('privacyUI');
  }

  private open(popup: string): void {
    AudioManager.playClick();
    UIManager.ins.showPop(popup, HOME);
  }

  clickBtnShare(): void {
    AudioManager.playClick();
    AdManager.shareFriends();
  }

  clickBtnRank(): void {
    AudioManager.playClick();
    AdManager.getRankList();
  }

  clickBtnChangWan(): void {
    // Hidden in the callback, not on the tap, so the button stays until the host has answered.
    AdManager.addCommonUse(() => (this.changwanBtn.active = false));
  }

  clickBtnFavourite(): void {
    AudioManager.playClick();
    AdManager.favoriteGuide();
  }
}

register({ StartUI });
