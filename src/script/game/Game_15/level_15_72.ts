/*
 * Plays the boy's animation named in a 'spine_' message and then sets the visible parts and
 * clothes to suit it. The flags dress and dressBaby are never cleared, and updateDress reads them
 * again at each change, so the red clothes last through every later animation.
 */
import { register, type Skeleton } from '#engine';
import { pose, switched } from '../script/pose';
import { RuleScript, type Rule } from '../script/RuleScript';

const front = (part: string) => `小孩哥正面普衣服${part}`;
const back = (part: string) => `小孩哥背面普衣服${part}`;
const ON_THE_PHONE = [front('接电话手'), front('后胳膊')];
const FROM_BEHIND = [back('身体'), back('右臂'), back('左臂')];
const WITH_THE_BABY = ['婴儿普通包袱', front('右臂'), front('左臂'), '小孩哥正面衣服手'];
/**
 * Used for both ku and xiao. The baby's bundle is chosen by comparing with this very object, so a
 * copy in poses would no longer match.
 */
const holding = {
  ...switched(true, '投影2', front('身体'), ...WITH_THE_BABY),
  ...switched(false, '投影', ...ON_THE_PHONE, ...FROM_BEHIND),
};

/** What is seen of him and the baby; the rest stays as it is. */
const poses: Readonly<Record<string, Readonly<Record<string, boolean>>>> = {
  daiji: {
    ...switched(true, '投影2', front('身体'), ...ON_THE_PHONE),
    ...switched(false, '投影', '茶叶锅里', '鸡蛋锅里', ...FROM_BEHIND, ...WITH_THE_BABY),
  },
  chao: {
    ...switched(true, '投影', ...FROM_BEHIND),
    ...switched(false, '投影2', front('身体'), ...ON_THE_PHONE, ...WITH_THE_BABY),
  },
  ku: holding,
  xiao: holding,
};

const red = {
  ...Object.fromEntries(['身体', '右臂', '左臂'].map((part) => [front(part), `小孩哥正面红衣服${part}`])),
  [front('后胳膊')]: '小孩哥背面红衣服后胳膊',
  [front('接电话手')]: '小孩哥背面红衣服待机手',
};
/**
 * Added only in chao, the one pose that shows him from behind.
 */
const redFromBehind = Object.fromEntries(['身体', '右臂', '左臂'].map((part) => [back(part), `小孩哥背面红衣服${part}`]));

/** A boy with a baby in his arms: once they are dressed in red they stay so, whatever he does. */
export class level_15_72 extends RuleScript {
  spine: Skeleton | null = null;
  dress = false;
  dressBaby = false;

  protected readonly rules: readonly Rule[] = [
    { on: 'dressBaby', do: () => void (this.dressBaby = true), ends: true },
    {
      on: 'dress',
      do: () => {
        this.dress = true;
        // Dresses him at once in the animation now playing; the baby's flag waits for the next
        // update that has the bundle in view.
        this.updateDress(this.spine?.current ?? '');
      },
      ends: true,
    },
    {
      on: 'spine_',
      do: ({ rest }) => {
        this.spine?.play(rest);
        this.updateDress(rest);
      },
    },
  ];

  /**
   * A name that poses lacks gives no bones to switch, but the clothes are still set. For daiji
   * before dressing, only the phone hand is given a picture, 待机手.
   */
  updateDress(name: string): void {
    const bones = poses[name];
    pose(this.spine, {
      bones,
      wears: {
        ...(bones === holding && { 婴儿普通包袱: this.dressBaby ? '婴儿红包袱' : '婴儿普通包袱' }),
        ...(name === 'chao' && this.dress && redFromBehind),
        ...(this.dress ? red : { [front('接电话手')]: front('待机手') }),
      },
    });
  }
}
register({ level_15_72 });
