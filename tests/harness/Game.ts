import { vi } from 'vitest';
import type { FileSource } from '#engine';
import { diskFiles } from './diskFiles';
import type { Engine } from '../../content/play/Player';
import { SteppingPlayer } from '../../content/play/SteppingPlayer';

export interface GameOptions {
  /** Texts that the player's device keeps; hand the same map to a second game to restart it. */
  storage?: Map<string, string>;
  /** Milliseconds since the epoch; the wall clock then runs with the game. */
  now?: number;
  seed?: number;
  /** The folder of the built bundles. */
  assets?: string;
  /** Brings other bundles than the built ones. */
  files?: FileSource;
  /** Runs before the game's modules load: puts up a fake host, for instance. */
  prepare?: () => void;
}

/** The real game with its real bundles, headless: the test is its player. */
export class Game extends SteppingPlayer {
  private constructor(
    engine: Engine,
    readonly storage: Map<string, string>,
  ) {
    super(engine);
  }

  static async start(options: GameOptions = {}): Promise<Game> {
    const { storage = new Map(), seed = 1, assets = 'build/public' } = options;
    vi.resetModules();
    vi.stubGlobal('localStorage', {
      getItem: (key: string) => storage.get(key) ?? null,
      setItem: (key: string, text: string) => void storage.set(key, String(text)),
    });
    Math.random = seeded(seed);
    options.prepare?.();
    const engine = await import('#engine');
    engine.files.source = options.files ?? diskFiles(assets);
    const game = new Game(engine, storage);
    game.listen();
    await game.boot(options.now);
    return game;
  }

  private listen(): void {
    for (const kind of ['log', 'warn', 'error'] as const) {
      const write = (...parts: unknown[]) => void this.logs.push(parts.map(textOf).join(' '));
      vi.spyOn(console, kind).mockImplementation(write);
    }
  }
}

const textOf = (part: unknown) => (part instanceof Error ? (part.stack ?? '').split('\n', 5).join('\n') : String(part));

/** The same numbers for the same seed. */
function seeded(seed: number): () => number {
  let state = seed >>> 0;
  return () => {
    state = (state + 0x6d2b79f5) >>> 0;
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state);
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 4294967296;
  };
}
