import { audio, register, stopTweens, tween, type AudioClip, type Node, type Sprite } from '#engine';
import type { Reply } from '../script/rules';
import { LedDuel } from '../duel/LedDuel';

/** Three thirds of a bar leave a little. */
const NOTHING = 0.00003;

/** A bar that is empty after three wrong replies, and a heart for each right one. */
export class Level_23_2 extends LedDuel {
  sliderSpr: Sprite | null = null;
  /** Where the hearts go, in order. */
  Xin: Node[] = [];
  /** The big ones that pop up. */
  Da_Xin: Node[] = [];
  /** How they pop up; the player's sound switches don't silence it. */
  Audio: AudioClip | null = null;

  /** What a wrong reply takes. */
  Zhi = 0;
  /** Hearts so far. */
  XinZhi = 0;

  protected readonly words: readonly Reply[] = [
    { on: 'StatLab', do: () => this.drain(), ends: () => this.isLeft },
    { on: 'XianShiXin_', do: ({ rest: n }) => this.showHeart(Number(n)) },
    { on: 'TouMing', do: () => this.lightSlot() },
  ];

  override onLoad(): void {
    this.Zhi = (this.sliderSpr?.fill?.range ?? 1) / 3;
  }

  /** There is still something in the bar. */
  private get isLeft(): boolean {
    return (this.sliderSpr?.fill?.range ?? 0) > NOTHING;
  }

  private drain(): void {
    const { sliderSpr } = this;
    if (!sliderSpr?.fill) return;
    sliderSpr.fill = { ...sliderSpr.fill, range: Math.max(0, sliderSpr.fill.range - this.Zhi) };
    if (this.isLeft) return;
    console.log('失败');
    // The list that told it would go on with the next question; it can be stopped once this word is done.
    this.scheduleOnce(() => {
      const { huaNode } = this.level;
      if (!huaNode) return;
      stopTweens(huaNode);
      this.run('ShiBai', huaNode);
    }, 0);
  }

  private showHeart(n: number): void {
    const heart = this.Da_Xin[n - 1];
    const slot = this.Xin[this.XinZhi];
    if (!heart || !slot) return;
    this.XinZhi += 1;
    heart.active = true;
    if (this.Audio) audio.play(this.Audio);
    tween(heart)
      .to(0.3, { scaleY: 0.9 })
      .to(0.3, { scaleY: 0.5 })
      .to(0.3, { scaleY: 0.7 })
      .to(0.3, { ...slot.position, scaleX: 0.1, scaleY: 0.1 })
      .start();
  }

  private lightSlot(): void {
    const slot = this.Xin[this.XinZhi - 1];
    if (slot) slot.opacity = 255;
  }
}

register({ Level_23_2 });
