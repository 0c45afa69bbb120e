/*
 * Dresses three figures on a red carpet, each a set of loose parts that can be shown in turn:
 * bodies, jackets, heads, hair, faces and arms. Body parts share the hips as their zero point and
 * head parts the chin, so the parts of one figure fit without further shifting. The first set
 * turns on a face looking aside and hair that is flat or high, the second on eyes with one lens or
 * two, the third on arms with or without a coat.
 */
import { both } from '../figure/face';
import { icon } from '../icons';
import { draw, place, type Picture } from '../picture';
import { disc, line, move, oval, path, type Shape } from '../shapes';
import { blankHead, clothes, expression, garment, hairBehind, hairdo, hat, headOf, onFace, onHead } from '../wardrobe';

/** Three stars who must look as if it were summer. All pictures of a body lie around its hips, those of a head around its chin. */

const onBody = (...shapes: Shape[]): Picture => draw(400, 420, move(200, 210, shapes));

// She on the left, who has turned away from the wind.
const left = { look: 'beauty', hair: 'bald' } as const;
/**
 * 26 further left than rest. With the features moved and the skull left where it is, the head
 * seems to turn away.
 */
const sideways = (face: Picture) => place(face, -186, -220);
const rest = (head: Picture) => place(head, -160, -220);
/**
 * The piled hair goes over the bun, and the tie comes last to cover the lower edge. It reaches up
 * to -218, just within the 220 that rest allows above the chin.
 */
const tower = (tie: string) => [
  rest(hairdo('bun')),
  path('M-66 -130C-86 -196 -44 -218 0 -218C44 -218 86 -196 66 -130z', '#3b2a35'),
  line('M-36 -184q12 -18 34 -20', '#6a5060', 8),
  line('M-62 -142Q0 -174 62 -142', tie, 10),
];
/** What one takes her hair by: the hair around it will do. */
export const lock = draw(190, 130, line('M95 66q-6 -30 -30 -40M95 66q0 -34 0 -54M95 66q6 -30 30 -40', '#3b2a35', 9), disc(95, 12, 7, '#ffd12f'));
/**
 * Heads are bald because hair and scarf are parts of their own. flatSide, flatInJacket and
 * flatInGown are the same drawing under three names, as are highSide and highInGown, so each can
 * be shown with its own view.
 */
export const leftStar = {
  gown: clothes({ look: 'beauty', colour: '#d9304f' }),
  jacket: garment({ look: 'auntie', build: 'slim', wear: 'padded' }, /^(torso|collar|arm|forearm|hand)/),
  side: onHead(rest(blankHead(left)), sideways(expression({ ...left, mood: 'sad' }))),
  front: headOf({ ...left, mood: 'happy' }),
  sideScarf: hat('scarf', '#3cb54a'),
  frontScarf: hat('scarf', '#3cb54a'),
  flatSide: hairdo('slick'),
  flatInJacket: hairdo('slick'),
  flatInGown: hairdo('slick'),
  highSide: onHead(tower('#ffc83d')),
  highInGown: onHead(tower('#ffc83d')),
  lips: onFace(oval(0, 40, 17, 9, '#e0103f')),
};

// She on the right, who has lost a contact lens.
const right = { look: 'beauty', hair: 'wavy', hairColour: 'chestnut' } as const;
/**
 * The pupil grows with the lens, the glint does not: size 10 has a pupil of 4.5 and a glint of 3.
 */
const lens = (x: number, y: number, size: number) => [disc(x, y, size, '#2f9bf4'), disc(x, y, size * 0.45, '#1c2f5a'), disc(x - 3, y - 4, 3, '#ffffff')];
/**
 * isOdd leaves out the lens at -33, so the eye below shows there in its own colour. The lenses are
 * drawn over the finished expression and have to meet its eyes, 68 above the chin.
 */
