import type { Component, Label } from '#engine';

/** Adds a text to the label letter by letter. */
export function typeText(owner: Component, label: Label, text: string, lettersPerSecond: number): void {
  let typed = 0;
  const next = () => {
    label.text += text.charAt(typed);
    typed += 1;
    if (typed >= text.length) owner.unschedule(next);
  };
  if (text) owner.schedule(next, 1 / lettersPerSecond);
}
