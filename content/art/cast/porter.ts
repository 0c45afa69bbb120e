/*
 * Draws a boy in two outfits, seen from the front and from behind, and the baby and cloths that he
 * carries. His arms are left out of the body and made as pictures of their own, so that they can
 * go before or behind whatever he holds. The back view is put together around the chin, with body
 * measures scaled to suit the head. Things that depend on the outfit are functions of it, the rest
 * are pictures made once at loading.
 */
import { icon } from '../icons';
import { draw, place, type Picture } from '../picture';
import { darker } from '../palette';
import { disc, down, line, move, oval, path, type Shape } from '../shapes';
import { ages } from '../figure/head';
import { aroundJoint, scaled } from '../figure/worn';
import { garment, headOf, onHead } from '../wardrobe';

/** A boy who carries his little brother about, in what he wears every day and in red. */
const boy = { look: 'boy', age: 'adult' } as const;
const plain = { ...boy, wear: 'hoodie', colour: '#5f8fc4' } as const;
const red = { ...boy, wear: 'padded', colour: '#e23a44' } as const;
/**
 * The keys are what callers pass as suit; both garment and sleeve colour come from the entry.
 */
const suits = { 普: plain, 红: red } as const;
type Suit = keyof typeof suits;

const ARM = /^(arm|forearm|hand)/;
/**
 * Puts the side behind the shared pattern: Left gives ^(arm|forearm|hand)Left$, which takes all
 * three parts of one arm and nothing of the other.
 */
const side = (suit: Suit, which: 'Left' | 'Right') => garment(suits[suit], new RegExp(`${ARM.source}${which}$`));

/**
 * Lists everything but the arm parts, so a hanging arm does not show beside phoneArm.
 */
export const body = (suit: Suit): Picture => garment(suits[suit], /^(torso|collar|seat|thigh|shin|foot|skirt)/);
/** Nobody in it. */
export const jacket = draw(190, 160, place(garment(red, /^(torso|collar|arm|forearm)/), -105, -92));
export const farArm = (suit: Suit): Picture => side(suit, 'Left');
export const nearArm = (suit: Suit): Picture => side(suit, 'Right');

/** Around the hips: from the shoulder to the ear, with a telephone. */
export const phoneArm = (suit: Suit): Picture =>
  aroundJoint(line('M44 -88L88 -62L100 -128', darker(suits[suit].colour, 0.09), 28), disc(102, -138, 17, '#ffd2b3'), place(icon('mobile-phone'), 72, -196, { width: 58 }));

/**
 * Cloth and fold only. The hem is kept apart because bundle puts the baby's head between the two:
 * over the cloth, but under the hem.
 */
const wrap = (colour: string) => [path('M-76 -52C-88 40 -40 70 2 70C52 70 92 36 78 -52z', down(colour, darker(colour, 0.2))), line('M-70 -10Q4 36 76 -12', darker(colour, 0.25), 7)];
const hem = line('M-74 -50Q2 -4 78 -50', '#ffd45c', 11);

/** A baby to the neck in a cloth, around the hips. */
export const bundle = (colour: string): Picture => aroundJoint(wrap(colour), place(headOf({ look: 'baby', hair: 'bald' }), -110, -172, { width: 220 }), hem);
/**
 * The same cloth without a baby. The move brings it from around 0 0 into a picture that counts
 * from its corner.
 */
export const quilt = draw(180, 140, move(90, 60, wrap('#e23a44'), hem));
/**
 * Set at the sides of the cloth in bundle, around the same joint, so both need the same place.
 */
export const bothHands = aroundJoint(disc(-62, 14, 16, '#ffd2b3'), disc(64, 14, 16, '#ffd2b3'));

// From behind he hides his face; drawn around the chin.
const inHead = ages.child.body / ages.child.head;
/**
 * Turns body measures into head measures, so that trunk and arms match in size when drawn around
 * the chin.
 */
const behind = (...shapes: Shape[]) => scaled(0, 0, inHead, shapes);

export const bodyFromBehind = (suit: Suit): Picture => {
  const { colour } = suits[suit];
  // Body, back and crossed straps are scaled together; the hair after them is already in head
  // measures and covers the neck.
  return onHead(
    behind(`<g transform="translate(-200 -98)">${place(body(suit), 0, 0)}</g>`, path('M-42 10H42L48 110H-48z', colour), line('M-40 14L36 104M40 14L-36 104', darker(colour, 0.3), 12)),
    oval(0, -74, 90, 82, '#3b2f35'),
    path('M-70 -36Q0 18 70 -36Q60 10 0 12Q-60 10 -70 -36z', '#3b2f35'),
  );
};
/**
 * to is the side, 1 for right and -1 for left, and mirrors shoulder, elbow and hand.
 */
export const armFromBehind = (suit: Suit, to: 1 | -1): Picture =>
  onHead(behind(line(`M${to * 46} 26L${to * 84} 66L${to * 76} 110`, darker(suits[suit].colour, 0.09), 28), disc(to * 76, 122, 16, '#ffd2b3')));

// What floats in his pot

export const leaves = draw(190, 50, [20, 56, 96, 134, 164].map((x, i) => oval(x, 14 + (i % 2) * 16, 12, 5, i % 2 ? '#4f8a45' : '#6fae54')));
/**
 * Odd ones lie 10 lower and are darker, so the row looks as if it floats.
 */
export const eggs = draw(190, 60, [34, 78, 122, 160].map((x, i) => oval(x, 24 + (i % 2) * 10, 19, 15, i % 2 ? '#c98d5a' : '#dba877')));
export const shade = draw(240, 40, oval(120, 20, 110, 14, '#2f244033'));

