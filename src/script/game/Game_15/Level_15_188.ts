/*
 * Runs an inspection of four cages from a table, with Cage adding an optional opening talk to the
 * usual floor data. When the talking event comes, startFloor() plays that talk and makes the
 * offer, and updateGame then has the floor judged. A revive clears the gas and plays the same
 * floor again. The top floor has its own lists for gas and revive, so both rules choose by isTop.
 */
import { register } from '#engine';
import { AudioManager } from '#script/manager/AudioManager';
import { FloorScript, type Floor } from '../schemes/FloorScript';
import { by } from '../script/looks';
import type { Rule } from '../script/RuleScript';

interface Cage extends Floor {
  /** What is played when the floor begins, and how long it takes. */
  talk?: readonly [list: string, seconds: number];
}

/** Four animals that are not what the signs say, and an inspector who goes from cage to cage. */
export class Level_15_188 extends FloorScript {
  /**
   * The conditions inside `caught` are not exclusive. On floor 2, with state 3 but not 4, the
   * second and third entries both hold, so 中毒系扣子 and 中毒胡子 are hidden; with neither state the first
   * and third hold, and the open collar is worn instead. On floors 1 to 3 `cover` names a state
   * outside `needs`, which is why `again` has to remove it as well.
   */
  protected readonly floors: Readonly<Record<number, Cage>> = {
    1: {
      door: '一楼门',
      needs: { has: ['1', '2'] },
      leads: '下一层',
      talk: ['一楼说话', 1.69],
      cover: '闭嘴',
      solved: { removes: ['闭嘴'] },
      uncovered: { plays: { jiancha: 'daiji' }, wears: { chuxunv: { 牙齐咧嘴: '锯齿咧嘴' } } },
      caught: {
        clip: '女中毒',
        look: {
          plays: { chuxunv: 'zhongdu' },
          later: {
            also: [
              { if: { has: ['1'] }, wears: { chuxunv: { 中毒发带: '中毒发带' } } },
              { if: { lacks: ['1'] }, wears: { chuxunv: { 中毒发带: '中毒触须眼睛' } } },
            ],
          },
        },
      },
      again: {
        show: ['一楼门', '假牙', '发带', '双击闭嘴'],
        removes: ['1', '2', '闭嘴'],
        plays: { chuxunv: 'daiji' },
        later: { wears: { chuxunv: { 触须眼睛: '触须眼睛', 牙齐咧嘴: '锯齿嘴脸' } }, runs: ['执行发带'] },
      },
    },
    2: {
      door: '二楼门',
      needs: { has: ['3', '4'] },
      leads: '下一层',
      cover: '系扣子',
      solved: { removes: ['系扣子'] },
      uncovered: {
        plays: { jiancha: 'daiji' },
        bones: { yanbanan: { 缝合线: true } },
        wears: { yanbanan: { 敞开领口: '敞开领口' } },
      },
      caught: {
        clip: '男中毒',
        look: {
          also: [
            { if: { lacks: ['3'] }, wears: { yanbanan: { 中毒敞开领口: '中毒敞开领口' } } },
            { if: { has: ['3'], lacks: ['4'] }, bones: { yanbanan: { 中毒系扣子: false } } },
            { if: { lacks: ['4'] }, bones: { yanbanan: { 中毒胡子: false } } },
          ],
          plays: { yanbanan: 'zhongdu' },
        },
      },
      again: {
        show: ['二楼门', '胡子', '领带', '双击衣领'],
        removes: ['3', '4', '系扣子'],
        plays: { yanbanan: 'daiji' },
        bones: { yanbanan: { 胡子: false, 敞开领口: true, 中毒系扣子: true, 缝合线: true } },
        wears: { yanbanan: { 敞开领口: '敞开领口' } },
      },
    },
    3: {
      door: '三楼门',
      needs: { has: ['5', '6'] },
      leads: '去4楼',
      talk: ['三楼说话', 2],
      cover: '丝巾',
      uncovered: { plays: { jiancha: 'daiji' }, bones: { chushounv: { 小手1: true, 小手2: true } } },
      caught: {
        clip: '女中毒',
        look: {
          plays: { chushounv: 'du' },
          also: [
            { if: { lacks: ['5'] }, later: { wears: { chushounv: { 中毒网状瞳孔: '中毒网状瞳孔' } } } },
            { if: { lacks: ['6'] }, bones: { chushounv: { 中毒耳机: false } } },
            { if: { lacks: ['丝巾'] }, bones: { chushounv: { 中毒丝巾: false } } },
          ],
        },
      },
      again: {
        show: ['三楼门', '耳机', '丝巾', '美瞳'],
        removes: ['5', '6', '丝巾'],
        plays: { chushounv: 'daiji' },
        bones: {
          chushounv: {
            丝巾: false,
            耳机: false,
            网状瞳孔: true,
            小手1: true,
            小手2: true,
            中毒小手1: true,
            中毒小手2: true,
            中毒耳机: true,
            中毒丝巾: true,
          },
        },
        wears: { chushounv: { 中毒网状瞳孔: '中毒表情' } },
      },
    },
    4: {
      door: '四楼门',
      needs: { has: ['7', '8'] },
      talk: ['四楼说话', 2.32],
      solved: { removes: ['油漆桶', '糖'] },
      caught: {
        clip: '男中毒',
        look: {
          plays: { niunainan: by('糖', 'zhongdu_1', 'zhongdu_2') },
          later: {
            wears: {
              niunainan: {
                待机牛奶箱2: by('油漆桶', '待机牛奶箱', '红色牛奶箱'),
              },
            },
          },
        },
      },
      again: {
        show: ['四楼门', '油漆桶', '糖', '打开浴室门', '清洁工', '浴室门'],
        hide: ['光腿'],
        removes: ['7', '8', '没衣服关门'],
        plays: { niunainan: 'guiyi' },
      },
    },
  };

  /**
   * isTop is asked inside the arrow functions, when a rule fires. Read while this field is built,
   * it would fix one list for all floors.
   */
  protected readonly rules: readonly Rule[] = [
    {
      is: 'reviveGame',
      look: { opacity: { duqi: 0 } },
      do: () => this.playFloorAgain(this.isTop ? 'fuhuo4楼' : 'fuhuo'),
    },
    { is: 'updateGame', do: () => this.judgeFloor(this.isTop ? '喷毒气4楼' : '喷毒气') },
    { is: '房间伪人说话', do: () => this.startFloor() },
  ];

  private async startFloor(): Promise<void> {
    // Floor 2 has no talk, and a floor number outside the table gives undefined; both end at null
    // and 0, so no list is run and the offer gets no delay. On floor 4 the list 四楼说话 is run and
    // 2.32 is passed on.
    const [list, seconds] = this.floors[this.louceng]?.talk ?? [null, 0];
    if (list) this.run(list);
    // The list started above is not awaited, so `seconds` alone makes room for the talk: if a list
    // grows longer, its number in the table must grow too. The darkness goes only after this
    // await.
    await this.offerAfter(seconds, () => AudioManager.stopAudioForName('撞门声'));
    this.gNa('屋子变暗', false);
  }
}
register({ Level_15_188 });
