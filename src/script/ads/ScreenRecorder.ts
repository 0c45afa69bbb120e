import { clock, type TimerId } from '#engine';
import type { Recorder, RecordingApi } from '../base/hosts';

const LONGEST_SECONDS = 300;
/** Well before the host would end the recording. */
const STOP_AFTER_MS = 280_000;

/** Records the level being played, so that the player can share it. */
export class ScreenRecorder {
  recorder: Recorder | null = null;
  /** The last finished recording: its path, or its id on hosts that give one. */
  videoPath = '';
  private videoTimer: TimerId | null = null;

  constructor(private readonly host: () => RecordingApi) {}

  createVideoScreen(): void {
    clock.cancel(this.videoTimer);
    const recorder = this.host().getGameRecorder();
    if (recorder !== this.recorder) this.listenTo(recorder);
    this.recorder = recorder;
    recorder.start({ duration: LONGEST_SECONDS });
    this.videoTimer = clock.after(STOP_AFTER_MS, () => this.stopVideoScreen());
  }

  stopVideoScreen(): void {
    clock.cancel(this.videoTimer);
    this.videoTimer = null;
    this.recorder?.stop();
  }

  private listenTo(recorder: Recorder): void {
    recorder.on('start', () => console.log('Recording'));
    recorder.on('error', (error) => console.log('Recording failed', error));
    recorder.on('stop', (result) => {
      const video = result?.videoPath ?? result?.videoID;
      if (video) this.videoPath = video;
      else console.log('录屏停止，录制失败');
    });
  }
}
