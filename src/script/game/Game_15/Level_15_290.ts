import { register, type Node } from '#engine';
import type { Side } from '../schemes/LaneRun';
import { half, minus, plus, SumRun, times } from '../schemes/SumRun';

const FRINGE = '过桥米线型';
const ENOUGH = 147;
/** From how many hairs on she looks better. */
const BANDS = [0, 20, 60, 120, ENOUGH];
/** What her fringe looks like in each band. */
const fringes = [null, null, FRINGE, '三根刘海', '正常刘海'] as const;
/** From which band on she has what. */
const parts = { 两边: 1, [FRINGE]: 2, 长发: 4, 发卡: 4 };

/** A girl whose hair has left her collects new ones. */
export class Level_15_290 extends SumRun {
  /** What falls after the second, the fourth and the last sign. */
  DiaoNodeArr1: Node | null = null;
  DiaoNodeArr2: Node | null = null;
  DiaoNodeArr3: Node | null = null;

  protected override readonly XuanDui: readonly Side[] = ['Right', 'Left', 'Right', 'Right', 'Left', 'Left'];
  protected override readonly good = '卷发';
  protected override readonly worth = 1;
  protected override readonly right = [plus(10), plus(15), times(2), plus(17), plus(10), plus(3)];
  protected override readonly wrong = [times(2), half, plus(30), plus(5), minus(2), minus(4)];
  protected override readonly clips = ['接到假发片音效_01', '接到错误的有音效_01'] as const;

  /** The best band that she was cheered for. */
  private shengyin = 0;

  protected override goOn(): void {
    if (this.PaiZiNum % 2 === 1) {
      this.boliMove();
      return;
    }
    const next = [this.DiaoNodeArr1, this.DiaoNodeArr2, this.DiaoNodeArr3][this.PaiZiNum / 2 - 1]!;
    const isLast = this.PaiZiNum === this.XuanDui.length;
    this.StartDiao(next, isLast ? () => void this.wait(2).then(() => this.WinOrOver()) : undefined);
  }

  protected override showValue(isRight: boolean): void {
    const band = BANDS.findLastIndex((from) => this.value >= from);
    if (band < 0) return;
    if (isRight && band > this.shengyin) void this.sound('变身音效_01');
    this.shengyin = band;
    for (const [bone, from] of Object.entries(parts)) this.RenWu!.setBoneActive(bone, band >= from);
    const fringe = fringes[band];
    if (fringe) this.RenWu!.setAttachment(FRINGE, fringe);
  }

  protected override WinOrOver(): void {
    if (this.value >= ENOUGH) this.win();
    else this.lose();
  }
}

register({ Level_15_290 });
