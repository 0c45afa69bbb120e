/*
 * Adds Kuaishou's calls to the shared recording host; the common-use mark starts unset, and the
 * panel and exit calls do nothing.
 */
import type { KuaishouApi } from '#script/base/hosts';
import { type FakeRecorder, FakeRecordingHost } from './FakeRecordingHost';

export class FakeKuaishou extends FakeRecordingHost implements KuaishouApi {
  isCommonUse = false;

  getGameRecorder(): FakeRecorder {
    return this.recorder;
  }

  checkCommonUse({ success }: Parameters<NonNullable<KuaishouApi['checkCommonUse']>>[0]): void {
    success?.({ isCommonUse: this.isCommonUse });
  }

  addCommonUse({ success }: Parameters<KuaishouApi['addCommonUse']>[0]): void {
    // Set before the callback, so a check made inside it already finds the mark.
    this.isCommonUse = true;
    success?.({});
  }

  showGridGamePanel(): void {}
  hideGridGamePanel(): void {}
  exitMiniProgram(): void {}
}
