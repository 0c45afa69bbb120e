/*
 * Dresses a figure in a long coat with a child beneath it and a phone in the hand. The coat is
 * drawn here, the child is a complete figure at 0.82 scale, and the phone is given by icon name.
 */
import { both } from '../figure/face';
import type { Extra } from '../figure/figure';
import { aroundJoint } from '../figure/worn';
import { darker, lighter } from '../palette';
import type { Picture } from '../picture';
import { disc, line, path } from '../shapes';
import { whole } from '../wardrobe';

/**
 * Lapels, seam, belt and sleeves are shaded from this; buttons and hands keep their own colours.
 */
const COAT = '#b98a5a';

/** A coat that is long enough for two. */
const coat: Picture = aroundJoint(
  both((side) => [
    line(`M${side * 50} -84Q${side * 76} -50 ${side * 72} -6`, darker(COAT, 0.12), 36),
    disc(side * 72, 12, 14, '#ffd7c2'),
  ]),
  path('M-58 -104Q0 -124 58 -104Q66 -20 72 96Q0 116 -72 96Q-66 -20 -58 -104z', COAT),
  line('M0 -84V100', darker(COAT, 0.25), 5),
  path('M-34 -112L0 -60L34 -112L46 -92L8 -40H-8L-46 -92z', lighter(COAT, 0.25)),
  line('M-62 -6H62', darker(COAT, 0.3), 13),
  [-24, 26, 58].map((y) => [disc(-16, y, 5, '#5a3f2a'), disc(16, y, 5, '#5a3f2a')]),
);

/**
 * These keys extend the on values that coatSlots accepts.
 */
export const coatBones = { 全外套半敞开: { on: 'hips' }, 手机: { on: 'handRight' } } as const;

/**
 * The coat has its own bone, while the child hangs directly on the hips.
 */
export const coatSlots: Readonly<Record<string, Extra<'hips' | 'handRight' | keyof typeof coatBones>>> = {
  下面的孩子: { on: 'hips', picture: whole({ look: 'boy', scale: 0.82 }), under: 'head' },
  大衣: { on: '全外套半敞开', picture: coat, under: 'head' },
  手机: { on: '手机', picture: 'mobile-phone', width: 56, y: -8 },
};
