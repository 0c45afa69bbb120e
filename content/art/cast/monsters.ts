/*
 * Draws disguises, giveaways and odd features for monsters, and a few props beside them. Here
 * onFace is only another name for aroundJoint and at for scaled, so the face pieces are plain
 * coordinates around the point between the eyes. Pieces made with draw, such as tails, hooves, the
 * cupboard and the spray, count from their own top left corner instead. The furry faces share one
 * routine for a ragged outline and one for the muzzle, which keeps them alike from one state to
 * the next.
 */
import { darker, lighter } from '../palette';
import { draw, place, type Picture } from '../picture';
import { aroundJoint as onFace, scaled as at } from '../figure/worn';
import { box, disc, line, oval, path } from '../shapes';
import { both, glasses, INK, mouths } from '../figure/face';
import { icon } from '../icons';

/** A round thing with a shaggy edge. */
function shaggy(x: number, y: number, radiusX: number, radiusY: number, fill: string, tufts = 20): string {
  // Two points for each tuft, a tip and a dip, spread over the whole circle: 20 tufts give 40
  // points, 9 degrees apart. tufts must be a whole number, so that the last dip meets the first
  // tip when the path closes.
  const points = Array.from({ length: tufts * 2 }, (_, i) => {
    // Sine for x and minus cosine for y start the round at the top and run clockwise.
    const angle = (Math.PI * i) / tufts;
    // Tips stand 6 percent outside the given radius and dips 14 percent inside, so the thing is a
    // little bigger than its radii say.
    const reach = i % 2 ? 0.86 : 1.06;
    // For furryFace the first point is 0.0 -103.6, from -4 - 94 * 1.06.
    return `${(x + Math.sin(angle) * radiusX * reach).toFixed(1)} ${(y - Math.cos(angle) * radiusY * reach).toFixed(1)}`;
  });
  return path(`M${points.join('L')}z`, fill);
}

// What gives monsters away, and what hides it, drawn around the point between the eyes.

const FUR = '#8a5433';
/**
 * The nose comes last, over the two cheeks and the chin, which overlap to make one patch of skin.
 */
const muzzle = (skin: string) => [
  both((side) => oval(side * 31, 0, 31, 28, skin)),
  oval(0, 38, 38, 26, skin),
  oval(0, 17, 13, 9, INK),
];

/**
 * The muzzle must follow the fur, which would otherwise hide it.
 */
export const furryFace = () => onFace(shaggy(0, -4, 100, 94, FUR), muzzle('#f3c59c'));

/**
 * Foam follows the round of the head: the lower row rises from about 51 near the middle to 25 at x
 * -80, the upper row sinks from -66 to -45 at its ends. The muzzle comes last and stays free of
 * foam.
 */
export const foamyFace = () =>
  onFace(
    shaggy(0, -4, 100, 94, FUR),
    [-80, -52, -24, 4, 32, 60, 84].map((x, i) => disc(x, 52 - Math.abs(x) * 0.34, 27 + (i % 3) * 4, '#ffffff')),
    [-70, -36, 0, 36, 70].map((x) => disc(x, -66 + Math.abs(x) * 0.3, 25, '#ffffff')),
    [-62, -14, 40].map((x) => disc(x, 44, 11, '#dcefff')),
    muzzle('#f3c59c'),
  );

/** Shaved without foam: tufts are left, and cuts. */
export const patchyFace = () =>
  onFace(
    [
      [-66, 30],
      [-44, 54],
      [58, 36],
      [30, 60],
      [-60, -50],
      [52, -58],
    ].map(([x, y]) => shaggy(x!, y!, 19, 15, FUR, 7)),
    line('M-74 4l16 8M66 8l-15 9M8 62l14 -5', '#e0455a', 5),
  );

export const shavedFace = () =>
  onFace(
    both((side) => oval(side * 52, 28, 15, 10, '#ff8f9a88')),
    line('M58 -34v20M48 -24h20', '#ffffff', 5),
  );

/**
 * Five rows of four dots around x. Every second row is moved 5 to the right, and the -2 keeps the
 * whole pattern near the middle. x has to be the middle of the eye that the dots lie on.
 */
const facets = (x: number) =>
  [-24, -12, 0, 12, 24].flatMap((dy, row) =>
    [-20, -7, 7, 20].map((dx) => disc(x + dx + (row % 2) * 5 - 2, dy, 4.2, '#ff9aa8')),
  );

