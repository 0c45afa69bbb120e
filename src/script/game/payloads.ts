import type { Component } from '#engine';

/** One word that a finish payload may hold, and what it does. */
export interface PayloadRow {
  word: string;
  /** Whether the word may stand anywhere in the payload, or must be all of it. */
  test: 'contains' | 'equals';
  /** Gets the text after the word. Returning true leaves out the rows below. */
  act: (argument: string, sender: Component | null) => boolean | void;
}

/** Every row that matches acts, in the order of the table. */
export function answerPayload(rows: readonly PayloadRow[], payload: string, sender: Component | null): void {
  for (const { word, test, act } of rows) {
    const matches = test === 'equals' ? payload === word : payload.includes(word);
    if (matches && act(payload.split(word)[1] ?? '', sender) === true) return;
  }
}
