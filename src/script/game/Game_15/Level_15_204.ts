/*
 * Leads through four patients, each described by a table entry with the marks that prove a fraud
 * and the looks that follow. zhuabu and likai are the two answers: each judges the patient, starts
 * what follows and then calls goUp, which raises louceng. Reactions put off by some seconds
 * therefore run when the count has already moved on, and are given the floor they belong to. A
 * revive takes the count back by one and plays that floor again.
 */
import { register, tween } from '#engine';
import { holds } from '../script/conditions';
import { wear, type Look } from '../script/looks';
import { RaidScript, type RaidFloor } from '../schemes/RaidScript';
import type { Rule } from '../script/RuleScript';

/** Seconds until an arrest has reached the patient, or until the visitor has turned his back. */
const BEAT = 2;

/**
 * Shared by the replays of floors 2, 3 and 4, which put the visitor back to his starting place.
 */
const outside: Look = { place: { jingcha: { x: -700, y: -650 } } };
const elsewhere: Look = { place: { xiaohei: { x: 258, y: -503 } }, hide: ['xiaohei'] };

/** Four are off sick. Three of them only pretend, each with tricks that can be found. */
export class Level_15_204 extends RaidScript {
  /**
   * The first name is the node that deceived turns round.
   */
  protected override readonly visitor = ['jingcha', 'jingcha1say'] as const;

  protected readonly floors: Readonly<Record<number, RaidFloor>> = {
    1: {
      needs: { has: ['1_1', '1_2'] },
      leads: 'right1',
      gassed: { clip: '女中毒', look: { plays: { shimingjie: 'dou' } } },
      again: {
        show: ['剪刀', '剪刀挂', 'l1_1', 'l1_2'],
        removes: ['1_1', '1_2', '1'],
        plays: { shimingjie: 'daiji' },
        bones: { shimingjie: { 绷带: true, 颈托: true } },
        also: [elsewhere],
      },
    },
    2: {
      needs: { has: ['2_1', '2_2', '2_3'] },
      leads: 'right1',
      gassed: { clip: '男中毒', look: { plays: { baimaonan: 'dou' } } },
      solved: {
        bones: { baimaonan: { 中毒缝合线: true } },
        also: [{ if: { has: ['2_4'] }, bones: { baimaonan: { 中毒玩具: false } } }],
        later: { wears: { baimaonan: { 中毒头发掀上: '中毒头发掀上' } } },
      },
      missed: {
        bones: { baimaonan: { 中毒玩具: () => !this.has('2_4'), 中毒缝合线: () => this.has('2_3') } },
        later: {
          wears: {
            baimaonan: {
              // The furthest discovery wins: with '2_3' the hair is lifted, with only '2_2' it
              // lies smooth, and with neither the cap is still on.
              中毒头发掀上: () => (this.has('2_3') ? '中毒头发掀上' : this.has('2_2') ? '中毒顺毛' : '中毒帽子'),
            },
          },
        },
      },
      again: {
        show: ['l2_1', 'l2_2', 'l2_4'],
        hide: ['l2_3'],
        removes: ['2_1', '2_2', '2_3', '2_4', '2'],
        plays: { baimaonan: 'daiji' },
        bones: { baimaonan: { 蓝色瞳孔: false, 缝合线: false, 中毒缝合线: false, 玩具: true } },
        also: [elsewhere, outside],
        later: { wears: { baimaonan: { 头发掀上: '帽子' } } },
      },
    },
    3: {
      // She is really ill: nothing makes her a fraud.
      needs: { any: [] },
      gassed: { clip: '女中毒', look: { plays: { pengke: 'dou' } } },
      missed: {
        later: {
          wears: {
            pengke: { 中毒脸: () => (this.has('3_2') ? '中毒脸' : this.has('3_1') ? '中毒化妆脸' : '中毒墨镜') },
          },
        },
      },
      again: {
        show: ['l3_1', 'l3_3', 'l3_2_1'],
        hide: ['柜子开', '卸妆水', 'l3_2', 'l3_4'],
        // Her temperature has been taken.
        removes: ['3_1', '3_2', '3_3', '3'],
        plays: { pengke: 'daiji' },
        wears: { pengke: { 中毒脸: '中毒墨镜', 待机呲尖牙: '待机正常嘴', 待机脸: '待机墨镜' } },
        also: [outside],
      },
    },
    4: {
      needs: { has: ['4_1', '4_2', '4_3'] },
      leads: 'right4',
      gassed: { clip: '男中毒', look: { plays: { niunaigong: 'dou' } } },
      again: {
        show: ['倒地牛奶工', 'niunaigong', '毛巾', 'l4_1', 'l4_2', 'l4_3'],
        hide: ['weiren', '匕首'],
        scale: { weiren: 0.9 },
        place: { weiren: { x: 238, y: -278 }, niunaigong: { x: 57, y: -341 } },
        removes: ['4_1', '4_2', '4_3', '4'],
        plays: { niunaigong: 'daiji' },
        wears: { niunaigong: { 油漆头: '血头' } },
        also: [outside],
      },
    },
  };

