/*
 * Cuts a texture down to what a fill shows, keeping the whole picture's size so that the rest
 * stays in place. Straight fills only move the frame of a texture that shares the source's pixels,
 * while radial ones repaint the pixels through a wedge. Either result is reused by the next cut of
 * its sort.
 */
import { Rectangle, Texture } from 'pixi.js';
import { clamp } from '../math';
import type { Fill } from '../widgets/Sprite';
import { Painting } from './Painting';

/** The part of a picture that a fill leaves to be seen. It is changed in place, since bars grow all the time. */
export class PartTexture {
  private strip: Texture | null = null;
  private pie: Painting | null = null;

  cut(whole: Texture, fill: Fill): Texture {
    return fill.kind === 'radial' ? this.cutPie(whole, fill) : this.cutStrip(whole, fill);
  }

  private cutStrip({ source, frame, orig, trim = orig }: Texture, { kind, start, range }: Fill): Texture {
    // A negative range runs backwards: start 0.8 with range -0.3 shows 0.5 to 0.8.
    const from = clamp(Math.min(start, start + range), 0, 1);
    const to = clamp(Math.max(start, start + range), 0, 1);
    const strip = (this.strip ??= emptyTexture());
    const seen = strip.trim!;
    seen.copyFrom(orig);
    if (kind === 'horizontal') {
      seen.x = from * orig.width;
      seen.width = (to - from) * orig.width;
    } else {
      // Vertical fills count from the bottom, but y points down: 0 to 0.25 of a height of 100
      // starts at y 75.
      seen.y = (1 - to) * orig.height;
      seen.height = (to - from) * orig.height;
    }
    // The trimmed margins have no pixels, so the strip must be cut to the trim before the frame is
    // derived from it.
    seen.fit(trim);
    const density = frame.width / trim.width;
    strip.frame.x = frame.x + (seen.x - trim.x) * density;
    strip.frame.y = frame.y + (seen.y - trim.y) * density;
    strip.frame.width = seen.width * density;
    strip.frame.height = seen.height * density;
    strip.orig.copyFrom(orig);
    if (strip.source !== source) strip.source = source;
    strip.update();
    return strip;
  }

  /** Start and range are parts of a full turn, counter-clockwise from the right. */
  private cutPie(whole: Texture, { start, range }: Fill): Texture {
    const { frame, orig, trim = orig } = whole;
    const pie = (this.pie ??= new Painting());
    const { pen } = pie;
    pie.clear(frame.width, frame.height);
    const density = frame.width / trim.width;
    // The middle of the untrimmed picture, in pixels from the trimmed corner.
    const x = (orig.width / 2 - trim.x) * density;
    const y = (orig.height / 2 - trim.y) * density;
    // Canvas angles grow clockwise, hence the minus: a start of 0.25 points straight up.
    const turn = -2 * Math.PI;
    pen.beginPath();
    pen.moveTo(x, y);
    pen.arc(x, y, frame.width + frame.height, start * turn, (start + clamp(range, -1, 1)) * turn, range > 0);
    // The clip holds until the next clear resizes the canvas.
    pen.clip();
    pie.copy(whole);
    return pie.show(orig, trim);
  }
}

function emptyTexture(): Texture {
  const [frame, orig, trim] = [new Rectangle(), new Rectangle(), new Rectangle()];
  return new Texture({ frame, orig, trim, dynamic: true });
}
