import { Figure, register, tween, type Node, type TouchEvent, type Vec2 } from '#engine';
import { BUNDLE_TYPE_ENUM } from '#script/base/EnumIndex';
import { TOUCH_MOVE_LEN } from '#script/base/GameIndex';
import { Tools } from '#script/common/Tools';
import { AudioManager } from '#script/manager/AudioManager';
import { EDGE_SPEED, EdgeScroll } from '../picture/EdgeScroll';
import type { ItemInteraction } from '../LvJson';
import { nodesOverlap } from '../picture/overlap';
import { StoryItem } from '../story/StoryItem';
import { TouchScale } from '../picture/TouchScale';
import type { LevelPre_15 } from './LevelPre_15';

export interface ItemInfo_15 {
  node: string;
  interArr: ItemInteraction[];
  /** The item's appearances, each a state of its own. */
  allState?: (string | number)[];
  /** What a wrong drop costs, and whether the item stays there. */
  isNotReturnInitPos?: boolean;
  cuowuJianNum?: boolean;
  fuhuo?: boolean;
}

/** How near to the mask's edge an item scrolls the picture. */
const EDGE = 50;

/** An item of a mode-15 level. */
export class LvItem_15 extends StoryItem<ItemInfo_15, LevelPre_15> {
  stateIndex = 0;
  initSibIndex = 0;

  private readonly scroll = new EdgeScroll();
  /** Where the finger has carried it. */
  private carried: Vec2 | null = null;
  /** Only what is carried lies over its neighbours: a door that is tapped stays behind those who stand before it. */
  private restingZ = 0;

  protected get dragged(): Node {
    return this.node;
  }

  /** Names the present appearance, as a state and as the list that shows it. */
  get stateName(): string {
    return `${this.node.name}_State_${this.config?.allState?.[this.stateIndex]}`;
  }

  override onLoad(): void {
    this.initSibIndex = this.node.siblingIndex;
  }

  override update(dt: number): void {
    this.scroll.update(dt, this.node, this.levelBase?.huaNode?.getComponent(TouchScale) ?? null);
  }

  initItem(config: ItemInfo_15, levelBase: LevelPre_15): void {
    this.config = config;
    this.levelBase = levelBase;
    this.listen(this.node);
    this.isClick = true;
  }

  touchStartBack(event: TouchEvent): void {
    if (!this.isClick) return;
    this.touchStartPos = event.location;
    this.isTouchMove = false;
  }

  touchMoveBack(event: TouchEvent): void {
    if (!this.isClick || this.rules.length === 0 || !this.node.parent) return;
    // The picture below must not move along.
    event.stopPropagation();
    if (!this.isTouchMove) {
      // A finger that trembles is no drag: a wrong drop may cost a step.
      if (this.touchStartPos && Tools.getDistance(this.touchStartPos, event.location) <= TOUCH_MOVE_LEN) return;
      this.levelBase?.itemOn(this.node).endHop();
      this.isTouchMove = true;
      this.restingZ = this.node.zIndex;
      this.node.zIndex += 1;
    }
    event.press.scrolled = true;
    this.node.position = this.carried = Tools.getToNodePosForWorld(event.location, this.node.parent);
    this.scrollAtEdge(event);
    this.runInterNode(true);
  }

  /** Only a movement towards an edge scrolls the picture there. */
  private scrollAtEdge({ delta }: TouchEvent): void {
    const mask = this.levelBase?.maskNode;
    if (!mask) return;
    const { x, y } = Tools.getToNodePosForNode(this.node, mask);
    const edgeX = (mask.width - this.node.width) / 2 - EDGE;
    const edgeY = (mask.height - this.node.height) / 2 - EDGE;
    if (delta.x > 0 && x >= edgeX) this.scroll.speedX = -EDGE_SPEED;
    else if (delta.x < 0 && x <= -edgeX) this.scroll.speedX = EDGE_SPEED;
    else if (delta.y > 0 && y >= edgeY) this.scroll.speedY = -EDGE_SPEED;
    else if (delta.y < 0 && y <= -edgeY) this.scroll.speedY = EDGE_SPEED;
    else this.scroll.stop();
  }

  touchMoveEndBack(): void {
    this.scroll.stop();
    const { carried } = this;
    this.carried = null;
    if (carried) this.node.zIndex = this.restingZ;
    if (!this.isClick) {
      // It was switched off under the finger. Unless the story has moved it since, it goes home.
      if (carried && this.node.x === carried.x && this.node.y === carried.y) this.returnInitPos();
      return;
    }
    this.node.siblingIndex = this.initSibIndex;
    if (this.isTouchMove || this.clickConfig) this.runInterNode();
    else if (this.configIsTouchMove) this.levelBase?.itemOn(this.node).hop();
    else return;
    this.playGameClip('game15_dianji');
  }

  runInterNode(isDragging = false): void {
    const found = this.getRunInterTween(isDragging);
    const rule = isDragging ? found : (this.clickConfig ?? found);
    if (rule) this.follow(rule);
    else if (!isDragging) this.wrongDrop();
  }

  private wrongDrop(): void {
    const data = this.levelBase?.interJson;
    const { isNotReturnInitPos, cuowuJianNum, fuhuo } = this.config ?? {};
    if (data?.totalStep) {
      if (fuhuo) {
        this.chargeStep('costStep');
        const clip = data.errorLevelAudio;
        if (clip) {
          AudioManager.stopAudioForName(clip.resUrl);
          void AudioManager.playAudio(clip.resUrl, clip.value ?? 1, BUNDLE_TYPE_ENUM.LEVEL);
        }
      } else if (isNotReturnInitPos || cuowuJianNum) {
        this.chargeStep('TcStep');
      }
    }
    this.returnInitPos();
  }

  returnInitPos(): void {
    if (this.config?.isNotReturnInitPos || this.config?.fuhuo || !this.levelBase) return;
    const back = tween(this.node);
    if (this.isRefused()) back.by(0.05, { x: -14 }).by(0.07, { x: 28 }).by(0.07, { x: -28 }).by(0.05, { x: 14 });
    back.to(0.1, this.levelBase.itemOn(this.node).initPos).start();
  }

  /** Somebody was offered it in vain: then it shakes its head. */
  private isRefused(): boolean {
    const figures = this.levelBase?.huaNode?.findComponents(Figure) ?? [];
    return figures.some(({ node }) => node.shown && nodesOverlap(node, this.node));
  }

  /** Shows another appearance: the one of that word, else the next. */
  switchState(state?: string | number): void {
    const all = this.config?.allState;
    const level = this.levelBase;
    if (!all || !level) {
      console.log('没有配置allState:', this.node.name);
      return;
    }
    level.removeStates([this.stateName]);
    const index = state ? all.indexOf(state) : -1;
    this.stateIndex = index >= 0 ? index : (this.stateIndex + 1) % all.length;
    level.runList(this.stateName, this.node);
    level.addHaveStates([this.stateName]);
  }
}

register({ LvItem_15 });
