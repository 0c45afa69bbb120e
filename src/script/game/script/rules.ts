import type { Component } from '#engine';

/** What a rule gets to know. */
export interface Heard {
  /** The whole word, and what follows the part that the rule waits for. */
  payload: string;
  rest: string;
  /** Whose list said it. */
  sender: Component | null;
}

/** One word that a finish payload may hold, and what whoever hears it does. */
export interface Reply<H extends Heard = Heard> {
  /** The payload contains it, */
  on?: string;
  /** or is just that. */
  is?: string;
  /** Later rules may wait until this is through with what it awaits. */
  do?: (heard: H) => void | Promise<void>;
  /** The rules below do not hear this payload any more. */
  ends?: boolean | ((heard: Heard) => boolean);
}

type Word = Pick<Reply, 'on' | 'is'>;

export const hears = ({ on, is }: Word, payload: string): boolean =>
  is !== undefined ? payload === is : on !== undefined && payload.includes(on);

export function heard({ on, is }: Word, payload: string, sender: Component | null): Heard {
  return { payload, rest: payload.split(on ?? is ?? '')[1] ?? '', sender };
}

export const isLast = ({ ends = false }: Pick<Reply, 'ends'>, word: Heard): boolean =>
  typeof ends === 'function' ? ends(word) : ends;

/** Every rule that hears the payload acts, in the order of the table. */
export function answer(rules: readonly Reply[], payload: string, sender: Component | null): void {
  for (const rule of rules) {
    if (!hears(rule, payload)) continue;
    const word = heard(rule, payload, sender);
    void rule.do?.(word);
    if (isLast(rule, word)) return;
  }
}
