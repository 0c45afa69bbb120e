import { RuleScript, type Rule } from '../script/RuleScript';

/** Somebody who is given things, and always wants more until he has had so many. */
export abstract class NeverEnough extends RuleScript {
  /** So many states do not satisfy him yet. */
  protected abstract readonly most: number;
  protected abstract readonly demand: { line: string; after?: number };
  /** How he shows that it is enough. */
  protected abstract readonly relief: { who: string; plays: string; line: string; clip: string };

  protected readonly rules: readonly Rule[] = [
    { on: 'yuyin', if: () => this.level.finishStateArr.length > this.most, do: () => this.isFull(), ends: true },
    { on: 'yuyin', do: () => this.wantsMore() },
  ];

  private async isFull(): Promise<void> {
    await this.wait(1.3);
    const { who, plays, line, clip } = this.relief;
    this.play(who, plays, 1);
    void this.narrate(line, clip);
  }

  private async wantsMore(): Promise<void> {
    const { line, after = 0 } = this.demand;
    if (after) await this.wait(after);
    void this.narrate(line);
  }
}
