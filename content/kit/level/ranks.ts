import { draw } from '../../art/picture';
import { box, line } from '../../art/shapes';
import { node } from '../node';
import { label } from '../widgets';
import { byName } from './byName';
import { area, prop, type Thing } from './things';

const plaque = draw(
  230,
  96,
  line('M50 0v22M180 0v22', '#8a5440', 6),
  box(0, 18, 230, 78, 16, '#8f2f2a'),
  box(8, 25, 214, 62, 11, '#ffd54a'),
  box(14, 31, 202, 50, 8, '#c5342d'),
);

/** The plaques of a ladder of ranks, all at one place: the level's script shows the present one. */
export const plaques = <const R extends string>(
  ranks: readonly R[],
  { x = 0, shown }: { x?: number; shown?: NoInfer<R> } = {},
): Record<'地位' | R, Thing> => ({
  地位: area({ x, y: 470, width: 230, height: 96 }),
  ...byName(ranks, (rank) =>
    prop(
      plaque,
      { inside: '地位', hidden: rank !== shown },
      node('字', { y: -9 }, label(rank, { size: rank.length > 3 ? 34 : 42, color: 0xfff1b8 })),
    ),
  ),
});
