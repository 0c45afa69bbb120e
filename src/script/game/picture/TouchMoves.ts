/*
 * Drags its node with the finger and, on release, hands the level the pair of node and target.
 * While the node is held at the mask's border, touch moves set a scroll speed that update applies
 * to the picture each frame. The set of taken targets belongs to the module, so a target used up
 * by one dragged node is closed to the others too.
 */
import { Component, register, tween, type Node, type TouchEvent } from '#engine';
import { Tools } from '#script/common/Tools';
import { EDGE_SPEED, EdgeScroll } from './EdgeScroll';
import { follow } from './follow';
import { LevelBase } from '../LevelBase';
import { nodesOverlap } from './overlap';
import { TouchScale } from './TouchScale';

/** Targets that have taken their drop and take no other. */
const taken = new WeakSet<Node>();

export function setIsRunTw(target: Node, isRunning: boolean): void {
  if (isRunning) taken.add(target);
  else taken.delete(target);
}

/** Lets the player drag a node of the picture onto one of its targets; the level data tell what a drop does. */
export class TouchMoves extends Component {
  nodes: Node[] = [];
  isTouchOther = true;
  _levelBase: LevelBase | null = null;

  private readonly scroll = new EdgeScroll();

  override onLoad(): void {
    for (let node = this.node.parent; node && !this._levelBase; node = node.parent) {
      this._levelBase = node.getComponent(LevelBase);
    }
  }

  override start(): void {
    this.onTouchMove();
  }

  onTouchMove(): void {
    this.node.on('touch-move', this.touchMove, this);
    this.node.on('touch-end', this.touchEnd, this);
    this.node.on('touch-cancel', this.touchEnd, this);
  }

  offTouchMove(): void {
    this.node.off('touch-move', this.touchMove, this);
    this.node.off('touch-end', this.touchEnd, this);
    this.node.off('touch-cancel', this.touchEnd, this);
    // With touch-end unhooked, nothing else would end a scroll under way.
    this.scroll.stop();
  }

  private get picture(): TouchScale | null {
    return this._levelBase?.huaNode?.getComponent(TouchScale) ?? null;
  }

  private touchMove(event: TouchEvent): void {
    const { node, scroll } = this;
    node.position = follow(node, event);

    const mask = this._levelBase?.huaNode?.parent;
    if (!mask) return;
    const { x, y } = Tools.getToNodePosForNode(node, mask);
    // A mask 700 wide and a node 100 wide give a limit of 300: x = 310 sets -EDGE_SPEED. Sides are
    // tested first, so a corner sets only speedX.
    if (Math.abs(x) >= (mask.width - node.width) / 2) scroll.speedX = x > 0 ? -EDGE_SPEED : EDGE_SPEED;
    else if (Math.abs(y) >= (mask.height - node.height) / 2) scroll.speedY = y > 0 ? -EDGE_SPEED : EDGE_SPEED;
    else scroll.stop();
  }

  override update(dt: number): void {
    this.scroll.update(dt * (this._levelBase?.huaNode?.scale ?? 1), this.node, this.picture);
  }

  private touchEnd(): void {
    this.scroll.stop();
    const level = this._levelBase;
    // The first free match in list order wins, not the nearest.
    const target = this.nodes.find((node) => !taken.has(node) && nodesOverlap(node, this.node));
    if (!level || !target) {
      if (level) tween(this.node).to(0.1, level.itemOn(this.node).initPos).start();
      return;
    }
    // Node "a" dropped on target "b" runs the list "a_b".
    level.runList(`${this.node.name}_${target.name}`, this.node);
    if (this.isTouchOther) setIsRunTw(target, true);
  }
}

register({ TouchMoves });
