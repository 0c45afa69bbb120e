import type { FigureRecord } from '../figure';
import { icon } from '../icons';
import { draw, place, type Picture } from '../picture';
import { disc, line, path } from '../shapes';
import { clothes, garment } from '../wardrobe';

/** For levels in which a woman is dressed piece by piece: her joints are hidden, and these lie on each other. */

/** Before she has anything on: her hair is a piece, too. */
export const undressed = { look: 'woman', hair: 'bald', wear: 'vest', shoes: 'bare' } as const;

/** A slot below her head; it wears the first picture unless told otherwise. */
export const worn = <const B extends string>(on: B, pictures: Readonly<Record<string, Picture>>) => ({ on, pictures, under: 'head' });
export const underwear = worn('hips', { 内衣: clothes(undressed) });

const only = (parts: RegExp) => (who: FigureRecord) => garment({ look: 'woman', ...who }, parts);
export const topOf = only(/^(torso|collar|cape|arm|forearm|hand)/);
export const coatOf = only(/^(torso|collar|cape|arm|forearm|hand|skirt)/);
export const skirtOf = only(/^skirt/);
export const legsOf = only(/^(thigh|shin|seat)/);
export const shoesOf = only(/^foot/);

/** The part of a picture that something fills, as it is offered. */
export const cut = (picture: Picture, x: number, y: number, width: number, height: number): Picture => draw(width, height, place(picture, -x, -y));

/** Off her legs, so that nobody takes them for legs; warm ones are lined with wool. */
export const tights = (colour: string, edge: string, isWarm = false): Picture => {
  const wool = (y: number, xs: readonly number[]) => [[11, edge], [8, '#ffffff']].map(([r, fill]) => xs.map((x) => disc(x, y, Number(r), String(fill))));
  return draw(
    110,
    150,
    path('M14 8H96L92 142H64L56 50L46 142H18z', colour),
    isWarm ? [wool(12, [14, 28, 42, 55, 68, 82, 96]), wool(138, [20, 32, 44, 66, 78, 90])] : line('M14 12H96', edge, 9),
    isWarm && place(icon('fire'), 58, 74, { width: 50 }),
  );
};

/** A pair, as it stands on the floor. */
export const pairOf = (shoe: FigureRecord): Picture => {
  const one = garment({ look: 'woman', ...shoe }, /^footLeft/);
  return draw(500, 440, place(one, 0, 0), place(one, 62, 14));
};
