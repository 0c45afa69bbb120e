/*
 * Describes a lady as data: a base look, extra bones and slots hung on them. Several slots list an
 * empty picture beside a visible one, so a change of picture makes a plump dress or tears appear.
 * The veil, the mole and the standing figure have bones of their own and can be moved apart from
 * the rest.
 */
import { both, marks } from '../figure/face';
import type { FigureRecord } from '../figure/figure';
import { path } from '../shapes';
import { garment, nothing, onFace, spectacles, whole, wider } from '../wardrobe';

/**
 * Spread into the figure, the plump dress and the standing figure, so that these keep the same
 * base look when it is changed.
 */
const look = { look: 'consort' } as const;
const tears = onFace(both((side) => path(`M${side * 38} 14q-14 26 0 32q14 -6 0 -32z`, '#6fc3f5')));

/** A candidate for the emperor. She comes under a red veil and is seen when she stands before him. */
export const consort = {
  ...look,
  names: { head: '头', hips: '请安衣服待机' },
  bones: {
    站立待机: { on: 'body' },
    失败劈叉: { on: 'body' },
    惊吓表情: { on: 'head' },
    琵琶坏: { on: 'handRight' },
    面纱: { on: 'head' },
    泪痣: { on: 'head' },
  },
  slots: {
    里衣胖: {
      on: 'hips',
      pictures: { 请安衣服待机: nothing, 里衣胖: wider(garment({ ...look, build: 'plump' }, /^(torso|collar|sash|belt)$/), 1.25) },
      under: 'head',
    },
    '请安胳膊 里衣': { on: 'hips', pictures: { '请安胳膊 待机': nothing }, under: 'head' },
    挠痒痒表情: { on: 'head', pictures: { 待机表情: nothing, 哭表情: tears } },
    泪痣: { on: '泪痣', picture: onFace(marks.mole()) },
    面纱: { on: '面纱', picture: spectacles('veil') },
    站立待机: { on: '站立待机', picture: whole({ ...look, hat: 'bridal' }, 0) },
  },
} as const satisfies FigureRecord<'站立待机' | '失败劈叉' | '惊吓表情' | '琵琶坏' | '面纱' | '泪痣'>;
