import { clock } from '../time/clock';
import type { SoundRecipe } from './recipes';
import { music } from './synth/music';
import type { Rendering } from './synth/samples';
import { speech } from './synth/speech';
import { tone } from './synth/tones';

/** Milliseconds a step that may go into making a sound. */
const SLICE = 4;

/** Makes the sound of a recipe, part by part. */
export function synthesise(recipe: SoundRecipe): Rendering {
  if (recipe.kind === 'speech') return speech(recipe);
  return recipe.kind === 'tone' ? tone(recipe) : music(recipe);
}

/** Makes it without holding up a frame. */
export function samplesOf(recipe: SoundRecipe): Promise<Float32Array<ArrayBuffer>> {
  const rendering = synthesise(recipe);
  return new Promise((resolve, reject) => {
    const goOn = () => {
      try {
        const stop = Date.now() + SLICE;
        let part = rendering.next();
        while (!part.done && Date.now() < stop) part = rendering.next();
        if (part.done) resolve(part.value);
        else clock.after(0, goOn);
      } catch (error) {
        reject(error as Error);
      }
    };
    goOn();
  });
}
