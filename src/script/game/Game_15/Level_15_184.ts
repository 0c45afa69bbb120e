/*
 * Describes an inspection of four floors as data and ties script events to the methods inherited
 * from FloorScript. The table gives for each floor its door, the states in `needs`, the look when
 * the resident is caught and the look that `again` restores. The talking event opens the exchange
 * at the door, updateGame has the floor judged with the gas list, and a revive clears the gas and
 * plays the floor again.
 */
import { register } from '#engine';
import { FloorScript, type Floor } from '../schemes/FloorScript';
import { by } from '../script/looks';
import type { Rule } from '../script/RuleScript';

/** Four residents who are not what they seem, and an inspection that goes from door to door. */
export class Level_15_184 extends FloorScript {
  /**
   * The state numbers run on from floor to floor (1 and 2, then 3 and 4, up to 9), so no two
   * floors share one. Whatever a floor lists under `needs.has` also stands in its `again.removes`;
   * otherwise a replay would begin with the disguise already counted as done.
   */
  protected readonly floors: Readonly<Record<number, Floor>> = {
    1: {
      door: '一楼门',
      needs: { has: ['1', '2'] },
      leads: '下一层',
      says: '该死，怎么又来了！',
      caught: {
        clip: '男中毒',
        look: { plays: { maoliannan: by('直接剃须', 'du_huzi', 'du_mao') } },
      },
      again: {
        show: ['一楼门', '剃须膏', '剃须刀', '浴室门滑动', '浴室门'],
        removes: ['1', '2', '直接剃须'],
        plays: { maoliannan: 'mao' },
        wears: { maoliannan: { 毛头: '毛头' } },
      },
    },
    2: {
      door: '二楼门',
      needs: { has: ['3', '4'] },
      leads: '下一层',
      says: '得赶紧伪装一下',
      caught: { clip: '女中毒', look: { plays: { chuxunv: 'dou' } } },
      again: {
        show: ['二楼门', '假发', 'VR设备', '墨镜'],
        removes: ['3', '4', '墨镜'],
        plays: { chuxunv: 'daiji' },
        bones: { chuxunv: { 头发: false, 待机头发眼睛: false, 墨镜: false, 触须眼睛: true } },
        runs: ['执行假发'],
      },
    },
    3: {
      door: '三楼门',
      needs: { has: ['5', '6'], lacks: ['绷带'] },
      leads: '下一层',
      says: '就不能消停会儿吗？！',
      caught: { clip: '男中毒', look: { plays: { bengdainan: 'du' } } },
      again: {
        show: ['三楼门', '发带', '创可贴', '绷带'],
        removes: ['5', '6', '绷带'],
        plays: { bengdainan: 'daiji' },
        wears: { bengdainan: { 创可贴: '脸上嘴' } },
        bones: { bengdainan: { 发带: false, 绷带: false } },
      },
    },
    4: {
      door: '四楼门',
      needs: { has: ['7', '8', '9'] },
      says: '终于...来了',
      caught: {
        clip: '男中毒',
        look: {
          plays: { niunainan: by('7', 'zc_zhongdu', 'gy_zhongdu') },
          wears: { niunainan: { 中毒腿: '中毒腿' } },
          also: [{ if: { lacks: ['8'] }, bones: { niunainan: { 颈托: false } } }],
        },
      },
      again: { show: ['四楼门', '糖', '颈托'], removes: ['7', '8', '9'], plays: { niunainan: 'daiji' } },
    },
  };

  /**
   * `this.typing` is read while the instance is being built, whereas the arrow functions look up
   * their methods only when a rule fires.
   */
  protected readonly rules: readonly Rule[] = [
    { is: 'reviveGame', look: { opacity: { duqi: 0 } }, do: () => this.playFloorAgain() },
    this.typing,
    { is: 'updateGame', do: () => this.judgeFloor('喷毒气') },
    { is: '房间伪人说话', do: () => this.askAtDoor('伪人SayNode') },
  ];
}
register({ Level_15_184 });
