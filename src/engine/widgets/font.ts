/** Lengths are parts of the font size. */
export interface FontMeasures {
  ascent: number;
  descent: number;
  /** What most characters take, and the width of each other one. */
  width: number;
  widths: Readonly<Record<string, number>>;
}

/** The one typeface of the game. Texts are measured from its table, so they are the same with and without a page. */
export const font = {
  family: 'Comic',
  measures: { ascent: 0.88, descent: 0.12, width: 1, widths: {} } as FontMeasures,
};

export function setFont(measures: FontMeasures): void {
  font.measures = measures;
}

export function widthOf(text: string, size: number): number {
  const { width, widths } = font.measures;
  let sum = 0;
  for (const character of text) sum += widths[character] ?? (character < '\u2000' ? 0.55 : width);
  return sum * size;
}
