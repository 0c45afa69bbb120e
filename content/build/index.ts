import { existsSync, mkdirSync, mkdtempSync, readdirSync, readFileSync, rmSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { basename, join, relative } from 'node:path';
import { fileURLToPath } from 'node:url';
import { buildBundle, charactersOf, type Built, type Workshop } from './buildBundle';
import { hashOf, readJson, removeOld, writeWhole } from './files';
import { cutFont, missingFrom, plainFont } from './font';
import { makeModules, runModule } from './modules';
import { paintShareCard } from './shareCard';

const root = fileURLToPath(new URL('../..', import.meta.url));
const HERE = join(root, 'content/build');
/** Reads the sheets. It runs as one of them, so that both mean the same component classes. */
const READER = join(HERE, 'Contents.ts');

interface BuildOptions {
  /** Folders whose modules each export a bundle by default. */
  sources?: readonly string[];
  /** Where the bundles go. */
  out?: string;
  /** Keeps what need not be made again. */
  cache?: string;
}

interface BuildReport {
  /** All bundles that are there now. */
  bundles: { name: string; bytes: number; isNew: boolean }[];
  /** What is wrong in the sheets: where and what. A sheet that can't be read leaves its bundle as it was. */
  faults: string[];
  seconds: number;
}

/** By sheet; `state` changes with the sheet, with all that it uses and with the build. */
type Memory = Record<string, Built & { state: string }>;

/** Builds the bundles whose sheets have changed. One with faults keeps none of the others back. */
export async function buildContent(options: BuildOptions = {}): Promise<BuildReport> {
  const {
    sources = [join(root, 'content/bundles'), join(root, 'content/levels')],
    out = join(root, 'build/public/assets'),
    cache = join(root, 'build/cache'),
  } = options;
  const start = performance.now();
  const sheets = sources.flatMap(sheetsIn);
  const build = hashOf(readdirSync(HERE).map((file) => readFileSync(join(HERE, file), 'utf8')));
  const before = readJson<Memory>(join(cache, 'built.json')) ?? {};
  const after: Memory = {};
  const fresh = new Set<string>();
  const faults: string[] = [];

  mkdirSync(cache, { recursive: true });
  const folder = mkdtempSync(join(cache, 'modules-'));
  try {
    const modules = await makeModules(root, [READER, ...sheets], folder);
    const reader = modules.get(READER)!;
    const { Contents } = runModule(reader) as Pick<Workshop, 'Contents'>;
    const workshop = { out, cache, fontFile: await plainFont(cache), Contents };
    await inParallel(sheets, async (sheet) => {
      const name = relative(root, sheet);
      const module = modules.get(sheet)!;
      const state = `${basename(module)} ${basename(reader)} ${build}`;
      const known = before[name];
      if (known && existsSync(join(out, known.folder, 'index.json'))) after[name] = known;
      if (after[name]?.state === state) return;
      try {
        const { default: source } = runModule(module) as { default?: Parameters<typeof buildBundle>[0] };
        after[name] = { state, ...(await buildBundle(source, workshop)) };
        fresh.add(name);
      } catch (error) {
        faults.push(`${name}: ${describe(error)}`);
      }
    });
  } finally {
    rmSync(folder, { recursive: true, force: true });
  }

  const folders = new Set(Object.values(after).map((bundle) => bundle.folder));
  for (const { folder } of Object.values(before)) {
    if (!folders.has(folder)) rmSync(join(out, folder), { recursive: true, force: true });
  }
  const all = Object.keys(after).sort();
  faults.push(...missingAssets(after), ...sharedNames(after), ...missingSigns(after, await plainFont(cache)));
  writeWhole(join(cache, 'built.json'), JSON.stringify(after));
  await writeList(Object.values(after), out, cache);
  await paintShareCard(join(out, 'share.png'), cache, await plainFont(cache));
  return {
    bundles: all.map((sheet) => ({ name: after[sheet]!.name, bytes: after[sheet]!.bytes, isNew: fresh.has(sheet) })),
    faults,
    seconds: (performance.now() - start) / 1000,
  };
}

/** With the places in the sheets where it happened. */
function describe(error: unknown): string {
  if (!(error instanceof Error)) return String(error);
  const places = (error.stack ?? '').split('\n').filter((line) => /content\/(?!build\/).*:\d+:\d+/.test(line));
  return [error.message, ...places.slice(0, 3)].join('\n');
}

/** Each module is a sheet; one that needs several files is a folder with an index. */
function sheetsIn(folder: string): string[] {
  if (!existsSync(folder)) return [];
  return readdirSync(folder, { withFileTypes: true }).flatMap((entry) => {
    const file = join(folder, entry.name, entry.isDirectory() ? 'index.ts' : '');
    return file.endsWith('.ts') && existsSync(file) ? [file] : [];
  });
}

async function inParallel<T>(items: readonly T[], work: (item: T) => Promise<void>): Promise<void> {
  const waiting = [...items];
  const worker = async () => {
    for (let item = waiting.shift(); item !== undefined; item = waiting.shift()) await work(item);
  };
  await Promise.all(Array.from({ length: availableParallelism() }, worker));
}

/** Paths that name assets which no bundle has. */
function missingAssets(memory: Memory): string[] {
  const all = new Set(Object.values(memory).flatMap(({ name, paths }) => paths.map((path) => `${name}:${path}`)));
  return Object.entries(memory).flatMap(([sheet, { name, wanted }]) =>
    wanted
      .filter(([path]) => !all.has(`${name}:${path}`) && !all.has(path))
      .map(([path, where]) => `${sheet}: ${where}: there is no asset "${path}"`),
  );
}

function sharedNames(memory: Memory): string[] {
  const sheets = Object.keys(memory);
  return sheets.flatMap((sheet, i) => {
    const twin = sheets.slice(0, i).find((other) => memory[other]!.name === memory[sheet]!.name);
    return twin ? [`${sheet}: ${twin} exports the bundle "${memory[sheet]!.name}" too`] : [];
  });
}

/** Texts that would show boxes. */
function missingSigns(memory: Memory, fontFile: string): string[] {
  const missing = missingFrom(fontFile);
  return Object.entries(memory).flatMap(([sheet, { shown }]) => {
    const signs = missing(shown);
    return signs.length > 0 ? [`${sheet}: the typeface has no ${signs.map((sign) => `"${sign}"`).join(', ')}`] : [];
  });
}

/** What the game reads first: the folders of the bundles and the typeface with the characters in use. */
async function writeList(bundles: readonly Built[], out: string, cache: string): Promise<void> {
  const scripts = join(root, 'src/script');
  const code = readdirSync(scripts, { recursive: true, encoding: 'utf8' })
    .filter((file) => file.endsWith('.ts'))
    .map((file) => readFileSync(join(scripts, file), 'utf8'));
  const characters = charactersOf([...bundles.map((bundle) => bundle.characters), ...code].join(''));
  const font = await cutFont(characters, cache);
  if (!existsSync(join(out, font.file))) writeWhole(join(out, font.file), readFileSync(join(cache, font.file)));
  removeOld(out, '.woff2', [font.file]);
  const folders = Object.fromEntries(
    bundles.flatMap(({ name, aliases = [], folder }) => [name, ...aliases].map((each) => [each, folder])),
  );
  writeWhole(join(out, 'bundles.json'), JSON.stringify({ folders, font }));
}
