import { Resvg } from '@resvg/resvg-js';
import type { Picture } from '../../kit/assets';
import { paints, type Shape } from '../shapes';

/** A picture on a joint. Shapes are drawn around the joint, x to the right and y down. */
export interface Part extends Picture {
  /** The picture's middle, from the joint, y up. */
  x: number;
  y: number;
}

// The field in which a part may lie around its joint.
const LEFT = 400;
const UP = 500;
const SIDE = 900;

const drawn = new Map<string, Part>();

/** Cuts the picture to what is drawn on it. */
export function part(...shapes: Shape[]): Part {
  const body = shapes.flat(9).filter(Boolean).join('');
  const known = drawn.get(body);
  if (known) return known;
  const content = `${paints(body)}${body}`;
  const svg = (x: number, y: number, width: number, height: number) =>
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="${x} ${y} ${width} ${height}">${content}</svg>`;
  const box = new Resvg(svg(-LEFT, -UP, SIDE, SIDE), { font: { loadSystemFonts: false } }).innerBBox();
  if (!box) throw new Error(`Nothing is drawn by ${body}`);
  const [x, y, width, height] = [box.x - LEFT - 1, box.y - UP - 1, box.width + 2, box.height + 2];
  const made = { svg: svg(x, y, width, height), width, height, x: x + width / 2, y: -(y + height / 2) };
  drawn.set(body, made);
  return made;
}
