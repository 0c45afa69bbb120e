import type { SoundRecipe } from './recipes';
import { music } from './synth/music';
import type { Rendering } from './synth/samples';
import { speech } from './synth/speech';
import { tone } from './synth/tones';

/** Makes the sound of a recipe, part by part. */
export function synthesise(recipe: SoundRecipe): Rendering {
  if (recipe.kind === 'speech') return speech(recipe);
  return recipe.kind === 'tone' ? tone(recipe) : music(recipe);
}
