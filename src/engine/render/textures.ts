import { ImageSource, Rectangle, Texture, type TextureSource } from 'pixi.js';
import type { Sheet } from '../assets/Sheet';
import type { SpriteFrame } from '../assets/SpriteFrame';

// Pixi lets go of the graphics memory of what is not drawn for a while, and fetches it again when it is.
const sources = new WeakMap<Sheet, TextureSource>();
const textures = new WeakMap<SpriteFrame, Texture>();

function sourceOf(sheet: Sheet): TextureSource {
  let source = sources.get(sheet);
  if (!source) {
    source = new ImageSource({ resource: sheet.image!, alphaMode: 'premultiplied-alpha' });
    sources.set(sheet, source);
  }
  return source;
}

/** Measures like the picture, in design units. */
export function textureOf(frame: SpriteFrame): Texture {
  let texture = textures.get(frame);
  if (!texture) {
    const { region, trim, width, height, sheet } = frame;
    texture = new Texture({
      source: sourceOf(sheet),
      frame: new Rectangle(region.x, region.y, region.width, region.height),
      orig: new Rectangle(0, 0, width, height),
      trim: new Rectangle(trim.x, trim.y, trim.width, trim.height),
    });
    textures.set(frame, texture);
  }
  return texture;
}
