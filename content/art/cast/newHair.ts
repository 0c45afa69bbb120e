/*
 * Supplies hair in separate pieces that can be put on a head one by one, and one loose curl. The
 * bones give each piece a joint on the head, and the slots hang pictures on those joints by name.
 */
import type { Extra } from '../figure/figure';
import { both } from '../figure/face';
import { icon } from '../icons';
import { draw, place, type Picture } from '../picture';
import { line, path } from '../shapes';
import { hairdo, onHead } from '../wardrobe';

/** Hair that comes back, by and by. */

const HAIR = '#3b2a35';

/** One curl, big enough to be caught. */
export const curl: Picture = draw(120, 120, line('M30 104Q104 96 96 54Q88 16 54 26Q24 38 38 66Q54 86 72 64Q76 50 62 48', HAIR, 12));

/**
 * Kept as const so that its keys become a type: a slot below can then only hang on the head or on
 * one of these.
 */
export const hairBones = { 两边: { on: 'head' }, 过桥米线型: { on: 'head' }, 长发: { on: 'head' }, 发卡: { on: 'head' } } as const;

/**
 * One fringe slot holds three kinds of fringe, of which one hangs at a time. The thin strands fan
 * out as they fall: for x 26 they run from 15.6 to 33.8.
 */
export const hairSlots: Readonly<Record<string, Extra<'head' | keyof typeof hairBones>>> = {
  长发: { on: '长发', picture: hairdo('long', 'ink') },
  两边: { on: '两边', picture: onHead(both((side) => path(`M${side * 78} -118Q${side * 112} -96 ${side * 96} -44Q${side * 84} -60 ${side * 82} -84z`, HAIR))) },
  过桥米线型: {
    on: '过桥米线型',
    pictures: {
      过桥米线型: onHead([-26, -9, 9, 26].map((x) => line(`M${x * 0.6} -152Q${x} -130 ${x * 1.3} -112`, HAIR, 4))),
      三根刘海: onHead([-30, 0, 30].map((x) => path(`M${x - 16} -146Q${x} -160 ${x + 16} -146L${x + 4} -104z`, HAIR))),
      正常刘海: hairdo('fringe', 'ink'),
    },
  },
  发卡: { on: '发卡', picture: onHead(place(icon('ribbon'), 30, -176, { width: 64 })) },
};
