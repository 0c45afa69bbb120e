import { register, Skeleton, type Component, type Node } from '#engine';
import { fieldOf, RuleScript, type Rule } from './script/RuleScript';

const parts = ['头发', '身体', '衣服', '饰品'] as const;
type Part = (typeof parts)[number];
type Choice = Record<Part, number>;

const VARIANTS = 4;
/** Which hair, body, clothes and accessory each customer wants. */
const wanted: readonly (readonly number[])[] = [
  [3, 4, 1, 4],
  [4, 1, 3, 3],
  [2, 3, 4, 2],
  [1, 2, 2, 1],
];
/** The last one wants his things in order, too. */
const IN_ORDER = '4';

/** A robot is put together for four people who do not want to go themselves. */
export class Level_15_164 extends RuleScript {
  ren: Node | null = null;

  gameCount = 0;
  private readonly chosen: Choice = { 头发: 1, 身体: 1, 衣服: 1, 饰品: 1 };
  /** What has been taken off the bag and the uniform, and whether there is a card. */
  private readonly seenTo = new Set<string>();

  protected readonly rules: readonly Rule<this>[] = [
    ...['c11', 's11', 'xueshengzheng1'].map((on): Rule<this> => ({ on, do: () => void this.seenTo.add(on) })),
    { is: 'reviveGame', do: () => this.tryAgain() },
  ];

  private get robot(): Skeleton | null {
    return this.ren?.findComponent(Skeleton) ?? null;
  }

  /** "头发_1" or "头发_-1": the next or the last variant of a part. */
  addisrightFun(_event: Component | null, data: string): void {
    const part = fieldOf(data, 0) as Part;
    const variant = ((this.chosen[part] - 1 + Number(fieldOf(data, 1)) + VARIANTS) % VARIANTS) + 1;
    this.chosen[part] = variant;
    if (part === '饰品') {
      this.gNa('书包整体', variant === 1);
      this.gNa('c1', variant === 1 && !this.seenTo.has('c11'));
    }
    if (part === '衣服') {
      this.gNa('s1', variant === 2 && !this.seenTo.has('s11'));
      this.robot?.setBoneActive('学生证', variant === 2 && this.seenTo.has('xueshengzheng1'));
      this.robot?.setBoneActive('遮挡衣服', false);
    }
    this.robot?.setBoneActive(part, true);
    this.robot?.setAttachment(part, `${part}${variant}`);
  }

  async enter(): Promise<void> {
    this.gNa('确认', false);
    await this.wait(1);
    const round = this.gameCount;
    const answer = wanted[round];
    if (!answer) return;
    const isRight =
      parts.every((part, i) => this.chosen[part] === answer[i]) &&
      (round < wanted.length - 1 || this.level15.isHaveStates([IN_ORDER]));
    if (!isRight && this.forgive('不像')) return;
    this.level15.addHaveStates([isRight ? `${round}` : `-${round}`]);
    this.gameCount += 1;
    this.run(`Tween${round + 1}${isRight ? 'Right' : 'Error'}`);
  }

  /** The customer who was let down comes again. */
  private tryAgain(): void {
    this.gameCount -= 1;
    this.level15.removeStates([`-${this.gameCount}`]);
  }
}
register({ Level_15_164 });
