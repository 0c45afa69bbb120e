import { Asset } from '../assets/Asset';
import type { SoundRecipe } from './recipes';

interface AudioSource {
  seconds: number;
  /** The address of a sound file. */
  url?: string;
  recipe?: SoundRecipe;
}

/** A sound: a file, or a recipe for one. Its length is known before anything is loaded. */
export class AudioClip extends Asset {
  readonly seconds: number;
  readonly url?: string;
  readonly recipe?: SoundRecipe;

  constructor(name: string, { seconds, url, recipe }: AudioSource) {
    super(name);
    this.seconds = seconds;
    this.url = url;
    this.recipe = recipe;
  }
}
