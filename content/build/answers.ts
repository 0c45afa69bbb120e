import { fork } from 'node:child_process';
import { join } from 'node:path';
import sharp from 'sharp';
import type { Level } from '../kit/level';
import type { Drawn, Filmed } from '../play/filmer';
import type { Contents } from './Contents';
import { hashOf, readJson, writeWhole } from './files';
import { makeScript } from './modules';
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

/** Draws the answers of levels: each in a process that plays the winning road and sees where everything is. */
export class Answers {
  /** The state of what plays and draws. It is made at once: the first level needs it soon. */
  private readonly script: Promise<string | null>;

  constructor(
    root: string,
    /** Where the menus lie: they are made before the levels. */
    private readonly assets: string,
    /** Finished ones are kept here, named by what they show. */
    private readonly folder: string,
    private readonly fontFile: string,
  ) {
    this.script = makeScript(root, join(root, 'content/play/filmer.ts')).then(
      (code) => {
        writeWhole(this.player, code);
        return hashOf(code);
      },
      () => null,
    );
  }

  private get player(): string {
    return join(this.folder, 'player.cjs');
  }

  /** Null for a road that leads nowhere, and while the game's sources have faults. */
  async draw({ name, entries, pictures }: Contents, { row, roads, answer }: Level): Promise<AnswerSheet | null> {
    const script = await this.script;
    if (!script) return null;
    const level = { name, entries, pictures };
    const key = hashOf([script, LOSSY, SHARPNESS, level, roads.win, answer]);
    const list = join(this.folder, `answer-${key}.json`);
    const known = readJson<AnswerSheet>(list);
    if (known) return known;
    const { assets, fontFile } = this;
    const drawn = await inProcess(this.player, { level, assets, row, road: roads.win, style: answer!, fontFile, sharpness: SHARPNESS });
    if (!drawn) return null;
    const { pixels, width, height, size } = drawn;
    const image = sharp(pixels, { raw: { width, height, channels: 4 } }).removeAlpha();
    const sheet = { file: lossyFile(key), width, height, size };
    writeWhole(join(this.folder, sheet.file), await image.webp(LOSSY).toBuffer());
    writeWhole(list, JSON.stringify(sheet));
    return sheet;
  }
}

/** The painter ends its process where it fails, so this is another one. */
function inProcess(script: string, filmed: Filmed): Promise<Drawn | null> {
  return new Promise((resolve) => {
    const player = fork(script, { serialization: 'advanced', stdio: 'ignore' });
    player.once('message', (drawn: Drawn | null) => {
      resolve(drawn);
      player.kill();
    });
    player.once('error', () => resolve(null));
    player.once('exit', () => resolve(null));
    player.send(filmed);
  });
}
