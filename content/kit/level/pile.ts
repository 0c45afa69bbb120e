import { moneyDui_36 } from '../../../src/script/game/widgets/moneyDui_36';
import type { Picture } from '../assets';
import { component, node, ref, type Part } from '../node';
import { sprite } from '../widgets';

/**
 * Makes a thing a pile of bills. The carrier is another thing, out of sight, that takes the bill under the finger: its
 * item rules say where bills go, and `finish('placeMoney')` uses one up.
 */
export const pile = (carrier: string, bill: Picture, count: number, Pile: typeof moneyDui_36 = moneyDui_36): readonly Part[] => [
  component(Pile, { selectMoeny: ref(carrier) }),
  Array.from({ length: count }, (_, i) =>
    node(`bill${i + 1}`, { x: (i % 2) * 6 - 3, y: i * 9, angle: (i % 3) * 4 - 4 }, sprite(bill)),
  ),
];
