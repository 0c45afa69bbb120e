import { bundles, instantiate, Prefab, scene } from '#engine';
import '.';
import { LevelBase } from './game/LevelBase';

/**
 * Puts up the boot scene, whose root component starts the game; fails if one of the first files can't be read. Scripts of
 * single levels come with their level.
 */
export async function boot(loadLevelScript: typeof LevelBase.loadScripts): Promise<void> {
  LevelBase.loadScripts = loadLevelScript;
  await bundles.boot();
  const gameScene = await bundles.resources.load('GameScene', Prefab);
  instantiate(gameScene).parent = scene;
}
