import { SpriteFrame, type Sprite } from '#engine';
import { BUNDLE_TYPE_ENUM } from '#script/base/EnumIndex';
import { ResManager } from '#script/manager/ResManager';

/** Puts a picture of the level's bundle on a sprite when it arrives; one that fails leaves the old picture. */
export async function showLevelPicture(sprite: Sprite | null, path: string): Promise<void> {
  if (!sprite) return;
  try {
    const frame = await ResManager.ins.loadRes(path, SpriteFrame, BUNDLE_TYPE_ENUM.LEVEL);
    if (sprite.isValid) sprite.frame = frame;
  } catch (error) {
    console.error(error);
  }
}
