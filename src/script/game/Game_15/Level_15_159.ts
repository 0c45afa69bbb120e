import { register, tween } from '#engine';
import { FlyInScript } from '../schemes/FlyInScript';
import type { Rule } from '../script/RuleScript';

/** How far the comments under a live stream fly in their time, so that none keeps pace with another. */
const danmusudu = [-2400, -1000, -1500, -2000, -1200];
const SECONDS = 15;

/** One of two is rescued, and the whole net has something to say about it. */
export class Level_15_159 extends FlyInScript {
  protected override readonly order = 'lastFirst';
  protected readonly from = { x: 0, y: -500 };

  protected override readonly rules: readonly Rule[] = [
    this.used,
    { on: '救老人', do: () => this.comment('救老人结局') },
    { on: '救孩子', do: () => this.comment('救孩子结局') },
    this.asked,
  ];

  private comment(ending: string): void {
    const comments = this.gN(ending)?.children ?? [];
    danmusudu.slice(0, comments.length).forEach((x, i) => tween(comments[i]!).delay(i).by(SECONDS, { x }).start());
  }
}
register({ Level_15_159 });
