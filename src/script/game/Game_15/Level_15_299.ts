import { register, type Node, type Skeleton, type Vec2 } from '#engine';
import { SwapGates } from '../schemes/SwapGates';
import { wear } from '../script/looks';

/** How both of them wear out, day by day. */
const worn: readonly (readonly [his: string, hers: string])[] = [
  ['黑眼圈', 'heiyanquan'],
  ['身上脏', 'shenshangzang'],
  ['裤子脏', 'qunzizang'],
];

/** A couple on a lonely beach: whatever is washed up belongs to one of them. */
export class Level_15_299 extends SwapGates {
  nv: Skeleton | null = null;
  nan: Node | null = null;
  /** He as he came, and as he is after three days without lunch. */
  nanSpine: Skeleton | null = null;
  nanshou: Skeleton | null = null;

  protected override readonly windows = 7;
  protected override readonly pair = ['女', '男'] as const;
  protected override readonly keyword = '妻子';
  protected override places: readonly Vec2[] = [];

  override start(): void {
    super.start();
    this.places = [this.nv!.node.position, this.nan!.position];
  }

  protected override get offers(): readonly Node[] {
    return this.glass!.children;
  }

  protected override correct(window: number): void {
    this.answered(window, true);
    this.wearOut(window);
  }

  protected override mistake(window: number): void {
    this.answered(window, false);
  }

  /** The lists go on with the next window, and end the level. */
  private answered(window: number, isRight: boolean): void {
    this.touches(false);
    this.record(window, isRight);
    void this.wait(0.5).then(() => this.run(`${isRight ? 'ZhengQue' : 'CuoWu'}_${window}`));
  }

  private wearOut(window: number): void {
    const [his, hers] = worn[window - 1] ?? [];
    if (!his || !hers) return;
    this.nanSpine!.setBoneActive(his, true);
    this.nanshou!.setBoneActive(his, true);
    this.nv!.setBoneActive(hers, true);
    if (window === worn.length) this.starve(true);
  }

  private starve(isThin: boolean): void {
    wear(this, { opacity: { 男胖: isThin ? 0 : 255, 男瘦: isThin ? 255 : 0 } });
  }

  protected override async restore(window: number): Promise<void> {
    this.run('ChuShi');
    this.starve(false);
    await this.wait(0.2);
    for (let i = 1; i < window; i++) this.wearOut(i);
  }
}

register({ Level_15_299 });
