/** The game runs in fixed steps, never more than 60 a second. */
export const STEP_SECONDS = 1 / 60;

/** The number of the step that runs, or that ran last. */
export const steps = { current: 0 };
