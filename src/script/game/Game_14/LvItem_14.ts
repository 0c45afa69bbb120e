import { InputBlocker, Label, register, Sprite, SpriteFrame, tween, type Node, type TouchEvent, type Vec2 } from '#engine';
import { BUNDLE_TYPE_ENUM } from '#script/base/EnumIndex';
import { Tools } from '#script/common/Tools';
import { ResManager } from '#script/manager/ResManager';
import type { ItemInteraction } from '../LvJson';
import { canvas } from '../canvas';
import { StoryItem } from '../StoryItem';
import type { LevelPre_14 } from './LevelPre_14';

export interface ItemInfo_14 {
  id?: number;
  /** A slot's label, or the name of an object in the picture. */
  info?: string;
  sprUrl?: string;
  interArr: ItemInteraction[];
  isReturn?: boolean;
  cuowuJianNum?: boolean;
}

/** An item of mode 14: a slot of the bar whose picture is dragged out, or an object in the picture. */
export class LvItem_14 extends StoryItem<ItemInfo_14, LevelPre_14> {
  isDownItem = true;
  itemBg: Node | null = null;
  itemSpr: Node | null = null;
  initPos: Vec2 | null = null;

  protected get dragged(): Node {
    return this.itemSpr ?? this.node;
  }

  override onLoad(): void {
    if (!this.node.getComponent(InputBlocker)) this.node.addComponent(InputBlocker);
  }

  async initItem(config: ItemInfo_14, levelBase: LevelPre_14): Promise<void> {
    this.config = config;
    this.levelBase = levelBase;
    this.initPos = this.node.position;
    if (this.isDownItem) {
      this.itemBg = this.node.child('itemBg');
      this.itemSpr = this.node.child('itemSpr');
    } else {
      console.log('initItem14', this.node.name);
      this.itemSpr = this.node;
    }
    this.listen(this.dragged);
    if (this.isDownItem) await this.showSlot(config);
    this.isClick = true;
  }

  /** A slot whose picture does not load still works. */
  private async showSlot({ sprUrl, info }: ItemInfo_14): Promise<void> {
    const labelNode = this.node.child('itemLab');
    const label = labelNode?.findComponent(Label);
    if (label && info) label.text = info;
    if (labelNode && this.levelBase?.interJson?.showItemLab) labelNode.active = true;
    try {
      const frame = await ResManager.ins.loadRes(`spr/${sprUrl}`, SpriteFrame, BUNDLE_TYPE_ENUM.LEVEL);
      for (const node of [this.itemBg, this.itemSpr]) {
        if (node?.isValid && node.getComponent(Sprite)) Tools.setSpriteFrame(node, frame);
      }
    } catch (error) {
      console.error(error);
    }
  }

  touchStartBack(event: TouchEvent): void {
    console.log('touchStartBack', this.isClick, this.isDownItem);
    if (!this.isClick) return;
    this.touchStartPos = event.location;
    this.isTouchMove = false;
    // A slot's picture is dragged over the whole screen.
    if (this.isDownItem) Tools.setNodeParent(this.dragged, canvas());
  }

  touchMoveBack(event: TouchEvent): void {
    const { dragged } = this;
    if (!this.isClick || !this.touchStartPos || !dragged.parent) return;
    this.isTouchMove = true;
    dragged.position = Tools.getToNodePosForWorld(event.location, dragged.parent);
  }

  touchMoveEndBack(): void {
    if (this.isClick) this.runInterNode();
  }

  /** A picture on its way goes with its level. */
  override onDestroy(): void {
    if (this.isDownItem && this.itemSpr && this.itemSpr.parent !== this.node) this.itemSpr.destroy();
  }

  runInterNode(isDragging = false): void {
    const tapped = this.isTouchMove ? null : this.clickConfig;
    const rule = tapped ?? this.getRunInterTween(isDragging);
    if (rule) {
      this.follow(rule);
      this.returnInitPos(false);
      return;
    }
    if (this.levelBase?.interJson?.totalStep && this.config?.cuowuJianNum) this.chargeStep('TcStep');
    this.returnInitPos();
  }

  returnInitPos(hasFailed = true): void {
    const { dragged, itemBg, levelBase } = this;
    if (!this.isDownItem) {
      if (hasFailed && this.config?.isReturn && levelBase) this.node.position = levelBase.itemOn(this.node).initPos;
      return;
    }
    if (!itemBg) return;
    const putBack = () => {
      dragged.parent = this.node;
      dragged.position = itemBg.position;
    };
    if (!hasFailed) {
      putBack();
      return;
    }
    this.playError();
    this.isClick = false;
    tween(dragged)
      .to(0.1, dragged.parent ? Tools.getToNodePosForNode(itemBg, dragged.parent) : itemBg.position)
      .call(() => {
        putBack();
        this.isClick = true;
      })
      .start();
  }

  /** Nothing meets what lies in a hidden page or slot. */
  override isNodeInterNode(a: Node | null, b: Node | null): boolean {
    return a?.parent?.active !== false && b?.parent?.active !== false && super.isNodeInterNode(a, b);
  }
}

register({ LvItem_14 });
