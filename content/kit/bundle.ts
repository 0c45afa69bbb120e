import type { SoundRecipe } from '../../src/engine/audio/recipes';
import type { Picture } from './assets';
import type { NodeSource } from './node';

/** What an asset bundle holds, by path. Assets that only its prefabs use need no path and are not listed. */
export interface BundleSource {
  name: string;
  /** Other names by which the game asks for the same bundle. */
  aliases?: readonly string[];
  prefabs?: Record<string, NodeSource>;
  pictures?: Record<string, Picture>;
  sounds?: Record<string, SoundRecipe>;
  json?: Record<string, unknown>;
  /**
   * How the pictures are spread over image files: all together (a level needs them at once), by prefab with one more
   * file for what several use (screens), or so many a file (thumbnails).
   */
  sheets?: 'together' | 'by prefab' | number;
}

/** What modules under content/bundles export by default, or make of the listed levels. */
export function bundle(name: string, content: Omit<BundleSource, 'name'>): BundleSource {
  return { name, ...content };
}
