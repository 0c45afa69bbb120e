/** The game runs in fixed steps, never more than 60 a second. */
export const STEP_SECONDS = 1 / 60;

/** Times are sums of steps and never quite exact: moments that are closer together than this are the same. */
export const NEARLY = 1e-6;

/** The number of the step that runs, or that ran last. */
export const steps = {
  current: 0,
  /** What was under way runs to its end at once, hidden or not. */
  isHurrying: false,
};
