/*
 * Makes one set of dirt for two figures: rings around the eyes and marks on body and clothes. The
 * pictures are drawn once and shared, and just the names of the bones differ. A separate washboard
 * is drawn as well.
 */
import { both } from '../figure/face';
import { dirt } from './makeover';
import { draw, type Picture } from '../picture';
import { box, line, oval } from '../shapes';
import { onFace } from '../wardrobe';

/** What some days on a beach do to people. */

const rings = onFace(both((side) => oval(side * 36, 14, 22, 11, '#6f5f8f88')));
const grime = dirt([-28, -66, 13], [24, -38, 12], [-8, -18, 9]);
const stains = dirt([-26, 30, 12], [24, 50, 10]);

/**
 * The three names become keys of one object, so they must differ from each other, or a later bone
 * would replace an earlier one.
 */
const worn = (circles: string, body: string, legs: string) => ({
  bones: { [circles]: { on: 'head' }, [body]: { on: 'hips' }, [legs]: { on: 'hips' } } as const,
  slots: {
    黑: { on: circles, picture: rings, under: 'eyes' },
    脏: { on: body, picture: grime, under: 'head' },
    泥: { on: legs, picture: stains, under: 'head' },
  },
});

export const his = worn('黑眼圈', '身上脏', '裤子脏');
export const hers = worn('heiyanquan', 'shenshangzang', 'qunzizang');

export const washboard: Picture = draw(
  110,
  150,
  box(8, 0, 94, 150, 12, '#b5764a'),
  box(18, 24, 74, 112, 6, '#e3ad7a'),
  [38, 56, 74, 92, 110, 126].map((y) => line(`M22 ${y}q18 8 33 0t33 0`, '#b98a5a', 6)),
);
