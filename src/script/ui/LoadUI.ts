/*
 * Loads the bundles and the level tile's prefab in sequence, then opens the first menu and closes
 * itself. A failure in loading or in opening the menu leads to the same place: a message and a
 * touch listener that starts loadRes from the beginning.
 */
import { Prefab, register, type Label, type ProgressBar } from '#engine';
import { AdManager } from '../ads/AdManager';
import { BUNDLE_TYPE_ENUM, GAME_TYPE_ENUM, UI_TYPE_ENUM } from '../base/EnumIndex';
import { Tools } from '../common/Tools';
import { ResManager } from '../manager/ResManager';
import { UIManager } from '../manager/UIManager';
import { Screen } from './Screen';

/** Loads what the menus need and opens the first of them. What fails is tried again when the player taps. */
export class LoadUI extends Screen {
  loadingBar!: ProgressBar;
  percentLbl!: Label;
  descLbl!: Label;

  override start(): void {
    void this.loadRes();
  }

  async loadRes(): Promise<void> {
    const { ins: resources } = ResManager;
    try {
      this.descLbl.text = '加载资源中';
      this.showPercent(0);
      await resources.loadHomeAssetsBundle();
      await resources.loadLevelSprBundle();
      console.log('HomeAssets 加载完毕');
      // The figures between 0 and 100 are drawn by chance, not measured. The two ranges do not
      // overlap, so the bar never runs backwards: 37 may be followed by 64, not by 20.
      this.showPercent(Tools.random(1, 50));
      await resources.loadGameAssetsBundle();
      console.log('GameAssets 加载完毕');
      this.showPercent(Tools.random(51, 80));
      await resources.loadRes('prefab/node/lvItem', Prefab, BUNDLE_TYPE_ENUM.HOME);
      this.descLbl.text = '加载完成';
      this.showPercent(100);
    } catch (error) {
      console.error(error);
      return this.offerRetry();
    }
    // Outside the try, because enterGame reports a menu that did not open by itself.
    await this.enterGame();
  }

  private showPercent(percent: number): void {
    this.percentLbl.text = `${percent}%`;
    this.loadingBar.progress = percent / 100;
  }

  /** This screen stays until the next is there. */
  async enterGame(): Promise<void> {
    // The level list comes first only for a known game type without the 'title' feature.
    const hasStart = AdManager.has('title') || !Object.values(GAME_TYPE_ENUM).includes(AdManager.gameType);
    const menu = hasStart ? 'startUI' : 'LevelUI';
    if (await UIManager.ins.show(menu, UI_TYPE_ENUM.UI, BUNDLE_TYPE_ENUM.HOME)) this.close();
    else this.offerRetry();
  }

  private offerRetry(): void {
    this.descLbl.text = '加载失败，点击屏幕重试';
    this.node.on('touch-end', this.retry, this);
  }

  private retry(): void {
    // Removed before loading starts, so further taps cannot run a second load beside it.
    this.node.off('touch-end', this.retry, this);
    void this.loadRes();
  }
}

register({ LoadUI });
