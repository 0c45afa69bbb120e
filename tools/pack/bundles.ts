import { existsSync, readFileSync } from 'node:fs';
import { basename, join } from 'node:path';
import sharp from 'sharp';
import subsetFont from 'subset-font';
import { writeWhole } from '../../content/build/files';
import type { BundleIndex, BundleList } from '../../src/engine/assets/BundleIndex';
import { root } from '../machine.mjs';

/** Files by their paths. */
export type Files = Record<string, string | Buffer>;

/** A bundle as hosts take it: they know neither the page's kind of pictures nor of typefaces. */
export interface HostBundle {
  index: BundleIndex;
  pictures: Record<string, Buffer>;
}

const BUILT = join(root, 'build/public/assets');
const CACHE = join(root, 'build/cache/hosts');

const readBuilt = (path: string) => readFileSync(join(BUILT, path));

export const bundleList = () => JSON.parse(readBuilt('bundles.json').toString()) as BundleList;
export const shareCard = () => readBuilt('share.png');

/** Made once: what it is made of gets another name when it changes. */
async function cached(name: string, make: () => Promise<Buffer>): Promise<Buffer> {
  const file = join(CACHE, name);
  if (!existsSync(file)) writeWhole(file, await make());
  return readFileSync(file);
}

export function typeface(file: string): Promise<Buffer> {
  const whole = { keepAllGlyphs: true, targetFormat: 'sfnt' } as const;
  return cached(`${basename(file, '.woff2')}.ttf`, () => subsetFont(readBuilt(file), '', whole));
}

/** 256 colours to a sheet are enough for drawings, and players wait less. Answers are looked at for some seconds only. */
export async function bundleIn(folder: string): Promise<HostBundle> {
  const index = JSON.parse(readBuilt(`${folder}/index.json`).toString()) as BundleIndex;
  const pictures = await Promise.all(
    index.sheets.map(async (sheet) => {
      const isAnswer = sheet.file.startsWith('answer-');
      const file = `${basename(sheet.file, '.webp')}.${isAnswer ? 'jpg' : 'png'}`;
      const picture = await cached(file, () => {
        const image = sharp(readBuilt(`${folder}/${sheet.file}`));
        const packed = isAnswer ? image.flatten({ background: '#fff' }).jpeg({ quality: 60, mozjpeg: true }) : image.png({ palette: true });
        return packed.toBuffer();
      });
      sheet.file = file;
      return [file, picture] as const;
    }),
  );
  return { index, pictures: Object.fromEntries(pictures) };
}

/** Some pictures of a bundle, with no more files than they need. */
export function part({ index, pictures }: HostBundle, paths: readonly string[]): HostBundle {
  const assets = Object.fromEntries(paths.map((path) => [path, index.assets[path]!]));
  const files = Object.values(assets).flatMap((asset) => (asset.type === 'picture' ? index.sheets[asset.sheet]!.file : []));
  return { index: { ...index, assets }, pictures: Object.fromEntries(files.map((file) => [file, pictures[file]!])) };
}

/** Hosts keep a game from reading JSON files, but not texts. */
export const filesOf = ({ index, pictures }: HostBundle): Files => ({ ...pictures, 'index.txt': JSON.stringify(index) });

export const sizeOf = (files: Files) => Object.values(files).reduce((sum, file) => sum + Buffer.byteLength(file), 0);
