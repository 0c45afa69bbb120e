import type { DesktopApi } from '../base/hosts';
import { Tools } from '../common/Tools';

/** Asks the host to put the game on the device's desktop and remembers under that key that it did. */
export function addShortcut(host: DesktopApi, key: string, onAdded?: () => void): void {
  host.addShortcut({
    success: () => {
      onAdded?.();
      Tools.setStorage(key, true);
    },
    fail: (error) => console.log('Not on the desktop', error),
  });
}
