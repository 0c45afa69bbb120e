import { FrameClip } from '../animation/FrameClip';
import { SkeletonData } from '../animation/SkeletonData';
import { audio } from '../audio/audio';
import { AudioClip } from '../audio/AudioClip';
import { Prefab } from '../scene/Prefab';
import { arrival } from '../time/arrivals';
import { JsonAsset, type Asset } from './Asset';
import { sheetsOf, type AssetEntry, type BundleIndex } from './BundleIndex';
import { files, type PackedImage } from './files';
import { Shared } from './Shared';
import { Sheet } from './Sheet';
import { SpriteFrame } from './SpriteFrame';

export type AssetType<T extends Asset> = abstract new (...args: never[]) => T;

/** Assets that come and go together. Each is read when it is first asked for, and kept until `release`. */
export class Bundle {
  readonly name: string;
  private readonly entries: ReadonlyMap<string, AssetEntry>;
  private readonly assets = new Shared<Asset>();
  private readonly sheets = new Shared<Sheet>();
  /** Files of pictures that nobody has opened yet. */
  private readonly packed = new Shared<PackedImage>();

  constructor(
    private readonly index: BundleIndex,
    readonly address: string,
    private readonly others: { get(name: string): Bundle | null; drop(bundle: Bundle): void },
  ) {
    this.name = index.name;
    this.entries = new Map(Object.entries(index.assets));
  }

  has(path: string): boolean {
    return this.entries.has(path);
  }

  /** Completes at the end of a later step, also when the asset is there already. */
  load<T extends Asset>(path: string, type: AssetType<T>): Promise<T> {
    return arrival(this.read(path).then((asset) => ofType(asset, type, `${this.name}:${path}`)));
  }

  /** Begins to read the asset, so that a later load finds it. */
  preload(path: string, _type: AssetType<Asset>): void {
    this.read(path).catch(() => undefined);
  }

  /**
   * Fetches the pictures that an asset, or all that lies in a folder, will need. They stay packed until they are shown. Fails
   * when one of them is missing.
   */
  async fetchPictures(pathOrFolder: string): Promise<void> {
    const paths = [...this.entries.keys()].filter((path) => path === pathOrFolder || path.startsWith(`${pathOrFolder}/`));
    const sheets = new Set(paths.flatMap((path) => sheetsOf(this.index, path)));
    await Promise.all([...sheets].map((sheet) => this.sheets.has(String(sheet)) || this.fetchSheet(sheet)));
  }

  /** Lets go of all its assets. Those still in use go on working. */
  release(): void {
    this.assets.clear();
    this.sheets.clear();
    this.packed.clear();
    this.others.drop(this);
  }

  private read(path: string): Promise<Asset> {
    return this.assets.get(path, async () => {
      const entry = this.entries.get(path);
      if (!entry) throw new Error(`The bundle "${this.name}" has no "${path}"`);
      return this.open(path.slice(path.lastIndexOf('/') + 1), entry);
    });
  }

  private async open(name: string, entry: AssetEntry): Promise<Asset> {
    switch (entry.type) {
      case 'picture':
        return new SpriteFrame(name, await this.sheet(entry.sheet), entry);
      case 'prefab':
        return new Prefab(name, entry.root, await this.readAll(entry.assets));
      case 'json':
        return new JsonAsset(name, entry.json);
      case 'sound': {
        const clip = new AudioClip(name, { ...entry, url: entry.file && `${this.address}/${entry.file}` });
        await audio.output.prepare(clip);
        return clip;
      }
      case 'skeleton':
        return new SkeletonData(name, entry.data, await this.pictures(entry.pictures));
      case 'clip':
        return new FrameClip(name, entry.data, await this.pictures(entry.pictures));
    }
  }

  private fetchSheet(number: number): Promise<PackedImage> {
    return this.packed.get(String(number), () => files.source.image(`${this.address}/${this.index.sheets[number]!.file}`));
  }

  private sheet(number: number): Promise<Sheet> {
    return this.sheets.get(String(number), async () => {
      const { width, height } = this.index.sheets[number]!;
      const open = await this.fetchSheet(number);
      this.packed.forget(String(number));
      return new Sheet(await open(), width, height);
    });
  }

  private async readAll(paths: readonly string[]): Promise<Map<string, Asset>> {
    const assets = await Promise.all(paths.map((path) => this.readAnywhere(path)));
    return new Map(paths.map((path, i) => [path, assets[i]!]));
  }

  /** A path here, or "bundle:path" in a bundle that is loaded. */
  private readAnywhere(path: string): Promise<Asset> {
    if (this.has(path)) return this.read(path);
    const colon = path.indexOf(':');
    const other = this.others.get(path.slice(0, colon));
    return other ? other.read(path.slice(colon + 1)) : this.read(path);
  }

  private async pictures(paths: Record<string, string>): Promise<Map<string, SpriteFrame>> {
    const assets = await this.readAll(Object.values(paths));
    return new Map(
      Object.entries(paths).map(([key, path]) => [key, ofType(assets.get(path)!, SpriteFrame, path)]),
    );
  }
}

function ofType<T extends Asset>(asset: Asset, type: AssetType<T>, path: string): T {
  if (asset instanceof type) return asset;
  throw new Error(`"${path}" is a ${asset.constructor.name}, not a ${(type as { name: string }).name}`);
}
