/*
 * Gathers the answer pictures through the bundle indexes in catalogue order, shrinks them with
 * sharp and pastes them with their titles into numbered PNG grids. It reads what a build has left
 * on disk, so it has to run after one. A bundle without an index simply adds no cells.
 */
import { join } from 'node:path';
import sharp from 'sharp';
import type { BundleIndex } from '../src/engine/assets/BundleIndex';
import { readJson } from './build/files';
import { isAnswer } from './build/spreadPictures';
import { order } from './catalogue';

const SHEET = { width: 1900, height: 1500 };
const CELL = { width: 304, height: 420 };

/** Saves contact sheets of the answers that the last build has drawn, in playing order. */
export async function answerSheets(folder: string, assets: string): Promise<void> {
  const answers = order.flatMap((name) => {
    const { assets: all, sheets } = readJson<BundleIndex>(join(assets, name, 'index.json')) ?? { assets: {}, sheets: [] };
    const pictures = Object.entries(all).flatMap(([path, asset]) => (isAnswer(path) && asset.type === 'picture' ? [asset] : []));
    // An asset names its sheet by position in the bundle's list, and the whole file of that sheet
    // goes into the cell.
    return pictures.map(({ sheet }) => ({ name, file: join(assets, name, sheets[sheet]!.file) }));
  });
  const columns = Math.floor(SHEET.width / CELL.width);
  // Six columns (1900 / 304) by three rows (1500 / 420) give 18 answers a page.
  const most = columns * Math.floor(SHEET.height / CELL.height);
  for (let first = 0; first < answers.length; first += most) {
    const cells = answers.slice(first, first + most).map(async ({ name, file }, i) => {
      const [left, top] = [(i % columns) * CELL.width, Math.floor(i / columns) * CELL.height];
      const title = Buffer.from(`<svg width="200" height="24"><text x="4" y="18" font-size="18" fill="#fff">${name}</text></svg>`);
      const picture = await sharp(file).resize(CELL.width - 8, CELL.height - 32, { fit: 'inside' }).toBuffer();
      return [{ input: title, left, top }, { input: picture, left, top: top + 24 }];
    });
    const sheet = sharp({ create: { ...SHEET, channels: 3, background: '#333' } }).composite((await Promise.all(cells)).flat());
    // Pages count from 1, as first is a multiple of most: 18 / 18 + 1 makes the second one
    // answers-2.png.
    await sheet.png({ palette: true }).toFile(join(folder, `answers-${first / most + 1}.png`));
  }
}
