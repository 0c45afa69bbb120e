import { spawn, type ChildProcess } from 'node:child_process';
import { availableParallelism } from 'node:os';
import { join } from 'node:path';
import sharp from 'sharp';
import type { Level } from '../kit/level';
import type { Drawn, Filmed } from '../play/filmer';
import type { Contents } from './Contents';
import { hashOf, readJson, writeWhole } from './files';
import { hands } from './painters';
import { LOSSY, lossyFile } from './sheets';

/** Pixels per design unit: one looks at it for some seconds, and waits for it. */
const SHARPNESS = 1.3;

/** A file with one picture. */
export interface AnswerSheet {
  file: string;
  width: number;
  height: number;
  /** In design units. */
  size: [width: number, height: number];
}

/** Draws the answers of levels, in processes that play the winning roads and see where everything is. */
export class Answers {
  private readonly idle: Filmer[] = [];
  /** So many keep pace with the painters. Each has to warm up: more would take longer. */
  private readonly whenFree = hands(Math.ceil(availableParallelism() / 4));
  /** Changes with the script. */
  private state?: string;

  constructor(
    /** What plays and draws; null while the game's sources have faults. */
    private readonly script: Promise<string | null>,
    /** Where the menus lie: they are made before the levels. */
    private readonly assets: string,
    /** Finished ones are kept here. */
    private readonly folder: string,
    private readonly fontFile: string,
  ) {}

  /** Without a picture it tells what is wrong with the road; nothing while the game's sources have faults. */
  async draw({ name, entries, pictures }: Contents, { row, roads, answer }: Level): Promise<AnswerSheet | { fault?: string }> {
    const script = await this.script;
    if (!script) return {};
    this.state ??= hashOf(script);
    const level = { name, entries, pictures };
    const key = hashOf([this.state, LOSSY, SHARPNESS, level, roads.win, answer]);
    const list = join(this.folder, `answer-${key}.json`);
    const known = readJson<AnswerSheet>(list);
    if (known) return known;
    const { assets, fontFile } = this;
    const filmed: Filmed = { level, assets, row, road: roads.win, style: answer!, fontFile, sharpness: SHARPNESS };
    const drawn = await this.whenFree(() => this.film(script, filmed));
    if (typeof drawn === 'string') return { fault: `the answer can't be drawn along the winning road: ${drawn}` };
    const { pixels, width, height, size } = drawn;
    const image = await sharp(pixels, { raw: { width, height, channels: 4 } }).removeAlpha().webp(LOSSY).toBuffer();
    // A page that was opened before an update asks for the name that it knows: only another picture has another one.
    const sheet = { file: lossyFile(hashOf(image.toString('base64'))), width, height, size };
    writeWhole(join(this.folder, sheet.file), image);
    writeWhole(list, JSON.stringify(sheet));
    return sheet;
  }

  /** Ends the processes; each takes some memory. */
  end(): void {
    for (const filmer of this.idle.splice(0)) filmer.end();
  }

  /** What fails is tried again in a new process: neither a busy machine nor the levels before this one make a fault of it. */
  private async film(script: string, filmed: Filmed): Promise<Drawn | string> {
    const drawn = await this.filmWith(this.idle.pop() ?? new Filmer(script), filmed);
    return typeof drawn === 'string' ? this.filmWith(new Filmer(script), filmed) : drawn;
  }

  private async filmWith(filmer: Filmer, filmed: Filmed): Promise<Drawn | string> {
    const drawn = await filmer.draw(filmed);
    if (typeof drawn === 'string') filmer.end();
    else this.idle.push(filmer);
    return drawn;
  }
}

/** A process that draws one answer after another. The painter ends it where it fails. */
class Filmer {
  private readonly process: ChildProcess;
  private hear: (reply: Drawn | string) => void = () => undefined;

  constructor(script: string) {
    // No file holds the script: builds of other sources may run at the same time.
    const run = ['-e', 'process.once("message", eval)'];
    this.process = spawn(process.execPath, run, { serialization: 'advanced', stdio: ['ignore', 'ignore', 'ignore', 'ipc'] });
    this.process.on('message', (reply: Drawn | string) => this.hear(reply));
    this.process.on('error', ({ message }) => this.hear(message));
    this.process.on('exit', (code, signal) => this.hear(`the painter has failed (${signal ?? code})`));
    this.process.send(script);
  }

  /** Answers what went wrong if there is no picture. */
  draw(filmed: Filmed): Promise<Drawn | string> {
    return new Promise((resolve) => {
      this.hear = resolve;
      this.process.send(filmed);
    });
  }

  end(): void {
    this.process.kill();
  }
}
