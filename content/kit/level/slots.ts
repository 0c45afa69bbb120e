import { Sprite, type Size } from '#engine';
import { draw, place } from '../../art/picture';
import type { Picture } from '../assets';
import { node, type ComponentSource } from '../node';
import { snapshot } from '../snapshot';
import type { Thing } from './things';

/** On a panel with pictures to choose from; from middle to middle of two. */
export const CARD = { width: 222, height: 222 };
export const cardsApart = 236;

const SIDE = 100;

/** As large as it can be in a square of that side. */
export function fitted({ width, height }: Size, side: number): Size {
  const scale = side / Math.max(width, height);
  return { width: width * scale, height: height * scale };
}

/** A picture in the middle of a square, as the slots of bars show it. */
export function squared(picture: Picture): Picture {
  if (picture.width === picture.height) return { ...picture, width: SIDE, height: SIDE };
  const { width, height } = fitted(picture, SIDE);
  return draw(SIDE, SIDE, place(picture, (SIDE - width) / 2, (SIDE - height) / 2, { width, height }));
}

/** What a thing shows, for a slot that stands for it; of people the head. */
export function pictureOf({ place, parts, figure }: Thing): Picture {
  const sprite = parts.flat(9).find(isSprite);
  if (sprite) return sprite.fields.frame as Picture;
  const { width = SIDE, height = SIDE } = place;
  const side = figure ? Math.min(height, width * 1.1) : height;
  const whole = node('', { y: (side - height) / 2, width, height }, ...parts);
  return snapshot(node('', { width: side, height: side }, whole), SIDE, SIDE);
}

const isSprite = (part: unknown): part is ComponentSource => (part as ComponentSource | undefined)?.type === Sprite;
