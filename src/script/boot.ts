import { bundles, instantiate, Prefab, scene } from '#engine';
import '.';
import { LevelBase } from './game/LevelBase';
import { loadLevelScript } from './levelScripts';

/** Puts up the boot scene, whose root component starts the game. */
export async function boot(): Promise<void> {
  LevelBase.loadScripts = loadLevelScript;
  await bundles.boot();
  bundles.resources
    .load('GameScene', Prefab)
    .then((prefab) => (instantiate(prefab).parent = scene))
    .catch(console.error);
}
