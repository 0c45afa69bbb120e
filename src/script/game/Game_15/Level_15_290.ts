import { register, type Node } from '#engine';
import type { Side } from '../schemes/LaneRun';
import { half, minus, plus, SumRun, times } from '../schemes/SumRun';
import { pose, switched } from '../script/pose';

const FRINGE = '过桥米线型';
const ENOUGH = 147;

/** From how many hairs on she gets what, and what her fringe looks like then. */
const bands: readonly { from: number; gets: readonly string[]; fringe?: string }[] = [
  { from: 0, gets: [] },
  { from: 20, gets: ['两边'] },
  { from: 60, gets: [FRINGE], fringe: FRINGE },
  { from: 120, gets: [FRINGE], fringe: '三根刘海' },
  { from: ENOUGH, gets: [FRINGE, '长发', '发卡'], fringe: '正常刘海' },
];
const LAST = bands.length - 1;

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

  /** The band up to which she was cheered. */
  shengyin = 0;

  protected override get waves(): readonly (Node | null)[] {
    return [this.DiaoNodeArr, this.DiaoNodeArr1, this.DiaoNodeArr2, this.DiaoNodeArr3];
  }

  protected override goOn(): void {
    if (this.PaiZiNum % 2 === 1) return this.boliMove();
    const isLast = this.PaiZiNum === this.XuanDui.length;
    this.StartDiao(this.waves[this.PaiZiNum / 2], isLast ? () => void this.wait(2).then(() => this.WinOrOver()) : undefined);
  }

  protected override showValue(value: number, isRight: boolean): void {
    const band = bands.findLastIndex(({ from }) => value >= from);
    if (band < 0) return;
    if (isRight) this.ZhuangTaiGai(band);
    else this.ZhuangTaijian(band);
    const { fringe } = bands[band]!;
    if (fringe) this.RenWu!.setAttachment(FRINGE, fringe);
  }

  /** It only grows, and is cheered. */
  private ZhuangTaiGai(band: number): void {
    if (this.shengyin < band) {
      this.shengyin += 1;
      void this.sound('变身音效_01');
    }
    pose(this.RenWu, { bones: switched(true, ...bands[band]!.gets) });
  }

  /** She has what belongs to the number, and no more. */
  private ZhuangTaijian(band: number): void {
    if (band < LAST) this.shengyin = band;
    const parts = (some: typeof bands) => some.flatMap(({ gets }) => gets);
    pose(this.RenWu, { bones: { ...switched(false, ...parts(bands)), ...switched(true, ...parts(bands.slice(0, band + 1))) } });
  }

  protected override WinOrOver(): void {
    if (Number(this.RenQi.text) >= ENOUGH) this.win();
    else this.lose();
  }
}

register({ Level_15_290 });
