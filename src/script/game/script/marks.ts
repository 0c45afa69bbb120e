import type { LevelPre_15 } from '../Game_15/LevelPre_15';

/**
 * Stages that are answered right leave their number among the story's states, wrong ones the number with a minus. The
 * wrong marks spoil the win, and tell a revive where to begin again.
 */
export const marks = {
  set(level: LevelPre_15, stage: number | string, isRight: boolean): void {
    level.addHaveStates([isRight ? String(stage) : `-${stage}`]);
  },

  /** The wrong stages, in the order in which they were missed. */
  wrong(level: LevelPre_15): string[] {
    return level.finishStateArr.filter((state) => /^-./.test(state)).map((state) => state.slice(1));
  },

  firstWrong(level: LevelPre_15): string | null {
    return marks.wrong(level)[0] ?? null;
  },

  /** Takes back all that was reached from the first miss on. */
  cutFromWrong(level: LevelPre_15): void {
    const wrong = level.finishStateArr.findIndex((state) => /^-./.test(state));
    if (wrong >= 0) level.finishStateArr = level.finishStateArr.slice(0, wrong);
  },

  /** Takes back what was marked from a stage on, up to a last one. */
  clearFrom(level: LevelPre_15, stage: number, last = Infinity): void {
    const stageOf = (state: string) => (/^-?\d+$/.test(state) ? Math.abs(Number(state)) : NaN);
    level.removeStates(level.finishStateArr.filter((state) => stageOf(state) >= stage && stageOf(state) <= last));
  },
};
