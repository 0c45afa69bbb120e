import { register, type Node, type Skeleton } from '#engine';
import { GlassGates } from '../schemes/GlassGates';
import { pose, type Pose } from '../script/pose';
import type { Near } from '../schemes/approach';

const MIDDLE = { x: 0, y: -630 };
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
export class Level_15_271 extends GlassGates {
  nv: Skeleton | null = null;
  /** As she stands before him in the end. */
  nv2: Skeleton | null = null;
  BoLiNode: Node | null = null;
  /** The writing is rubbed out, and she holds a branch. */
  xiaozi = false;
  shuzhi = false;

  protected override readonly windows = WRITING;
  protected override readonly near: Near = { x: 0, y: -90, scale: 1.17 };

  protected override finish(payload: string): void {
    if (payload.includes('消字')) this.xiaozi = true;
    if (payload.includes('树枝')) this.shuzhi = true;
    super.finish(payload);
  }

  protected override secondsFor(window: number): number {
    return window < BRANCH ? 4 : 6;
  }

  protected override present(window: number): void {
    if (window === BRANCH) this.gNa('遮罩', false);
    if (window === BRANCH && !this.shuzhi) this.run('没有花');
    this.showPair(this.BoLiNode!, window);
  }

  private get chosen(): string {
    return this.optionAt(this.BoLiNode!, this.boliWuPin, this.nv!.node.x)?.name ?? '';
  }

  protected override isRight(window: number): boolean {
    const isReady = window === BRANCH ? this.shuzhi : window === WRITING ? this.xiaozi : true;
    return isReady && this.chosen.includes('南');
  }

  protected override follow(window: number, isRight: boolean): void {
    const { chosen } = this;
    const style = styles[window];
    if (style) this.dress(isRight ? style.right : style.wrong);
    this.walkTo('nv', MIDDLE);
    if (window >= BRANCH && isRight) return void this.wait(NEXT).then(() => this.win());
    if (window === BRANCH && chosen) return void this.wait(NEXT).then(() => this.lose(chosen.includes('北') ? 'overGameAni4' : 'overGameAni2'));
    if (!isRight) this.xueliang();
    if (this.isAlive && window < this.windows) void this.next(NEXT);
    else this.lose('overGameAni1');
  }

  /** It can be taken again, from where it was. */
  private putBack(name: string): void {
    const item = this.item(name);
    if (!item) return;
    item.node.active = true;
    item.node.position = item.initPos;
    item.isClick = true;
  }

  private dress(style: Pose): void {
    pose(this.nv, style);
    pose(this.nv2, style);
  }

  protected override restore(window: number): void {
    this.xiaozi = false;
    if (window <= BRANCH) this.shuzhi = false;
    for (const node of this.BoLiNode?.children ?? []) node.active = false;
    this.gNa('遮罩', true);
    for (const name of ['类卿', '花']) this.putBack(name);
    for (const [nth, { before }] of Object.entries(styles)) if (Number(nth) >= window) this.dress(before);
  }
}
register({ Level_15_271 });
