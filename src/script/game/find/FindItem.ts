import { Component, copy, tween, type Node, type TouchEvent, type Vec2 } from '#engine';
import { TOUCH_MOVE_LEN } from '#script/base/GameIndex';
import { Tools } from '#script/common/Tools';
import { circleAround } from './circleAround';
import type { FindLevel } from './FindLevel';
import type { AudioInfo, KeyInfo } from '../LvJson';

/** Something hidden in the picture. */
export interface FindItemInfo {
  /** "click_" and a number up to the level's count: only such items count. */
  node: string;
  /** Links the item to its slot in the answer bar; one thing may be hidden in several places. */
  id: number;
  sprUrl?: string;
  info?: string;
  keyInfo?: KeyInfo;
  audio?: AudioInfo;
  yuanScale?: Vec2;
  yuanRotation?: number;
  /** A copy flies into the answer bar. */
  isReturn?: boolean;
}

const FOUND_CLIP: AudioInfo = { resUrl: 'xuandui', value: 1 };

/** A hidden thing of modes 1 and 2. */
export abstract class FindItem extends Component {
  isClick = false;
  isKey = false;
  config: FindItemInfo | null = null;
  levelBase: FindLevel | null = null;
  touchStartPos: Vec2 | null = null;
  isTouchMove = false;
  /** The circles of a shown answer and of a find. */
  lvYuan: Node | null = null;
  hongYuan: Node | null = null;

  initItem(config: FindItemInfo, levelBase: FindLevel): void {
    this.config = config;
    this.levelBase = levelBase;
    // Touches on an item are no misses: they stay off the picture below it.
    this.node.blocksTouches = true;
    this.node.on('touch-start', this.touchStartBack, this);
    this.node.on('touch-move', this.touchMoveBack, this);
    this.node.on('touch-end', this.touchMoveEndBack, this);
    this.node.on('touch-cancel', this.touchMoveEndBack, this);
    this.isClick = true;
  }

  override onEnable(): void {
    if (!this.config || this.lvYuan || this.hongYuan) return;
    if (this.levelBase?.isAnswerShown(this.config.id)) void this.showYuanNode();
  }

  touchStartBack(event: TouchEvent): void {
    this.touchStartPos = event.location;
    this.isTouchMove = false;
  }

  /** A drag that begins on an item moves the picture. */
  touchMoveBack(event: TouchEvent): void {
    if (!this.touchStartPos || Tools.getDistance(this.touchStartPos, event.location) <= TOUCH_MOVE_LEN) return;
    this.isTouchMove = true;
    this.levelBase?.picture?.scaling?.touchMoveCall(event);
  }

  touchMoveEndBack(): void {
    if (this.isTouchMove) this.levelBase?.picture?.scaling?.touchMoveEnd();
    else this.clickItem();
  }

  /** The find. */
  clickItem(): void {
    const { config, levelBase: level } = this;
    if (!this.isClick || this.isKey || !config || !level) return;
    this.isClick = false;
    this.isKey = true;
    level.keyCorret(this);
    void this.showYuanNode(true);
    this.playAudio();
    const list = level.getInterTwForName(this.node.name, 'click');
    if (list) level.runNodeTween(this.node, list.interTween ?? []);
    if (config.isReturn) this.runReturnContent();
  }

  playAudio(): void {
    void this.levelBase?.playAudio(this.config?.audio ?? FOUND_CLIP);
  }

  // Circles

  /** A red circle marks a find and is final; a green one shows an answer. */
  async showYuanNode(isRed = false): Promise<void> {
    if (!this.node.active || this.hongYuan) return;
    const circle = await circleAround(this.node, isRed ? 'Red' : 'Green', this.config?.yuanScale);
    if (!circle) return;
    this.setRot(circle);
    if (this.levelBase?.interJson?.People) circle.opacity = 0;
    this.lvYuan?.destroy();
    this.lvYuan = null;
    // The find may have come while the answer's circle was on its way.
    if (this.hongYuan) circle.destroy();
    else if (isRed) this.hongYuan = circle;
    else this.lvYuan = circle;
  }

  setRot(circle: Node): void {
    if (this.config?.yuanRotation) circle.angle = this.config.yuanRotation;
  }

  hideYuan(): void {
    for (const circle of [this.lvYuan, this.hongYuan]) if (circle) circle.active = false;
  }

  /** The one that the find has opened. Things that share a slot fill the bar in finding order. */
  private get freeSlot(): Node | undefined {
    const { finishItemArr, downContent } = this.levelBase!;
    const { id } = this.config!;
    const isShared = finishItemArr.some((item) => item !== this && item.config!.id === id);
    return isShared ? downContent.children[finishItemArr.length - 1] : this.levelBase!.getItemForID(id);
  }

  /** A copy of the item flies into the bar. */
  runReturnContent(): void {
    const level = this.levelBase!;
    const slot = this.freeSlot;
    const picture = this.node.children[0];
    if (!slot || !picture) return;
    picture.active = true;
    // Over the picture: in it, the picture's mask would cut the copy off on its way.
    const flying = copy(picture);
    flying.position = Tools.getToNodePosForNode(picture, level.viewBg);
    const zoom = level.huaNode?.scale ?? 1;
    flying.scaleX *= zoom;
    flying.scaleY *= zoom;
    flying.parent = level.viewBg;
    const endScale = 90 / Math.max(flying.width, flying.height);
    tween(flying)
      .to(0.05, { scaleX: flying.scaleX + 0.2, scaleY: flying.scaleY + 0.2 })
      .to(0.15, { ...Tools.getToNodePosForNode(slot, level.viewBg), scaleX: endScale, scaleY: endScale })
      .call(() => Tools.setNodeParent(flying, slot))
      .to(0.05, { x: 0, y: 0 })
      .start();
  }
}
