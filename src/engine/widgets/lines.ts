import { widthOf } from './font';

/** What stays together: a word or one Chinese character, with the punctuation that no line begins with. */
const PIECES = /(?:[A-Za-z0-9'’\-_.]+|[^])[，。！？、；：”’）】》…—,.!?;:)\]}%~]{0,6}\s*/gu;

/** Breaks a text at its own line breaks and wherever it gets too wide. Balanced lines are about as long as each other. */
export function breakLines(text: string, size: number, width = Infinity, isBalanced = false): string[] {
  const paragraphs = text.split('\n');
  if (width === Infinity) return paragraphs;
  return paragraphs.flatMap((paragraph) => {
    const lines = breakParagraph(paragraph, size, width);
    return isBalanced && lines.length > 1 ? balanced(paragraph, size, width, lines) : lines;
  });
}

/** The narrowest lines that are no more of them: a last line of one character looks lost. */
function balanced(text: string, size: number, width: number, lines: string[]): string[] {
  let best = lines;
  for (let narrower = width - size / 2; narrower > width / 2; narrower -= size / 2) {
    const tried = breakParagraph(text, size, narrower);
    if (tried.length > lines.length) break;
    best = tried;
  }
  return best;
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
