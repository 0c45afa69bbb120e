import type { LvJson, TweenStep } from '../../../src/script/game/LvJson';
import type { Level } from './level';

const praises = [
  '你可真是个小机灵鬼！',
  '这脑洞，服了服了！',
  '导演喊过，一条就过！',
  '笑归笑，你是真聪明！',
  '编剧都没想到你这么快！',
  '盒饭加鸡腿，你应得的！',
  '全场掌声送给你！',
  '剧本早被你看穿了吧？',
  '一看就是老江湖了！',
  '观众笑岔气了，都怪你！',
  '这也能想到？厉害！',
  '别问，问就是天才！',
];

/** What the result screen says after a win. Neighbours in the catalogue have different lines. */
export const praiseAt = (place: number) => praises[Math.max(0, place) % praises.length]!;

/** The level as its place in the catalogue makes it. Its sheet doesn't know that one, so that a new neighbour leaves it alone. */
export function praised(level: Level, praise: string): Level {
  const data = level.json?.LvJson as LvJson;
  const last = (step: TweenStep): TweenStep => (step.type === 'win' ? { value: praise, ...step } : step);
  const InterArr = data.InterArr?.map((list) => (list.node === 'winGame' ? { ...list, interTween: list.interTween?.map(last) } : list));
  return { ...level, json: { ...level.json, LvJson: { ...data, InterArr } } };
}
