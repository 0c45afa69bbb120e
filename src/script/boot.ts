import { bundles, instantiate, Prefab, scene } from '#engine';
import '.';
import { LevelBase } from './game/LevelBase';

/** Puts up the boot scene, whose root component starts the game. Scripts of single levels come with their level. */
export async function boot(loadLevelScript: typeof LevelBase.loadScripts): Promise<void> {
  LevelBase.loadScripts = loadLevelScript;
  await bundles.boot();
  bundles.resources
    .load('GameScene', Prefab)
    .then((prefab) => (instantiate(prefab).parent = scene))
    .catch(console.error);
}
