import type { Node } from '#engine';
import { marks } from '../script/marks';
import { RuleScript, type Rule } from '../script/RuleScript';

/** A use is told as "state_…_1", or with -1 where it was wrong. */
const resultOf = (payload: string): string => payload.slice(payload.lastIndexOf('_') + 1);

/** Things lie in one place and are shown one after another. Each use leaves its number among the states. */
export abstract class RevealScript extends RuleScript {
  /** Holds all things, in their order. */
  daoju: Node | null = null;
  /** How many were used, so which one is due. */
  count = 0;

  /** What the scene does about a use before it counts. */
  protected onUse(_result: string): void {}
  /** All things are used, or one of them wrongly. */
  protected decide(): void {
    this.judge();
  }
  /** How the scene stands after a revive, while the states still tell how it failed; and once they are cut. */
  protected abstract restore(): void;
  protected onRewound(): void {}

  protected readonly usage: readonly Rule[] = [
    {
      on: 'state',
      do: ({ payload }) => {
        this.onUse(resultOf(payload));
        this.count += 1;
      },
    },
    // After a wrong use nothing counts any more.
    { on: 'state', if: () => marks.firstWrong(this.level) !== null, ends: true },
    { on: 'state', do: ({ payload }) => this.note(payload) },
  ];
  protected readonly rest: readonly Rule[] = [
    { on: '道具开启', do: () => this.reveal() },
    { on: 'updateGame', do: () => this.decide() },
    {
      on: 'reviveGame',
      do: () => {
        this.restore();
        this.rewind();
        this.onRewound();
        this.reveal();
      },
    },
  ];
  protected readonly rules: readonly Rule[] = [...this.usage, ...this.rest];

  protected note(payload: string): void {
    marks.set(this.level, this.count, resultOf(payload) !== '-1');
  }

  /** The thing that is due fades in. */
  protected reveal(then?: () => void): void {
    const due = this.daoju?.children[this.count];
    if (due) this.fadeIn(due, 0.5, then);
    else then?.();
  }

  /** Back to the thing that was used wrongly: its state is the last one. */
  protected rewind(): void {
    const { level } = this;
    level.finishStateArr = level.finishStateArr.slice(0, -1);
    this.count = Math.abs(Number(level.finishStateArr.at(-1) ?? 0));
    for (const thing of this.daoju?.children ?? []) thing.active = false;
  }

  /** Marks in the scene are called like their thing, with something behind. */
  protected hideMarks(things: readonly string[], suffix: string): void {
    for (const thing of things) {
      const mark = this.level.getNodeForName(thing + suffix);
      if (mark) mark.active = false;
    }
  }
}
