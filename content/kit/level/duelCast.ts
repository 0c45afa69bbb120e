import { Armature } from '#engine';
import { rig, type BeastName, type FigureRecord, type LookName, type RecipeName } from '../../art/figure';
import { icon } from '../../art/icons';
import { speechBubble } from '../../art/panels';
import { compose, draw } from '../../art/picture';
import { box, disc, faint, line } from '../../art/shapes';
import type { Picture } from '../assets';
import { component, node } from '../node';
import { label, sprite } from '../widgets';
import { room, type RoomKind } from '../../art/rooms';
import { area, person, prop, thing, type Place, type Thing, type Things } from './things';

// Figures stand above the panel with the replies, and bubbles above them.

const GROUND = -292;
/** A little larger than elsewhere: the panel leaves them less of the picture. */
const SIZE = 1.08;

/** What duels call the motions that everybody has. */
const motions = {
  daiji: 'idle',
  animation: 'idle',
  shuohua: 'talk',
  shuohua2: 'talk-angry',
  shuohua_2: 'talk-surprised',
  yinyang: 'talk-sly',
  ting: 'think',
  xiao: 'laugh',
  sha: 'cheer',
  dian: 'electrified',
  leipi: 'dizzy',
  leiji: 'dizzy',
  cuo: 'angry',
  tui: 'refuse',
  wu: 'dance',
  ku: 'cry',
  shengqi: 'angry',
  daiji_sh: 'talk',
  daiji_shuohua: 'talk',
  pa: 'shiver',
  deyi: 'proud',
} satisfies Record<string, RecipeName>;

/** One who talks or listens, by where he stands. */
export function duelist<const B extends string = never>(
  who: LookName | BeastName | FigureRecord<B>,
  x: number,
  { size = 1, ...place }: Parameters<typeof person>[1] = {},
): Thing {
  const record: FigureRecord<B> = typeof who === 'string' ? { look: who } : who;
  const made = person<B>(
    { ...record, animations: { ...motions, ...record.animations } },
    { x, size: size * SIZE, plays: 'daiji', ...place },
  );
  return { ...made, place: { y: GROUND + (made.place.height ?? 0) / 2, ...made.place } };
}

const bolt = (way: string) =>
  draw(240, 560, faint(0.35, line(way, '#7fd0ff', 60)), line(way, '#ffd02f', 30), line(way, '#fffbe0', 12));
const bolts = {
  a: bolt('M150 30 L84 220 L160 240 L70 420 L130 430 L104 530'),
  b: bolt('M90 30 L150 190 L76 230 L168 400 L110 420 L138 530'),
};
const flicker = ['a', 'b', null, 'b', 'a', 'b', null, 'a', 'b', null, 'b', 'a', null].map((shown, i) => [i * 0.08, shown] as const);
const strike = rig({
  pieces: { flash: { pictures: bolts, y: 280 } },
  animations: { newAnimation: { seconds: 1, pieces: { flash: { show: flicker } } } },
});

/** Lightning over somebody who stands there. */
export const lightning = (x: number, place: Place = {}): Thing =>
  thing(
    { x, y: GROUND, width: 200, height: 480, zIndex: 20, hidden: true, ...place },
    component(Armature, { data: strike }),
  );

/** Where scripts put bubbles; the paper hangs below that point, right over the heads. */
const BUBBLE_AT = 455;

const BUBBLE_WIDTH = 356;
const bubbleSide = (x: number) => (x < 0 ? -1 : 1) * (375 - BUBBLE_WIDTH / 2 - 8);

/** The bubble of somebody in a duel, over all heads on his side. */
export function bubbleOver(name: string, lines: readonly string[], things: Things): Thing {
  const across = ({ x = 0, inside }: Place): number => x + (inside ? across(things[inside]!.place) : 0);
  const x = across(things[name]!.place);
  const below = Object.values(things).flatMap(({ figure, place }) => {
    const { width = 0, height = 0 } = place;
    const isBelow = Math.abs(across(place) - bubbleSide(x)) < (width + BUBBLE_WIDTH) / 2;
    return figure && isBelow ? height : [];
  });
  return duelBubble(x, lines, Math.max(...below, things[name]!.place.height ?? 0) + 26);
}

/** A bubble on the side of whoever stands there, high enough for the longest of his lines. */
export function duelBubble(x: number, lines: readonly string[], above = 480, y = BUBBLE_AT): Thing {
  const rows = Math.ceil(Math.max(...lines.map((text) => [...text].length)) / 8);
  const [width, height] = [BUBBLE_WIDTH, rows * 44 + 74];
  const middle = bubbleSide(x);
  const words = node(
    'sayLab',
    { y: 11, width: width - 44, height: height - 56, color: 0x3b2f4a },
    label('', { size: 36, overflow: 'shrink' }),
  );
  const paper = node(
    'paper',
    { y: GROUND + above + height / 2 - BUBBLE_AT },
    sprite(speechBubble({ width, height, tail: x - middle })),
    words,
  );
  return thing({ x: middle, y, hidden: true, zIndex: 30 }, paper);
}

const heartAt = (i: number, count: number) => (i - (count - 1) / 2) * 66;

/** The lives of the hero. */
export const hearts = (count: number): Thing =>
  thing(
    { y: 572 },
    Array.from({ length: count }, (_, i) => node(`heart${i + 1}`, { x: heartAt(i, count) }, sprite(icon('red-heart', { size: 58 })))),
  );

/** What a revive gives: it lies over the first one, as grey hearts stay grey. */
export const mendedHeart = (count: number): Thing =>
  prop(icon('mending-heart'), { x: heartAt(0, count), y: 572, width: 62, hidden: true });

/** How far the picture moves on from one place to the next. */
export const STAGE = 1300;
const note = draw(
  560,
  84,
  box(4, 8, 556, 76, 16, '#b9a58a'),
  box(0, 0, 554, 76, 16, '#fffdf2'),
  [24, 530].map((x) => disc(x, 22, 9, '#e8455a')),
);
/**
 * Places along a way, each with a bit more of it before the next one comes, and what is wished for there: words are soon
 * gone.
 */
export function street(places: readonly RoomKind[], wishes: readonly string[]): { 背景: Thing } {
  const views = places.flatMap((place, i) =>
    [0, 1].map((half) => {
      const view = prop(room(place), { x: -STAGE * (i + half / 2), inside: '背景', zIndex: -half });
      return [`地点${i + 1}${half ? '旁' : ''}`, view] as const;
    }),
  );
  const notes = wishes.map((text, i) => {
    const words = node('字', { y: 2, width: 470, height: 60, color: 0x3b2f4a }, label(text, { size: 36, overflow: 'shrink' }));
    return [`心愿${i + 1}`, prop(note, { x: -STAGE * i, y: 440, inside: '背景' }, words)] as const;
  });
  return { 背景: area({ width: 750, height: 1250 }), ...Object.fromEntries([...views, ...notes]) };
}

/** Far too many of one thing. */
export function heap(picture: Picture): Picture {
  const { width, height } = picture;
  const spots = [
    [0, 2],
    [1, 2],
    [2, 2],
    [0.5, 1],
    [1.5, 1],
    [1, 0],
  ] as const;
  const layers = spots.map(([column, row]) => ({ picture, x: column * width * 0.8, y: row * height * 0.68 }));
  return compose(layers, { width: width * 2.6, height: height * 2.36 });
}
