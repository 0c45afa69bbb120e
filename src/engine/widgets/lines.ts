import { widthOf } from './font';

/** What stays together: a word or one Chinese character, with the punctuation that no line begins with. */
const PIECES = /(?:[A-Za-z0-9'’\-_.]+|[^])[，。！？、；：”’）】》…—,.!?;:)\]}%~]{0,6}\s*/gu;

/** Breaks a text at its own line breaks and wherever it gets too wide. */
export function breakLines(text: string, size: number, width = Infinity): string[] {
  const paragraphs = text.split('\n');
  return width === Infinity ? paragraphs : paragraphs.flatMap((paragraph) => breakParagraph(paragraph, size, width));
}

function breakParagraph(text: string, size: number, width: number): string[] {
  const lines: string[] = [];
  let line = '';
  for (const piece of text.match(PIECES) ?? []) {
    if (line && widthOf((line + piece).trimEnd(), size) > width) {
      lines.push(line.trimEnd());
      line = '';
    }
    line += piece;
  }
  return [...lines, line.trimEnd()];
}
