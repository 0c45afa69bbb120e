// The hand in which answers are marked.
export const RED = '#ee2f45';
/** For the painter; the file comes with the first answer. */
export const font = { loadSystemFonts: false, fontFiles: [] as string[], defaultFontFamily: 'ZCOOL KuaiLe' };

/** A drawing and its size; it begins at its upper left corner. */
export interface Block {
  width: number;
  height: number;
  drawing: string;
}

export const short = (value: number) => Math.round(value * 100) / 100;

const widthOf = (text: string) => [...text].reduce((sum, sign) => sum + (sign <= '\xff' ? 0.56 : 1), 0);

export const badgeWidth = (text: string, size: number) => Math.max(size * 1.6, size * (0.75 + widthOf(text)));

/** A number, and perhaps a word, around a point. */
export function badge(text: string, x: number, y: number, size = 34): string {
  if (!text) return '';
  const [width, height] = [badgeWidth(text, size), size * 1.6];
  const at = `x="${short(x - width / 2)}" y="${short(y - height / 2)}"`;
  const box = `${at} width="${short(width)}" height="${short(height)}" rx="${short(height / 2)}"`;
  return (
    `<rect ${box} fill="${RED}" stroke="#fff" stroke-width="${short(size * 0.15)}"/>` +
    `<text x="${short(x)}" y="${short(y + size * 0.35)}" font-size="${size}" text-anchor="middle" fill="#fff">${text}</text>`
  );
}

/** A part of a drawing at that size, and nothing of the rest. */
export function cutOut(drawing: string, part: { x: number; y: number; width: number; height: number }, scale: number): Block {
  const [width, height] = [short(part.width * scale), short(part.height * scale)];
  const box = [part.x - part.width / 2, part.y - part.height / 2, part.width, part.height].map(short).join(' ');
  return { width, height, drawing: `<svg width="${width}" height="${height}" viewBox="${box}">${drawing}</svg>` };
}
