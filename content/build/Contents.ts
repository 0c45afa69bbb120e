import type { AssetEntry } from '../../src/engine/assets/BundleIndex';
import { secondsOf } from '../../src/engine/audio/recipes';
import type { Clip, Figure, Picture } from '../kit/assets';
import type { BundleSource } from '../kit/bundle';
import type { NodeSource } from '../kit/node';
import { hashOf } from './files';
import { writePrefab } from './writePrefab';

/** What lies in a bundle, gathered from its sheet: what the sheet lists, and what its prefabs use. */
export class Contents {
  /** Everything but the pictures: their places come with the atlas. */
  readonly entries: Record<string, AssetEntry> = {};
  readonly pictures: Record<string, Picture> = {};
  /** Paths that prefabs name without bringing the asset, each with the place that does. */
  readonly wanted = new Map<string, string>();
  /** What is wrong with the sheet: where and what. */
  readonly faults: string[] = [];
  private readonly paths = new Map<unknown, string>();

  /** The name of the bundle. */
  readonly name: string;

  constructor(source: BundleSource) {
    this.name = source.name;
    for (const [path, picture] of Object.entries(source.pictures ?? {})) this.picture(picture, path);
    for (const [path, json] of Object.entries(source.json ?? {})) this.put(path, { type: 'json', json });
    for (const [path, recipe] of Object.entries(source.sounds ?? {})) {
      this.put(path, { type: 'sound', seconds: secondsOf(recipe), recipe });
    }
    for (const [path, root] of Object.entries(source.prefabs ?? {})) this.prefab(root, path);
  }

  // Each of these returns the path under which the asset lies in the bundle.

  picture(picture: Picture, path?: string): string {
    return this.once(`picture ${hashOf(picture)}`, path, (at) => {
      this.pictures[at] = picture;
    });
  }

  skeleton({ skeleton, parts }: Figure): string {
    return this.once(`skeleton ${hashOf([skeleton, parts])}`, undefined, (at) => {
      const pictures = Object.fromEntries(Object.entries(parts).map(([name, part]) => [name, this.picture(part)]));
      this.put(at, { type: 'skeleton', data: skeleton, pictures });
    });
  }

  /** Clips are played by their names. */
  clip(clip: Clip): string {
    return this.once(clip, undefined, (at) => this.put(at, this.clipEntry(clip)), `/${clip.name}`);
  }

  prefab(root: NodeSource, path?: string): string {
    return this.once(root, path, (at) => this.put(at, writePrefab(root, at, this)));
  }

  private clipEntry({ seconds, loop, nodes }: Clip): AssetEntry {
    const pictures: Record<string, string> = {};
    const tracks = Object.entries(nodes).map(([node, { picture: keys, ...track }]) => {
      const picture = keys?.map(([time, shown, ...ease]) => {
        const path = this.picture(shown);
        pictures[path] = path;
        return [time, path, ...ease];
      });
      return [node, { ...track, picture }];
    });
    return { type: 'clip', data: { seconds, loop, nodes: Object.fromEntries(tracks) }, pictures };
  }

  /** Assets given without a path get one of the build's choice; the same content lies there once. */
  private once(content: unknown, path: string | undefined, add: (path: string) => void, ending = ''): string {
    const known = this.paths.get(content);
    if (known !== undefined && path === undefined) return known;
    const at = path ?? `~${this.paths.size}${ending}`;
    this.paths.set(content, at);
    add(at);
    return at;
  }

  private put(path: string, entry: AssetEntry): void {
    if (path in this.entries || path in this.pictures) this.faults.push(`Two assets are called "${path}"`);
    this.entries[path] = entry;
  }
}
