import type { AudioOutput, Heard } from '../../audio/AudioOutput';
import { STEP_SECONDS } from '../../time/steps';
import type { HostApi, HostPlayer } from './HostApi';
import { SoundFiles } from './SoundFiles';

/** A clip that was not ready at once still begins with its first word when it is no later than this. */
const LATE = 0.3;
/** Seconds up to which a sound counts as short. */
const SHORT = 10;

/** Sound in a mini-game host: one of its players for each. */
export class HostSound implements AudioOutput {
  /** All that should be heard now, with what makes it heard. */
  private readonly players = new Map<Heard, HostPlayer | null>();
  private readonly files: SoundFiles;
  private isHeld = false;

  constructor(private readonly host: HostApi) {
    this.files = new SoundFiles(host);
  }

  async prepare(): Promise<void> {}

  start(sound: Heard): void {
    this.players.set(sound, null);
    void this.begin(sound);
  }

  stop(sound: Heard): void {
    const player = this.players.get(sound);
    this.players.delete(sound);
    // At its natural end the last of it may still be on its way to the speaker.
    if (!player || sound.position > sound.clip.seconds - STEP_SECONDS) return;
    player.stop();
    player.destroy();
  }

  change(sound: Heard): void {
    const player = this.players.get(sound);
    if (player) Object.assign(player, { loop: sound.loop, volume: sound.volume });
  }

  /** The game is hidden, or shown again. */
  hold(on: boolean): void {
    this.isHeld = on;
    for (const player of this.players.values()) {
      if (on) player?.pause();
      else player?.play();
    }
  }

  private async begin(sound: Heard): Promise<void> {
    const { clip } = sound;
    try {
      const src = await this.files.pathOf(clip, new Set([...this.players.keys()].map((each) => each.clip)));
      const { loop, volume, position } = sound;
      // It may have been stopped, or stopped and begun again, meanwhile.
      if (this.players.get(sound) !== null || (!loop && position >= clip.seconds)) return;
      const player = this.host.createInnerAudioContext({ useWebAudioImplement: clip.seconds < SHORT });
      this.players.set(sound, player);
      player.onEnded(() => this.end(sound, player));
      player.onError((error) => {
        console.error(`"${clip.name}" cannot be heard:`, error);
        this.end(sound, player);
      });
      Object.assign(player, { src, loop, volume, startTime: position < LATE ? 0 : position });
      if (!this.isHeld) player.play();
    } catch (error) {
      this.players.delete(sound);
      console.error(`"${clip.name}" cannot be heard:`, error);
    }
  }

  private end(sound: Heard, player: HostPlayer): void {
    if (this.players.get(sound) === player) this.players.delete(sound);
    player.destroy();
  }
}
