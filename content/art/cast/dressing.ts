import type { FigureRecord } from '../figure';
import { draw, place, type Picture } from '../picture';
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
