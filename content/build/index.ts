import { existsSync, readdirSync, readFileSync, rmSync } from 'node:fs';
import { basename, join, relative } from 'node:path';
import { setImmediate } from 'node:timers/promises';
import { fileURLToPath } from 'node:url';
import { loadEnv } from 'vite';
import { GAME_TYPE_ENUM } from '../../src/script/base/EnumIndex';
import { selectGame } from '../../src/script/global';
import { order } from '../catalogue';
import type { BundleSource } from '../kit/bundle';
import type { Picture } from '../kit/assets';
import type { Level, LevelCard, ListedLevel } from '../kit/level';
import { praiseAt, praised } from '../kit/level/praise';
import { Answers } from './answers';
import { buildBundle, type Built, type Workshop } from './buildBundle';
import { describe, faultsOf, type Found } from './faults';
import { hashOf, removeOld, writeWhole } from './files';
import { cutFont, plainFont, signsIn, signsOf } from './font';
import { Memory } from './Memory';
import { makeModules, makeScript } from './modules';
import { paintShareCard } from './shareCard';
import { SourceFiles } from './SourceFiles';

const root = fileURLToPath(new URL('../..', import.meta.url));
const HERE = join(root, 'content/build');
/** Reads the sheets. It runs as one of them, so that both mean the same component classes. */
const READER = join(HERE, 'Contents.ts');
/** Plays the winning roads and draws the answers. */
const FILMER = join(root, 'content/play/filmer.ts');
/** So many levels are made side by side: one is painted while others are packed or wait for their answers. */
const AT_ONCE = 6;

interface BuildOptions {
  /** The folder of the shared bundles' sheets. */
  shared: string;
  /** The folder of the levels' sheets, each named like its level. */
  levels: string;
  /** Where the bundles go. */
  out: string;
  /** Keeps what need not be made again. */
  cache: string;
  /** Hears how far it is. */
  tell(doing: string, done?: number, all?: number): void;
}

interface BuildReport {
  /** All bundles that are there now. */
  bundles: { name: string; bytes: number; isNew: boolean }[];
  /** What is wrong in the sheets: where and what. A sheet that can't be read leaves its bundle as it was. */
  faults: string[];
  seconds: number;
}

interface Sheet {
  name: string;
  file: string;
}

/** What a sheet exports by default. Some bundles list the levels. */
type Exported = BundleSource | ((levels: readonly ListedLevel[]) => BundleSource);

/** A record holds as long as its state: that changes with the sheet, with all that it uses and with the build. */
interface Card extends LevelCard {
  state: string;
  /** Changes with the thumbnail. */
  look: string;
}
interface Made extends Built {
  state: string;
  /** Changes with the levels, for a bundle that lists them. */
  catalogue?: string;
}

/** Runs sheets, and what turns them into bundles. */
interface Opened<T> {
  run(sheet: Sheet): T;
  workshop: Workshop;
}

/**
 * Makes the bundles whose sheets have changed: first what the level selection needs, then the levels, and those that
 * somebody waits for before the others. A sheet with faults keeps none of the others back.
 */
export class ContentBuild {
  private readonly began = performance.now();
  private readonly options: BuildOptions;
  private readonly shared: readonly Sheet[];
  private readonly levels: readonly Sheet[];
  private readonly sources: SourceFiles;
  /** Those of the deployment: only the menus show any. */
  private readonly settings = loadEnv('production', root);
  private readonly cards: Memory<Card>;
  private readonly thumbnails: Memory<Picture>;
  private readonly bundles: Memory<Made>;
  private readonly fresh = new Set<string>();
  private readonly faults: string[] = [];
  /** Makes each of the levels that are left. */
  private readonly left = new Map<string, () => Promise<void>>();
  private readonly making = new Map<string, Promise<void>>();
  private answers: Answers | null = null;
  private menus?: Promise<void>;
  /** The last one that somebody has asked for. */
  private wanted?: Promise<void>;
  isStopped = false;

  constructor(options: Partial<BuildOptions> = {}) {
    const games = Object.values(GAME_TYPE_ENUM);
    if (!games.includes(selectGame)) throw new Error(`No game is called "${selectGame}". VITE_GAME is one of ${games.join(', ')}`);
    this.options = {
      shared: join(root, 'content/bundles'),
      levels: join(root, 'content/levels'),
      out: join(root, 'build/public/assets'),
      cache: join(root, 'build/cache'),
      tell: () => undefined,
      ...options,
    };
    const { shared, levels, cache } = this.options;
    this.shared = sheetsIn(shared);
    this.levels = sheetsIn(levels);
    this.cards = new Memory(join(cache, 'levels'));
    this.thumbnails = new Memory(join(cache, 'thumbnails'));
    this.bundles = new Memory(join(cache, 'bundles'));
    const filesIn = (folder: string) => readdirSync(folder).map((file) => join(folder, file));
    const build = [...filesIn(HERE), ...filesIn(join(root, 'content/play')), join(root, 'package-lock.json')];
    const rest = build.map((file) => readFileSync(file, 'utf8'));
    this.sources = new SourceFiles(root, join(cache, 'imports.json'), hashOf(rest));
  }

