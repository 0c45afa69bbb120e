import { register, type Skeleton } from '#engine';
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

  protected override follow(window: number, isRight: boolean): void {
    this.run(`${isRight ? 'ZhengQue' : 'CuoWu'}_${window}`);
    const made = faces[isRight ? window : -window];
    if (made) this.makeFaces(...made);
    void this.goOn();
  }

  private async goOn(): Promise<void> {
    await this.wait(1);
    this.showFaces(false);
    await this.next(0);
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
  protected override restore(window: number): void {
    this.run('ChuShi');
    this.showFaces(false);
    void this.wait(0.1).then(() => {
      for (let i = 1; i < window; i++) this.run(`ZhengQue_${i}`);
    });
  }
}

register({ Level_15_289 });
