import { Component, type Node, type TouchEvent, type Vec2 } from '#engine';
import { BUNDLE_TYPE_ENUM, EVENT_NAME_ENUM } from '#script/base/EnumIndex';
import { AudioManager } from '#script/manager/AudioManager';
import { EventManager } from '#script/manager/EventManager';
import type { ItemInteraction } from '../LvJson';
import { nodesOverlap } from '../picture/overlap';
import type { StoryLevel } from './StoryLevel';

/** Something to drag or tap whose rules are tested against the level's states. */
export abstract class StoryItem<
  Info extends { interArr: ItemInteraction[] },
  Level extends StoryLevel,
> extends Component {
  isClick = false;
  config: Info | null = null;
  levelBase: Level | null = null;
  touchStartPos: Vec2 | null = null;
  isTouchMove = false;

  /** The node that must meet a rule's target. */
  protected abstract get dragged(): Node;

  abstract touchStartBack(event: TouchEvent): void;
  abstract touchMoveBack(event: TouchEvent): void;
  abstract touchMoveEndBack(event: TouchEvent): void;

  protected get rules(): readonly ItemInteraction[] {
    return this.config?.interArr ?? [];
  }

  /** Only an item with somewhere to go follows the finger. */
  get configIsTouchMove(): boolean {
    return this.rules.some((rule) => rule.moveNode || rule.interNode);
  }

  /** The rule that a tap fires now. */
  get clickConfig(): ItemInteraction | null {
    return this.rules.find((rule) => rule.click && this.levelBase?.isHaveStates(rule.haveState)) ?? null;
  }

  protected listen(node: Node): void {
    node.on('touch-start', this.touchStartBack, this);
    if (this.configIsTouchMove) node.on('touch-move', this.touchMoveBack, this);
    node.on('touch-end', this.touchMoveEndBack, this);
    node.on('touch-cancel', this.touchMoveEndBack, this);
  }

  /** The first rule whose place the item has met and whose states hold. */
  getRunInterTween(isDragging = false): ItemInteraction | null {
    const level = this.levelBase;
    const fires = (rule: ItemInteraction) => {
      const target = level?.getChildForName((isDragging ? rule.moveNode : rule.interNode) ?? '') ?? null;
      return (
        this.isNodeInterNode(target, this.dragged) &&
        level!.isHaveStates(rule.haveState) &&
        level!.isHaveNoStates(rule.haveNoState)
      );
    };
    return this.rules.find(fires) ?? null;
  }

  isNodeInterNode(a: Node | null, b: Node | null): boolean {
    return nodesOverlap(a, b);
  }

  /** The rule's list starts before its states are added. */
  protected follow(rule: ItemInteraction): void {
    const level = this.levelBase;
    if (!level) return;
    if (typeof rule.interTween === 'string') this.runJsonTween(rule.interTween);
    else if (rule.interTween) level.runNodeTween(level.viewBg, rule.interTween);
    if (rule.addState?.length) {
      this.runStateTween(level.addHaveStates(rule.addState));
      if (level.interJson?.correctAudio) this.playGameClip('xuandui');
    }
    if (rule.removeState) this.runStateTween(level.removeStates(rule.removeState), 'remove_');
  }

  runStateTween(states: readonly string[], prefix = 'add_'): void {
    for (const state of states) this.runJsonTween(`${prefix}${state}`);
  }

  runJsonTween(list: string): void {
    this.levelBase?.runList(list);
  }

  /** A wrong drop costs a step where the level counts them. */
  protected chargeStep(payload: 'TcStep' | 'costStep'): void {
    EventManager.ins.emit(EVENT_NAME_ENUM.FINISH_INTER_TWEEN, payload, null);
    this.playError();
  }

  protected playError(): void {
    if (this.levelBase?.interJson?.errorAudio) this.playGameClip('cuowu');
  }

  protected playGameClip(name: string): void {
    void AudioManager.playAudio(name, 1, BUNDLE_TYPE_ENUM.GAME);
  }
}
