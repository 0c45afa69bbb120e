import { register } from '#engine';
import { RobotScript } from '../schemes/RobotScript';

/** The last one wants his things in order, too. */
const IN_ORDER = '4';

/** Four people do not want to go themselves. What the robot carries and wears has secrets of its own. */
export class Level_15_164 extends RobotScript {
  protected readonly errands = [
    { 头发: 3, 身体: 4, 衣服: 1, 饰品: 4 },
    { 头发: 4, 身体: 1, 衣服: 3, 饰品: 3 },
    { 头发: 2, 身体: 3, 衣服: 4, 饰品: 2 },
    { 头发: 1, 身体: 2, 衣服: 2, 饰品: 1 },
  ];

  /** What has been taken off the bag and the uniform, and whether there is a card. */
  private c11 = false;
  private s11 = false;
  private xueshengzheng1 = false;

  protected override finish(payload: string): void {
    this.c11 ||= payload.includes('c11');
    this.s11 ||= payload.includes('s11');
    this.xueshengzheng1 ||= payload.includes('xueshengzheng1');
  }

  protected override build(part: string, variant: number): void {
    if (part === '饰品') this.pack(variant === 1);
    if (part === '衣服') this.dress(variant === 2);
    super.build(part, variant);
  }

  private pack(isBag: boolean): void {
    this.gNa('书包整体', isBag);
    if (!isBag || !this.c11) this.gNa('c1', isBag);
  }

  private dress(isUniform: boolean): void {
    if (!isUniform || !this.s11) this.gNa('s1', isUniform);
    if (!isUniform || this.xueshengzheng1) this.robot?.setBoneActive('学生证', isUniform);
    this.robot?.setBoneActive('遮挡衣服', false);
  }

  protected override suits(errand: Readonly<Record<string, number>>): boolean {
    const isLast = this.gameCount === this.errands.length - 1;
    return super.suits(errand) && (!isLast || this.has(IN_ORDER));
  }
}
register({ Level_15_164 });
