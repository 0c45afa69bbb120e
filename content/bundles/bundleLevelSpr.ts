import { bundle } from '../kit';
import type { ListedLevel } from '../kit/level';

/** The levels' small pictures, each drawn from the level's own scene. */
export default (levels: readonly ListedLevel[]) =>
  bundle('bundleLevelSpr', {
    sheets: 18,
    pictures: Object.fromEntries(levels.map(({ row, thumbnail }) => [`game_${row.type}_${row.lv}`, thumbnail()])),
  });
