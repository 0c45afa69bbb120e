/*
 * Runs a race whose 'speed89_' messages drive one background animation on the donghua node.
 */
import { register, type Node } from '#engine';
import { SpeedRace } from '../schemes/SpeedRace';

/** A courier who is late. */
export class level_15_89 extends SpeedRace {
  donghua: Node | null = null;

  protected readonly rules = [this.speedRule('speed89_', () => this.drive(this.donghua, '背景动画_89'))];
}
register({ level_15_89 });
