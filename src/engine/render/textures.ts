import { ImageSource, Rectangle, Texture, type TextureSource } from 'pixi.js';
import type { Sheet } from '../assets/Sheet';
import type { SpriteFrame } from '../assets/SpriteFrame';
import { Painting } from './Painting';

// Pixi drops the graphics memory of what is not drawn for a while and fills it again when it is. So a picture of a
// released bundle can still be shown, and goes when nobody holds it any more.
const sources = new WeakMap<Sheet, TextureSource>();
const textures = new WeakMap<SpriteFrame, Texture>();
const greyTextures = new WeakMap<SpriteFrame, Texture>();

/** Measures like the picture, in design units. */
export function textureOf(frame: SpriteFrame): Texture {
  return textures.get(frame) ?? keep(textures, frame, inSheet(frame));
}

export function greyTextureOf(frame: SpriteFrame): Texture {
  return greyTextures.get(frame) ?? keep(greyTextures, frame, inGrey(textureOf(frame)));
}

function keep<K extends object, V>(all: WeakMap<K, V>, key: K, value: V): V {
  all.set(key, value);
  return value;
}

function inSheet({ sheet, region, trim, width, height }: SpriteFrame): Texture {
  return new Texture({
    source: sources.get(sheet) ?? keep(sources, sheet, new ImageSource({ resource: sheet.image! })),
    frame: new Rectangle(region.x, region.y, region.width, region.height),
    orig: new Rectangle(0, 0, width, height),
    trim: new Rectangle(trim.x, trim.y, trim.width, trim.height),
  });
}

function inGrey(texture: Texture): Texture {
  const { width, height } = texture.frame;
  const painting = new Painting();
  const { pen } = painting;
  painting.clear(width, height);
  painting.copy(texture);
  pen.globalCompositeOperation = 'saturation';
  pen.fillStyle = 'grey';
  pen.fillRect(0, 0, width, height);
  // The grey has filled the picture's holes too.
  pen.globalCompositeOperation = 'destination-in';
  painting.copy(texture);
  return painting.show(texture.orig, texture.trim);
}
