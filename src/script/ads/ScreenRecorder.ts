import { clock, type TimerId } from '#engine';
import type { Recorder } from '../base/hosts';
import { accepts } from './accepts';

const LONGEST_SECONDS = 300;
/** Well before the host would end the recording. */
const STOP_AFTER_MS = 280_000;

const logFailure = (error: unknown) => console.log('Recording failed', error);

/** Records the level being played, so that the player can share it. */
export class ScreenRecorder<R extends Recorder> {
  recorder: R | null = null;
  /** The last finished recording; empty before the first one. */
  videoPath = '';
  private videoTimer: TimerId | null = null;

  constructor(
    private readonly getRecorder: () => R,
    /** Each host has a way of its own to tell of a recording's end. */
    private readonly listen: (recorder: R, onStop: (video?: string) => void, onError: (error: unknown) => void) => void,
  ) {}

  /** Levels are played all the same where the host has no recorder. */
  createVideoScreen(): void {
    clock.cancel(this.videoTimer);
    void accepts(() => this.start());
  }

  stopVideoScreen(): void {
    clock.cancel(this.videoTimer);
    this.videoTimer = null;
    void accepts(() => this.recorder?.stop());
  }

  private start(): void {
    const recorder = this.getRecorder();
    if (recorder !== this.recorder) this.listen(recorder, (video) => this.keep(video), logFailure);
    this.recorder = recorder;
    recorder.start({ duration: LONGEST_SECONDS });
    this.videoTimer = clock.after(STOP_AFTER_MS, () => this.stopVideoScreen());
  }

  private keep(video?: string): void {
    if (video) this.videoPath = video;
    else console.log('录屏停止，录制失败');
  }
}
