import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Plugin } from 'vite';
import { sheetsOf, type BundleIndex, type BundleList } from '../src/engine/assets/BundleIndex';
import { LEVEL_NUM_IN_PAGE } from '../src/script/base/GameIndex';
import type { LvInfo } from '../src/script/base/LvInfo';

/** What is on the screen until the player can choose a level. */
const SEEN = ['GameScene', 'prefab/ui/loadUI', 'prefab/ui/LevelUI'];
const CATALOGUE = 'json/LvInfos';

interface FirstFiles {
  font: string;
  /** Without these there is no level selection. */
  needed: string[];
  /** The small pictures on its first page. */
  pictures: string[];
}

/**
 * A finished page asks for what the level selection needs while its scripts are still on their way, and the game takes it from
 * `firstFiles`. Else each file would wait for the one before.
 */
const ask = ({ needed, pictures }: FirstFiles) => `firstFiles = {};
{
  const ask = (file) => (firstFiles[file] = fetch(file, { cache: file.endsWith('.json') ? 'no-cache' : 'default' }));
  const arrival = async (file) => (await ask(file)).clone().blob();
  const arrivals = (files) => Promise.allSettled(files.map(arrival));
  arrivals(${JSON.stringify(needed)}).then(() => arrivals(${JSON.stringify(pictures)}));
}`;

export function firstFiles(): Plugin {
  let assets = '';
  return {
    name: 'first-files',
    apply: 'build',
    configResolved: ({ publicDir }) => void (assets = join(publicDir, 'assets')),
    transformIndexHtml() {
      const files = readFirstFiles(assets);
      const font = { rel: 'preload', as: 'font', type: 'font/woff2', crossorigin: true, href: files.font };
      return [
        { tag: 'script', children: ask(files), injectTo: 'head' },
        { tag: 'link', attrs: font, injectTo: 'head' },
      ];
    },
  };
}

function readFirstFiles(assets: string): FirstFiles {
  const read = (file: string) => JSON.parse(readFileSync(join(assets, file), 'utf8')) as unknown;
  const { folders, font } = read('bundles.json') as BundleList;
  const shared = new Set(Object.keys(folders).flatMap((name) => (/^\d+_\d+$/.test(name) ? [] : folders[name]!)));
  const bundles = [...shared].map((folder) => ({ folder, index: read(`${folder}/index.json`) as BundleIndex }));
  const bundleWith = (path: string) => {
    const found = bundles.find(({ index }) => path in index.assets);
    if (!found) throw new Error(`No bundle has "${path}"`);
    return found;
  };
  const picturesOf = (paths: readonly string[]) => {
    const files = paths.flatMap((path) => {
      const { folder, index } = bundleWith(path);
      return sheetsOf(index, path).map((sheet) => `assets/${folder}/${index.sheets[sheet]!.file}`);
    });
    return [...new Set(files)];
  };
  const catalogue = bundleWith(CATALOGUE).index.assets[CATALOGUE] as { json: LvInfo[] };
  const firstPage = catalogue.json.slice(0, LEVEL_NUM_IN_PAGE);
  return {
    font: `assets/${font.file}`,
    needed: ['assets/bundles.json', ...[...shared].map((folder) => `assets/${folder}/index.json`), ...picturesOf(SEEN)],
    pictures: picturesOf(firstPage.map(({ type, lv }) => `game_${type}_${lv}`)),
  };
}
