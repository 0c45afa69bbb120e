import { register, tween, type Skeleton } from '#engine';
import { wear, type Look } from '../script/looks';
import { RestoreScript } from '../schemes/RestoreScript';
import type { Rule } from '../script/RuleScript';

const RANKS = [
  '小 虾 米',
  '通 脉 期',
  '练 气 期',
  '筑 基 期',
  '金 丹 期',
  '元 婴 期',
  '化 神 期',
  '合 体 期',
  '渡 劫 期',
];
/** One treasure more than this, and he is off. */
const LAST = RANKS.length - 1;

/** What he gets back of the treasure that was too much. The others simply lie there again. */
const treasures: Readonly<Record<string, Look>> = {
  金丹: { show: ['renyuT', '人鱼P'], removes: ['9'] },
  金币: { show: ['金币', '宝箱有金币'], opacity: { 金币: 0 }, hide: ['宝箱空'], removes: ['10'] },
  银针: { show: ['银针'], removes: ['8'] },
  月亮: { show: ['月亮'], removes: ['6'] },
  人参: { show: ['人参'], removes: ['1'] },
  灵芝: { show: ['灵芝'], removes: ['2'] },
  丹药: { show: ['丹药'], removes: ['3'] },
  秘籍: { show: ['秘籍'], removes: ['4'] },
  气泡: { show: ['气泡'], removes: ['7'] },
};

/** A shrimp cultivates immortality, treasure by treasure. Nobody has told him where one ascends to. */
export class Level_15_250 extends RestoreScript {
  nanzhu: Skeleton | null = null;
  xiuwei = 0;
  /** He wanted too much. */
  jiuge = false;
  /** The mermaid was asked. */
  renyvjjing = false;

  protected readonly rules: readonly Rule[] = [
    { is: 'reviveGame', do: () => this.comeBack() },
    { on: '修为加一', do: () => this.rise() },
    this.remembering,
    { on: '人鱼', do: () => void (this.renyvjjing = true) },
  ];

  private rise(): void {
    this.xiuwei += 1;
    if (this.xiuwei > LAST) {
      this.jiuge = true;
      this.touches(false);
      this.lose();
      return;
    }
    this.gNa(RANKS[this.xiuwei - 1]!, false);
    this.gNa(RANKS[this.xiuwei]!, true);
    if (this.xiuwei === LAST) void this.visit();
    else this.touches(true);
  }

  /** His master drops in and begs him to stay. */
  private async visit(): Promise<void> {
    this.gNa('碎石遮罩', false);
    this.float(-480);
    await this.wait(0.5);
    this.play('shifusi', 'jia_2', 1);
    await this.wait(0.8);
    this.nanzhu?.play('jingya');
    this.play('shifusi', 'jia_sh');
    void this.sound('徒儿，千万别飞升！');
    await this.wait(2);
    this.play('shifusi', 'jia_3');
    this.float(1000);
    await this.wait(0.5);
    this.nanzhu?.play('daiji_sh');
    void this.sound('不飞升，那…上床躺平？');
    await this.wait(1);
    this.nanzhu?.play('daiji');
    this.touches(true);
  }

  private float(way: number): void {
    const master = this.gN('shifusi');
    if (master) tween(master).by(0.5, { y: way }).start();
  }

  private comeBack(): void {
    this.touches(true);
    this.nanzhu?.play('daiji');
    if (this.jiuge) this.takeBack();
    if (this.renyvjjing) this.gNa('renyuT', true);
    this.renyvjjing = false;
  }

  private takeBack(): void {
    this.jiuge = false;
    this.xiuwei = LAST;
    wear(this, {
      hide: ['失败', '渔网', '被抓'],
      opacity: { bg1: 255 },
      show: [RANKS[LAST]!, 'nanzhu'],
      place: { 渔网: { x: 1110, y: 390 } },
      also: [treasures[this.lastNode?.name ?? ''] ?? {}],
    });
  }
}
register({ Level_15_250 });
