import type { Node, Skeleton } from '#engine';
import { fieldOf, type Rule } from '../script/RuleScript';
import { SlotScript } from './SlotScript';

/** So many uses are judged together. */
const ALL_STATES = 14;

/** Keeps the used things, so that a revive hands them out again from the first wrong one on. */
export abstract class SlotRewindScript extends SlotScript {
  protected override readonly theme: readonly [clip: string, volume: number] = ['琵琶背景音乐', 0.5];

  /** The used things, in the order of their use. */
  xiaoshi: Node | null = null;
  /** The two who are given them. */
  zuobian: Skeleton | null = null;
  youbian: Skeleton | null = null;

  /** Which thing was the first that went wrong, counted from 1; 0 is none. */
  errorStatus = 0;
  /** Which thing is at hand, counted from 0. */
  nowStatus = 0;

  override start(): void {
    super.start();
    this.chushiLiangbian();
  }

  /** The two stand as at the start. */
  abstract chushiLiangbian(): void;

  /** Another thing is at hand: the player goes on. */
  nowStatusUpdate(): void {
    this.touches(true);
  }

  /** Right before the next thing shows. */
  protected beforeNext(): void {}
  /** Right before a wrong answer loses the level. */
  protected beforeLoss(): void {}
  /** All things are used. */
  protected abstract endQueue(isWon: boolean): void;
  /** What a revive takes back besides, and what those before the wrong thing had earned. */
  protected takeBack(_wrong: number): void {}
  protected giveAgain(_wrong: number): void {}

  /** The words of the queue, in front of the level's own. */
  protected readonly handing: readonly Rule[] = [
    // Only the first one counts.
    { on: 'addState_-', if: () => this.errorStatus > 0, ends: true },
    { on: 'addState_-', do: ({ payload }) => void (this.errorStatus = Number(payload.split('-')[1])) },
    { on: 'reviveGame', do: () => this.rewind() },
    { on: 'updateGame', if: () => this.isAllUsed(ALL_STATES), do: () => this.judge() },
    { on: '道具开启', do: () => this.openSlot() },
    { on: '道具使用', do: ({ payload }) => this.useItem(Number(fieldOf(payload, 1))) },
    { on: '使用失败', do: () => this.dropAtHand() },
  ];

  /** Somebody judges what he was given: "说话_true_左_…" */
  protected readonly verdict: Rule = {
    on: '说话_',
    do: async ({ payload }) => {
      const seconds = await this.startLine(`${fieldOf(payload, 2)}SayNode`, fieldOf(payload, 3));
      if (fieldOf(payload, 1) === 'true') this.useItem(seconds);
      else this.refuse(seconds);
    },
  };

  protected override putAway(used: Node): void {
    used.parent = this.xiaoshi;
  }

  protected dropAtHand(): void {
    if (this.atHand) this.putAway(this.atHand);
  }

  useItem(delay: number): void {
    if (this.advance()) {
      this.scheduleOnce(() => this.showNext(), delay);
      return;
    }
    const isWon = this.level.getIsWin();
    this.scheduleOnce(() => this.endQueue(isWon), delay);
  }

  private showNext(): void {
    this.beforeNext();
    this.gNa('拖动道具', true);
    this.showAtHand(() => {
      this.nowStatus += 1;
      this.nowStatusUpdate();
    });
  }

  private refuse(delay: number): void {
    this.dropAtHand();
    this.scheduleOnce(() => {
      this.beforeLoss();
      this.lose();
    }, delay);
  }

  private rewind(): void {
    const wrong = this.errorStatus;
    this.playTheme();
    this.chushiLiangbian();
    this.takeBack(wrong);
    if (wrong > 0) {
      const { level } = this;
      level.removeStates(level.finishStateArr.filter((state) => Number(state) > wrong || Number(state) < 0));
      // What is still at hand was next, so it goes first.
      for (const thing of [...(this.daoju?.children ?? []), ...(this.daojuliebiao?.children ?? [])])
        this.putAway(thing);
      this.scheduleOnce(() => this.handOutFrom(wrong));
    }
    this.touches(true);
  }

  private handOutFrom(wrong: number): void {
    for (const thing of this.xiaoshi?.children.slice(wrong - 1) ?? []) thing.parent = this.daojuliebiao;
    this.openSlot();
    this.nowStatus = wrong - 1;
    this.nowStatusUpdate();
    this.giveAgain(wrong);
    this.errorStatus = 0;
  }
}