const face = (mood: 'angry' | 'scared' | 'calm', isOdd: boolean, more: Shape = null) => {
  // Angry eyes get a smaller lens, 8 instead of 10, set 5 lower. The cast is needed because the
  // compiler takes the pairs for lists of any length.
  const [y, size] = { angry: [5, 8], scared: [0, 10], calm: [0, 10] }[mood] as [number, number];
  return onHead(rest(expression({ ...right, mood })), move(0, -68, [lens(33, y, size), !isOdd && lens(-33, y, size), more]));
};
/**
 * Measured from the height of the eyes, as it goes into face as more and is moved up with the
 * lenses.
 */
const tears = both((side) => path(`M${side * 44} 14q12 24 0 34q-14 -10 0 -34z`, '#6cc4ff'));
/**
 * Skull and front hair make the head, while the hair behind is a separate picture so that the body
 * can come between. The faces go on top and differ only in mood, lens and tears.
 */
export const rightStar = {
  gown: clothes({ look: 'beauty', colour: '#3a6fe0' }),
  head: onHead(rest(blankHead({ ...right, hair: 'bald' })), rest(hairdo(right.hair, right.hairColour))),
  longHair: hairBehind(right.hair, right.hairColour),
  angry: face('angry', false),
  angryOdd: face('angry', true),
  crying: face('scared', false, tears),
  cryingOdd: face('scared', true, tears),
  calm: face('calm', false),
  calmOdd: face('calm', true),
  mirror: icon('mirror'),
};

// He between them.
const suit = { look: 'groom', wear: 'tuxedo' } as const;
/**
 * Colour of the sleeve that goes with the greatcoat.
 */
const COAT = '#5f7a4a';
/** Around a waist beside him. */
const arm = (side: 1 | -1, sleeve: string, thick: number) =>
  onBody(
    line(`M${side * 42} -88Q${side * 96} -74 ${side * 132} -22`, sleeve, thick),
    disc(side * 140, -10, 15, '#ffd7c2'),
  );
/**
 * Without arms, since they either hang or lie around a waist, and both at once would give him too
 * many.
 */
export const middleStar = {
  body: garment(suit, /^(foot|shin|thigh|seat|torso|collar)/),
  head: headOf({ ...suit, mood: 'happy' }),
  // Takes upper arm, forearm and hand of the side asked for, so each arm can be swapped alone.
  hanging: (side: 'Left' | 'Right') => garment(suit, new RegExp(`^(arm|forearm|hand)${side}`)),
  coat: onBody(
    path('M-56 -100Q-100 -60 -104 66Q-60 86 0 82Q60 86 104 66Q100 -60 56 -100z', '#4f683c'),
    place(garment({ look: 'man', wear: 'greatcoat' }, /^(torso|collar|skirt)/), -200, -210),
  ),
  inSuit: (side: 1 | -1) => arm(side, '#d9d8f5', 28),
  // 10 thicker than the suit's sleeve, for the heavier cloth.
  inCoat: (side: 1 | -1) => arm(side, COAT, 38),
};

/**
 * Blue and pupil have the colours used in lens, so it is plainly the one she lost.
 */
export const contactLens = draw(60, 60, disc(30, 30, 22, '#9bd4ffcc'), disc(30, 30, 13, '#2f9bf4'), disc(30, 30, 6, '#1c2f5a'), disc(22, 20, 5, '#ffffff'));
export const pile = draw(240, 110, path('M6 104Q10 50 60 50Q84 6 128 24Q176 10 190 58Q236 62 234 104z', '#ffffff'), path('M30 104Q60 70 112 84Q168 60 214 104z', '#dcebfa'));
/**
 * The block is about two thirds opaque, so a figure behind it stays visible; the shine and the
 * cracks lie on top.
 */
export const ice = draw(
  220,
  470,
  path('M24 40Q60 0 110 10Q176 0 196 50L212 440Q160 470 110 462Q50 472 8 440z', '#bfeaffaa'),
  path('M36 60Q54 30 80 30L58 420Q40 424 28 410z', '#ffffff88'),
  line('M150 60L166 130M170 180L178 250M46 440l6 22M100 452l4 16M170 446l6 20', '#ffffffcc', 8),
);
