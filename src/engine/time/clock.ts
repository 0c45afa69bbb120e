import { armTimer, disarmTimer } from './timers';

export type TimerId = number;

/** Timers that belong to no node, and the time of day. They run on the game's clock: a hidden tab stops them. */
export const clock = {
  /** Calls back once after that many milliseconds, in the next step at the earliest. */
  after(milliseconds: number, callback: () => void): TimerId {
    return armTimer({ owner: null, callback, left: milliseconds / 1000, interval: 0, times: 1 });
  },

  cancel(id: TimerId | null | undefined): void {
    if (id) disarmTimer(id);
  },

  /** Milliseconds since the epoch; tests set their own. */
  now: (): number => Date.now(),
};
