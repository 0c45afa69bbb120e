/*
 * Changes the dormitory's pictures once their states are reached, silences the noise, and on 失败判断
 * accuses with whether 13_1 is there without 8.
 */
import { register } from '#engine';
import { DormScript } from '../schemes/DormScript';
import type { Rule } from '../script/RuleScript';

/** A dormitory that has become a bathhouse, with somebody singing in the shower. */
export class Level_15_64 extends DormScript {
  protected readonly noise = '3';

  protected readonly rules: readonly Rule[] = [
    {
      // The look hides s4 and shows c5, which makes this condition false, so the rule does not
      // repeat itself.
      if: () => this.has('4_1', '4_2', '4_3', '4_4') && !this.isShown('c5') && this.isShown('s4'),
      look: { hide: ['s4'], show: ['c5'] },
    },
    {
      if: () => this.has('1') && this.isShown('帘子'),
      look: { hide: ['帘子', '水柱'], show: ['t10', 's8', '帘子拉开'] },
    },
    { if: () => this.audioNum === 0 && (this.has('1') || this.has('2')), do: () => this.silence() },
    { on: '失败判断', do: () => this.accuse(this.has('13_1') && !this.has('8')) },
  ];
}
register({ Level_15_64 });
