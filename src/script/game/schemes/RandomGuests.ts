import { tween, type Node } from '#engine';
import { Tools } from '#script/common/Tools';
import { RuleScript, type Rule } from '../script/RuleScript';

/** Misses that nobody forgives any more. */
const TOO_MANY = 5;
const OUTSIDE = -1000;

/** Guests come in one at a time, nobody knows who is next. Each is taken somewhere, and too many misses lose. */
export abstract class RandomGuests extends RuleScript {
  /** Misses so far. */
  num = 0;
  /** Who came in last. */
  mingzi = '';
  /** How far it is into the picture. */
  protected readonly way: number = 680;

  /** What each says when he comes in, and how long one listens. */
  protected abstract readonly arrivals: Readonly<Record<string, readonly [line: string, seconds: number]>>;

  protected readonly coming: readonly Rule[] = [
    { on: '第几次', do: () => this.miss() },
    { on: '重置位置', look: { opacity: { 拖动Node: 255 } }, do: () => this.waiting.forEach((guest) => (guest.x = OUTSIDE)) },
    { on: '人出现', do: () => void this.enter(), ends: () => this.waiting.length === 0 },
    { on: '人消失', do: () => void this.leave() },
  ];

  private get waiting(): readonly Node[] {
    return this.gN('拖动Node')?.children ?? [];
  }

  private miss(): void {
    this.num += 1;
    if (this.num < TOO_MANY) this.touches(true);
    else this.scheduleOnce(() => this.lose(), 0.5);
  }

  private async enter(): Promise<void> {
    // Whoever leaves in this step does not wait any more.
    await this.wait(0);
    const guest = this.waiting[Tools.random(0, this.waiting.length - 1)];
    if (!guest) return;
    this.mingzi = guest.name;
    tween(guest).by(0.5, { x: this.way }).start();
    await this.wait(0.5);
    const [line, seconds] = this.arrivals[guest.name] ?? [];
    if (!line) return;
    void this.narrate(line);
    await this.wait(seconds ?? 0);
    this.touches(true);
  }

  private async leave(): Promise<void> {
    // Wherever a list has put him.
    const gone = this.mingzi && this.gN(this.mingzi);
    if (!gone) return;
    gone.destroy();
    await this.wait(0.1);
    if (this.waiting.length === 0 && this.num < TOO_MANY) this.win();
  }
}
