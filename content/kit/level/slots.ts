import { draw, place } from '../../art/picture';
import type { Picture } from '../assets';
import type { Thing } from './things';

const SIDE = 100;

/** A picture in the middle of a square, as the slots of bars show it. */
export function squared(picture: Picture): Picture {
  const scale = SIDE / Math.max(picture.width, picture.height);
  const [width, height] = [picture.width * scale, picture.height * scale];
  return draw(SIDE, SIDE, place(picture, (SIDE - width) / 2, (SIDE - height) / 2, { width, height }));
}

/** What a thing shows, for a slot that stands for it. */
export function pictureOf({ parts }: Thing): Picture | undefined {
  const all = (parts.flat(9) as readonly unknown[]).filter((part) => typeof part === 'object' && part !== null);
  const sprite = all.find((part) => 'fields' in (part as object) && 'frame' in (part as { fields: object }).fields);
  return (sprite as { fields: { frame: Picture } } | undefined)?.fields.frame;
}
