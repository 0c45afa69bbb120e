import { audio, AudioClip } from '#engine';
import { AdManager } from '../ads/AdManager';
import { BUNDLE_TYPE_ENUM } from '../base/EnumIndex';
import { silence } from '../common/music';
import { Tools } from '../common/Tools';
import { ResManager } from './ResManager';

const SWITCHES = ['isPlayBG', 'isPlayAudio', 'isVib', 'isSubtitle', 'isDialogue'] as const;
type Switch = (typeof SWITCHES)[number];

/** What sounds in a level. The clicks and the music of the screens lie elsewhere. */
const OF_LEVELS = [BUNDLE_TYPE_ENUM.GAME, BUNDLE_TYPE_ENUM.LEVEL];

/** Music, sounds and the player's sound switches. A clip that can't be loaded is logged, and the game plays on. */
export class AudioManager {
  static isPlayBG = true;
  static isPlayAudio = true;
  static isVib = true;
  static isSubtitle = true;
  static isDialogue = true;

  /** The latest play of each clip, by name. */
  static audioDic = new Map<string, number>();
  /** Every play: one clip may play twice at once. */
  private static playing = new Map<number, { name: string; isOfLevel: boolean }>();

  /** The level stands still, and its sounds with it. */
  private static isLevelHeld = false;
  /** From the start of a level, or from a revive, until it is lost. */
  private static attempt = { isOver: false };

  static bgmUrl: string | null = null;
  static bgmBundle: BUNDLE_TYPE_ENUM | null = null;
  static bgAudio: number | null = null;
  /** Counts changes of the music: a track that comes after the next change does not start. */
  private static musicChanges = 0;
  /** Whoever asks for music next means it, also if it is what plays. */
  private static isMusicOld = false;

  // Switches

  static initStorage(): void {
    for (const name of SWITCHES) {
      const stored = Tools.getStorage(name);
      this[name] = stored === null || Boolean(stored);
    }
  }

  static setMusicStorage(on: boolean): void {
    this.setSwitch('isPlayBG', on);
  }

  static setAudioStorage(on: boolean): void {
    this.setSwitch('isPlayAudio', on);
  }

  static setVibStorage(on: boolean): void {
    this.setSwitch('isVib', on);
  }

  static setSubtitleStorage(on: boolean): void {
    this.setSwitch('isSubtitle', on);
  }

  static setDialogueStorage(on: boolean): void {
    this.setSwitch('isDialogue', on);
  }

  private static setSwitch(name: Switch, on: boolean): void {
    this[name] = on;
    Tools.setStorage(name, on ? 1 : 0);
  }

  // Music

  /** A track that plays already goes on as it is. */
  static async playBG(name: string, volume = 0.5, slot = BUNDLE_TYPE_ENUM.HOME): Promise<void> {
    if (!this.isPlayBG) return;
    if (name === this.bgmUrl && slot === this.bgmBundle && !this.isMusicOld) {
      console.log('同一背景音乐');
      return;
    }
    this.stopBG();
    this.bgmUrl = name;
    this.bgmBundle = slot;
    const change = this.musicChanges;
    const clip = await this.load(name, slot);
    if (change !== this.musicChanges) return;
    if (!clip) return this.stopBG();
    this.bgAudio = audio.playMusic(clip, volume);
    if (silence.isOn) audio.pauseMusic();
  }

  static stopBG(): void {
    this.musicChanges += 1;
    this.bgmUrl = null;
    this.bgmBundle = null;
    this.isMusicOld = false;
    if (this.bgAudio !== null) audio.stop(this.bgAudio);
  }

  /** After a revive the music goes on as it was, unless the level starts its own: that plays as loud as it is told to. */
  static letMusicBegin(): void {
    this.isMusicOld = true;
  }

  static setBgValue(volume: number): void {
    if (this.bgAudio !== null) audio.setVolume(this.bgAudio, volume);
  }

  // Sounds

  /** The click of every button. */
  static playClick(): void {
    void this.playAudio('xuanzhong');
  }

  /** Resolves to the id of the sound, or to nothing when none plays. */
  static async playAudio(name: string, volume = 1, slot = BUNDLE_TYPE_ENUM.HOME): Promise<number | undefined> {
    return this.isPlayAudio ? this.playFrom(slot, name, volume) : undefined;
  }

  /** The sound of touching a level. It goes with the music. */
  static async playClickAudio(name: string, volume = 1, slot = BUNDLE_TYPE_ENUM.HOME): Promise<number | undefined> {
    return this.isPlayBG ? this.playFrom(slot, name, volume) : undefined;
  }

  private static async playFrom(slot: BUNDLE_TYPE_ENUM, name: string, volume: number): Promise<number | undefined> {
    const isLevel = slot === BUNDLE_TYPE_ENUM.LEVEL;
    const level = ResManager.ins.levelBundle;
    const { attempt } = this;
    if (isLevel && attempt.isOver) return undefined;
    const clip = await this.load(name, slot);
    // What a lost attempt still had to say does not come after the revive, nor what it would have done then.
    if (isLevel && attempt !== this.attempt) return new Promise(() => undefined);
    // The level may have been left meanwhile.
    if (!clip || (isLevel && (attempt.isOver || level !== ResManager.ins.levelBundle))) return undefined;
    // What a level times by its voices must take as long without them.
    return this.playAudioEngine(clip, isLevel && !this.isDialogue ? 0 : volume, OF_LEVELS.includes(slot));
  }

  private static async load(name: string, slot: BUNDLE_TYPE_ENUM): Promise<AudioClip | null> {
    try {
      return await ResManager.ins.loadRes(`audio/${name}`, AudioClip, slot);
    } catch (error) {
      console.error(error);
      return null;
    }
  }

  static playAudioEngine(clip: AudioClip, volume: number, isOfLevel = false): number {
    const id = audio.play(clip, { volume });
    if (isOfLevel && this.isLevelHeld) audio.pause(id);
    this.audioDic.set(clip.name, id);
    this.playing.set(id, { name: clip.name, isOfLevel });
    audio.onEnd(id, () => {
      this.playing.delete(id);
      // The clip may have been played again meanwhile.
      if (this.audioDic.get(clip.name) === id) this.audioDic.delete(clip.name);
    });
    return id;
  }

  static setAudioLoop(id: number, loop: boolean): void {
    audio.setLoop(id, loop);
  }

  static stopAudio(id: number): void {
    this.playing.delete(id);
    audio.stop(id);
  }

  /** Every play of the clip ends. */
  static stopAudioForName(name?: string | null): void {
    for (const [id, play] of this.playing) if (play.name === name) this.stopAudio(id);
    this.audioDic.delete(name ?? '');
  }

  /** The music too. */
  static stopAllAudio(): void {
    this.stopBG();
    this.stopSounds();
  }

  /** Sounds of the level wait; what the screens over it play is heard. */
  static holdLevel(isHeld: boolean): void {
    this.isLevelHeld = isHeld;
    for (const [id, { isOfLevel }] of this.playing) {
      if (isOfLevel && isHeld) audio.pause(id);
      else audio.resume(id);
    }
  }

  /** A lost level is silent until it begins anew or goes on. */
  static endAttempt(): void {
    this.attempt.isOver = true;
  }

  static beginAttempt(): void {
    this.attempt = { isOver: false };
  }

  static stopSounds(): void {
    for (const id of this.playing.keys()) this.stopAudio(id);
    this.audioDic.clear();
  }

  static vibrateIphone(milliseconds = 200): void {
    if (this.isVib) AdManager.vibrate(milliseconds);
  }
}
