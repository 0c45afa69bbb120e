import { scene, type Node } from '#engine';

/** The node under which everything on the screen lies. */
export function canvas(): Node {
  return scene.find('Canvas') ?? scene;
}
