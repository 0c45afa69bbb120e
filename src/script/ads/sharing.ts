import { SpriteFrame } from '#engine';
import type { BUNDLE_TYPE_ENUM } from '../base/EnumIndex';
import type { ShareCard, SharingApi } from '../base/hosts';
import { ResManager } from '../manager/ResManager';

/** Sends a card that friends can open the game with. */
export function shareCard(host: SharingApi, card: ShareCard): void {
  host.shareAppMessage({
    ...card,
    success: () => console.log('Shared'),
    fail: () => host.showToast({ title: '分享失败', icon: 'none', duration: 1500 }),
  });
}

/** The address of a picture for a card. A card without one is still sent. */
export async function sharePicture(path: string, slot: BUNDLE_TYPE_ENUM): Promise<string | undefined> {
  try {
    const picture = await ResManager.ins.loadRes(path, SpriteFrame, slot);
    return picture.sheet.url;
  } catch (error) {
    console.log('No picture to share', error);
    return undefined;
  }
}
