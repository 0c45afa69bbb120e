import { register, type ProgressBar } from '#engine';
import { RuleScript, type Rule } from '../script/RuleScript';
import type { LevelPre_14 } from './LevelPre_14';

/** So long may somebody look, all looks together. */
const SECONDS = 8;

/** Work behind somebody's back: a bar shows how much is done, and a clock runs while he can see it. */
export class Level14_6 extends RuleScript<LevelPre_14> {
  bar: ProgressBar | null = null;
  total = 10;
  time = 0;
  timeStart = false;

  protected override readonly listsRunOn = () => this.level.node;
  protected readonly rules: readonly Rule[] = [
    { on: 'newspaper', do: () => void (this.timeStart = true), ends: true },
    { on: 'tape', do: () => void (this.timeStart = false), ends: true },
    { on: 'addState_', do: () => void (this.bar && (this.bar.progress += 1 / this.total)), ends: true },
    { on: 'removeAll', do: () => void (this.bar && (this.bar.progress = 0)) },
  ];

  override update(dt: number): void {
    if (!this.timeStart) return;
    this.time += dt;
    if (this.time < SECONDS) return;
    this.timeStart = false;
    this.time = 0;
    this.playJsonAnim('overGameAni');
  }

  private playJsonAnim(list: string): void {
    this.stopTime();
    this.lose(list);
  }
}
register({ Level14_6 });
