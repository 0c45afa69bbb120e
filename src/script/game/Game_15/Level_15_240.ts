import { register, tween, type Skeleton } from '#engine';
import { fieldOf, RuleScript, type Rule } from '../script/RuleScript';

/** Speaks as she feels: each mood has an animation of its own, and another one for talking. */
export class Level_15_240 extends RuleScript {
  AniNode: Skeleton | null = null;
  AniString = '';

  protected readonly rules: readonly Rule[] = [
    { on: 'AnimationNai', do: ({ payload }) => this.talk(Number(fieldOf(payload, 1))) },
  ];

  private talk(seconds: number): void {
    this.AniString = this.has('2') ? 'h_ks' : this.has('1') ? 'h_dou' : 'lv_dou';
    tween(this.node)
      .call(() => this.AniNode?.play(`${this.AniString}_sh`))
      .delay(seconds)
      .call(() => this.AniNode?.play(this.AniString))
      .start();
  }
}
register({ Level_15_240 });
