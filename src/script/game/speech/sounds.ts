import { audio } from '#engine';
import { BUNDLE_TYPE_ENUM } from '#script/base/EnumIndex';
import { AudioManager } from '#script/manager/AudioManager';
import { ResManager } from '#script/manager/ResManager';
import type { AudioInfo } from '../LvJson';

/** Shared sounds that the level data name like their own. A level may bring another one. */
const GAME_CLIPS = ['xuandui', '电击'];

/** Plays a clip that the level data name. Without one (effects off, not loaded) the id is missing. */
export async function playLevelClip(info: AudioInfo): Promise<number | undefined> {
  const isShared = GAME_CLIPS.includes(info.resUrl) && !ResManager.ins.levelBundle?.has(`audio/${info.resUrl}`);
  const slot = isShared ? BUNDLE_TYPE_ENUM.GAME : BUNDLE_TYPE_ENUM.LEVEL;
  const id = await AudioManager.playAudio(info.resUrl, info.value ?? 1, slot);
  if (id !== undefined) AudioManager.setAudioLoop(id, info.isRepeat === true);
  if (info.bgmValue !== undefined) AudioManager.setBgValue(info.bgmValue);
  return id;
}

/** How long a played clip lasts; 0 where none plays. */
export function clipLength(id: number | undefined): number {
  return id === undefined ? 0 : audio.length(id);
}
