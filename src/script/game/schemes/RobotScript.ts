import { Skeleton, type Node } from '#engine';
import { StoryScript } from '../script/StoryScript';
import { marks } from '../script/marks';
import { fieldOf } from '../script/RuleScript';

const VARIANTS = 4;

/** A robot does one errand after the other for somebody else. Each time the player puts it together as it is wanted. */
export abstract class RobotScript extends StoryScript {
  protected override readonly listsRunOn = () => this.level.node;

  ren: Node | null = null;

  /** The errand at hand, counted from 0. */
  gameCount = 0;
  /** Which variant of a part it has: `头发Count` and so on. */
  [part: `${string}Count`]: number;

  /** Which variant of which part each errand asks for. */
  protected abstract readonly errands: readonly Readonly<Record<string, number>>[];

  protected get robot(): Skeleton | null {
    return this.ren?.findComponent(Skeleton) ?? null;
  }

  /** The arrows beside a part: "头发_1" or "头发_-1" for its next or its last variant. */
  addisrightFun(_event: unknown, arrow: string): void {
    const part = fieldOf(arrow, 0);
    const variant = ((this.variantOf(part) + Number(fieldOf(arrow, 1)) + VARIANTS - 1) % VARIANTS) + 1;
    this[`${part}Count`] = variant;
    this.build(part, variant);
  }

  private variantOf(part: string): number {
    return this[`${part}Count`] ?? 1;
  }

  protected build(part: string, variant: number): void {
    this.robot?.setBoneActive(part, true);
    this.robot?.setAttachment(part, `${part}${variant}`);
  }

  /** Off it goes. Whatever comes of it, the next errand follows: the round's list tells how. */
  async enter(): Promise<void> {
    this.gNa('确认', false);
    await this.wait(1);
    const errand = this.errands[this.gameCount];
    if (errand) this.isrightFun(this.suits(errand));
    this.gameCount += 1;
  }

  protected suits(errand: Readonly<Record<string, number>>): boolean {
    return Object.entries(errand).every(([part, variant]) => this.variantOf(part) === variant);
  }

  protected isrightFun(isRight: boolean): void {
    marks.set(this.level, this.gameCount, isRight);
    this.run(`Tween${this.gameCount + 1}${isRight ? 'Right' : 'Error'}`);
  }
}