/** Of a fly: feelers, and eyes of a thousand parts. */
export const flyEyes = () =>
  onFace(
    both((side) => [
      line(`M${side * 18} -70Q${side * 22} -128 ${side * 54} -146`, '#4b6b3a', 8),
      disc(side * 56, -148, 13, '#7bc45a'),
    ]),
    both((side) => [oval(side * 41, 0, 39, 45, '#8d1834'), oval(side * 41, -2, 35, 41, '#d62f4f'), facets(side * 41)]),
  );

const WIG = '#7a4a9a';
/**
 * The path is an arch, open at the bottom, that leaves the face free; the discs give it its curls.
 * The exclamation marks are for the compiler, which sees only lists of numbers here: each entry
 * needs all three, x, y and radius.
 */
export const wig = () =>
  onFace(
    path(
      'M-98 62C-128 20 -120 -50 -84 -66C-40 -52 40 -52 84 -66C120 -50 128 20 98 62C80 44 86 -20 74 -40C40 -52 -40 -52 -74 -40C-86 -20 -80 44 -98 62z',
      WIG,
    ),
    [
      [0, -120, 66],
      [-58, -94, 50],
      [58, -94, 50],
      [-92, -50, 34],
      [92, -50, 34],
      [-34, -150, 40],
      [34, -150, 40],
    ].map(([x, y, radius]) => disc(x!, y!, radius!, WIG)),
    line('M-60 -120q10 -30 34 -40M16 -168q26 2 36 18M-92 -62q2 -14 14 -22', lighter(WIG, 0.25), 7),
  );

/**
 * From back to front: strap, case, screen, shine. Each one is smaller in height than the case and
 * would vanish if it came before it.
 */
export const headset = () =>
  onFace(
    box(-100, -16, 200, 26, 10, '#5b5570'),
    box(-88, -46, 176, 96, 30, '#2f2a45'),
    box(-76, -38, 152, 78, 24, '#4f9df0'),
    path('M-66 -28h52l-34 58h-18q-8 0 -8 -10v-34q0 -14 8 -14z', '#9ccbff'),
  );

export const smallShades = () => onFace(at(0, 0, 0.55, glasses.sun()));

export const thirdEye = () =>
  onFace(
    path('M-30 -54Q0 -88 30 -54Q0 -26 -30 -54z', '#ffffff'),
    disc(2, -55, 13, '#35b06a'),
    disc(2, -55, 6.5, INK),
    disc(-2, -60, 3, '#ffffff'),
    line('M-30 -54Q0 -88 30 -54M-16 -74l-6 -9M0 -79v-10M16 -74l6 -9', INK, 4),
  );

export const sweatband = () =>
  onFace(
    path('M-86 -44Q0 -34 86 -44V-80Q0 -70 -86 -80z', '#f8394b'),
    path('M-86 -56Q0 -46 86 -56V-68Q0 -58 -86 -68z', '#ffffff'),
  );

/** A second mouth, on the cheek. */
export const cheekMouth = () => onFace(at(52, 30, 0.62, mouths.laugh()));
export const plaster = () => onFace(place(icon('adhesive-bandage'), 18, -6, { width: 68 }));

/**
 * Five strips, 24 apart except for the wide step from -30 to 24, which leaves the middle of the
 * face open. Even strips drop 8 to the right and odd ones to the left, so neighbours cross: the
 * first two leave 7 bare at the left edge and overlap by 9 at the right.
 */
export const mummyFace = () =>
  onFace(
    [-78, -54, -30, 24, 48].map((y, i) =>
      path(
        `M-88 ${y + (i % 2) * 8}Q0 ${y + 16} 88 ${y + 8 - (i % 2) * 8}v25Q0 ${y + 42} -88 ${y + 25 + (i % 2) * 8}z`,
        i % 2 ? '#fffaf0' : '#efe4d0',
      ),
    ),
    line('M-84 44q-26 18 -18 52', '#efe4d0', 15),
  );

/**
 * The tongue starts at 44, inside the mouth that is placed at 40, and is drawn after it so that it
 * hangs out over the lip.
 */
export const longTongue = () =>
  onFace(
    at(0, 40, 1, mouths.talk()),
    path('M-15 44h30q2 70 10 96q4 26 -19 26t-24 -26q4 -50 3 -96z', '#ff7d92'),
    line('M2 50q0 60 5 92', '#e0566f', 4),
  );

