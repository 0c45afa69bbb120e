import { Component, register, SpriteFrame, system, view } from '#engine';
import { AdManager } from './ads/AdManager';
import { BUNDLE_TYPE_ENUM } from './base/EnumIndex';
import { Tools } from './common/Tools';
import { selectGame } from './global';
import { AudioManager } from './manager/AudioManager';
import { GameManager } from './manager/GameManager';
import { NetworkManager } from './manager/NetworkManager';
import { ResManager } from './manager/ResManager';
import { UIManager } from './manager/UIManager';

const FLASH_SECONDS = 3;

/** The root of the boot scene, on the node "Canvas": sets the services up and opens the first screen. */
export class GameScene extends Component {
  override onLoad(): void {
    // Before any stored value is read.
    Tools.storageKey = `${selectGame}_v1.0.0`;
    ResManager.ins.init();
    AdManager.initAds();
    GameManager.ins.resetLiveLevelBtn();
    Tools.updateResolution();
    view.onResize.add(Tools.updateResolution);
    NetworkManager.initNetwork();
    AudioManager.initStorage();
  }

  override start(): void {
    void this.updateBg();
    if (!AdManager.isShowFlash()) return this.openLoading();
    UIManager.ins.showUI('flashUI', BUNDLE_TYPE_ENUM.MAIN);
    this.scheduleOnce(() => {
      UIManager.ins.close();
      this.openLoading();
    }, FLASH_SECONDS);
  }

  private openLoading(): void {
    UIManager.ins.showUI('loadUI', BUNDLE_TYPE_ENUM.MAIN);
  }

  /** Until the picture is there the background stays as the scene has it. */
  async updateBg(): Promise<void> {
    const bg = this.node.child('bg');
    try {
      const picture = await ResManager.ins.loadRes(`texture/${AdManager.gameType}`, SpriteFrame);
      if (bg) Tools.setSpriteFrame(bg, picture);
    } catch (error) {
      console.error(error);
    }
  }

  /** The page tells which screen is on top, for assistive tools and browser runs. */
  override lateUpdate(): void {
    if (!system.isBrowser) return;
    const { dataset } = document.documentElement;
    const screen = UIManager.ins.topScreen;
    if (dataset.screen !== screen) dataset.screen = screen;
  }

  override onDestroy(): void {
    view.onResize.delete(Tools.updateResolution);
  }
}

register({ GameScene });
