import type { AudioClip } from './AudioClip';
import { silence, type AudioOutput } from './AudioOutput';
import { Sound } from './Sound';

/** What plays or is paused, by id. */
const sounds = new Map<number, Sound>();
let lastId = 0;
let music = 0;

function start(clip: AudioClip, loop: boolean, volume: number): number {
  const id = ++lastId;
  const sound = new Sound(clip, loop, () => {
    remove(id);
    sound.onEnd?.();
  });
  sound.volume = volume;
  sounds.set(id, sound);
  sound.run();
  audio.output.start(sound);
  return id;
}

function remove(id: number): void {
  const sound = sounds.get(id);
  if (!sound) return;
  audio.output.stop(sound);
  sounds.delete(id);
}

/** One looping music track and any number of effects. An id is worth nothing any more once its sound has ended. */
export const audio = {
  /** Makes it all heard; what is silent runs just as long. */
  output: silence as AudioOutput,

  play(clip: AudioClip, { loop = false, volume = 1 }: { loop?: boolean; volume?: number } = {}): number {
    return start(clip, loop, volume);
  },

  /** Takes the place of the music that plays. */
  playMusic(clip: AudioClip, volume = 1): number {
    audio.stop(music);
    music = start(clip, true, volume);
    return music;
  },

  stop(id: number): void {
    sounds.get(id)?.pause();
    remove(id);
  },

  pause(id: number): void {
    const sound = sounds.get(id);
    if (!sound?.isPlaying) return;
    audio.output.stop(sound);
    sound.pause();
  },

  resume(id: number): void {
    const sound = sounds.get(id);
    if (!sound || sound.isPlaying) return;
    sound.run();
    audio.output.start(sound);
  },

  pauseMusic(): void {
    audio.pause(music);
  },

  resumeMusic(): void {
    audio.resume(music);
  },

  volume(id: number): number {
    return sounds.get(id)?.volume ?? 0;
  },

  /** Above 1 counts as 1. */
  setVolume(id: number, volume: number): void {
    const sound = sounds.get(id);
    if (!sound) return;
    sound.volume = volume;
    audio.output.change(sound);
  },

  setLoop(id: number, on: boolean): void {
    const sound = sounds.get(id);
    if (!sound || sound.loop === on) return;
    sound.loop = on;
    audio.output.change(sound);
  },

  /** Seconds of the whole clip. */
  length(id: number): number {
    return sounds.get(id)?.clip.seconds ?? 0;
  },

  /** Called when the clip ends by itself, not when it is stopped. */
  onEnd(id: number, callback: (() => void) | null): void {
    const sound = sounds.get(id);
    if (sound) sound.onEnd = callback;
  },

  isPlaying(id: number): boolean {
    return sounds.get(id)?.isPlaying ?? false;
  },
};
