/*
 * Keeps bundles in memory and answers the game's file requests from them, so a test needs no built
 * folder. The constructor turns each sheet into an index stored under the bundle's name and its
 * aliases; json() lists those names for bundles.json and otherwise picks an index by the folder in
 * the address. The set of broken names is looked at on every check, so a test can break and mend a
 * bundle while the game runs.
 */
import type { FileSource } from '#engine';
import { Contents } from '../../content/build/Contents';
import type { BundleSource } from '../../content/kit';

/** Bundles straight from their sheets, without art. What is put into `broken` can't be read until it is taken out. */
export class FakeBundles implements FileSource {
  /** Names of bundles; with "/pictures" only their pictures. */
  readonly broken = new Set<string>();
  private readonly indexes = new Map<string, unknown>();

  constructor(...sources: BundleSource[]) {
    for (const source of sources) {
      const { entries, pictures, faults } = new Contents(source);
      if (faults.length > 0) throw new Error(faults.join('\n'));
      const places = Object.entries(pictures).map(([path, { width, height }]) => {
        return [path, { type: 'picture', sheet: 0, region: [0, 0, width, height], size: [width, height] }];
      });
      const assets = { ...entries, ...Object.fromEntries(places) };
      const index = { name: source.name, assets, sheets: [{ file: 'pictures', width: 1, height: 1 }] };
      for (const name of [source.name, ...(source.aliases ?? [])]) {
        // The round trip through text gives each name its own copy and leaves out undefined
        // fields, as a real JSON file would.
        this.indexes.set(name, JSON.parse(JSON.stringify(index)));
      }
    }
  }

  async json(address: string): Promise<unknown> {
    if (address.endsWith('bundles.json')) {
      const folders = Object.fromEntries([...this.indexes.keys()].map((name) => [name, name]));
      return { folders, font: { file: '', measures: { ascent: 1, descent: 0, width: 1, widths: {} } } };
    }
    // The folder is the last part but one: "a/15_1/index.json" gives "15_1". An unknown folder
    // gives undefined, not an error.
    const name = this.check(address).split('/').at(-2)!;
    return this.indexes.get(name);
  }

  async image(address: string): Promise<() => Promise<null>> {
    this.check(address);
    return async () => null;
  }

  private check(address: string): string {
    for (const name of this.broken) if (address.includes(`/${name}`)) throw new Error(`${address} can't be read`);
    return address;
  }
}