  protected readonly rules: readonly Rule[] = [
    {
      is: 'reviveGame',
      look: {
        opacity: { duqi: 0 },
        show: ['一楼伪人', '二楼伪人', '三楼伪人', '四楼伪人'],
        hide: ['wrongNode', '屋子变暗', '按钮', '成功', '失败'],
      },
      // The answer that lost the level has already called goUp. Whoever fails on floor 2 stands at
      // 3, and the one taken off brings the replay back to 2.
      do: () => {
        this.louceng -= 1;
        this.playFloorAgain(this.isTop ? 'start2' : 'start');
      },
    },
    this.typing,
  ];

  /** "You are not ill!" */
  zhuabu(): void {
    const { floor, louceng } = this;
    this.gNa(this.button, false);
    if (floor) {
      const isRight = holds(floor.needs, this.level);
      const look = isRight ? floor.solved : floor.missed;
      // Keeps the floor and its look from before goUp, since it may run two seconds later, when
      // louceng already means the next patient. On floor 4 a right arrest uses neither of the two
      // branches below, so there is no reaction from here.
      const react = () => {
        this.gas(floor);
        if (look) wear(this, look);
      };
      // The first one gives herself away at once.
      if (louceng === 1 && !isRight) react();
      else if (louceng < 4 || !isRight) this.scheduleOnce(react, BEAT);
      // Only a right arrest takes the clip of the table, such as 'right4' on floor 4; a wrong one
      // makes the bracket false and falls back to 'wrong1'.
      this.run((isRight && floor.leads) || 'wrong1');
    }
    // Has to stay behind the judgement and a reaction that runs at once, because both belong to
    // the floor being left.
    this.goUp();
  }

  /** "Get well soon." Right for her who is ill, once that is certain. */
  async likai(): Promise<void> {
    const { louceng } = this;
    // The third patient is judged by her own four marks and not by the table's needs, which are
    // about gas. '3_4' is not among the marks that her replay removes, so it still counts after a
    // revive.
    if (louceng === 3) this.run(this.has('3_1', '3_2', '3_3', '3_4') ? 'right3' : 'wrong3');
    else if (this.floor) {
      await this.clear();
      // The copy of louceng is passed on, because goUp raises the field long before BEAT is over.
      this.scheduleOnce(() => this.deceived(louceng), BEAT);
    }
    this.goUp();
  }

  /** Whatever the answer was worth, the next door is due. */
  private goUp(): void {
    // The floor's own number becomes a mark as well, '2' after the second patient for example.
    // Each floor's replay removes that number again.
    wear(this, { adds: [`${this.louceng}`] });
    this.louceng += 1;
    // After the fourth patient the table has no further entry, so no door is shown.
    if (this.floor) this.gNa(`门${this.louceng}`, true);
  }

  /** As soon as he has turned his back, the patient is well. */
  private deceived(louceng: number): void {
    const visitor = this.gN(this.visitor[0]);
    // The negative scaleX mirrors him, which is what makes him turn his back.
    if (visitor) Object.assign(visitor, { scaleX: -1, scaleY: 1 });
    void this.sound('信号干扰');
    wear(this, { show: ['屋子变暗'], hide: ['一楼伪人', '二楼伪人', '三楼伪人'] });
    // Below 4 this concerns only the first and the second patient, as likai settles the third by
    // itself.
    if (louceng < 4) {
      this.surprise('xiaohei', { x: 170, y: -550 }, -200);
      this.lose('overGame');
      return;
    }
    wear(this, { hide: ['倒地牛奶工', 'niunaigong'], show: ['weiren'], scale: { weiren: 1 }, place: { weiren: { x: 57, y: -341 } } });
    const him = this.gN('weiren');
    // One second of waiting and one of moving, twice over, takes him from x 57 to -143 and then to
    // -343 within four seconds. 'error4' is run at 2.5 seconds, during the second pause.
    if (him) tween(him).delay(1).by(1, { x: -200 }).delay(1).by(1, { x: -200 }).start();
    this.scheduleOnce(() => this.run('error4'), 2.5);
  }
}
register({ Level_15_204 });
