import type { ShareCard, SharingApi } from '../base/hosts';

/** Sends a card that friends can open the game with. */
export function shareCard(host: SharingApi, card: ShareCard): void {
  host.shareAppMessage({
    ...card,
    success: () => console.log('Shared'),
    fail: () => host.showToast({ title: '分享失败', icon: 'none', duration: 1500 }),
  });
}
