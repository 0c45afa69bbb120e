/*
 * Runs a figure's skeleton through the engine's own rig and writes the resulting pose as SVG. The
 * constructor makes a frame without pixels for each part and remembers which drawing belongs to
 * it; at poses the rig, then swaps each frame for its drawing. One rig serves all calls, so they
 * share its state.
 */
import { Sheet, SkeletonData, SpriteFrame } from '#engine';
import { Rig } from '../../../src/engine/animation/Rig';
import { place, type Picture } from '../picture';
import type { Figure } from './Doll';

/** Draws a figure at any moment of its animations, posed as the game poses it. */
export class Poser {
  private readonly pictures = new Map<SpriteFrame, Picture>();
  private readonly data: SkeletonData;
  private readonly rig: Rig;

  constructor({ skeleton, parts }: Figure) {
    const frames = new Map<string, SpriteFrame>();
    for (const [path, part] of Object.entries(parts)) {
      const size = [part.width, part.height] as const;
      // Only the size counts here; the frame object itself is the key that leads back to the
      // drawing.
      const frame = new SpriteFrame(path, new Sheet(null, 0, 0), { region: [0, 0, 0, 0], size: [...size] });
      frames.set(path, frame);
      this.pictures.set(frame, part);
    }
    this.data = new SkeletonData('figure', skeleton, frames);
    this.rig = new Rig(this.data, () => undefined);
  }

  /**
   * An unknown animation lasts 0 seconds.
   */
  secondsOf(animation: string): number {
    return this.data.animations.get(animation)?.seconds ?? 0;
  }

  /** As SVG around the figure's origin; without an animation as it was drawn. */
  at(animation = '', time = 0): string {
    const playing = this.data.animations.get(animation);
    if (playing) this.rig.begin(playing);
    this.rig.showAt(time);
    return this.rig.pictures
      .map(({ frame, a, b, c, d, x, y, alpha }) => {
        const { width, height } = frame;
        const shown = place(this.pictures.get(frame)!, -width / 2, -height / 2, { width, height });
        // The rig's y points up and SVG's down, hence the turned signs of b, c and y: a part 10
        // above the origin is placed at -10.
        return `<g transform="matrix(${a} ${-c} ${-b} ${d} ${x} ${-y})" opacity="${alpha}">${shown}</g>`;
      })
      .join('');
  }
}
