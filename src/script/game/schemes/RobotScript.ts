import { Skeleton, type Node } from '#engine';
import { StoryScript } from '../script/StoryScript';
import { marks } from '../script/marks';
import { fieldOf } from '../script/RuleScript';

const VARIANTS = 4;

/** A robot does one errand after the other for somebody else. Each time the player puts it together as it is wanted. */
export abstract class RobotScript extends StoryScript {
  ren: Node | null = null;

  /** The errand at hand, counted from 0. */
  gameCount = 0;

  /** Which variant of which part each errand asks for. */
  protected abstract readonly errands: readonly Readonly<Record<string, number>>[];
  private readonly chosen = new Map<string, number>();

  protected get robot(): Skeleton | null {
    return this.ren?.findComponent(Skeleton) ?? null;
  }

  /** The arrows beside a part: "头发_1" or "头发_-1" for its next or its last variant. */
  addisrightFun(_event: unknown, arrow: string): void {
    const part = fieldOf(arrow, 0);
    const variant = ((this.variantOf(part) + Number(fieldOf(arrow, 1)) + VARIANTS - 1) % VARIANTS) + 1;
    this.chosen.set(part, variant);
    this.build(part, variant);
  }

  private variantOf(part: string): number {
    return this.chosen.get(part) ?? 1;
  }

  protected build(part: string, variant: number): void {
    this.robot?.setBoneActive(part, true);
    this.robot?.setAttachment(part, `${part}${variant}`);
  }

  /** Off it goes. */
  async enter(): Promise<void> {
    this.gNa('确认', false);
    await this.wait(1);
    const errand = this.errands[this.gameCount];
    if (!errand) return;
    const isRight = this.suits(errand);
    if (!isRight && this.forgive('不像')) return;
    marks.set(this.level, this.gameCount, isRight);
    this.gameCount += 1;
    this.run(`Tween${this.gameCount}${isRight ? 'Right' : 'Error'}`);
  }

  protected suits(errand: Readonly<Record<string, number>>): boolean {
    return Object.entries(errand).every(([part, variant]) => this.variantOf(part) === variant);
  }
}
