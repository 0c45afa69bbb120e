import { widthOf } from './font';

/** What stays together: a word or one Chinese character, with the punctuation that no line ends or begins with. */
const PIECES = /[“‘（【《「]{0,3}(?:[A-Za-z0-9'’\-_.]+|[^])[，。！？、；：”’）】》」…—,.!?;:)\]}%~]{0,6}\s*/gu;
const PAUSE = /[，。！？、；：…—,.!?;:]\s*$/u;

/** What it costs the look of a text to go on in the next line there. */
const AFTER_WORD = 0.2;
const WITHIN_WORD = 0.7;

/** Some hosts have none: there every character is a word. */
const segmenter = typeof Intl !== 'undefined' && 'Segmenter' in Intl ? new Intl.Segmenter('zh', { granularity: 'word' }) : null;

/** Breaks a text at its own line breaks and wherever it gets too wide. Balanced lines are about as long as each other. */
export function breakLines(text: string, size: number, width = Infinity, isBalanced = false): string[] {
  const paragraphs = text.split('\n');
  if (width === Infinity) return paragraphs;
  return paragraphs.flatMap((paragraph) => {
    const lines = breakParagraph(paragraph, size, width);
    return isBalanced && lines.length > 1 ? balanced(paragraph, size, width, lines) : lines;
  });
}

interface Broken {
  readonly cost: number;
  readonly lines: readonly string[];
}

/** No more lines than these, but none that looks lost, and no word in two where that can be helped. */
function balanced(text: string, size: number, width: number, lines: string[]): string[] {
  const pieces = text.match(PIECES) ?? [];
  const wordEnds = new Set([...(segmenter?.segment(text) ?? [])].map(({ index }) => index));
  const known = new Map<string, Broken | null>();

  const best = (from: number, at: number, left: number): Broken | null => {
    if (left === 0) return from === pieces.length ? { cost: 0, lines: [] } : null;
    const key = `${from} ${left}`;
    if (!known.has(key)) known.set(key, search(from, at, left));
    return known.get(key)!;
  };
  const search = (from: number, at: number, left: number): Broken | null => {
    let found: Broken | null = null;
    let line = '';
    for (let to = from; to < pieces.length; ) {
      line += pieces[to++];
      const room = 1 - widthOf(line.trimEnd(), size) / width;
      if (room < 0 && to > from + 1) break;
      const end = at + line.length;
      const rest = best(to, end, left - 1);
      if (!rest) continue;
      const cut = to === pieces.length || PAUSE.test(line) ? 0 : !segmenter || wordEnds.has(end) ? AFTER_WORD : WITHIN_WORD;
      const cost = room * room + cut + rest.cost;
      if (!found || cost < found.cost) found = { cost, lines: [line.trimEnd(), ...rest.lines] };
    }
    return found;
  };
  return [...(best(0, 0, lines.length)?.lines ?? lines)];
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
