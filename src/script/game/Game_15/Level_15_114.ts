/*
 * Describes a dressing level as data for its base class: the bones hidden at the start, and for
 * each left and right pair the slots and bones that a choice changes on the seated and standing
 * figures.
 */
import { register } from '#engine';
import { Level_15_PickDress, type Dress, type Offer } from '../schemes/PickDress';
import { switched } from '../script/pose';

const sit = (slot: string, attachment: string): Dress => ({ sit: { wears: { [slot]: attachment } } });
/**
 * Uses the same slot and attachment names for both poses. Where the names differ, as with 初始妆容 and
 * 好看妆容, the offer spells out each pose.
 */
const both = (slot: string, attachment: string): Dress => ({ ...sit(slot, attachment), stand: { wears: { [slot]: attachment } } });

/** A dress of the old days, from head to foot. */
export class Level_15_114 extends Level_15_PickDress {
  protected override readonly bones = { left: '红绿眼影', right: '光腿神器' };
  protected override readonly initGirl: Dress = { sit: { bones: switched(false, '包', '扇子', '汉服', '耳环1') } };
  /**
   * A side without an entry lists no change of its own: 光腿神器 and 绣花鞋 have no onRight. The four
   * bones hidden in initGirl are switched on here, 扇子 and 包 by their own side, 耳环1 and 汉服 by
   * either.
   */
  protected override readonly offers: readonly Offer[] = [
    { left: '麻花辫', right: '汉服头发', onLeft: sit('汉服头发', '麻花辫'), onRight: both('汉服头发', '汉服头发') },
    { left: '耳环2', right: '耳环1', either: { sit: { bones: { 耳环1: true } } }, onLeft: both('耳环1', '耳环2'), onRight: sit('耳环1', '耳环1') },
    { left: '花袜子', right: '光腿神器', onLeft: { stand: { wears: { 光腿神器: '红色袜子' } } } },
    { left: '扇子', right: '包', onLeft: { sit: { bones: { 扇子: true } }, stand: { wears: { 包: '扇子' } } }, onRight: { sit: { bones: { 包: true } } } },
    { left: '高跟鞋1', right: '绣花鞋', onLeft: { stand: { wears: { 汉服鞋子: '高跟鞋' } } } },
    {
      left: '正常眼影',
      right: '红绿眼影',
      onLeft: { sit: { wears: { 初始妆容: '好看妆容' } }, stand: { wears: { 好看妆容: '好看妆容' } } },
      onRight: sit('初始妆容', '难看妆容'),
    },
    {
      left: '花裙子',
      right: '衣架汉服',
      either: { sit: { bones: { 汉服: true } } },
      onLeft: { sit: { wears: { 汉服: '花裙子' } }, stand: { wears: { 花裙子: '花裙子', 汉服右胳膊: '花裙子右胳膊' } } },
      onRight: sit('汉服', '汉服'),
    },
  ];
}
register({ Level_15_114 });
