/*
 * Runs a raid on four floors from a table, with the looks that several entries need kept as
 * constants above it. updateGame has the floor judged, while updateGame2 leads to letOff(), where
 * the inspector turns away and somebody else appears. On the top floor isHidden changes the
 * course: it selects another list at ifPen, another failure in fail() and an early exit in
 * letOff(). A replay first puts the sign back under its dummy and then follows the inherited path.
 */
import { register } from '#engine';
import { Tools } from '#script/common/Tools';
import { by, wear, type Look } from '../script/looks';
import { RaidScript, type RaidFloor } from '../schemes/RaidScript';
import type { Rule } from '../script/RuleScript';

/**
 * This look and the two after it are the disguises at the outset. They are applied at startGame
 * and once more by `again` on floors 1, 2 and 3, so both beginnings stay the same.
 */
const masked: Look = {
  wears: { yanzhaonan: { 站立眼睛掉: '站立眼罩' } },
  bones: { yanzhaonan: { 站立敞开领口: false, 中毒敞开领口: false, 中毒眼罩: true } },
};
const wrapped: Look = {
  bones: {
    laotai: { 小手1: false, 小手2: false, 中毒小手1: false, 中毒小手2: false, 披肩: true, 中毒披肩: true, 中毒嘴巴脸: true },
  },
};
const madeUp: Look = {
  wears: { pengke: { 化妆脸: '正常脸', 尖耳朵: '正常耳朵', 伤口: '创可贴', 中毒不化妆脸: '正常脸中毒' } },
  bones: { pengke: { 骨钉: true } },
};

/**
 * The four pieces from here on serve `solved` and `missed` alike: `solved` uses them together,
 * `missed` picks them by the states reached.
 */
const wigless: Look = { if: { has: ['假发'] }, bones: { laotai: { 中毒白头发: false } } };
const barefaced: Look = { wears: { laotai: { 中毒中毒五官: '中毒嘴巴脸' } } };
/**
 * A plain map of bones and not a Look, because `solved` on floor 2 spreads it into a larger map
 * for the same figure.
 */
const gloved = { 中毒披肩: false, 中毒小手1: true, 中毒小手2: true } as const;
const wounded: Look = { if: { has: ['创可贴'] }, later: { wears: { pengke: { 中毒伤口: '中毒伤口' } } } };

/** Nobody is in bed: four dummies, and an inspection that must find out in time. */
export class Level_15_194 extends RaidScript {
  /**
   * `missed` shows just the flaws that were found. On floor 2 with states 3 and 5 but not 4, 中毒嘴巴脸
   * is hidden and `gloved` applies, while `barefaced` is left out. The wig hangs on its own state
   * 假发, which is not among the needs, so `again` removes it separately.
   */
  protected readonly floors: Readonly<Record<number, RaidFloor>> = {
    1: {
      door: '一楼门',
      needs: { has: ['1', '2'] },
      leads: '下一层',
      gassed: { clip: '男中毒', look: { plays: { yanzhaonan: 'dou' } } },
      solved: { bones: { yanzhaonan: { 中毒敞开领口: true, 中毒眼罩: false } }, adds: ['11'] },
      missed: {
        also: [
          { if: { has: ['1'] }, bones: { yanzhaonan: { 中毒眼罩: false } } },
          { if: { has: ['2'] }, bones: { yanzhaonan: { 中毒敞开领口: true } } },
        ],
      },
      again: {
        show: ['一楼门', '下滑眼罩', '双击缝合线'],
        removes: ['1', '2'],
        plays: { yanzhaonan: 'daiji' },
        later: masked,
      },
    },
    2: {
      door: '二楼门',
      needs: { has: ['3', '4', '5'] },
      leads: '下一层',
      gassed: { clip: '女中毒', look: { plays: { laotai: 'du' } } },
      solved: {
        bones: { laotai: { 中毒嘴巴脸: false, ...gloved } },
        also: [wigless],
        adds: ['12'],
        removes: ['假发'],
        later: barefaced,
      },
      missed: {
        also: [
          wigless,
          { if: { has: ['3'] }, bones: { laotai: { 中毒嘴巴脸: false } } },
          { if: { has: ['4'] }, later: barefaced },
          { if: { has: ['5'] }, bones: { laotai: gloved } },
        ],
      },
      again: {
        show: ['二楼门', '拖动假发', '双击嘴巴', '拖动面膜', '下滑披肩'],
        removes: ['3', '4', '5', '假发'],
        plays: { laotai: 'daiji' },
        later: {
          wears: { laotai: { 待机五官: '待机五官' } },
          bones: { laotai: { 面膜: true, 白头发: true, 中毒白头发: true } },
          also: [wrapped],
        },
      },
    },
    3: {
      door: '三楼门',
      needs: { has: ['6', '7'] },
      leads: '下一层',
      gassed: { clip: '女中毒', look: { plays: { pengke: 'du' } } },
      solved: {
        bones: { pengke: { 中毒骨钉: false } },
        also: [wounded],
        removes: ['创可贴'],
        adds: ['13'],
        later: { wears: { pengke: { 中毒不化妆脸: '中毒不化妆脸', 中毒尖耳朵: '中毒尖耳朵' } } },
      },
      missed: {
        also: [
          wounded,
          { if: { has: ['6'] }, later: { wears: { pengke: { 中毒不化妆脸: '中毒不化妆脸' } } } },
          {
            if: { has: ['7'] },
            bones: { pengke: { 中毒骨钉: false } },
            later: { wears: { pengke: { 中毒尖耳朵: '中毒尖耳朵' } } },
          },
        ],
      },
      again: {
        show: ['三楼门', '卸妆水', '双击骨钉1', '双击骨钉2', '拖动创可贴'],
        removes: ['6', '7', '创可贴'],
        plays: { pengke: 'daiji' },
        bones: { pengke: { 中毒骨钉: true } },
        later: { wears: { pengke: { 中毒伤口: '中毒创可贴', 中毒尖耳朵: '中毒正常耳朵' } }, also: [madeUp] },
      },
    },
    4: {
      door: '四楼门',
      needs: { has: ['8', '9', '10'] },
      gassed: { clip: '男中毒' },
      solved: { plays: { toukan: 'du' }, adds: ['14'] },
      missed: { plays: { nng: by('9', 'zhongdu_1', 'zhongdu_2') } },
      again: {
        show: ['四楼门', '浴室门', '下滑伪人衣服', '毛巾', 'niunaiqingjie', 'toukan', 'jiancha'],
        hide: ['nng', '右滑浴室门', 'niunaigong', 'nvjiancha'],
        removes: ['8', '9', '10'],
        plays: { nng: 'guiyi' },
      },
    },
  };

