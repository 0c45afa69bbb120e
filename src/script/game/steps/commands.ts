/*
 * Passes steps on to what lies outside the item's own movement and look: speech bubbles, sounds,
 * events and the level's ending. Promises are dropped with `void`, so a bubble or clip that is
 * still loading does not hold up the list.
 */
import { pauseTweens, resumeTweens, stopTweens } from '#engine';
import { EVENT_NAME_ENUM } from '#script/base/EnumIndex';
import { AudioManager } from '#script/manager/AudioManager';
import { EventManager } from '#script/manager/EventManager';
import type { StepValues } from '../LvJson';
import { playLevelClip } from '../speech/sounds';
import { showTalk } from '../speech/TalkBubble';
import type { Performers } from '.';

/**
 * What the other tables do not claim by name pattern lands here, so a new step name without such a
 * pattern needs an entry below.
 */
type Commands = Exclude<
  keyof StepValues,
  'delay' | 'active' | `${string}${'By' | 'To'}` | `set${string}` | `${string}${'Ani' | 'Animation'}`
>;

/**
 * Keyed by the step's value; a word that is not in the table does nothing.
 */
const STOP = { stop: stopTweens, pause: pauseTweens, resume: resumeTweens };

/** Commands to the rest of the game; the list goes on at once. */
export const getOtherCallTween: Performers<Commands> = {
  talk_1: (item, step) => void showTalk(item, step, 1),
  talk_2: (item, step) => void showTalk(item, step, 2),
  talk_3: (item, step) => void showTalk(item, step, 3),
  talk_4: (item, step) => void showTalk(item, step, 4),
  // The same bubble as `talk_4`; `showTalk` reads the angle from `timeScale` for both.
  talk_4_scale: (item, step) => void showTalk(item, step, 4),
  audio: (_item, { value }) => void (value && playLevelClip(value)),
  stop: (item, { value }) => value && STOP[value]?.(item.node),
  stopBg: () => AudioManager.stopBG(),
  stopAudio: (_item, { value }) => AudioManager.stopAudioForName(value),
  stopAllAudio: () => AudioManager.stopAllAudio(),
  // The item goes along with the payload, so listeners know the sender.
  finish: (item, { value }) => void EventManager.ins.emit(EVENT_NAME_ENUM.FINISH_INTER_TWEEN, value, item),
  otherTween: (_item, { node, value }) =>
    void (node && EventManager.ins.emit(EVENT_NAME_ENUM.RUN_NODE_TWEEN, node, value)),
  switchBgm: (item, { value, time }) => value && item.level?.switchBgm(value.resUrl, value.value, time),
  armatureScale: (item, { time, timeScale }) => item.puppet.setPace(time, timeScale),
  CountEn: (item, { node, value = '', time = 0, timeScale = 0 }) =>
    node ? item.CountEnFun(node, value, time, timeScale) : undefined,
  win: (item, { value }) => item.level?.ending.win(value),
  openWin: (item, { value }) => item.level?.ending.win(value),
  over: (item) => item.level?.ending.lose(),
  // The table's type demands an entry; `performStep` turns the missing result into an empty tween.
  repeat: () => undefined,
};
