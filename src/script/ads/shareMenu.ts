import type { ShareMenuApi } from '../base/hosts';
import { isSet } from '../base/settings';

/** Lets players share the game from the host's own menu. */
export function addShareMenu(host: ShareMenuApi): void {
  host.showShareMenu({ withShareTicket: true, menus: ['shareAppMessage', 'shareTimeline'] });
}

/** Opens a partner's mini program. */
export function openPartner(host: ShareMenuApi, appId: string): void {
  if (!isSet(appId, 'partner program')) return;
  host.navigateToMiniProgram({
    appId,
    path: 'page/index/index?id=123',
    extraData: { foo: 'bar' },
    envVersion: 'develop',
  });
}
