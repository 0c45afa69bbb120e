import { buryDead, lateUpdateComponents, startComponents, updateComponents } from '../scene/life';
import { handleTouches } from '../touch/fingers';
import { deliverArrivals } from './arrivals';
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
    handleTouches();
    startComponents();
    updateComponents(STEP_SECONDS);
    updateTweens();
    runTimers();
    lateUpdateComponents(STEP_SECONDS);
    settleAll();
    loop.draw();
    buryDead();
    await continuations();
    if (deliverArrivals()) await continuations();
    buryDead();
    settleAll();
  },
};

/** Whatever awaits something that has happened runs to its end before this resolves. */
function continuations(): Promise<void> {
  return new Promise((resolve) => {
    if (typeof setImmediate === 'function') {
      setImmediate(resolve);
    } else {
      const { port1, port2 } = new MessageChannel();
      port1.onmessage = () => resolve();
      port2.postMessage(null);
    }
  });
}
