/*
 * Plays a raid floor by floor from a table that holds, for each floor, the marks that justify gas,
 * the looks that follow and the look that sets the floor back. The rules steer it: comeIn plays
 * the entry and ends by offering the button, and after that events lead either to the gas and its
 * judgement or to letOff. The current floor is louceng, which both the table and the branches
 * depend on; letOff itself moves it on only from the first floor to the second.
 */
import { register } from '#engine';
import { holds } from '../script/conditions';
import { wear } from '../script/looks';
import { RaidScript, type RaidFloor } from '../schemes/RaidScript';
import type { Rule } from '../script/RuleScript';

/** Cats pass for people in a whole house. One of the residents only likes to dress up. */
export class Level_15_201 extends RaidScript {
  protected readonly floors: Readonly<Record<number, RaidFloor>> = {
    1: {
      door: '一楼门',
      // Nothing justifies gas here.
      needs: { any: [] },
      gassed: { clip: '女中毒', look: { plays: { jinglinger: 'zhongdu' } } },
      again: {
        show: ['一楼门', '下滑耳朵', '双击眼睛'],
        removes: ['1', '2'],
        plays: { jinglinger: 'daiji' },
        later: { bones: { jinglinger: { 精灵耳朵: true, 美瞳: true } } },
      },
    },
    2: {
      door: '二楼门',
      needs: { has: ['3', '4', '5'] },
      leads: '下一层',
      gassed: { clip: '男中毒', look: { plays: { daye: 'dou' } } },
      solved: { adds: ['22'], removes: ['丝巾'] },
      again: {
        show: ['二楼门', '拖动丝巾', '拖动眼镜', '拖动口罩', '下滑二楼抽屉'],
        hide: ['丝巾', '刮胡刀', '抽屉打开'],
        removes: ['3', '4', '5', '丝巾'],
        plays: { daye: 'daiji' },
        bones: {
          daye: {
            中毒口罩: true,
            中毒络腮胡: true,
            中毒老花镜: true,
            中毒衬衣里的丝巾: true,
            口罩: true,
            络腮胡: true,
            老花镜: true,
            衬衣里的丝巾: true,
          },
        },
      },
    },
    3: {
      door: '三楼门',
      needs: { has: ['6', '7', '8', '9'] },
      leads: '下一层',
      gassed: { clip: '女中毒', look: { plays: { jiejie: 'dou' } } },
      solved: { adds: ['23'], later: { wears: { jiejie: { 中毒缝合线: '中毒脸上嘴' } } } },
      missed: {
        later: {
          wears: {
            jiejie: {
              // The unmasking stops at the first thing the player has missed: without '6' the
              // plaster is still there, with '6' but without '9' the stitches show, and with both
              // the mouth does. The order of the questions matters, since a missing '6' outweighs
              // a missing '9'.
              中毒缝合线: () => (!this.has('6') ? '中毒创可贴' : !this.has('9') ? '中毒缝合线' : '中毒脸上嘴'),
            },
          },
        },
      },
      again: {
        show: ['三楼门', '拖动刘海', '拖动头套', '拖动创可贴', '下滑三楼抽屉'],
        hide: ['抽屉打开3楼', '刀'],
        removes: ['6', '7', '8', '9'],
        plays: { jiejie: 'dou2' },
        bones: {
          jiejie: { 防水肿头套: true, 刘海: true, 缝合线: true, 中毒防水肿头套: true, 中毒刘海: true, 中毒缝合线: true },
        },
        later: { wears: { jiejie: { 缝合线: '创可贴', 中毒缝合线: '中毒创可贴' } } },
      },
    },
    4: {
      door: '四楼门',
      needs: { has: ['10', '11', '12'] },
      gassed: {
        clip: '男中毒',
        look: { plays: { nng: () => (this.has('12') ? 'dou' : this.has('毛巾') ? 'dou3' : 'dou2') } },
      },
      solved: { adds: ['24'] },
      again: {
        show: ['四楼门', '浴室门', '毛巾', '拖动绷带', '喷头', '空牛奶瓶', 'nng', '右滑浴室门', '假牛奶工头1'],
        hide: ['装红牛奶瓶', '浴缸的血', '假牛奶工头2'],
        removes: ['10', '11', '12', '毛巾', '绷带'],
        place: { nng: { x: 0, y: -400 } },
        plays: { nng: 'daiji' },
        bones: { nng: { 握瓶子: false, 匕首: true, 绷带: true } },
      },
    },
  };

