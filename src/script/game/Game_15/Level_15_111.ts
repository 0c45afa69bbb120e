/*
 * Describes a dressing level as data for its base class. Each offer pairs a left and a right item
 * and says what either choice changes on the seated and the standing figure. A change switches
 * bones on or puts an attachment into a slot, and the two poses are described separately because
 * their names differ.
 */
import { register } from '#engine';
import { Level_15_PickDress, type Dress, type Offer } from '../schemes/PickDress';
import { switched } from '../script/pose';

/**
 * Maps slot to attachment for each pose. Leaving out stand, or passing {} for sit, lists no change
 * for that pose, as with the shoes, which touch the standing figure alone.
 */
const on = (sit: Readonly<Record<string, string>>, stand: Readonly<Record<string, string>> = {}): Dress => ({ sit: { wears: sit }, stand: { wears: stand } });
/**
 * Switches on one bone per pose; without a second name the standing figure gets an empty set.
 */
const show = (sit: string, stand?: string): Dress => ({ sit: { bones: { [sit]: true } }, stand: { bones: stand ? { [stand]: true } : {} } });

/** A nurse who does not want to look like one. */
export class Level_15_111 extends Level_15_PickDress {
  protected override readonly bones = { left: '眼影1', right: '耳饰' };
  /**
   * What is hidden here has to be switched on by an offer. 坐高领 starts off, the either part of its
   * offer turns it on, and the side chosen decides whether that slot holds 坐高领 or 坐蝴蝶上衣.
   */
  protected override readonly initGirl: Dress = {
    stand: { bones: switched(false, '站护士帽', '站耳饰', '站高领') },
    sit: {
      bones: switched(false, '浓', '坐护士帽', '坐普通包', '坐波浪头发（前）', '坐耳环', '坐西装', '坐高领'),
      wears: { 坐护士头: '坐朵拉头', 坐睡裙: '坐睡裙' },
    },
  };
  protected override readonly offers: readonly Offer[] = [
    { left: '护士帽', right: '耳饰', onLeft: show('坐护士帽', '站护士帽'), onRight: show('坐耳环', '站耳饰') },
    { left: '红', right: '低', onLeft: on({}, { 站红鞋: '站红鞋' }), onRight: on({}, { 站红鞋: '站黑鞋' }) },
    {
      left: '高领',
      right: '蝴蝶上衣',
      either: { sit: { bones: { 坐高领: true }, wears: { 坐睡裙: '坐睡裤' } }, stand: { bones: { 站高领: true } } },
      onLeft: on({ 坐高领: '坐高领' }, { 站高领: '站高领' }),
      onRight: on({ 坐高领: '坐蝴蝶上衣' }, { 站高领: '站蝴蝶上衣' }),
    },
    {
      left: '毛衫',
      right: '西装',
      either: show('坐西装'),
      onLeft: on({ 坐西装: '坐毛衫' }, { 站毛衫: '站毛衫' }),
      onRight: on({ 坐西装: '坐西装' }, { 站毛衫: '站西装' }),
    },
    { left: '白裙', right: '鱼', onLeft: on({ 坐睡裙: '坐普通裙' }, { 站普通裙: '站普通裙' }), onRight: on({ 坐睡裙: '坐鱼尾裙' }, { 站普通裙: '站鱼' }) },
    {
      left: '眼影1',
      right: '眼影2',
      either: show('浓'),
      onLeft: on({ 坐嘴待机妆: '坐嘴浓妆', 浓: '浓' }),
      onRight: on({ 坐嘴待机妆: '坐嘴淡妆', 浓: '淡' }),
    },
    {
      left: '普通包',
      right: '名牌包',
      either: show('坐普通包'),
      onLeft: on({ 坐普通包: '坐普通包' }, { 站名牌包: '站普通包' }),
      onRight: on({}, { 站名牌包: '站名牌包' }),
    },
    {
      left: '头发高颅顶',
      right: '护士头',
      onLeft: {
        sit: { bones: { '坐波浪头发（前）': true }, wears: { 坐护士头: '坐波浪头发（后）' } },
        stand: { wears: { 站护士头: '站波浪头发' } },
      },
      onRight: on({ 坐护士头: '坐护士头' }, { 站护士头: '站护士头' }),
    },
  ];
}
register({ Level_15_111 });
