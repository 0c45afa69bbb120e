/*
 * Starts the effects that play on an item: skeleton animations, clips, shakes, label effects,
 * volume changes and the camera flash. The entries pass a step's fields to the item's puppet, to
 * the clip player found on its node or to shared tools. Where the clip player, the label or the
 * sound's id is missing, the step changes nothing.
 */
import { ClipPlayer, instantiate, Label, Prefab } from '#engine';
import { BUNDLE_TYPE_ENUM } from '#script/base/EnumIndex';
import { ActionTools } from '#script/common/ActionTools';
import { AudioManager } from '#script/manager/AudioManager';
import { ResManager } from '#script/manager/ResManager';
import type { LvItem } from '../LvItem';
import type { StepValues } from '../LvJson';
import { childrenFirst } from '../Puppet';
import type { Performers } from '.';

/**
 * Picked by the ending of the name, so a new such name in `StepValues` must get an entry below
 * before this compiles.
 */
type Animations = Extract<keyof StepValues, `${string}${'Ani' | 'Animation'}`>;

const clipsOf = (item: LvItem) => item.node.findComponent(ClipPlayer);

/** A start time of -1 goes on at the time that the present clip has reached. */
function playClip(item: LvItem, clip: string | undefined, from = 0, speed = 1): void {
  const player = clipsOf(item);
  if (!player || !clip) return;
  // `reached` is read before `play` is entered, so it still belongs to the clip that is being
  // replaced.
  const state = player.play(clip, from === -1 ? player.reached : from);
  // Written on each play, so a step without a speed runs at 1.
  state.speed = speed;
}

/** A camera's flash over the picture, after a moment, with its sound. */
async function playKuaimenAni(item: LvItem, delay: number): Promise<void> {
  try {
    const prefab = await ResManager.ins.loadRes('prefab/node/快门动画', Prefab, BUNDLE_TYPE_ENUM.GAME);
    const picture = item.node.child('maskNode')?.child('huaPre');
    if (!item.isValid || !picture) return;
    const flash = instantiate(prefab);
    // Hidden until the delay is over and the sound's call has resolved; otherwise the flash would
    // show during the wait.
    flash.active = false;
    flash.parent = picture;
    await item.wait(delay);
    await AudioManager.playAudio('快门声', 1, BUNDLE_TYPE_ENUM.GAME);
    flash.active = true;
    await item.wait(0.5);
    flash.active = false;
  } catch (error) {
    console.error(error);
  }
}

/** Animations; the list goes on at once. */
export const getOtherAniTween: Performers<Animations> = {
  armatureAni: (item, { value = '', time, timeScale }) => item.puppet.play(value, time, timeScale),
  // Only a `repeat` of -1 sets the flag; other counts are passed as false.
  shakeAni: (item, { value, time = 0 }) =>
    ActionTools._ins.shakeAni(item.node, value?.repeat === -1, value?.angle ?? 0, time, value?.deT),
  playAnimation: (item, { value, time }) => playClip(item, value, time),
  // The two numbers swap roles here: with `time` 2 and `timeScale` 0.5 the clip starts at 0.5 and
  // runs at speed 2.
  playSDAni: (item, { value, time, timeScale }) => playClip(item, value, timeScale, time),
  stopAnimation: (item, { value }) => clipsOf(item)?.stop(value),
  pauseAnimation: (item, { value }) => clipsOf(item)?.pause(value),
  resumeAnimation: (item, { value }) => clipsOf(item)?.resume(value),
  audioValueAni(item, { value, time = 0 }) {
    const id = AudioManager.audioDic.get(value?.resUrl ?? '');
    if (id === undefined) console.log('未找到音效:', value?.resUrl);
    else ActionTools._ins.audioValueTween(id, value?.value ?? 0, time).start(item.node);
  },
  doLabStrAni(item, { value = '', time = 0 }) {
    const label = childrenFirst(item.node, Label);
    if (label) ActionTools._ins.doLabStrAni(label, value, time);
  },
  gunLabStrAni(item, { value = 0 }) {
    const label = childrenFirst(item.node, Label);
    if (label) ActionTools._ins.gunNumLabAni(label, value);
  },
  // `time` is the wait before the flash, one second if the step names none.
  playKuaimenAni: (item, { time = 1 }) => void playKuaimenAni(item, time),
};
