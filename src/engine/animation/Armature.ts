import { register } from '../scene/classes';
import { Figure } from './Figure';

/** A figure whose animations play a number of times; -1 plays as often as the data say. */
export class Armature extends Figure {
  static fields = ['data', 'skin', 'animation', 'times', 'speed'];

  private count = -1;

  /** How often `animation` plays. Set later it holds for what plays then, and -1 leaves that as it is. */
  get times(): number {
    return this.count;
  }
  set times(count: number) {
    this.count = count;
    if (count > 0) this.passes = count;
  }

  protected override get firstPasses(): number {
    return this.passesOf(this.animation, this.count);
  }

  play(name: string, times = -1): void {
    this.switchTo(name, this.passesOf(name, times));
  }

  private passesOf(name: string, times: number): number {
    return times > 0 ? times : (this.data?.animations.get(name)?.times ?? Infinity);
  }
}
register({ Armature });
