/*
 * Lists the visits to a restaurant, each with the look that a replay restores, and leaves their
 * course to VisitorScript. Two steps are added to it: next() sets the clock before the visit
 * changes, and playAgain() brings Brian back inside before his first visit is repeated.
 */
import { register, stopTweens } from '#engine';
import { Tools } from '#script/common/Tools';
import { switched } from '../script/pose';
import { VisitorScript, type Visit } from '../schemes/VisitorScript';

const QUARREL = ['男手', '男口水', '男闭嘴', '男', '女', '女口水', '女闭嘴'];

/** A day in a small restaurant. Brian takes the menu at its word. */
export class Level_15_191 extends VisitorScript {
  protected override readonly theme = ['bgm', 0.5] as const;

  protected readonly visits: readonly Visit[] = [
    { again: { hide: ['结局1'], show: ['盘2'] } },
    {
      enters: '布莱恩进店',
      again: {
        hide: ['结局2'],
        show: ['布莱恩第一次按钮', '盘1', '布莱恩'],
        place: { 布莱恩: 'initPos' },
        scale: { 布莱恩: 1 },
        opacity: { 布莱恩: 255 },
        plays: { bulaien: 'shengqi' },
      },
    },
    {
      enters: '大叔进店',
      again: {
        hide: ['结局2', '大叔', '女生'],
        show: ['吵架按钮', '匕首', 'chaojia', '盘1'],
        bones: { chaojia: switched(true, ...QUARREL) },
      },
    },
    { enters: '布莱恩再次进店', again: { hide: ['结局2', '结局3'], show: ['布莱恩第二次按钮'] } },
  ];

  protected override next(): void {
    // The hour is chosen before super.next() runs: with num at 0, child 1 is shown and the others
    // are hidden.
    this.gN('表')?.children.forEach((hour, i) => (hour.active = i === this.num + 1));
    super.next();
  }

  protected override playAgain(): void {
    // For visits other than 1 the empty array leaves both names undefined, so the block below is
    // skipped.
    const [brian, inside] = this.num === 1 ? [this.gN('布莱恩'), this.gN('室内')] : [];
    if (brian && inside) {
      stopTweens(brian);
      Tools.setNodeParent(brian, inside);
    }
    super.playAgain();
  }
}
register({ Level_15_191 });
