/*
 * Shows c8 after five states, silences the noise at state 11, and answers 失败判断 with gui or an
 * accusation.
 */
import { register } from '#engine';
import { DormScript } from '../schemes/DormScript';
import type { Rule } from '../script/RuleScript';

/** A dormitory that keeps a dog, and a massage gun that he likes. */
export class Level_15_67 extends DormScript {
  protected readonly noise = '筋膜枪';

  protected readonly rules: readonly Rule[] = [
    {
      // The look leaves s8 as it is, so c8 being shown is what keeps the rule from repeating.
      if: () => this.has('7_1', '7_2', '7_3', '7_4', '2') && !this.isShown('c8') && this.isShown('s8'),
      look: { show: ['c8'] },
    },
    { if: { has: ['11'] }, do: () => this.silence() },
    {
      on: '失败判断',
      if: { has: ['4_1', 'c5'] },
      look: { show: ['gui'] },
      do: () => void this.sound('狗爪子'),
    },
    { on: '失败判断', do: () => this.accuse(this.has('12') && !this.has('13')) },
  ];
}
register({ Level_15_67 });
