import { register, Skeleton, tween, type Node } from '#engine';
import { RuleScript, type Rule } from '../script/RuleScript';

const STEP = 0.1;

/** Each time the fire flares up it stays a little larger, and the sky moves a little slower. */
export class level_15_38 extends RuleScript {
  fireNode: Node | null = null;
  TkTimeScale = 1;
  Now_FireScale = 0.5;

  protected readonly rules: readonly Rule[] = [{ on: '火动画', do: () => this.flare() }];

  private flare(): void {
    const fire = this.fireNode;
    if (!fire) return;
    void this.sound('火焰');
    tween(fire)
      .to(0.5, { scaleX: 3, scaleY: 3 })
      .to(0.5, { scaleX: 1, scaleY: 1 })
      .call(() => {
        this.TkTimeScale -= STEP;
        this.Now_FireScale += STEP;
        fire.scale = this.Now_FireScale;
        const sky = this.gN('天空')?.findComponent(Skeleton);
        if (sky) sky.speed = this.TkTimeScale;
      })
      .start();
  }
}
register({ level_15_38 });
