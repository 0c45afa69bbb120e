import { shade } from './palette';
import { oval, paints, type Shape } from './shapes';

/** A drawing: an SVG document and its size in design units. */
export interface Picture {
  svg: string;
  width: number;
  height: number;
  /** Pixels per design unit, for what the player looks at closely; else its bundle's. */
  sharpness?: number;
}

/** A picture of that size with these shapes on it, the first one at the back. */
export function draw(width: number, height: number, ...shapes: Shape[]): Picture {
  const body = shapes.flat(9).filter(Boolean).join('');
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}">${paints(body)}${body}</svg>`;
  return { svg, width, height };
}

/** The same picture at another width. */
export const resized = (picture: Picture, width = picture.width): Picture => ({
  ...picture,
  width,
  height: (width * picture.height) / picture.width,
});

/** Flat shadow on whatever lies below. */
export const SHADOW = `${shade}2b`;

/** A thing on the floor: its shadow lies in the lowest 8 of its height. */
export const standing = (width: number, height: number, ...shapes: Shape[]): Picture =>
  draw(width, height, oval(width / 2, height - 8, width / 2 - 3, 8, SHADOW), ...shapes);

interface Spot {
  /** With a width or a height alone the picture keeps its shape. */
  width?: number;
  height?: number;
  flip?: boolean;
  /** Degrees clockwise around its middle. */
  angle?: number;
  opacity?: number;
}

/** A picture as a shape in another one, its top left corner at that point. */
export function place(
  picture: Picture,
  x: number,
  y: number,
  { width, height, flip, angle, opacity }: Spot = {},
): string {
  const w = width ?? (height ? (height * picture.width) / picture.height : picture.width);
  const h = height ?? (w * picture.height) / picture.width;
  const at = `x="${x}" y="${y}" width="${w}" height="${h}" preserveAspectRatio="none"`;
  const shape = picture.svg.replace('<svg', `<svg ${at}`);
  const turns = [angle && `rotate(${angle} ${x + w / 2} ${y + h / 2})`, flip && `translate(${2 * x + w}) scale(-1 1)`];
  const transform = turns.filter(Boolean).join(' ');
  if (!transform && opacity === undefined) return shape;
  return `<g transform="${transform}" opacity="${opacity ?? 1}">${shape}</g>`;
}

/** A picture standing at that point: the middle of its lower edge. */
export function stand(picture: Picture, x: number, floor: number, spot: Spot = {}): string {
  const w = spot.width ?? (spot.height ? (spot.height * picture.width) / picture.height : picture.width);
  const h = spot.height ?? (w * picture.height) / picture.width;
  return place(picture, x - w / 2, floor - h, { ...spot, width: w, height: h });
}

type Layer = Picture | (Spot & { picture: Picture; /** From the top left corner. */ x?: number; y?: number });

/** Lays pictures over each other, the first one at the back; it gives its size unless told otherwise. */
export function compose(layers: readonly Layer[], size?: { width: number; height: number }): Picture {
  const placed = layers.map((layer) => ('picture' in layer ? layer : { picture: layer }));
  const { width, height } = size ?? placed[0]!.picture;
  return draw(
    width,
    height,
    placed.map(({ picture, x = 0, y = 0, ...spot }) => place(picture, x, y, spot)),
  );
}
