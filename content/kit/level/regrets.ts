import { secondsOf, type Mood, type SoundRecipe, type VoiceName } from '../../../src/engine/audio/recipes';
import type { TalkInfo } from '../../../src/script/game/LvJson';
import { finish, hide, play, wait } from './acts';
import { bubble } from './bubbles';
import type { Thing } from './things';

interface Regrets<N extends string> {
  speaker: N;
  voice: VoiceName;
  mood?: Mood;
  /**
   * One for each stage, told if that was answered wrongly. Where stages are not marked, a line tells for which state it is
   * missed, or for which ones it is. The first that fits is told.
   */
  lines: readonly (string | readonly [missed: string, info: string] | (TalkInfo & { info: string }))[];
}

/** Somebody tells at the end of a lost level what was wrong. */
export function regrets<const N extends string>({ speaker, voice, mood = 'sad', lines }: Regrets<N>) {
  const talks = lines.map((line, i) => {
    if (typeof line === 'string') return { haveSates: [`-${i + 1}`], info: line };
    return 'info' in line ? line : { state: [line[0]], info: line[1] };
  });
  const recipes = talks.map(({ info }): [string, SoundRecipe] => [info, { kind: 'speech', text: info, voice, mood }]);
  const longest = Math.max(...recipes.map(([, recipe]) => secondsOf(recipe)));
  return {
    talks: talks.map((talk) => ({ ...talk, audio: { resUrl: talk.info, value: 1 } })),
    sounds: Object.fromEntries(recipes),
    things: { 遗憾: bubble(speaker) } as { 遗憾: Thing },
    told: [play(speaker, `说话-${mood}`), finish('overTalk', '遗憾'), wait(longest + 0.4), hide('遗憾'), play(speaker, `待机-${mood}`)],
  };
}
