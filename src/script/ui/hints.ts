import type { KeyInfo } from '../game/LvJson';
import { LevelBase } from '../game/LevelBase';
import { StoryLevel } from '../game/story/StoryLevel';

/** What the screen says until there is something to hint at. */
export const NOTHING = '暂无提示^-^';

/** The hint for where the player stands now; null leaves the old one. */
export function fittingHint(key: KeyInfo, isGameOver: boolean): string | null {
  const level = LevelBase.current();
  const questions = key.keyProgressInfos ?? key.keyProgressInfos2;
  if (questions) {
    const progress = (level as { progress?: number } | null)?.progress ?? 0;
    return questions[isGameOver ? progress - 1 : progress] ?? NOTHING;
  }
  const steps = key.keyStepInfo ?? key.keyStepInfo14;
  if (!steps) return key.tipInfo || NOTHING;
  if (!(level instanceof StoryLevel)) return NOTHING;
  const next = firstMissing(steps, level);
  if (next === undefined) return key.keyStepInfo ? '你已完成所有前置触发项' : null;
  if (level.getLose()) return `${next}\n您已执行过失败项，请重新开始`;
  return level.getCharu() ? (firstMissing(key.keyCharuInfo ?? [], level) ?? null) : next;
}

/** The hint of the first state that has not been reached. */
function firstMissing(hints: readonly Record<string, string>[], level: StoryLevel): string | undefined {
  const missing = hints.find((hint) => !level.finishStateArr.includes(Object.keys(hint)[0]!));
  return missing && Object.values(missing)[0];
}
