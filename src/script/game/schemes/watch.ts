import { tween, type Node, type Tween } from '#engine';
import { Tools } from '#script/common/Tools';

/** What somebody does for a while, in whole seconds from … to. */
interface Phase {
  lasts: readonly [number, number];
  begin: () => void;
}

/**
 * Looks away and looks up in turns. How long is drawn once, so that a player who counts is rewarded. The cycle is an
 * action of the figure: it stands still while those are held.
 */
export function watch(figure: Node, ...phases: readonly Phase[]): Tween {
  const turns = tween();
  for (const { lasts, begin } of phases) turns.call(begin).delay(Tools.random(...lasts));
  return tween(figure).forever(turns).start();
}
