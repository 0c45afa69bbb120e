import type { LvJson } from '../LvJson';

/**
 * One of the replies that the player can pick: the words (or the name of the picture) on its button, whether it is
 * right, what its clip's name ends with, what the hero says if that is more than the button tells, and what he hears
 * back.
 */
export type AnswerOption = readonly [option: string, isRight: boolean, clip: string, spoken?: string, answer?: string];

export type DuelJson = LvJson & {
  /** The opponent's line of each round; in duels that the data lead, what the buttons show, from round 1 on. */
  questions?: Readonly<Record<number, string | readonly (string | AnswerOption)[]>>;
  answer?: AnswerOption[][];
  /** So many wrong replies lose the level. */
  wrongNum?: number;
};

/** The payload of the n-th button, from 1 on. */
export const replyWord = (round: number, n: number): string => `finish_ans_${round}_${n}`;

/** What such a payload tells. Other words may hold the same letters. */
export function replyOf(payload: string): { round: number; n: number } | null {
  const numbers = /ans_(\d+)_(\d+)$/.exec(payload);
  return numbers && { round: Number(numbers[1]), n: Number(numbers[2]) };
}
