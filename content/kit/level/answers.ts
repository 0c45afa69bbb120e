import { Layout } from '#engine';
import { button as keyOf } from '../../art/panels';
import { component, node } from '../node';
import { button, label, sprite } from '../widgets';
import { area, thing, type Place, type Thing } from './things';

const KEY = { width: 600, height: 90 };
const APART = 6;

interface Panels extends Place {
  /** A method of the script that hears which answer is tapped, by the answer's name. Otherwise the sheet's touches tell. */
  calls?: string;
}

/** Questions with a panel each: under its name the names of its answers, and what they say. */
export function answers<const Q extends string, const A extends string>(
  holder: string,
  questions: Readonly<Record<Q, Readonly<Partial<Record<A, string>>>>>,
  { calls, ...place }: Panels = {},
) {
  const things: Record<string, Thing> = { [holder]: area({ width: KEY.width, height: 1, y: -470, zIndex: 50, ...place }) };
  for (const [name, said] of Object.entries<Readonly<Partial<Record<A, string>>>>(questions)) {
    things[name] = thing(
      { inside: holder, width: KEY.width, height: 3 * KEY.height + 2 * APART, hidden: true, opacity: 0 },
      component(Layout, { kind: 'column', spacing: APART }),
    );
    for (const [answer, text] of Object.entries<string | undefined>(said)) {
      things[answer] = thing(
        { inside: name, ...KEY },
        sprite(keyOf({ ...KEY, colour: '#fff3dc' })),
        calls !== undefined && button(calls, { text: answer }),
        node('words', { y: 6, color: 0x4b2f3f }, label(text ?? '', { size: 38 })),
      );
    }
  }
  return things as Record<Q | A, Thing>;
}
