import { register } from '../scene/classes';
import { Figure } from './Figure';

const passesOf = (loop: boolean) => (loop ? Infinity : 1);

/** A figure whose animations loop or play once. */
export class Skeleton extends Figure {
  static fields = ['data', 'skin', 'animation', 'loop', 'speed'];

  private loops = true;

  /** Whether `animation` loops. Switched later it holds for what plays then: a pass that has begun is played out. */
  get loop(): boolean {
    return this.loops;
  }
  set loop(on: boolean) {
    this.loops = on;
    this.passes = passesOf(on);
  }

  protected override get firstPasses(): number {
    return passesOf(this.loops);
  }

  play(name: string, loop = true): void {
    this.switchTo(name, passesOf(loop));
  }

  /** Plays it after what plays now (a looping one ends with its present pass), `delay` seconds later. */
  queue(name: string, loop = true, delay = 0): void {
    this.follow(name, passesOf(loop), delay);
  }
}
register({ Skeleton });
