import { DOMAdapter, ImageSource, Rectangle, Texture } from 'pixi.js';

/** A texture that is painted here rather than loaded, as often as its picture changes. */
export class Painting {
  readonly pen = DOMAdapter.get().createCanvas().getContext('2d') as CanvasRenderingContext2D;
  readonly texture = new Texture({
    source: new ImageSource({ resource: this.pen.canvas }),
    orig: new Rectangle(),
    trim: new Rectangle(),
    dynamic: true,
  });

  /** Wipes it clean, with a new size in pixels. */
  clear(width: number, height: number): void {
    const { canvas } = this.pen;
    canvas.width = Math.max(1, Math.ceil(width));
    canvas.height = Math.max(1, Math.ceil(height));
  }

  /** Shows what has been painted as the part `trim` of a picture that measures `orig`. */
  show(orig: Rectangle, trim = orig): Texture {
    this.texture.orig.copyFrom(orig);
    this.texture.trim!.copyFrom(trim);
    this.texture.source.update();
    this.texture.update();
    return this.texture;
  }

  /** Paints a texture's pixels from the corner on. */
  copy({ source, frame }: Texture): void {
    const { x, y, width, height } = frame;
    this.pen.drawImage(source.resource as CanvasImageSource, x, y, width, height, 0, 0, width, height);
  }
}
