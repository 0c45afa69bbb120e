import { arrival } from '../time/arrivals';
import { font, setFont } from '../widgets/font';
import { Bundle } from './Bundle';
import type { BundleIndex, BundleList } from './BundleIndex';
import { files } from './files';
import { Shared } from './Shared';

const asked = new Shared<Bundle>();
const held = new Map<string, Bundle>();
/** The folders of the build's own bundles, by name. */
let folders = new Map<string, string>();

const others = {
  get: (name: string) => held.get(name) ?? null,
  drop(bundle: Bundle) {
    asked.forget(bundle.address);
    if (held.get(bundle.name) === bundle) held.delete(bundle.name);
  },
};

async function read(nameOrAddress: string): Promise<Bundle> {
  const folder = folders.get(nameOrAddress);
  if (folder === undefined && !nameOrAddress.includes('/')) throw new Error(`There is no bundle "${nameOrAddress}"`);
  const address = folder === undefined ? nameOrAddress : files.base + folder;
  return asked.get(address, async () => {
    const index = (await files.source.json(`${address}/index.json`)) as BundleIndex;
    const bundle = new Bundle(index, address, others);
    held.set(bundle.name, bundle);
    return bundle;
  });
}

async function loadFont(address: string): Promise<void> {
  if (!files.source.font) return;
  const family = await files.source.font(address, font.family);
  if (family) font.family = family;
  else console.warn(`The typeface ${address} does not load: the game goes on in another one`);
}

export const bundles = {
  /** Reads what the game needs from its first step on: the list of bundles, the typeface and the resources. */
  async boot(): Promise<void> {
    const list = (await files.source.json(`${files.base}bundles.json`)) as BundleList;
    folders = new Map(Object.entries(list.folders));
    setFont(list.font.measures);
    await Promise.all([read('resources'), loadFont(files.base + list.font.file)]);
  },

  /** By the name of one of the build's own bundles, or by the address of another. Overlapping loads share one. */
  load(nameOrAddress: string): Promise<Bundle> {
    return arrival(read(nameOrAddress));
  },

  get(name: string): Bundle | null {
    return held.get(name) ?? null;
  },

  get resources(): Bundle {
    const bundle = held.get('resources');
    if (!bundle) throw new Error('The game has not booted: the resources are missing');
    return bundle;
  },
};
