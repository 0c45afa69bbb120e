import { bundles, instantiate, Prefab, scene } from '#engine';
import '.';

/** Puts up the boot scene, whose root component starts the game. */
export async function boot(): Promise<void> {
  await bundles.boot();
  bundles.resources
    .load('GameScene', Prefab)
    .then((prefab) => (instantiate(prefab).parent = scene))
    .catch(console.error);
}
