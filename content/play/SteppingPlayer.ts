import { Player } from './Player';

/** Milliseconds since the epoch: noon of a Tuesday where the game is played. */
const NOON = Date.UTC(2026, 2, 3, 4);

/** Plays a game that stands still unless it plays, and then goes as fast as it can. */
export class SteppingPlayer extends Player {
  private time = NOON;

  /** Starts the game. Its wall clock runs with it from now on. */
  async boot(now = NOON): Promise<void> {
    this.setClock(now);
    // What a test has put up by now is there when these load.
    const { boot } = await import('../../src/script/boot');
    const { loadLevelScript } = await import('../../src/script/levelScripts');
    let isUp = false;
    const booted = boot(loadLevelScript).finally(() => (isUp = true));
    while (!isUp) await this.tick();
    await booted;
  }

  protected setClock(now = NOON): void {
    this.time = now;
    this.engine.clock.now = () => Math.round(this.time);
  }

  async tick(seconds = 0): Promise<void> {
    for (let left = Math.max(1, Math.round(seconds * 60)); left > 0; left--) {
      await this.engine.allArrived();
      this.time += 1000 / 60;
      await this.engine.loop.step();
    }
  }
}
