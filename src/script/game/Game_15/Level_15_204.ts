import { register } from '#engine';
import type { Look } from '../script/looks';
import { RaidScript, type RaidFloor } from '../schemes/RaidScript';
import type { Rule } from '../script/RuleScript';

/** Until the good news of an arrest has reached the patient. */
const NEWS = 2;

const outside: Look = { place: { jingcha: 'initPos' } };

/** Four are off sick. Three of them only pretend, each with tricks that can be found. */
export class Level_15_204 extends RaidScript {
  protected override readonly visitor = ['jingcha', 'jingcha1say'] as const;

  protected readonly floors: Readonly<Record<number, RaidFloor>> = {
    1: {
      door: '门1',
      needs: { has: ['1_1', '1_2'] },
      leads: 'right1',
      gassed: { clip: '女中毒', look: { plays: { shimingjie: 'dou' } } },
      passed: { adds: ['1'] },
      again: {
        show: ['剪刀', '剪刀挂', 'l1_1', 'l1_2'],
        removes: ['1_1', '1_2'],
        plays: { shimingjie: 'daiji' },
        bones: { shimingjie: { 绷带: true, 颈托: true } },
      },
    },
    2: {
      door: '门2',
      needs: { has: ['2_1', '2_2', '2_3'] },
      leads: 'right1',
      gassed: { clip: '男中毒', look: { plays: { baimaonan: 'dou' } } },
      passed: { adds: ['2'] },
      again: {
        show: ['l2_1', 'l2_2', 'l2_4'],
        hide: ['l2_3'],
        removes: ['2_1', '2_2', '2_3', '2_4'],
        plays: { baimaonan: 'daiji' },
        bones: { baimaonan: { 蓝色瞳孔: false, 玩具: true } },
        wears: { baimaonan: { 头发掀上: '帽子' } },
        also: [outside],
      },
    },
    3: {
      door: '门3',
      // She is really ill: nothing makes her a fraud.
      needs: { any: [] },
      leads: 'right3',
      gassed: { clip: '女中毒', look: { plays: { pengke: 'dou' } } },
      passed: { adds: ['3'] },
      again: {
        show: ['l3_1', 'l3_3', 'l3_2_1'],
        hide: ['柜子开', '卸妆水', 'l3_2', 'l3_4'],
        removes: ['3_1', '3_2', '3_3', '3_4'],
        plays: { pengke: 'daiji' },
        wears: { pengke: { 待机脸: '待机墨镜', 待机呲尖牙: '待机正常嘴' } },
        also: [outside],
      },
    },
    4: {
      door: '门4',
      needs: { has: ['4_1', '4_2', '4_3'] },
      leads: 'right4',
      gassed: { clip: '男中毒', look: { plays: { niunaigong: 'dou' } } },
      passed: { adds: ['4'] },
      again: {
        show: ['倒地牛奶工', 'niunaigong', '毛巾', 'l4_1', 'l4_2', 'l4_3'],
        hide: ['weiren', '匕首'],
        removes: ['4_1', '4_2', '4_3'],
        plays: { niunaigong: 'daiji' },
        wears: { niunaigong: { 油漆头: '血头' } },
        also: [outside],
      },
    },
  };

  protected readonly rules: readonly Rule<this>[] = [this.backAgain, this.typing];

  /** "You are not ill!" */
  zhuabu(): void {
    if (this.isHalfKnown) return this.run('差证据');
    this.touches(false);
    this.judgeFloor('wrong1');
  }

  /** "Get well soon." Right for her who is ill, once that is certain. */
  likai(): void {
    if (this.louceng === 3 && !this.isExamined) return this.run('差检查');
    this.touches(false);
    if (this.louceng !== 3) return void this.deceived();
    this.gNa(this.button, false);
    this.goOn(this.floors[3]!);
  }

  /** The one who is ill has been looked at from top to toe. */
  private get isExamined(): boolean {
    return this.has('3_1', '3_2', '3_3', '3_4');
  }

  protected override pass(floor: RaidFloor): void {
    if (this.isTop) this.goOn(floor);
    else super.pass(floor);
  }

  protected override goOn(floor: RaidFloor): void {
    super.goOn(floor);
    const next = this.floor?.door;
    if (next) this.gNa(next, true);
  }

  protected override gas(floor: RaidFloor): void {
    this.scheduleOnce(() => super.gas(floor), NEWS);
  }

  protected override playFloorAgain(): void {
    super.playFloorAgain(this.isTop ? 'start2' : 'start');
  }

  /** As soon as he has gone, the patient is well. */
  private async deceived(): Promise<void> {
    await this.clear();
    void this.sound('信号干扰');
    this.gNa('屋子变暗', true);
    for (const flat of ['一楼伪人', '二楼伪人', '三楼伪人']) this.gNa(flat, false);
    if (!this.isTop) {
      this.surprise('xiaohei', { x: 170, y: -550 }, -200);
      this.lose('overGameAni1');
      return;
    }
    this.gNa('倒地牛奶工', false);
    this.gNa('niunaigong', false);
    this.surprise('weiren', { x: 57, y: -341 }, -200, () => this.lose('error4'));
  }
}
register({ Level_15_204 });
