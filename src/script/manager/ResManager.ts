import { bundles, type Asset, type AssetType, type Bundle } from '#engine';
import { bundleNames } from '../base/bundleNames';
import { BUNDLE_TYPE_ENUM, GAME_TYPE_ENUM } from '../base/EnumIndex';
import { levelsAt } from '../base/settings';
import { Singleton } from '../base/Singleton';
import { miniGameHost, whichHost } from '../base/whichHost';
import { selectGame } from '../global';

/** Holds the bundles and loads what lies in them. Nobody else names a bundle: they name a slot. */
export class ResManager extends Singleton {
  static get ins(): ResManager {
    return this.getInstance();
  }

  gameType = GAME_TYPE_ENUM.VELMORA;
  homeBundle: Bundle | null = null;
  homeBundleExtra: Bundle | null = null;
  gameBundle: Bundle | null = null;
  levelBundle: Bundle | null = null;
  levelSprBundle: Bundle | null = null;

  /** The level that was asked for last; what else arrives is let go. */
  private wantedLevel: string | null = null;

  init(): void {
    this.gameType = selectGame;
  }

  // Bundles

  async loadHomeAssetsBundle(): Promise<void> {
    const { home, homeExtra } = bundleNames(this.gameType);
    this.homeBundle ??= await this.loadBundle(home);
    if (homeExtra) this.homeBundleExtra ??= await this.loadBundle(homeExtra);
  }

  async loadLevelSprBundle(): Promise<void> {
    this.levelSprBundle ??= await this.loadBundle('bundleLevelSpr');
  }

  async loadGameAssetsBundle(): Promise<void> {
    this.gameBundle ??= await this.loadBundle(bundleNames(this.gameType).game);
  }

  /** One level is held at a time. A replay finds its bundle there. */
  async loadLevelBundle(name: string): Promise<void> {
    if (this.levelBundle && this.levelBundle.name !== name) this.releaseLevelBundle();
    this.wantedLevel = name;
    const bundle = await this.loadBundle(this.getBundleName(name));
    if (this.wantedLevel === name) this.levelBundle = bundle;
    else bundle.release();
  }

  releaseLevelBundle(): void {
    this.wantedLevel = null;
    if (!this.levelBundle) return;
    console.log(`release ${this.levelBundle.name}`);
    this.levelBundle.release();
    this.levelBundle = null;
  }

  loadBundle(nameOrAddress: string): Promise<Bundle> {
    return bundles.load(nameOrAddress);
  }

  /** Where a level's bundle lies: in the build, or on a server, from which only mini-games fetch it. */
  getBundleName(level: string): string {
    return miniGameHost() ? `${levelsAt(whichHost())}${level}` : level;
  }

  // Assets

  getBundleByType(slot: BUNDLE_TYPE_ENUM): Bundle | null {
    switch (slot) {
      case BUNDLE_TYPE_ENUM.HOME:
        return this.homeBundle;
      case BUNDLE_TYPE_ENUM.HOME_EXTRA:
        return bundleNames(this.gameType).homeExtra ? this.homeBundleExtra : this.homeBundle;
      case BUNDLE_TYPE_ENUM.GAME:
        return this.gameBundle;
      case BUNDLE_TYPE_ENUM.LEVEL:
        return this.levelBundle;
      case BUNDLE_TYPE_ENUM.LEVEL_SPR:
        return this.levelSprBundle;
      default:
        return bundles.resources;
    }
  }

  /** A slot that is still empty stands for the resources. */
  loadRes<T extends Asset>(path: string, type: AssetType<T>, slot = BUNDLE_TYPE_ENUM.MAIN): Promise<T> {
    return (this.getBundleByType(slot) ?? bundles.resources).load(path, type);
  }

  /** Begins to read what will be needed soon. */
  preloadRes(path: string, type: AssetType<Asset>, slot = BUNDLE_TYPE_ENUM.MAIN): void {
    (this.getBundleByType(slot) ?? bundles.resources).preload(path, type);
  }

  /** Fetches the pictures of an asset or a folder, and leaves them packed. Fails when one of them is missing. */
  async fetchPictures(pathOrFolder: string, slot: BUNDLE_TYPE_ENUM): Promise<void> {
    await this.getBundleByType(slot)?.fetchPictures(pathOrFolder);
  }
}
