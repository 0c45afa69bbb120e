import { buryDead, lateUpdateComponents, startComponents, updateComponents } from '../scene/life';
import { handleTouches } from '../touch/fingers';
import { deliverArrivals } from './arrivals';
import { attempt } from './attempt';
import { settleAll } from './settling';
import { STEP_SECONDS, steps } from './steps';
import { runTimers } from './timers';
import { updateTweens } from './tweens';

export const loop = {
  /** Set by the page; nothing is drawn without one. */
  draw: (): void => undefined,

  /** One step of the game: the frame contract of ARCHITECTURE.md. */
  async step(): Promise<void> {
    steps.current += 1;
    attempt(handleTouches);
    startComponents();
    updateComponents(STEP_SECONDS);
    attempt(updateTweens);
    attempt(runTimers);
    lateUpdateComponents(STEP_SECONDS);
    attempt(settleAll);
    attempt(loop.draw);
    attempt(buryDead);
    await continuations();
    if (deliverArrivals()) await continuations();
    attempt(buryDead);
    attempt(settleAll);
  },
};

/** Whatever awaits something that has happened runs to its end before this resolves. */
function continuations(): Promise<void> {
  return new Promise((resolve) => {
    if (typeof setImmediate === 'function') setImmediate(resolve);
    else setTimeout(resolve);
  });
}
