import { pauseTweens, resumeTweens, type Node } from '#engine';
import { Tools } from '#script/common/Tools';
import { approach, NEAR, type Near } from './approach';
import { StoryScript } from '../script/StoryScript';
import { marks } from '../script/marks';

const WINDOW = '玻璃窗';
const LIVES = ['血条1', '血条2'];

/**
 * Glass windows come up one after another, a choice on each half. Where somebody stands when a window arrives is the
 * answer.
 */
export abstract class GlassGates extends StoryScript {
  /** The window that comes, from 1 on. */
  boliWuPin = 0;
  /** Lives that are left, where the level has any. */
  xuetiao = LIVES.length;

  protected abstract readonly windows: number;
  /** The word that brings a window. */
  protected readonly begins: string = '玻璃移动';
  /** Seconds until a window comes: what it offers takes its places meanwhile. */
  protected readonly lead: number = 0;
  protected readonly near: Near = NEAR;

  protected abstract isRight(window: number): boolean;
  protected abstract correct(window: number): void;
  protected abstract mistake(window: number): void;

  protected get glass(): Node | null {
    return this.gN(WINDOW);
  }

  protected secondsFor(_window: number): number {
    return 4;
  }

  protected override finish(payload: string): void {
    if (payload === 'reviveGame') void this.revive();
    if (payload.includes(this.begins)) void this.boliMove();
  }

  /** The next window comes. */
  async boliMove(): Promise<void> {
    this.boliWuPin += 1;
    const window = this.boliWuPin;
    this.present(window);
    if (this.lead > 0) await this.wait(this.lead);
    const { glass } = this;
    if (glass) approach(glass, this.secondsFor(window), this.near, () => this.isJudge());
  }

  /** What the windows offer: a node for each, called by its number. */
  protected get offers(): readonly Node[] {
    return Array.from({ length: this.windows }, (_, i) => this.gN(String(i + 1))).filter((offer) => offer !== null);
  }

  /** Shows what the window offers. */
  protected present(window: number): void {
    for (const offer of this.offers) offer.active = offer.name === String(window);
  }

  isJudge(): void {
    const window = this.boliWuPin;
    if (this.isRight(window)) this.correct(window);
    else this.mistake(window);
  }

  /** The answer is heard, and stays among the states. */
  protected record(window: number, isRight: boolean): void {
    marks.set(this.level, window, isRight);
    this.mark(isRight);
  }

  protected async next(after: number): Promise<void> {
    await this.wait(after);
    this.touches(true);
    void this.boliMove();
  }

  /** Back to the first window that was missed. */
  protected async revive(): Promise<void> {
    const window = Number(marks.firstWrong(this.level) ?? 1);
    this.forget(window);
    this.boliWuPin = window - 1;
    await this.restore(window);
    this.touches(true);
    void this.boliMove();
  }

  /** Takes back the answers from that window on. */
  protected forget(window: number): void {
    marks.clearFrom(this.level, window);
  }

  /** Puts back how things looked when that window came first. */
  protected abstract restore(window: number): void | Promise<void>;

  // Lives

  xueliang(): void {
    this.xuetiao -= 1;
    this.gNa(LIVES[this.xuetiao]!, false);
  }

  protected refill(): void {
    this.xuetiao = LIVES.length;
    for (const life of LIVES) this.gNa(life, true);
  }

  // Two options that lie side by side, in any order

  private get options(): readonly Node[] {
    return this.offers.find(({ name }) => name === String(this.boliWuPin))?.children ?? [];
  }

  protected shuffle(): void {
    const [, second] = this.options;
    if (second && Tools.random(0, 1) === 1) second.siblingIndex = 0;
  }

  /** The name of the option on the side of that place; the middle counts as the right. */
  protected optionAt(x: number): string {
    const [first, second] = this.options;
    const isFirst = first!.x < 0 === x < 0;
    return (isFirst ? first : second)!.name;
  }

  // For whoever wants only the window to wait

  pauseAni(): void {
    if (this.glass) pauseTweens(this.glass);
  }

  resumeAni(): void {
    if (this.glass) resumeTweens(this.glass);
  }
}
