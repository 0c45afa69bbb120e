import { draw, type Picture } from '../picture';
import { move, type Shape } from '../shapes';

/** Shapes around a joint of a figure, for the pictures of a slot: all of them then lie where they belong. */
export const aroundJoint = (...shapes: Shape[]): Picture => draw(320, 480, move(160, 240, shapes));

export const scaled = (x: number, y: number, scale: number, ...shapes: Shape[]): string =>
  `<g transform="translate(${x} ${y}) scale(${scale})">${shapes.flat(9).filter(Boolean).join('')}</g>`;
