import type { Recorder, RecordingApi } from '#script/base/hosts';
import { FakeHost } from './FakeHost';

type Listener = Parameters<Recorder['on']>[1];

export class FakeRecorder implements Recorder {
  isRecording = false;
  /** What the host tells when the recording stops. */
  result: Parameters<Listener>[0] = {};
  published: string[] = [];
  private stopListeners: Listener[] = [];

  start(): void {
    this.isRecording = true;
  }

  stop(): void {
    this.isRecording = false;
    for (const listener of this.stopListeners) listener(this.result);
  }

  on(event: string, listener: Listener): void {
    if (event === 'stop') this.stopListeners.push(listener);
  }

  publishVideo({ video, callback }: Parameters<Recorder['publishVideo']>[0]): void {
    this.published.push(video);
    callback(null);
  }
}

/** What ByteDance and Kuaishou have in common. */
export class FakeRecordingHost extends FakeHost implements RecordingApi {
  readonly recorder = new FakeRecorder();
  /** The query that the game is launched with. */
  query: Record<string, string> = {};
  isOnDesktop = false;
  subscriptions: string[] = [];

  getLaunchOptionsSync(): { query: Record<string, string> } {
    return { query: this.query };
  }

  getGameRecorder(): FakeRecorder {
    return this.recorder;
  }

  addShortcut({ success }: Parameters<RecordingApi['addShortcut']>[0]): void {
    this.isOnDesktop = true;
    success?.({});
  }

  requestSubscribeMessage(options: Parameters<RecordingApi['requestSubscribeMessage']>[0]): void {
    this.subscriptions.push(...options.tmplIds);
    const result = { errMsg: 'requestSubscribeMessage:ok' };
    options.success?.(result);
    options.complete?.(result);
  }
}
