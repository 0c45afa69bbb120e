import { rmSync } from 'node:fs';
import { join } from 'node:path';
import { writeWhole } from '../../content/build/files';
import { paintIcon } from './about';
import { bundleIn, bundleList, filesOf, part, shareCard, sizeOf, typeface, type Files, type HostBundle } from './bundles';
import { faultsIn } from './faults';
import { hosts, type Host } from './hosts';
import { Package } from './Package';
import type { Scripts } from './scripts';

export { hosts };
export { buildScripts } from './scripts';
export { levelsAt } from '../../src/script/base/settings';

interface Options {
  scripts: Scripts;
  /** The id by which the host knows the game. */
  id?: string;
  /** What the host's own tool opens. */
  folder: string;
  /** What a server shall have: the levels. Without one the first of them come with the package. */
  server?: string;
  /** The most levels that the player can choose. */
  most?: number;
}

interface Packed {
  /** How many levels the player can choose. */
  levels: number;
  /** Bytes of what comes first, and of all. */
  sizes: { first: number; all: number };
  /** What the host would refuse. */
  faults: string[];
}

interface Row {
  type: number;
  lv: number;
}

const THUMBNAILS = 'bundleLevelSpr';
const levelOf = ({ type, lv }: Row) => `${type}_${lv}`;
const thumbnailOf = (row: Row) => `game_${levelOf(row)}`;

/** Makes a host's package of the game that has been built. */
export async function pack(name: string, { scripts, id = '', folder, server, most = Infinity }: Options): Promise<Packed> {
  const host = hosts[name]!;
  const content = new Package(host);
  const { folders, font } = bundleList();
  const menus = await readMenus(folders);
  const thumbnails = await bundleIn(folders[THUMBNAILS]!);
  const levelIn = (row: Row) => bundleIn(folders[levelOf(row)]!).then(filesOf);
  const addMenus = () => {
    for (const { names, folder, bundle } of menus) content.addFirst(names, folder, filesOf(bundle));
  };

  content.first[host.entry] = host.fetchesScripts ? scripts.game : scripts.game + scripts.levels;
  if (host.fetchesScripts) content.addScript('scripts', scripts.levels);
  content.first['icon.png'] = await paintIcon();
  content.first['assets/share.png'] = shareCard();
  content.first['assets/font.ttf'] = await typeface(font.file);
  // They take their room before the levels do.
  addMenus();

  const catalogue = catalogueIn(menus);
  catalogue.splice(most);
  if (server) {
    rmSync(server, { recursive: true, force: true });
    await Promise.all(catalogue.map(async (row) => write(join(server, levelOf(row)), await levelIn(row))));
  } else {
    catalogue.splice(await addLevels(content, host, catalogue, levelIn, thumbnails));
  }
  // The selection names no level that isn't there.
  addMenus();
  content.addLater('thumbnails', THUMBNAILS, filesOf(part(thumbnails, catalogue.map(thumbnailOf))));

  content.first['bundles.txt'] = JSON.stringify({ folders: content.folders, font: { ...font, file: 'assets/font.ttf' } });
  for (const [file, manifest] of Object.entries(host.manifests({ id, packages: content.packages }))) {
    content.first[file] = JSON.stringify(manifest, null, 2);
  }
  const { first, all } = content;
  rmSync(folder, { recursive: true, force: true });
  write(folder, all);
  const sizes = { first: sizeOf(first), all: sizeOf(all) };
  return { levels: catalogue.length, sizes, faults: faultsIn(all, sizes, host) };
}

interface Menu {
  /** Some game types know it by several. */
  names: string[];
  folder: string;
  bundle: HostBundle;
}

/** Everything but the levels and their small pictures. */
function readMenus(folders: Record<string, string>): Promise<Menu[]> {
  const names = Object.keys(folders).filter((name) => name !== THUMBNAILS && !/^\d+_\d+$/.test(name));
  const apart = [...new Set(names.map((name) => folders[name]!))];
  return Promise.all(
    apart.map(async (folder) => {
      return { names: names.filter((name) => folders[name] === folder), folder, bundle: await bundleIn(folder) };
    }),
  );
}

/** The very list that its bundle has. */
function catalogueIn(menus: readonly Menu[]): Row[] {
  const entry = menus.map(({ bundle }) => bundle.index.assets['json/LvInfos']).find(Boolean);
  return (entry as unknown as { json: Row[] }).json;
}

/** Adds the first levels that there is room for, and returns their number. */
async function addLevels(
  content: Package,
  { limits }: Host,
  rows: readonly Row[],
  levelIn: (row: Row) => Promise<Files>,
  thumbnails: HostBundle,
): Promise<number> {
  let room = limits.all - sizeOf(content.all);
  let number = 1;
  for (const [i, row] of rows.entries()) {
    const files = await levelIn(row);
    const shown = sizeOf(filesOf(part(thumbnails, rows.slice(0, i + 1).map(thumbnailOf))));
    if (sizeOf(files) + shown > room) return i;
    room -= sizeOf(files);
    if (!content.hasRoom(`levels-${number}`, files)) number += 1;
    content.addLater(`levels-${number}`, levelOf(row), files);
  }
  return rows.length;
}

function write(folder: string, files: Files): void {
  for (const [path, file] of Object.entries(files)) writeWhole(join(folder, path), file);
}
