import { Layout } from '#engine';
import { button as keyOf } from '../../art/panels';
import type { Picture } from '../assets';
import { component, node } from '../node';
import { button, label, sprite } from '../widgets';
import { CARD, cardsApart, squared } from './slots';
import { area, thing, type Place, type Thing } from './things';

const KEY = { width: 600, height: 90 };

interface Panels extends Place {
  /** A method of the script that hears which answer is tapped, by the answer's name. Otherwise the sheet's touches tell. */
  calls?: string;
  /** A list or the script fades the panels in. Otherwise each is there as soon as it is shown. */
  fades?: boolean;
}

/** Questions with a panel each: under its name the names of its answers, and what they say or show. */
export function answers<const Q extends string, const A extends string>(
  holder: string,
  questions: Readonly<Record<Q, Readonly<Partial<Record<A, string | Picture>>>>>,
  { calls, fades = true, ...place }: Panels = {},
) {
  const things: Record<string, Thing> = { [holder]: area({ width: KEY.width, height: 1, y: -470, zIndex: 50, ...place }) };
  for (const [name, said] of Object.entries<Readonly<Partial<Record<A, string | Picture>>>>(questions)) {
    const all = Object.entries<string | Picture | undefined>(said);
    const isShown = typeof all[0]?.[1] === 'object';
    things[name] = thing(
      { inside: holder, ...(isShown ? CARD : KEY), hidden: true, ...(fades && { opacity: 0 }) },
      component(Layout, isShown ? { kind: 'row', spacing: cardsApart - CARD.width } : { kind: 'column', spacing: 6 }),
    );
    for (const [answer, content = ''] of all) {
      things[answer] = thing(
        { inside: name, width: (isShown ? CARD : KEY).width, height: (isShown ? CARD : KEY).height },
        sprite(keyOf({ ...(isShown ? CARD : KEY), colour: '#fff3dc' })),
        calls !== undefined && button(calls, { text: answer }),
        typeof content === 'string'
          ? node('words', { y: 6, color: 0x4b2f3f }, label(content, { size: 38 }))
          : node('picture', { y: 8, width: 150, height: 150 }, sprite(squared(content))),
      );
    }
  }
  return things as Record<Q | A, Thing>;
}
