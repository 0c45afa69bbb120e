import type { Platform } from '../platform/Platform';
import { loop } from '../time/loop';
import { STEP_SECONDS } from '../time/steps';

/** After a slow frame the game catches up by this many steps at most; the rest of the time is lost. */
const MOST_STEPS = 4;
/** Screens are never quite as regular as the steps: a frame that comes a little early still gets its step. */
const EARLY = 0.25;

/** Runs the game's steps at the screen's pace and draws once a frame. A hidden game has no frames. */
export class Heartbeat {
  private last = 0;
  /** Steps that time has brought, in part too. */
  private owed = 0;
  /** Steps that this frame still runs. */
  private left = 0;

  constructor(
    private readonly platform: Pick<Platform, 'nextFrame'>,
    draw: () => void,
  ) {
    // Only the last of several steps is seen.
    loop.draw = () => {
      if (this.left === 1) draw();
    };
  }

  start(): void {
    this.platform.nextFrame((time) => {
      this.last = time;
      this.beat(time);
    });
  }

  private beat(time: number): void {
    this.platform.nextFrame((next) => this.beat(next));
    // Some platforms have no other clock than that of the day, which may be set back.
    const passed = Math.max(0, time - this.last) / 1000;
    this.owed = Math.min(this.owed + passed / STEP_SECONDS, MOST_STEPS);
    this.last = time;
    // A step waits for continuations, and the next begins when it is over.
    if (this.left > 0) return;
    this.left = Math.floor(this.owed + EARLY);
    this.owed -= this.left;
    void this.run();
  }

  private async run(): Promise<void> {
    for (; this.left > 0; this.left--) await loop.step();
  }
}
