/*
 * Turns a sign's name into a small SVG picture. The table maps each name to a function that gets
 * the ink and the hole colour and returns markup; sign() looks it up, draws it on the 64 grid and
 * reports the size asked for. Later shapes cover earlier ones, so the order within an entry
 * matters: ink first, then holes, then any ink that lies in a hole. The table uses helpers
 * declared below it, which works because its functions run only when a sign is drawn.
 */
import { draw, place, type Picture } from './picture';
import { box, disc, faint, line, move, path, turn } from './shapes';

/** Each is drawn on 64 by 64 in one colour; holes are cut in the colour of what lies below. */
const shapes = {
  pause: (ink: string) => [box(14, 11, 13, 42, 5, ink), box(37, 11, 13, 42, 5, ink)],
  // The line of 7 adds 3.5 on each side, so the triangle reaches from 16.5 to 53.5 across, not
  // from 20 to 50.
  play: (ink: string) => rounded('M20 13 L50 32 L20 51 Z', ink, 7),
  next: (ink: string) => line('M24 12 L44 32 L24 52', ink, 11),
  previous: (ink: string) => line('M40 12 L20 32 L40 52', ink, 11),
  back: (ink: string) => [line('M28 12 L12 27 L28 42', ink, 9), line('M14 27 H38 a12.5 12.5 0 0 1 0 25 H26', ink, 9)],
  close: (ink: string) => line('M16 16 L48 48 M48 16 L16 48', ink, 11),
  check: (ink: string) => line('M12 34 L26 48 L52 18', ink, 11),
  plus: (ink: string) => line('M32 12 V52 M12 32 H52', ink, 11),
  // The doorway, from 26 to 38 across, is part of the outline and not painted over, so this sign
  // needs no hole colour.
  home: (ink: string) => [
    rounded('M32 10 L55 30 H9 Z', ink, 6),
    path('M14 28 H50 V48 a6 6 0 0 1 -6 6 H38 V42 a6 6 0 0 0 -12 0 V54 H20 a6 6 0 0 1 -6 -6 Z', ink),
  ],
  retry: (ink: string) => [line('M47 20 A19 19 0 1 0 51 37', ink, 9), rounded('M53 9 V27 H36 Z', ink, 4)],
  skip: (ink: string) => [rounded('M14 16 L42 32 L14 48 Z', ink, 8), box(45, 12, 10, 40, 4, ink)],
  share: (ink: string) => [rounded('M37 9 L58 27 L37 45 Z', ink, 5), line('M41 27 C24 27 13 35 10 52', ink, 11)],
  hint: (ink: string, hole: string) => [
    path('M32 6 a19 19 0 0 1 12 34 c-2.5 2 -3 4 -3 6 H23 c0 -2 -.5 -4 -3 -6 A19 19 0 0 1 32 6 Z', ink),
    box(23, 48.5, 18, 5, 2.5, ink),
    box(26, 55, 12, 5, 2.5, ink),
    line('M22 26 a10.5 10.5 0 0 1 7 -9', hole, 4.5),
  ],
  // Four bars through the centre, 45 degrees apart, give eight teeth. The disc covers where they
  // cross, and the hole must come last.
  settings: (ink: string, hole: string) => [
    [0, 45, 90, 135].map((angle) => turn(angle, 32, 32, box(25.5, 6, 13, 52, 5, ink))),
    disc(32, 32, 19, ink),
    disc(32, 32, 8.5, hole),
  ],
  // The arc ends 0.1 beside its start, because SVG draws nothing for an arc whose two ends are the
  // same point; Z closes the rest.
  search: (ink: string) => [line('M27 11 a15.5 15.5 0 1 0 .1 0 Z', ink, 8), line('M40 40 L53 53', ink, 10)],
  sound: (ink: string) => [speaker(ink), line('M42 23 q6 9 0 18 M50 15 q12 17 0 34', ink, 6)],
  music: (ink: string) => [
    path('M22 15 q0 -4 4 -5 L48 6 q5 -1 5 4 V20 L30 25 Z', ink),
    box(22, 14, 8, 34, 4, ink),
    box(45, 10, 8, 32, 4, ink),
    turn(-15, 21, 48, `<ellipse cx="21" cy="48" rx="10" ry="8" fill="${ink}"/>`),
    turn(-15, 44, 43, `<ellipse cx="44" cy="43" rx="10" ry="8" fill="${ink}"/>`),
  ],
  // Body, screen and button share one turn so that they tilt together; the waves stay upright.
  vibration: (ink: string, hole: string) => [
    turn(12, 32, 32, box(20, 8, 24, 48, 7, ink), box(24.5, 15, 15, 27, 2, hole), disc(32, 49, 2.8, hole)),
    line('M10 22 q-5 8 0 16 M54 26 q5 8 0 16', ink, 5),
  ],
  subtitles: (ink: string, hole: string) => [
    box(7, 12, 50, 40, 9, ink),
    line('M16 41 H31 M40 41 H48 M16 30 H22 M31 30 H48', hole, 5.5),
  ],
  voice: (ink: string) => [box(23, 6, 18, 32, 9, ink), line('M14 28 a18 18 0 0 0 36 0 M32 46 V56 M22 57 H42', ink, 6)],
  calendar: (ink: string, hole: string) => [
    box(9, 13, 46, 42, 9, ink),
    line('M21 9 V17 M43 9 V17', ink, 8),
    box(15, 25, 34, 24, 4, hole),
    line('M24 37 L30 43 L41 31', ink, 5.5),
  ],
  desktop: (ink: string, hole: string) => [
    box(15, 6, 34, 52, 8, ink),
    box(20, 13, 24, 33, 3, hole),
    disc(32, 52, 2.5, hole),
    line('M32 19 V35 M25 29 L32 36 L39 29', ink, 5.5),
  ],
  // The centre lies at 34 because a five-pointed star reaches less far down than up: its tips run
  // from 10 to about 53.4, which is nearly even around 32.
  star: (ink: string) => rounded(star(32, 34, 24, 12), ink, 5),
  // Each upper arc spans 24 across and 7 down, a distance of 25, so a radius of 12.5 makes it
  // exactly a half circle.
  heart: (ink: string) =>
    path('M32 55 C18 45 8 36 8 24 A12.5 12.5 0 0 1 32 17 A12.5 12.5 0 0 1 56 24 C56 36 46 45 32 55 Z', ink),
  // The disc in the hole colour clears a space in the clock's edge, so that the plus drawn on it
  // stands apart.
  addTime: (ink: string, hole: string) => [
    disc(28, 35, 21, ink),
    box(23, 6, 10, 9, 3, ink),
    line('M28 24 V35 L36 40', hole, 5.5),
    disc(49, 17, 14, hole),
    line('M49 8 V26 M40 17 H58', ink, 7),
  ],
  addSteps: (ink: string, hole: string) => [
    move(0, 6, sole(ink, 17, 30)),
    move(0, -2, sole(ink, 37, 38)),
    disc(50, 15, 13, hole),
    line('M50 6 V24 M41 15 H59', ink, 7),
  ],
  video: (ink: string, hole: string) => [box(5, 13, 54, 38, 10, ink), rounded('M27 24 L41 32 L27 40 Z', hole, 4)],
  // The legs of the shackle end at 30, behind the body that begins at 28, so their round ends
  // don't show.
  lock: (ink: string, hole: string) => [
    line('M20 30 V21 a12 12 0 0 1 24 0 V30', ink, 8),
    box(11, 28, 42, 30, 8, ink),
    disc(32, 41, 4.5, hole),
    box(29.8, 41, 4.4, 10, 2, hole),
  ],
  gift: (ink: string, hole: string) => [
    line('M32 20 C20 20 16 8 24 8 C30 8 32 14 32 20 C32 14 34 8 40 8 C48 8 44 20 32 20', ink, 5.5),
    box(7, 20, 50, 13, 4, ink),
    path('M11 36 H53 V50 a7 7 0 0 1 -7 7 H18 a7 7 0 0 1 -7 -7 Z', ink),
    faint(1, box(28.5, 20, 7, 37, 0, hole)),
  ],
  // The bars start at different heights but all end at 56: 34 + 22, 14 + 42 and 26 + 30.
  rank: (ink: string) => [box(8, 34, 14, 22, 4, ink), box(25, 14, 14, 42, 4, ink), box(42, 26, 14, 30, 4, ink)],
  film: (ink: string, hole: string) => [
    box(7, 10, 50, 44, 8, ink),
    [17, 28, 39].map((y) => [box(12, y, 6, 7, 2, hole), box(46, y, 6, 7, 2, hole)]),
    rounded('M27 24 L40 32 L27 40 Z', hole, 3),
  ],
  trash: (ink: string, hole: string) => [
    line('M12 17 H52 M26 17 V11 H38 V17', ink, 7),
    path('M15 24 H49 L46 51 a7 7 0 0 1 -7 6 H25 a7 7 0 0 1 -7 -6 Z', ink),
    line('M27 33 V48 M37 33 V48', hole, 5),
  ],
  flag: (ink: string) => [line('M15 9 V56', ink, 8), path('M19 11 C30 4 38 18 53 11 V36 C38 43 30 29 19 36 Z', ink)],
  list: (ink: string) => [[16, 32, 48].map((y) => [disc(13, y, 5, ink), line(`M26 ${y} H52`, ink, 8)])],
} as const;

