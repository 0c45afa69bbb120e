import type { AudioClip } from './AudioClip';

/** What an output has to know of a sound; it reads the present values whenever it needs them. */
export interface Heard {
  readonly clip: AudioClip;
  readonly loop: boolean;
  /** 0 to 1 */
  readonly volume: number;
  /** Seconds since the clip's beginning. */
  readonly position: number;
}

/** Makes sounds heard. When a sound ends is not its business: the game's clock tells. */
export interface AudioOutput {
  /** From its present position. */
  start(sound: Heard): void;
  stop(sound: Heard): void;
  /** Its volume or looping has changed. */
  change(sound: Heard): void;
}

/** For tests, and until there is a page. */
export const silence: AudioOutput = { start: () => undefined, stop: () => undefined, change: () => undefined };
