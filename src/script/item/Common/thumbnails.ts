import { SpriteFrame } from '#engine';
import { BUNDLE_TYPE_ENUM } from '../../base/EnumIndex';
import type { LvInfo } from '../../base/LvInfo';
import { ResManager } from '../../manager/ResManager';

const pathOf = ({ type, lv }: LvInfo) => `game_${type}_${lv}`;

/** A level's small picture, or none. */
export async function loadThumbnail(level: LvInfo): Promise<SpriteFrame | null> {
  try {
    return await ResManager.ins.loadRes(pathOf(level), SpriteFrame, BUNDLE_TYPE_ENUM.LEVEL_SPR);
  } catch (error) {
    console.error(error);
    return null;
  }
}

export function preloadThumbnail(level: LvInfo): void {
  ResManager.ins.preloadRes(pathOf(level), SpriteFrame, BUNDLE_TYPE_ENUM.LEVEL_SPR);
}