export const lolly = () =>
  onFace(line('M0 46L44 74', '#ffffff', 7), disc(-2, 44, 15, '#ff5fa0'), disc(-6, 39, 5, '#ffc0dc'));

/** His head is screwed on. */
export const neckScrews = () =>
  onFace(
    both((side) => [box(side * 62 - 14, 60, 28, 12, 4, '#8f8aa0'), box(side * 80 - 7, 53, 14, 26, 5, '#b9b2c4')]),
    line('M-44 74q44 12 88 0M-30 70v14M-10 74v14M10 74v14M30 70v14', '#5a3a4a', 4),
  );

/**
 * The same band twice, the darker one mostly 4 lower, so that its lower rim shows as thickness.
 */
export const neckBrace = (): Picture =>
  draw(
    210,
    84,
    path('M10 12Q105 40 200 12L204 62Q105 96 6 62z', darker('#fff1d6', 0.12)),
    path('M10 8Q105 36 200 8L203 52Q105 86 7 52z', '#fff1d6'),
    line('M30 36Q105 58 180 36', '#8fb7e8', 7),
  );

/**
 * The tail ends at 84 100 and the tuft reaches up to about 88, so the tuft hides the end of the
 * line. shaggyTuft stands below but is only looked up when this is called.
 */
export const cowTail = (): Picture => draw(130, 170, line('M10 20Q96 10 84 100', '#d9a577', 14), shaggyTuft(82, 122));
const shaggyTuft = (x: number, y: number) => shaggy(x, y, 21, 32, '#5a3a2a', 9);

/**
 * Each hoof starts at 48, above the leg's end at 54, and covers it. The small step of 12 up and
 * down in its lower edge is the cleft.
 */
export const hooves = (): Picture =>
  draw(
    130,
    90,
    [34, 96].map((x) => [
      box(x - 19, 0, 38, 54, 9, '#f6ead8'),
      path(`M${x - 22} 48h44l6 36h-25l-3 -12l-3 12h-25z`, '#4a3540'),
    ]),
  );

/**
 * The white tip repeats the first curve of the outline, from 112 8 to 126 116, number for number.
 * Change one without the other and orange will show at the edge, or white will stick out.
 */
export const foxTail = (): Picture =>
  draw(
    170,
    190,
    path('M14 176C30 90 40 16 112 8C166 6 168 86 126 116C92 140 60 140 14 176z', '#ff8a2f'),
    path('M112 8C166 6 168 86 126 116C146 74 142 40 96 12q8 -4 16 -4z', '#fff4e0'),
  );

/** A wall cupboard for small things, open. */
export const shelf = (): Picture =>
  draw(
    230,
    250,
    box(0, 0, 230, 250, 18, '#c98653'),
    box(14, 14, 202, 222, 10, '#8f5a3a'),
    box(14, 128, 202, 14, 0, '#e2a876'),
    box(14, 222, 202, 14, 0, '#e2a876'),
  );

/**
 * Outer and inner box have the measures of shelf, 230 by 250, so that the door covers the open
 * cupboard exactly when laid over it.
 */
export const mirrorDoor = (): Picture =>
  draw(
    230,
    250,
    box(0, 0, 230, 250, 18, '#fff1dc'),
    box(14, 14, 202, 222, 12, '#9fd6f5'),
    path('M40 236L130 14H176L86 236z', '#d9f2ff'),
    box(186, 92, 16, 66, 8, '#e8971e'),
    line('M92 112l22 13l-22 13M124 112l22 13l-22 13', '#ffffff', 9),
  );

export const spray = (): Picture => {
  // Middle and radius of each puff. With these numbers the cloud keeps 15 or more away from every
  // edge of the picture; a bigger puff needs a bigger canvas.
  const puffs = [
    [120, 180, 100],
    [240, 130, 110],
    [360, 190, 105],
    [180, 300, 120],
    [320, 310, 125],
    [240, 420, 100],
  ] as const;
  // First all the dark discs, then all the light ones, so that no puff's dark covers the light of
  // another. The light one, moved up and left by about 21, stays within its own dark disc as long
  // as the radius is above 76.
  return draw(
    480,
    540,
    puffs.map(([x, y, radius]) => disc(x, y, radius, '#a9d94f')),
    puffs.map(([x, y, radius]) => disc(x - 14, y - 16, radius * 0.72, '#c9ec7c')),
  );
};
