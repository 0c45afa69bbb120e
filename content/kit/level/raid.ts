import type { Vec2 } from '#engine';
import type { ToneName } from '../../../src/engine/audio/synth/tones';
import { draw } from '../../art/picture';
import { box, disc } from '../../art/shapes';
import { node } from '../node';
import { button, label } from '../widgets';
import { finish, hide, letTouch, reach, say, sound, type Acts } from './acts';
import { bubble } from './bubbles';
import { area, prop, type Thing } from './things';
import { freely, onTap, onTouch, type Touch } from './touches';

/** A card with a line on it. */
export const placard = (colour: string) =>
  draw(
    250,
    110,
    box(0, 8, 250, 102, 28, '#3a1f4d44'),
    box(0, 0, 250, 102, 28, '#ffffff'),
    box(8, 8, 234, 86, 22, colour),
  );
const cloud = (colour: string) =>
  draw(
    460,
    460,
    [
      [230, 230, 130],
      [130, 190, 90],
      [330, 190, 96],
      [160, 310, 100],
      [310, 320, 92],
      [230, 110, 84],
    ].map(([x, y, radius]) => disc(x!, y!, radius!, colour)),
  );

/** Something about somebody that is uncovered once, and the inspector says what it is. */
export const clue = <const P extends string, const S extends string, const N extends string = never>(
  spot: P,
  tone: ToneName,
  state: S,
  line: string,
  ...changes: readonly Acts<N, never, never>[]
): Touch<P | NoInfer<N> | 'jiancha', never, S> =>
  onTouch<P | N | 'jiancha', never, S>(hide(spot), sound(tone), ...changes, reach(state), say('jiancha', line, 'surprised'));

/** For places on the body of whoever stands there, from his middle. */
export const spotsOn =
  ({ x, y }: Vec2) =>
  (inside: string, dx: number, dy: number, width: number, height: number, hidden = false): Thing =>
    area({ inside, x: x + dx, y: y + dy, width, height, hidden });

/** The state of a player who has let somebody go, until the next one is visited. */
export const LET_GO = '放走';

/** What the two buttons say. */
interface Verdicts {
  guilty: string;
  innocent: string;
  /** Methods of the script that hear them; otherwise the sheet's touches tell. */
  calls?: readonly [guilty: string, innocent: string];
}

interface Raid extends Verdicts {
  /** Of what the squad sprays, and where. */
  colour: string;
  x: number;
  y: number;
}

const verdict = (text: string, colour: string, x: number, method?: string) =>
  prop(
    placard(colour),
    { inside: '按钮', x },
    method !== undefined && button(method),
    node('字', { y: 4 }, label(text, { size: 46, color: 0xffffff })),
  );

export const verdictButtons = ({ guilty, innocent, calls }: Verdicts) => ({
  按钮: area({ y: -545, width: 560, height: 110, hidden: true }),
  抓: verdict(guilty, '#f8394b', -145, calls?.[0]),
  放: verdict(innocent, '#43b96b', 145, calls?.[1]),
});

/** Lies over the whole picture. */
export const darkness = prop(draw(75, 125, box(0, 0, 75, 125, 0, '#1a1540')), {
  width: 750,
  height: 1250,
  opacity: 150,
  hidden: true,
});

/**
 * What a squad needs that goes from flat to flat: its words, its spray, its verdict buttons and the dark. The sheet judges
 * the first button.
 */
export const raid = ({ guilty, innocent, colour, x, y }: Raid) => ({
  things: {
    行动队SayNode: bubble('jiancha', { width: 470, height: 136 }),
    duqi: prop(cloud(colour), { x, y, opacity: 0 }),
    屋子变暗: darkness,
    ...verdictButtons({ guilty, innocent }),
  },
  touches: {
    放: freely(onTap(sound('click'), letTouch(false), reach(LET_GO), finish('updateGame2'))),
  },
});
