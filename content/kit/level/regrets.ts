import { secondsOf, type Mood, type SoundRecipe, type VoiceName } from '../../../src/engine/audio/recipes';
import type { TalkInfo } from '../../../src/script/game/LvJson';
import { finish, hide, play, wait } from './acts';
import { bubble } from './bubbles';
import type { Thing } from './things';

interface Speaker<N extends string> {
  speaker: N;
  voice: VoiceName;
  mood?: Mood;
}

/** Somebody tells at the end of a lost level what was wrong: the first line whose states fit. */
export function verdict<const N extends string>({ speaker, voice, mood = 'sad' }: Speaker<N>, talks: readonly (TalkInfo & { info: string })[]) {
  const recipes = talks.map(({ info }): [string, SoundRecipe] => [info, { kind: 'speech', text: info, voice, mood }]);
  const longest = Math.max(...recipes.map(([, recipe]) => secondsOf(recipe)));
  return {
    talks: talks.map((talk) => ({ ...talk, audio: { resUrl: talk.info, value: 1 } })),
    sounds: Object.fromEntries(recipes),
    things: { 遗憾: bubble(speaker) } as { 遗憾: Thing },
    told: [play(speaker, `说话-${mood}`), finish('overTalk', '遗憾'), wait(longest + 0.4), hide('遗憾'), play(speaker, '待机')],
  };
}

interface Regrets<N extends string> extends Speaker<N> {
  /** What is told of each stage that was answered wrongly, in their order; the first of them counts. */
  lines: readonly string[];
}

/** The verdict of a level whose stages are marked: it names the one that was wrong. */
export function regrets<const N extends string>({ lines, ...speaker }: Regrets<N>) {
  return verdict(speaker, lines.map((info, i) => ({ haveSates: [`-${i + 1}`], info })));
}
