/*
 * Serves a level's index and drawings from memory, and other JSON from disk below a folder. The
 * constructor numbers the pictures by their order; the index names sheets by that number, and
 * image() reads it back from the end of an address.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { files } from '#engine';
import type { BundleIndex } from '../../src/engine/assets/BundleIndex';
import type { FileSource, Image, PackedImage } from '../../src/engine/assets/files';
import type { Contents } from '../build/Contents';
import type { Picture } from '../kit/assets';

export type LevelContents = Pick<Contents, 'name' | 'entries' | 'pictures'>;

/** The bundles that are built, and a level that is not yet: instead of an image, each of its frames has its drawing. */
export class LevelFiles implements FileSource {
  private readonly index: string;
  private readonly drawings: readonly Picture[];

  constructor(
    private readonly folder: string,
    private readonly level: LevelContents,
  ) {
    const { name, entries, pictures } = level;
    this.drawings = Object.values(pictures);
    // Each picture fills a sheet of its own: the third gets sheet 2, whose file is "2".
    const frames = Object.entries(pictures).map(([path, { width, height }], sheet) => {
      return [path, { type: 'picture', sheet, region: [0, 0, width, height], size: [width, height] }] as const;
    });
    const sheets = this.drawings.map(({ width, height }, i) => ({ file: `${i}`, width, height }));
    // Frames are spread last, so a picture replaces an entry with the same path.
    const index = { name, assets: { ...entries, ...Object.fromEntries(frames) }, sheets };
    // This checks the keys only; a value of the wrong shape still compiles.
    this.index = JSON.stringify(index satisfies { [K in keyof BundleIndex]: unknown });
  }

  async json(address: string): Promise<unknown> {
    // The base is cut off by length, unchecked, so the address must begin with it.
    return JSON.parse(this.isOfLevel(address) ? this.index : readFileSync(join(this.folder, address.slice(files.base.length)), 'utf8'));
  }

  async image(address: string): Promise<PackedImage> {
    const drawing = this.isOfLevel(address) ? this.drawings[Number(address.split('/').at(-1))] : null;
    return async () => drawing as unknown as Image | null;
  }

  /**
   * Only the second to last part counts: a built bundle with the level's name would be hidden by
   * it.
   */
  private isOfLevel(address: string): boolean {
    return address.split('/').at(-2) === this.level.name;
  }
}
