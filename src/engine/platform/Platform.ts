import type { FileSource } from '../assets/files';
import type { AudioOutput } from '../audio/AudioOutput';

/**
 * All that the engine needs of what it runs in; a web page and a mini-game host each bring it. They also tell `view` how
 * large the window is, and `fingers` what the player does. A game that is hidden gets no frames and makes no sound.
 */
export interface Platform {
  /** Where the player sees the game. */
  readonly canvas: HTMLCanvasElement;
  readonly files: FileSource;
  readonly sound: AudioOutput;
  nextFrame(callback: (milliseconds: number) => void): void;
}
