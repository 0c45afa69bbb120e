import { register } from '#engine';
import { wear, type Look } from '../script/looks';
import { RaidScript, type RaidFloor } from '../schemes/RaidScript';
import type { Rule } from '../script/RuleScript';

const dressed: Look = { plays: { nng: 'daiji' }, bones: { nng: { 握瓶子: false, 匕首: true, 绷带: true } } };

/** Cats pass for people in a whole house. One of the residents only likes to dress up. */
export class Level_15_201 extends RaidScript {
  protected readonly floors: Readonly<Record<number, RaidFloor>> = {
    1: {
      door: '一楼门',
      // Nothing justifies gas here.
      needs: { any: [] },
      gassed: { clip: '女中毒', look: { plays: { jinglinger: 'zhongdu' } } },
      passed: { adds: ['21'] },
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
      passed: { adds: ['22'] },
      again: {
        show: ['二楼门', '拖动丝巾', '拖动眼镜', '拖动口罩'],
        removes: ['3', '4', '5'],
        plays: { daye: 'daiji' },
        bones: { daye: { 口罩: true, 老花镜: true, 衬衣里的丝巾: true } },
      },
    },
    3: {
      door: '三楼门',
      needs: { has: ['6', '7', '8', '9'] },
      leads: '下一层',
      gassed: { clip: '女中毒', look: { plays: { jiejie: 'dou' } } },
      passed: { adds: ['23'] },
      again: {
        show: ['三楼门', '拖动刘海', '拖动头套', '拖动创可贴', '下滑三楼抽屉'],
        hide: ['抽屉打开3楼', '刀'],
        removes: ['6', '7', '8', '9'],
        plays: { jiejie: 'dou2' },
        bones: { jiejie: { 防水肿头套: true, 刘海: true } },
        later: { wears: { jiejie: { 缝合线: '创可贴' } } },
      },
    },
    4: {
      door: '四楼门',
      needs: { has: ['10', '11', '12'] },
      gassed: {
        clip: '男中毒',
        look: {
          also: [
            { if: { lacks: ['12'] }, plays: { nng: 'dou2' } },
            { if: { has: ['12'] }, plays: { nng: 'dou' } },
          ],
        },
      },
      passed: { adds: ['24'] },
      again: {
        show: ['四楼门', '浴室门', '拖动绷带', '空牛奶瓶', 'nng'],
        removes: ['10', '11', '12'],
        place: { nng: { x: 0, y: -400 } },
        also: [dressed],
      },
    },
  };

  protected readonly rules: readonly Rule<this>[] = [
    this.backAgain,
    { is: 'startGame', look: dressed },
    { is: '突击检查', do: () => this.comeIn() },
    {
      is: 'ifPen',
      do: () => this.run(this.isHalfKnown ? '差证据' : this.isTop ? '直接抓捕' : '喷毒气'),
    },
    { is: 'updateGame', do: () => this.judgeFloor('overGameAni2') },
    { is: 'updateGame2', do: () => this.letOff() },
    this.typing,
  ];

  private async comeIn(): Promise<void> {
    const squad = '行动队SayNode';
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
      wear(this, { plays: { nng: 'diao_daiji' }, bones: { nng: { 匕首: false } } });
    }
    this.offerButton();
  }

  /** Right only for her who is what she says, once the player has made sure. */
  private async letOff(): Promise<void> {
    const { louceng } = this;
    const isHuman = louceng === 1 && this.has('1', '2');
    await this.clear();
    if (isHuman) {
      wear(this, { adds: ['21'] });
      this.louceng = 2;
      this.run('下一层2');
      return;
    }
    if (louceng === 1) return this.lose('overGameAni4');
    this.gNa('屋子变暗', true);
    if (this.isTop) {
      wear(this, { plays: { nng: 'chouchu' }, bones: { nng: { 握瓶子: true, 匕首: false } } });
      this.surprise('nng', { x: 0, y: -400 }, -260, () => this.lose());
      return;
    }
    wear(this, { hide: ['一楼伪人', '二楼伪人', '三楼伪人'] });
    this.surprise('xiaohei', { x: 170, y: -550 }, -200);
    this.lose('overGameAni1');
  }
}
register({ Level_15_201 });
