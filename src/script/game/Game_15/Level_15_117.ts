/*
 * Describes a dressing level as data for its base class. Four small helpers build the changes for
 * the seated and standing figures, and the offers combine them into what a left or right choice
 * does.
 */
import { register } from '#engine';
import { Level_15_PickDress, type Dress, type Offer } from '../schemes/PickDress';
import { switched } from '../script/pose';

/**
 * satisfies checks the shape against Dress but keeps the narrower type, so the result is known to
 * carry sit.
 */
const sit = (slot: string, attachment: string) => ({ sit: { wears: { [slot]: attachment } } }) satisfies Dress;
/**
 * Spreading this after sit(...) joins the two poses because their keys differ. Two sit(...) spread
 * together would keep just the last one, since the spread is shallow.
 */
const stand = (slot: string, attachment: string) => ({ stand: { wears: { [slot]: attachment } } }) satisfies Dress;
/**
 * Switches the bone on for the seated figure alone; onBoth does it for both poses.
 */
const shown = (bone: string): Dress => ({ sit: { bones: { [bone]: true } } });
const onBoth = (bone: string): Dress => ({ sit: { bones: { [bone]: true } }, stand: { bones: { [bone]: true } } });

/** What to wear where it is very cold. */
export class Level_15_117 extends Level_15_PickDress {
  protected override readonly bones = { left: '拿着红套装上衣', right: '拿着平缓鞋' };
  protected override readonly initGirl: Dress = {
    sit: {
      bones: switched(false, '穿着光腿神器', '红套装上衣', '红套装裙子', '蝴蝶结', '耳环项链'),
      wears: { 开始发型: '开始发型', 开始五官: '开始五官' },
    },
    stand: { bones: switched(false, '蝴蝶结', '耳环项链') },
  };
  /**
   * Choosing 拿着短裙 switches on the seated bone 红套装裙子 and puts 短裙 into the slot of that name in both
   * poses. Slot names may differ between poses: 拿着光腿神器 fills 穿着光腿神器 when seated but 穿着黑丝 when
   * standing.
   */
  protected override readonly offers: readonly Offer[] = [
    { left: '完整蝴蝶结', right: '手上大耳环项链', onLeft: onBoth('蝴蝶结'), onRight: onBoth('耳环项链') },
    { left: '拿着高跟鞋', right: '拿着平缓鞋', onLeft: stand('高跟鞋', '高跟鞋'), onRight: stand('高跟鞋', '平缓鞋') },
    {
      left: '拿着短裙',
      right: '拿着红套装裙子',
      either: shown('红套装裙子'),
      onLeft: { ...sit('红套装裙子', '短裙'), ...stand('红套装裙子', '短裙') },
      onRight: sit('红套装裙子', '红套装裙子'),
    },
    {
      left: '拿着红套装上衣',
      right: '拿着貂皮大衣',
      either: shown('红套装上衣'),
      onLeft: sit('红套装上衣', '红套装上衣'),
      onRight: { ...sit('红套装上衣', '貂皮大衣'), ...stand('红套装上衣', '貂皮大衣') },
    },
    {
      left: '拿着光腿神器',
      right: '拿着黑丝',
      either: shown('穿着光腿神器'),
      onLeft: { ...sit('穿着光腿神器', '穿着光腿神器'), ...stand('穿着黑丝', '穿着光腿神器') },
      onRight: sit('穿着光腿神器', '穿着黑丝'),
    },
    {
      left: '淡',
      right: '浓',
      onLeft: { ...sit('开始五官', '淡妆五官'), ...stand('浓妆五官', '淡妆五官') },
      onRight: sit('开始五官', '浓妆五官'),
    },
    {
      left: '大波浪',
      right: '长直发',
      onLeft: sit('开始发型', '大波浪'),
      onRight: { ...sit('开始发型', '长直发'), ...stand('大波浪', '长直发') },
    },
  ];
}
register({ Level_15_117 });
