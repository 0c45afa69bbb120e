import type { Mood, SoundRecipe, VoiceName } from '../../../src/engine/audio/recipes';

/** Clips of lines that the level's script speaks; each is called like its line. */
export const lines = (voice: VoiceName, mood: Mood, ...texts: readonly string[]): Record<string, SoundRecipe> =>
  Object.fromEntries(texts.map((text) => [text, { kind: 'speech', text, voice, mood }]));
