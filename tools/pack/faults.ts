/*
 * Judges a package by a host's rules and returns each breach as a text; an empty list means that
 * none was found. Each script is parsed into a syntax tree, whose parts are tried one after
 * another against a table of forbidden forms. Kinds of files and total sizes are checked beside
 * that. A script that can't be parsed throws instead of being listed.
 */
import { parseAst } from 'vite';
import type { Files } from './bundles';
import type { Host } from './hosts';

/** Hosts leave out files of other kinds without a word. */
const KNOWN = /\.(js|json|txt|png|jpg|ttf)$/;

interface Syntax {
  type: string;
  [key: string]: unknown;
}

/**
 * Asked only of an object's properties: `{ ...a }` is younger than 2015, while dots in arrays and
 * calls are not.
 */
const isDots = ({ type }: Syntax) => /^(Spread|Rest)Element$/.test(type);

/** What is younger than the language of 2015, or makes code from text, or fetches it. */
const FORBIDDEN: [what: string, holds: (part: Syntax) => unknown][] = [
  ['import()', ({ type }) => type === 'ImportExpression'],
  ['eval', ({ type, callee }) => type === 'CallExpression' && (callee as Syntax).name === 'eval'],
  ['new Function', ({ type, callee }) => type === 'NewExpression' && (callee as Syntax).name === 'Function'],
  ['async', ({ async }) => async],
  ['?.', ({ type }) => type === 'ChainExpression'],
  ['??', ({ operator }) => /^(\?\?|\|\||&&|\*\*)=$|^(\?\?|\*\*)$/.test(String(operator))],
  ['a field of a class', ({ type }) => /^(PropertyDefinition|PrivateIdentifier|StaticBlock)$/.test(type)],
  ['... in an object', ({ type, properties }) => /^Object/.test(type) && (properties as Syntax[]).some(isDots)],
  ['catch without an error', ({ type, param }) => type === 'CatchClause' && !param],
  ['a young pattern', ({ regex }) => regex && isYoung(regex as { pattern: string; flags: string })],
];

/**
 * `(?<` begins both named groups and lookbehinds.
 */
const isYoung = ({ pattern, flags }: { pattern: string; flags: string }) => /\(\?<|\\p\{/i.test(pattern) || /[dsv]/.test(flags);

function* partsOf(part: unknown): Generator<Syntax> {
  if (typeof part !== 'object' || part === null) return;
  if ('type' in part) yield part as Syntax;
  // Goes through arrays and plain fields alike, so it relies on a tree without links back to
  // parents, which would make it endless.
  for (const each of Object.values(part)) yield* partsOf(each);
}

/** What old engines don't understand, or hosts refuse. */
export function scriptFaults(code: string): string[] {
  // A set, so a form used a hundred times is told once.
  const found = new Set<string>();
  for (const part of partsOf(parseAst(code))) {
    for (const [what, holds] of FORBIDDEN) if (holds(part)) found.add(what);
  }
  if (/\/\/(localhost|127\.0\.0\.1)\b/.test(code)) found.add('an address of this machine');
  return [...found];
}

/** What a host would refuse of a package. */
export function faultsIn(files: Files, sizes: Host['limits'], { limits }: Host): string[] {
  const faults = Object.entries(files).flatMap(([path, file]) => {
    if (!KNOWN.test(path)) return [`${path} is of a kind that hosts leave out`];
    return path.endsWith('.js') ? scriptFaults(String(file)).map((what) => `${path} has ${what}`) : [];
  });
  // A size equal to the limit still passes.
  if (sizes.first > limits.first) faults.push(`What comes first has ${sizes.first} bytes of ${limits.first}`);
  if (sizes.all > limits.all) faults.push(`The whole has ${sizes.all} bytes of ${limits.all}`);
  return faults;
}
