import { fingers, register, tween, type Node, type TouchEvent } from '#engine';
import { BUNDLE_TYPE_ENUM } from '#script/base/EnumIndex';
import { TOUCH_MOVE_LEN } from '#script/base/GameIndex';
import { Tools } from '#script/common/Tools';
import { AudioManager } from '#script/manager/AudioManager';
import { EDGE_SPEED, EdgeScroll } from '../picture/EdgeScroll';
import type { ItemInteraction } from '../LvJson';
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
  /** The finger that holds it: others neither move it nor let it go. */
  private finger: number | null = null;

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
    if (!this.isClick || (this.finger !== null && fingers.isDown(this.finger))) return;
    this.finger = event.id;
    this.touchStartPos = event.location;
    this.isTouchMove = false;
    this.node.zIndex = 1;
  }

  /** A pile of bills carries it along without a finger of its own. */
  private isHeldBy(event?: TouchEvent): boolean {
    return this.touchStartPos !== null && (!event || this.finger === null || event.id === this.finger);
  }

  touchMoveBack(event: TouchEvent): void {
    if (!this.isClick || !this.touchStartPos || this.rules.length === 0 || !this.node.parent) return;
    // A finger that trembles is no drag: a wrong drop may cost a step.
    if (!this.isTouchMove && Tools.getDistance(this.touchStartPos, event.location) <= TOUCH_MOVE_LEN) return;
    // The picture below must not move along.
    event.press.scrolled = true;
    if (!this.isHeldBy(event)) return;
    this.isTouchMove = true;
    this.node.position = Tools.getToNodePosForWorld(event.location, this.node.parent);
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

  touchMoveEndBack(event?: TouchEvent): void {
    if (!this.isHeldBy(event)) return;
    this.touchStartPos = null;
    this.finger = null;
    this.scroll.stop();
    if (!this.isClick) return;
    this.node.zIndex = 0;
    this.node.siblingIndex = this.initSibIndex;
    if (!this.isTouchMove && !this.clickConfig) return;
    this.runInterNode();
    this.playGameClip('game15_dianji');
  }

  /** It goes with its finger: nothing more is heard of that one. */
  override onDisable(): void {
    this.scroll.stop();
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
      if (isNotReturnInitPos) this.chargeStep('TcStep');
      if (cuowuJianNum) this.chargeStep('TcStep');
      if (fuhuo) {
        this.chargeStep('costStep');
        const clip = data.errorLevelAudio;
        if (clip) {
          AudioManager.stopAudioForName(clip.resUrl);
          void AudioManager.playAudio(clip.resUrl, clip.value ?? 1, BUNDLE_TYPE_ENUM.LEVEL);
        }
      }
    }
    this.returnInitPos();
  }

  returnInitPos(): void {
    if (this.config?.isNotReturnInitPos || this.config?.fuhuo || !this.levelBase) return;
    tween(this.node).to(0.1, this.levelBase.itemOn(this.node).initPos).start();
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
