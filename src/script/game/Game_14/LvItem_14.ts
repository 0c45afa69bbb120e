import { InputBlocker, Label, register, Sprite, tween, type Node, type TouchEvent, type Vec2 } from '#engine';
import { TOUCH_MOVE_LEN } from '#script/base/GameIndex';
import { Tools } from '#script/common/Tools';
import { canvas } from '#script/common/canvas';
import type { ItemInteraction } from '../LvJson';
import { showLevelPicture } from '../pictures';
import { StoryItem } from '../story/StoryItem';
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

  /** The slot's picture glides back; until it is there nobody can take it. */
  private isReturning = false;

  protected get dragged(): Node {
    return this.itemSpr ?? this.node;
  }

  /** The slot's picture is on the screen, not in its slot. */
  private get isOut(): boolean {
    return this.isDownItem && this.itemSpr?.isValid === true && this.itemSpr.parent !== this.node;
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
    const sprites = [this.itemBg, this.itemSpr].map((node) => node?.getComponent(Sprite) ?? null);
    await Promise.all(sprites.map((sprite) => showLevelPicture(sprite, `spr/${sprUrl}`)));
  }

  touchStartBack(event: TouchEvent): void {
    if (!this.isClick || this.isReturning) return;
    this.touchStartPos = event.location;
    this.isTouchMove = false;
    // A slot's picture is dragged over the whole screen.
    if (this.isDownItem) Tools.setNodeParent(this.dragged, canvas());
  }

  touchMoveBack(event: TouchEvent): void {
    const { dragged } = this;
    if (!this.isClick || !this.touchStartPos || !dragged.parent) return;
    // A finger that trembles taps.
    if (!this.isTouchMove && Tools.getDistance(this.touchStartPos, event.location) <= TOUCH_MOVE_LEN) return;
    this.isTouchMove = true;
    dragged.position = Tools.getToNodePosForWorld(event.location, dragged.parent);
  }

  touchMoveEndBack(): void {
    if (!this.touchStartPos) return;
    this.touchStartPos = null;
    if (this.isClick) this.runInterNode();
    // It was switched off under the finger.
    else if (this.isOut) this.putBack();
  }

  /** A picture on its way goes with its level. */
  override onDestroy(): void {
    if (this.isOut) this.itemSpr!.destroy();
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
    if (!this.isDownItem) {
      const home = this.levelBase?.itemOn(this.node).initPos;
      if (hasFailed && this.config?.isReturn && home) this.node.position = home;
      return;
    }
    this.touchStartPos = null;
    if (hasFailed) {
      this.playError();
      this.glideBack();
    } else {
      this.putBack();
    }
  }

  private glideBack(): void {
    const { dragged, itemBg } = this;
    if (!itemBg || !dragged.parent) return;
    this.isReturning = true;
    tween(dragged)
      .to(0.1, Tools.getToNodePosForNode(itemBg, dragged.parent))
      .call(() => {
        this.isReturning = false;
        this.putBack();
      })
      .start();
  }

  private putBack(): void {
    this.dragged.parent = this.node;
    if (this.itemBg) this.dragged.position = this.itemBg.position;
  }

  /** Nothing meets what lies in a hidden page or slot. */
  override isNodeInterNode(a: Node | null, b: Node | null): boolean {
    return a?.shown === true && b?.shown === true && super.isNodeInterNode(a, b);
  }
}

register({ LvItem_14 });
