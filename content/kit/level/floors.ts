import { door } from '../../art/furniture';
import { draw } from '../../art/picture';
import { box } from '../../art/shapes';
import type { Picture } from '../assets';
import { node } from '../node';
import { button, sprite } from '../widgets';
import { byName } from './byName';
import { PICTURE } from './level';
import { area, prop, words, type Thing } from './things';

/** How far a house moves down until its next floor is in the picture. */
export const STOREY = 1290;

const FLOORS = ['一层', '二层', '三层', '四层'] as const;
type Floor = (typeof FLOORS)[number];

const DOOR = { width: 210, height: 440 };
const AT = { x: 240, y: 62 };

/** Seen between a floor and the one above it while the house moves. */
const gap = STOREY - PICTURE.height;
export const beam = node(
  '横梁',
  { y: STOREY / 2 },
  sprite(draw(PICTURE.width, gap, box(0, 0, PICTURE.width, gap, 0, '#a8714a'), box(0, gap - 9, PICTURE.width, 9, 0, '#855535'))),
);

/** A house in one thing: its floors lie above each other, and each has an open doorway. */
export const building = <const H extends string>(house: H, floors: readonly [Picture, Picture, Picture, Picture]) =>
  ({
    [house]: area({ width: 750, height: 1250 }),
    ...byName(FLOORS, (_, i) => prop(floors[i]!, { inside: house, y: i * STOREY }, beam, node('门洞', AT, sprite(door({ ...DOOR, open: true }))))),
  }) as Record<H | Floor, Thing>;

/** The closed door over a floor's doorway. */
export const closed = (inside: Floor, colour: string): Thing => prop(door({ ...DOOR, colour }), { inside, ...AT });

/** With which the player opens it. The sheet's touches tell what comes of it, or a method of the script. */
export const doorSign = (calls?: string) => ({
  开门: prop(
    draw(150, 84, box(0, 6, 150, 78, 18, '#1f8a3d'), box(0, 0, 150, 78, 18, '#43c94b')),
    { x: 240, y: 90, hidden: true },
    calls !== undefined && button(calls),
  ),
  开门字: words('开门', { inside: '开门', y: 4, size: 46 }),
});
