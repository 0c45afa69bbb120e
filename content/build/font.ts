import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { join } from 'node:path';
import { Font as Outlines, type TTF } from 'fonteditor-core';
import { Blob, Face, Font } from 'harfbuzzjs';
import subsetFont from 'subset-font';
import type { FontMeasures } from '../../src/engine/widgets/font';
import { hashOf, readJson, writeWhole } from './files';

const SIGNS = '@fontsource/zcool-kuaile/files/zcool-kuaile-chinese-simplified-400-normal.woff2';
/** Of the same weight, and with a round zero: that of the other looks like the box of a missing sign. */
const DIGITS = '@fontsource/fredoka/files/fredoka-latin-500-normal.woff2';
/** Says what it is made of: whatever is cut or drawn with it is made anew when that changes. */
const TYPEFACE = 'kuaile-fredoka-500.ttf';

const readPackage = (file: string) => readFileSync(createRequire(import.meta.url).resolve(file));

interface CutFont {
  file: string;
  measures: FontMeasures;
}

const LATIN = String.fromCharCode(...Array.from({ length: 95 }, (_, i) => 32 + i));

export const signsOf = (text: string): string => [...new Set(text)].sort().join('');

/** All signs in the modules of these folders, and so in all texts of the game. */
export function signsIn(folders: readonly string[]): string {
  const files = folders.filter((folder) => existsSync(folder)).flatMap((folder) =>
    readdirSync(folder, { recursive: true, encoding: 'utf8' }).map((file) => join(folder, file)),
  );
  const texts = files.filter((file) => file.endsWith('.ts')).map((file) => readFileSync(file, 'utf8'));
  return signsOf(LATIN + texts.flatMap((text) => text.match(/[^\x20-\x7e]+/g) ?? []).join(''));
}

/** The typeface with no more characters than the game uses, kept in a folder. */
export async function cutFont(characters: string, folder: string): Promise<CutFont> {
  const file = `font-${hashOf([TYPEFACE, characters])}.woff2`;
  const list = join(folder, `${file}.json`);
  const known = readJson<FontMeasures>(list);
  if (known) return { file, measures: known };
  const typeface = readFileSync(await plainFont(folder));
  const measures = measure(await subsetFont(typeface, characters, { targetFormat: 'sfnt' }));
  writeWhole(join(folder, file), await subsetFont(typeface, characters, { targetFormat: 'woff2' }));
  writeWhole(list, JSON.stringify(measures));
  return { file, measures };
}

/** The whole typeface in a form that the painter of pictures reads. */
export async function plainFont(folder: string): Promise<string> {
  const file = join(folder, TYPEFACE);
  if (!existsSync(file)) {
    const signs = await subsetFont(readPackage(SIGNS), '', { keepAllGlyphs: true, targetFormat: 'sfnt' });
    const digits = await subsetFont(readPackage(DIGITS), '0123456789', { targetFormat: 'sfnt' });
    writeWhole(file, withDigits(signs, digits));
  }
  return file;
}

/** Both have a thousand units to their size. */
function withDigits(signs: Buffer, digits: Buffer): Buffer {
  const font = Outlines.create(signs, { type: 'ttf' });
  const ofCode = ({ glyf }: TTF.TTFObject, code: number) => glyf.findIndex(({ unicode }) => unicode?.includes(code));
  const [all, round] = [font.get(), Outlines.create(digits, { type: 'ttf' }).get()];
  for (let code = 48; code < 58; code++) all.glyf[ofCode(all, code)] = round.glyf[ofCode(round, code)]!;
  return font.write({ type: 'ttf', toBuffer: true }) as Buffer;
}

/** Tells which characters the typeface cannot draw; signs that nobody sees don't count. */
export function missingFrom(fontFile: string): (characters: string) => string[] {
  const drawn = new Set(new Face(new Blob(readFileSync(fontFile))).collectUnicodes());
  return (characters) => [...characters].filter((each) => /\P{C}/u.test(each) && !drawn.has(each.codePointAt(0)!));
}

function measure(file: Buffer): FontMeasures {
  const face = new Face(new Blob(file));
  const font = new Font(face);
  const { ascender, descender } = font.hExtents();
  const all = [...face.collectUnicodes()].map((code): [string, number] => [
    String.fromCodePoint(code),
    font.glyphHAdvance(font.glyph(code)!) / face.upem,
  ]);
  const counts = new Map<number, number>();
  for (const [, width] of all) counts.set(width, (counts.get(width) ?? 0) + 1);
  const [width] = [...counts].sort((a, b) => b[1] - a[1])[0] ?? [1];
  return {
    ascent: ascender / face.upem,
    descent: -descender / face.upem,
    width,
    widths: Object.fromEntries(all.filter(([, each]) => each !== width)),
  };
}
