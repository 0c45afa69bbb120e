/*
 * Draws the parts of a costumed monkey figure as separate pictures, from coat, arms and gloves to
 * faces and heads, with a bank of clouds and a staff as props. Body parts go through aroundJoint,
 * so their coordinates count from a joint at 0 0 with y growing downwards, while the props use
 * draw with a width and height of their own. Shapes listed later lie over earlier ones, and much
 * of the layering rests on that order. The colours are shared, so that fur, face and gloves stay
 * in tune between pictures.
 */
import { ARM, builds, FOREARM, limb, trunk } from '../figure/body';
import { beards, both, eyes, heart, mouths, nose } from '../figure/face';
import { hatOf } from '../figure/hats';
import { skullOf } from '../figure/skulls';
import { aroundJoint, scaled } from '../figure/worn';
import { darker, lighter, mix } from '../palette';
import { draw, type Picture } from '../picture';
import { box, disc, inside, line, oval, path, turn } from '../shapes';

// What the Monkey King wears and what is under it, piece by piece, each drawn around the joint that it hangs on.

const FUR = '#8a5440';
/**
 * Shared by the laughing face, the old one's beard and the bare fingertips, so a change here moves
 * all three.
 */
const PLATE = mix(FUR, '#ffd3b5', 0.8);
const GOLD = '#ffc21f';
const RED = '#e0352f';
const INK_BLUE = '#2456c8';

export const coat = (): Picture => {
  // Used twice below: once as the outline that the pattern is kept inside, once as the cloth
  // itself. The bars and the belt run out to 60 and 70 on either side and rely on being cut off at
  // its edge.
  const cut = trunk({ ...builds.normal, shoulder: 54, waist: 53 }, GOLD);
  // The red collar stands outside the cut, because it reaches up to -112 and out over the
  // shoulders and must not be trimmed with the pattern.
  return aroundJoint(
    inside(
      cut,
      cut,
      [-92, -72, -52, -32].map((y) => line(`M-60 ${y}H60`, darker(GOLD, 0.14), 5)),
      disc(0, -56, 19, RED),
      disc(0, -56, 10, '#ffe79a'),
      box(-70, -10, 140, 17, 0, RED),
    ),
    path('M-46 -112Q0 -84 46 -112L52 -94Q0 -64 -52 -94z', RED),
  );
};

/**
 * The cuff begins 4 above the end of the limb and is 11 high, so it hides the limb's end.
 * raisedArm repeats the same two shapes; change them together or the sleeve will jump when the arm
 * goes up.
 */
export const sleeve = (): Picture => aroundJoint(limb(ARM, 19, darker(GOLD, 0.08)), box(-20, ARM - 4, 40, 11, 5, RED));

export const crown = (): Picture => aroundJoint(hatOf('phoenix').front(GOLD));

export const fringe = (): Picture =>
  aroundJoint(
    path(
      'M-82 -88C-100 -150 -50 -178 0 -176C50 -178 100 -150 82 -88L62 -112L48 -84L30 -116L10 -80L-10 -116L-30 -82L-46 -114L-62 -86z',
      '#ffb02e',
    ),
    line('M-50 -140q16 -20 40 -22', '#ffe08a', 7),
  );

/**
 * The hem reaches 74 to each side. The stripes in tigerSkirt start at 80 and 84, beyond it, so
 * that they run right up to the edge once they are cut.
 */
const tigerCut = 'M-56 -16H56C64 14 72 40 74 62Q0 80 -74 62C-72 40 -64 14 -56 -16z';
export const tigerSkirt = (): Picture => {
  const cut = path(tigerCut, '#ff9a2f');
  return aroundJoint(
    inside(
      cut,
      cut,
      both((side) => [
        path(`M${side * 80} 2L${side * 30} 10L${side * 80} 20z`, '#4a3035'),
        path(`M${side * 84} 32L${side * 34} 38L${side * 84} 48z`, '#4a3035'),
      ]),
      path('M-10 80L0 34L10 80z', '#4a3035'),
      box(-80, -18, 160, 14, 0, RED),
    ),
  );
};

const briefs = (fill: string) => path('M-52 -16H52L56 28Q34 32 22 54H-22Q-34 32 -56 28z', fill);
const chick = [
  disc(0, 28, 17, '#ffc21f'),
  both((side) => disc(side * 7, 24, 3.4, '#402a32')),
  path('M-6 30H6L0 39z', '#ff7a2f'),
  line('M0 12q-2 -6 4 -8', '#ffc21f', 5),
];
/**
 * The chick comes last, or the white cloth would cover it.
 */
export const chickBriefs = (): Picture => aroundJoint(briefs('#ffffff'), line('M-49 -14H49', '#7fc4ff', 8), chick);
export const plainBriefs = (): Picture =>
  aroundJoint(
    briefs('#5a6fa8'),
    line('M-49 -14H49', '#34406f', 8),
    line('M-30 0V18M-10 0V36M10 0V36M30 0V18', '#7f93c8', 5),
  );