  /** Up there somebody is in the bathroom until the player has opened it. */
  private get isHidden(): boolean {
    // State 8 is also one of the needs of floor 4, and `again` removes it there, so a replay of
    // that floor begins hidden once more.
    return this.isTop && !this.has('8');
  }

  /**
   * The old woman's talking time arrives with the event as text in `rest`, hence the Number().
   * Once state 4 is there, this rule no longer applies.
   */
  protected readonly rules: readonly Rule[] = [
    this.backAgain,
    { is: 'ifPen', do: () => this.run(this.isHidden ? '直接抓捕' : '喷毒气') },
    { is: 'updateGame', do: () => this.judgeFloor('overGameAni2') },
    { is: 'updateGame2', do: () => this.letOff() },
    { is: '突击检查', do: () => this.comeIn() },
    { is: 'startGame', look: { also: [masked, wrapped, madeUp] } },
    this.typing,
    { on: '老太说话_', if: { lacks: ['4'] }, do: ({ rest }) => void this.talk(Number(rest)) },
  ];

  protected override fail(floor: RaidFloor, failure: string): void {
    // This replaces the inherited failure completely; super.fail() is not called as well.
    if (this.isHidden) this.lose('overGameAni4');
    else super.fail(floor, failure);
  }

  protected override playFloorAgain(): void {
    // The sign has left with the door.
    const [sign, dummy] = [this.gN('niunaiqingjie'), this.gN('四楼伪人')];
    // This has to come before the inherited replay: `again` on floor 4 shows the sign, and a node
    // stays invisible under an inactive parent.
    if (this.isTop && sign && dummy) Tools.setNodeParent(sign, dummy);
    super.playFloorAgain();
  }

  private async comeIn(): Promise<void> {
    if (this.floor?.door) this.gNa(this.floor.door, false);
    // The door is gone at once, but the button comes only after this pause.
    await this.wait(2.2);
    this.offerButton();
  }

  private async talk(seconds: number): Promise<void> {
    this.play('laotai', 'sh');
    await this.wait(seconds);
    this.play('laotai', 'daiji');
  }

  /** A mistake on every floor: the one whom the dummy stands for comes home. */
  private async letOff(): Promise<void> {
    // Read before the first await, so that the branch at the end still follows the floor on which
    // the call began, even if the floor changes during the waits.
    const { isTop } = this;
    this.turnAway();
    // While the bathroom is unopened the inspectors are exchanged and the game is lost at once;
    // the return skips the clearing and the darkening below.
    if (this.isHidden) {
      wear(this, { hide: ['jiancha'], show: ['nvjiancha'] });
      this.lose('overGameAni3');
      return;
    }
    await this.clear();
    await this.wait(2);
    this.gNa('屋子变暗', true);
    if (isTop) {
      wear(this, { hide: ['toukan', '四楼伪人'] });
      // Here lose() is handed to surprise() as a callback, whereas on the lower floors it is
      // called directly after surprise() with a list of its own.
      this.surprise('niunaigong', { x: 210, y: -570 }, -100, () => this.lose());
    } else {
      // Hiding all three dummies saves asking which of the lower floors this is.
      wear(this, { hide: ['一楼伪人', '二楼伪人', '三楼伪人'] });
      this.surprise('xiaohei', { x: 170, y: -550 }, -100);
      this.lose('overGameAni1');
    }
  }
}
register({ Level_15_194 });
