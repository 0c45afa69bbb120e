import type { Ease } from './easing';
import { NEARLY } from './steps';
import type { RunningTween } from './tweens';

/** One element of a tween. */
export type Act =
  /** Takes time; `begin` reads the start values and returns what writes a progress of 0 to 1. */
  | { kind: 'move'; seconds: number; ease: Ease; begin: (target: unknown) => (progress: number) => void }
  | { kind: 'call'; run: (target: unknown) => void }
  | { kind: 'repeat'; times: number; acts: readonly Act[] }
  | { kind: 'parallel'; lines: readonly (readonly Act[])[] };

type Move = Extract<Act, { kind: 'move' }>;

/** A list of acts being walked; a repeat walks its own list inside. */
interface Walk {
  acts: readonly Act[];
  index: number;
  timesLeft: number;
  tookTime: boolean;
}

/** One line of a running tween: walks its acts and spends the step's time on them. */
export class Track {
  /** Time that the line may still spend in this step. */
  time = 0;
  /** Parallel lines that this one waits for. */
  private waitingFor = 0;
  private walks: Walk[];
  private move: { act: Move; spent: number; write: (progress: number) => void } | null = null;

  constructor(
    private readonly tween: RunningTween,
    acts: readonly Act[],
    private readonly target: unknown,
    private readonly isHeld: () => boolean,
    private readonly above: Track | null = null,
  ) {
    this.walks = [{ acts, index: 0, timesLeft: 1, tookTime: false }];
  }

  get isWaiting(): boolean {
    return this.waitingFor > 0;
  }

  /** Reads the start values of a movement whose turn has come. */
  begin(): void {
    const act = this.next();
    if (this.move || act?.kind !== 'move' || this.tween.stopped || this.isHeld()) return;
    this.move = { act, spent: 0, write: act.begin(this.target) };
  }

  /** Spends the time. Returns the lines that have a movement to begin before this step is over. */
  advance(): Track[] {
    while (!this.tween.stopped) {
      if (this.move) {
        const { act, write } = this.move;
        const needed = act.seconds - this.move.spent;
        if (this.time < needed - NEARLY) {
          this.move.spent += this.time;
          this.time = 0;
          return [];
        }
        this.time = Math.max(0, this.time - needed);
        this.move = null;
        this.goOn(act.seconds > 0);
        write(1);
        continue;
      }
      const act = this.next();
      if (!act) return this.finish();
      if (act.kind === 'move') return this.isHeld() ? [] : [this];
      if (act.kind === 'call') {
        this.goOn(false);
        act.run(this.target);
        // It may have hidden its own node: what is due with it still runs, what takes time waits.
        if (this.isHeld()) this.time = 0;
      } else if (act.kind === 'parallel') {
        return this.split(act.lines);
      } else if (act.times > 0 && act.acts.length > 0) {
        this.walks.push({ acts: act.acts, index: 0, timesLeft: act.times, tookTime: false });
        continue;
      } else {
        this.goOn(false);
      }
      if (this.turnsIdly()) return [];
    }
    return [];
  }

  /** Shows how far an unfinished movement has come. */
  write(): void {
    if (!this.move || this.move.spent === 0 || this.tween.stopped) return;
    const { act, spent, write } = this.move;
    write(act.ease(spent / act.seconds));
  }

  private next(): Act | undefined {
    const walk = this.walks.at(-1);
    return walk?.acts[walk.index];
  }

  /** Steps past the act that is done, out of finished repeats or back to their start. */
  private goOn(tookTime: boolean): void {
    let walk = this.walks.at(-1)!;
    walk.index += 1;
    walk.tookTime ||= tookTime;
    while (walk.index >= walk.acts.length && this.walks.length > 1) {
      walk.timesLeft -= 1;
      if (walk.timesLeft > 0) {
        walk.index = 0;
        return;
      }
      this.walks.pop();
      const outer = this.walks.at(-1)!;
      outer.index += 1;
      outer.tookTime ||= walk.tookTime;
      walk = outer;
    }
  }

  /** An endless repeat that takes no time makes one pass a step. */
  private turnsIdly(): boolean {
    const walk = this.walks.at(-1)!;
    return walk.timesLeft === Infinity && walk.index === 0 && !walk.tookTime && this.walks.length > 1;
  }

  private split(lines: readonly (readonly Act[])[]): Track[] {
    if (lines.length === 0) {
      this.goOn(false);
      return [this];
    }
    const tracks = lines.map((acts) => new Track(this.tween, acts, this.target, this.isHeld, this));
    for (const track of tracks) track.time = this.time;
    this.waitingFor = tracks.length;
    this.tween.tracks.push(...tracks);
    return tracks;
  }

  private finish(): Track[] {
    this.tween.tracks.splice(this.tween.tracks.indexOf(this), 1);
    return this.above ? this.above.join(this.time) : [];
  }

  /** The line that ends last leaves the least time over. */
  private join(timeLeft: number): Track[] {
    this.time = Math.min(this.time, timeLeft);
    this.waitingFor -= 1;
    if (this.waitingFor > 0) return [];
    this.goOn(true);
    return [this];
  }
}