/** On the chest: a peach, of course. */
export const chestTattoo = (): Picture =>
  aroundJoint(
    heart(0, -52, 24, INK_BLUE),
    path('M0 -94q18 -14 28 2q-16 10 -28 -2z', INK_BLUE),
    line('M-34 -20Q0 -8 34 -20', INK_BLUE, 7),
  );
export const armTattoo = (): Picture => aroundJoint(line('M-13 14l9 9l9 -9l9 9M-13 30l9 9l9 -9l9 9', INK_BLUE, 6));

/** Stretched up past the head, from the shoulder to the glove. */
export const raisedArm = (): Picture =>
  aroundJoint(
    turn(130, 0, 0, limb(RAISED, 16, FUR), limb(ARM, 19, darker(GOLD, 0.08)), box(-20, ARM - 4, 40, 11, 5, RED)),
  );
/**
 * Longer than the two arm parts together. raisedArm reads it only when called and may stand above,
 * but gloveAt is worked out while the module loads and has to stay below.
 */
const RAISED = ARM + FOREARM + 12;
/** Where the glove is, from the shoulder, y up. */
export const gloveAt = { x: -0.77 * RAISED, y: 0.64 * RAISED };

/**
 * Middles of the fingers, left to right, each drawn 12 wide. The thumb is a separate turned box.
 */
const FINGERS = [-17, -6, 6, 17];
/**
 * The fingers go first so that the palm, from -20 down, covers their lower ends. With i % 3 the
 * outer two (0 and 3) begin at -44 and the middle two (1 and 2) at -50.
 */
const glove = (tips: string) =>
  aroundJoint(
    FINGERS.map((x, i) => box(x - 6, -44 - (i % 3 ? 6 : 0), 12, 42, 6, tips)),
    turn(42, -20, 4, box(-36, -6, 24, 13, 6, tips)),
    box(-25, -20, 50, 42, 15, RED),
    box(-23, 18, 46, 13, 6, '#ffffff'),
  );
export const fullGlove = () => glove(RED);
/**
 * Only fingers and thumb change colour, the palm stays red: a glove with its tips cut off.
 */
export const openGlove = () => glove(lighter(PLATE, 0.1));

/**
 * The last two digits of the colour make the cheeks about half transparent, so whatever face lies
 * below shines through.
 */
export const calmFace = (): Picture => aroundJoint(both((side) => oval(side * 48, 26, 11, 7, '#ff7f8a88')));
/**
 * Brings its own plate, eyes, nose and mouth, and the plate has to come first because it is
 * opaque. The tears are mirrored by multiplying each sideways number by side.
 */
export const laughingFace = (): Picture =>
  aroundJoint(
    oval(0, 10, 64, 50, PLATE),
    eyes.squeezed(),
    nose(PLATE),
    scaled(0, 34, 1.05, mouths.laugh()),
    both((side) =>
      path(`M${side * 58} -2q${side * 16} 18 ${side * 4} 26q${side * -14} -4 ${side * -4} -26z`, '#6cc4ff'),
    ),
  );

export const oldFace = (): Picture =>
  aroundJoint(
    beards.full('#ffffff', PLATE),
    both((side) =>
      path(`M${side * 14} -22q${side * 22} -22 ${side * 52} 2q${side * -26} -8 ${side * -52} -2z`, '#ffffff'),
    ),
    line('M-26 -54q26 -8 52 0M-20 -66q20 -6 40 0', '#a8694f', 5),
  );

export const head = (): Picture => aroundJoint(skullOf('monkey').skull(FUR));
/**
 * The same skull as head in another colour, so the two can be swapped without moving anything. The
 * lighter oval is the face on top of it.
 */
export const poisonedHead = (): Picture =>
  aroundJoint(skullOf('monkey').skull('#8447d6'), oval(0, -62, 65, 54, '#a86cf0'));

/** Clouds to stand on; not quite white, or no speech bubble would stand out from them. */
export const cloudBank = (width = 750): Picture => {
  // One hump every 62, and one more to close the right end: 750 / 62 rounds to 12, so 13 humps,
  // the last at 744. Heights repeat after three and radii after two, so the pattern only comes
  // round again after six.
  const humps = Array.from(
    { length: Math.round(width / 62) + 1 },
    (_, i) => [i * 62, 44 + (i % 3) * 7, 40 + (i % 2) * 9] as const,
  );
  // All the blue discs first, 12 lower, then all the light ones. Drawn hump by hump, the shade of
  // one would lie on the light of its neighbour. The bar closes the gaps between the humps.
  return draw(
    width,
    110,
    humps.map(([x, y, radius]) => disc(x, y + 12, radius, '#a9c8ee')),
    humps.map(([x, y, radius]) => disc(x, y, radius, '#e6f1ff')),
    box(0, 48, width, 40, 20, '#e6f1ff'),
  );
};

/**
 * The shaft runs from 6 to 324, and the gold ends, drawn after it, cover both of its tips.
 */
export const staff = (): Picture =>
  draw(
    60,
    330,
    box(18, 6, 24, 318, 10, RED),
    box(12, 0, 36, 62, 12, GOLD),
    box(12, 268, 36, 62, 12, GOLD),
    box(22, 70, 6, 190, 3, '#ff8a7a'),
  );
