import { basename, join } from 'node:path';
import { renderAsync } from '@resvg/resvg-js';
import { MaxRectsPacker } from 'maxrects-packer/dist/maxrects-packer.mjs';
import sharp from 'sharp';
import type { PictureEntry } from '../../src/engine/assets/BundleIndex';
import type { Picture } from '../kit/assets';
import { hashOf, readJson, writeWhole } from './files';
import { whenFree } from './painters';

/** Counted up when sheets are drawn differently, so that old ones are not taken from the cache. */
const VERSION = 2;
/** Every phone's graphics take this many pixels in one piece. */
const MOST = 4096;
/**
 * A picture's outermost pixels are repeated around it, so that its neighbours never shine through: in a small window a
 * smoothed edge reads so far beyond the picture.
 */
const GAP = 3;

type Place = Pick<PictureEntry, 'region' | 'size' | 'trim'>;

interface PaintedSheet {
  file: string;
  width: number;
  height: number;
  /** The places of the pictures, by their numbers in the list that was painted. */
  places: Record<number, Place>;
}

interface Painter {
  /** Pixels per design unit. */
  sharpness: number;
  /** The typeface for words in pictures. */
  fontFile: string;
  /** Finished sheets are kept here, named by what is on them. */
  folder: string;
  /** For pictures that may lose a little, and then weigh little. */
  isLossy?: boolean;
}

/** How images of answers are written; their files have names by which other tools know them. */
export const LOSSY = { quality: 58, effort: 5, smartSubsample: true };
export const lossyFile = (key: string) => `answer-${key}.webp`;

/** Draws pictures side by side on as few sheets as they need. */
export async function paintSheets(pictures: readonly Picture[], painter: Painter): Promise<PaintedSheet[]> {
  if (pictures.length === 0) return [];
  const typeface = pictures.some(hasWords) ? [basename(painter.fontFile)] : [];
  const key = hashOf([VERSION, painter.sharpness, pictures, ...typeface, ...(painter.isLossy ? [LOSSY] : [])]);
  const list = join(painter.folder, `${key}.json`);
  const known = readJson<PaintedSheet[]>(list);
  if (known) return known;

  const packer = new MaxRectsPacker(MOST, MOST, 0, { smart: true, pot: false, square: false });
  const painted = await Promise.all(pictures.map((picture) => whenFree(() => paint(picture, painter))));
  for (const [number, each] of painted.entries()) {
    packer.add(each.width + 2 * GAP, each.height + 2 * GAP, { ...each, number });
  }
  const sheets = await Promise.all(
    packer.bins.map(async ({ width, height, rects }, i) => {
      const file = painter.isLossy ? lossyFile(`${key}-${i}`) : `${key}-${i}.webp`;
      const pixels = Buffer.alloc(width * height * 4);
      const places: Record<number, Place> = {};
      for (const rect of rects) {
        const each = rect.data as Painted & { number: number };
        const x = rect.x + GAP;
        const y = rect.y + GAP;
        copyPixels(each, pixels, width, x, y);
        places[each.number] = { region: [x, y, each.width, each.height], size: each.size, trim: each.trim };
      }
      unmultiply(pixels);
      // Quickly, not tightly: the finished page takes its time for that.
      const options = painter.isLossy ? LOSSY : { lossless: true, effort: 0 };
      const image = sharp(pixels, { raw: { width, height, channels: 4 } }).webp(options);
      writeWhole(join(painter.folder, file), await whenFree(() => image.toBuffer()));
      return { file, width, height, places };
    }),
  );
  writeWhole(list, JSON.stringify(sheets));
  return sheets;
}

/** A picture's pixels, and which of them are more than an empty border. */
interface Painted extends Pick<Place, 'size' | 'trim'> {
  pixels: Buffer;
  /** Pixels in a whole row. */
  row: number;
  left: number;
  top: number;
  width: number;
  height: number;
}

const hasWords = ({ svg }: Picture) => svg.includes('<text');

async function paint(picture: Picture, { sharpness, fontFile }: Painter): Promise<Painted> {
  const density = picture.sharpness ?? sharpness;
  const image = await renderAsync(picture.svg, {
    fitTo: { mode: 'width', value: Math.max(1, Math.round(picture.width * density)) },
    font: { loadSystemFonts: false, ...(hasWords(picture) && { fontFiles: [fontFile], defaultFontFamily: 'ZCOOL KuaiLe' }) },
  });
  const pixels = image.pixels;
  const row = image.width;
  const size: Place['size'] = [picture.width, picture.height];
  const { left, top, right, bottom } = content(pixels, row, image.height);
  const width = right - left;
  const height = bottom - top;
  if (width === row && height === image.height) return { pixels, row, left, top, width, height, size };
  const units = (length: number) => Math.round((length * 100 * picture.width) / row) / 100;
  return { pixels, row, left, top, width, height, size, trim: [left, top, width, height].map(units) as Place['trim'] };
}

/** The box of what is not transparent, with a pixel of air where there is some. */
function content(pixels: Buffer, width: number, height: number) {
  const colours = new Uint32Array(pixels.buffer, pixels.byteOffset, width * height);
  const isEmpty = (from: number, step: number, count: number) => {
    for (let i = 0, at = from; i < count; i++, at += step) if (colours[at] !== 0) return false;
    return true;
  };
  let top = 0;
  let bottom = height;
  let left = 0;
  let right = width;
  while (top < bottom && isEmpty(top * width, 1, width)) top += 1;
  while (bottom > top && isEmpty((bottom - 1) * width, 1, width)) bottom -= 1;
  const rows = bottom - top;
  while (left < right && isEmpty(top * width + left, width, rows)) left += 1;
  while (right > left && isEmpty(top * width + right - 1, width, rows)) right -= 1;
  if (rows === 0) return { left: 0, top: 0, right: 1, bottom: 1 };
  return {
    left: Math.max(0, left - 1),
    top: Math.max(0, top - 1),
    right: Math.min(width, right + 1),
    bottom: Math.min(height, bottom + 1),
  };
}

function copyPixels(picture: Painted, to: Buffer, toRow: number, x: number, y: number): void {
  const { pixels, row, left, top, width, height } = picture;
  for (let dy = -GAP; dy < height + GAP; dy++) {
    const from = ((top + Math.min(Math.max(dy, 0), height - 1)) * row + left) * 4;
    const at = ((y + dy) * toRow + x) * 4;
    pixels.copy(to, at, from, from + width * 4);
    for (let dx = 0; dx < GAP; dx++) {
      pixels.copy(to, at - (dx + 1) * 4, from, from + 4);
      pixels.copy(to, at + (width + dx) * 4, from + (width - 1) * 4, from + width * 4);
    }
  }
}

/** The renderer's colours are multiplied by their opacity, an image file's are not. */
function unmultiply(pixels: Buffer): void {
  for (let i = 0; i < pixels.length; i += 4) {
    const opacity = pixels[i + 3]!;
    if (opacity === 0 || opacity === 255) continue;
    for (let channel = i; channel < i + 3; channel++) {
      pixels[channel] = Math.min(255, Math.round((pixels[channel]! * 255) / opacity));
    }
  }
}
