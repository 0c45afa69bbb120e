import { catalogue } from '../catalogue';
import { bundle, snapshot, type NodeSource } from '../kit';

/** The window of a level's tile. */
const SIZE = { width: 234, height: 222 };

/** The levels' small pictures, each drawn from the level's own scene. */
export default bundle('bundleLevelSpr', {
  sheets: 18,
  pictures: Object.fromEntries(
    catalogue.map(({ row, prefabs, tile }) => [
      `game_${row.type}_${row.lv}`,
      snapshot(prefabs!.huaPre as NodeSource, SIZE.width, SIZE.height, tile),
    ]),
  ),
});
