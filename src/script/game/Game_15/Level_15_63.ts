/*
 * Chooses which pictures of three people are seen after each action, given what was done before.
 * Hair, face and clothes are partly drawn together in one picture, so an action has to swap the
 * whole combination, and nested entries ask the states which one applies. A new combination needs
 * its old picture in a hide list too, or both would be seen at once.
 */
import { register } from '#engine';
import type { Look } from '../script/looks';
import { RuleScript, type Rule } from '../script/RuleScript';

/** Clothes, hair, faces and arms fit together in whatever order three stars get ready for their photograph. */
export class Level_15_63 extends RuleScript {
  /**
   * For 滑动脸 with state 3 but not 11, only the second nested entry holds: 女左正脸贴头皮发型礼服 replaces
   * 女左侧脸贴头皮发型. The three entries split on 3 and then on 11, so exactly one of them applies.
   */
  protected readonly rules: readonly Rule[] = [
    {
      if: { has: ['1', '2', '3', '4', '5', '6', '7', '8', '9', '10', '11'], lacks: ['12'] },
      look: { show: ['c12'] },
    },
    {
      on: '滑动脸',
      look: {
        hide: ['女左侧脸'],
        show: ['t1', 's1', '女左正脸'],
        also: [
          { if: { has: ['3', '11'] }, hide: ['女左侧脸高颅顶发型', 't11-2', 't11-1'], show: ['女左正脸高颅顶发型礼服'] },
          { if: { has: ['3'], lacks: ['11'] }, hide: ['女左侧脸贴头皮发型', 't11-1'], show: ['女左正脸贴头皮发型礼服', 't11-2'] },
          { if: { lacks: ['3'] }, hide: ['女左侧脸头巾', '女左侧脸贴头皮发型'], show: ['女左正脸头巾', '女左正脸贴头皮发型棉袄'] },
        ],
      },
    },
    {
      on: '脱棉服',
      look: {
        hide: ['女左花棉袄'],
        also: [
          { if: { has: ['5'] }, hide: ['女左正脸贴头皮发型棉袄', '女左正脸头巾', 't11-1'], show: ['女左正脸贴头皮发型礼服', 't11-2'] },
          { if: { lacks: ['5'] }, hide: ['女左侧脸头巾', 't11-2'], show: ['t11-1'] },
        ],
      },
    },
    {
      on: '拖头发',
      look: {
        also: [
          { if: { has: ['5'] }, hide: ['女左正脸贴头皮发型棉袄', '女左正脸贴头皮发型礼服'], show: ['女左正脸高颅顶发型礼服'] },
          { if: { lacks: ['5'] }, hide: ['女左侧脸贴头皮发型'], show: ['女左侧脸高颅顶发型'] },
        ],
      },
    },
    {
      on: '女右双击崩溃',
      look: {
        hide: ['生气', '正常'],
        show: ['t7', 's7', '崩溃'],
        also: [
          { if: { has: ['10'] }, hide: ['女右表情生气异瞳', '女右崩溃表情异瞳'] },
          { if: { lacks: ['10'] }, hide: ['女右崩溃表情'], show: ['女右崩溃表情异瞳'] },
        ],
      },
    },
    {
      on: '拖镜子',
      look: {
        hide: ['手持镜腰上', '崩溃', '生气'],
        show: ['手持镜照脸', '正常', 't7', 's7'],
        also: [
          { if: { has: ['10'] }, hide: ['女右表情生气异瞳', '女右表情正常异瞳'] },
          { if: { lacks: ['10'] }, hide: ['女右表情正常'] },
        ],
      },
      // Only the raised mirror goes after 2 seconds; the new expression remains.
      do: () => this.scheduleOnce(() => this.gNa('手持镜照脸', false), 2),
    },
    {
      on: '戴美瞳',
      look: {
        also: [
          { if: { has: ['7'] }, hide: ['女右表情正常异瞳'], show: ['女右表情正常'] },
          { if: { has: ['6'], lacks: ['7'] }, hide: ['女右崩溃表情异瞳'], show: ['女右崩溃表情'] },
          { if: { lacks: ['6', '7'] }, hide: ['女右表情生气异瞳'], show: ['女右表情生气'] },
        ],
      },
    },
    { on: '男主左胳膊', look: { hide: ['男胳膊左放下'], show: ['钻戒', 't10'], also: around('左') } },
    { on: '男主右胳膊', look: { hide: ['男胳膊右放下'], also: around('右') } },
    {
      on: '男主大衣',
      look: {
        hide: ['军大衣'],
        also: [
          { if: { has: ['8'] }, hide: ['男军大衣胳膊左搂腰'], show: ['男西装胳膊左搂腰'] },
          { if: { has: ['9'] }, hide: ['男军大衣胳膊右搂腰'], show: ['男西装胳膊右搂腰'] },
        ],
      },
    },
  ];
}

/** His arm around a waist, in the sleeve of what he wears. */
function around(side: '左' | '右'): Look[] {
  // For 左 with state 4 this shows 男西装胳膊左搂腰 and hides 男军大衣胳膊左搂腰, without it the reverse. The 男主大衣
  // rule changes the sleeve of an arm that is already there, so coat and arms may come in either
  // order.
  const [inSuit, inCoat] = [`男西装胳膊${side}搂腰`, `男军大衣胳膊${side}搂腰`];
  return [
    { if: { has: ['4'] }, hide: [inCoat], show: [inSuit] },
    { if: { lacks: ['4'] }, hide: [inSuit], show: [inCoat] },
  ];
}
register({ Level_15_63 });
