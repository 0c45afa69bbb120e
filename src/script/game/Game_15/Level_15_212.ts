import { register } from '#engine';
import { FloorScript, type Floor } from '../schemes/FloorScript';
import { wear } from '../script/looks';
import type { Rule } from '../script/RuleScript';

/** Four floors of a museum whose pictures are away, and somebody on each who has to look like one. */
export class Level_15_212 extends FloorScript {
  protected override readonly theme = ['恐怖背景音乐', 0.5] as const;

  protected readonly floors: Readonly<Record<number, Floor>> = {
    1: {
      door: '门1',
      needs: { has: ['1_1', '1_2'] },
      leads: '下一层',
      again: {
        show: ['门1', '卫生间门', '海报', '面具'],
        hide: ['桶'],
        removes: ['1_1', '1_2', '1_3'],
        later: { wears: { yiceng: { 一只眼: '一只眼', 正常头发: '火焰头发' } }, bones: { yiceng: { 面具: false } } },
      },
    },
    2: {
      door: '门2',
      needs: { has: ['2_1', '2_3', '2_4'] },
      leads: '下一层',
      again: {
        show: ['门2', '衣服完整', '帽子完整', '树枝剪'],
        removes: ['2_1', '2_2', '2_3', '2_4'],
        later: { wears: { erceng: { 树枝: '树枝' } }, bones: { erceng: { 树叶花: true, 长衣: false, 帽子: false } } },
      },
    },
    3: {
      door: '门3',
      needs: { has: ['3_1', '3_3', '3_4'] },
      leads: '下一层',
      again: {
        show: ['门3', '发带', '气垫', 'c3_3'],
        hide: ['窗户开', 'c3_3_2'],
        removes: ['3_1', '3_2', '3_3', '3_4'],
        later: {
          wears: { sanceng: { 三层电机光: '绿皮待机', 头发2: '待机头发', 发带: '疤痕', 螺丝: '螺丝' } },
        },
      },
    },
    4: {
      door: '门4',
      needs: { has: ['4_1', '4_2', '4_3', '4_4', '4_5'] },
      again: {
        show: ['门4', '翅膀摆件', '药箱关'],
        hide: ['药箱开', '口罩道具'],
        removes: ['4_1', '4_2', '4_3', '4_4', '4_5'],
        later: { wears: { siceng: { 嘴: '嘴', 翅膀: '后面胳膊' } } },
      },
    },
  };

  protected readonly rules: readonly Rule<this>[] = [
    { is: 'start', do: () => this.run(`start${this.louceng}`) },
    // In daylight it makes no difference.
    { is: 'c3_3', if: { lacks: ['3_2'] }, look: { adds: ['3_3'] }, do: () => this.darken() },
    { is: 'reviveGame', do: () => this.playFloorAgain(`start${Math.min(this.louceng, 3)}`) },
    this.typing,
  ];

  /** The button at the door. */
  kaimen(): void {
    this.touches(false);
    this.judgeFloor('error');
  }

  protected override pass(floor: Floor): void {
    wear(this, { adds: [`${this.louceng}`] });
    super.pass(floor);
  }

  private darken(): void {
    this.scheduleOnce(() => wear(this, { wears: { sanceng: { 三层电机光: '黑皮' } } }), 0.5);
  }
}
register({ Level_15_212 });
