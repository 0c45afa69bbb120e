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

/** Makes sounds heard. How long they last is not its business: the game's clock tells. */
export interface AudioOutput {
  /** Fetches a clip's file, so that it can begin at once. Rejects when there is none. */
  prepare(clip: AudioClip): Promise<void>;
  /** From its present position. */
  start(sound: Heard): void;
  stop(sound: Heard): void;
  /** Its volume or looping has changed. */
  change(sound: Heard): void;
}

/** For tests, and until a page makes sound. */
export const silence: AudioOutput = {
  prepare: () => Promise.resolve(),
  start: () => undefined,
  stop: () => undefined,
  change: () => undefined,
};
