import { register, type Node, type Skeleton, type Vec2 } from '#engine';
import { SwapGates } from '../schemes/SwapGates';

const LAST = 8;

/** The faces of the one before and of the one after the wedding; hers depends on the care that her skin got. */
const faces: Readonly<Record<string, readonly [before: string, after: string]>> = {
  '4': ['高兴脸', '哭丧脸'],
  '7': ['高兴脸', '高兴脸'],
  '8': ['星星眼', '叹气'],
  '-4': ['惊吓', '叹气'],
  '-7': ['累', '不耐烦'],
  '-8': ['惊吓', '星星眼'],
};

/** A woman meets herself before the wedding, and each of the two gets what belongs to her time. */
export class Level_15_289 extends SwapGates {
  HunQian: Skeleton | null = null;
  HunHou: Skeleton | null = null;

  protected override readonly windows = LAST;
  protected override readonly pair = ['hunqian', 'hunhou'] as const;
  protected override readonly keyword = '婚前';
  protected override places: readonly Vec2[] = [];

  override start(): void {
    super.start();
    this.places = [this.HunQian!.node.position, this.HunHou!.node.position];
  }

  protected override get offers(): readonly Node[] {
    return this.glass!.children;
  }

  protected override correct(window: number): void {
    this.answered(window, true);
  }

  protected override mistake(window: number): void {
    this.answered(window, false);
  }

  private answered(window: number, isRight: boolean): void {
    this.touches(false);
    this.record(window, isRight);
    this.run(`${isRight ? 'ZhengQue' : 'CuoWu'}_${window}`);
    const made = faces[isRight ? window : -window];
    if (made) this.makeFaces(...made);
    if (window < LAST) void this.goOn();
    else this.judge();
  }

  private async goOn(): Promise<void> {
    await this.wait(1);
    this.showFaces(false);
    void this.next(0);
  }

  private makeFaces(before: string, after: string): void {
    const skin = this.has('3') ? '白' : '蜡黄';
    this.showFaces(true);
    this.HunQian!.setAttachment('高兴脸', before);
    this.HunHou!.setAttachment('蜡黄高兴脸', `${skin}${after}`);
    this.HunHou!.setAttachment('换表情遮挡蜡黄', `换表情遮挡${skin}`);
  }

  private showFaces(isShown: boolean): void {
    for (const bone of ['换表情遮挡', '高兴脸']) this.HunQian!.setBoneActive(bone, isShown);
    for (const bone of ['换表情遮挡白', '白高兴脸']) this.HunHou!.setBoneActive(bone, isShown);
  }

  /** What the right answers have changed is done again. */
  protected override async restore(window: number): Promise<void> {
    this.run('ChuShi');
    await this.wait(0.1);
    for (let i = 1; i < window; i++) this.run(`ZhengQue_${i}`);
    await this.wait(0.1);
  }
}

register({ Level_15_289 });
