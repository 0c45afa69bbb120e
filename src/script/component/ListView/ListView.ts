import { Component, copy, register, ScrollView, type Node, type TouchEvent } from '#engine';
import { EVENT_NAME_ENUM } from '../../base/EnumIndex';
import { preloadThumbnail } from '../../item/Common/thumbnails';
import { EventManager } from '../../manager/EventManager';
import { PageNode, type LvPage } from './PageNode';

const PAGE_NODES = 2;
const SNAP_SECONDS = 0.5;
/** The pages run a little ahead of the finger. */
const HEADSTART = 0.05;
/** Part of a page that one notch of the wheel saves on the way to the next. */
const WHEEL_HELP = 0.4;
/** Parts of a page by which a page at rest may be off. */
const SLACK = 0.001;

/** Pages side by side, swiped one by one. There are only two: one that has left the view comes back as the next. */
export class ListView extends Component {
  /** The empty page that is copied for each page node. */
  itemNode!: Node;

  itemNodeList: PageNode[] = [];
  itemDataList: readonly LvPage[] = [];
  /** The page that was told last, from 0 on. */
  private current = 0;
  private scrollView!: ScrollView;
  /** 1 after the wheel has turned towards later pages, -1 towards earlier ones. */
  private wheeled = 0;

  override onLoad(): void {
    this.scrollView = this.getComponent(ScrollView)!;
    this.scrollView.onScroll = () => this.fillView();
    this.scrollView.onEnd = () => this.snap();
    this.node.on('touch-move', this.onTouchMove, this);
    this.node.on('wheel', ({ scroll }) => (this.wheeled = -Math.sign(scroll)), this);
  }

  private get content(): Node {
    return this.scrollView.content!;
  }

  private get pageWidth(): number {
    return this.node.width;
  }

  /** Shows other pages, beginning with the given one (from 1 on). */
  initList(page: number, pages: readonly LvPage[]): void {
    console.log('pages', pages.length);
    for (const { node } of this.itemNodeList) node.destroy();
    this.itemDataList = pages;
    this.content.setSize(pages.length * this.pageWidth, this.node.height);
    this.current = Math.min(page, pages.length) - 1;
    const first = Math.max(0, this.current - 1);
    const shown = pages.slice(first, first + PAGE_NODES);
    this.itemNodeList = shown.map((_, i) => this.fill(this.newPage(), first + i));
    this.scrollView.scrollTo({ x: this.current * this.pageWidth, y: 0 });
    this.prepareNeighbours();
  }

  private newPage(): PageNode {
    const node = copy(this.itemNode);
    node.parent = this.content;
    return node.getComponent(PageNode)!;
  }

  private fill(page: PageNode, index: number): PageNode {
    page.node.x = this.content.box.x + (index + 0.5) * this.pageWidth;
    page.updateView(index, this.itemDataList[index]!);
    return page;
  }

  /** What comes into view is filled before it shows. */
  private fillView(): void {
    const place = this.scrollView.offset.x / this.pageWidth;
    const left = Math.floor(place + SLACK);
    const right = Math.ceil(place - SLACK);
    for (const index of [left, right]) {
      if (!this.itemDataList[index] || this.itemNodeList.some(({ idx }) => idx === index)) continue;
      const free = this.itemNodeList.find(({ idx }) => idx < left || idx > right);
      if (!free) continue;
      this.fill(free, index);
      this.tell(index);
    }
  }

  /** The finger has let go, or the wheel stands still: the nearest page comes to the middle. */
  private snap(): void {
    const place = this.scrollView.offset.x / this.pageWidth;
    const nearest = Math.round(place + WHEEL_HELP * this.wheeled);
    this.wheeled = 0;
    this.tell(nearest);
    if (Math.abs(place - nearest) > SLACK) {
      this.scrollView.scrollTo({ x: nearest * this.pageWidth, y: 0 }, SNAP_SECONDS);
    }
  }

  private tell(index: number): void {
    if (index === this.current) return;
    this.current = index;
    EventManager.ins.emit(EVENT_NAME_ENUM.UPDATE_LEVEL_PAGE_LABEL, index + 1);
    this.prepareNeighbours();
  }

  /** Reads the pictures of the pages that may come next. */
  private prepareNeighbours(): void {
    const neighbours = [this.itemDataList[this.current + 1], this.itemDataList[this.current - 1]];
    for (const level of neighbours.flatMap((page) => page ?? [])) if (level) preloadThumbnail(level);
  }

  private onTouchMove(event: TouchEvent): void {
    if (!this.scrollView.isScrolling) return;
    this.content.x += HEADSTART * event.delta.x;
    this.fillView();
  }

  updateLockState(): void {
    for (const page of this.itemNodeList) page.updateLockState();
  }
}

register({ ListView });
