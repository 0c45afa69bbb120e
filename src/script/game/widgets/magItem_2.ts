/*
 * Drags a lens over the picture and keeps the mask's hole beneath it. Whenever the lens is
 * enabled, started or released, the items under maskClickNode get or lose their right to be
 * tapped, depending on where the lens stands. A touch that never moved far enough to be a drag is
 * passed on to an item of the current mode.
 */
import { Component, InputBlocker, register, type Node, type TouchEvent, type Vec2 } from '#engine';
import { TOUCH_MOVE_LEN } from '#script/base/GameIndex';
import { Tools } from '#script/common/Tools';
import { LevelManager } from '#script/manager/LevelManager';
import { follow } from '../picture/follow';
import { LevelBase } from '../LevelBase';
import { LvItem } from '../LvItem';
import type { MaskItem } from './MaskItem';

/** The items of the modes in which a lens finds things. */
interface FoundItem extends Component {
  isClick: boolean;
  clickItem?: () => void;
}

/** A lens over the picture: only what lies under it can be tapped, and a tap on it reaches what lies there. */
export class magItem_2 extends Component {
  maskItem: MaskItem | null = null;
  maskClickNode: Node | null = null;
  isClick = true;
  huaPre: Node | null = null;
  touchStartPos: Vec2 | null = null;
  isTouchMove = false;

  override onLoad(): void {
    this.huaPre = LevelBase.current()?.getChildForName('huaPre') ?? null;
    this.node.on('touch-start', this.touchStart, this);
    this.node.on('touch-move', this.touchMove, this);
    this.node.on('touch-end', this.touchEnd, this);
    this.node.on('touch-cancel', this.touchEnd, this);
  }

  override onEnable(): void {
    this.updateTapRights();
  }

  /** The items are bound only after the picture has loaded. */
  override start(): void {
    this.updateTapRights();
    this.maskItem?.updateRubOut(this.node.toWorld());
  }

  private touchStart(event: TouchEvent): void {
    if (!this.isClick) return;
    this.touchStartPos = event.location;
    this.isTouchMove = false;
    const blocker = this.node.getComponent(InputBlocker);
    if (blocker) blocker.enabled = true;
  }

  private touchMove(event: TouchEvent): void {
    if (!this.isClick || !this.touchStartPos || !this.huaPre) return;
    // Small tremors still count as a tap; the lens stays put until the finger is further than this
    // from where it started.
    if (Tools.getDistance(this.touchStartPos, event.location) <= TOUCH_MOVE_LEN) return;
    this.isTouchMove = true;
    const place = follow(this.node, event);
    // A step that would bring the lens's centre to the border is dropped whole, so it does not
    // slide along the edge.
    if (Math.abs(place.x) >= this.huaPre.width / 2 || Math.abs(place.y) >= this.huaPre.height / 2) return;
    this.node.position = place;
    this.maskItem?.updateRubOut(this.node.toWorld());
  }

  private touchEnd(event: TouchEvent): void {
    if (!this.isClick) return;
    // Comes before the tap, because tapBelow relies on the isClick flags set here.
    this.updateTapRights();
    if (!this.isTouchMove) this.tapBelow(event.location);
  }

  private get modeItems(): FoundItem[] {
    const type = LevelManager.ins.curLvInfo?.type;
    // The class is looked up by name, so type 7 finds components called 'LvItem_7'. Without a
    // click node the list is empty.
    return this.maskClickNode?.findComponents<FoundItem>(`LvItem_${type}`) ?? [];
  }

  private updateTapRights(): void {
    if (!this.maskClickNode || !this.node.parent) return;
    for (const item of this.maskClickNode.findComponents(LvItem)) item.isClick = this.isUnder(item.node);
    for (const item of this.modeItems) {
      // Looser than for LvItem: overlapping boxes are enough.
      item.isClick = this.isUnder(item.node) || item.node.worldBox.intersects(this.node.worldBox);
    }
  }

  private isUnder(node: Node): boolean {
    // Only half the mask's radius counts: with maskLen 100 an item's origin must be within 50 of
    // the lens. A large item also qualifies when its box contains the lens's centre.
    const reach = (this.maskItem?.maskLen ?? 0) / 2;
    const place = Tools.getToNodePosForNode(node, this.node.parent!);
    return Tools.getDistance(place, this.node.position) <= reach || node.worldBox.contains(this.node.toWorld());
  }

  private tapBelow(finger: Vec2): void {
    // Only the first match is tapped, even where several items overlap under the finger.
    const hit = this.modeItems.find(
      ({ isClick, node, clickItem }) => isClick && node.shown && clickItem && node.worldBox.contains(finger),
    );
    hit?.clickItem!();
  }
}

register({ magItem_2 });