  knows(level: string): boolean {
    return order.includes(level);
  }

  /** Makes all but the levels' own bundles. Of other levels than these, what is remembered will do. */
  makeMenus(only: readonly string[] = []): Promise<void> {
    this.menus ??= this.readLevels(only).then(() => this.makeShared());
    return this.menus;
  }

  /** Makes a level before the others, unless it is there. */
  want(name: string): Promise<void> {
    this.wanted = this.makeLevel(name);
    return this.wanted;
  }

  /** Makes all that is left, or no more than these levels of it. */
  async finish(only: readonly string[] = []): Promise<BuildReport> {
    await this.makeMenus(only);
    if (only.length > 0) for (const name of this.left.keys()) if (!only.includes(name)) this.left.delete(name);
    const all = this.left.size;
    const worker = async () => {
      for (let [next] = this.left.keys(); next !== undefined; [next] = this.left.keys()) {
        this.options.tell('Drawing the levels', all - this.left.size, all);
        await this.makeLevel(next);
        await this.wanted;
        await turn();
      }
    };
    await Promise.all(Array.from({ length: AT_ONCE }, worker));
    await Promise.all(this.making.values());
    this.answers?.end();
    return this.report();
  }

  /** The bundles that are new, or will be. */
  get changed(): string[] {
    return [...new Set([...this.fresh, ...this.making.keys(), ...this.left.keys()])];
  }

  /** Leaves the rest to another build. */
  stop(): void {
    this.isStopped = true;
    this.left.clear();
  }

  /** Notes what the levels that have changed tell of themselves. */
  private async readLevels(only: readonly string[]): Promise<void> {
    const isNoted = (sheet: Sheet) => this.cards.get(sheet.name)?.state === this.lookOf(sheet);
    const isAsked = ({ name }: Sheet) => only.length === 0 || only.includes(name) || !this.cards.get(name);
    const changed = this.levels.filter((sheet) => isAsked(sheet) && (!isNoted(sheet) || !this.isMade(sheet)));
    if (changed.length === 0) return;
    const { run, workshop } = await this.open<Level>(changed);
    for (const [i, sheet] of changed.entries()) {
      this.options.tell('Reading the levels', i, changed.length);
      if (!isNoted(sheet)) await this.attempt(sheet, () => this.note(sheet, run(sheet)));
      if (isNoted(sheet) && !this.isMade(sheet)) {
        this.left.set(sheet.name, () => this.attempt(sheet, () => this.make(sheet, praised(run(sheet), praiseOf(sheet)), workshop)));
      }
      await turn();
    }
  }

  private async makeLevel(name: string): Promise<void> {
    const make = this.left.get(name);
    this.left.delete(name);
    if (make) this.making.set(name, make());
    await this.making.get(name);
  }

  private note(sheet: Sheet, { name, row, roads, lostOn, thumbnail }: Level): void {
    if (name !== sheet.name) throw new Error(`it holds the level "${name}"`);
    const picture = thumbnail();
    this.thumbnails.set(name, picture);
    this.cards.set(name, { name, row, roads, lostOn, look: hashOf(picture), state: this.lookOf(sheet) });
  }

  private async makeShared(): Promise<void> {
    const levels = this.listed();
    const catalogue = hashOf(levels);
    const changed = this.shared.filter((sheet) => !this.isMade(sheet, catalogue));
    if (changed.length > 0) {
      this.options.tell('Drawing the menus');
      const { run, workshop } = await this.open<Exported>(changed);
      const make = (sheet: Sheet) => {
        const exported = run(sheet);
        const isList = typeof exported === 'function';
        return this.make(sheet, isList ? exported(levels) : exported, workshop, isList ? catalogue : undefined);
      };
      await Promise.all(changed.map((sheet) => this.attempt(sheet, () => make(sheet))));
    }
    await this.writeList();
    const { out, cache } = this.options;
    await paintShareCard(join(out, 'share.png'), cache, await plainFont(cache));
  }

  /** The levels in playing order. */
  private listed(): ListedLevel[] {
    const names = new Set(this.levels.map(({ name }) => name));
    return order.flatMap((name) => {
      const card = names.has(name) && this.cards.get(name);
      return card ? [{ row: card.row, look: card.look, thumbnail: () => this.thumbnails.get(name)! }] : [];
    });
  }

  private async open<T>(sheets: readonly Sheet[]): Promise<Opened<T>> {
    const { out, cache } = this.options;
    const fontFile = await plainFont(cache);
    const hasLevels = sheets.some((sheet) => this.levels.includes(sheet));
    // The first level needs it soon.
    if (hasLevels) this.answers = new Answers(this.makeFilmer(), out, join(cache, 'sheets'), fontFile);
    const { imports, run } = await makeModules(root, [READER, ...sheets.map(({ file }) => file)]);
    this.sources.learn(imports);
    const { Contents } = run(READER) as Pick<Workshop, 'Contents'>;
    return {
      run: ({ file }) => (run(file) as { default: T }).default,
      workshop: { out, cache, fontFile, Contents, answers: this.answers },
    };
  }

