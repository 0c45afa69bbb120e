/*
 * Lays the wanted pictures side by side on a strip, each with a hidden tick over it. The keys of
 * the record name the pictures, the ticks and what `tick` accepts, so a level marks a find by the
 * same key.
 */
import type { Picture } from '../../art/picture';
import { well } from '../../art/panels';
import { sign } from '../../art/signs';
import { node } from '../node';
import { sprite } from '../widgets';
import { meanwhile, popUp } from './acts';
import { fitted } from './slots';
import { prop, type Thing } from './things';

/** A row of pictures of all that is to be found or done: the player sees what is still missing. */
export function checklist<const W extends Readonly<Record<string, Picture>>>(wanted: W, { y = 455, width = 700 } = {}) {
  type S = `${keyof W & (string | number)}`;
  const states = Object.keys(wanted);
  // Needs at least one picture, as it divides by their number. Four in a width of 700 get 170
  // each, centred at -255, -85, 85 and 255.
  const step = (width - 20) / states.length;
  const placeOf = (i: number) => (i - (states.length - 1) / 2) * step;
  const pictures = states.map((state, i) => {
    const picture = wanted[state]!;
    return node(`样${state}`, { x: placeOf(i), ...fitted(picture, step - 12) }, sprite(picture));
  });
  const ticks = states.map((state, i) => {
    const tick = prop(sign('check', { size: 52, colour: '#2fae4a' }), { inside: '清单', x: placeOf(i) + 6, y: -10, hidden: true });
    return [`勾${state}`, tick] as const;
  });
  const things = { 清单: prop(well({ width, height: step + 8 }), { y }, pictures), ...Object.fromEntries(ticks) };
  return {
    wanted,
    things: things as Record<'清单' | `勾${S}`, Thing>,
    // The story does not wait while the tick pops up.
    tick: <const T extends S>(state: T) => meanwhile(popUp(`勾${state}` as `勾${T}`)),
  };
}
