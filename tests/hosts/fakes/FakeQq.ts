import type { QqApi } from '#script/base/hosts';
import { FakeHost } from './FakeHost';

export class FakeQq extends FakeHost implements QqApi {
  /** What players send who share the game from the host's menu. */
  menuCard: Parameters<QqApi['onShareAppMessage']>[0] = () => ({ title: '' });

  showShareMenu(): void {}
  navigateToMiniProgram(): void {}
  exitMiniProgram(): void {}

  onShareAppMessage(content: Parameters<QqApi['onShareAppMessage']>[0]): void {
    this.menuCard = content;
  }
}
