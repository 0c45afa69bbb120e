import type { Picture } from '../assets';
import { ref } from '../node';
import { fitted } from './slots';
import { area, prop, type Thing } from './things';

/** Each fits into a square of it. */
const SIDE = 130;

interface Spot<F extends string> {
  y?: number;
  /** How far over the spot they come to lie. */
  up?: number;
  /** What the script calls the place of the thing at hand. */
  frame?: F;
  /** The script fades them in, and shows nothing that is hidden by itself. */
  fades?: boolean;
}

/** Things that a script hands out one at a time: they wait unseen in a list, and come to one spot. */
export function handedOut<const P extends Readonly<Record<string, Picture>>, const F extends string = '手上的'>(
  pictures: P,
  { y = -500, up = 0, frame = '手上的' as F, fades = false }: Spot<F> = {},
) {
  const spot = { y, width: 1, height: 1 };
  const things = Object.entries(pictures).map(([name, picture]) => {
    const unseen = fades ? { opacity: 0 } : { hidden: true };
    return [name, prop(picture, { inside: '没来的', y: up, ...fitted(picture, SIDE), ...unseen })] as const;
  });
  return {
    things: { 没来的: area({ ...spot, hidden: fades }), [frame]: area(spot), ...Object.fromEntries(things) } as Record<
      '没来的' | F | (keyof P & string),
      Thing
    >,
    /** For the script. */
    places: { daojuliebiao: ref('没来的'), daoju: ref(frame) },
  };
}