  private async makeFilmer(): Promise<string | null> {
    try {
      return await makeScript(root, FILMER);
    } catch (error) {
      this.faults.push(`No answers are drawn: ${describe(error)}`);
      return null;
    }
  }

  private async make(sheet: Sheet, source: BundleSource, workshop: Workshop, catalogue?: string): Promise<void> {
    const before = this.bundles.get(sheet.name);
    const built = await buildBundle(source, workshop);
    const made = { ...built, state: built.lacksAnswer ? '' : this.stateOf(sheet), catalogue };
    this.bundles.set(sheet.name, made);
    this.fresh.add(made.name);
    if (before && before.folder !== made.folder) this.remove(before);
  }

  private async attempt(sheet: Sheet, work: () => void | Promise<void>): Promise<void> {
    try {
      await work();
    } catch (error) {
      this.faults.push(`${relative(root, sheet.file)}: ${describe(error)}`);
    }
  }

  private stateOf(sheet: Sheet): string {
    const state = this.sources.stateOf([READER, sheet.file]);
    return hashOf([state, this.shared.includes(sheet) ? this.settings : praiseOf(sheet)]);
  }

  /** What the catalogue tells of a level does not depend on scripts: so the menus are soon there after a change to them. */
  private lookOf({ file }: Sheet): string {
    return this.sources.stateOf([READER, file], 'src/script');
  }

  private isMade(sheet: Sheet, catalogue?: string): boolean {
    const made = this.bundles.get(sheet.name);
    const isSame = made?.state === this.stateOf(sheet) && (!made.catalogue || made.catalogue === catalogue);
    return isSame && existsSync(join(this.options.out, made.folder, 'index.json'));
  }

  private remove({ folder }: Built): void {
    rmSync(join(this.options.out, folder), { recursive: true, force: true });
  }

  /** What the game reads first: the folders of the bundles, and the typeface with every sign of the sources and the settings. */
  private async writeList(): Promise<void> {
    const { shared, levels, out, cache } = this.options;
    const signs = signsIn([join(root, 'content'), join(root, 'src/script'), shared, levels]);
    const font = await cutFont(signsOf(signs + Object.values(this.settings).join('')), cache);
    if (!existsSync(join(out, font.file))) writeWhole(join(out, font.file), readFileSync(join(cache, font.file)));
    removeOld(out, '.woff2', [font.file]);
    const others = this.shared.flatMap((sheet) => this.bundles.get(sheet.name) ?? []);
    const folders = [
      ...others.flatMap(({ name, aliases = [], folder }) => [name, ...aliases].map((each) => [each, folder])),
      ...this.levels.map(({ name }) => [name, name]),
    ];
    writeWhole(join(out, 'bundles.json'), JSON.stringify({ folders: Object.fromEntries(folders), font }));
  }

  private async report(): Promise<BuildReport> {
    const sheets = [...this.shared, ...this.levels];
    // Another build may have made bundles of sheets that are newer than this one.
    const there = new Set([...sheetsIn(this.options.shared), ...sheetsIn(this.options.levels)].map(({ name }) => name));
    for (const name of this.bundles.names) {
      if (there.has(name)) continue;
      this.remove(this.bundles.get(name)!);
      this.bundles.forget(name);
    }
    const found = sheets.flatMap((sheet): Found[] => {
      const made = this.bundles.get(sheet.name);
      return made ? [{ ...made, sheet: relative(root, sheet.file) }] : [];
    });
    return {
      bundles: found.map(({ name, bytes }) => ({ name, bytes, isNew: this.fresh.has(name) })),
      faults: [
        ...this.faults,
        ...faultsOf(found, await plainFont(this.options.cache)),
        ...misplaced(this.levels),
      ],
      seconds: (performance.now() - this.began) / 1000,
    };
  }
}

/** All that a level's bundle has from its place in the catalogue. */
const praiseOf = ({ name }: Sheet) => praiseAt(order.indexOf(name));

/** Whoever else works in this process has one: somebody may be waiting for a page or a level. */
const turn = () => setImmediate();

/** Each module is a sheet; one that needs several files is a folder with an index. */
function sheetsIn(folder: string): Sheet[] {
  if (!existsSync(folder)) return [];
  return readdirSync(folder, { withFileTypes: true }).flatMap((entry) => {
    const file = join(folder, entry.name, entry.isDirectory() ? 'index.ts' : '');
    return file.endsWith('.ts') && existsSync(file) ? [{ name: basename(entry.name, '.ts'), file }] : [];
  });
}

/** What the playing order tells wrong: it names each level once. */
function misplaced(levels: readonly Sheet[]): string[] {
  if (levels.length === 0) return [];
  const names = levels.map(({ name }) => name);
  const times = (name: string, list: readonly string[]) => list.filter((each) => each === name).length;
  const wrong = [...new Set([...names, ...order])].filter((name) => times(name, order) !== times(name, names));
  return wrong.map((name) => {
    const sheet = times(name, names) ? 'a sheet' : 'no sheet';
    return `content/catalogue.ts: it names ${name} ${times(name, order)} times, and there is ${sheet}`;
  });
}
