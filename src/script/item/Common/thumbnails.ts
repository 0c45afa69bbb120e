/*
 * Loads or preloads level pictures from one bundle, with a shared path rule so that both ask for
 * the same asset.
 */
import { SpriteFrame } from '#engine';
import { BUNDLE_TYPE_ENUM } from '../../base/EnumIndex';
import type { LvInfo } from '../../base/LvInfo';
import { ResManager } from '../../manager/ResManager';

/**
 * A type of 3 and an lv of 12 give game_3_12.
 */
const pathOf = ({ type, lv }: LvInfo) => `game_${type}_${lv}`;

/** A level's small picture. */
export function loadThumbnail(level: LvInfo): Promise<SpriteFrame> {
  return ResManager.ins.loadRes(pathOf(level), SpriteFrame, BUNDLE_TYPE_ENUM.LEVEL_SPR);
}

export function preloadThumbnail(level: LvInfo): void {
  ResManager.ins.preloadRes(pathOf(level), SpriteFrame, BUNDLE_TYPE_ENUM.LEVEL_SPR);
}