export type SignName = keyof typeof shapes;
/**
 * The cast holds because the table has no keys but those written in it. They come in written
 * order, and the samples are made from this list.
 */
export const signNames = Object.keys(shapes) as SignName[];

interface SignLook {
  size?: number;
  colour?: string;
  /** What lies below: it shows through the holes. */
  on?: string;
}

/** A plain sign for buttons. */
export function sign(name: SignName, { size = 64, colour = '#ffffff', on = '#43c94b' }: SignLook = {}): Picture {
  // Only the markup is kept: at size 110 it is the same 64 drawing, with 110 given as width and
  // height.
  const { svg } = draw(64, 64, shapes[name](colour, on));
  return { svg, width: size, height: size };
}

/** Round corners for any closed path: it is also drawn around by a line. */
export function rounded(d: string, fill: string, width: number): string {
  // The line lies half outside the outline, so the shape grows by width / 2 all round. With a
  // half-transparent fill the inner half of the line would show as a darker rim.
  return `<path d="${d}" fill="${fill}" stroke="${fill}" stroke-width="${width}" stroke-linejoin="round"/>`;
}

/** The outline of a star with its first tip at the top. */
export function star(x: number, y: number, outer: number, inner: number, tips = 5): string {
  const points = Array.from({ length: tips * 2 }, (_, i) => {
    // Half the angle between two tips: 36 degrees for five.
    const angle = (i * Math.PI) / tips;
    const radius = i % 2 ? inner : outer;
    // Sine for x and minus cosine for y start at the top and go clockwise, as y grows downwards.
    // For star(32, 34, 24, 12) the first points are 32.00 10.00 and 39.05 24.29.
    return `${(x + radius * Math.sin(angle)).toFixed(2)} ${(y - radius * Math.cos(angle)).toFixed(2)}`;
  });
  return `M${points.join('L')}Z`;
}

const speaker = (ink: string) => [box(6, 23, 16, 18, 5, ink), rounded('M14 29 L32 14 V50 L14 35 Z', ink, 5)];

/**
 * x and y are the centre of the front part; the heel lies 18 below, which leaves a gap of 1.5
 * between them.
 */
const sole = (ink: string, x: number, y: number) => [
  `<ellipse cx="${x}" cy="${y}" rx="8" ry="11.5" fill="${ink}"/>`,
  `<ellipse cx="${x}" cy="${y + 18}" rx="6" ry="5" fill="${ink}"/>`,
];

/** On a white disc, to be told from the like behind it. */
export const badge = (picture: Picture): Picture => draw(116, 116, disc(58, 58, 56, '#ffffff'), place(picture, 18, 17, { width: 80 }));
