import { fingers, register, type Node, type TouchEvent, type Vec2 } from '#engine';
import { EVENT_NAME_ENUM } from '#script/base/EnumIndex';
import { Listener } from '#script/common/Listener';
import { Tools } from '#script/common/Tools';
import { LvItem_15 } from '../Game_15/LvItem_15';

/** A pile of bills: the player drags the top one off, and it comes back unless the level's answer uses it up. */
export class moneyDui_36 extends Listener {
  /** Carries the dragged bill; its rules say where bills may be dropped. */
  selectMoeny: Node | null = null;
  touchMoeny: Node | null = null;
  touchStartPos: Vec2 | null = null;

  /** What uses up the top bill. */
  protected readonly takeWord: string = 'placeMoney';
  private readonly places = new Map<Node, Vec2>();
  private finger: number | null = null;

  override onLoad(): void {
    this.initAllTouch();
    this.listenTo(EVENT_NAME_ENUM.FINISH_INTER_TWEEN, this.finishTween);
  }

  /** Takes in the bills that lie here now. They answer touches wherever they go later. */
  initAllTouch(): void {
    for (const bill of this.node.children) {
      this.places.set(bill, bill.position);
      bill.on('touch-start', this.touchStart, this);
      bill.on('touch-move', this.touchMove, this);
      bill.on('touch-end', this.touchEnd, this);
      bill.on('touch-cancel', this.touchEnd, this);
    }
  }

  /** After new bills were put on the pile. */
  updateClass(): void {
    this.initAllTouch();
  }

  // One finger at a time: a second one would carry off a second bill. Nobody else hears of it, or the carrier, in which
  // the bill lies meanwhile, would be dropped twice.

  private touchStart(event: TouchEvent): void {
    event.stopPropagation();
    if (this.finger !== null && fingers.isDown(this.finger)) return;
    this.finger = event.id;
    this.touchStartBack(event);
  }

  private touchMove(event: TouchEvent): void {
    event.stopPropagation();
    if (event.id === this.finger) this.touchMoveBack(event);
  }

  private touchEnd(event: TouchEvent): void {
    event.stopPropagation();
    if (event.id !== this.finger) return;
    this.finger = null;
    this.touchEndBack(event);
  }

  touchStartBack(event: TouchEvent): void {
    const bill = this.topBill;
    const carrier = this.selectMoeny;
    if (!bill || !carrier?.parent) return;
    this.touchStartPos = event.location;
    this.touchMoeny = bill;
    const item = carrier.getComponent(LvItem_15);
    if (item) {
      item.touchStartPos = event.location;
      item.isTouchMove = false;
    }
    carrier.position = Tools.getToNodePosForWorld(event.location, carrier.parent);
    Tools.setNodeParent(bill, carrier);
    bill.setPosition(0, 0);
  }

  touchMoveBack(event: TouchEvent): void {
    if (this.touchStartPos) this.selectMoeny?.getComponent(LvItem_15)?.touchMoveBack(event);
  }

  /** The bill is back on the pile before the drop is judged. */
  touchEndBack(_event: TouchEvent): void {
    const carrier = this.selectMoeny;
    if (!this.touchStartPos || !carrier) return;
    const bill = this.touchMoeny;
    if (bill?.isValid && carrier.children.includes(bill)) {
      Tools.setNodeParent(bill, this.node);
      bill.position = this.places.get(bill) ?? { x: 0, y: 0 };
    }
    const item = carrier.getComponent(LvItem_15);
    item?.touchMoveEndBack();
    item?.returnInitPos();
    this.touchStartPos = null;
    this.touchMoeny = null;
  }

  finishTween(payload: unknown): void {
    if (typeof payload === 'string' && payload.includes(this.takeWord)) this.takeBill();
  }

  protected takeBill(): void {
    this.topBill?.destroy();
  }

  protected get topBill(): Node | undefined {
    return this.node.children.findLast((bill) => bill.isValid);
  }
}

register({ moneyDui_36 });
