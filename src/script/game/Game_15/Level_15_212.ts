/*
 * Judges four floors, each by the states its puzzles have left, whenever the button at a door
 * calls kaimen. Passing runs the floor's leads list, or wins on the fourth, which has none. kaimen
 * counts one floor up whatever the verdict, so louceng is one ahead of the judged floor
 * afterwards, and a revival has to step back before it replays.
 */
import { register } from '#engine';
import { FloorScript, type Floor } from '../schemes/FloorScript';
import { wear } from '../script/looks';
import type { Rule } from '../script/RuleScript';

/** Four floors of a museum whose pictures are away, and somebody on each who has to look like one. */
export class Level_15_212 extends FloorScript {
  protected override readonly theme = ['恐怖背景音乐', 0.5] as const;

  /**
   * States carry their floor's number in front. again removes more than needs asks for: floor 2
   * also drops 2_2, and the plain '2' that kaimen adds.
   */
  protected readonly floors: Readonly<Record<number, Floor>> = {
    1: {
      door: '门1',
      needs: { has: ['1_1', '1_2'] },
      leads: '下一层',
      again: {
        show: ['卫生间门', '海报', 's1', '面具', '门1', 'c1'],
        hide: ['桶'],
        removes: ['1_1', '1_2', '1_3', '1'],
        later: { wears: { yiceng: { 一只眼: '一只眼', 正常头发: '火焰头发' } }, bones: { yiceng: { 面具: false } } },
      },
    },
    2: {
      door: '门2',
      needs: { has: ['2_1', '2_3', '2_4'] },
      leads: '下一层',
      again: {
        show: ['树枝剪', '柜门', '门2', '衣服缺', '衣服完整', '帽子缺', '帽子完整', 's2', 'c2'],
        hide: ['除草剂'],
        opacity: { 衣服缺: 255, 帽子缺: 255, 衣服完整: 0, 帽子完整: 0 },
        removes: ['2_1', '2_2', '2_3', '2_4', '2'],
        later: { wears: { erceng: { 树枝: '树枝' } }, bones: { erceng: { 树叶花: true, 长衣: false } } },
      },
    },
    3: {
      door: '门3',
      needs: { has: ['3_1', '3_3', '3_4'] },
      leads: '下一层',
      again: {
        show: ['门3', '发带', '气垫', 's3', 'c3_3', 'c3_4'],
        hide: ['窗户开', 'c3_3_2'],
        removes: ['3_1', '3_2', '3_3', '3_4', '3'],
        later: {
          wears: { sanceng: { 三层电机光: '绿皮待机', 头发2: '待机头发', 发带: '疤痕' } },
          bones: { sanceng: { 螺丝: true } },
        },
      },
    },
    4: {
      door: '门4',
      needs: { has: ['4_1', '4_2', '4_3', '4_4', '4_5'] },
      again: {
        show: ['门4', '翅膀摆件', '手套', '药箱关', 's4_4', 's4_5', 's4_3', 's4_2', 'c4_1', 'c4_2', 'c4_5'],
        hide: ['药箱开', '绷带', '口罩道具'],
        removes: ['4_1', '4_2', '4_3', '4_4', '4_5', '4'],
        later: {
          wears: { siceng: { 右胳膊: '右胳膊', 嘴: '嘴', 翅膀: '后面胳膊', 绷带: '绷带' } },
          bones: { siceng: { 绷带: false } },
        },
      },
    },
  };

  protected readonly rules: readonly Rule[] = [
    { is: 'start', do: () => this.run(`start${this.louceng}`) },
    // In daylight it makes no difference.
    { is: 'c3_3', if: { lacks: ['3_2'] }, look: { adds: ['3_3'] }, do: () => this.darken() },
    {
      is: 'reviveGame',
      look: { plays: { zhuanye: 'daiji', yiceng: 'daiji', erceng: 'daiji', sanceng: 'daiji', siceng: 'daiji' } },
      do: () => {
        // Failing on floor 2 leaves louceng at 3, so this gives 2 and start2 is run. After floor 4
        // it goes from 5 to 4, and the cap picks start3.
        this.louceng -= 1;
        // The top floor has no beginning of its own here.
        this.playFloorAgain(`start${Math.min(this.louceng, 3)}`);
      },
    },
    this.typing,
  ];

  /** The button at the door. Whatever the visitor thinks of this floor, the next door is the one above. */
  kaimen(): void {
    // Kept before anything moves, so the state added below names the floor that was judged.
    const seen = String(this.louceng);
    // Has to come before the count goes up, because pass reads louceng too.
    this.judgeFloor('error');
    this.level.addHaveStates([seen]);
    this.louceng += 1;
    // After the fourth floor there is no further entry, and no door is shown.
    if (this.floor?.door) this.gNa(this.floor.door, true);
  }

  protected override pass({ leads }: Floor): void {
    this.level.addHaveStates([String(this.louceng)]);
    if (leads) this.run(leads);
    else this.win();
  }

  private darken(): void {
    // The skin turns dark half a second after the rule has added 3_3.
    this.scheduleOnce(() => wear(this, { wears: { sanceng: { 三层电机光: '黑皮' } } }), 0.5);
  }
}
register({ Level_15_212 });
