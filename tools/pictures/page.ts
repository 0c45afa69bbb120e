import * as engine from '#engine';
import type { RoadStep } from '../../content/kit/level/road';
import { WebPage } from '../../src/engine/platform/page/WebPage';
import { Stage } from '../../src/engine/render/Stage';
import { SteppingPlayer } from '../../content/play/SteppingPlayer';

const page = new WebPage(document.getElementById('game')!);
const stage = new Stage();

/** Nothing is drawn but what a picture is taken of. */
class Photographer extends SteppingPlayer {
  /** Lets the game go on until the picture offers that step or is over, and tells whether much may have changed meanwhile. */
  async awaits(step: RoadStep, end: string): Promise<boolean> {
    const before = engine.clock.now();
    await this.nextOf([step], end);
    return engine.clock.now() - before > 500;
  }

  draw(): void {
    stage.draw();
  }
}

// A page's own timers would let each step wait for some milliseconds.
const { port1, port2 } = new MessageChannel();
const waiting: (() => void)[] = [];
port1.onmessage = () => waiting.shift()!();
Object.assign(globalThis, {
  setImmediate(run: () => void) {
    waiting.push(run);
    port2.postMessage(null);
  },
});

engine.files.source = page.files;
await stage.open(page.canvas);
const player = new Photographer(engine);
await player.boot();
Object.assign(globalThis, { player });
