/*
 * She walks to one of two options per window, and the option must contain 南. The first three
 * windows also change her looks, on both skeletons, so that the ending shows the same figure.
 * Payloads set flags for the branch and the rubbed-out writing, which the last two windows test as
 * well. Each answer is recorded before she walks, and then the next window or an ending list
 * follows.
 */
import { register, type Node, type Skeleton } from '#engine';
import { WalkGates } from '../schemes/WalkGates';
import { pose, type Pose } from '../script/pose';

const NEXT = 0.7;
/** The window at which she must hold a branch, and the one at which the writing must be gone. */
const BRANCH = 7;
const WRITING = 8;

const hair = (attachment: string, isLoose: boolean): Pose => ({ wears: { 待机头发前面: attachment }, bones: { 待机头发后面: isLoose } });
/** What the first windows make of her. */
const styles: Readonly<Record<number, { right: Pose; wrong: Pose; before: Pose }>> = {
  1: { right: hair('白月光头发', false), wrong: hair('错误头发', false), before: hair('待机头发前面', true) },
  2: { right: { wears: { 睡衣: '白月光衣服' } }, wrong: { wears: { 睡衣: '错误衣服' } }, before: { wears: { 睡衣: '睡衣' } } },
  3: { right: { wears: { 淡妆: '淡妆' } }, wrong: { wears: { 淡妆: '浓妆' } }, before: { wears: { 淡妆: '待机素颜' } } },
};

/** She wants to look like somebody whom the emperor cannot forget. */
export class Level_15_271 extends WalkGates {
  /** As she stands before him in the end. */
  nv2: Skeleton | null = null;
  BoLiNode: Node | null = null;
  /** The writing is rubbed out, and she holds a branch. */
  xiaozi = false;
  shuzhi = false;
  /** She has lost a life. */
  shibai = false;

  /**
   * The writing window is also the last one, so this constant gives the number of windows too.
   */
  protected override readonly windows = WRITING;
  protected override readonly home = { x: 0, y: -630 };
  protected override readonly near = { x: 0, y: -90, scale: 1.17 };

  protected override finish(payload: string): void {
    super.finish(payload);
    if (payload.includes('消字')) this.xiaozi = true;
    if (payload.includes('树枝')) this.shuzhi = true;
  }

  protected override secondsFor(window: number): number {
    return window < BRANCH ? 4 : 6;
  }

  protected override get offers(): readonly Node[] {
    return this.BoLiNode!.children;
  }

  protected override present(window: number): void {
    if (window === BRANCH) this.gNa('遮罩', false);
    super.present(window);
    this.shuffle();
  }

  /** What she has chosen; in the middle nothing. */
  private get chosen(): string {
    const { x } = this.nv!.node;
    return x === 0 ? '' : this.optionAt(x);
  }

  protected override isRight(window: number): boolean {
    if (!this.chosen.includes('南')) return false;
    // The last window wants the writing gone and her on the left side, whichever side carries 南.
    if (window === WRITING) return this.xiaozi && this.nv!.node.x < 0;
    return window < BRANCH || this.shuzhi;
  }

  protected override correct(window: number): void {
    this.answered(window, true);
    if (window < BRANCH) this.qianliuT();
    else if (window === BRANCH && this.shibai) this.endAfterWalk('overGameAni1');
    else this.endAfterWalk('winGameAni');
  }

  protected override mistake(window: number): void {
    // Taken once at the start, because the getter follows her present x.
    const { chosen } = this;
    this.answered(window, false);
    if (window === WRITING) this.endAfterWalk('overGameAni1');
    else if (window < BRANCH || !chosen) this.qianliuF();
    else this.endAfterWalk(chosen.includes('北') ? 'overGameAni4' : 'overGameAni2');
  }

  private answered(window: number, isRight: boolean): void {
    this.touches(false);
    this.record(window, isRight);
    // Windows after the third have no style, and her looks stay as they are.
    const style = styles[window];
    if (style) this.dress(isRight ? style.right : style.wrong);
  }

  private qianliuT(): void {
    this.nvrenMove();
    void this.next(NEXT);
  }

  private qianliuF(): void {
    this.shibai = true;
    this.xueliang();
    this.nvrenMove();
    if (this.xuetiao > 0) void this.next(NEXT);
    else this.lose('overGameAni1');
  }

  private endAfterWalk(list: string): void {
    this.nvrenMove();
    void this.wait(NEXT).then(() => this.end(list, list === 'winGameAni'));
  }

  private dress(style: Pose): void {
    pose(this.nv, style);
    pose(this.nv2, style);
  }

  protected override restore(window: number): void {
    this.startTime();
    this.refill();
    this.shibai = false;
    this.xiaozi = false;
    for (const name of ['类卿', '遮罩']) this.gNa(name, true);
    // At window 8 the branch has been dealt with, so its flag and the flower are left alone.
    if (window === WRITING) return;
    this.shuzhi = false;
    this.gNa('花', true);
    // Looks from the restored window onwards are undone and earlier ones kept: at window 2 the
    // hair stays, while styles 2 and 3 go back to their first state.
    for (const [nth, { before }] of Object.entries(styles)) if (Number(nth) >= window) this.dress(before);
  }
}

register({ Level_15_271 });
