/*
 * Adds two WeChat calls to FakeHost that do nothing themselves.
 */
import type { WeChatApi } from '#script/base/hosts';
import { FakeHost } from './FakeHost';

export class FakeWeChat extends FakeHost implements WeChatApi {
  showShareMenu(): void {}
  navigateToMiniProgram(): void {}
}
