import { musicSeconds, type MusicMood } from './synth/music';
import { speechSeconds } from './synth/speech';
import { toneSeconds, type ToneName } from './synth/tones';
import type { Mood, VoiceName } from './synth/voices';

export type { Mood, MusicMood, ToneName, VoiceName };

/** Somebody says a text, or chatters for some seconds. */
interface SpeechRecipe {
  kind: 'speech';
  text?: string;
  seconds?: number;
  voice?: VoiceName;
  mood?: Mood;
}

interface ToneRecipe {
  kind: 'tone';
  name: ToneName;
  /** Semitones up or down. */
  pitch?: number;
  /** Longer or shorter than usual. */
  seconds?: number;
}

interface MusicRecipe {
  kind: 'music';
  mood: MusicMood;
  /** Louder or softer than other music at the same volume. */
  loudness?: number;
}

/** A sound that is made when it is first heard, in place of a file. */
export type SoundRecipe = SpeechRecipe | ToneRecipe | MusicRecipe;

/** How long it will last. */
export function secondsOf(recipe: SoundRecipe): number {
  if (recipe.kind === 'speech') return speechSeconds(recipe);
  return recipe.kind === 'tone' ? toneSeconds(recipe) : musicSeconds(recipe);
}
