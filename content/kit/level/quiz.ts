import { ClipPlayer, Sprite } from '#engine';
import type { VoiceName } from '../../../src/engine/audio/recipes';
import type { QuizJson } from '../../../src/script/game/schemes/QuizScript';
import { button as cardOf } from '../../art/panels';
import { draw } from '../../art/picture';
import { box } from '../../art/shapes';
import { clip, type Picture } from '../assets';
import { component, node, ref } from '../node';
import { button, sprite } from '../widgets';
import { write, type Act, type Acts } from './acts';
import { lines } from './lines';
import { tap } from './road';
import { CARD, cardsApart, squared } from './slots';
import { prop, thing, words, type Place } from './things';

/** A question and its pictures, the right one first. Each picture's name is also that of a list: what comes of it. */
export interface Question {
  /** Nothing where somebody in the story asks. */
  asks?: string;
  /** What stays over the cards, where the question itself can be read elsewhere while it is heard. */
  about?: string;
  pictures: Readonly<Record<string, Picture>>;
}

/** What a level needs for its questions: data, pictures and the lines of who asks, if they are spoken. */
export function quiz(voice: VoiceName | null, questions: readonly Question[]) {
  const asked = voice ? questions.flatMap(({ asks }) => asks ?? []) : [];
  const data: Partial<QuizJson> = {
    ...(asked.length > 0 && { questions: asked }),
    answer: questions.map(({ pictures }) => Object.keys(pictures).map((name, i) => [name, i === 0, ''])),
  };
  const pictures = questions.flatMap(({ pictures }) => Object.entries(pictures));
  return {
    data,
    runs: pictures.map(([name]) => name),
    more: { pictures: Object.fromEntries(pictures.map(([name, picture]) => [`spr/${name}`, squared(picture)])) },
    sounds: voice ? lines(voice, 'happy', ...asked) : {},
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

/** Three cards with pictures. */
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

const boardPaper = draw(690, 66, box(0, 5, 690, 61, 24, '#c98653'), box(0, 0, 690, 60, 24, '#fff3dc'));

const boardOf = ({ asks = '', about = asks }: Question) => about;

/** The question stands over its cards, to be read when it is no longer heard. */
export const quizBoard = (panel: string, [first]: readonly Question[]) => ({
  题板: prop(boardPaper, { inside: panel, y: 150 }),
  题字: words(first ? boardOf(first) : '', { inside: '题板', y: 3, size: 32, color: 0x4b2f3f }),
});

/** Where a wrong picture costs the level, the question may be put again: only the right ones, which come first, lead on. */
export const withRightOnes = (questions: readonly Question[]): Question[] =>
  questions.map((question) => ({ ...question, pictures: Object.fromEntries(Object.entries(question.pictures).slice(0, 1)) }));

/** The lists of the pictures: with each of them the next question gets on the board, while the panel is down. */
export const quizLists = <const T extends Readonly<Record<string, readonly Acts[]>>>(questions: readonly Question[], lists: T) =>
  Object.fromEntries(
    Object.entries(lists).map(([name, acts]) => {
      const next = questions.find((_, i) => i > 0 && name in questions[i - 1]!.pictures);
      return [name, next && boardOf(next) ? [write('题字', boardOf(next)), ...acts] : acts];
    }),
  ) as { [K in keyof T]: readonly (Act<'题字', never, never> | T[K][number])[] };

/** The script's own fields for that panel. */
export const quizFields = (panel: string) => ({
  xuanxiangqu: ref(panel),
  lbq: [1, 2, 3].map((n) => ref(`card${n}/option${n}`, Sprite)),
});

/** Takes the card with that picture. */
export const pick = (picture: string) => tap({ among: [1, 2, 3].map((n) => `option${n}`), shows: picture });
