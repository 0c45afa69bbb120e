import { ClipPlayer, Sprite } from '#engine';
import type { VoiceName } from '../../../src/engine/audio/recipes';
import type { QuizJson } from '../../../src/script/game/schemes/QuizScript';
import { button as cardOf } from '../../art/panels';
import { clip, type Picture } from '../assets';
import { component, node, ref } from '../node';
import { button, sprite } from '../widgets';
import { lines } from './lines';
import { CARD, cardsApart, squared } from './slots';
import { thing, type Place } from './things';

/** A question and its pictures, the right one first. Each picture's name is also that of a list: what comes of it. */
export interface Question {
  /** Nothing where somebody in the story asks. */
  asks?: string;
  pictures: Readonly<Record<string, Picture>>;
}

/** What a level needs for its questions: data, pictures and the lines of who asks. */
export function quiz(voice: VoiceName, questions: readonly Question[]) {
  const asked = questions.flatMap(({ asks }) => asks ?? []);
  const data: Partial<QuizJson> = {
    ...(asked.length > 0 && { questions: asked }),
    answer: questions.map(({ pictures }) => Object.keys(pictures).map((name, i) => [name, i === 0, ''])),
  };
  const pictures = questions.flatMap(({ pictures }) => Object.entries(pictures));
  return {
    data,
    more: { pictures: Object.fromEntries(pictures.map(([name, picture]) => [`spr/${name}`, squared(picture)])) },
    sounds: lines(voice, 'happy', ...asked),
  };
}

const pops = (n: number) =>
  ({
    active: [[0, true]],
    scale: [
      [0, 0],
      [n * 0.08, 0],
      [0.28 + n * 0.08, 1, 'backOut'],
    ],
  }) as const;
const questionOld = clip('questionOld', { card1: pops(1), card2: pops(2), card3: pops(3) });

/** Three cards; the pictures on them get the names of the options. */
export const quizPanel = (place: Place) =>
  thing(
    { width: cardsApart * 3, height: CARD.height, hidden: true, zIndex: 50, ...place },
    component(ClipPlayer, { clips: [questionOld] }),
    [1, 2, 3].map((n) =>
      node(
        `card${n}`,
        { x: (n - 2) * cardsApart, ...CARD },
        sprite(cardOf({ ...CARD, colour: '#fff3dc' })),
        node(
          `option${n}`,
          { y: 8, width: 168, height: 168 },
          component(Sprite),
          button(`clickA${n}`, { pressScale: 0.88 }),
        ),
      ),
    ),
  );

/** The script's own fields for that panel. */
export const quizFields = (panel: string) => ({
  xuanxiangqu: ref(panel),
  lbq: [1, 2, 3].map((n) => ref(`card${n}/option${n}`, Sprite)),
});
