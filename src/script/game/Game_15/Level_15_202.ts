/*
 * Hands out things in a fixed order and brings the two receivers back to empty hands and neutral
 * faces. A restore also resets the clips, the theme and the places of the other figures.
 */
import { register } from '#engine';
import { wear, type Look } from '../script/looks';
import { RevealScript } from '../schemes/RevealScript';

const things = [
  ...['时间表', '中西世界史', '工作牌', '冰块', '佛跳墙', '炸鸡汉堡可乐', '绿头牌'],
  ...['微信', '空调', '兵法', '孝顺父母', '轿子', '小汽车', '钻戒'],
] as const;

/**
 * Spread into two looks below. The spread is shallow: a look that adds bones of its own after it
 * replaces these instead of joining them.
 */
const emptyHands: Look = { bones: { silang: { 兵法: false }, feizai: { 薯条可乐: false } } };

/** One is spoilt and one works, and each gets what is his. */
export class Level_15_202 extends RevealScript {
  protected override readonly theme = ['琵琶背景音乐', 0.5] as const;

  protected override onUse(): void {
    wear(this, { ...emptyHands, wears: { silang: { 开心头: '待机头' }, feizai: { 开心头: '待机头' } } });
  }

  protected restore(): void {
    this.touches(true);
    this.playTheme();
    wear(this, {
      ...emptyHands,
      plays: { silang: 'daiji', feizai: 'daiji', fumu: 'daiji' },
      place: {
        dachen: { x: 430, y: -620 },
        taihou: { x: -420, y: -375 },
        feizi: { x: -13, y: 700 },
        fumu: { x: -475, y: -530 },
        laopo: { x: 554, y: -545 },
      },
    });
  }

  protected override onRewound(): void {
    // The list is cut by position, so its order counts: at a count of 5 the marks of the last nine
    // of the 14 things are hidden.
    this.hideMarks(things.slice(this.count), '1');
  }
}
register({ Level_15_202 });
