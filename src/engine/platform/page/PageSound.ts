import type { AudioClip } from '../../audio/AudioClip';
import type { AudioOutput, Heard } from '../../audio/AudioOutput';
import type { SoundRecipe } from '../../audio/recipes';
import { RATE } from '../../audio/synth/samples';
import { samplesOf } from '../../audio/synthesise';
import { STEP_SECONDS } from '../../time/steps';
import { bytesOf } from './pageFiles';

interface Voice {
  source: AudioBufferSourceNode;
  gain: GainNode;
}

/** A clip that was not ready at once still begins with its first word when it is no later than this. */
const LATE = 0.3;
/** Seconds in which a sound that is cut off fades, so that it does not click. */
const FADE = 0.02;

/**
 * Sound in a page. Browsers keep it locked until the first touch or key; what plays by then joins in where it is.
 * A hidden page is silent.
 */
export class PageSound implements AudioOutput {
  private context: AudioContext | null = null;
  /** All that should be heard now, with what makes it heard. */
  private readonly voices = new Map<Heard, Voice | null>();
  private readonly buffers = new WeakMap<AudioClip, Promise<AudioBuffer>>();

  constructor() {
    for (const type of ['pointerdown', 'pointerup', 'touchend', 'keydown']) {
      document.addEventListener(type, () => this.unlock(), { capture: true });
    }
    document.addEventListener('visibilitychange', () => {
      if (document.hidden) void this.context?.suspend();
      else void this.context?.resume();
    });
  }

  async prepare(clip: AudioClip): Promise<void> {
    if (clip.url) await this.bufferOf(clip);
  }

  start(sound: Heard): void {
    this.voices.set(sound, null);
    if (this.context?.state === 'running') void this.begin(sound);
  }

  stop(sound: Heard): void {
    const voice = this.voices.get(sound);
    this.voices.delete(sound);
    // At its natural end the last of it may still be on its way to the speaker.
    if (!voice || sound.position > sound.clip.seconds - STEP_SECONDS) return;
    const { currentTime } = this.context!;
    voice.gain.gain.setTargetAtTime(0, currentTime, FADE / 4);
    voice.source.stop(currentTime + FADE);
  }

  change(sound: Heard): void {
    const voice = this.voices.get(sound);
    if (!voice) return;
    voice.source.loop = sound.loop;
    voice.gain.gain.setTargetAtTime(sound.volume, this.context!.currentTime, FADE / 4);
  }

  private unlock(): void {
    if (!this.context) {
      this.context = new AudioContext();
      this.context.onstatechange = () => this.joinIn();
    }
    if (this.context.state !== 'running') void this.context.resume();
    else this.joinIn();
  }

  /** Begins what should be heard already. */
  private joinIn(): void {
    if (this.context?.state !== 'running') return;
    for (const [sound, voice] of this.voices) if (!voice) void this.begin(sound);
  }

  private async begin(sound: Heard): Promise<void> {
    const context = this.context!;
    try {
      const buffer = await this.bufferOf(sound.clip);
      // It may have been stopped, or begun by somebody else, meanwhile.
      if (this.voices.get(sound) !== null) return;
      const { position } = sound;
      if (!sound.loop && position >= buffer.duration) return;
      const source = new AudioBufferSourceNode(context, { buffer, loop: sound.loop });
      const gain = new GainNode(context, { gain: sound.volume });
      source.connect(gain).connect(context.destination);
      source.start(0, position < LATE ? 0 : position);
      this.voices.set(sound, { source, gain });
    } catch (error) {
      this.voices.delete(sound);
      console.error(`"${sound.clip.name}" cannot be heard:`, error);
    }
  }

  private bufferOf(clip: AudioClip): Promise<AudioBuffer> {
    let buffer = this.buffers.get(clip);
    if (!buffer) {
      buffer = clip.url ? decoded(clip.url) : made(clip.recipe!);
      this.buffers.set(clip, buffer);
      buffer.catch(() => this.buffers.delete(clip));
    }
    return buffer;
  }
}

async function decoded(url: string): Promise<AudioBuffer> {
  // An offline context may decode before the browser unlocks sound.
  return new OfflineAudioContext(1, 1, 44_100).decodeAudioData(await bytesOf(url));
}

async function made(recipe: SoundRecipe): Promise<AudioBuffer> {
  const samples = await samplesOf(recipe);
  const buffer = new AudioBuffer({ length: samples.length, sampleRate: RATE });
  buffer.copyToChannel(samples, 0);
  return buffer;
}
