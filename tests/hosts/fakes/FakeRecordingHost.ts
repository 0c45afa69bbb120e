import type { ByteDanceRecorder, KuaishouRecorder, DesktopApi } from '#script/base/hosts';
import { FakeHost } from './FakeHost';

type Listener = (result: { videoPath?: string; videoID?: string }) => void;

/** Hosts differ in how it is asked to tell of its end. */
export class FakeRecorder implements ByteDanceRecorder, KuaishouRecorder {
  isRecording = false;
  /** What the host tells when the recording stops. */
  result = {};
  published: string[] = [];
  private stopListeners: Listener[] = [];

  start(): void {
    this.isRecording = true;
  }

  stop(): void {
    this.isRecording = false;
    for (const listener of this.stopListeners) listener(this.result);
  }

  onStop(listener: Listener): void {
    this.stopListeners.push(listener);
  }

  onError(): void {}

  on(event: string, listener: Listener): void {
    if (event === 'stop') this.onStop(listener);
  }

  publishVideo({ video, callback }: Parameters<KuaishouRecorder['publishVideo']>[0]): void {
    this.published.push(video);
    callback(null);
  }
}

/** What ByteDance and Kuaishou have in common. */
export class FakeRecordingHost extends FakeHost implements DesktopApi {
  readonly recorder = new FakeRecorder();
  /** The query that the game is launched with. */
  query: Record<string, string> = {};
  isOnDesktop = false;
  subscriptions: string[] = [];

  getLaunchOptionsSync(): { query: Record<string, string> } {
    return { query: this.query };
  }

  addShortcut({ success }: Parameters<DesktopApi['addShortcut']>[0]): void {
    this.isOnDesktop = true;
    success?.({});
  }

  requestSubscribeMessage(options: Parameters<DesktopApi['requestSubscribeMessage']>[0]): void {
    this.subscriptions.push(...options.tmplIds);
    const result = { errMsg: 'requestSubscribeMessage:ok' };
    options.success?.(result);
    options.complete?.(result);
  }
}