  /**
   * The arrest clip needs the top floor and '12' together; in the remaining cases ifPen runs the
   * gas clip.
   */
  protected readonly rules: readonly Rule[] = [
    this.backAgain,
    { is: 'startGame', look: { bones: { nng: { 握瓶子: false } } } },
    { is: '突击检查', do: () => this.comeIn() },
    { is: 'ifPen', do: () => this.run(this.isTop && this.has('12') ? '直接抓捕' : '喷毒气') },
    { is: 'updateGame', do: () => this.judgeFloor('overGameAni2') },
    { is: 'updateGame2', do: () => this.letOff() },
    this.typing,
  ];

  /** He at the top is arrested, without any gas. */
  protected override gas(floor: RaidFloor): void {
    // Skipped only when the top floor's needs '10', '11' and '12' are met. With one of them
    // missing the inherited reaction runs there as well.
    if (!this.isTop || !holds(floor.needs, this.level)) super.gas(floor);
  }

  private async comeIn(): Promise<void> {
    const squad = '行动队SayNode';
    // What comes back is the length of the line, not its end: the door can vanish while the squad
    // is still shouting, and only the wait below lets them finish.
    const length = await this.startLine(squad, this.isTop ? '不许动，把刀放下！' : '不许动，突击检查！');
    if (this.floor?.door) this.gNa(this.floor.door, false);
    await this.wait(length);
    if (this.louceng === 1) {
      this.play('jinglinger', 'shuohua');
      await this.say('一楼伪人SayNode', '桥豆麻袋，我只是在玩COS啊！');
      this.play('jinglinger', 'daiji');
    } else if (this.isTop) {
      this.play('nng', 'diao', 1);
      void this.sound('匕首掉落');
      await this.wait(1);
      this.play('nng', 'diao_daiji');
    }
    // Comes last, after the resident has reacted, so that the button is not offered while the
    // entry is still playing.
    this.offerButton();
  }

  /** Right only for her who is what she says, once the player has made sure. */
  private async letOff(): Promise<void> {
    // Floor and verdict are settled before the first await, so the branches further down judge the
    // floor on which the visit ended, whatever changes in between.
    const { louceng, isTop } = this;
    const isHuman = louceng === 1 && this.has('1', '2');
    this.turnAway();
    if (isHuman) wear(this, { adds: ['21'] });
    await this.clear();
    if (isHuman) this.louceng = 2;
    await this.wait(2);
    if (isHuman) return this.run('下一层2');
    // Letting her go without '1' and '2' loses too, although she is no fraud: the player has not
    // made sure. It has a clip of its own.
    if (louceng === 1) return this.lose('overGameAni4');
    this.gNa('屋子变暗', true);
    if (isTop) {
      wear(this, { plays: { nng: 'chouchu' }, bones: { nng: { 握瓶子: true, 匕首: false } } });
      // At the top the loss is handed to surprise as a callback, whereas for the second and third
      // floors lose is called directly after it.
      this.surprise('nng', { x: 0, y: -400 }, -260, () => this.lose());
      return;
    }
    wear(this, { hide: ['一楼伪人', '二楼伪人', '三楼伪人'] });
    this.surprise('xiaohei', { x: 170, y: -550 }, -200);
    this.lose('overGameAni1');
  }
}
register({ Level_15_201 });
