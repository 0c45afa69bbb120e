import * as engine from '#engine';
import type { RoadStep } from '../../content/kit/level/road';
import { WebPage } from '../../src/engine/platform/page/WebPage';
import { Stage } from '../../src/engine/render/Stage';
import { boot } from '../../src/script/boot';
import { loadLevelScript } from '../../src/script/levelScripts';
import { Player } from '../../content/play/Player';

const page = new WebPage(document.getElementById('game')!);
const stage = new Stage();

/** Time goes on only while it plays, as fast as it can, and nothing is drawn but what a picture is taken of. */
class Photographer extends Player {
  private steps = 0;

  async tick(seconds = 0): Promise<void> {
    for (let left = Math.max(1, Math.round(seconds * 60)); left > 0; left--) {
      this.steps += 1;
      await engine.allArrived();
      await engine.loop.step();
    }
  }

  /** Lets the game go on until the picture offers that step or is over, and tells whether much may have changed meanwhile. */
  async awaits(step: RoadStep, end: string): Promise<boolean> {
    const before = this.steps;
    await this.nextOf([step], end);
    return this.steps - before > 30;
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
let isUp = false;
void boot(loadLevelScript).finally(() => (isUp = true));
while (!isUp) await player.tick();
Object.assign(globalThis, { player });
