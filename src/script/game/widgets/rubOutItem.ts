/*
 * Feeds finger movement to a mask until the mask reports a win, then hides the mask's node and
 * runs the configured tween list. A sound runs from touch start until touch end or cancel. The
 * flag isClick gates both, and after a win nothing here sets it again.
 */
import { Component, register, type Node, type TouchEvent } from '#engine';
import { LevelBase } from '../LevelBase';
import type { MaskItem } from './MaskItem';
import { RubbingSound } from './RubbingSound';

/** A cover that the finger rubs away; then a list of the level runs. */
export class rubOutItem extends Component {
  maskItem: MaskItem | null = null;
  tweenStr = '';
  runTwNode: Node | null = null;
  isClick = true;

  private readonly sound = new RubbingSound();

  override onLoad(): void {
    this.node.on('touch-start', this.touchStart, this);
    this.node.on('touch-move', this.touchMove, this);
    this.node.on('touch-end', this.touchEnd, this);
    this.node.on('touch-cancel', this.touchEnd, this);
  }

  override onDisable(): void {
    // Silences the rubbing even when the node is disabled before a touch-end arrives.
    this.sound.stop();
  }

  private touchStart(): void {
    if (this.isClick) void this.sound.start();
  }

  private touchEnd(): void {
    this.sound.stop();
  }

  private touchMove(event: TouchEvent): void {
    const mask = this.maskItem;
    if (!this.isClick || !mask) return;
    mask.updateRubOut(event.location);
    if (!mask.isWinRub) return;
    this.sound.stop();
    this.isClick = false;
    if (mask.rubNode) mask.rubNode.active = false;
    if (this.tweenStr) LevelBase.current()?.runList(this.tweenStr, this.runTwNode);
  }
}

register({ rubOutItem });
