import { Component, instantiate, register, type Prefab } from '#engine';
import { LEVEL_NUM_IN_PAGE } from '../../base/GameIndex';
import type { LvInfo } from '../../base/LvInfo';
import { LevelItem } from '../../item/Common/LevelItem';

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
  }

  private addTile(): void {
    const node = instantiate(this.item);
    node.parent = this.node;
    this.itemNodeList.push(node.getComponent(LevelItem)!);
  }

  updateLockState(): void {
    for (const tile of this.itemNodeList) tile.updateLockState();
  }
}

register({ PageNode });
