import { secondsOf, type Mood, type SoundRecipe, type VoiceName } from '../../../src/engine/audio/recipes';
import { finish, hide, play, wait } from './acts';
import { bubble } from './bubbles';
import type { Thing } from './things';

interface Regrets<N extends string> {
  speaker: N;
  voice: VoiceName;
  mood?: Mood;
  /** What is told of each stage that was answered wrongly, in their order; the first of them counts. */
  lines: readonly string[];
  /** Where none was: the time has run out. */
  late: string;
}

/** Whoever has lost hears the one thing that was wrong. The rest of the loss follows it. */
export function regrets<const N extends string>({ speaker, voice, mood = 'sad', lines, late }: Regrets<N>) {
  const wrong = lines.map((info, i) => ({ haveSates: [`-${i + 1}`], info }));
  const talks = [{ state: wrong.flatMap(({ haveSates }) => haveSates), info: late }, ...wrong];
  const recipes = talks.map(({ info }): [string, SoundRecipe] => [info, { kind: 'speech', text: info, voice, mood }]);
  const longest = Math.max(...recipes.map(([, recipe]) => secondsOf(recipe)));
  return {
    talks: talks.map((talk) => ({ ...talk, audio: { resUrl: talk.info, value: 1 } })),
    sounds: Object.fromEntries(recipes),
    things: { 遗憾: bubble(speaker) } as { 遗憾: Thing },
    told: [play(speaker, `说话-${mood}`), finish('overTalk', '遗憾'), wait(longest + 0.4), hide('遗憾'), play(speaker, '待机')],
  };
}
