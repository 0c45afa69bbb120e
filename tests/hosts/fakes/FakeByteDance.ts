/*
 * Adds ByteDance's own calls to the shared recording host. Most answer at once through the
 * caller's success callback, from fields that a test sets beforehand, while a favourite request
 * always fails and the ranking calls do nothing. The update path runs the other way: the game
 * registers a listener, the test calls it through updateReady, and isUpdated shows whether the
 * game then applied the update.
 */
import type { ByteDanceApi, Panel } from '#script/base/hosts';
import { type FakeRecorder, FakeRecordingHost } from './FakeRecordingHost';

export class FakeByteDance extends FakeRecordingHost implements ByteDanceApi {
  override system = { screenWidth: 400, screenHeight: 800, appName: 'Douyin', SDKVersion: '3.10.0' };
  hasSideBar = true;
  /**
   * Does nothing until the game has registered its listener.
   */
  updateReady: () => void = () => {};
  isUpdated = false;

  getUpdateManager(): ReturnType<ByteDanceApi['getUpdateManager']> {
    return {
      onUpdateReady: (listener) => (this.updateReady = listener),
      onUpdateFailed: () => {},
      applyUpdate: () => (this.isUpdated = true),
    };
  }

  getGameRecorderManager(): FakeRecorder {
    return this.recorder;
  }

  checkShortcut({ success }: Parameters<ByteDanceApi['checkShortcut']>[0]): void {
    success?.({ status: { exist: this.isOnDesktop } });
  }

  checkScene({ success }: Parameters<NonNullable<ByteDanceApi['checkScene']>>[0]): void {
    success?.({ isExist: this.hasSideBar });
  }

  navigateToScene({ success }: Parameters<ByteDanceApi['navigateToScene']>[0]): void {
    success?.({});
  }

  /** The game is a favourite already. */
  showFavoriteGuide({ fail }: Parameters<ByteDanceApi['showFavoriteGuide']>[0]): void {
    fail?.({ errNo: 10401 });
  }

  getImRankList(): void {}
  setImRankData(): void {}

  createGridGamePanel(): Panel {
    return { show: () => {}, hide: () => {} };
  }
}
