import { clamp } from '../math';
import { clock, type TimerId } from '../time/clock';
import { STEP_SECONDS, steps } from '../time/steps';
import type { AudioClip } from './AudioClip';
import type { Heard } from './AudioOutput';

/** A clip that plays or is paused. It runs on the game's clock, heard or not. */
export class Sound implements Heard {
  onEnd: (() => void) | null = null;

  private isRunning = false;
  private from = 0;
  private since = 0;
  private end: TimerId | null = null;
  private loudness = 1;

  constructor(
    readonly clip: AudioClip,
    private loops: boolean,
    /** Called when the clip has come to its natural end. */
    private readonly ended: () => void,
  ) {}

  get isPlaying(): boolean {
    return this.isRunning;
  }

  get position(): number {
    const passed = this.isRunning ? (steps.current - this.since) * STEP_SECONDS : 0;
    return this.loops ? (this.from + passed) % this.clip.seconds : this.from + passed;
  }

  get volume(): number {
    return this.loudness;
  }
  /** Louder than the clip itself is not possible. */
  set volume(volume: number) {
    this.loudness = clamp(volume, 0, 1);
  }

  get loop(): boolean {
    return this.loops;
  }
  set loop(on: boolean) {
    const wasRunning = this.isRunning;
    this.pause();
    this.loops = on;
    if (wasRunning) this.run();
  }

  run(): void {
    this.isRunning = true;
    this.since = steps.current;
    if (!this.loops) this.end = clock.after((this.clip.seconds - this.from) * 1000, this.ended);
  }

  pause(): void {
    this.from = this.position;
    this.isRunning = false;
    clock.cancel(this.end);
  }
}
