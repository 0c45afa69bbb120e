import { Resvg } from '@resvg/resvg-js';
import type { Picture } from '../picture';
import { icon, type IconName } from '../icons';
import { paints, type Shape } from '../shapes';

/** A picture on a joint. Shapes are drawn around the joint, x to the right and y down. */
export interface Part extends Picture {
  /** The picture's middle, from the joint, y up. */
  x: number;
  y: number;
  rotation?: number;
}

interface Box {
  x: number;
  y: number;
  width: number;
  height: number;
}

const drawn = new Map<string, Part>();

/** Cuts the picture to what is drawn on it. */
export function part(...shapes: Shape[]): Part {
  const body = shapes.flat(9).filter(Boolean).join('');
  const known = drawn.get(body);
  if (known) return known;
  const content = `${paints(body)}${body}`;
  const { x, y, width, height } = boxOf(content);
  const made = {
    svg: document(content, { x, y, width, height }),
    width,
    height,
    x: x + width / 2,
    y: -(y + height / 2),
  };
  drawn.set(body, made);
  return made;
}

const document = (content: string, { x, y, width, height }: Box) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="${x} ${y} ${width} ${height}">${content}</svg>`;

const FONTS = { font: { loadSystemFonts: false } };

function boxOf(content: string): Box {
  const whole = new Resvg(document(content, { x: 0, y: 0, width: 100, height: 100 }), FONTS).getBBox();
  if (!whole) throw new Error(`Nothing is drawn by ${content}`);
  const box = rounded(whole.x, whole.y, whole.x + whole.width, whole.y + whole.height);
  return content.includes('clip-path') ? seenOf(content, box) : box;
}

const rounded = (left: number, top: number, right: number, bottom: number): Box => {
  const [x, y] = [Math.floor(left) - 1, Math.floor(top) - 1];
  return { x, y, width: Math.ceil(right) + 1 - x, height: Math.ceil(bottom) + 1 - y };
};

/** What is cut away counts for the box of the shapes, so look at the pixels. */
function seenOf(content: string, box: Box): Box {
  const { pixels, width, height } = new Resvg(document(content, box), FONTS).render();
  let [left, top, right, bottom] = [width, height, 0, 0];
  for (let at = 3; at < pixels.length; at += 4) {
    if (!pixels[at]) continue;
    const x = ((at - 3) / 4) % width;
    const y = Math.floor((at - 3) / 4 / width);
    left = Math.min(left, x);
    right = Math.max(right, x + 1);
    top = Math.min(top, y);
    bottom = y + 1;
  }
  return rounded(box.x + left, box.y + top, box.x + right, box.y + bottom);
}

export const pictureOf = (drawing: IconName | Picture): Picture =>
  typeof drawing === 'string' ? icon(drawing) : drawing;

/** Any picture as a part, its middle at that point. */
export function hung(picture: Picture, { width = picture.width, turn = 0, x = 0, y = 0 }): Part {
  const height = (width * picture.height) / picture.width;
  return { svg: picture.svg, width, height, x, y, rotation: turn };
}
