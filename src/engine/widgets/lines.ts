import { widthOf } from './font';

/** Punctuation that never begins a line. */
const CLOSING = /^[，。！？、；：”’）】》…—,.!?;:)\]}%~]/;
/** What stays together: a word of letters and digits, else one character. */
const PIECES = /[A-Za-z0-9'’\-_.]+|\s|[^]/gu;

/** Breaks a text at its own line breaks and wherever it gets too wide. */
export function breakLines(text: string, size: number, width = Infinity): string[] {
  return text.split('\n').flatMap((paragraph) => (width === Infinity ? paragraph : breakParagraph(paragraph, size, width)));
}

function breakParagraph(text: string, size: number, width: number): string[] {
  const lines: string[] = [];
  let line = '';
  for (const piece of text.match(PIECES) ?? []) {
    if (line && widthOf(line + piece, size) > width && !CLOSING.test(piece)) {
      lines.push(line.trimEnd());
      line = piece.trimStart();
    } else {
      line += piece;
    }
  }
  return [...lines, line];
}
