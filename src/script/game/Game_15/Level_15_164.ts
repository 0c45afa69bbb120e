import { register } from '#engine';
import { RobotScript } from '../schemes/RobotScript';

/** The last one wants his things in order, too. */
const IN_ORDER = '4';
const SECRETS = ['c11', 's11', 'xueshengzheng1'];

/** Four people do not want to go themselves. What the robot carries and wears has secrets of its own. */
export class Level_15_164 extends RobotScript {
  protected readonly errands = [
    { 头发: 3, 身体: 4, 衣服: 1, 饰品: 4 },
    { 头发: 4, 身体: 1, 衣服: 3, 饰品: 3 },
    { 头发: 2, 身体: 3, 衣服: 4, 饰品: 2 },
    { 头发: 1, 身体: 2, 衣服: 2, 饰品: 1 },
  ];
  /** What has been taken off the bag and the uniform, and whether there is a card. */
  private readonly seenTo = new Set<string>();

  protected override finish(payload: string): void {
    if (SECRETS.includes(payload)) this.seenTo.add(payload);
    if (payload === 'reviveGame') this.tryAgain();
  }

  protected override build(part: string, variant: number): void {
    if (part === '饰品') {
      this.gNa('书包整体', variant === 1);
      this.gNa('c1', variant === 1 && !this.seenTo.has('c11'));
    }
    if (part === '衣服') {
      this.gNa('s1', variant === 2 && !this.seenTo.has('s11'));
      this.robot?.setBoneActive('学生证', variant === 2 && this.seenTo.has('xueshengzheng1'));
      this.robot?.setBoneActive('遮挡衣服', false);
    }
    super.build(part, variant);
  }

  protected override suits(errand: Readonly<Record<string, number>>): boolean {
    const isLast = this.gameCount === this.errands.length - 1;
    return super.suits(errand) && (!isLast || this.has(IN_ORDER));
  }

  /** The customer who was let down comes again. */
  private tryAgain(): void {
    this.gameCount -= 1;
    this.level.removeStates([`-${this.gameCount}`]);
  }
}
register({ Level_15_164 });
