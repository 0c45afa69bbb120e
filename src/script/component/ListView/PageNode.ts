import { Component, instantiate, Layout, register, type Prefab } from '#engine';
import { LEVEL_COL_NUM, LEVEL_NUM_IN_PAGE, LEVEL_ROW_NUM } from '../../base/GameIndex';
import { LevelItem } from '../../item/Common/LevelItem';
import type { LvInfo } from '../../manager/LevelManager';

/** Up to six levels; the entry after the last level is empty. */
export type LvPage = readonly (LvInfo | null)[];

/** One page of level tiles, which shows one page of the list after another. */
export class PageNode extends Component {
  /** The tile. */
  item!: Prefab;

  /** The page that it shows, from 0 on. */
  idx = -1;
  itemNodeList: LevelItem[] = [];

  updateView(idx: number, page: LvPage): void {
    this.idx = idx;
    while (this.itemNodeList.length < LEVEL_NUM_IN_PAGE) this.addTile();
    this.itemNodeList.forEach((tile, slot) => {
      const level = page[slot];
      tile.node.active = level !== undefined;
      if (level !== undefined) tile.initLevelItem(level);
    });
    this.node.y = this.raiseFor(Math.ceil(page.length / LEVEL_COL_NUM));
  }

  private addTile(): void {
    const node = instantiate(this.item);
    node.parent = this.node;
    this.itemNodeList.push(node.getComponent(LevelItem)!);
  }

  /** The rows are centred on the page; a page with few of them begins near the top like the others. */
  private raiseFor(rows: number): number {
    const free = LEVEL_ROW_NUM - rows;
    const gap = this.getComponent(Layout)!.lineSpacing;
    return free > 0 ? (free * this.itemNodeList[0]!.node.height + (free - 1) * gap) / 2 : 0;
  }

  updateLockState(): void {
    for (const tile of this.itemNodeList) tile.updateLockState();
  }
}

register({ PageNode });
