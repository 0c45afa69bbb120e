import * as engine from '#engine';
import { Player } from '../../content/play/Player';

/** Plays in a page that runs by itself: waits while the game goes on. */
export class PagePlayer extends Player {
  constructor() {
    super(engine);
  }

  tick(seconds = 0): Promise<void> {
    return new Promise((resolve) => engine.clock.after(seconds * 1000, resolve));
  }
}
