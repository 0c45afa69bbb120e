import { pauseTweens, resumeTweens, tween, type Node, type Vec2 } from '#engine';
import { Tools } from '#script/common/Tools';
import { approach, NEAR, type Near } from './approach';
import { StoryScript } from '../script/StoryScript';
import { marks } from '../script/marks';
import { stamp } from './stamp';

const WINDOW = '玻璃窗';
/** Above the heads of those who stand there. */
const VERDICT = { x: 0, y: 170 };
/** Nobody knows yet what the first window wants, or has his fingers back on it after a revive. */
const TIME_TO_LOOK = 3;
const LIVES = ['血条1', '血条2'];

/**
 * Glass windows come up one after another, a choice on each half. The side on which somebody stands when a window
 * arrives is the answer.
 */
export abstract class GlassGates extends StoryScript {
  /** The window that comes, from 1 on. */
  boliWuPin = 0;
  /** Lives that are left. */
  xuetiao = LIVES.length;
  /** The next window is the first one, or the first after a revive. */
  private isNew = true;

  protected abstract get windows(): number;
  /** Told with the first window. */
  protected readonly howTo: string = '点左边或右边，站到对的那边！';
  /** Some levels have none. */
  protected readonly lives: number = LIVES.length;
  /** The word that brings the first window. */
  protected readonly begins: string = '玻璃移动';
  protected readonly near: Near = NEAR;

  /** Shows what the window offers. */
  protected abstract present(window: number): void;
  protected abstract isRight(window: number): boolean;
  /** The window has been answered, and its state is set; goes on to the next one, or ends the level. */
  protected abstract follow(window: number, isRight: boolean): void;

  protected get glass(): Node | null {
    return this.gN(WINDOW);
  }

  protected secondsFor(_window: number): number {
    return 4;
  }

  protected override finish(payload: string): void {
    if (payload === 'reviveGame') this.revive();
    if (payload.includes(this.begins)) this.boliMove();
  }

  /** The next window comes. */
  boliMove(): void {
    this.boliWuPin += 1;
    const window = this.boliWuPin;
    const { glass } = this;
    if (!glass || window > this.windows) return;
    this.present(window);
    if (this.isNew) this.level.showTipNodeLab(this.howTo, TIME_TO_LOOK);
    const seconds = this.secondsFor(window) + (this.isNew ? TIME_TO_LOOK : 0);
    this.isNew = false;
    approach(glass, seconds, this.near, () => this.isJudge());
  }

  isJudge(): void {
    const window = this.boliWuPin;
    const isRight = this.isRight(window);
    this.touches(false);
    marks.set(this.level, window, isRight);
    this.mark(isRight);
    void stamp(this.node, isRight, VERDICT);
    this.follow(window, isRight);
  }

  /** A missed window is the next one to come. */
  protected backTo(window: number): void {
    marks.clearFrom(this.level, window);
    this.boliWuPin = window - 1;
  }

  protected async next(after: number): Promise<void> {
    await this.wait(after);
    this.touches(true);
    this.boliMove();
  }

  // Lives

  protected get isAlive(): boolean {
    return this.xuetiao > 0;
  }

  xueliang(): void {
    this.xuetiao -= 1;
    this.gNa(LIVES[this.xuetiao]!, false);
  }

  /** Back to the first window that was missed. */
  protected revive(): void {
    const window = Number(marks.firstWrong(this.level) ?? 1);
    this.backTo(window);
    this.xuetiao = this.lives;
    for (const life of LIVES.slice(0, this.lives)) this.gNa(life, true);
    this.isNew = true;
    this.restore(window);
    this.startTime();
    this.touches(true);
    this.boliMove();
  }

  /** Puts back how things looked when that window came first. */
  protected restore(_window: number): void {}

  // What two options on a window have in common: the right one is known by its name

  /** Shows one pair of a container, its two options in any order. */
  protected showPair(pairs: Node, window: number): void {
    for (const pair of pairs.children) pair.active = pair.name === String(window);
    const options = this.pairOf(pairs, window)?.children ?? [];
    if (options[1] && Tools.random(0, 1) === 1) options[1].siblingIndex = 0;
  }

  /** What stands on the side of that place; somebody in the middle has chosen nothing. */
  protected optionAt(pairs: Node, window: number, x: number): Node | null {
    const options = this.pairOf(pairs, window)?.children ?? [];
    return options.find((option) => option.x * x > 0) ?? null;
  }

  private pairOf(pairs: Node, window: number): Node | null {
    return pairs.children.find(({ name }) => name === String(window)) ?? null;
  }

  protected walkTo(name: string, place: Vec2): void {
    const node = this.gN(name);
    if (node) tween(node).to(0.5, place).start();
  }

  // For whoever wants only the window to wait

  pauseAni(): void {
    if (this.glass) pauseTweens(this.glass);
  }

  resumeAni(): void {
    if (this.glass) resumeTweens(this.glass);
  }
}
