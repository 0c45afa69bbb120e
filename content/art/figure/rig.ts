import type { IconName } from '../icons';
import type { Picture } from '../picture';
import { Doll, type Actions } from './Doll';
import { Motion, type FadeKey, type PointsKey, type ShowKey, type TurnKey } from './Motion';
import { hung, pictureOf } from './part';

type Drawing = IconName | Picture;

/** A piece of a thing: a bone and a slot of that name. */
export interface Piece<P extends string> {
  picture?: Drawing;
  /** Several that take turns. */
  pictures?: Readonly<Record<string, Drawing>>;
  /** The picture at the start: the first one, another one, or none with `false`. */
  shown?: string | false;
  width?: number;
  /** The piece that it hangs on and moves with. */
  on?: P;
  /** Its joint, from that of the piece below or from the floor, y up. */
  x?: number;
  y?: number;
  /** Where on the picture the joint is, in shares from the top left: a door turns around `[0, 0.5]`. */
  joint?: readonly [x: number, y: number];
  turn?: number;
}

interface Track {
  turn?: readonly TurnKey[];
  move?: readonly PointsKey[];
  size?: readonly PointsKey[];
  show?: readonly ShowKey[];
  fade?: readonly FadeKey[];
}

/** How pieces move. It comes back to the beginning, unless it plays only once. */
export interface Play<P extends string> {
  seconds: number;
  once?: boolean;
  pieces: { readonly [K in P | 'all']?: Track };
}

/** What any thing can do as a whole. */
const simple = {
  still: (m) => m.turn('all', [0, 0]),
  shake: (m) => m.turn('all', [0, 0], [0.06, 5], [0.14, -6], [0.22, 5], [0.3, -4], [0.38, 3], [0.48, 0]),
  tremble: (m) =>
    m.move('all', [0, -2, 0], [0.05, 2, 0, 'line'], [0.1, -2, 1, 'line'], [0.15, 2, 0, 'line'], [0.2, -2, 0, 'line']),
  hop: (m) =>
    m
      .size(
        'all',
        [0, 1, 1],
        [0.12, 1.08, 0.86, 'out'],
        [0.22, 0.94, 1.1, 'out'],
        [0.44, 1, 1],
        [0.56, 1.08, 0.88, 'in'],
        [0.78, 1, 1, 'over'],
      )
      .move('all', [0, 0, 0], [0.12, 0, 0], [0.34, 0, 46, 'out'], [0.54, 0, 0, 'in']),
  breathe: (m) => m.size('all', [0, 1, 1], [1, 1.02, 1.035]),
  swing: (m) => m.turn('all', [0, -7], [0.8, 7]),
  spin: (m) => m.turn('all', [0, 0], [0.4, 120, 'line'], [0.8, 240, 'line'], [1.2, 360, 'line']),
  float: (m) => m.move('all', [0, 0, 0], [1.1, 0, 16]).turn('all', [0, -2], [1.1, 2]),
  pulse: (m) => m.size('all', [0, 1, 1], [0.14, 1.14, 1.14, 'out'], [0.5, 1, 1]),
} satisfies Record<string, (motion: Motion) => Motion>;

export type SimplePlay = keyof typeof simple;

const seconds: Record<SimplePlay, number> = {
  still: 0,
  shake: 1,
  tremble: 0.2,
  hop: 1,
  breathe: 2,
  swing: 1.6,
  spin: 1.2,
  float: 2.2,
  pulse: 0.8,
};

interface Thing<P extends string> {
  /** From back to front; those that others hang on come first. */
  pieces: Readonly<Record<P, Piece<NoInfer<P>>>>;
  /** By the names that the level calls. "待机" is there in any case. */
  animations?: Readonly<Record<string, SimplePlay | Play<NoInfer<P>>>>;
}

/** A thing with moving parts: a door that opens, a pot that shakes, a lamp. It stands on its origin. */
export function rig<const P extends string>({ pieces, animations = {} }: Thing<P>): Actions {
  const doll = new Doll().bone('all', 'root');
  for (const [name, piece] of Object.entries<Piece<P>>(pieces)) {
    const { on = 'all', x = 0, y = 0, turn = 0, width, joint: [across, down] = [0.5, 0.5], shown } = piece;
    const { picture, pictures = picture ? { [name]: picture } : {} } = piece;
    doll.bone(name, on, x, y, turn ? { rotation: turn } : {});
    const parts = Object.entries(pictures).map(([key, drawing]) => {
      const part = hung(pictureOf(drawing), { width });
      return [key, { ...part, x: (0.5 - across) * part.width, y: (down - 0.5) * part.height }] as const;
    });
    doll.slot(name, name, Object.fromEntries(parts), shown === false ? null : shown);
  }
  const all = { 待机: 'still', ...animations } as Readonly<Record<string, SimplePlay | Play<P>>>;
  return doll.finish(
    1,
    Object.fromEntries(Object.entries(all).map(([name, play]) => [name, played(doll, play).entry])),
  );
}

function played(doll: Doll, play: SimplePlay | Play<string>): Motion {
  if (typeof play === 'string') return simple[play](new Motion(doll, seconds[play]));
  const motion = new Motion(doll, play.seconds, !play.once);
  for (const [piece, { turn, move, size, show, fade } = {}] of Object.entries(play.pieces)) {
    if (turn) motion.turn(piece, ...turn);
    if (move) motion.move(piece, ...move);
    if (size) motion.size(piece, ...size);
    if (show) motion.show(piece, ...show);
    if (fade) motion.fade(piece, ...fade);
  }
  return motion;
}
