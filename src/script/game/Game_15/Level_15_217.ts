import { register, type Skeleton } from '#engine';
import { fieldOf, type Rule } from '../script/RuleScript';
import { SlotRewindScript } from '../schemes/SlotRewindScript';

/** From the answer to these things on, corals and a painting decorate the room. */
const CORALS = 7;
const PAINTING = 9;

/** Two men are given things, and throw back what is not for them. */
export class Level_15_217 extends SlotRewindScript {
  protected readonly rules: readonly Rule[] = [
    ...this.handing,
    { on: '左男扔_', do: ({ payload }) => this.throwBack(this.zuobian, '奏折', fieldOf(payload, 1), 'reng_sh') },
    { on: '右男扔_', do: ({ payload }) => this.throwBack(this.youbian, '珐琅瓷器', fieldOf(payload, 1), 'shuohua') },
    this.verdict,
    { is: '失败', do: () => this.dropAtHand() },
  ];

  chushiLiangbian(): void {
    for (const man of [this.zuobian, this.youbian]) {
      man?.play('daiji');
      man?.setBoneActive('珐琅瓷器', false);
    }
  }

  protected override beforeNext(): void {
    this.chushiLiangbian();
  }

  protected override beforeLoss(): void {
    this.chushiLiangbian();
  }

  /** The level is won by what was under the cover. */
  protected endQueue(isWon: boolean): void {
    this.chushiLiangbian();
    if (!isWon) return this.lose();
    this.touches(true);
    this.gNa('挂画遮挡', false);
  }

  protected override takeBack(wrong: number): void {
    if (wrong <= CORALS) {
      this.gNa('珊瑚左', false);
      this.gNa('珊瑚右', false);
    }
    if (wrong <= PAINTING) this.gNa('挂画', false);
  }

  private throwBack(man: Skeleton | null, slot: string, thing: string, then: string): void {
    man?.setBoneActive('珐琅瓷器', true);
    man?.setAttachment(slot, thing);
    man?.play('reng', false);
    this.scheduleOnce(() => {
      man?.setBoneActive('珐琅瓷器', false);
      man?.play(then);
    }, 0.7);
  }
}
register({ Level_15_217 });
